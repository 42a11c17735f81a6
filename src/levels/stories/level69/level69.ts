// He wants the dearest thing in the shop. A cake is cheap, but it is sold by the cut.
import { wiggle } from '../../../kit/wiggle';
import { boxContains, distance, type Point } from '../../../stage/geometry';
import { Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { tween } from '../../../stage/tween';
import { OneFinger } from '../../baseScript/OneFinger';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** What is in the stone. */
export const jade = 'loose:玉#23a06a*26';

const boxes = ['he_1', 'he_2', 'he_3'];
/**
 * The order counts: `fallsApart` sends the first to the left and the second to the right.
 */
const halves = ['gaoCopy1', 'gaoCopy2'];

/**
 * A box is opened by a swipe on it or by a stroke of the knife that ends there, and its thing
 * comes out. The knife can then change the stone or the cake, and whatever touches the merchant
 * decides the ending. `shiIsQieKai` and `qieGaoNum` carry the cuts over to that moment: the stone
 * ends differently once cut, and the cake has halves to give after its second cut.
 */
export class level69 extends StoryLevel {
  protected override readonly rippleBelow = 0;
  /** The stone shows what is in it. */
  shiIsQieKai = false;
  /** Cuts through the cake. */
  qieGaoNum = 0;
  /** What lies under the knife. */
  private readonly under = new Set<string>();

  /**
   * The place of the knife is read once, before any stroke, so it comes back to the same spot
   * however often it is used.
   */
  override start(): void {
    super.start();
    const { x, y } = this.child('knife');
    const returns = () => void this.move('knife', 0.25, { x, y, angle: 0 });
    this.child('TestDot').add(OneFinger, {
      // A new stroke starts with nothing under the knife, so a thing it begins on can be cut as
      // well.
      begins: () => this.under.clear(),
      moves: (event) => this.sweeps(event),
      ends: ({ location, startLocation }) => {
        // Less than 15 from where it began is a tap and may be meant for the girl. Anything longer
        // was a stroke.
        if (distance(location, startLocation) < 15) this.asks(location);
        else this.opensAt(location);
        returns();
      },
      givesWay: returns,
    });
  }

  protected override opens(): void {
    this.sound('want');
  }

  /** The girl knows no more than the player. */
  private asks(place: Point): void {
    // She has no button of her own. 'TestDot' lies over her and takes the finger, so her box is
    // checked by hand.
    if (!boxContains(this.child('seller').ownBox, place)) return;
    this.sound('luck');
    this.talks();
  }
  private talks(): void {
    void this.react('seller', { clip: 'talk', idle: 'stand' });
  }

  // ---- the boxes

  heHuangDong(he: Node): void {
    void this.react(he.name, { sound: 'dianji_he_yaohuang', clip: 'He_Huang', idle: 'He_Stand' });
  }

  /**
   * The thing comes out after the lid has flown off. With 1 second for the lid and 1.1 for
   * `appears`, the whole takes about 2.1 seconds.
   */
  async opensBox(he: Node): Promise<void> {
    await this.locked(async () => {
      this.sound('sikai_hezi');
      await this.play(he, 'He_XianKai');
      if (he.name === 'he_1') await this.shiMoveTarget();
      else await (he.name === 'he_2' ? this.jinMoveTarget() : this.gaoMoveTarget());
    });
  }

  shiMoveTarget(): Promise<void> {
    return this.appears('shi', 'he_1');
  }
  jinMoveTarget(): Promise<void> {
    return this.appears('jin', 'he_2');
  }
  gaoMoveTarget(): Promise<void> {
    return this.appears('gao', 'he_3');
  }

  /**
   * The thing waits at scale 0 where its box stands. It rises by 130 at half size and then drops
   * back to full size: the stone goes from y -262 to -132 and back again.
   */
  private async appears(name: string, he: string): Promise<void> {
    const { x, y } = this.child(name);
    this.show(name);
    this.sound('sikai_hezi_chuxian');
    await this.move(name, 0.2, { y: y + 130, scale: 0.5 });
    // Not awaited: the box fades for 0.3 seconds behind the thing that is dropping for 0.4, and is
    // gone before it is hidden.
    void this.move(he, 0.3, { opacity: 0 });
    await this.move(name, 0.4, { x, y, scale: 1 }, 'backOut');
    this.hide(he);
    this.sound(name);
    this.talks();
    await this.wait(0.5);
  }

  // ---- the knife

  private sweeps({ location, delta }: TouchEvent): void {
    if (!this.canMove || this.hadEnd) return;
    this.child('knife').position = this.node.fromWorld(location);
    this.child('knife').angle = -40;
    // A quick finger leaps over half a cake between two frames.
    const way = [0.75, 0.5, 0.25, 0].map((share) => ({
      x: location.x - delta.x * share,
      y: location.y - delta.y * share,
    }));
    for (const name of ['shi', 'jin', 'gao', ...halves]) {
      // One cut for each time the knife comes in. While the finger stays inside, the name is in
      // `under` and does not count again; it has to leave first. The test must come before `under`
      // is brought up to date, or no thing in which the finger rests would ever be met. A delta of
      // 200 is looked at 150, 100, 50 and 0 behind the finger.
      const isMet = way.some((place) => this.isAt(name, place)) && !this.under.has(name);
      if (this.isAt(name, location)) this.under.add(name);
      else this.under.delete(name);
      // Asked again here, because a cut begun for an earlier name in this loop may have locked the
      // level.
      if (isMet && this.canMove) this.cutsAt(name);
    }
  }

  private isAt(name: string, place: Point): boolean {
    const thing = this.child(name);
    return thing.live && boxContains(thing.ownBox, place);
  }

  private cutsAt(name: string): void {
    // A cake can be cut as long as it is there, a stone just once. What is left only answers: the
    // jade, the gold, and the halves with 'crumbs'.
    if (name === 'gao') void this.qieKaiGao();
    else if (name === 'shi' && !this.shiIsQieKai) void this.qieKaiShiTou();
    else this.sound({ shi: 'jade', jin: 'hard' }[name] ?? 'crumbs');
  }

  /** A stroke that ends on a box is one over the box. */
  private opensAt(place: Point): void {
    const box = boxes.find((name) => this.isAt(name, place));
    if (box) void this.opensBox(this.child(box));
  }

  /**
   * `clip` names a sound; the sparks play the same animation for all. They hide themselves when
   * done, while the caller goes on after 1 second.
   */
  private async cuts(name: string, clip: string): Promise<void> {
    this.sound(clip);
    this.child('ef').position = this.child(name).position;
    this.show('ef');
    void this.play('ef', 'animation').then(() => this.hide('ef'));
    wiggle(this.child(name), 14);
    await this.wait(1);
  }

  async qieKaiShiTou(): Promise<void> {
    // Set before the first wait, so that `cutsAt` takes the next stroke for one on jade.
    this.shiIsQieKai = true;
    await this.locked(async () => {
      await this.cuts('shi', 'qie_shi');
      const stone = this.child('shi').get(Sprite);
      if (stone) stone.picture = jade;
      this.show('shi/dear');
      this.hide('shi/cheap');
      this.sound('shi_tuoluo_cheng_yu');
      this.talks();
      await this.wait(1.5);
    });
  }

  async qieKaiGao(): Promise<void> {
    // Counted first, since the number goes into the name of the sound: 'qie_gao_1dao', then
    // 'qie_gao_2dao'.
    this.qieGaoNum++;
    await this.locked(async () => {
      await this.cuts('gao', 'qie_gao');
      this.sound(`qie_gao_${this.qieGaoNum}dao`);
      this.talks();
      if (this.qieGaoNum === 1) {
        this.hide('gao/cheap');
        this.show('gao/dear');
        await this.wait(2.2);
      } else await this.wait(1.2);
    });
    // Outside the lock, so that a finger may take a half while the two are still parting.
    if (this.qieGaoNum === 2) await this.fallsApart();
  }

  private async fallsApart(): Promise<void> {
    this.hide('gao');
    for (const [i, name] of halves.entries()) {
      const half = this.child(name);
      // The halves first show where they make up the whole cake, then part: from x 6 to -2 and
      // from 76 to 108.
      const home = { x: half.x + (i ? 32 : -8), y: half.y };
      // Told before the movement starts, so that a half let go early already has its new place to
      // return to.
      this.piece(name).setPrePos(home);
      this.show(name);
      // From here on one movement, so that it leaves alone what a finger takes.
      tween(half).wait(0.3).to(0.3, home).start();
    }
    // As long as the halves wait, so the sound comes when they part.
    await this.wait(0.3);
    this.sound('qie_gao');
  }

  // ---- what he gets

  private async takes(name: string, size: number): Promise<Node> {
    // From here the ending is settled: each caller goes on to `Win` or `Lose`.
    this.canMove = false;
    const thing = this.child(name);
    thing.zIndex = 2;
    const { x, y } = this.child('shang');
    await this.move(thing, 0.5, { x: x - 84, y: y + 150, scale: size });
    return thing;
  }

  async shiToShang(): Promise<void> {
    const stone = await this.takes('shi', 0.5);
    await (this.shiIsQieKai ? this.runsOff(stone) : this.kicks(stone));
  }

  private async kicks(stone: Node): Promise<void> {
    await this.steps('shang', [
      [0.5, () => this.sound('shang_na_shi_and_gao')],
      [0.5, () => void this.play('shang', 'Shang_YiHuo')],
      [1.5, () => void this.play('shang', 'Shang_Ti')],
      [1.5, () => void this.move(stone, 0.2, { y: this.child('shang').y + 40 }, 'quadIn')],
      [1.9, () => this.sound('shi_bei_tifei')],
      [1.9, () => this.sound('kick')],
    ]);
    // The scene is 750 wide, so -560 is well past its left edge at -375.
    await this.move(stone, 0.5, { x: -560, y: 330, angle: 1200 });
    this.Lose(2);
  }

  /**
   * `jade` is the node in his hand here, and hides the picture of that name above.
   */
  private async runsOff(jade: Node): Promise<void> {
    await this.steps('shang', [
      [0, () => this.loop('shang', 'Shang_Pao')],
      [0, () => this.sound('shang_na_yushi')],
      [1.5, () => this.loop('shang', 'Shang_Heng')],
      [1.5, () => this.sound('jianxiao')],
      [3, () => this.loop('shang', 'Shang_Pao')],
    ]);
    this.scheduleOnce(() => this.sound('shang_taopao'), 0.2);
    // Both run past the right edge at 375, and the level is lost when both have arrived.
    await this.together(this.move('shang', 0.4, { x: 620 }), this.move(jade, 0.4, { x: 640 }));
    this.Lose(2);
  }

  async jinToShang(): Promise<void> {
    await this.takes('jin', 0.5);
    await this.steps('shang', [
      [0.5, () => this.sound('shang_na_jin')],
      [0.5, () => this.loop('shang', 'animation')],
      [2, () => this.loop('shang', 'Shang_Stand')],
    ]);
    this.Lose(2);
  }

  /** It does not want to be sold whole, and jumps. */
  async gaoToShang(): Promise<void> {
    // A single cut changes nothing here: with one or none the cake ends on his head. It lands at
    // 1.8, after 1.5 and a flight of 0.3, and all that follows from the hit is set to that moment.
    const cake = await this.takes('gao', 0.7);
    const { x, y } = this.child('shang');
    await this.steps('shang', [
      [0.5, () => this.sound('shang_na_shi_and_gao')],
      [0.5, () => void this.play('shang', 'Shang_YiHuo')],
      [1.5, () => void this.move(cake, 0.3, { x, y: y + 262 }, 'quadIn')],
      [1.8, () => this.sound('shang_bei_ci_jiao')],
      [1.8, () => this.sound('shang_bei_cisha')],
      [1.8, () => this.loop('shang', 'Shang_Die')],
      [1.8, () => this.show('shang/cream')],
      [1.8, () => void this.move(cake, 0.3, { x: x - 120, y: y + 330 }, 'quadOut')],
      [2.8, () => wiggle(cake, 14)],
      [2.8, () => this.sound('jianxiao')],
    ]);
    this.Lose(3);
  }

  /**
   * The one way to win, and the same for both halves.
   */
  async qieGaoToShang(name: string): Promise<void> {
    await this.takes(name, 0.7);
    await this.wait(0.5);
    this.sound('shang_nadao_qiegao');
    this.loop('shang', 'Shang_Ku');
    this.loop('seller', 'glad');
    this.Win(3);
  }

  async shangBtnEvent(): Promise<void> {
    const how = { sound: 'shang_dianji', clip: 'Shang_DianJi', idle: 'Shang_Stand', rearm: 1.2 };
    await this.react('shang', { ...how, locks: true });
  }
}
