// Animals fall into a pen; three of a kind become a herd, and three herds go home.
import type { Point } from '../../../stage/geometry';
import { Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { instantiate, type NodeData } from '../../../stage/scene';
import { stage } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import { tween, tweens } from '../../../stage/tween';
import { OneFinger } from '../../baseScript/OneFinger';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { Pen, type PenShow, row, type Tile } from './Pen';

export const cellSize = 98;
/** Where a tile stands, from the middle of the first cell. */
export const placeOf = (cell: number) => ({
  x: (cell % row) * cellSize,
  y: -Math.floor(cell / row) * cellSize,
});
export const pictureOf = (tag: number): string => `hecheng_${tag < 5 ? 1 : 2}_${(tag % 5) + 1}`;

/** An arrow that leads nobody, and how fast it changes in a second. */
const dim = 105;
/**
 * At this rate the way from 105 to 255 takes a tenth of a second.
 */
const lighting = 1500;

/**
 * Shows what the pen decides and passes presses on to it. The pen holds the cells and the clock:
 * update hands it the time, it answers through the PenShow methods, and the nodes are then placed
 * by the cells of their tiles. To move a tile for good, change its cell through the pen; a place
 * set on the node alone is overwritten in the next frame, unless the tile is joining and still
 * gliding.
 */
export class level110 extends StoryLevel implements PenShow {
  geziBgNode!: Node;
  level_110_item!: NodeData;
  next_zi!: Node;
  targetNode!: Node;
  TiShiNode!: Node;
  pen!: Pen;
  protected override readonly rippleBelow = 0;
  /**
   * Keyed by the tile object itself, which stays the same while the pen changes its cell and tag.
   * An entry lasts from spawned to gone.
   */
  private readonly nodes = new Map<Tile, Node>();

  override start(): void {
    super.start();
    this.pen = new Pen(() => stage.random(), this);
    const leads = (event: TouchEvent) => this.leadTo(event);
    this.child('geziBg/soil').add(OneFinger, { begins: leads, moves: leads });
  }

  protected override opens(): void {
    this.sound('opens');
  }

  override update(dt: number): void {
    super.update(dt);
    // Runs before the nodes are placed, so a tile that has just come or moved stands right in the
    // same frame.
    this.pen.update(dt);
    this.lightArrows(dt);
    for (const [tile, node] of this.nodes) {
      // A joining tile glides to another's place, and its own cell must not pull it back
      // meanwhile. After the tween it does return to its cell, unseen at scale 0, until the pen
      // removes it.
      const isOnTheWay = tile.isMerging && tweens.of(node).length > 0;
      if (!isOnTheWay) Object.assign(node, placeOf(tile.cell));
    }
  }

  /** The arrows are bright while there is somebody to lead. */
  private lightArrows(dt: number): void {
    const isNeeded = this.pen.canLead && !this.hadEnd;
    const change = (isNeeded ? 1 : -1) * lighting * dt;
    for (const name of ['left', 'right']) {
      const arrow = this.child(name);
      arrow.opacity = Math.max(dim, Math.min(255, arrow.opacity + change));
    }
  }

  geziLeftMove(): void {
    this.lead(-1);
  }
  geziRightMove(): void {
    this.lead(1);
  }
  private lead(by: -1 | 1): boolean {
    const goes = !this.hadEnd && this.pen.shift(by);
    if (goes) this.sound('mainSound/clickWord');
    return goes;
  }
  /** Who falls comes to the column under a finger, as far as the way is free. */
  private leadTo({ location }: TouchEvent): void {
    // An x of 150 gives 1.53, so column 2. At the rim of the soil the result can be -1 or 4; shift
    // refuses to leave the row, which ends the loop below.
    const column = Math.round(this.geziBgNode.fromWorld(location).x / cellSize);
    const way = () => Math.sign(column - this.pen.column) as -1 | 0 | 1;
    // Goes step by step because shift looks only at the next cell. The column is asked for again
    // after each step, and a tile in the way ends the loop.
    for (let by = way(); by !== 0 && this.lead(by); by = way());
  }

  askFarmer(): void {
    const sound = this.pen.currentStart === 1 ? 'opens' : 'second';
    void this.react('farmer', { sound, clip: 'talk', idle: 'rest' });
  }

  // ---- what the pen tells

  private dress(node: Node, tag: number): void {
    const look = node.getBelow(Sprite);
    if (look) look.picture = pictureOf(tag);
  }

  next(tag: number): void {
    this.dress(this.next_zi.child('nextBg'), tag);
    this.show(this.next_zi.child('nextBg'));
    void this.pulse(this.next_zi.child('nextBg'), 1.15, 0.12);
  }

  spawned(tile: Tile): void {
    const node = instantiate(this.level_110_item);
    Object.assign(node, placeOf(tile.cell));
    this.dress(node.child('nextSprite'), tile.tag);
    this.geziBgNode.addChild(node);
    this.nodes.set(tile, node);
  }

  landed(tile: Tile): void {
    const node = this.nodes.get(tile);
    if (!node) return;
    this.sound('lands');
    this.show(node.child('nextSprite1'));
    const face = node.child('nextSprite');
    tween(face).to(0.07, { scaleX: 1.12, scaleY: 0.84 }).to(0.12, { scaleX: 1, scaleY: 1 }).start();
  }

  joins([first, ...others]: Tile[]): void {
    this.sound('mainSound/pvb1');
    const to = placeOf(first.cell);
    for (const tile of others) this.resize(tile, 0, to);
    this.resize(first, 0);
  }
  private resize(tile: Tile, scale: 0 | 1, place?: Point): void {
    const node = this.nodes.get(tile);
    if (!node) return;
    tweens.stop(node);
    void this.move(node, 0.3, { scale, ...place });
  }

  grown(tile: Tile): void {
    const node = this.nodes.get(tile);
    // Told 0.3 seconds after joins, when the shrinking is due to end, so the picture changes while
    // the tile is all but invisible.
    if (node) this.dress(node.child('nextSprite'), tile.tag);
    this.resize(tile, 1);
    this.sound(`animal${tile.tag % 5}`);
  }

  hides(tile: Tile): void {
    this.resize(tile, 0);
  }
  comesOut(tile: Tile): void {
    // The pen tells this for tiles that never hid as well, after every sinking; those at full size
    // need no tween.
    if (this.nodes.get(tile)?.scale !== 1) this.resize(tile, 1);
  }

  gone(tiles: Tile[]): void {
    for (const tile of tiles) {
      // The node and its entry go together; an entry left behind would have update go on placing a
      // destroyed node.
      this.nodes.get(tile)?.destroy();
      this.nodes.delete(tile);
    }
  }

  private frame(kind: number): Node {
    return this.targetNode.child(`targetNodes/nextBg${kind + 1}`);
  }
  merged(kind: number): void {
    void this.pulse(this.frame(kind), 1.5, 0.3);
  }
  done(kind: number): void {
    this.show(this.frame(kind).child('nextSprite2'), this.frame(kind).child('dui'));
    // The pen calls this before it counts the stage up, so the last kind of the first stage still
    // gets its joke.
    this.sound(this.pen.currentStart === 1 ? `joke${kind}` : `animal${kind}`);
  }

  private async pulse(node: Node, scale: number, seconds: number): Promise<void> {
    await this.move(node, seconds, { scale });
    await this.move(node, seconds, { scale: 1 });
  }

  changes(): void {
    void this.showChange();
  }
  private async showChange(): Promise<void> {
    const { targetNode, TiShiNode } = this;
    for (const frame of targetNode.child('targetNodes').children) {
      this.hide(frame.child('nextSprite2'), frame.child('dui'));
      // nextBg1 now wants tag 5 and nextBg5 tag 9: herds instead of single animals.
      this.dress(frame.child('want'), 4 + Number(frame.name.slice(-1)));
    }
    const heading = targetNode.child('targetLabel1');
    this.hide(targetNode.child('targetLabel'));
    this.show(heading, TiShiNode);
    await this.pulse(TiShiNode, 1.5, 0.3);
    // Until then the farmer is glad of the last herd.
    this.scheduleOnce(() => this.sound('second'), 0.8);
    // The three pulses take 0.6 + 1.6 + 1.6 = 3.8 seconds, as long as changeSeconds stops the pen.
    // Change one without the other, and the hint and the pause no longer end together.
    await this.pulse(heading, 1.5, 0.8);
    await this.pulse(heading, 1.5, 0.8);
    this.hide(TiShiNode);
  }

  ended(how: 'won' | 'lost'): void {
    if (this.hadEnd) return;
    if (how === 'won') {
      this.loop('farmer', 'cheer');
      this.sound('home');
      this.Win(3);
      return;
    }
    this.sound('mainSound/error');
    this.sound('full');
    this.loop('farmer', 'sad');
    this.Lose(3);
  }
}
