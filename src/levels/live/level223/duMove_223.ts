/*
 * Keeps a virus roaming and passes its taps to the level. Each leg ends by asking for the next
 * one, so the walk goes on until the level stops or pauses the tweens of the node. Legs are at
 * least 200 long and run at 200 a second, so 300 units take 1.5 seconds.
 */
import { Component } from '../../../stage/component';
import { distance } from '../../../stage/geometry';
import { stage } from '../../../stage/stage';
import { liftKinds } from '../../../stage/touch';
import { tween, tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { moveSpeed, randomQuPos } from './desktop';
import type { level223 } from './level223';

/** A virus: it roams, and is glad of every tap. */
export class duMove_223 extends Component {
  private get level(): level223 {
    return this.node.getAbove(StoryLevel) as level223;
  }

  override start(): void {
    this.node.touchSize = 110;
    this.node.on('touchstart', (event) => {
      event.stopPropagation();
      void this.level.copyVirus(this.node);
    });
    for (const kind of liftKinds) {
      this.node.on(kind, () => this.level.yinChangDelBtnEvent());
    }
    // Whoever is new is looked at first.
    void this.level.busy(async () => {
      // The desktop is locked for this second, and a game that ended meanwhile must not set the
      // virus roaming.
      await this.level.wait(1);
      if (!this.level.isOver) this.alwaysMove();
    });
  }

  alwaysMove(): void {
    if (!this.node.isValid) return;
    const to = randomQuPos(this.node, () => stage.random());
    tween(this.node)
      .to(distance(this.node, to) / moveSpeed, to)
      .call(() => this.alwaysMove())
      .start();
  }

  stopMy(): void {
    tweens.stop(this.node);
  }
}
