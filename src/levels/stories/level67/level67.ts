// "Pick many red beans", says the poem. He picks one, and has a good answer.
import { boxesOverlap, distance } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { tweens } from '../../../stage/tween';
import { PoemLevel } from '../../baseScript/PoemLevel';

const beans = ['ormosia1', 'ormosia2', 'ormosia3', 'ormosia4'];
/** So many strokes make the tree bear fruit, each so long. */
const [strokes, far] = [5, 60];

export class level67 extends PoemLevel {
  /** Places are wide, and nobody waits long for a character that was let go at their edge. */
  protected override readonly moveSpeed = 700;
  protected readonly fonts = ['nan', 'chun', 'jun', 'nv', ...beans];
  protected override readonly early = { chun: 'earlyChun', jun: 'earlyJun', nv: 'earlyNv' };

  /** How many beans were picked. */
  private picked = 0;

  protected async tell(): Promise<void> {
    await this.tree();
    await this.spring();
    await this.scholar();
    await this.lady();
    await this.winAni();
  }

  private async tree(): Promise<void> {
    await this.put('nan', 'treeCreateTrigger', 'askNan', 1.5);
    const nan = await this.slide({ nan: 'up' }, 'nan', { over: 100, stays: true });
    this.sound('nanbianshu');
    void this.shift(nan, 0.5, { y: 160 });
    void this.fade(nan, 0.5);
    const tree = this.child('treeNode');
    tree.scaleY = 0.05;
    this.show(tree);
    await this.move(tree, 0.7, { scaleY: 1 }, 'backOut');
    this.ink('红豆生南国');
  }

  private async spring(): Promise<void> {
    await this.put('chun', 'treeRightTrigger', 'nanbianshuzhihousanmiao', 0.6);
    const chun = await this.rub();
    this.playSound('chunbianduo');
    this.sound('chunbashubianda');
    void this.fade(chun);
    this.ink('春来发几枝');
    for (const bean of beans) {
      const { scale } = this.child(bean);
      this.child(bean).scale = 0;
      this.show(bean);
      await this.move(bean, 0.3, { scale }, 'backOut');
    }
  }

  /** To and fro over the tree; with each stroke a twig turns green. */
  private rub(): Promise<Node> {
    const crown = this.child('treeRightTrigger');
    let turn = this.child('chun').position;
    let count = 0;
    return this.want<Node>({
      fonts: ['chun'],
      hint: 'rub',
      after: 0.2,
      way: () => ({ x: -2, y: 0 }),
      moves: (chun, { delta }) => {
        chun.x += delta.x;
        chun.y += delta.y;
        if (!boxesOverlap(chun.ownBox, crown.ownBox) || distance(chun.position, turn) < far) return;
        turn = chun.position;
        this.sprout(++count);
        return count === strokes ? chun : undefined;
      },
    });
  }

  private sprout(count: number): void {
    this.sound('leaf');
    if (count === 2) this.sound('itches');
    if (count < strokes) void this.move(`treeNode/twig${count}`, 0.5, { scale: 1 }, 'backOut');
  }

  private async scholar(): Promise<void> {
    await this.put('jun', 'treeRightDownTrigger', 'askJun', 2.5);
    await this.arrives('jun');
    this.ink('愿君');
    this.playSound('juntanqi');
    void this.react('jun/XiangSi', { clip: 'Jun_TanQi', idle: 'Jun_Stand' });
    const { font: bean } = await this.bring(beans, 'jun', 'junsanmiao', 3);
    this.picked = 1;
    void this.fade(bean);
    this.loop('jun/XiangSi', 'Jun_NaDou');
    this.playSound('dougeijun');
    this.ink('多采撷');
  }

  /** "Pick many": whoever stands there takes more than one. */
  override onTouchFontEnd(font: Node, event: TouchEvent): void {
    super.onTouchFontEnd(font, event);
    if (this.picked === 0 || this.hadEnd || !beans.includes(font.name) || !font.live) return;
    const away = (name: string) => distance(font.position, this.child(name).position);
    const [who] = ['jun', 'nv']
      .filter((name) => this.child(`${name}/XiangSi`).live)
      .filter((name) => boxesOverlap(font.ownBox, this.child(name).ownBox))
      .sort((a, b) => away(a) - away(b));
    if (who) this.takeMore(font, who);
  }

  private takeMore(bean: Node, who: string): void {
    this.picked++;
    tweens.stop(bean);
    void this.fade(bean);
    if (who === 'nv') this.loop('nv/XiangSi', 'Nv_NaDou');
    const isLast = this.picked === beans.length;
    this.playSound(isLast ? 'allPicked' : who === 'nv' ? 'herBean' : 'moreBeans');
  }

  private async lady(): Promise<void> {
    await this.put('nv', 'junRightTrigger', 'askNv', 3);
    await this.arrives('nv');
    this.ink('此物');
    this.playSound(this.picked > 1 ? 'soMany' : 'nv');
    void this.react('nv/XiangSi', { clip: 'Nv_Shuo', idle: 'Nv_Stand' });
  }

  /** The character becomes whom it means; a finger feels all of them. */
  private async arrives(name: string): Promise<void> {
    this.sound('jun');
    void this.fade(`${name}/label`);
    await this.appear(`${name}/XiangSi`);
    Object.assign(this.child(name), { width: 170, height: 320 });
  }

  private async winAni(): Promise<void> {
    const how = { over: 10, stays: true, after: 3.2 };
    await this.slide({ jun: 'right', nv: 'left' }, 'nvsanmiao', how);
    this.Win(6.5);
    if (this.actor('nv/XiangSi').animation !== 'Nv_NaDou') this.loop('nv/XiangSi', 'Nv_TieTie');
    await this.together(this.move('jun', 0.6, { x: 118 }), this.move('nv', 0.6, { x: 226 }));
    this.sound('junnvkaozaiyiqi');
    this.show('xinNode');
    this.loop('xinNode', 'animation');
    this.loop('jun/XiangSi', 'Jun_Xiao');
    this.ink('最相思');
    this.playSound(this.picked > 1 ? 'eachBean' : 'junnvyiqi');
    await this.wait(3);
    this.playSound('yes');
  }
}
