// What hides from the light, and what roams about.
import { comSpSkeleton } from '../../../engines/components/comSpSkeleton';
import { Component } from '../../../stage/component';
import { Collider } from '../../../stage/contacts';
import { distance } from '../../../stage/geometry';
import { stage } from '../../../stage/stage';
import { tween, tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';
import type { level13 } from './level13';

/** A character of the spell: it fades in while the flame is on it, and stays once it is lit. */
export class cyWord extends Component {
  /** Opacity a second. */
  speed = 150;
  /**
   * True while the flame is on it; update turns it off again once the character is lit.
   */
  startUp = false;
  isShown = false;

  setStartUp(startUp: boolean): void {
    this.startUp = startUp;
  }
  getStartUp(): boolean {
    return this.startUp;
  }
  setIsShown(isShown: boolean): void {
    this.isShown = isShown;
  }
  getIsShown(): boolean {
    return this.isShown;
  }

  /**
   * Light adds 150 a second, so going from 0 to 255 takes 1.7 seconds. Taken away sooner, the
   * character fades back at the same rate, down to 0.
   */
  override update(dt: number): void {
    if (this.isShown) return;
    const { node, speed } = this;
    if (!this.startUp) {
      node.opacity = Math.max(0, node.opacity - speed * dt);
      return;
    }
    node.opacity = Math.min(255, node.opacity + speed * dt);
    if (node.opacity < 255) return;
    // Both flags change before the level is told, so the next frame returns at the top and the
    // character is reported once.
    this.startUp = false;
    this.isShown = true;
    void (node.getAbove(StoryLevel) as level13 | null)?.shownWord(node.name);
  }
}

/** A small demon that wanders about. */
export class cyXiaoYao extends Component {
  /** Units a second. */
  speed = 50;
  /**
   * True while it must not set out: being born, under way or stopped. It starts as true so that
   * update leaves the birth animation alone.
   */
  isHanding = true;

  private get player(): comSpSkeleton | null {
    return this.node.get(comSpSkeleton);
  }

  override start(): void {
    this.player
      ?.playAnimation('XiaoYao_ChuSheng')
      .onComplete(1, () => {
        this.player?.playAnimation('XiaoYao_YouDang').start(true);
        this.startYouDang();
      })
      .start(false);
  }

  override update(): void {
    if (!this.isHanding) this.startYouDang();
  }

  startYouDang(): void {
    const { node } = this;
    const { width, height } = stage.visible;
    // The goal keeps 100 units from the edges. With a width of 750, a draw of 0.75 gives x = 0.5 *
    // 275 = 137.5.
    const goal = {
      x: (stage.random() * 2 - 1) * (width / 2 - 100),
      y: (stage.random() * 2 - 1) * (height / 2 - 100),
    };
    this.isHanding = true;
    // Dividing the way by the speed keeps the pace even: 200 units take 4 seconds.
    tween(node)
      .to(distance(node.position, goal) / this.speed, goal)
      .call(() => {
        this.isHanding = false;
      })
      .start();
  }

  /**
   * Setting isHanding keeps update from sending it off again in the next frame.
   */
  stopYouDang(): void {
    this.isHanding = true;
    tweens.stop(this.node);
  }

  die(): void {
    this.stopYouDang();
    // What vanishes blows out no candle.
    const touches = this.node.get(Collider);
    if (touches) touches.enabled = false;
    this.player
      ?.playAnimation('XiaoYao_XiaoShi')
      .onComplete(1, () => this.node.destroy())
      .start(false);
  }
}
