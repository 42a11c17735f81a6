// Twenty points for a whole life are never enough. But wealth is brittle, and there is gold in it.
import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { type Gift, gifts, lives } from './lives';

const most = 999;
/** Seconds between two signs of what it is like to be gifted. */
const rhythm = 4;
const golden = 6;
const signs: Record<string, string> = {
  YanZhi: 'yanzhi_sound',
  ZhiLi: 'zhili_jiliguala',
  TiZhi: 'tizhi_sound',
  CaiFu: 'caifu_sound',
};

export class level107 extends StoryLevel {
  /** What can still be given away. */
  ShuXingNum = 20;
  readonly points: Record<Gift, number> = { YanZhi: 0, ZhiLi: 0, TiZhi: 0, CaiFu: 0 };
  clickCaiNum = 0;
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
    this.write('Scenes1/ShuXingLabel', `还剩 ${this.ShuXingNum} 点`);
    for (const gift of gifts) this.write(`Scenes1/${gift}/num`, `${this.points[gift]}`);
  }

  changes(gift: Gift, more: number): void {
    const now = this.points[gift];
    if (!this.canMove || now === most || now + more < 0 || this.ShuXingNum < more) return;
    this.points[gift] += more;
    this.ShuXingNum -= more;
    this.writes();
    this.sound('mainSound/clickWord');
  }

  clickShuXingLabel(): void {
    this.sound('mainSound/clickWord');
    this.interrupt('hint');
  }

  clickYing(): void {
    if (this.currentRenSheng < 0) this.clickShuXingLabel();
    else void this.labelBGClickEvent();
  }

  // ---- the gold in 财

  async clickShuXingCaiFuLabel(): Promise<void> {
    if (!this.canMove || this.clickCaiNum === 3) return;
    const crack = ++this.clickCaiNum;
    await this.locked(async () => {
      this.sound('clickCaiFu');
      if (crack < 3) this.sound(crack === 1 ? 'crack' : 'again');
      await this.play('Scenes1/CaiFu/comSpSk', `Cai_Lie${crack}`);
      if (crack < 3) this.loop('Scenes1/CaiFu/comSpSk', `Cai_Stand${crack + 1}`);
      else await this.breaks();
    });
  }

  private async breaks(): Promise<void> {
    this.sound('caiSui');
    this.hide('Scenes1/CaiFu/comSpSk');
    const from = this.child('Scenes1/CaiFu');
    const falls = [1, 2, 3].map((i) => {
      const gold = this.child(`Scenes1/Jin${i}`);
      const { x, y } = gold;
      gold.position = { x: from.x - 250, y: from.y };
      this.show(gold);
      return this.move(gold, 0.5, { x, y }, 'backOut');
    });
    await this.together(...falls);
    this.sound('gold');
  }

  /** Whether the gold is of use there. */
  judgeIsInShuXin(gold: Node, gift: Gift): boolean {
    if (gift === 'CaiFu' || this.points[gift] === most) {
      this.interrupt(gift === 'CaiFu' ? 'rich' : 'full');
      return false;
    }
    void this.locked(() => this.boosts(gold, gift));
    return true;
  }

  private async boosts(gold: Node, gift: Gift): Promise<void> {
    const row = this.child(`Scenes1/${gift}`);
    this.sound('kejin');
    await this.move(gold, 0.4, { x: row.x - 250, y: row.y, scale: 0 });
    this.hide(gold);
    this.points[gift] = most;
    this.writes();
    this.sound('ShuZhiTiSheng_999');
    this.show(row.child('comSpS'));
    void this.play(row.child('comSpS'), 'animation');
    await this.move(row.child('num'), 0.15, { scale: 1.6 });
    await this.move(row.child('num'), 0.25, { scale: 1 }, 'backOut');
    this.judgeIsAllAddJin();
  }

  judgeIsAllAddJin(): void {
    this.isAddJin = gifts.every((gift) => gift === 'CaiFu' || this.points[gift] === most);
    if (this.isAddJin) this.sound('start');
  }

  // ---- the life

  async startGameClickEvent(): Promise<void> {
    if (!this.isAddJin && this.ShuXingNum > 0) await this.showsTip();
    else if (this.canMove) await this.isBorn();
  }

  private async showsTip(): Promise<void> {
    if (this.isTipsBox) return;
    this.isTipsBox = true;
    this.sound('mainSound/error');
    this.interrupt('spend');
    await this.play('Ying', 'Ying_Yao');
    this.loop('Ying', 'Ying_Stand');
    this.isTipsBox = false;
  }

  /** Beauty comes before brains, brains before body, body before wealth. */
  loseRoute(): number {
    const all = gifts.map((gift) => this.points[gift]);
    if (this.isAddJin) return golden;
    if (all.every((points) => points === 5)) return 1;
    return 2 + all.indexOf(Math.max(...all));
  }

  private async isBorn(): Promise<void> {
    await this.locked(async () => {
      this.currentRenSheng = this.loseRoute();
      const { one, two } = lives[this.currentRenSheng];
      this.write('Scenes2/page2/label_2', one);
      this.write('Scenes2/page3/label_3', two);
      this.sound('ying_Ku');
      void this.move('Ying', 1, { y: 240, scale: 1.25 }, 'quadInOut');
      await this.move('Scenes1', 1, { opacity: 0 });
      this.hide('Scenes1');
      this.child('Scenes2').opacity = 0;
      this.show('Scenes2');
      await this.move('Scenes2', 0.8, { opacity: 255 });
    });
  }

  async labelBGClickEvent(): Promise<void> {
    if (!this.canMove || this.hadEnd) return;
    this.sound('mainSound/clickWord');
    const isFirst = ++this.age === 1;
    if (!isFirst || this.currentRenSheng === golden) this.hide('Scenes2/more');
    if (this.currentRenSheng === golden) await this.winAnimation();
    else if (isFirst) await this.locked(() => this.growsUp());
    else await this.loseAnimation();
  }

  private async turnsPage(page: number): Promise<void> {
    const line = this.child(`Scenes2/page${page}`);
    line.scale = 0;
    this.show(line);
    await this.move(line, 0.3, { scale: 1 }, 'backOut');
  }

  private async growsUp(): Promise<void> {
    const { look } = lives[this.currentRenSheng];
    await this.move('Ying', 0.25, { scale: 0 }, 'quadIn');
    this.loop('Ying', `${look}_Stand`);
    await this.move('Ying', 0.35, { scale: 1.25 }, 'backOut');
    await this.turnsPage(2);
    if (!(look in signs)) return;
    this.sound(look);
    this.schedule(() => this.age === 1 && this.sound(signs[look]), rhythm, undefined, 0);
  }

  private async loseAnimation(): Promise<void> {
    this.canMove = false;
    const route = this.currentRenSheng;
    const { look, two, end } = lives[route];
    await this.turnsPage(3);
    await this.wait(1.6);
    this.sound('ying_die');
    this.write('Scenes2/page3/label_3', `${two}\n${end}`);
    await this.play('Ying', `${look}_Die`);
    this.loop('Ying', 'Angel');
    this.sound(`last${route}`);
    await this.wait(3.2);
    this.directLose('等着，我下辈子再来！那个财字，好像有条缝……', 'mainSound/lose');
  }

  private async winAnimation(): Promise<void> {
    this.canMove = false;
    this.sound('addLevel');
    await this.play('Ying', 'Ying_BianJin');
    this.loop('Ying', 'Ying_BianSheng');
    this.sound('ying_bian_sheng');
    await this.turnsPage(2);
    await this.wait(4.5);
    this.loop('Ying', 'Sheng');
    await this.turnsPage(3);
    await this.wait(2.5);
    this.Win(5.5);
    this.show('mum');
    void this.move('mum', 0.8, { x: 240 }, 'quadOut');
    this.sound('mum');
    await this.wait(2.4);
    this.sound('coming');
  }
}
