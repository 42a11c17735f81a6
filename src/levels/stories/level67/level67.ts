// "Pick many red beans", says the poem. He picks one, and has a good answer.
import { distance } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { PoemLevel } from '../../baseScript/PoemLevel';

const beans = ['ormosia1', 'ormosia2', 'ormosia3', 'ormosia4'];
/** So many strokes of one touch make the tree bear fruit, each so long. */
const [strokes, far] = [5, 40];

/**
 * Tells the poem line by line: tell waits for one part before it starts the next, and a part ends
 * once the player has made its gesture. What merely follows, such as growing, fading and
 * appearing, is mostly started with void, so a quick player can go on while it still runs. The
 * timed reminders of one part are called off as soon as the gesture they ask for is made.
 */
export class level67 extends PoemLevel {
  protected readonly fonts = ['nan', 'chun', 'jun', 'nv', ...beans];
  protected override readonly early = { chun: 'earlyChun', jun: 'earlyJun', nv: 'earlyNv' };
  /** What he does when he does nothing else. */
  private idle = 'Jun_Stand';

  protected async tell(): Promise<void> {
    await this.tree();
    await this.spring();
    await this.scholar();
    await this.lady();
    await this.winAni();
  }

  // ---- 红豆生南国

  private async tree(): Promise<void> {
    await this.put('nan', 'treeCreateTrigger');
    this.playSound('nan');
    const nan = await this.slide({ nan: 'up' }, { over: 100, stays: true });
    void this.treeChuXian(nan);
  }

  private async treeChuXian(nan: Node): Promise<void> {
    this.sound('nanbianshu');
    void this.shift(nan, 0.5, { y: 160 });
    await this.fade(nan, 0.5);
    this.playSound('nanbianshuzhihousanmiao');
    this.ink('红豆生南国');
    // Squashed before it is shown, so that the tree never stands at full height before it springs
    // up.
    this.child('treeNode').scaleY = 0.05;
    this.show('treeNode');
    void this.move('treeNode', 0.5, { scaleY: 1 }, 'backOut');
    this.sprout(1);
    await this.wait(0.3);
    void this.appear('ormosia1');
  }

  private sprout(twig: number): void {
    void this.move(`treeNode/twig${twig}`, 0.5, { scale: 1 }, 'backOut');
  }

  // ---- 春来发几枝

  private async spring(): Promise<void> {
    await this.bring('chun', 'treeRightTrigger');
    void this.snap('chun', 'treeRightTrigger');
    await this.rub();
    this.playSound('chunbianduo');
    void this.ormosiaShow();
  }

  /** To and fro over the tree. */
  private rub(): Promise<Node> {
    // The place from which the next stroke is measured. A stroke is any stretch of more than 40
    // from here in a straight line, whether or not the finger turns back, so five strokes need a
    // path of more than 200.
    let turn = this.child('chun').position;
    let count = 0;
    return this.want<Node>({
      fonts: ['chun'],
      moves: (chun, { delta }) => {
        chun.x += delta.x;
        chun.y += delta.y;
        const isOver = this.areTogether(chun, 'treeRightTrigger');
        // Off the tree nothing is counted and the measuring point stays where it was. Exactly 40
        // is not yet enough.
        if (!isOver || distance(chun.position, turn) <= far) return;
        turn = chun.position;
        this.sound('leaf');
        // Undefined keeps the wait open; the fifth stroke hands back chun and ends it.
        return ++count === strokes ? chun : undefined;
      },
      drops: () => {
        // Lifting the finger loses the strokes made so far, so all five have to come from one
        // touch.
        count = 0;
        return undefined;
      },
    });
  }

  private async ormosiaShow(): Promise<void> {
    this.ink('春来发几枝');
    // The first twig and bean came with the tree, so only the other three follow here, 0.3 seconds
    // apart.
    for (const i of [2, 3, 4]) {
      this.sprout(i);
      if (i === 4) this.sound('chunbashubianda');
      await this.wait(0.3);
      void this.appear(`ormosia${i}`);
    }
    void this.fade('chun');
  }

  // ---- 愿君多采撷

  private async scholar(): Promise<void> {
    await this.bring('jun', 'treeRightDownTrigger');
    this.playSound('jun');
    this.scheduleOnce(this.junThree, 4.5);
    // Not awaited, so a bean is accepted even before he has taken shape.
    void this.junComes();
    const bean = await this.bring(beans, 'jun');
    this.unschedule(this.junThree);
    this.release(...beans);
    this.playSound('dougeijun');
    this.ink('多采撷');
    // Set before the clip is looped: if the bean comes while junComes is still waiting, that
    // method reads this value later and he appears with the bean in his hand.
    this.idle = 'Jun_NaDou';
    this.loop('jun/XiangSi', this.idle);
    void this.fade(bean);
  }

  /**
   * A field and not a method, because the timer is called off by the same function that was
   * scheduled, and because it has to keep its this.
   */
  private readonly junThree = () => this.playSound('junsanmiao');

  /** The character becomes whom it means; a finger feels all of him. */
  private async junComes(): Promise<void> {
    await this.snap('jun', 'treeRightDownTrigger');
    await this.wait(1.4);
    this.ink('愿君');
    void this.fade('jun/label');
    void this.appear('jun/XiangSi');
    Object.assign(this.child('jun'), { width: 170, height: 320 });
    void this.react('jun/XiangSi', { clip: 'Jun_TanQi', idle: this.idle });
    await this.wait(0.1);
    this.sound('juntanqi');
  }

  // ---- 此物最相思

  private async lady(): Promise<void> {
    await this.bring('nv', 'junRightTrigger');
    this.playSound('nv');
    this.scheduleOnce(this.nvThree, 5);
    this.ink('此物');
    void this.snap('nv', 'junRightTrigger');
  }

  private readonly nvThree = () => this.playSound('nvsanmiao');

  private async winAni(): Promise<void> {
    // Either of them may be drawn to the other, and more than 10 is enough.
    await this.slide({ jun: 'right', nv: 'left' }, { over: 10, stays: true });
    this.unschedule(this.nvThree);
    this.release('jun', 'nv');
    void this.fade('nv/label');
    void this.appear('nv/XiangSi');
    // Both moves must end before the hearts show. The two come to rest 226 - 118 = 108 apart.
    await this.together(this.move('jun', 0.6, { x: 118 }), this.move('nv', 0.6, { x: 226 }));
    this.sound('junnvkaozaiyiqi');
    this.show('xinNode');
    this.loop('xinNode', 'animation');
    this.Win(10);
    this.loop('jun/XiangSi', 'Jun_Xiao');
    this.ink('最相思');
    await this.wait(2);
    this.playSound('junnvyiqi');
    await this.wait(3.5);
    this.playSound('yes');
  }
}
