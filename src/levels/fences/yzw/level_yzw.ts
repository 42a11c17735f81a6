// A sheep walks by herself and only looks at her phone. Stakes turn her; she turns for nothing else.
import type { Collider } from '../../../stage/contacts';
import { clamp, type Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { tween, tweens } from '../../../stage/tween';
import { PowerType } from '../BaseUnit';
import { BoardLevel } from '../BoardLevel';
import type { Cell } from '../search';
import { yangNode } from '../walkers';

export enum Direct {
  Up = 1,
  Down,
  Left,
  Right,
}
const { Up, Down, Left, Right } = Direct;
const steps: Record<Direct, Point> = {
  [Up]: { x: 0, y: 1 },
  [Down]: { x: 0, y: -1 },
  [Left]: { x: -1, y: 0 },
  [Right]: { x: 1, y: 0 },
};
const back: Record<Direct, Direct> = { [Up]: Down, [Down]: Up, [Left]: Right, [Right]: Left };

/** The first and the last cell on which all of her has room on the island. */
const bank: Cell[] = [
  { x: 3, y: 2 },
  { x: 21, y: 23 },
];

/** Her columns. */
const width = [-1, 0, 1];

export class level_yzw extends BoardLevel {
  declare static _instance: level_yzw;
  moveDirect: Direct = Right;
  /** Before the last turn. */
  beforeDirect: Direct | null = null;
  /** She is on her way to where she turns. */
  readyDoTurn = false;
  stopCheck = false;
  moveYangNode!: Node;
  /** Buttons stay while she walks. */
  protected override readonly hideButtonsWhileDrawing = false;

  override start(): void {
    super.start();
    this.moveYangNode = this.child('GameArea/yang');
    this.sheep.moveByDirect(this.moveDirect);
  }
  /** A finger leaves no ripple. */
  override touchScene(): void {}

  private get sheep(): yangZhuanwanNode {
    return this.moveYangNode.get(yangZhuanwanNode) as yangZhuanwanNode;
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.stopCheck && !this.readyDoTurn) this.checkIsAtUnit();
  }

  // ---- She is three cells wide and high: hers is the middle one of the lowest row.

  private get cell(): Cell {
    return this.grid.getNodePosIndex(this.moveYangNode);
  }
  /** Whether a stake stands on one of some columns and rows, counted from her cell. */
  private has(columns: number[], rows: number[]): boolean {
    const { x, y } = this.cell;
    const isWood = (dx: number, dy: number) =>
      this.grid.getUnitOfPot({ x: x + dx, y: y + dy })[0]?.Power === PowerType.WOOD;
    return columns.some((dx) => rows.some((dy) => isWood(dx, dy)));
  }

  protected override stakeVeto({ x, y }: Cell): boolean {
    const { cell } = this;
    const isOnHer = Math.abs(x - cell.x) < 2 && Math.abs(y - cell.y) < 2;
    if (isOnHer) console.info('木桩不能画在羊身上');
    return isOnHer;
  }

  private checkIsAtUnit(): void {
    const { x, y } = this.cell;
    if (x >= 23 || x <= 1 || y >= 26 || y <= 1) {
      this.stopCheck = true;
      this.sheep.stopMove();
      this.Lose(-1);
    } else if (this.isBarred()) {
      this.readyDoTurn = true;
      this.sheep.setTzPos(this.grid.getMapPos({ x, y: this.moveDirect === Up ? y + 1 : y }));
    }
  }
  private isBarred(): boolean {
    const { beforeDirect } = this;
    const wasAside = beforeDirect === Left || beforeDirect === Right;
    switch (this.moveDirect) {
      case Up:
        return this.has(width, [3]);
      case Down:
        return this.has(width, [-1]);
      case Left:
        return this.has([-2], beforeDirect === Left ? [0, 1, 2] : [0, 1]);
      case Right:
        return this.has([2], wasAside ? [0, 1, 2] : [0, 1]);
    }
  }

  /** To a free side, of two to any, or back. */
  doTurn(): void {
    const old = this.moveDirect;
    const isUpright = old === Up || old === Down;
    const isFree = isUpright
      ? [!this.has([-2], [0, 1]), !this.has([2], [0, 1])]
      : [!this.has(width, [-1]), !this.has(width, [2, 3])];
    const free = (isUpright ? [Left, Right] : [Down, Up]).filter((_, i) => isFree[i]);
    const [first = back[old], second = first] = free;
    this.beforeDirect = old;
    this.moveDirect = stage.random() >= 0.5 ? second : first;
    this.sheep.moveByDirect(this.moveDirect);
    this.readyDoTurn = false;
  }

  eatBaicai(): void {
    this.stopCheck = true;
    this.sheep.stopMove();
    this.Win(-1);
  }
}

export class yangZhuanwanNode extends yangNode {
  /** Units a second. */
  speed = 100;
  direct: Direct | null = null;
  /** The directions taken, the oldest first. */
  directArr: Direct[] = [];
  gameEnd = false;
  pauseMove = false;

  override update(dt: number): void {
    if (this.pauseMove || this.gameEnd || !this.direct) return;
    const { node, speed } = this;
    const { x, y } = steps[this.direct];
    node.x += x * speed * dt;
    node.y += y * speed * dt;
    node.zIndex = level_yzw._instance.grid.orderAt(node.y);
  }

  /** Who leaves the island is seen to stop on its bank. */
  override lateUpdate(): void {
    const { grid } = level_yzw._instance;
    const { x, y } = this.node;
    const [low, high] = bank.map((cell) => grid.getMapPos(cell));
    this.standAside(clamp(x, low.x, high.x) - x, clamp(y, low.y, high.y) - y);
  }

  /** Who goes to and fro for the ninth time goes nowhere. */
  moveByDirect(direct: Direct): void {
    if (this.gameEnd) return;
    const [last, ...others] = [1, 3, 5, 7].map((i) => this.directArr.at(-i));
    if (this.directArr.length > 7 && others.every((one) => one === last)) {
      this.gameEnd = true;
      this.pointsTo(null);
      level_yzw._instance.Lose(-1);
      return;
    }
    if (this.directArr.length > 100) this.directArr = [];
    this.direct = direct;
    this.pauseMove = false;
    this.pointsTo(direct);
    this.directArr.push(direct);
  }
  private pointsTo(direct: Direct | null): void {
    for (const one of [Up, Down, Left, Right]) {
      this.node.child(`jiantou${one}`).active = one === direct;
    }
    const { x } = direct ? steps[direct] : { x: 0 };
    if (x !== 0) this.node.child('body').scaleX = x;
  }

  /** Goes to where she turns. */
  setTzPos({ x, y }: Point): void {
    const { node, speed } = this;
    this.pauseMove = true;
    tween(node)
      .to(Math.abs(x - node.x || y - node.y) / speed, { x, y })
      .call(() => level_yzw._instance.doTurn())
      .start();
  }
  stopMove(): void {
    this.speed = 0;
  }

  override onCollisionEnter({ node, tag }: Collider): void {
    if (node.group === 'default' && tag === 1) level_yzw._instance.eatBaicai();
    else if (node.name === 'xianjing1') this.falls(node);
  }
  /** Whoever is caught turns no more. */
  private falls({ x, y }: Node): void {
    this.pauseMove = true;
    level_yzw._instance.stopCheck = true;
    tweens.stop(this.node);
    tween(this.node)
      .to(1, { x, y })
      .to(0.5, { scaleY: 0 })
      .call(() => level_yzw._instance.Lose(-1))
      .start();
  }
}
