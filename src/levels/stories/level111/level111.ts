// Nine hundred and ninety-nine knocks fill the board of merit. But there is a fish in the wooden fish,
// and who lets it go needs none of them.
import { Label } from '../../../stage/looks';
import { instantiate, type NodeData } from '../../../stage/scene';
import { tween } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';

const full = 999;
/** What is said after so many knocks. */
const said: Record<number, string> = {
  1: 'ouch',
  14: 'missing',
  40: 'dizzy',
  100: 'really',
  500: 'half',
  900: 'nearly',
};
/** The river carries things from one edge to the other, so many units a second. */
const [flow, edge] = [110, 620];

/**
 * Two ways lead to Win: the counter reaches 999 by knocks, or the fish is let go and the counter
 * is bypassed. canMove and isOpen keep them apart, since knocks stop counting as soon as the lid
 * is off.
 */
export class level111 extends StoryLevel {
  protected override readonly clipFolder = 'sound/';
  protected override readonly rippleBelow = 0;
  currentGongDe = 0;
  isOpen = false;
  /**
   * As long as this is null, a knock sounds and swings but adds nothing: appearAdd1Effect returns
   * before it raises the counter.
   */
  add1Prefab: NodeData | null = null;

  override start(): void {
    super.start();
    this.reNewGongDe();
    this.creatorHe();
  }

  protected override opens(): void {
    this.sound('goal');
  }

  // ---- knock by knock

  clickGongDeEffect(): void {
    if (!this.canMove || this.isOpen) return;
    this.sound('clickMuYu');
    void this.play('muyu', 'MuYu_Qiao');
    this.appearAdd1Effect();
  }

  appearAdd1Effect(): void {
    // Stops at 999, so the number on the board never passes it and the ending is not started a
    // second time.
    if (!this.add1Prefab || this.currentGongDe === full) return;
    this.currentGongDe++;
    // The knock that makes 999 starts the ending inside this call, so canMove is already false
    // when the last plus rises.
    this.reNewGongDe();
    const plus = this.child('add1').addChild(instantiate(this.add1Prefab));
    const rises = tween(plus).by(0.2, { y: 60 }).wait(0.2);
    // Each knock adds a node of its own, gone after 0.4 seconds; without this they would pile up
    // under fast drumming.
    rises.call(() => plus.destroy()).start();
    const line = said[this.currentGongDe];
    if (line) this.sound(line);
  }

  reNewGongDe(): void {
    const label = this.child('GongDe/gongdeNum').get(Label);
    if (label) label.text = `${this.currentGongDe}`;
    if (this.currentGongDe === full) void this.gongDeMaxEffect1();
  }

  private async gongDeMaxEffect1(): Promise<void> {
    // Set before the first await, so no further knock gets in while the board changes.
    this.canMove = false;
    await this.steps('GongDe', [
      [1, () => void this.play('GongDe', 'GongDe_JianBIan')],
      [3, () => this.shines()],
    ]);
    this.Win(4);
    this.sound('dizzy');
  }

  // ---- or at once

  async openMuYu(): Promise<void> {
    if (this.isOpen) return;
    // Set before anything is awaited, so a second pull during the opening returns at once.
    this.isOpen = true;
    this.piece('muyu').canMove = false;
    this.hide('muyu/voice');
    this.sound('openMuYu');
    await this.locked(async () => {
      await this.play('muyu', 'MuYu_Kai');
      // Not awaited: the lid comes down while the fish rises, and its long stay on the head does
      // not hold up the fish.
      void this.dropLid();
      const yu = this.child('yu');
      // Both values are read before the scale is set to 0, as the move below needs them to grow
      // the fish to its full size, 70 above where it began.
      const { y, scale } = yu;
      yu.scale = 0;
      this.show(yu);
      this.sound('yuChuXian');
      this.sound('water');
      await this.move(yu, 0.5, { y: y + 70, scale }, 'backOut');
      // Comes after the awaited move, when the fish has reached its new place.
      this.piece(yu).settle();
    });
  }

  /** What flies up comes down, on somebody's head. */
  private async dropLid(): Promise<void> {
    this.show('hat');
    await this.move('hat', 0.5, { y: 8 }, 'quadIn');
    this.sound('thud');
    this.sound('dark');
    await this.move('hat', 0.1, { scaleY: 0.8 });
    await this.move('hat', 0.2, { scaleY: 1 }, 'backOut');
    await this.wait(2.6);
    await this.move('hat', 0.5, { x: -520, angle: 120 }, 'quadIn');
  }

  /**
   * The list is the timetable of the ending: the fish leaps at 1, lands at 2, the board changes at
   * 3.5 and shines at 5.5. currentGongDe is not touched; the board gets its full number from
   * another node.
   */
  async yuInHe(): Promise<void> {
    this.canMove = false;
    this.loop('cat', 'stares');
    await this.steps('yu', [
      [0, () => this.loop('yu', 'Yu_Weiba')],
      [0.5, () => this.loop('yu', 'Yu_Stand2')],
      [1, () => this.leaps()],
      [2, () => this.lands()],
      [3.5, () => this.gongDeMaxEffect()],
      [5.5, () => this.shines()],
    ]);
    this.Win(4);
    this.sound('moved');
    await this.wait(2);
    this.sound('gone');
  }

  private leaps(): void {
    this.sound('yuTiaoHe');
    void this.play('yu', 'Yu_TiaoHe');
  }

  private lands(): void {
    this.sound('luoshui');
    this.sound('thanks');
    this.loop('yu', 'Yu_You');
    this.show('yu/shuihua');
    void this.play('yu/shuihua', 'animation');
    void this.add999Effect();
  }

  private async add999Effect(): Promise<void> {
    const plus = this.child('add999');
    // Read at the landing, so the plus appears 120 above the spot where the fish came down.
    const { x, y } = this.child('yu');
    plus.position = { x, y: y + 120 };
    this.show(plus);
    await this.shift(plus, 1, { y: 60 });
    await this.wait(0.5);
    this.hide(plus);
  }

  private gongDeMaxEffect(): void {
    // The counted label gives way to a second one, which lets the board show the full merit
    // whatever the counter says.
    this.hide('GongDe/gongdeNum');
    this.show('GongDe/gongdeNum1');
    this.sound('shuzhi_999');
    void this.play('GongDe', 'GongDe_JianBIan');
  }

  /** The merit is full. */
  private shines(): void {
    this.sound('gongdeMax');
    this.loop('GongDe', 'GongDe_Stand2');
    this.show('light');
    this.loop('light', 'animation');
    this.loop('monk', 'cheer');
  }

  // ---- who is there

  clickMonk(): void {
    if (this.canMove) void this.react('monk', { sound: 'sigh', clip: 'talk', idle: 'pray' });
  }
  clickCat(): void {
    if (!this.canMove) return;
    void this.react('cat', {
      sound: this.isOpen ? 'mine' : 'headache',
      clip: 'sniff',
      idle: 'sit',
    });
  }

  private creatorHe(): void {
    for (const strip of this.child('river').children) {
      // The first trip starts wherever the strip lies, so its time is cut to the distance left:
      // from x 0 it is 620 / 110, about 5.6 seconds. A fixed time would make the strips drift at
      // different speeds.
      const drift = tween(strip).to((strip.x + edge) / flow, { x: -edge });
      // Later trips jump to the right edge and cross the full 1240 units in about 11.3 seconds,
      // without end. The speed is that of the first trip, so the strips keep their distances.
      const again = () =>
        tween(strip)
          .set({ x: edge })
          .to((2 * edge) / flow, { x: -edge })
          .repeat()
          .start();
      drift.call(again).start();
    }
  }
}
