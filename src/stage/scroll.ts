// Lists that move under the finger, freely or page by page.
import { Component } from './component';
import { EditBox } from './edit-box';
import type { Point } from './geometry';
import { Mask } from './looks';
import type { Node } from './node';
import { stage } from './stage';
import { endKinds, type TouchEvent, type WheelEvent } from './touch';
import { tween, tweens } from './tween';

/** Up to here a finger on a list may still mean the thing under it. */
const grip = 12;
/** Room around a text box that is being written in, with what it is about. */
const around = 110;
const still: Point = { x: 0, y: 0 };

export class ScrollView extends Component {
  content!: Node;
  horizontal = false;
  vertical = true;
  #scrolling: number | null = null;
  /** Fingers that may move it: those that came down since it was last turned by other means. */
  readonly #held = new Set<number>();
  /** Of the view, in its own units. */
  #covered = 0;
  /** Units a second, and when it was so. */
  #speed = { x: 0, y: 0, time: 0 };

  override onEnable(): void {
    const { node } = this;
    if (!node.get(Mask)) node.add(Mask);
    // A list without listeners of its own would not be found by a finger between its items.
    node.on('touchstart', () => {}, this);
    node.on('capture-touchstart', (event: TouchEvent) => this.touched(event), this);
    node.on('capture-touchmove', (event: TouchEvent) => this.moved(event), this);
    for (const kind of endKinds) {
      node.on(`capture-${kind}`, (event: TouchEvent) => this.released(event), this);
    }
    node.on('wheel', (event) => this.wheeled(event), this);
  }
  override onDisable(): void {
    this.node.off(undefined, undefined, this);
    this.letGo();
  }

  protected letGo(): void {
    this.#scrolling = null;
    this.#held.clear();
  }

  private touched({ touch }: TouchEvent): void {
    this.#held.add(touch.id);
    this.#speed = { x: 0, y: 0, time: stage.time };
    tweens.stop(this.content);
  }

  private moved({ touch: first, touches }: TouchEvent): void {
    // One event tells of all fingers; the one that scrolls need not be the first.
    const touch = touches.find(({ id }) => id === this.#scrolling) ?? first;
    if (!this.#held.has(touch.id)) return;
    if (this.#scrolling === null) {
      const dx = Math.abs(touch.location.x - touch.startLocation.x);
      const dy = Math.abs(touch.location.y - touch.startLocation.y);
      const mine =
        (this.horizontal && dx > grip && dx > dy) || (this.vertical && dy > grip && dy > dx);
      if (!mine) return;
      this.#scrolling = touch.id;
      stage.touch.takeOver(touch.id, this.node);
    }
    const { x, y } = touch.delta;
    this.shift(x, y);
    const passed = stage.time - this.#speed.time;
    // The rest that comes with the lifting is too short to tell a speed.
    if (passed > 0) this.#speed = { x: x / passed, y: y / passed, time: stage.time };
  }

  private released({ touch }: TouchEvent): void {
    if (!this.#held.has(touch.id)) return;
    // The cancel of the child that lost the touch passes here too.
    if (touch.id === this.#scrolling && touch.target !== this.node) return;
    this.#held.delete(touch.id);
    // A mere tap can have caught the list on its way.
    if (this.#scrolling === null) this.settle();
    if (touch.id !== this.#scrolling) return;
    this.#scrolling = null;
    // A finger that rested before it was lifted stops the list.
    const { x, y, time } = this.#speed;
    this.settle(stage.time - time < 0.1 ? { x, y } : still);
  }

  protected wheeled(event: WheelEvent): void {
    event.stopPropagation();
    const step = event.scrollY / 5;
    if (this.vertical) this.shift(0, -step);
    else this.shift(step, 0);
    this.settle();
  }

  protected shift(x: number, y: number): void {
    const { content } = this;
    const rest = this.within({ x: content.x, y: content.y });
    // Beyond its end the list follows only half as far.
    const pull = rest.x === content.x && rest.y === content.y ? 1 : 0.5;
    if (this.horizontal) content.x += x * pull;
    if (this.vertical) content.y += y * pull;
  }

  /**
   * The nearest place at which the content fills the view; short content keeps to its start. It
   * never leaves the axis on which it scrolls.
   */
  protected within({ x, y }: Point): Point {
    const { node, content } = this;
    const view = node.rect;
    const own = content.rect;
    const clamp = (value: number, low: number, high: number, start: number) =>
      low > high ? start : Math.min(high, Math.max(low, value));
    const left = view.x - own.x;
    const right = view.x + view.width - own.x - own.width;
    const top = view.y + view.height - own.y - own.height;
    const bottom = view.y + this.#covered - own.y;
    return {
      x: this.horizontal ? clamp(x, right, left, left) : content.x,
      y: this.vertical ? clamp(y, top, bottom, top) : content.y,
    };
  }

  /** Goes on with the speed it has, in units a second, and comes to rest in its place. */
  protected settle({ x, y } = still): void {
    const { content } = this;
    const goal = this.within({ x: content.x + x * 0.2, y: content.y + y * 0.2 });
    if (goal.x !== content.x) tween(content).to(0.35, { x: goal.x }, 'cubicOut').start();
    if (goal.y !== content.y) tween(content).to(0.35, { y: goal.y }, 'cubicOut').start();
  }

  /** The list ends where the keyboard begins, and shows what is being written. */
  override update(): void {
    const { node, content } = this;
    const box = EditBox.current?.node;
    let above: Node | null | undefined = box;
    while (above && above !== content) above = above.parent;
    const seen = node.ownBox;
    const scale = seen.height / node.height || 1;
    const covered = above ? Math.max(0, EditBox.covered - seen.y) / scale : 0;
    if (covered === this.#covered) return;
    this.#covered = covered;
    tweens.stop(content);
    if (!box || covered === 0) {
      this.settle();
      return;
    }
    const { y, height } = box.ownBox;
    const low = (y - around / 3 - seen.y) / scale - covered;
    const high = (y + height + around - seen.y) / scale - node.height;
    const { y: goal } = this.within({
      x: content.x,
      y: content.y - Math.min(low, Math.max(0, high)),
    });
    tween(content).to(0.2, { y: goal }, 'cubicOut').start();
  }

  /** Shows the beginning of the content. */
  scrollToStart(): void {
    const far = 1e6;
    this.content.position = this.within({ x: far, y: -far });
  }
}

/** Turns whole pages: the children of the content, side by side, each as wide as the view. */
export class PageView extends ScrollView {
  override horizontal = true;
  override vertical = false;
  /** Its children mark the pages; the current one is opaque. */
  indicator: Node | null = null;
  page = 0;

  override onLoad(): void {
    this.refreshPages();
  }

  get pages(): Node[] {
    return this.content.children;
  }

  addPage(page: Node): void {
    this.content.addChild(page);
    this.refreshPages();
  }

  refreshPages(): void {
    const { content, node } = this;
    content.anchorX = 0;
    content.width = node.width * this.pages.length;
    content.height = node.height;
    this.pages.forEach((page, i) => {
      page.position = { x: (i + 0.5) * node.width, y: 0 };
    });
    this.turnTo(this.page, 0);
  }

  /** Pages count from 0; one that does not exist changes nothing. */
  turnTo(page: number, seconds = 0.3): void {
    const { content, node } = this;
    this.letGo();
    if (page >= 0 && page < this.pages.length) this.page = page;
    const x = node.rect.x - this.page * node.width;
    tweens.stop(content);
    if (seconds > 0) tween(content).to(seconds, { x }, 'cubicOut').start();
    else content.x = x;
    this.indicator?.children.forEach((mark, i) => {
      mark.opacity = i === this.page ? 255 : 90;
    });
  }

  /** A notch turns one page. It comes in many events, and none of them is a second notch. */
  protected override wheeled(event: WheelEvent): void {
    event.stopPropagation();
    if (tweens.of(this.content).length > 0) return;
    this.turnTo(this.page - Math.sign(event.scrollY));
  }

  protected override settle({ x } = still): void {
    const { content, node } = this;
    const offset = (node.rect.x - content.x) / node.width;
    const flicked = Math.abs(x) > 360 ? -Math.sign(x) * 0.5 : 0;
    const page = Math.round(offset + flicked);
    const near = Math.min(this.page + 1, Math.max(this.page - 1, page));
    this.turnTo(Math.min(this.pages.length - 1, Math.max(0, near)));
  }
}
