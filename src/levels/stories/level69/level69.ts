// He wants the dearest thing in the shop. A cake is cheap, but it is sold by the cut.
import { wiggle } from '../../../kit/wiggle';
import { awayFrom, boxContains, corners, distance, type Point } from '../../../stage/geometry';
import { Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { thumb } from '../../baseScript/catching';
import { OneFinger } from '../../baseScript/OneFinger';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** What is in the stone. */
export const jade = 'loose:玉#23a06a*26';

const boxes = ['he_1', 'he_2', 'he_3'];
const halves = ['gaoCopy1', 'gaoCopy2'];
/** Whatever a knife meets beside the cake. */
const others = [...halves, 'shi', 'jin', ...boxes, 'shang'];
/** What is said to a knife that cuts nothing there. */
const uncut: Record<string, string> = { jin: 'hard', shi: 'jade', shang: 'notMe' };

export class level69 extends StoryLevel {
  /** The stone shows what is in it. */
  shiIsQieKai = false;
  /** Cuts through the cake. */
  qieGaoNum = 0;
  /** The knife has cut the cake on this way. */
  private isCut = false;
  /** What else it has passed over. */
  private readonly met = new Set<string>();
  /** Where the knife lies. */
  private rest = { x: 0, y: 0, angle: 0 };

  override start(): void {
    super.start();
    const ground = this.child('TestDot');
    this.rest = { ...this.child('knife').position, angle: 0 };
    ground.add(OneFinger, {
      accepts: () => this.canMove && !this.hadEnd,
      begins: () => {
        this.isCut = false;
        this.met.clear();
      },
      moves: (event) => this.sweeps(event),
      ends: ({ location, startLocation }) => {
        if (distance(location, startLocation) < 15) this.asks(location);
        else if (!this.isCut && this.canMove) this.cutsBest(location);
        void this.move('knife', 0.25, this.rest);
      },
      givesWay: () => {},
    });
  }

  protected override async opens(): Promise<void> {
    this.sound('want');
    await this.wait(2.6);
    if (this.canMove && boxes.every((name) => this.child(name).active)) this.sound('open');
  }

  /** Who taps the girl or her knife hears what she would do. */
  private asks(place: Point): void {
    const isAsked = ['seller', 'knife'].some((name) => boxContains(this.child(name).ownBox, place));
    if (isAsked) this.advises();
  }
  advises(): void {
    const isCake = ['gao', ...halves].some((name) => this.child(name).active);
    if (!isCake) this.sound('open');
    else if (this.qieGaoNum === 0) this.sound('knife');
    else this.sound(this.qieGaoNum === 1 ? 'qie_gao_1dao' : 'qie_gao_2dao');
    this.talks();
  }

  // ---- the boxes

  heHuangDong(he: Node): void {
    void this.react(he.name, { sound: 'dianji_he_yaohuang', clip: 'He_Huang', idle: 'He_Stand' });
    this.sound('open');
  }

  async opensBox(he: Node): Promise<void> {
    this.canMove = false;
    this.sound('sikai_hezi');
    await this.play(he, 'He_XianKai');
    if (he.name === 'he_1') await this.shiMoveTarget();
    else await (he.name === 'he_2' ? this.jinMoveTarget() : this.gaoMoveTarget());
    if (!this.hadEnd) this.canMove = true;
  }

  shiMoveTarget(): Promise<void> {
    return this.appears('shi', 'he_1');
  }
  jinMoveTarget(): Promise<void> {
    return this.appears('jin', 'he_2');
  }
  async gaoMoveTarget(): Promise<void> {
    await this.appears('gao', 'he_3');
    wiggle(this.child('knife'), 20);
  }

  private async appears(name: string, he: string): Promise<void> {
    const { x, y } = this.child(name);
    this.show(name);
    this.sound('sikai_hezi_chuxian');
    await this.move(name, 0.2, { y: y + 130, scale: 0.5 });
    void this.move(he, 0.3, { opacity: 0 });
    await this.move(name, 0.4, { x, y, scale: 1 }, 'backOut');
    this.hide(he);
    this.sound(name);
    this.talks();
  }

  private talks(): void {
    void this.react('seller', { clip: 'talk', idle: 'stand' });
  }

  // ---- the knife

  private sweeps({ location, delta }: TouchEvent): void {
    if (!this.canMove || this.hadEnd) return;
    this.child('knife').position = this.node.fromWorld(location);
    this.child('knife').angle = -40;
    if (this.isCut) return;
    // A quick finger leaps over half a cake between two frames.
    const way = [0, 0.25, 0.5, 0.75].map((share) => ({
      x: location.x - delta.x * share,
      y: location.y - delta.y * share,
    }));
    const isCake = this.crosses(way, 'gao');
    this.isCut = isCake;
    if (isCake) void this.qieKaiGao();
    else for (const name of others) if (this.crosses(way, name)) this.met.add(name);
  }

  /**
   * The straight way to the cake leads over other things. So what the knife can cut comes before what it
   * can't, and then whatever it is let go on.
   */
  private cutsBest(end: Point): void {
    const away = (name: string) => awayFrom(end, corners(this.child(name).ownBox));
    const isNear = (name: string) => this.child(name).live && away(name) <= thumb;
    const order = (name: string) => (this.canCut(name) ? 0 : 10_000) + away(name);
    const [best] = ['gao', ...others]
      .filter((name) => this.met.has(name) || isNear(name))
      .sort((a, b) => order(a) - order(b));
    if (best) this.cutsAt(best);
    else this.advises();
  }

  private canCut(name: string): boolean {
    return name === 'gao' || boxes.includes(name) || (name === 'shi' && !this.shiIsQieKai);
  }

  private cutsAt(name: string): void {
    if (name === 'gao') void this.qieKaiGao();
    else if (name === 'shi' && this.canCut(name)) void this.qieKaiShiTou();
    else if (boxes.includes(name)) void this.opensBox(this.child(name));
    else this.sound(uncut[name] ?? 'crumbs');
  }

  /** A finger has stroked something without the knife. */
  async knifeComes(name: string): Promise<void> {
    if (!this.canMove) return;
    this.canMove = false;
    const { x, y } = this.piece(name).prePos ?? this.child(name).position;
    await this.move('knife', 0.25, { x, y, angle: -40 });
    this.canMove = true;
    this.cutsAt(name);
    await this.move('knife', 0.25, this.rest);
  }

  private crosses(way: Point[], name: string): boolean {
    const thing = this.child(name);
    return thing.live && way.some((place) => boxContains(thing.ownBox, place));
  }

  private async cuts(name: string, clip: string): Promise<void> {
    this.canMove = false;
    this.sound(clip);
    this.child('ef').position = this.child(name).position;
    this.show('ef');
    void this.play('ef', 'animation').then(() => this.hide('ef'));
    wiggle(this.child(name), 14);
    await this.wait(0.7);
  }

  async qieKaiShiTou(): Promise<void> {
    this.shiIsQieKai = true;
    await this.cuts('shi', 'qie_shi');
    const stone = this.child('shi').get(Sprite);
    if (stone) stone.picture = jade;
    this.show('shi/dear');
    this.hide('shi/cheap');
    this.sound('shi_tuoluo_cheng_yu');
    this.talks();
    await this.wait(1);
    this.canMove = true;
  }

  async qieKaiGao(): Promise<void> {
    this.qieGaoNum++;
    await this.cuts('gao', 'qie_gao');
    if (this.qieGaoNum === 1) {
      this.hide('gao/cheap');
      this.show('gao/dear');
      this.sound('qie_gao_1dao');
      this.talks();
      await this.wait(1.2);
      wiggle(this.child('knife'), 20);
    } else await this.fallsApart();
    this.canMove = true;
  }

  private async fallsApart(): Promise<void> {
    this.hide('gao');
    this.show(...halves);
    this.sound('qie_gao_2dao');
    this.talks();
    await this.shift('gaoCopy2', 0.5, { x: 32 });
    for (const name of halves) this.piece(name).settle();
  }

  // ---- what he gets

  /** Whatever it is, the first time he only says what is wrong with it. */
  asksForMore(name: string): boolean {
    if (name === 'gao') return this.warnsFirst(this.qieGaoNum > 0 ? 'again' : 'whole');
    if (name === 'jin') return this.warnsFirst('dearer');
    return this.warnsFirst(this.shiIsQieKai ? 'almost' : 'cheap');
  }

  private async takes(name: string, size = 0.7): Promise<Node> {
    this.canMove = false;
    const thing = this.child(name);
    thing.zIndex = 2;
    const { x, y } = this.child('shang');
    await this.move(thing, 0.4, { x: x - 84, y: y + 150, scale: size });
    return thing;
  }

  async shiToShang(): Promise<void> {
    if (this.shiIsQieKai) await this.runsOff();
    else await this.kicksStone();
  }

  private async kicksStone(): Promise<void> {
    const stone = await this.takes('shi');
    this.sound('shang_na_shi_and_gao');
    await this.play('shang', 'Shang_YiHuo');
    await this.move(stone, 0.2, { y: this.child('shang').y + 40 }, 'quadIn');
    this.sound('shi_bei_tifei');
    void this.play('shang', 'Shang_Ti');
    await this.wait(0.3);
    this.sound('kick');
    this.Lose(2.4, '一块钱的石头，也敢给老板？');
    await this.move(stone, 0.5, { x: -560, y: 330, angle: 1200 });
  }

  private async runsOff(): Promise<void> {
    const jade = await this.takes('shi');
    this.sound('shang_na_yushi');
    this.loop('shang', 'Shang_Heng');
    await this.wait(1.5);
    this.sound('jianxiao');
    await this.wait(0.8);
    this.sound('shang_taopao');
    this.loop('shang', 'Shang_Pao');
    this.Lose(2.4, '他拿着玉跑了，还没给钱呢！');
    await this.together(this.move('shang', 1, { x: 620 }), this.move(jade, 1, { x: 640 }));
  }

  async jinToShang(): Promise<void> {
    const gold = await this.takes('jin');
    this.sound('shang_na_jin');
    await this.play('shang', 'Shang_Na');
    this.Lose(2.4, '五百块的金子，还不是最贵的');
    await this.move(gold, 0.5, { y: -500, angle: 90, opacity: 0 }, 'quadIn');
  }

  /** It does not want to be sold whole, and jumps. */
  async gaoToShang(): Promise<void> {
    const cake = await this.takes('gao');
    const isCut = this.qieGaoNum > 0;
    this.sound(isCut ? 'only' : 'shang_na_shi_and_gao');
    await this.play('shang', 'Shang_YiHuo');
    const { x, y } = this.child('shang');
    await this.move(cake, 0.25, { x, y: y + 262, scale: 0.9 }, 'quadIn');
    this.sound('shang_bei_cisha');
    this.sound('shang_bei_ci_jiao');
    this.hide(cake);
    this.show('shang/cream');
    this.loop('shang', 'Shang_Die');
    this.Lose(3, isCut ? '才一千？再切一刀，贵一百倍！' : '年糕要切，一刀比一刀高');
  }

  async qieGaoToShang(name: string): Promise<void> {
    await this.takes(name);
    this.Win(6);
    this.sound('shang_nadao_qiegao');
    this.loop('shang', 'Shang_Ku');
    await this.wait(2.4);
    this.sound('thanks');
    this.sound('sob');
    this.loop('seller', 'glad');
  }

  async shangBtnEvent(): Promise<void> {
    const how = { sound: 'shang_dianji', clip: 'Shang_DianJi', idle: 'Shang_Stand', rearm: 1.2 };
    await this.react('shang', { ...how, locks: true });
  }
}
