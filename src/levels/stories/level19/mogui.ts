import { stage } from '../../../stage/stage';
import { tween, tweens } from '../../../stage/tween';
import { ChaseActor, type Leg } from '../chase/ChaseActor';
import type { level19 } from './level19';

const hops = (x: number, more: Partial<Leg> = {}): Leg => ({
  x,
  seconds: 0.6,
  clip: 'MoGui_YiDong_03',
  ...more,
});

/** What helps against him. */
const helpers = ['Gui', 'guiMen', 'Qian'];

/** The demon comes nearer every six seconds, and at once when somebody taps him. */
export class mogui extends ChaseActor<level19> {
  protected readonly legs = [
    hops(-151, { clip: 'MoGui_YiDong_01', after: 'MoGui_YiDong_01_2', says: 'guiShout1' }),
    hops(-58, { clip: 'MoGui_YiDong_02', after: 'MoGui_YiDong_02_2', says: 'guiShout2' }),
    hops(27),
    hops(127),
    hops(227),
  ];
  protected readonly idle = 'MoGui_Stand';
  protected readonly first = 5;
  protected readonly interval = 6;
  protected readonly meets = {
    // Who has money for him is not eaten.
    1: () => this.level.isOpen || this.takes(() => this.level.playerDead()),
    2: () => void this.level.killGuiZi(),
    3: () => this.takes(() => this.level.touchMoney()),
  };
  canClickMg = true;
  private hasSeenMoney = false;

  private takes(act: () => Promise<void>): void {
    this.halt();
    void act();
  }

  override async doMove(): Promise<void> {
    // He watches whoever is busy with the cabinet or the coin.
    if (stage.touch.touches.some(({ target }) => helpers.includes(target.name))) return;
    if (this.level.isOpen) {
      await this.fetches();
      return;
    }
    this.canClickMg = false;
    await super.doMove();
  }

  /** Money that nobody brings him he gets himself. */
  private async fetches(): Promise<void> {
    const { level, node } = this;
    if (!this.hasSeenMoney) {
      this.hasSeenMoney = true;
      level.loop(node, 'Gui_JianQian');
      level.sound('seesMoney');
      return;
    }
    const { x } = level.child('Qian');
    level.loop(node, 'MoGui_YiDong_03');
    await tween(node)
      .to(0.6, { x: Math.min(x, level.besideMan) })
      .play();
    if (!this.stopMove) this.takes(() => level.touchMoney());
  }

  /** Somebody does the right thing: he stops where he is, and his time begins anew. */
  holdsBack(): void {
    if (this.stopMove || this.level.hadEnd) return;
    if (!this.canClickMg) {
      tweens.stop(this.node);
      this.curMoveInde--;
      this.canClickMg = true;
      this.level.loop(this.node, this.idle);
    }
    this.autoMove();
  }

  protected override arrive(): void {
    this.canClickMg = true;
  }

  clickMg(): void {
    const { level } = this;
    if (!level.canMove || !this.canClickMg || this.stopMove || level.hadEnd) return;
    level.sound('hurry');
    void this.doMove();
    this.autoMove();
  }
}
