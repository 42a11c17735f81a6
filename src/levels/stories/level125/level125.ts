// 袁 wants to go out with 秋. She has an excuse for winter, for spring and for summer; but push the
// seasons on, and she turns out to be very near.
import { wiggle } from '../../../kit/wiggle';
import { Sprite } from '../../../stage/looks';
import { tween, tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';

export const seasons = ['dong', 'chun', 'xia', 'qiu'];
const [winter, spring, summer, autumn] = [0, 1, 2, 3];
const who = ['Dong', 'Chun', 'Xia', 'Qiu'].map((name, i) => `bgs/bg${i + 1}/${name}Node`);
const [, , xia, qiu] = who;

export class level125 extends StoryLevel {
  /** The season on the screen. */
  currentBgNum = winter;

  private asked = 0;
  /** The seasons in which she has said no. */
  private readonly refusals = new Set<number>();
  /** The season of the call that has just begun; a finger that taps on has not heard her yet. */
  private ringing: number | null = null;
  private isCalling = false;

  protected override opens(): void {
    if (this.asked++ === 1) {
      this.clickSeason();
      return;
    }
    this.sound('wish');
    this.scheduleOnce(() => this.canMove && void this.peeks(), 2.2);
  }

  clickSeason(): void {
    wiggle(this.child(who[this.currentBgNum]), 8);
    this.interrupt(seasons[this.currentBgNum]);
    void this.peeks();
  }

  /** The next season looks in from the right: there is more to come. */
  private async peeks(): Promise<void> {
    const next = this.child(`bgs/bg${this.currentBgNum + 1}`).find('next');
    const picture = next?.get(Sprite);
    if (!next || !picture || next.active) return;
    Object.assign(picture, { fill: 'left', fillRange: 0 });
    this.show(next);
    await tween(picture)
      .to(0.4, { fillRange: 0.2 }, 'quadOut')
      .wait(0.4)
      .to(0.3, { fillRange: 0 }, 'quadIn')
      .play();
    this.hide(next);
  }

  async moveBG(): Promise<void> {
    if (!this.canMove) return;
    if (this.currentBgNum === autumn) {
      this.interrupt('stay');
      return;
    }
    await this.locked(async () => {
      const [old, next] = [this.currentBgNum, ++this.currentBgNum];
      this.sound('slide');
      void this.move(who[old], 0.2, { scale: 0 }, 'quadIn');
      await this.sweeps(`bgs/bg${next + 1}`);
      this.hide(`bgs/bg${old + 1}`);
      this.interrupt(`${seasons[next]}_bg`);
      await this.appears(who[next]);
    });
  }

  /** The place stays; the new season comes over it from the right. */
  private async sweeps(season: string): Promise<void> {
    const picture = this.child(season).get(Sprite);
    if (!picture) return;
    Object.assign(picture, { fill: 'left', fillRange: 0 });
    this.child(who[this.currentBgNum]).scale = 0;
    this.show(season);
    await tween(picture).to(0.5, { fillRange: 1 }, 'quadInOut').play();
    picture.fill = 'none';
  }

  private appears(season: string): Promise<void> {
    return this.move(season, 0.3, { scale: 1 }, 'backOut');
  }

  /** 袁 is brought to whoever stands there: in autumn that is what he wants. */
  async goesOver(): Promise<void> {
    if (this.currentBgNum === autumn) await this.playAnimEvent();
    else this.clickSeason();
  }

  /** The call of the season. She says no once; whoever insists, or calls in autumn, ends the level. */
  async playAnimEvent(): Promise<void> {
    if (!this.canMove || this.hadEnd || this.ringing === this.currentBgNum) return;
    if (this.currentBgNum !== autumn && !this.refusals.has(this.currentBgNum)) {
      await this.isRefused();
      return;
    }
    this.canMove = false;
    this.isCalling = true;
    this.sound('ring');
    if (this.currentBgNum === winter) await this.isTooCold();
    else if (this.currentBgNum === spring) await this.sneezes();
    else if (this.currentBgNum === summer) await this.isTrampled();
    else await this.meets();
  }

  /** A short call; then the season itself says how to get rid of it. */
  private async isRefused(): Promise<void> {
    const season = this.currentBgNum;
    const isStill = () => this.canMove && this.currentBgNum === season;
    this.refusals.add(season);
    this.ringing = season;
    this.interrupt('ring');
    this.yuan('Yuan_Jie');
    this.picksUp();
    await this.wait(0.7);
    if (isStill()) this.sound(`no_${seasons[season]}`);
    await this.wait(0.7);
    if (this.ringing !== season) return;
    this.ringing = null;
    await this.wait(1.4);
    if (this.isCalling || this.ringing !== null) return;
    this.yuan('Yuan_Stand');
    this.show('HuaNode/node1');
    if (isStill()) this.clickSeason();
  }

  private yuan(clip: string): void {
    if (['Yuan_Stand', 'Yuan_ShuoHua', 'Yuan_Gui'].includes(clip)) this.loop('YuanNode', clip);
    else void this.play('YuanNode', clip);
  }
  private picksUp(): void {
    this.hide('HuaNode/node1');
  }

  private async isTooCold(): Promise<void> {
    this.yuan('Yuan_Jie');
    await this.steps('YuanNode', [
      [0.7, () => this.picksUp()],
      [1.2, () => this.yuan('Yuan_ShuoHua')],
      [1.2, () => this.sound('dong_yuan_dadianhua')],
      [3.4, () => this.yuan('Yuan_Stand')],
      [3.4, () => this.sound('qiuhan')],
      [5.4, () => this.yuan('Yuan_Gui')],
      [5.4, () => this.sound('bu!')],
    ]);
    this.Lose(4, '大冬天约会，只能约到感冒。换个季节！');
    await this.wait(1.4);
    this.sound('tears');
  }

  private async sneezes(): Promise<void> {
    this.yuan('Yuan_Jie');
    await this.steps('YuanNode', [
      [0.7, () => this.picksUp()],
      [1.2, () => this.yuan('Yuan_ShuoHua')],
      [1.2, () => this.sound('chun_jiedianhua1')],
      [3.4, () => this.yuan('Yuan_Stand')],
      [3.4, () => this.sound('chun_jiedianhua2')],
    ]);
    this.Lose(6.4, '花粉太多，情话全成了喷嚏。再等等！');
    await this.wait(2.2);
    this.sound('sneeze');
    this.yuan('Yuan_PenTi');
    await this.wait(1.5);
    this.yuan('Yuan_Gui');
    this.sound('fragrant');
  }

  /** Summer is too warm-hearted. */
  private async isTrampled(): Promise<void> {
    const { x, y } = this.child('YuanNode');
    const { y: ground } = this.child(xia);
    this.yuan('Yuan_Jie');
    this.sound('xia_cai_yuan');
    await this.move(xia, 0.2, { y: ground + 50 });
    await this.wait(0.4);
    await this.move(xia, 0.25, { x, y: y + 230 }, 'quadOut');
    this.yuan('Yuan_Bian');
    this.sound('yuan_beiCai');
    await this.move(xia, 0.15, { y: y + 30 }, 'quadIn');
    await this.steps(xia, [
      [0.4, () => void this.play(xia, 'Xia_Jie')],
      [0.9, () => this.picksUp()],
      [1.9, () => this.loop(xia, 'Xia_ShuoHua')],
      [1.9, () => this.sound('xia_dadianhua')],
      [4.5, () => this.loop(xia, 'Xia_Stand')],
      [4.5, () => this.sound('hot')],
    ]);
    this.Lose(3, '夏天太热情，把电话都抢走了。再等等！');
  }

  private async meets(): Promise<void> {
    this.yuan('Yuan_Jie');
    await this.steps('YuanNode', [
      [0.7, () => this.picksUp()],
      [1.1, () => this.yuan('Yuan_ShuoHua')],
      [1.1, () => this.sound('qiu_yuan_dadianhua')],
      [3.1, () => this.loop(qiu, 'Qiu_Jie')],
      [3.1, () => this.sound('where')],
      [5.1, () => this.sound('here')],
      [7.2, () => this.sound('behind')],
      [8.7, () => this.yuan('Yuan_Stand')],
    ]);
    await this.floats();
    await this.shanPingEffect();
    await this.comesSlowly();
    this.show('AiXin');
    this.loop('AiXin', 'animation');
    this.yuan('Yuan_Stand');
    this.Win(2.2);
  }

  /** Like a leaf in the wind. */
  private async floats(): Promise<void> {
    const { x } = this.child(qiu);
    const { y } = this.child('YuanNode');
    this.sound('winMusic');
    this.loop(qiu, 'Qiu_Piao');
    await this.move(qiu, 0.7, { x, y: y + 150 }, 'quadInOut');
    await this.move(qiu, 0.4, { x: x - 80, y: y + 150 }, 'quadInOut');
    await this.move(qiu, 0.9, { x: x - 80, y }, 'quadInOut');
  }

  async shanPingEffect(): Promise<void> {
    this.sound('flash');
    for (let i = 0; i < 3; i++) {
      await this.wait(0.05);
      this.show('ShanPing');
      await this.wait(0.05);
      this.hide('ShanPing');
    }
  }

  /** She takes her time, unless somebody nudges her. */
  private comesSlowly(): Promise<void> {
    const walker = this.child(qiu);
    const goal = { x: this.child('YuanNode').x + 236 };
    let strolls = true;
    const says = async (seconds: number, line: string) => {
      await this.wait(seconds);
      if (strolls) this.sound(line);
    };
    this.loop(qiu, 'Qiu_Zou');
    void says(0.3, 'slow');
    void says(2.2, 'motion');
    return new Promise((resolve) => {
      const arrives = () => {
        strolls = false;
        resolve();
      };
      void this.move(walker, 4, goal).then(arrives);
      walker.on('touchstart', () => {
        if (!strolls) return;
        strolls = false;
        tweens.stop(walker);
        this.sound('runs');
        void this.move(walker, 0.8, goal, 'quadIn').then(arrives);
      });
    });
  }
}
