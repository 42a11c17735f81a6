// Twenty points for a whole life are never enough. But wealth is brittle, and there is gold in it.
import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { type Gift, gifts, lives } from './lives';

/**
 * Only gold brings a gift to this value, and from then on it takes neither points nor another
 * piece.
 */
const most = 999;
/** Seconds between two signs of what it is like to be gifted. */
const rhythm = 4;
/**
 * The winning route in `lives`; it ends after one year instead of two.
 */
const golden = 6;
/**
 * Keyed by the look of a life. Ying has no entry, so in route 1 `growsUp` skips the change of
 * dress and the repeated sign.
 */
const signs: Record<string, { sound: string; clip: string }> = {
  YanZhi: { sound: 'yanzhi_sound', clip: 'YanZhi' },
  ZhiLi: { sound: 'zhili_jiliguala', clip: 'ZhiLi2' },
  TiZhi: { sound: 'tizhi_sound', clip: 'TiZhi' },
  CaiFu: { sound: 'caifu_sound', clip: 'CaiFu' },
};

/**
 * Runs in two phases. On Scenes1 points are given out and gold is knocked out of CaiFu;
 * `loseAnimation` then fixes the route and fades to Scenes2, where each accepted tap adds a year
 * until `Win` or `directLose`.
 */
export class level107 extends StoryLevel {
  protected override readonly clipFolder = 'sound/';
  protected override readonly rippleBelow = 0;
  /** What can still be given away. */
  ShuXingNum = 20;
  /**
   * Together with `ShuXingNum` these add up to 20 until `boosts` sets a gift to 999, which neither
   * costs nor returns points.
   */
  readonly points: Record<Gift, number> = { YanZhi: 0, ZhiLi: 0, TiZhi: 0, CaiFu: 0 };
  /**
   * Hits on the CaiFu tile, 0 to 3. At 3 the tile is gone and further hits are ignored.
   */
  clickCaiNum = 0;
  /**
   * Stays -1 until `loseAnimation` picks a route from 1 to 6, a key of `lives`.
   */
  currentRenSheng = -1;
  isAddJin = false;
  isTipsBox = false;
  private age = 0;

  override start(): void {
    super.start();
    this.writes();
    // A thing with a crack is also torn at.
    this.alsoByDragging(() => this.clickShuXingCaiFuLabel(), 'Scenes1/CaiFu/comSpSk');
  }

  protected override opens(): void {
    if (this.currentRenSheng < 0) this.sound('hello');
  }

  // ---- twenty points

  private write(label: string, words: string): void {
    const found = this.child(label).get(Label);
    if (found) found.text = words;
  }

  private writes(): void {
    this.write('Scenes1/ShuXingLabel', `${this.ShuXingNum}`);
    for (const gift of gifts) this.write(`Scenes1/${gift}/num`, `${this.points[gift]}`);
  }

  changes(gift: Gift, more: number): void {
    const now = this.points[gift];
    // A negative `more` gives a point back: at 0 it is refused because the result would be -1,
    // while an empty pool does not stop it, since 0 < -1 is false. Plus on an empty pool is
    // refused by 0 < 1.
    if (!this.canMove || now === most || now + more < 0 || this.ShuXingNum < more) return;
    this.points[gift] += more;
    this.ShuXingNum -= more;
    this.writes();
    this.sound('mainSound/clickWord');
  }

  clickShuXingLabel(): void {
    this.sound('mainSound/clickWord');
  }

  // ---- the gold in 财

  async clickShuXingCaiFuLabel(): Promise<void> {
    if (!this.canMove || this.clickCaiNum === 3) return;
    // The number is kept for the clip names: hit 1 plays Cai_Lie1 and then loops Cai_Stand2, while
    // hit 3 plays Cai_Lie3 and goes on to `breaks`.
    const crack = ++this.clickCaiNum;
    await this.locked(async () => {
      this.sound('clickCaiFu');
      if (crack === 3) this.scheduleOnce(() => this.sound('caiSui'), 0.6);
      await this.play('Scenes1/CaiFu/comSpSk', `Cai_Lie${crack}`);
      if (crack === 3) this.breaks();
      else this.loop('Scenes1/CaiFu/comSpSk', `Cai_Stand${crack + 1}`);
    });
  }

  private breaks(): void {
    this.hide('Scenes1/CaiFu/comSpSk');
    const from = this.child('Scenes1/CaiFu');
    for (const i of [1, 2, 3]) {
      const gold = this.child(`Scenes1/Jin${i}`);
      // The resting place from the scene has to be read before the position is overwritten, since
      // the piece flies from the tile back to it.
      const { x, y } = gold;
      gold.position = { x: from.x - 250, y: from.y };
      this.show(gold);
      void this.move(gold, 0.5, { x, y }, 'backOut');
    }
    this.sound('gold');
  }

  /** Whether the gold is of use there. */
  judgeIsInShuXin(gold: Node, gift: Gift): boolean {
    // There are three pieces for three gifts, so one spent on CaiFu or on a full gift would put
    // the win out of reach. The answer false makes dragYing send the piece home.
    if (gift === 'CaiFu' || this.points[gift] === most) {
      this.interrupt(gift === 'CaiFu' ? 'rich' : 'full');
      return false;
    }
    // Not awaited, because the drop needs its answer at once while the boost goes on under the
    // lock.
    void this.locked(() => this.boosts(gold, gift));
    return true;
  }

  private async boosts(gold: Node, gift: Gift): Promise<void> {
    const row = this.child(`Scenes1/${gift}`);
    this.sound('kejin');
    await this.move(gold, 0.5, { x: row.x - 250, y: row.y, scale: 0 });
    this.hide(gold);
    // Must come before `writes` and `judgeIsAllAddJin`, as both read the points.
    this.points[gift] = most;
    this.writes();
    this.sound('ShuZhiTiSheng_999');
    this.show(row.child('comSpS'));
    void this.play(row.child('comSpS'), 'animation');
    this.judgeIsAllAddJin();
    await this.move(row.child('num'), 0.2, { scale: 1.6 });
    await this.move(row.child('num'), 0.3, { scale: 1 }, 'backOut');
    await this.wait(1.5);
  }

  judgeIsAllAddJin(): void {
    // CaiFu is exempt because it can't take gold.
    this.isAddJin = gifts.every((gift) => gift === 'CaiFu' || this.points[gift] === most);
  }

  // ---- the life

  async startGameClickEvent(): Promise<void> {
    // Points left over hold back the start, unless the three other gifts are all golden; then the
    // pool no longer matters.
    if (!this.isAddJin && this.ShuXingNum > 0) await this.showsTip();
    else if (this.canMove) await (this.isAddJin ? this.winAnimation() : this.loseAnimation());
  }

  private async showsTip(): Promise<void> {
    // Without this a second tap would sound the error again, and the first timer would hide the
    // tip early for it.
    if (this.isTipsBox) return;
    this.isTipsBox = true;
    this.sound('mainSound/error');
    this.show('Scenes1/tishi');
    await this.wait(2);
    this.hide('Scenes1/tishi');
    this.isTipsBox = false;
  }

  /** Beauty comes before brains, brains before body, body before wealth. */
  loseRoute(): number {
    const all = gifts.map((gift) => this.points[gift]);
    // Comes first because three gifts at 999 would otherwise count as the largest and give route
    // 2.
    if (this.isAddJin) return golden;
    if (all.every((points) => points === 5)) return 1;
    // `indexOf` finds the first of equal maxima, so the order of `gifts` settles ties: 0, 7, 7, 6
    // gives 2 + 1 = 3.
    return 2 + all.indexOf(Math.max(...all));
  }

  labelLoad(route: number): void {
    this.write('Scenes2/page2/label_2', lives[route].one);
    this.write('Scenes2/page3/label_3', lives[route].two);
  }

  /** The birth. */
  async loseAnimation(): Promise<void> {
    await this.locked(async () => {
      this.currentRenSheng = this.loseRoute();
      this.labelLoad(this.currentRenSheng);
      this.sound('ying_Ku');
      // Ying is outside both scenes, so it stays in view and grows while Scenes1 fades behind it.
      void this.move('Ying', 1, { y: 240, scale: 1.25 }, 'quadInOut');
      await this.move('Scenes1', 1, { opacity: 0 });
      this.hide('Scenes1');
      // Set before showing, or Scenes2 would appear at full strength before its fade.
      this.child('Scenes2').opacity = 0;
      this.show('Scenes2');
      await this.move('Scenes2', 2, { opacity: 255 });
      await this.wait(0.8);
    });
  }
  /** Who has the gold is born like everybody else. */
  winAnimation(): Promise<void> {
    // The same steps serve both endings, as `loseRoute` returns 6 once `isAddJin` holds and the
    // next tap branches on that.
    return this.loseAnimation();
  }

  async labelBGClickEvent(): Promise<void> {
    if (!this.canMove || this.hadEnd) return;
    this.sound('mainSound/clickWord');
    this.age++;
    // The golden life needs one tap. The others show page 2 at age 1 and die at age 2; higher ages
    // match no branch.
    if (this.currentRenSheng === golden) await this.turnsGolden();
    else if (this.age === 1) await this.locked(() => this.growsUp());
    else if (this.age === 2) await this.dies();
  }

  private turnsPage(page: number): void {
    const line = this.child(`Scenes2/page${page}`);
    // Scaled to nothing before it is shown, so the page pops up instead of flashing at full size.
    line.scale = 0;
    this.show(line);
    void this.move(line, 0.3, { scale: 1 }, 'backOut');
  }

  private async growsUp(): Promise<void> {
    const { look } = lives[this.currentRenSheng];
    const sign = signs[look];
    if (sign) {
      await this.move('Ying', 0.5, { opacity: 0 });
      this.loop('Ying', `${look}_Stand`);
      await this.move('Ying', 0.5, { opacity: 255 });
      this.sound(look);
      // The next tap raises the age to 2, which silences this and keeps a late sign from replacing
      // the death clip.
      const shows = () => this.age === 1 && this.react('Ying', { ...sign, idle: `${look}_Stand` });
      this.schedule(shows, rhythm, undefined, 0);
    }
    this.turnsPage(2);
    await this.wait(1);
  }

  /** Whoever taps on meanwhile changes nothing. */
  private async dies(): Promise<void> {
    const route = this.currentRenSheng;
    const { look, two, end } = lives[route];
    this.hide('Scenes2/more');
    this.turnsPage(3);
    if (route === 1) await this.wait(1);
    this.cutShort();
    this.sound('ying_die');
    // The page first breaks off at its comma, and `end` is added at second 1. The death clips last
    // 2.6 s, which is when Angel takes over.
    await this.steps('Ying', [
      [0, () => void this.play('Ying', `${look}_Die`)],
      [1, () => this.write('Scenes2/page3/label_3', two + end)],
      [2, () => this.sound(`last${route}`)],
      [2.6, () => this.loop('Ying', 'Angel')],
      [4, () => this.directLose(undefined, 'mainSound/lose')],
    ]);
  }

  private async turnsGolden(): Promise<void> {
    // Nothing here gives control back, so no tap can age the baby again before `Win`.
    this.canMove = false;
    this.hide('Scenes2/more');
    this.sound('addLevel');
    await this.steps('Ying', [
      [0, () => void this.play('Ying', 'Ying_BianJin')],
      [3, () => this.turnsPage(2)],
      [3, () => this.sound('ying_bian_sheng')],
      [3, () => this.loop('Ying', 'Ying_BianSheng')],
      [8, () => this.loop('Ying', 'Sheng')],
      [12, () => this.Win(2)],
    ]);
  }
}
