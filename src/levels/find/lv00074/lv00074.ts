// Ten things of today in a lane of long ago. One of them runs past now and then: the elephant that
// the chess players miss.
import type { Node } from '../../../stage/node';
import { tween, tweens } from '../../../stage/tween';
import { levelFindSpriteBase } from '../levelFindSpriteBase';
import { lv00074Item } from './lv00074Item';

const lane = 'mask/picture/bg';
const elephant = [`${lane}/daxiang`, `${lane}/daxiangImg`];
const runner = `${lane}/daxiangImg/runner`;

/** Seconds: first there, from then on, and for how long. */
const visit = { first: 7, every: 11.2, stay: 1.2 };
/** How far the elephant is from the middle of the gap when it comes and goes. */
const aside = 150;
const elephantTag = 9;

export class lv00074 extends levelFindSpriteBase {
  protected override readonly ofProps = ['old0', 'old1', 'old2'];
  /** The elephant has been found. */
  isClickDx = false;
  /** The television is on. */
  isOpen = false;

  override init(): void {
    this.schedule(this.showDaxiang, visit.every, undefined, visit.first);
    this.sound('cicada');
    this.scheduleOnce(() => {
      if (this.currentOkNum === 0) this.askForElephant();
    }, 1);
  }

  askForElephant(): void {
    if (!this.isClickDx && !this.isPlaySound) this.say('begin');
  }

  showDaxiang = (): void => {
    this.show(...elephant);
    const node = this.child(runner);
    node.x = -aside;
    tween(node)
      .to(0.25, { x: -30 }, 'quadOut')
      .to(visit.stay - 0.45, { x: 30 })
      .to(0.2, { x: aside }, 'quadIn')
      .start();
    this.scheduleOnce(() => {
      if (this.isClickDx) return;
      this.child(elephant[0]).get(lv00074Item)?.letGo();
      this.hide(...elephant);
    }, visit.stay);
  };

  /** Found, it stays. */
  daxiangIsClick(): void {
    this.isClickDx = true;
    this.unschedule(this.showDaxiang);
    tweens.stop(this.child(runner));
    void this.move(runner, 0.3, { x: 0 });
    this.loop(runner, 'cheer');
  }

  override addOneAnswer(tag: number): Node | null {
    if (tag === elephantTag) this.daxiangIsClick();
    return super.addOneAnswer(tag);
  }

  onOpenTv(): void {
    if (this.isOpen) return;
    this.isOpen = true;
    this.say('on');
    this.hide(`${lane}/tvOpen`);
    this.show(`${lane}/gongtingju`, `${lane}/xiandaiju`);
  }

  protected override async lastFound(): Promise<void> {
    this.Win(2);
  }
}
