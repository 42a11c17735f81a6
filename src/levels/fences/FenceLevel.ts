// The base of the fence levels: the player draws stakes and says that they are ready, and then everybody
// starts to walk. A level adds its chase.
import { managers } from '../../engines/gameEngine';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { instantiate, type NodeData } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { tween } from '../../stage/tween';
import { StoryLevel } from '../baseScript/StoryLevel';
import type { Chase, ChaseShow, Ending } from './chase';
import { type BaseUnit, type Board, FenceGrid, PowerType } from './FenceGrid';
import type { Drawer, GameArea } from './GameArea';
import { langNode } from './langNode';
import type { Cell } from './search';
import { cellSize, centreOf } from './space';

/** "LANG1" is the first wolf of a board, read line by line from below. */
export function nameOf(grid: FenceGrid, unit: BaseUnit): string {
  return `${PowerType[unit.Power]}${grid.all(unit.Power).indexOf(unit) + 1}`;
}

/** Where somebody's feet are in a cell, in cells below its middle. */
export const foot = 0.43;

export abstract class FenceLevel extends StoryLevel implements ChaseShow, Drawer {
  board!: Board;
  area!: GameArea;
  uiBtnsNode!: Node;
  mutouLabel!: Label;
  /** A print of a paw that fades. */
  print!: NodeData;
  grid!: FenceGrid;
  private running: Chase | null = null;
  private due = 0;

  protected abstract chase(grid: FenceGrid, show: ChaseShow): Chase;
  /** Who wants whom, as the scene shows it before anybody walks. */
  protected abstract readonly wants: [who: PowerType, whom: PowerType][];

  override onLoad(): void {
    super.onLoad();
    this.grid = new FenceGrid(this.board);
    Object.assign(this.area, { grid: this.grid, drawer: this });
    this.tellStock();
  }

  private readonly names = new Map<BaseUnit, string>();
  protected nodeOf(unit: BaseUnit): Node {
    let name = this.names.get(unit);
    if (!name) {
      for (const one of this.grid.units) {
        if (!this.names.has(one)) this.names.set(one, nameOf(this.grid, one));
      }
      name = this.names.get(unit) as string;
    }
    return this.area.node.child(name);
  }
  protected walker(unit: BaseUnit): langNode {
    return this.nodeOf(unit).get(langNode) as langNode;
  }

  // ---- before anybody walks

  override start(): void {
    super.start();
    this.schedule(() => this.idles(), 2.3);
  }

  /** Now and then somebody grazes, or looks the other way. */
  private idles(): void {
    if (this.running) return;
    const walkers = this.grid.units.map((unit) => this.walker(unit));
    const one = walkers[Math.floor(stage.random() * walkers.length)];
    if (stage.random() < 0.4) one.turn();
    void one.once('whim');
  }

  /** Whoever wants something thinks of it, and prints show the way there. */
  protected override opens(): void {
    if (this.running) return;
    for (const [who, whom] of this.wants) {
      for (const unit of this.grid.all(who)) {
        this.thinks(unit);
        this.showWay(this.grid.wayToAny(unit, this.grid.all(whom)).slice(0, -1));
      }
    }
  }

  protected thinks(unit: BaseUnit, seconds = 2.6): void {
    const thought = this.nodeOf(unit).find('thought');
    if (!thought || thought.active) return;
    Object.assign(thought, { active: true, scale: 0 });
    tween(thought)
      .to(0.25, { scale: 1 }, 'backOut')
      .wait(seconds)
      .to(0.15, { scale: 0 })
      .set({ active: false })
      .start();
  }

  private showWay(way: Cell[]): void {
    const steps = way.map((cell) => centreOf(this.grid.ceilxy, cell));
    for (const [i, { x, y }] of steps.entries()) {
      const last = steps[i - 1] ?? steps[i + 1] ?? { x, y: y - 1 };
      const sign = i > 0 ? 1 : -1;
      const print = instantiate(this.print);
      const angle = (Math.atan2(sign * (y - last.y), sign * (x - last.x)) * 180) / Math.PI - 90;
      Object.assign(print, { x, y, angle, opacity: 0 });
      this.area.node.child('prints').addChild(print);
      tween(print)
        .wait(0.3 + 0.12 * i)
        .to(0.1, { opacity: 210 })
        .wait(1.6)
        .to(0.5, { opacity: 0 })
        .call(() => print.destroy())
        .start();
    }
  }

  // ---- stakes

  drawing(isDrawing: boolean): void {
    this.uiBtnsNode.active = !isDrawing;
  }

  stakes(change: 'put' | 'taken' | 'none left'): void {
    this.sound({ put: 'zhuan', taken: 'pulled', 'none left': 'empty' }[change]);
    if (change === 'none left') void this.shakeStock();
    this.tellStock();
  }

  private tellStock(): void {
    const { curMutouNum } = this.grid;
    this.mutouLabel.text = `x${curMutouNum}`;
    for (const [i, stake] of this.child('stock/stakes').children.entries()) {
      stake.opacity = i < curMutouNum ? 255 : 60;
    }
  }

  private async shakeStock(): Promise<void> {
    const { node } = this.mutouLabel;
    await this.move(node, 0.08, { scale: 1.4 });
    await this.move(node, 0.15, { scale: 1 });
  }

  noPlace(cell: Cell): void {
    const unit = this.grid.unitAt(cell);
    if (unit) this.touched(unit);
    else this.sound(this.grid.groundAt(cell) === PowerType.RIVER ? 'splash' : 'knock');
  }

  /** Who is tapped says what is on their mind. */
  protected touched(unit: BaseUnit): void {
    this.thinks(unit, 1.2);
  }

  onResetBtn(): void {
    this.area.onResetBtn();
  }

  // ---- the chase

  OnOkBtn(): void {
    if (this.running || this.hadEnd) return;
    this.area.isOpen = false;
    this.uiBtnsNode.active = false;
    managers().soundMgr.playVibrate();
    this.area.woodOkAniAll();
    this.sound('begins');
    for (const [, whom] of this.wants) {
      for (const unit of this.grid.all(whom)) this.walker(unit).act('fear');
    }
    this.running = this.chase(this.grid, this);
    this.due = 0.6 + 0.05 * this.grid.newWoodUnitArr.length;
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.running || this.hadEnd) return;
    this.due -= dt;
    while (this.due < 1e-6) {
      const { done, value } = this.running.next();
      if (done) {
        this.ended(value);
        return;
      }
      this.due += value;
    }
  }

  protected ended(how: Ending): void {
    const isWon = how === 'won';
    for (const unit of this.grid.units) this.walker(unit).act(this.moodOf(unit, isWon));
    this.sound(isWon ? 'win1' : 'lose');
    this.sound(isWon ? 'cheers' : 'gloats');
    if (isWon) this.Win(2.2);
    else this.Lose(1.6);
  }
  /** The clip that somebody ends with. */
  protected moodOf({ Power }: BaseUnit, isWon: boolean): string {
    return (Power === PowerType.YANG) === isWon ? 'joy' : 'sad';
  }

  walks(who: BaseUnit, to: Cell, seconds: number): void {
    const { x, y } = centreOf(this.grid.ceilxy, to);
    this.walker(who).moveNode({ x, y: y - foot * cellSize(this.grid.ceilxy) }, seconds);
  }

  refuses(who: BaseUnit): void {
    if (this.walker(who).baiTouAni()) this.sound('no');
  }

  eats(who: BaseUnit, what: BaseUnit): void {
    const eaten = this.nodeOf(what);
    this.walker(who).face(eaten.x);
    this.walker(who).act('eat');
    const cloud = this.area.node.child('zd');
    Object.assign(cloud, { active: true, x: eaten.x, y: eaten.y + 30 });
    cloud.zIndex = 2000;
    this.loop(cloud, 'animation');
    this.sound('eat');
    eaten.active = false;
  }
}
