// 袁 wants to go out with 秋. She has an excuse for winter, for spring and for summer; but push the
// seasons on, and she turns out to be very near.
import { wiggle } from '../../../kit/wiggle';
import { Sprite } from '../../../stage/looks';
import { tween } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';

/**
 * The position in this list is the season's number everywhere: in currentBgNum, in the order of
 * the scene's panels and, plus one, in the names bg1 to bg4. The words are also sound keys, bare
 * for a tap and with _bg for an arrival.
 */
export const seasons = ['dong', 'chun', 'xia', 'qiu'];
const [winter, spring, summer, autumn] = [0, 1, 2, 3];
/**
 * Index 0 gives bgs/bg1/DongNode; these paths must match the node names in the scene.
 */
const who = ['Dong', 'Chun', 'Xia', 'Qiu'].map((name, i) => `bgs/bg${i + 1}/${name}Node`);
const [, , xia, qiu] = who;

/**
 * Runs the level on one number, currentBgNum. moveBG raises it and changes the picture;
 * playAnimEvent reads it once and picks the phone call that belongs to that season, of which
 * autumn's alone wins.
 */
export class level125 extends StoryLevel {
  protected override readonly clipFolder = 'sound/';
  protected override readonly rippleBelow = 0;
  /** The season on the screen. */
  currentBgNum = winter;

  protected override opens(): void {
    this.sound('wish');
  }

  clickSeason(): void {
    wiggle(this.child(who[this.currentBgNum]), 8);
    this.interrupt(seasons[this.currentBgNum]);
  }
  clickHua(): void {
    wiggle(this.child('HuaNode'), 8);
    this.interrupt('ring');
  }

  async moveBG(): Promise<void> {
    // Autumn is the last picture, so there is no next index to go to.
    if (this.currentBgNum === autumn) return;
    await this.locked(async () => {
      // The number goes up at once while old keeps the former value: from winter, old is 0,
      // currentBgNum 1 and the call chun_bg.
      const old = this.currentBgNum++;
      // Not awaited: the sweep takes about 0.6 s and runs inside the longer wait below, which
      // leaves time for the season's greeting.
      void this.sweeps(old);
      this.interrupt(`${seasons[this.currentBgNum]}_bg`);
      this.sound('slide');
      await this.wait(old === winter ? 2.7 : 2.5);
    });
  }

  /** The place stays; the new season comes over it from the right. */
  private async sweeps(old: number): Promise<void> {
    // old counts from 0 and the nodes from 1, so the season after old 0 is bg2.
    const season = this.child(`bgs/bg${old + 2}`);
    const picture = season.get(Sprite);
    if (!picture) return;
    // Both picture and newcomer are brought down to nothing before the node is shown; otherwise
    // the whole new season would appear at once.
    Object.assign(picture, { fill: 'left', fillRange: 0 });
    const newcomer = this.child(who[old + 1]);
    newcomer.scale = 0;
    void this.move(who[old], 0.2, { scale: 0 }, 'quadIn');
    this.show(season);
    await tween(picture).to(0.3, { fillRange: 1 }, 'quadInOut').play();
    picture.fill = 'none';
    // The old season goes only when the new picture covers it fully, so no gap shows during the
    // sweep.
    this.hide(`bgs/bg${old + 1}`);
    await this.move(newcomer, 0.3, { scale: 1 }, 'backOut');
  }

  /** The call of the season; it ends the level, one way or the other. */
  async playAnimEvent(): Promise<void> {
    if (!this.canMove || this.hadEnd) return;
    // Keeps a second tap from starting another call. Nothing here sets it back, because each of
    // the four calls ends in Win or Lose.
    this.canMove = false;
    this.interrupt('ring');
    void this.play('YuanNode', 'Yuan_Jie');
    if (this.currentBgNum === winter) await this.isTooCold();
    else if (this.currentBgNum === spring) await this.sneezes();
    else if (this.currentBgNum === summer) await this.isTrampled();
    else await this.meets();
  }

  /** The receiver leaves the telephone for a hand. */
  private picksUp(who: string, listens: string): void {
    // The phoning clips draw a receiver of their own, so the one on the telephone must vanish in
    // the same step or two would be seen.
    this.hide('HuaNode/node1');
    this.loop(who, listens);
  }

  /** It falls beside the telephone: who is on the line can still be heard. */
  private drops(who: string, next: string): void {
    const receiver = this.child('HuaNode/node1');
    // node1 is a child of HuaNode, so the place of the speaker has to be converted into HuaNode's
    // space. The fall then starts at the speaker and ends beside the telephone.
    receiver.position = this.child('HuaNode').fromWorld(this.child(who).worldPosition);
    this.show(receiver);
    void this.move(receiver, 0.3, { x: -140, y: -66, angle: 14 }, 'quadIn');
    this.loop(who, next);
  }

  private async isTooCold(): Promise<void> {
    // The numbers are seconds from the start of the list, not gaps; equal numbers happen together.
    await this.steps('YuanNode', [
      [0.7, () => this.picksUp('YuanNode', 'Yuan_Ting')],
      [2, () => this.loop('YuanNode', 'Yuan_ShuoHua')],
      [2, () => this.sound('dong_yuan_dadianhua')],
      [5.5, () => this.drops('YuanNode', 'Yuan_Stand')],
      [5.5, () => this.sound('qiuhan')],
      [9.3, () => this.loop('YuanNode', 'Yuan_Gui')],
      [9.3, () => this.sound('bu!')],
    ]);
    // Lose is called without waiting for it, and the scene plays on: the tears line comes 2 s
    // later.
    this.Lose(7.5);
    await this.wait(2);
    this.sound('tears');
  }

  private async sneezes(): Promise<void> {
    await this.steps('YuanNode', [
      [0.7, () => this.picksUp('YuanNode', 'Yuan_Ting')],
      [2, () => this.sound('chun_jiedianhua1')],
      [4.9, () => this.loop('YuanNode', 'Yuan_ShuoHua')],
      [4.9, () => this.sound('chun_jiedianhua2')],
    ]);
    this.Lose(8);
    await this.steps('YuanNode', [
      [2.4, () => this.sound('sneeze')],
      [4.4, () => this.drops('YuanNode', 'Yuan_Gui')],
      [4.4, () => this.sound('fragrant')],
    ]);
  }

  /** Summer is too warm-hearted. */
  private async isTrampled(): Promise<void> {
    // bgs and its panels have no offset, so the coordinates of YuanNode also fit xia, although
    // they have different parents. She ends 30 above his spot, on top of him.
    const { x, y } = this.child('YuanNode');
    void this.shift(xia, 0.2, { y: 50 });
    await this.steps('YuanNode', [
      [0.4, () => this.sound('xia_cai_yuan')],
      [0.6, () => this.loop('YuanNode', 'Yuan_Stand')],
      [0.6, () => void this.move(xia, 0.2, { x, y: y + 30 }, 'quadIn')],
      [0.7, () => void this.play(xia, 'Xia_Cai')],
      [0.7, () => void this.play('YuanNode', 'Yuan_Bian')],
      [0.7, () => this.sound('yuan_beiCai')],
      [1.2, () => this.loop(xia, 'Xia_Jie')],
      [1.9, () => this.picksUp(xia, 'Xia_Ting')],
      [2.9, () => this.loop(xia, 'Xia_ShuoHua')],
      [2.9, () => this.sound('xia_dadianhua')],
      [5.5, () => this.drops(xia, 'Xia_Stand')],
      [5.5, () => this.sound('hot')],
    ]);
    this.Lose(3);
  }

  private async meets(): Promise<void> {
    await this.steps('YuanNode', [
      [0.7, () => this.picksUp('YuanNode', 'Yuan_Ting')],
      [2, () => this.loop('YuanNode', 'Yuan_ShuoHua')],
      [2, () => this.sound('qiu_yuan_dadianhua')],
      [4.2, () => this.loop(qiu, 'Qiu_Jie')],
      [4.2, () => this.sound('where')],
      [6.4, () => this.sound('here')],
      [8.6, () => this.sound('behind')],
      [10, () => this.drops('YuanNode', 'Yuan_Stand')],
      [11, () => {}],
    ]);
    await this.floats();
    // The three flashes last 0.3 s; the wait stretches the pause to 0.5 s before she walks.
    await this.together(this.shanPingEffect(), this.wait(0.5));
    await this.comesSlowly();
    this.show('AiXin');
    this.loop('AiXin', 'animation');
    this.Win(3);
  }

  /** Like a leaf in the wind. */
  private async floats(): Promise<void> {
    const { x } = this.child(qiu);
    const { y } = this.child('YuanNode');
    this.sound('winMusic');
    this.loop(qiu, 'Qiu_Piao');
    // Keeps her own x and takes the ground height from YuanNode. With 206 and -190 she goes to
    // (206, -40), then (126, -40), and lands at (126, -190).
    await this.move(qiu, 0.9, { x, y: y + 150 }, 'quadInOut');
    await this.move(qiu, 0.6, { x: x - 80, y: y + 150 }, 'quadInOut');
    await this.move(qiu, 1.3, { x: x - 80, y }, 'quadInOut');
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

  private async comesSlowly(): Promise<void> {
    this.loop(qiu, 'Qiu_Zou');
    // Not awaited, so both lines are spoken during the walk below.
    void this.steps('YuanNode', [
      [0.6, () => this.sound('slow')],
      [3.4, () => this.sound('motion')],
    ]);
    // She stops 236 to the right of him: from 126 to -212 + 236 = 24, just 102 units in 6 s, which
    // is the slow motion she speaks of.
    await this.move(qiu, 6, { x: this.child('YuanNode').x + 236 });
  }
}
