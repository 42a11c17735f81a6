// Nine characters drive out a demon: 临兵斗者皆阵列前行. A candle finds the four that hide, two have
// to change places, and 灭 and 魔 strike.
import type { Node } from '../../../stage/node';
import { instantiate, type NodeData } from '../../../stage/scene';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { cyWord, cyXiaoYao } from './demons';

/**
 * These are node names too. A character reports itself by its node name, so a name changed here
 * must change in the scene as well.
 */
const hiddenWords = ['Lin', 'Zhe', 'Jie', 'Lie'];

/**
 * Two things decide the end: hitNum counts the strikes, and isRightOver tells whether 斗 and 者 have
 * been exchanged by the second one. Many methods wait for an animation, so they look at this state
 * again when it is over.
 */
export class level13 extends StoryLevel {
  xiaoYao: NodeData | null = null;
  stopBj = false;
  nameList: string[] = [];
  xyList: Node[] = [];
  canClickYao = true;
  canClickDou = true;
  canClickZhe = true;
  isRightOver = false;
  hitNum = 0;

  override start(): void {
    super.start();
    const call = () => {
      if (!this.stopBj) this.sound('yaobeijing');
    };
    // The callback keeps coming after stopBj is set and simply makes no sound then.
    this.schedule(call, 5, undefined, 1);
    this.alsoByDragging(() => this.sound('heavy'), 'Yao');
    // One drag picks both. clickDou finds 者 not yet picked and waits, then clickZhe finds 斗 picked
    // and starts the exchange. The flags make a second call harmless.
    this.alsoByDragging(() => [this.clickDou(), this.clickZhe()], 'Dou1', 'Zhe1');
  }

  /** A character is lit for good. */
  async shownWord(name: string): Promise<void> {
    this.nameList.push(name);
    this.sound('zhenyanWin');
    // Compared by name, so the order of lighting does not matter.
    if (!hiddenWords.every((word) => this.nameList.includes(word))) {
      this.sound('found');
      return;
    }
    this.stopBj = true;
    this.killAllXiaoYao();
    this.hide(...hiddenWords, 'words');
    this.show('zhenfa');
    this.sound('fzjh');
    await this.play('zhenfa', 'ZhenFa_ChuXian');
    // These appear after the circle has been drawn, so nobody can strike or exchange before that.
    this.show('mie', 'mo', 'Dou1', 'Zhe1');
    this.loop('zhenfa', 'ZhenFa_Idle');
  }

  killAllXiaoYao(): void {
    for (const demon of this.xyList) demon.get(cyXiaoYao)?.die();
  }

  /** A tap on the demon breeds a small one. */
  async clickYao(_event?: TouchEvent): Promise<void> {
    if (!this.canClickYao || this.isStruck || this.hadEnd) return;
    this.canClickYao = false;
    // The small demon comes out while the big one is still laughing. Much can happen in 0.8
    // seconds, hence the same questions again in breed.
    this.scheduleOnce(() => this.breed(), 0.8);
    await this.play('Yao', 'DaYao_XiaoYao');
    // After the second strike the closing animation must not be replaced by the idle one, and the
    // demon stays deaf to taps.
    if (this.isStruck) return;
    this.sound('yaoJiao');
    this.loop('Yao', 'DaYao_Idle');
    this.canClickYao = true;
  }

  /** Both have struck: all is decided. */
  private get isStruck(): boolean {
    return this.hitNum > 1;
  }

  private breed(): void {
    if (!this.xiaoYao || this.isStruck || this.hadEnd) return;
    const demon = this.node.addChild(instantiate(this.xiaoYao));
    this.xyList.push(demon);
  }

  /**
   * Clearing canMove first makes a second contact return at once. The light is taken off the
   * hidden characters too, or one could still finish by itself while the candle shrinks. Those
   * already lit are not affected.
   */
  async touchXiaoYao(candle: Node, demon: Node): Promise<void> {
    if (!this.canMove) return;
    this.canMove = false;
    this.sound('cj');
    demon.get(cyXiaoYao)?.stopYouDang();
    for (const word of hiddenWords) this.child(word).get(cyWord)?.setStartUp(false);
    await this.move(candle, 1, { scale: 0, opacity: 0 });
    this.hide(candle);
    await this.gloat();
  }

  /**
   * Both ways to lose end here: the candle blown out and the circle broken.
   */
  private async gloat(): Promise<void> {
    this.sound('gx');
    this.Lose();
    await this.play('Yao', 'DaYao_GuaiXiao');
  }

  clickDou(_event?: TouchEvent): void {
    if (!this.canClickDou) return;
    this.canClickDou = false;
    this.pick('Dou', 'Zhe');
  }

  clickZhe(_event?: TouchEvent): void {
    if (!this.canClickZhe) return;
    this.canClickZhe = false;
    this.pick('Zhe', 'Dou');
  }

  /**
   * The first one picked swaps its button for the enlarged character and waits. The second finds
   * the first active and starts the exchange.
   */
  private pick(word: string, other: string): void {
    this.sound('picked');
    this.hide(`${word}1`);
    this.show(word);
    this.child(word).scale = 1.25;
    if (this.child(other).active) void this.showFz();
  }

  /** 斗 and 者 change places, and the spell is right. */
  async showFz(): Promise<void> {
    // From now on: a strike during the exchange must not break the circle.
    this.isRightOver = true;
    this.sound('swap');
    // Both places are read before either one moves, so each goes to where the other stood.
    const [zhe, dou] = [this.child('Zhe').position, this.child('Dou').position];
    void this.move('Zhe', 0.5, dou);
    void this.move('Dou', 0.5, zhe);
    // The moves take 0.5 seconds. After that the circle's own 者 and 斗, shown by ZhenFa_Idle2, take
    // over from these two nodes.
    await this.wait(0.6);
    this.hide('Zhe', 'Dou');
    // A second strike may have started the closing animation meanwhile, and the loop would cut it
    // off.
    if (this.hadEnd || this.isStruck) return;
    this.loop('zhenfa', 'ZhenFa_Idle2');
    this.sound('ready');
  }

  /**
   * The first strike makes the demon shudder and leaves the game open, whichever character it was.
   * The second locks all movement and decides: banished if the exchange has begun, otherwise the
   * circle breaks.
   */
  async hitYao(piece: Node): Promise<void> {
    this.hide(piece);
    this.show(`${piece.name}1`);
    this.hitNum++;
    if (!this.isStruck) {
      this.sound('yaobeida');
      // Its eyes stay free.
      if (piece.name === 'mie') void this.move('mie1', 0.25, { y: 214 }, 'backOut');
      await this.play('Yao', 'DaYao_DouDong');
      // The second strike can fall during the shudder; then its call owns the demon's animation.
      if (!this.isStruck) this.loop('Yao', 'DaYao_Idle');
      return;
    }
    this.canMove = false;
    if (this.isRightOver) await this.banish();
    else await this.breakCircle();
  }

  private async banish(): Promise<void> {
    this.sound('yaoDie');
    this.hide('Yao');
    this.show('puff');
    for (const word of ['mie1', 'mo1']) void this.move(word, 1.5, { scale: 0, opacity: 0 });
    await this.play('zhenfa', 'ZhenFa_XiaoShi');
    this.Win(1.5);
  }

  private async breakCircle(): Promise<void> {
    this.hide('Zhe1', 'Dou1', 'Zhe', 'Dou');
    this.sound('fzps');
    await this.play('zhenfa', 'ZhenFa_PoSui');
    await this.gloat();
  }
}
