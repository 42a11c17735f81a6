// 电脑 taken at its word: 凶 becomes the monitor, 月 the case, and the hook of 电 the cable.
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

/**
 * The two changes may come in either order, and the power key appears once both flags are set.
 * From then on a tap on the key wins, and a second knock on either machine loses.
 */
export class level14 extends StoryLevel {
  canClickWord = true;
  /**
   * Nothing sets this back, so two knocks count together whatever happens between them. The screen
   * has a count of its own.
   */
  clickZjNum = 0;
  canClickZj = true;
  clickXsqNum = 0;
  canClickXsq = true;
  canClickKj = true;
  isChangeZhuji = false;
  isChangeXianShi = false;

  /** 亠 becomes the foot of the monitor. */
  async changeXianshiqi(piece: Node): Promise<void> {
    this.isChangeXianShi = true;
    // The piece has to arrive before it is hidden, or it would vanish halfway.
    await this.move(piece, 0.5, { x: 245, y: -108 });
    this.sound('change');
    this.hide(piece);
    await this.play('xiong', 'Xiong_PinMu');
    // This swaps the button too: the old node only knocks through clickWord, the new one counts
    // blows in clickXianshiqi.
    this.hide('xiong/xiong_nao');
    this.show('xiong/xiong_nao1');
    this.checkCanWin();
  }

  async changeZhuji(): Promise<void> {
    this.isChangeZhuji = true;
    // The plug goes into the case, and the cable out of the way of its key.
    this.hide('dianxian/dianXianCollider');
    // The cable is on layer 2, so 3 lifts the case and the key inside it above the cable.
    this.child('yue').zIndex = 3;
    this.sound('change');
    await this.play('yue', 'Yue_ZhuJi');
    this.hide('yue/yue_nao');
    this.show('yue/yue_nao1');
    this.checkCanWin();
  }

  /**
   * Both changes call this at their end; after the first one alone it does nothing.
   */
  checkCanWin(): void {
    if (this.isChangeZhuji && this.isChangeXianShi) this.show('yue/yue_nao2');
  }

  async clickKj(_event?: TouchEvent): Promise<void> {
    if (!this.canClickKj || this.hadEnd) return;
    // Shut before the first await, so that a second tap cannot win again.
    this.canClickKj = false;
    this.canMove = false;
    this.sound('kaiji');
    void this.play('yue', 'ZhuJi_KaiJi');
    void this.play('xiong', 'Xiong_KaiJi');
    this.Win();
    await this.wait(1);
    this.sound('kaijiYx');
  }

  /** A case that is hit twice is no case any more. */
  async clickZhuji(_event?: TouchEvent): Promise<void> {
    if (!this.canClickZj || this.hadEnd) return;
    // It counts first and compares then: the first hit makes 1 and only knocks, the second makes 2
    // and goes on to the explosion.
    if (++this.clickZjNum < 2) {
      this.sound('clickNao');
      return;
    }
    this.canClickZj = false;
    this.sound('zjBroke');
    // The key is a child of yue and disappears with it, so a broken case cannot be switched on.
    this.hide('yue');
    this.show('zjbroke', 'zjSmoke');
    this.sound('belly');
    await this.lost(2);
  }

  async clickXianshiqi(_event?: TouchEvent): Promise<void> {
    if (!this.canClickXsq || this.hadEnd) return;
    if (++this.clickXsqNum < 2) {
      this.sound('clickNao');
      return;
    }
    this.canClickXsq = false;
    this.sound('broke');
    this.hide('xiong/xiong_nao1');
    // The clip Weg leaves no machine in the figure, so the broken screen shown next stands alone.
    this.loop('xiong', 'Weg');
    this.show('xiong/broke');
    this.sound('face');
    await this.lost(3);
  }

  /**
   * The delay goes to Lose alone; the last sound follows after 2 seconds for case and screen
   * alike.
   */
  private async lost(delay: number): Promise<void> {
    this.canMove = false;
    this.Lose(delay);
    await this.wait(2);
    this.sound('broke2');
  }

  async clickWord({ target }: TouchEvent): Promise<void> {
    if (!this.canClickWord) return;
    // The node names decide here: yue_nao and xiong_nao knock, and diandian gets past the next
    // line to the sparks.
    if (target.name.includes('nao')) this.sound('clickNao');
    if (!target.name.includes('dian')) return;
    this.canClickWord = false;
    this.sound('clickDian');
    this.show('ef_dian');
    await this.play('ef_dian', 'animation');
    this.hide('ef_dian');
    this.canClickWord = true;
  }
}
