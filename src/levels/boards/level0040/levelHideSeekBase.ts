// Hide-and-seek in waves. A wave that fails begins again, so nobody can lose.
import { managers } from '../../../engines/gameEngine';
import { bars, Captions } from '../../../kit/captions';
import type { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { instantiate, type NodeData } from '../../../stage/scene';
import { stage } from '../../../stage/stage';
import { tween } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { HideSeekWaveBase } from './HideSeekWaveBase';

/**
 * A wave reports back through checkWin() or checkLose(); both lead to onClickResart(), which
 * builds the wave at nowHideSeekNum or ends the level.
 */
export class levelHideSeekBase extends StoryLevel {
  LEVELNAME = 'level40';
  /** How each hider looks who was caught. */
  result_imgList: NodeData[] = [];
  hideSeekNum = 0;
  hideSeekPrefabList: NodeData[] = [];
  hideSeekGroup!: Node;
  /**
   * Counts from 0 and equals hideSeekNum once the last wave is won; the label shows it plus 1.
   */
  nowHideSeekNum = 0;
  lab_wave!: Label;
  btn_kuaijin!: Node;
  nowWave: HideSeekWaveBase | null = null;

  /** A clip of the level by its short name. */
  clip(name: string): void {
    void managers().soundMgr.playSound(`${this.LEVELNAME}/sound/${name}`);
  }

  override onLoad(): void {
    super.onLoad();
    this.btn_kuaijin = this.child('btn_kuaijin');
  }

  override start(): void {
    super.start();
    // The first wave comes without the wavechange clip, and no timer for opens() is set here.
    this.showHideSeek(false);
  }

  /** Somebody grumbles about each wave, and again to who only looks. */
  protected override opens(): void {
    if (this.nowWave?.countDown) this.clip(`wave${this.nowHideSeekNum + 1}`);
  }

  showHideSeek(playClip = true): void {
    if (playClip) {
      this.clip('wavechange');
      this.scheduleOnce(() => this.opens(), 1);
    }
    this.lab_wave.text = `${this.nowHideSeekNum + 1}/${this.hideSeekNum}`;
    tween(this.lab_wave.node)
      .to(0.1, { scale: 1.1 })
      .to(0.2, { scale: 0.9 })
      .to(0.2, { scale: 1.1 })
      .to(0.1, { scale: 1 })
      .start();
    // Has to run before the new wave is added, or that one would fade and be destroyed too. The
    // old wave goes in 0.3 s, just as long as the new one waits.
    for (const old of this.hideSeekGroup.children) {
      tween(old)
        .to(0.3, { opacity: 0 })
        .call(() => old.destroy())
        .start();
    }
    // A fresh copy of the prefab, so a failed wave leaves none of its positions or forms behind.
    const wave = instantiate(this.hideSeekPrefabList[this.nowHideSeekNum]);
    wave.opacity = 0;
    this.hideSeekGroup.addChild(wave);
    this.nowWave = wave.get(HideSeekWaveBase);
    this.nowWave?.init(this);
    this.keepClockFree();
    tween(wave).wait(0.3).to(0.3, { opacity: 255 }).start();
  }

  /** Nobody's words cover the clock. */
  private keepClockFree(): void {
    const { nowWave } = this;
    const captions = this.node.getBelow(Captions);
    if (!captions || !nowWave) return;
    const { visible, safe } = stage;
    const { y } = nowWave.node_countDown.worldBox;
    // The height between the top bar and the clock's box: with a visible height of 1334, 40 for
    // safe.top, 100 for bars.top and y at 1000 it is 194.
    captions.keepsFree = visible.height - safe.top - bars.top - y;
  }

  checkWin(): void {
    // With 4 waves the third win makes this 3, which still brings a wave; the fourth makes it 4,
    // and onClickResart() goes on to Win().
    this.nowHideSeekNum++;
    this.onClickResart();
  }
  /**
   * Leaves nowHideSeekNum alone, so after 2 s the same wave is built anew.
   */
  checkLose(): void {
    tween(this.hideSeekGroup)
      .wait(2)
      .call(() => this.onClickResart())
      .start();
  }
  onClickResart(): void {
    if (this.nowHideSeekNum < this.hideSeekNum) {
      this.showHideSeek();
      return;
    }
    this.nowWave?.comeOut();
    this.clip('giggles');
    this.Win();
  }

  onClickKuaijin(): void {
    this.nowWave?.kuaijin();
  }
}

/** The light of each wave. */
const hours = ['#ffe2d2', '#ffffff', '#b9c6ff', '#ffd3c4'];

export class level0040 extends levelHideSeekBase {
  override LEVELNAME = 'level40';

  /** They play from dusk to dawn. */
  override showHideSeek(playClip?: boolean): void {
    // start() comes through here as well, so the first wave gets its light too. An omitted
    // playClip is passed on as undefined and takes the default true in the base.
    super.showHideSeek(playClip);
    tween(this.child('Bg')).to(1, { colour: hours[this.nowHideSeekNum] }).start();
  }

  /** Who sits on the wall sees everything. */
  clickCat(): void {
    this.clip('meow');
    void this.react('cat', { clip: 'meows', idle: 'sits' });
  }
}
