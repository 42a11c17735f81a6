// Places that follow from other things: the edges of the screen, the neighbours in a row.
import { Component } from './component';
import type { Node } from './node';
import { type Trait, use } from './scene';
import { design, stage } from './stage';

/** Keeps distances to the edges of what can be seen, inside the safe area. */
export class EdgeKeeper extends Component {
  top: number | null = null;
  bottom: number | null = null;
  left: number | null = null;
  right: number | null = null;
  /** Backdrops and veils go under notches. */
  ignoreSafeArea = false;
  /** The height of buttons above it that grow. */
  under = 0;
  /** A phone held sideways shows it larger, grown from its side of the screen inwards. */
  grows = false;
  #x = 0;

  override onLoad(): void {
    this.#x = this.node.x;
    stage.events.on('resize', () => this.place(), this);
    this.place();
  }
  override onDestroy(): void {
    stage.events.off('resize', undefined, this);
  }

  private grow(): void {
    const { node } = this;
    const { growth } = stage;
    node.scale = growth;
    const half = growth > 1 ? stage.visible.width / 2 : design.width / 2;
    const inwards = design.width / 2 - Math.abs(this.#x);
    node.x = Math.sign(this.#x) * (half - inwards * growth);
  }

  place(): void {
    if (this.grows) this.grow();
    const growth = this.grows ? stage.growth : 1;
    const { node, top, bottom, left, right } = this;
    const { a, b, c, d } = node.worldMatrix;
    const [wide, high] = [Math.hypot(a, b), Math.hypot(c, d)];
    // While a page grows out of nothing its parts have no place on the screen.
    if (wide === 0 || high === 0) return;
    const safe = this.ignoreSafeArea ? { top: 0, right: 0, bottom: 0, left: 0 } : stage.safe;
    const west = safe.left + (left ?? 0) * growth;
    const east = stage.visible.width - safe.right - (right ?? 0) * growth;
    const south = safe.bottom + (bottom ?? 0);
    const north = stage.visible.height - safe.top - (top ?? 0) - this.under * (stage.growth - 1);
    if (left !== null && right !== null) node.width = (east - west) / wide;
    if (top !== null && bottom !== null) node.height = (north - south) / high;
    const [width, height] = [node.width * wide, node.height * high];
    const spot = node.worldPosition;
    if (left !== null) spot.x = west + width * node.anchorX;
    else if (right !== null) spot.x = east - width * (1 - node.anchorX);
    if (bottom !== null) spot.y = south + height * node.anchorY;
    else if (top !== null) spot.y = north - height * (1 - node.anchorY);
    node.worldPosition = spot;
  }
}

type Distances = Partial<Record<'top' | 'bottom' | 'left' | 'right' | 'under', number>>;

/** Distances to the edges of the screen; two opposite ones stretch the node. */
export const edge = (distances: Distances, ignoreSafeArea = false): Trait =>
  use(EdgeKeeper, { ...distances, ignoreSafeArea });

/** The same for buttons beside the scene, which a phone held sideways shows larger. */
export const corner = (distances: Distances = {}): Trait =>
  use(EdgeKeeper, { ...distances, grows: true });

/** As large as everything that can be seen. */
export const wholeScreen: Trait = edge({ top: 0, bottom: 0, left: 0, right: 0 }, true);

/** Puts the active children side by side, one below the other or in a grid. */
export class Layout extends Component {
  kind: 'row' | 'column' | 'grid' = 'row';
  spacing = 0;
  rowSpacing = 0;
  padding = 0;
  /** Children in a row of a grid. */
  columns = 3;
  /** Where shorter rows and the children of a column lie. */
  align: 'start' | 'centre' = 'centre';
  #before: unknown[] = [];

  override onLoad(): void {
    this.arrange();
  }

  override update(): void {
    const now = this.shown.flatMap((child) => [child, child.width, child.height, child.scaleX]);
    const before = this.#before;
    this.#before = now;
    if (now.length !== before.length || now.some((value, i) => value !== before[i])) this.arrange();
  }

  private get shown(): Node[] {
    return this.node.children.filter((child) => child.active);
  }

  /** Also gives the node the size of what it holds. */
  arrange(): void {
    const { node, kind, spacing, padding } = this;
    const children = this.shown;
    const perRow = { row: children.length, column: 1, grid: this.columns }[kind];
    const rowSpacing = kind === 'column' ? spacing : this.rowSpacing;
    const rows: Node[][] = [];
    for (let i = 0; i < children.length; i += perRow) rows.push(children.slice(i, i + perRow));
    const wide = (child: Node) => child.width * Math.abs(child.scaleX);
    const high = (child: Node) => child.height * Math.abs(child.scaleY);
    const widths = rows.map(
      (row) => row.reduce((sum, child) => sum + wide(child), 0) + spacing * (row.length - 1),
    );
    const heights = rows.map((row) => Math.max(...row.map(high)));
    const width = Math.max(0, ...widths);
    node.width = width + 2 * padding;
    node.height =
      heights.reduce((sum, height) => sum + height, 0) +
      rowSpacing * Math.max(0, rows.length - 1) +
      2 * padding;
    let y = node.height * (1 - node.anchorY) - padding;
    rows.forEach((row, i) => {
      let x = -node.width * node.anchorX + padding;
      if (this.align === 'centre') x += (width - widths[i]) / 2;
      for (const child of row) {
        child.x = x + wide(child) * child.anchorX;
        child.y = y - heights[i] / 2 + high(child) * (child.anchorY - 0.5);
        x += wide(child) + spacing;
      }
      y -= heights[i] + rowSpacing;
    });
  }
}

/** A bar that grows from its left end. */
export class ProgressBar extends Component {
  bar: Node | null = null;
  /** The width of the bar when it is full. */
  length = 0;
  private share = 0;

  get progress(): number {
    return this.share;
  }
  set progress(progress: number) {
    this.share = Math.min(1, Math.max(0, progress));
    this.show();
  }
  override onLoad(): void {
    this.show();
  }
  private show(): void {
    if (this.bar) this.bar.width = this.length * this.share;
  }
}
