// The base of all boards on which the player draws stakes: the stock, the finger, and who stands there and
// what they think of.
import { Captions, Speaks } from '../../kit/captions';
import { wiggle } from '../../kit/wiggle';
import { between, distance, type Point } from '../../stage/geometry';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { instantiate, type NodeData } from '../../stage/scene';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import { crossOut } from '../baseScript/cross';
import { OneFinger } from '../baseScript/OneFinger';
import { StoryLevel } from '../baseScript/StoryLevel';
import { type BaseUnit, PowerType } from './BaseUnit';
import { Fence, planks } from './Fence';
import { type Board, FenceGrid } from './FenceGrid';
import type { Cell } from './search';
import { Walker } from './walkers';

/** "lang1" is the first wolf of a board, read line by line from below; who is alone needs no number. */
export function nameOf(grid: FenceGrid, unit: BaseUnit): string {
  const alike = grid.all(unit.Power);
  const name = PowerType[unit.Power].toLowerCase();
  return alike.length > 1 ? `${name}${alike.indexOf(unit) + 1}` : name;
}

export abstract class BoardLevel extends StoryLevel {
  board!: Board;
  GameArea!: Node;
  uiBtnsNode!: Node;
  mutouLabel!: Label;
  /** A stake that stands, and one in the hand. */
  muzhuangNode!: NodeData;
  heldNode!: NodeData;
  rail = planks;
  grid!: FenceGrid;
  /** Nothing can be drawn any more. */
  gameEnd = false;
  protected readonly hideButtonsWhileDrawing: boolean = true;
  private fence!: Fence;

  override onLoad(): void {
    super.onLoad();
    this.grid = new FenceGrid(this.board);
    for (const unit of this.grid.units) {
      unit.m_item = this.GameArea.find(nameOf(this.grid, unit));
      unit.view = unit.m_item?.get(Walker) ?? null;
    }
    this.fence = new Fence(this.GameArea, this.grid, this.muzhuangNode, this.rail);
    this.initData();
  }

  override start(): void {
    super.start();
    const accepts = () => this.isOpen;
    this.finger = this.GameArea.add(OneFinger, {
      accepts,
      begins: ({ location }) => this.StartDraw(this.GameArea.fromWorld(location)),
      moves: (event) => this.MoveDraw(event),
      ends: () => this.EndDraw(),
      givesWay: () => this.EndDraw(),
    });
    this.child('stock').add(OneFinger, {
      accepts,
      begins: ({ location }) => this.lifts(location),
      moves: ({ location }) => this.carries(location),
      ends: ({ location }) => this.drops(location),
      givesWay: () => this.putsBack(),
    });
  }

  /** Stakes can be drawn. */
  protected get isOpen(): boolean {
    return !this.gameEnd && !this.hadEnd;
  }

  private initData(): void {
    if (this.hideButtonsWhileDrawing) this.uiBtnsNode.active = false;
    this.tellStock();
  }

  private tellStock(): void {
    const { curMutouNum } = this.grid;
    this.mutouLabel.text = `x${curMutouNum}`;
    for (const [i, stake] of this.child('stock/stakes').children.entries()) {
      stake.opacity = i < curMutouNum ? 255 : 60;
    }
  }

  // ---- stakes

  /** Where the finger was last, and whether it draws: a tap that slips is still a tap. */
  private last: Point = { x: 0, y: 0 };
  private isStroke = false;
  private finger!: OneFinger;

  private StartDraw(point: Point): void {
    this.last = point;
    this.isStroke = false;
    this.puts(point);
  }
  private puts(point: Point): void {
    if (this.grid.curMutouNum === 0) {
      wiggle(this.mutouLabel.node);
      return;
    }
    if (this.hideButtonsWhileDrawing) this.uiBtnsNode.active = false;
    this.pointWood(point);
  }
  private MoveDraw({ location }: TouchEvent): void {
    if (!this.isOpen) return;
    const point = this.GameArea.fromWorld(location);
    this.isStroke ||= distance(this.last, point) > 0.6 * this.grid.ceilSize;
    if (!this.isStroke) return;
    this.DrawWood(this.last, point);
    this.last = point;
  }
  /** The buttons come back, unless another finger still draws. A thumb that only rests there doesn't. */
  private EndDraw(): void {
    const isDrawing = this.finger.isDown && !this.finger.isResting;
    if (!this.hideButtonsWhileDrawing || isDrawing) return;
    if (this.isOpen) this.uiBtnsNode.active = true;
  }

  /** Whether a cell refuses a stake for another reason; a stroke ends there. */
  protected stakeVeto(_cell: Cell): boolean {
    return false;
  }

  private pointWood(point: Point): void {
    const cell = this.grid.getNodePosIndex(point);
    if (this.stakeVeto(cell)) return;
    if (this.grid.canTakeStake(cell)) this.createrWoodNode(cell);
    else this.refuses(cell);
  }
  /** On every free cell from one point to the next. */
  private DrawWood(from: Point, to: Point): void {
    const { grid } = this;
    const steps = Math.ceil(Math.max(Math.abs(to.x - from.x), Math.abs(to.y - from.y)));
    for (let i = 1; i <= steps && grid.curMutouNum > 0; i++) {
      const { x, y } = between(from, to, i / steps);
      const cell = grid.getNodePosIndex({ x: Math.floor(x), y: Math.floor(y) });
      if (this.stakeVeto(cell)) return;
      if (grid.canTakeStake(cell)) this.createrWoodNode(cell);
    }
  }
  protected createrWoodNode(cell: Cell): void {
    this.fence.add(this.grid.createrWoodNode(cell));
    this.tellStock();
  }

  onResetBtn(): void {
    if (!this.isOpen) return;
    const stakes = this.grid.newWoodUnitArr;
    this.grid.takeBack();
    this.fence.hide(stakes);
    this.initData();
  }

  // ---- a stake can also be carried from the rack to its cell

  private held: Node | null = null;

  private lifts(location: Point): void {
    if (this.grid.curMutouNum === 0) return;
    this.held = this.GameArea.addChild(instantiate(this.heldNode));
    this.carries(location);
  }
  private carries(location: Point): void {
    if (this.held) this.held.position = this.GameArea.fromWorld(location);
  }
  private putsBack(): void {
    this.held?.destroy();
    this.held = null;
  }
  private drops(location: Point): void {
    if (!this.held) return;
    this.putsBack();
    if (!this.isOpen) return;
    this.puts(this.GameArea.fromWorld(location));
    this.EndDraw();
  }

  // ---- who stands there

  /** Whoever wants something thinks of it, kind after kind. */
  protected override opens(): void {
    if (!this.isOpen) return;
    this.sound('opens');
    const { yangUnitArr, langUnitArr, lieRenUnitArr } = this.grid;
    for (const [i, units] of [yangUnitArr, langUnitArr, lieRenUnitArr].entries()) {
      this.scheduleOnce(() => this.thinks(...units), 2.4 * i);
    }
  }

  private thinks(...units: BaseUnit[]): void {
    if (!this.isOpen) return;
    for (const { m_item } of units) {
      const thought = m_item?.find('thought');
      if (!thought || thought.active) continue;
      Object.assign(thought, { active: true, scale: 0 });
      tween(thought)
        .to(0.25, { scale: 1 }, 'backOut')
        .wait(2.2)
        .to(0.15, { scale: 0 })
        .set({ active: false })
        .start();
    }
  }

  /** Who runs takes neither words nor thoughts along: they would hide whoever comes that way. */
  protected forgetWords(): void {
    this.node.getBelow(Captions)?.takeAll();
    for (const { m_item } of this.grid.units) {
      const thought = m_item?.find('thought');
      if (thought) thought.active = false;
    }
  }

  /** Who is tapped says what is on their mind. */
  private refuses(cell: Cell): void {
    const unit = this.grid.getUnitOfPot(cell).at(-1);
    if (!unit || unit.Power === PowerType.WOOD) return;
    if (unit.m_item) {
      // Words beside a thought would tell the same twice, and hide one of the two.
      if (unit.m_item.getBelow(Speaks)) this.sound(PowerType[unit.Power]);
      else this.thinks(unit);
      return;
    }
    if (unit.Power === PowerType.BRIDGE) this.sound('onBridge');
    crossOut(this, 'GameArea/cross', this.grid.getMapPos(cell));
  }
}
