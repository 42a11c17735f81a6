// Animals fall into a pen; three of a kind become a herd, and three herds go home.
import { Label, Sprite } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { instantiate, type NodeData } from '../../../stage/scene';
import { stage } from '../../../stage/stage';
import type { TouchEvent } from '../../../stage/touch';
import { tween, tweens } from '../../../stage/tween';
import { OneFinger } from '../../baseScript/OneFinger';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { Pen, type PenShow, row, type Tile } from './Pen';
import { secondTips } from './tips';

export const cellSize = 98;
/** Where a tile stands, from the middle of the first cell. */
export const placeOf = (cell: number) => ({
  x: (cell % row) * cellSize,
  y: -Math.floor(cell / row) * cellSize,
});
export const pictureOf = (tag: number): string => `hecheng_${tag < 5 ? 1 : 2}_${(tag % 5) + 1}`;

/** The way to its cell that a tile makes in a second. */
const glide = 22;
/** An arrow that leads nobody, and how fast it changes in a second. */
const dim = 105;
const lighting = 1500;

export class level110 extends StoryLevel implements PenShow {
  geziBgNode!: Node;
  level_110_item!: NodeData;
  next_zi!: Node;
  targetNode!: Node;
  TiShiNode!: Node;
  pen!: Pen;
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
    this.pen.update(dt);
    this.lightArrows(dt);
    for (const [tile, node] of this.nodes) {
      if (tile.isMerging && tweens.of(node).length > 0) continue;
      const { x, y } = placeOf(tile.cell);
      const share = Math.min(1, glide * dt);
      node.x += (x - node.x) * share;
      node.y += (y - node.y) * share;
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
    const column = Math.round(this.geziBgNode.fromWorld(location).x / cellSize);
    const way = () => Math.sign(column - this.pen.column) as -1 | 0 | 1;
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
    const face = node.child('nextSprite');
    tween(face).to(0.07, { scaleX: 1.12, scaleY: 0.84 }).to(0.12, { scaleX: 1, scaleY: 1 }).start();
  }

  joins([first, ...others]: Tile[]): void {
    this.sound('mainSound/pvb1');
    const to = placeOf(first.cell);
    for (const tile of others) {
      const node = this.nodes.get(tile);
      if (node)
        tween(node)
          .to(0.3, { ...to, scale: 0 })
          .start();
    }
    const node = this.nodes.get(first);
    if (node) tween(node).to(0.3, { scale: 0 }).start();
  }

  grown(tile: Tile): void {
    const node = this.nodes.get(tile);
    if (!node) return;
    this.dress(node.child('nextSprite'), tile.tag);
    tween(node).to(0.3, { scale: 1 }, 'backOut').start();
    this.sound(`animal${tile.tag % 5}`);
  }

  gone(tiles: Tile[]): void {
    for (const tile of tiles) {
      const node = this.nodes.get(tile);
      this.nodes.delete(tile);
      if (node)
        tween(node)
          .to(0.25, { scale: 0 })
          .call(() => node.destroy())
          .start();
    }
  }

  counts(most: number[]): void {
    for (const [kind, count] of most.entries()) {
      const label = this.targetNode.child(`targetNodes/nextBg${kind + 1}/count`).get(Label);
      if (label) label.text = `${Math.min(count, 3)}/3`;
    }
  }

  done(kind: number): void {
    const frame = this.targetNode.child(`targetNodes/nextBg${kind + 1}`);
    this.show(frame.child('nextSprite2'), frame.child('dui'));
    this.hide(frame.child('count'));
    void this.pulse(frame, 1.5, 0.3);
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
    this.tips = secondTips;
    await this.wait(0.9);
    for (const frame of targetNode.child('targetNodes').children) {
      this.hide(frame.child('nextSprite2'), frame.child('dui'));
      this.show(frame.child('count'));
      this.dress(frame.child('want'), 4 + Number(frame.name.slice(-1)));
    }
    this.hide(targetNode.child('targetLabel'));
    this.show(targetNode.child('targetLabel1'), TiShiNode);
    this.sound('second');
    await this.pulse(TiShiNode, 1.2, 0.3);
    await this.wait(2.8);
    this.hide(TiShiNode);
  }

  ended(how: 'won' | 'lost'): void {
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
