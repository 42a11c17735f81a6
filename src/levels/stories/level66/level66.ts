// An old man wants to fish in peace. He has a world painted around him, has it wiped clean again, and
// then it is too cold for fish.
import { boxContains, distance } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { tween } from '../../../stage/tween';
import { PoemLevel } from '../../baseScript/PoemLevel';

/** The mountains begin at the left edge of the widest window. */
const [left, whole] = [-500, 1000];

export class level66 extends PoemLevel {
  /** Places are wide, and nobody waits long for a character that was let go at their edge. */
  protected override readonly moveSpeed = 700;
  protected readonly fonts = ['shan', 'jue', 'jing', 'mie', 'zhou', 'weng', 'han', 'yu'];
  protected override readonly early = {
    jue: 'earlyJue',
    mie: 'earlyMie',
    zhou: 'earlyZhou',
    weng: 'earlyWeng',
    han: 'earlyHan',
    yu: 'earlyYu',
  };
  /** Birds and people make noise until they are wiped away. */
  private noisy = '';

  protected async tell(): Promise<void> {
    this.schedule(() => this.noisy && this.sound(this.noisy), 5);
    await this.mountains();
    await this.birds();
    await this.path();
    await this.people();
    await this.boat();
    await this.fisher();
    await this.snow();
  }

  private async mountains(): Promise<void> {
    await this.put('shan', 'painterMountain', 'askShan', 1.5);
    this.show('edge');
    const shan = await this.slide({ shan: 'right' }, 'shan', {
      until: ({ x }) => x >= -30,
      moved: ({ x }) => this.paint(x - left),
    });
    this.sound('shanchuxian');
    void this.fade(shan);
    this.ink('千山');
    const { width } = this.child('mountainMask');
    await tween(this.child('mountainMask'))
      .during(1, (_, share) => this.paint(width + (whole + 80 - width) * share))
      .play();
    this.hide('edge');
    await this.appear('briedMask', 0.3);
    this.ink('鸟飞');
    this.makeNoise('niaojiao');
    this.playSound('shanhuadong');
  }

  /** The mountains are there up to here; they never shrink. */
  private paint(width: number): void {
    const mask = this.child('mountainMask');
    mask.width = Math.max(mask.width, width);
    this.child('edge').x = left + mask.width - 68;
  }

  private async birds(): Promise<void> {
    await this.put('jue', 'painterBriedTrigger', 'askJue');
    const jue = await this.slide({ jue: 'left' }, 'pushJue', {
      until: this.isOver('briedMask/painterBried'),
    });
    this.makeNoise('');
    this.sound('niaojiao');
    void this.shift(jue, 1, { x: -243 });
    void this.fade(jue, 1);
    await this.move('briedMask', 0.8, { width: 0 });
    this.ink('绝');
    this.playSound('jueshaniao');
  }

  private async path(): Promise<void> {
    await this.put('jing', 'jingTrigger', 'askJing');
    const jing = await this.slide({ jing: 'down' }, 'jing', { over: 12 });
    this.sound('jingchuxian');
    void this.shift(jing, 0.5, { y: -160 });
    void this.fade(jing, 0.5);
    this.ink('万径');
    await this.move('jingMask', 0.5, { height: 300 });
    await this.appear('renMask', 0.3);
    this.ink('人踪');
    this.makeNoise('renshuohua');
    await this.wait(1.6);
    this.playSound('jinghuawan');
  }

  private async people(): Promise<void> {
    await this.put('mie', 'peopleTrigger', 'askMie', 2.5);
    const mie = await this.slide({ mie: 'up' }, 'pushMie', {
      until: this.isOver('renMask/painterPeople'),
    });
    this.makeNoise('');
    this.sound('people');
    void this.shift(mie, 0.8, { y: 90 });
    void this.fade(mie, 0.8);
    await this.move('renMask', 0.9, { height: 0 });
    this.hide('renMask');
    this.ink('灭');
    this.playSound('mieren');
  }

  private async boat(): Promise<void> {
    await this.put('zhou', 'sinkTrigger', 'askZhou', 2.5);
    const label = this.child('zhou/label');
    await this.move(label, 0.3, { angle: -90 });
    this.sound('zhoubianchuan');
    void this.fade(this.child('zhou'));
    await this.appear('boat', 0.3);
    this.ink('孤舟');
    await this.shift('boat', 0.3, { y: -20 }, 'sineInOut');
    this.float();
    this.playSound('zhou');
  }

  private float(): void {
    tween(this.child('boat/GuZhou'))
      .to(1.6, { y: 7, angle: 1.4 }, 'sineInOut')
      .to(1.6, { y: 0, angle: -1.4 }, 'sineInOut')
      .repeat()
      .start();
  }

  private async fisher(): Promise<void> {
    await this.put('weng', 'boat/sinkShipTrigger', 'zhou', 6);
    this.sound('wengshangchuan');
    const weng = await this.slide({ weng: 'left' }, 'wengthree', { over: 30, stays: true });
    void this.fade(weng);
    this.ink('蓑笠翁');
    await this.appear('boat/GuZhou/Weng', 0.3);
    this.sound('yugangchuxian');
    const rod = this.child('boat/GuZhou/rod');
    Object.assign(rod, { active: true, angle: -70, opacity: 0 });
    await this.move(rod, 0.5, { angle: 0, opacity: 255 }, 'backOut');
    this.ink('独钓');
    this.playSound('dudiao');
  }

  private async snow(): Promise<void> {
    // 寒江: cold and rain may come from the river, too, and in any order.
    const places = ['skyTrigger', 'river'];
    const isThere = (name: string) =>
      places.some((place) => distance(this.child(name).position, this.child(place).position) < 1);
    await this.put(['han', 'yu'], places, 'askHan');
    const isRain = isThere('yu');
    await this.rise(isRain ? 'yu' : 'han');
    await this.put(isRain ? 'han' : 'yu', places, isRain ? 'askHan' : 'askYu', 0.8);
    if (isRain) await this.rise('han');
    await this.winAni();
  }

  private async rise(name: string): Promise<void> {
    if (name === 'han') this.ink('寒江');
    const { x, y } = this.child('skyTrigger');
    if (this.child(name).y < y) await this.move(name, 0.8, { x, y }, 'sineInOut');
  }

  /** Cold blows on the rain until it is snow, and the ink is turned inside out. */
  private async winAni(): Promise<void> {
    this.sound('hanzichui');
    const [han, yu, xue] = ['han', 'yu', 'Xue'].map((name) => this.child(name));
    const { x, y } = han.position;
    await this.together(this.move(han, 0.4, { x: x - 70 }), this.move(yu, 0.4, { x: x + 70, y }));
    for (let i = 0; i < 3; i++) {
      for (const step of [3, -6, 3]) await this.shift(yu, 0.04, { x: step });
    }
    this.sound('yubianbing');
    xue.position = { x, y: y - 10 };
    void this.fade(han, 0.5);
    void this.fade(yu, 0.5);
    await this.appear(xue, 0.5);
    await this.wait(0.6);
    this.iceAni();
    this.Win(9);
    void this.fade(xue, 1.6);
    void this.shift(xue, 1.6, { y: -90 });
    await this.appear('winter', 2.4);
    this.playSound('hanbianxue');
    await this.wait(2.2);
    this.ink('雪');
    this.sound('stamp');
    this.show('seal');
    await this.move('seal', 0.15, { scale: 1 }, 'quadIn');
    await this.wait(0.8);
    this.playSound('fish');
  }

  private iceAni(): void {
    this.show('ice', 'bank');
    void this.move('boat', 4, { x: -20, y: -210, scale: 1 }, 'sineInOut');
    void this.move('bank', 4, { y: -560 }, 'sineOut');
    void this.move('boat/GuZhou/Weng/snow', 4, { opacity: 255 });
    void this.move('jingMask', 1.5, { opacity: 0 });
  }

  private makeNoise(clip: string): void {
    this.noisy = clip;
    if (clip) this.sound(clip);
  }

  private isOver(picture: string) {
    const { worldBox } = this.child(picture);
    return ({ worldPosition }: Node) => boxContains(worldBox, worldPosition);
  }
}
