// A scale (秤) is fair (平) without its 禾. And the buyer, 华, has brought a knife (匕) without knowing it.
import { wiggle } from '../../../kit/wiggle';
import { Collider } from '../../../stage/contacts';
import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { instantiate } from '../../../stage/scene';
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { dragGua } from './dragGua';
import { type Direction, piecesOf, weightOf } from './melons';

/**
 * Compared with ===, which works because 10, 5, 2.5 and their products with 1.5 are exact in
 * binary.
 */
const wanted = 15;

/**
 * dragGua reports drops, taps and cuts here. Changes to the tray go through chengGua, which renews
 * the number and weighs; at 15 checkWin ends the level, won or lost by isChangeCheng. Whole melons
 * laid on the board are kept apart in inAreaGuaNodes, for the other way to lose, when the buyer
 * cuts one himself. canMove is false while he arrives and once an ending has begun.
 */
export class level57 extends StoryLevel {
  canClickRou = true;
  /** 禾 is gone and the scale is fair. */
  isChangeCheng = false;
  inChengGuas: Node[] = [];
  /** Whole melons that have been put on the board, also when they are cut or weighed by now. */
  inAreaGuaNodes: Node[] = [];

  override start(): void {
    super.start();
    void this.arrives();
  }

  protected override opens(): void {
    this.sound('wen');
  }

  private async arrives(): Promise<void> {
    // The moves and waits below add up to 5 + 1 + 1 + 2 = 9 seconds before it is true again.
    this.canMove = false;
    const half = stage.visible.width / 2;
    const ride = this.child('Che');
    ride.x = -half - 200;
    this.sound('start2');
    this.scheduleOnce(() => {
      this.sound('start');
      this.sound('bye');
    }, 4);
    await this.move(ride, 5, { x: -175 }, 'quadOut');
    void this.play(ride, 'MaiJia_ShaChe');
    await this.wait(1);
    this.loop(ride, 'Che_KaiZou');
    const buyer = this.child('MaiJia');
    const { x } = buyer;
    // He starts where the ride stands and walks to his own place in the scene, which is read
    // before this line.
    buyer.x = ride.x;
    this.show(buyer);
    await this.move(buyer, 1, { x });
    this.sound('wen');
    this.loop(buyer, 'MaiJia_ShuoHua');
    await this.move(ride, 2, { x: half + 200 }, 'quadIn');
    this.hide(ride);
    this.canMove = true;
    this.loop(buyer, 'MaiJia_Stand');
    // MaiJia_Stand no longer draws 匕, so its loose twin that can be dragged has to appear along
    // with that clip.
    this.show('MaiJia/qi');
  }

  // ---- the scale

  get ChengWeight(): number {
    return this.inChengGuas.reduce((sum, { name }) => sum + weightOf(name, this.isChangeCheng), 0);
  }

  reSetChengLabel(): void {
    const label = this.child('Cheng/ChengLabel').get(Label);
    if (label) label.text = `${this.ChengWeight}`;
  }

  clickCheng(): void {
    if (!this.canMove) return;
    wiggle(this.child('Cheng'), 3);
    this.says(this.isChangeCheng ? 'fair' : 'rigged');
  }

  private says(sound: string): void {
    void this.react('seller', { sound, clip: 'talk', idle: 'stand' });
  }

  async changeCheng(): Promise<void> {
    await this.locked(async () => {
      this.sound('changeCheng');
      const grain = this.child('Cheng/He');
      void this.move(grain, 0.6, { x: grain.x - 260, y: -260, angle: 120, opacity: 0 }, 'quadIn');
      void this.move('Cheng/Ping', 0.5, { x: -24 }, 'backOut');
      await this.play('Cheng', 'He_Diao');
      this.hide(grain);
      this.loop('Cheng', 'Cheng_Ping');
      // Has to be set before the label is renewed, as ChengWeight reads it.
      this.isChangeCheng = true;
      this.reSetChengLabel();
      this.says('fair');
    });
    // Melons that already lie there may come to 15 now: GuaL and a whole one go from 22.5 to 15.
    this.weighs();
  }

  /** On the tray or off it. */
  chengGua(melon: Node, add = true): void {
    // A melon moved about on the tray, or put aside without having been there, changes nothing and
    // is not weighed again.
    if (this.inChengGuas.includes(melon) === add) return;
    this.inChengGuas = add
      ? [...this.inChengGuas, melon]
      : this.inChengGuas.filter((other) => other !== melon);
    this.reSetChengLabel();
    // Taking off is weighed too, since a sum above 15 can come down to it.
    this.weighs();
  }

  private weighs(): void {
    if (this.ChengWeight === wanted) void this.checkWin();
  }

  laysOnScale(melon: Node): void {
    this.sound('heavy');
    this.chengGua(melon);
    // Comes after chengGua, because it lays out inChengGuas and the new melon has to be in it.
    this.fillsTray();
  }

  /** Side by side, from left to right as they were put down. */
  private fillsTray(): void {
    const { x, y, width } = this.child('Cheng/chengArea').worldBox;
    const foot = this.node.fromWorld({ x: x + width / 2, y });
    // Sorted as a copy, because sort would change inChengGuas itself.
    const melons = [...this.inChengGuas].sort((a, b) => a.x - b.x);
    const wide = melons.reduce((sum, one) => sum + one.width, 0);
    // More than fits lies closer together.
    const share = Math.min(1, width / wide);
    // Widths 150 and 75 on a tray of 300 keep share at 1: left starts 112.5 before the middle, and
    // the centres come to -37.5 and 75 from it.
    let left = foot.x - (wide * share) / 2;
    for (const one of melons) {
      const place = { x: left + (one.width * share) / 2, y: foot.y + one.height / 2 };
      void this.move(one, 0.12, place, 'quadIn');
      left += one.width * share;
    }
  }

  // ---- the board and the knife

  laysOnBoard(melon: Node): void {
    this.chengGua(melon, false);
    // Taking it off may have brought the sum to 15. checkWin clears canMove before it first waits,
    // so the board then stays out of the ending.
    if (this.canMove && melon.name === 'GuaNode') this.guaInZB(melon);
  }

  /** Whoever takes it up once more makes the buyer wait. */
  guaInZB(melon: Node): void {
    if (this.inAreaGuaNodes.includes(melon)) {
      void this.cutsItHimself(melon);
      return;
    }
    this.inAreaGuaNodes.push(melon);
    this.sound('guaInZb');
  }

  guaOutZB(melon: Node): void {
    this.inAreaGuaNodes = this.inAreaGuaNodes.filter((other) => other !== melon);
  }

  /** 华 without 匕 is 什. */
  takesKnife(): void {
    this.sound('feiDao');
    this.sound('what');
  }

  /** Whether it can be cut that way. */
  killGua(way: Direction, melon: Node): boolean {
    const pieces = piecesOf(melon.name, way, melon.position);
    // GuaL cut down, for one, gives an empty list and stays as it is. The false also tells restsIn
    // that the knife need not be laid aside.
    if (pieces.length === 0) return false;
    melon.active = false;
    this.sound('feiDao2');
    for (const piece of pieces) this.node.addChild(instantiate(piece));
    return true;
  }

  /** It would lie over what it has cut. */
  async laysKnife(blade: Node): Promise<void> {
    const piece = this.piece(blade);
    const { x, y, width, height } = this.child('caiban').worldBox;
    // The blade hangs under MaiJia, so the corner of the board has to be turned into that node's
    // coordinates.
    const beside = blade.parent?.fromWorld({ x: x + width - 75, y: y + height + 30 });
    piece.canMove = false;
    await this.move(blade, 0.25, { ...beside });
    piece.canMove = true;
  }

  // ---- the buyer

  clickRou(): void {
    if (!this.canMove || !this.canClickRou) return;
    this.canClickRou = false;
    const last = this.inAreaGuaNodes.at(-1);
    if (last) {
      void this.cutsItHimself(last);
      return;
    }
    this.sound('wen');
    this.scheduleOnce(() => {
      this.canClickRou = true;
    }, 2);
  }

  private async cutsItHimself(melon: Node): Promise<void> {
    this.canMove = false;
    this.sound('clickMj');
    await this.wait(1.9);
    this.sound('wen2');
    await this.wait(1);
    this.sound('feiDao');
    const blade = this.child('MaiJia/qi');
    const area = blade.get(Collider);
    // Off, so that melons on its way don't report a contact and start a cut of their own.
    if (area) area.enabled = false;
    blade.get(dragGua)?.changeBi();
    const goal = blade.parent?.fromWorld(melon.worldPosition);
    await this.move(blade, 0.4, { ...goal, angle: 720 });
    await this.wait(0.3);
    this.sound('feiDao2');
    melon.active = false;
    for (const piece of piecesOf('GuaNode', 'down', melon.position)) {
      this.node.addChild(instantiate(piece));
    }
    for (const x of [-10, 10, -10, 10]) await this.shift(blade, 0.1, { x });
    this.sound('feiDao3');
    this.Lose(3);
  }

  // ---- fifteen

  async checkWin(): Promise<void> {
    this.canMove = false;
    // A whole melon shows 10 * 1.5 = 15 while 禾 is there, and that 15 loses.
    if (!this.isChangeCheng) {
      await this.feelsCheated();
      return;
    }
    this.Win();
    this.sound('win1');
    this.loop('MaiJia', 'MaiJia_Le');
    this.loop('Cheng', 'Cheng_Le');
    this.loop('seller', 'glad');
    this.show('hearts');
    this.loop('hearts', 'animation');
  }

  private async feelsCheated(): Promise<void> {
    this.sound('chengGua');
    await this.wait(0.5);
    // A knife that was taken from him does not go along.
    const blade = this.child('MaiJia/qi');
    blade.active = !blade.get(dragGua)?.isChangeBi;
    const { x, y } = this.child('Cheng');
    await this.move('MaiJia', 1, { x: x + 216, y: y + 30 });
    this.sound('chengGua1');
    await this.wait(2.5);
    this.sound('kickCheng');
    void this.play('MaiJia', 'MaiJia_Ti');
    await this.wait(0.5);
    this.sound('kickCheng2');
    // Cheng_Sui moves the parts of the figure; number, signs and melons are nodes of their own and
    // would stay in the air.
    this.hide('Cheng/ChengLabel', 'Cheng/He', 'Cheng/Ping', ...this.inChengGuas);
    void this.play('Cheng', 'Cheng_Sui');
    this.loop('seller', 'caught');
    this.sound('sorry');
    this.Lose();
  }
}
