// An old man wants to fish in peace. He has a world painted around him, has it wiped clean again, and
// then it is too cold for fish.
import { boxContains } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { tween } from '../../../stage/tween';
import { PoemLevel } from '../../baseScript/PoemLevel';

/** The mountains begin at the left edge of the widest window. */
const [left, whole] = [-500, 1000];

/** Rain that freezes. */
const shakes = [
  [2, 2],
  [0, -2],
  [-2, -2],
  [-2, 0],
  [0, 2],
  [2, 0],
];

/**
 * Each act waits for the player's gesture and then starts its aftermath with void, so the next
 * character can already be moved while the animation still runs. The order in tell matters: later
 * acts stop the sounds and wipe away the pictures that earlier ones began.
 */
export class level66 extends PoemLevel {
  /**
   * Listed in the order in which the acts ask for them.
   */
  protected readonly fonts = ['shan', 'jue', 'jing', 'mie', 'zhou', 'weng', 'han', 'yu'];
  protected override readonly early = {
    jue: 'earlyJue',
    mie: 'earlyMie',
    zhou: 'earlyZhou',
    weng: 'earlyWeng',
    han: 'earlyHan',
    yu: 'earlyYu',
  };

  protected async tell(): Promise<void> {
    await this.mountains();
    await this.birds();
    await this.path();
    await this.people();
    await this.boat();
    await this.fisher();
    await this.cold();
    await this.winAni();
  }

  /** Birds and people can be heard until they are wiped away. */
  private readonly niaojiao = () => this.sound('niaojiao');
  /**
   * These are fields because unschedule has to be given the very function that schedule received;
   * a new arrow function would not match and the voices would go on.
   */
  private readonly renshuohua = () => this.sound('renshuohua');

  // ---- 千山鸟飞绝

  private async mountains(): Promise<void> {
    // The character first settles at the left, and only then may it be pulled right. While it
    // moves, its x sets how much is painted: at x = -30, where the pull is complete, the width is
    // -30 + 500 = 470.
    await this.bring('shan', 'painterMountain');
    this.playSound('shan');
    await this.snap('shan', 'painterMountain');
    this.show('edge');
    const shan = await this.slide(
      { shan: 'right' },
      { until: ({ x }) => x >= -30, moved: ({ x }) => this.paint(x - left) },
    );
    void this.mountainsAppear(shan);
  }

  private async mountainsAppear(shan: Node): Promise<void> {
    this.sound('shanchuxian');
    this.schedule(this.niaojiao, 4.5, undefined, 0.3);
    void this.fade(shan);
    void this.appear('briedMask');
    this.ink('千山鸟飞');
    // Read once before the tween, since paint changes the mask on every step. From 470 the width
    // grows to 1080, passing 775 at half the share. The extra 80 carries the wet edge on to the
    // right before it is hidden.
    const { width } = this.child('mountainMask');
    await tween(this.child('mountainMask'))
      .during(1, (_, share) => this.paint(width + (whole + 80 - width) * share))
      .play();
    this.hide('edge');
    this.playSound('shanhuadong');
  }

  /** The mountains are there up to here; they never shrink. */
  private paint(width: number): void {
    // A finger that moves back uncovers nothing: after x = -100 the width is 400, and x = -200
    // asks for 300 but leaves 400. The wet edge follows the width kept, here to -500 + 400 - 68 =
    // -168.
    const mask = this.child('mountainMask');
    mask.width = Math.max(mask.width, width);
    this.child('edge').x = left + mask.width - 68;
  }

  private async birds(): Promise<void> {
    await this.put('jue', 'painterBriedTrigger');
    const jue = await this.slide({ jue: 'left' }, { until: this.isOver('briedMask/painterBried') });
    // The calls stop as soon as the stroke reaches the birds, before they have faded.
    this.unschedule(this.niaojiao);
    void this.birdsVanish(jue);
  }

  /**
   * Shift, fade and the closing mask all take 1, so the character seems to wipe the birds off as
   * it leaves.
   */
  private async birdsVanish(jue: Node): Promise<void> {
    this.ink('绝');
    void this.shift(jue, 1, { x: -243 });
    void this.fade(jue, 1);
    await this.move('briedMask', 1, { width: 0 });
    this.playSound('jueshaniao');
  }

  // ---- 万径人踪灭

  private async path(): Promise<void> {
    await this.bring('jing', 'jingTrigger');
    this.playSound('jing');
    await this.snap('jing', 'jingTrigger');
    const jing = await this.slide({ jing: 'down' });
    void this.pathAppears(jing);
  }

  private async pathAppears(jing: Node): Promise<void> {
    this.sound('jingchuxian');
    this.schedule(this.renshuohua, 6, undefined, 0);
    void this.fade(jing);
    void this.appear('renMask');
    this.ink('万径人踪');
    // 300 is the full height of the path's drawing.
    await this.move('jingMask', 0.3, { height: 300 });
    this.playSound('jinghuawan');
  }

  private async people(): Promise<void> {
    await this.put('mie', 'peopleTrigger');
    const mie = await this.slide({ mie: 'up' }, { until: this.isOver('renMask/painterPeople') });
    this.unschedule(this.renshuohua);
    void this.peopleVanish(mie);
  }

  private async peopleVanish(mie: Node): Promise<void> {
    this.ink('灭');
    void this.shift(mie, 0.3, { y: 30 });
    void this.fade(mie);
    await this.move('renMask', 0.3, { height: 0 });
    this.hide('renMask');
    this.playSound('mieren');
  }

  // ---- 孤舟蓑笠翁

  private async boat(): Promise<void> {
    // The boat's arrival is not awaited, so the next character can be picked up while the boat is
    // still coming. Its target is a child of the boat and travels with it.
    await this.bring('zhou', 'sinkTrigger');
    this.release('zhou');
    void this.boatComes();
  }

  private async boatComes(): Promise<void> {
    await this.snap('zhou', 'sinkTrigger');
    // The character tips onto its side first, and then fades while the boat appears in its place.
    await this.move('zhou/label', 0.3, { angle: -90 });
    this.ink('孤舟');
    await this.together(this.fade('zhou'), this.appear('boat'));
    this.sound('zhoubianchuan');
    await this.shift('boat', 0.3, { y: -20 }, 'sineInOut');
    // Rocks without end and is therefore never awaited. Fisher and rod are children of this node
    // and rock with it.
    tween(this.child('boat/GuZhou'))
      .to(1.6, { y: 7, angle: 1.4 }, 'sineInOut')
      .to(1.6, { y: 0, angle: -1.4 }, 'sineInOut')
      .repeat()
      .start();
    this.playSound('zhou');
  }

  private async fisher(): Promise<void> {
    await this.bring('weng', 'boat/sinkShipTrigger');
    this.sound('wengshangchuan');
    await this.snap('weng', 'boat/sinkShipTrigger');
    this.playSound('wengshangchuanzhihou');
    // A reminder for a player who hesitates; finishing the slide within 3 cancels it.
    this.scheduleOnce(this.onWengThree, 3);
    const weng = await this.slide({ weng: 'left' }, { over: 30, stays: true });
    this.unschedule(this.onWengThree);
    void this.fishes(weng);
  }

  private readonly onWengThree = () => this.playSound('wengthree');

  private async fishes(weng: Node): Promise<void> {
    this.sound('yugangchuxian');
    this.ink('蓑笠翁');
    void this.fade(weng);
    await this.appear('boat/GuZhou/Weng');
    const rod = this.child('boat/GuZhou/rod');
    // The starting pose is set together with active, so the rod is never seen at rest before it
    // swings up. backOut carries it a little past 0 and back.
    Object.assign(rod, { active: true, angle: -70, opacity: 0 });
    await this.move(rod, 0.5, { angle: 0, opacity: 255 }, 'backOut');
    this.ink('独钓');
    this.playSound('dudiao');
  }

  // ---- 独钓寒江雪

  /** Rain that a second finger holds there already joins the cold as it comes. */
  private async cold(): Promise<void> {
    await this.bring('han', 'skyTrigger');
    this.release('han');
    this.ink('寒江');
    let isThere = false;
    // Whether the rain is already in place is judged at the moment the cold has settled, not when
    // the rain is released.
    const inTheSky = this.snap('han', 'skyTrigger').then(() => {
      isThere = this.accepts(this.child('yu'));
    });
    await this.bring('yu', 'han/hanTrigger');
    this.release('yu');
    // The rain's target is a child of han, so han must come to rest before the rain snaps to it.
    await inTheSky;
    const joined = this.snap('yu', 'han/hanTrigger');
    // Rain that was already there has nothing to wait for, and the ending starts while its snap
    // finishes.
    if (!isThere) await joined;
  }

  /** Cold blows on the rain until it is snow, and the ink is turned inside out. */
  private async winAni(): Promise<void> {
    this.sound('hanzichui');
    this.show('han/ef_Qi');
    await this.play('han/ef_Qi', 'animation');
    this.hide('han/ef_Qi');
    this.sound('yubianbing');
    const shake = tween(this.child('yu/label'));
    // The six offsets add up to zero in x and in y, so after 18 steps of 0.02, or 0.36 in all, the
    // label is back where it began. An edited list must keep that sum.
    for (const [x, y] of [...shakes, ...shakes, ...shakes]) shake.by(0.02, { x, y });
    await shake.play();
    await this.together(this.fade('yu/label'), this.appear('yu/Xue'));
    await this.wait(1);
    // Not awaited: the slow drift of boat and bank runs on beneath the fading ink, the winter
    // picture and the stamp.
    this.iceAni();
    this.playSound('hanbianxue');
    this.Win(5);
    void this.fade('han', 1.6);
    void this.fade('yu', 1.6);
    await this.appear('winter', 2.4);
    this.ink('雪');
    this.sound('stamp');
    this.show('seal');
    await this.move('seal', 0.15, { scale: 1 }, 'quadIn');
  }

  /**
   * All movements start at once. The path fades sooner than the rest because the winter picture
   * has none.
   */
  private iceAni(): void {
    this.show('ice', 'bank');
    void this.move('boat', 4, { x: -20, y: -210, scale: 1 }, 'sineInOut');
    void this.move('bank', 4, { y: -560 }, 'sineOut');
    void this.move('boat/GuZhou/Weng/snow', 4, { opacity: 255 });
    void this.move('jingMask', 1.5, { opacity: 0 });
  }

  /**
   * Makes a test for slide: true once the middle of the dragged node lies inside the picture's
   * box; touching its border with an edge is not enough. The box is looked up at each call, so a
   * picture that has moved is still met.
   */
  private isOver(picture: string) {
    return ({ worldPosition }: Node) => boxContains(this.child(picture).worldBox, worldPosition);
  }
}
