// A node: a place in the tree of the scene. What it does is up to its components.
import type { Component } from './component';
import { guard } from './errors';
import { Listeners } from './listeners';
import { Place } from './place';
import type { TouchEvent, TouchKind, WheelEvent } from './touch';

export type ComponentClass<C extends Component = Component> = new () => C;
/** Also fits abstract bases, which can be looked for but not added. */
export type ComponentType<C extends Component> = abstract new () => C;

export class Node extends Place {
  override parent: Node | null = null;
  override readonly children: Node[] = [];
  readonly components: Component[] = [];
  readonly listeners = new Listeners();

  /** 0 to 255; what lies below the node fades with it. */
  opacity = 255;
  /** Tints the node's own picture or text. */
  colour = '#ffffff';
  group = 'default';

  /** Made by a component of the parent, which makes its own again in a clone. */
  made = false;

  /** In the scene, and active all the way up. */
  live = false;
  isValid = true;
  /** It is drawn, and no time passes for it or what lies below it. */
  isAsleep = false;
  private isActive = true;
  private order = 0;
  private sorted: Node[] | null = null;

  constructor(public name = '') {
    super();
  }

  override get active(): boolean {
    return this.isActive;
  }
  override set active(active: boolean) {
    this.isActive = active;
    this.refresh();
  }

  get sleeps(): boolean {
    return this.isAsleep || (this.parent?.sleeps ?? false);
  }

  get zIndex(): number {
    return this.order;
  }
  set zIndex(order: number) {
    this.order = order;
    if (this.parent) this.parent.sorted = null;
  }

  /** The children from back to front. */
  get drawOrder(): Node[] {
    this.sorted ??= this.children.some((child) => child.order !== 0)
      ? [...this.children].sort((a, b) => a.order - b.order)
      : [...this.children];
    return this.sorted;
  }

  // ---- the tree

  /** Adds a child in front of the others, or at an index. Its position numbers stay as they are. */
  addChild(child: Node, index = this.children.length): Node {
    this.addAll([child], index);
    return child;
  }

  /** Adds several at once, so that the first to awake finds the others there. */
  addAll(children: Node[], index = this.children.length): void {
    if (!this.isValid) return;
    const added = children.filter((child) => child.isValid);
    for (const child of added) {
      child.detach();
      child.parent = this;
    }
    this.children.splice(index, 0, ...added);
    this.sorted = null;
    for (const child of added) child.refresh();
  }

  /** Moves to another parent and stays where it is on the screen. */
  moveInto(parent: Node): void {
    const place = this.worldPosition;
    parent.addChild(this);
    this.worldPosition = place;
  }

  /** Takes the node out of the tree; it can be added again. */
  remove(): void {
    this.detach();
    this.refresh();
  }

  private detach(): void {
    if (!this.parent) return;
    const { children } = this.parent;
    children.splice(children.indexOf(this), 1);
    this.parent.sorted = null;
    this.parent = null;
  }

  get siblingIndex(): number {
    return this.parent?.children.indexOf(this) ?? 0;
  }
  set siblingIndex(index: number) {
    const { parent } = this;
    if (!parent) return;
    parent.children.splice(this.siblingIndex, 1);
    parent.children.splice(Math.max(0, index), 0, this);
    parent.sorted = null;
  }

  destroy(): void {
    if (!this.isValid) return;
    this.detach();
    this.refresh();
    this.dispose();
  }

  private dispose(): void {
    if (!this.isValid) return;
    this.isValid = false;
    for (const child of [...this.children]) child.dispose();
    for (const component of [...this.components]) component.dispose();
    this.listeners.off();
  }

  destroyChildren(): void {
    for (const child of [...this.children]) child.destroy();
  }

  /** Tells components when the node enters the running scene or leaves it: parents first. */
  refresh(): void {
    const live = this.isValid && this.isActive && (this.parent?.live ?? false);
    if (live === this.live) return;
    this.live = live;
    for (const component of [...this.components]) component.refresh();
    for (const child of [...this.children]) child.refresh();
  }

  /** The root of everything that runs has no parent that could be live. */
  static makeWorld(): Node {
    const world = new Node('World');
    world.live = true;
    return world;
  }

  // ---- finding things

  /** A child by its name, or further down by a path such as "Gou/hand". */
  find(path: string): Node | null {
    let found: Node | null = this;
    for (const name of path.split('/')) {
      found = found?.children.find((child) => child.name === name) ?? null;
    }
    return found;
  }

  /** As `find`, for what has to be there. */
  child(path: string): Node {
    const found = this.find(path);
    if (!found) throw new Error(`"${this.name}" has no child "${path}"`);
    return found;
  }

  get<C extends Component>(type: ComponentType<C>): C | null {
    return (this.components.find((one) => one instanceof type) as C | undefined) ?? null;
  }

  /** The first such component on the node or below it, depth first. */
  getBelow<C extends Component>(type: ComponentType<C>): C | null {
    let found = this.get(type);
    for (const child of this.children) found ??= child.getBelow(type);
    return found;
  }

  /** All such components on the node and below it, depth first. */
  allBelow<C extends Component>(type: ComponentType<C>): C[] {
    const own = this.get(type);
    const below = this.children.flatMap((child) => child.allBelow(type));
    return own ? [own, ...below] : below;
  }

  /** The nearest such component on the way up, beginning with the node itself. */
  getAbove<C extends Component>(type: ComponentType<C>): C | null {
    return this.get(type) ?? this.parent?.getAbove(type) ?? null;
  }

  add<C extends Component>(type: ComponentClass<C>, props: Partial<C> = {}): C {
    const component = new type();
    component.node = this;
    this.components.push(component);
    Object.assign(component, props);
    component.refresh();
    return component;
  }

  /** Runs for the node and everything below it. */
  walk(visit: (node: Node) => void): void {
    visit(this);
    for (const child of [...this.children]) child.walk(visit);
  }

  // ---- events

  on(kind: TouchKind, call: (event: TouchEvent) => void, owner?: object): void;
  on(kind: 'wheel', call: (event: WheelEvent) => void, owner?: object): void;
  on(kind: string, call: (...args: never[]) => void, owner?: object): void;
  on(kind: string, call: (...args: never[]) => void, owner?: object): void {
    if (this.isValid) this.listeners.on(kind, call, owner);
  }

  once(kind: string, call: (...args: never[]) => void, owner?: object): void {
    const first = (...args: never[]) => {
      this.off(kind, first);
      call.apply(owner, args);
    };
    this.on(kind, first, owner);
  }

  /** Removes the listeners that fit: of a kind, a function, an owner, or all of them. */
  off(kind?: string, call?: (...args: never[]) => void, owner?: object): void {
    this.listeners.off(kind, call, owner);
  }

  emit(kind: string, ...args: unknown[]): void {
    this.listeners.tell(kind, args);
  }

  /** A second node like this one, with fresh components that hold the same values. */
  clone(): Node {
    const twins = new Map<object, object>();
    const copy = this.copy(twins);
    copy.walk((node) => {
      for (const component of node.components) component.relink(twins);
    });
    return copy;
  }

  private copy(twins: Map<object, object>): Node {
    const copy = new Node(this.name);
    twins.set(this, copy);
    const { x, y, angle, scaleX, scaleY, width, height, anchorX, anchorY } = this;
    const { opacity, colour, group, touchSize, lean } = this;
    Object.assign(copy, { x, y, angle, scaleX, scaleY, width, height, anchorX, anchorY });
    Object.assign(copy, { opacity, colour, group, touchSize, lean });
    copy.isActive = this.isActive;
    copy.order = this.order;
    for (const child of this.children) if (!child.made) copy.addChild(child.copy(twins));
    for (const component of this.components) {
      const twin = new (component.constructor as ComponentClass)();
      guard(() => twin.takeValuesOf(component, copy));
      twins.set(component, twin);
      copy.components.push(twin);
    }
    return copy;
  }
}
