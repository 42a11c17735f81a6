// A scale (秤) is fair (平) without its 禾. And the buyer, 华, has brought a knife (匕) without knowing it.
import { SlideSign } from '../../../kit/slideSign';
import { wiggle } from '../../../kit/wiggle';
import { boxContains, middleOf, type Point } from '../../../stage/geometry';
import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { instantiate } from '../../../stage/scene';
import { stage } from '../../../stage/stage';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { dragGua } from './dragGua';
import { type Direction, piecesOf, weightOf } from './melons';

const wanted = 15;
/** So often the buyer says that 禾 is the fault, before he loses his temper. */
const patience = 2;

export class level57 extends StoryLevel {
  /** 禾 is gone and the scale is fair. */
  isChangeCheng = false;
  inChengGuas: Node[] = [];
  /** Whole melons that have been put on the board. */
  inAreaGuaNodes: Node[] = [];
  /** How often the player has heard that 禾 is the fault. */
  private warnings = 0;

  override start(): void {
    super.start();
    void this.arrives();
  }

  protected override opens(): void {
    if (this.canMove) this.sound('wen');
  }

  private async arrives(): Promise<void> {
    this.canMove = false;
    const half = stage.visible.width / 2;
    const ride = this.child('Che');
    const place = this.child('MaiJia').x;
    ride.x = -half - 200;
    this.sound('start2');
    await this.move(ride, 1.8, { x: place }, 'quadOut');
    this.sound('start');
    this.sound('bye');
    await this.play(ride, 'MaiJia_ShaChe');
    this.loop(ride, 'Che_KaiZou');
    this.show('MaiJia');
    this.loop('MaiJia', 'MaiJia_ShuoHua');
    this.sound('wen');
    void this.move(ride, 1.6, { x: half + 200 }, 'quadIn').then(() => this.hide(ride));
    await this.wait(0.6);
    this.canMove = true;
    await this.wait(1.4);
    if (!this.hadEnd) this.loop('MaiJia', 'MaiJia_Stand');
  }

  // ---- the scale

  get ChengWeight(): number {
    return this.inChengGuas.reduce((sum, { name }) => sum + weightOf(name, this.isChangeCheng), 0);
  }

  private reads(): void {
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
      this.hide('slideSign');
      void this.move(grain, 0.6, { x: grain.x - 260, y: -260, angle: 120, opacity: 0 }, 'quadIn');
      void this.move('Cheng/Ping', 0.5, { x: -24 }, 'backOut');
      await this.play('Cheng', 'He_Diao');
      this.hide(grain);
      this.loop('Cheng', 'Cheng_Ping');
      this.isChangeCheng = true;
      this.reads();
      this.says('fair');
    });
    this.weighs();
  }

  /** On the tray or off it. */
  chengGua(melon: Node, add = true): void {
    if (this.inChengGuas.includes(melon) === add) return;
    this.inChengGuas = add
      ? [...this.inChengGuas, melon]
      : this.inChengGuas.filter((other) => other !== melon);
    this.reads();
    this.weighs(add);
  }

  private weighs(isMore = true): void {
    const weight = this.ChengWeight;
    if (!this.isChangeCheng) {
      if (weight === wanted && isMore) void this.checkWin();
      else if (weight >= wanted) this.pointsAtGrain();
    } else if (weight === wanted) void this.checkWin();
    else if (weight > wanted) this.sound('less');
    else if (weight >= 10) this.sound('more');
  }

  laysOnScale(melon: Node): void {
    this.leavesBoard(melon);
    this.sound('heavy');
    this.chengGua(melon);
    this.fillsTray();
  }

  /** Side by side, from left to right as they were put down. */
  private fillsTray(): void {
    const { x, y, width } = this.child('Cheng/chengArea').worldBox;
    const foot = this.node.fromWorld({ x: x + width / 2, y });
    const melons = [...this.inChengGuas].sort((a, b) => a.x - b.x);
    const wide = melons.reduce((sum, one) => sum + one.width, 0);
    // More than fits lies closer together.
    const share = Math.min(1, width / wide);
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
    if (this.hadEnd) return;
    if (melon.name !== 'GuaNode') {
      this.sound('guaInZb');
      return;
    }
    if (this.inAreaGuaNodes.includes(melon)) {
      this.sound('hurry');
      return;
    }
    this.inAreaGuaNodes.push(melon);
    this.sound('guaInZb');
    const blade = this.child('MaiJia/qi');
    if (!blade.get(dragGua)?.isChangeBi) {
      this.says('blade');
      wiggle(blade, 10);
    }
  }

  laysAside(melon: Node): void {
    this.sound('guaInZb');
    this.chengGua(melon, false);
    this.leavesBoard(melon);
  }

  private leavesBoard(melon: Node): void {
    this.inAreaGuaNodes = this.inAreaGuaNodes.filter((other) => other !== melon);
  }

  /** It would lie over what it has cut. */
  laysKnife(blade: Node, hasCut: boolean): void {
    const board = this.child('caiban').worldBox;
    const { worldPosition, parent } = blade;
    if (!parent || !(hasCut || boxContains(board, worldPosition))) return;
    const beside = { x: board.x + board.width - 75, y: board.y + board.height + 30 };
    void this.move(blade, 0.25, parent.fromWorld(beside));
  }

  /** 华 without 匕 is 什. */
  takesKnife(): void {
    this.sound('feiDao');
    this.sound('what');
  }

  /** A melon is cut wherever it lies. On the scale its halves stand side by side. */
  killGua(way: Direction, melon: Node): void {
    if (!this.canMove || this.hadEnd) return;
    const isWeighed = this.inChengGuas.includes(melon);
    const cut = isWeighed && melon.name === 'GuaNode' ? 'down' : way;
    const pieces = piecesOf(melon.name, cut, melon.position).map((piece) => instantiate(piece));
    if (pieces.length === 0) return;
    melon.active = false;
    this.leavesBoard(melon);
    this.sound('feiDao2');
    for (const piece of pieces) this.node.addChild(piece);
    if (!isWeighed) return;
    this.inChengGuas = this.inChengGuas.flatMap((one) => (one === melon ? pieces : one));
    this.fillsTray();
  }

  // ---- the buyer

  clickRou(): void {
    const last = this.inAreaGuaNodes.at(-1);
    if (!this.canMove) return;
    if (last) this.isTiredOf(last);
    else void this.react('MaiJia', { sound: 'wen', rearm: 2 });
  }

  /** He grumbles, he tells where the knife is, and then he helps himself. */
  private isTiredOf(melon: Node): void {
    wiggle(this.child('MaiJia/qi'), 10);
    if (this.warnsFirst('hurry') || this.warnsFirst('mine')) return;
    void this.cutsItHimself(melon);
  }

  private async cutsItHimself(melon: Node): Promise<void> {
    this.canMove = false;
    this.sound('clickMj');
    this.loop('MaiJia', 'MaiJia_ShuoHua');
    await this.wait(1.9);
    this.Lose(5.1, '没称就切开，这瓜算谁的？');
    this.sound('wen2');
    await this.wait(1);
    const blade = this.child('MaiJia/qi');
    blade.get(dragGua)?.changeBi();
    this.sound('feiDao');
    const goal = blade.parent?.fromWorld(melon.worldPosition) ?? blade.position;
    await this.move(blade, 0.4, { ...goal, angle: 720 });
    this.sound('feiDao2');
    melon.active = false;
    for (const piece of piecesOf('GuaNode', 'down', melon.position)) {
      this.node.addChild(instantiate(piece));
    }
    for (const x of [-10, 10, -10, 10]) await this.shift(blade, 0.1, { x });
    this.sound('feiDao3');
  }

  // ---- fifteen

  async checkWin(): Promise<void> {
    this.canMove = false;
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

  /** A knife that has been taken from him stays where it lies. */
  private walksTo(place: Point, seconds: number): Promise<void> {
    const blade = this.child('MaiJia/qi');
    const { x, y } = this.child('MaiJia');
    if (blade.get(dragGua)?.isChangeBi)
      void this.shift(blade, seconds, { x: x - place.x, y: y - place.y });
    return this.move('MaiJia', seconds, { x: place.x, y: place.y });
  }

  /** 秤 without 禾 is 平. */
  private pointsAtGrain(): void {
    const grain = this.child('Cheng/He');
    this.sound('grain');
    wiggle(grain, 12);
    this.child('slideSign').get(SlideSign)?.shows(middleOf(grain.seenBox), { x: -90, y: 0 });
    // Whoever is quick has not heard it yet.
    this.scheduleOnce(() => this.warnings++, 1.5);
  }

  /** The first time he comes and weighs the melon in his hand. */
  private async feelsCheated(): Promise<void> {
    if (this.warnings > 0 && this.warnings < patience) {
      this.pointsAtGrain();
      this.canMove = true;
      return;
    }
    this.sound('chengGua');
    await this.wait(0.5);
    const { x, y } = this.child('Cheng');
    const place = this.child('MaiJia').position;
    await this.walksTo({ x: x + 216, y: y + 30 }, 1);
    this.sound('chengGua1');
    await this.wait(2.2);
    if (this.warnings < patience) {
      this.pointsAtGrain();
      await this.walksTo(place, 0.8);
      this.canMove = true;
      return;
    }
    this.sound('kickCheng');
    void this.play('MaiJia', 'MaiJia_Ti');
    await this.wait(0.5);
    this.sound('kickCheng2');
    this.hide('Cheng/ChengLabel', 'Cheng/He', 'Cheng/Ping', ...this.inChengGuas);
    this.Lose(0, '秤字里夹着禾，当然不平！');
    this.loop('seller', 'caught');
    this.sound('sorry');
    await this.play('Cheng', 'Cheng_Sui');
  }
}
