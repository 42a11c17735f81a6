// The player leads a sheep to her dinner who only looks at her phone.
import { distance, type Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { tween } from '../../../stage/tween';
import { Ticks } from '../../live/Ticks';
import { BoardLevel } from '../BoardLevel';
import { type BaseUnit, PowerType } from '../FenceGrid';
import { cellSize } from '../space';
import { Direct, Walk, type WalkShow } from './walk';

/** Seconds in which she reads before she gets up, and after the first fence. */
const reading = { first: 7, more: 1.5 };

const ends = {
  water: ['splash', '羊走进水里，手机还在播视频'],
  trap: ['falls', '坑里没有信号，羊终于抬起了头'],
  herself: ['dizzy', '羊来回走了八趟，步数全校第一'],
} as const;

export class level_yzw extends BoardLevel implements WalkShow {
  private walk!: Walk;
  private sheep!: BaseUnit;
  private readonly ticks = new Ticks((dt) => this.walk.step(dt));

  override onLoad(): void {
    super.onLoad();
    const { grid } = this;
    [this.sheep] = grid.all(PowerType.YANG);
    this.walk = new Walk(grid, this.sheep.m_MapPos, Direct.Right, () => stage.random(), this);
    grid.stakeVeto = (cell) => this.walk.covers(cell);
    this.follow();
    this.scheduleOnce(() => this.startYangMove(), reading.first);
  }

  override stakes(change: Parameters<BoardLevel['stakes']>[0]): void {
    super.stakes(change);
    if (!this.hasBegun) this.scheduleOnce(() => this.startYangMove(), reading.more);
  }

  private startYangMove(): void {
    if (this.hasBegun) return;
    this.hasBegun = true;
    this.walker(this.sheep).act('walk');
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.hasBegun || this.hadEnd) return;
    this.ticks.run(dt);
    this.follow();
  }

  private onBoard({ x, y }: Point): Point {
    const { ceilxy } = this.grid;
    const cell = cellSize(ceilxy);
    return { x: (x - ceilxy.x / 2) * cell, y: (y - ceilxy.y / 2) * cell };
  }
  private follow(): void {
    this.sheep.m_MapPos = this.walk.cell;
    this.nodeOf(this.sheep).position = this.onBoard(this.walk.place);
  }

  /** Buttons stay while she walks. */
  override drawing(): void {}

  turns(direct: Direct): void {
    const node = this.nodeOf(this.sheep);
    if (direct === Direct.Left) this.walker(this.sheep).face(node.x - 9);
    if (direct === Direct.Right) this.walker(this.sheep).face(node.x + 9);
    const angle = { [Direct.Up]: 90, [Direct.Down]: -90, [Direct.Left]: 180, [Direct.Right]: 0 };
    const arrow = node.child('jiantou');
    Object.assign(arrow, { angle: angle[direct], scale: 0.4 });
    tween(arrow).to(0.25, { scale: 1 }, 'backOut').start();
    if (this.hasBegun) this.sound('turns');
  }

  meets(what: 'cabbage' | keyof typeof ends, place: Point): void {
    const sheep = this.nodeOf(this.sheep);
    sheep.child('jiantou').active = false;
    this.area.isOpen = false;
    if (what === 'cabbage') {
      this.sound('cheers');
      void this.dines(sheep);
      this.Win(3);
      return;
    }
    const [sound, why] = ends[what];
    this.sound(sound);
    this.sound('gloats');
    if (what === 'herself') this.walker(this.sheep).act('sad');
    else void this.sinks(sheep, this.onBoard(place));
    this.Lose(1.8, why);
  }

  /** One cabbage after the other, the nearest first. */
  private async dines(sheep: Node): Promise<void> {
    const walker = this.walker(this.sheep);
    const dinner = this.grid.all(PowerType.BAICAI).map((unit) => this.nodeOf(unit));
    dinner.sort((a, b) => distance(a, sheep) - distance(b, sheep));
    for (const cabbage of dinner) {
      const side = sheep.x < cabbage.x ? -1 : 1;
      walker.face(cabbage.x);
      walker.act('walk');
      await this.move(sheep, 0.4, { x: cabbage.x + 44 * side, y: cabbage.y });
      walker.face(cabbage.x);
      walker.act('eat');
      this.sound('eat');
      await this.wait(0.7);
      cabbage.active = false;
    }
    walker.act('joy');
  }

  private async sinks(sheep: Node, { x, y }: Point): Promise<void> {
    await this.move(sheep, 0.25, { x, y });
    await this.move(sheep, 0.45, { scaleY: 0, opacity: 0 }, 'quadIn');
  }
}
