// The base of all boards on which the player puts stakes: who stands there and what they think of, and the
// stock.
import { Speaks } from '../../kit/captions';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { instantiate, type NodeData } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { tween } from '../../stage/tween';
import { crossOut } from '../baseScript/cross';
import { StoryLevel } from '../baseScript/StoryLevel';
import { type BaseUnit, type Board, FenceGrid, type Placed, PowerType } from './FenceGrid';
import type { Drawer, GameArea } from './GameArea';
import { langNode } from './langNode';
import type { Cell } from './search';
import { centreOf } from './space';

/** "LANG1" is the first wolf of a board, read line by line from below. */
export function nameOf(grid: FenceGrid, unit: BaseUnit): string {
  return `${PowerType[unit.Power]}${grid.all(unit.Power).indexOf(unit) + 1}`;
}

export abstract class BoardLevel extends StoryLevel implements Drawer {
  board!: Board;
  area!: GameArea;
  uiBtnsNode!: Node;
  mutouLabel!: Label;
  /** A print of a paw that fades. */
  print!: NodeData;
  grid!: FenceGrid;
  private nodes = new Map<BaseUnit, Node>();
  /** Several stakes at once make one noise. */
  private isHeard = false;
  /** Nobody waits any more. */
  protected hasBegun = false;

  /** Who wants whom, as the scene shows it before anybody walks. */
  protected readonly wants: [who: PowerType, whom: PowerType][] = [];

  override onLoad(): void {
    super.onLoad();
    const { board, area } = this;
    this.grid = new FenceGrid(board);
    Object.assign(area, { grid: this.grid, drawer: this });
    this.nodes = new Map(
      this.grid.units.map((unit) => [unit, area.node.child(nameOf(this.grid, unit))]),
    );
    area.takesFrom(this.child('stock'));
    this.tellStock();
  }

  protected nodeOf(unit: BaseUnit): Node {
    return this.nodes.get(unit) as Node;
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
    if (this.hasBegun) return;
    const walkers = this.grid.units.map((unit) => this.walker(unit));
    const one = walkers[Math.floor(stage.random() * walkers.length)];
    if (stage.random() < 0.4) one.turn();
    void one.once('whim');
  }

  /** Whoever wants something thinks of it, and prints show the way there. */
  protected override opens(): void {
    if (this.hadEnd) return;
    this.sound('opens');
    for (const [i, [who]] of this.wants.entries()) {
      this.scheduleOnce(() => {
        for (const unit of this.grid.all(who)) this.shows(unit);
      }, 2.4 * i);
    }
  }

  protected goalsOf(who: PowerType): Placed[] {
    return this.wants.flatMap(([one, whom]) => (one === who ? this.grid.all(whom) : []));
  }

  /** What somebody thinks of, and the way there that is still open. */
  private shows(unit: BaseUnit): void {
    if (this.hasBegun) return;
    this.thinks(unit);
    this.showWay(this.grid.wayToAny(unit, this.goalsOf(unit.Power)).slice(0, -1));
  }

  private thinks(unit: BaseUnit): void {
    const thought = this.nodeOf(unit).find('thought');
    if (!thought || thought.active) return;
    Object.assign(thought, { active: true, scale: 0 });
    tween(thought)
      .to(0.25, { scale: 1 }, 'backOut')
      .wait(2.2)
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
        .wait(0.9)
        .to(0.5, { opacity: 0 })
        .call(() => print.destroy())
        .start();
    }
  }

  // ---- stakes

  /** The buttons come with the first stake, and step back while a finger draws. */
  drawing(isDrawing: boolean): void {
    if (!isDrawing) this.uiBtnsNode.active = true;
    this.uiBtnsNode.opacity = isDrawing ? 110 : 255;
  }

  stakes(change: 'put' | 'taken' | 'none left'): void {
    if (!this.isHeard) {
      this.isHeard = true;
      this.sound({ put: 'zhuan', taken: 'pulled', 'none left': 'empty' }[change]);
      this.scheduleOnce(() => {
        this.isHeard = false;
      }, 0.06);
    }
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
    if (unit) {
      this.touched(unit);
      return;
    }
    const ground = this.grid.groundAt(cell);
    this.sound(ground === PowerType.RIVER ? 'splash' : 'knock');
    if (ground === PowerType.BRIDGE) this.sound('onBridge');
    crossOut(this, 'GameArea/cross', centreOf(this.grid.ceilxy, cell));
  }

  /** Who is tapped says what is on their mind. */
  private touched(unit: BaseUnit): void {
    this.shows(unit);
    if (this.nodeOf(unit).getBelow(Speaks)) this.sound(PowerType[unit.Power]);
  }

  onResetBtn(): void {
    if (this.area.isOpen) this.area.onResetBtn();
  }
}
