// The one running game: its tree, its clock, its screen.
import { audio } from './audio';
import { acts, type Component } from './component';
import { contacts } from './contacts';
import { errors } from './errors';
import { Listeners } from './listeners';
import { Node } from './node';
import { makeRandom } from './random';
import { instantiate, type NodeData } from './scene';
import { schedules, timers } from './time';
import { TouchRouter } from './touch-router';
import { tweens } from './tween';

/** All of this is always visible; taller and wider screens show more around it. */
export const design = { width: 750, height: 1334, widest: 1000 };

/** What a thumb needs, in design units and in points of the screen. */
export const thumbSize = { units: 88, points: 40 };
/** Larger buttons would touch each other. */
const mostGrowth = 1.67;
/** Points that buttons keep from the lower edge of a phone held sideways, whatever lies there. */
const ownDistance = 8;

export interface Edges {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

class Stage {
  world = Node.makeWorld();
  /** What can be seen, in design units. */
  visible = { width: design.width, height: design.height };
  /** How much wider the window is, on each side: there nothing is played, and backdrops go on. */
  beside = 0;
  /** Room that notches and system bars take, in design units. */
  safe: Edges = { top: 0, right: 0, bottom: 0, left: 0 };
  /** Device pixels for a design unit. */
  resolution = 1;
  /** A phone held sideways shows everything small: by how much buttons have to grow there. */
  growth = 1;
  /** "resize", when more or less of the stage can be seen. */
  readonly events = new Listeners();
  readonly touch = new TouchRouter(
    () => this.world,
    () => this.time,
  );
  /** Seconds since the start, as the steps count them. */
  time = 0;
  random = makeRandom(1);
  private stopped = false;
  private frozen = false;
  private readonly lasting = new Set<Node>();

  /** Makes everything new, also the nodes that outlive scenes. */
  reset(seed = 1): void {
    for (const node of [...this.world.children]) node.destroy();
    this.lasting.clear();
    tweens.clear();
    schedules.clear();
    timers.clear();
    contacts.clear();
    audio.clear();
    this.touch.clear();
    errors.list.length = 0;
    this.stopped = false;
    this.frozen = false;
    this.time = 0;
    this.random = makeRandom(seed);
    this.resize(design.width, design.height);
  }

  /** Fits the design into a screen of this many pixels; `safe` is in pixels too. */
  resize(width: number, height: number, safe: Partial<Edges> = {}, pixelRatio = 1): void {
    // Held sideways, a phone has no height to spare: what buttons keep from the edge anyway counts too.
    const bottom = Math.max(0, (safe.bottom ?? 0) - (width > height ? ownDistance : 0));
    // A bar at the lower edge lifts the buttons of the page: the design stays clear of it, in the middle.
    const unit = Math.min(width / design.width, (height - 2 * bottom) / design.height);
    this.resolution = unit * pixelRatio;
    this.visible = { width: Math.min(width / unit, design.widest), height: height / unit };
    const needed = width > height ? thumbSize.points / (thumbSize.units * unit) : 1;
    this.growth = Math.min(mostGrowth, Math.max(1, needed));
    const { top = 0, right = 0, left = 0 } = safe;
    // On a wide screen the stage stands in the middle, far from the notches at its sides.
    this.beside = (width / unit - this.visible.width) / 2;
    this.safe = {
      top: top / unit,
      right: Math.max(0, right / unit - this.beside),
      bottom: bottom / unit,
      left: Math.max(0, left / unit - this.beside),
    };
    // Everything on the world shares one origin: the middle of the screen.
    this.world.x = this.visible.width / 2;
    this.world.y = this.visible.height / 2;
    this.touch.changeScreen();
    this.events.tell('resize', []);
  }

  // ---- scenes

  /** The top nodes of the running scene. */
  get scene(): Node[] {
    return this.world.children.filter((node) => !this.lasting.has(node));
  }

  get canvas(): Node | null {
    return this.scene.find((node) => node.name === 'Canvas') ?? null;
  }

  /** Ends the running scene and begins another. Nodes that last go on and lie above it. */
  run(scene: NodeData[]): void {
    for (const node of this.scene) node.destroy();
    this.world.addAll(scene.map(instantiate), 0);
  }

  /** The node outlives the scene it began in. */
  keep(node: Node): void {
    if (node.parent !== this.world) this.world.addChild(node);
    this.lasting.add(node);
  }

  // ---- the clock

  /** Stops updates, schedules, tweens and clips. Drawing, touches and sounds go on. */
  pause(): void {
    this.stopped = true;
  }
  resume(): void {
    this.stopped = false;
  }
  get paused(): boolean {
    return this.stopped;
  }

  /** Stops everything but plain timers, sound too: something of the host covers the game. */
  freeze(): void {
    if (this.frozen) return;
    this.frozen = true;
    this.touch.frozen = true;
    audio.freeze();
  }
  thaw(): void {
    if (!this.frozen) return;
    this.frozen = false;
    this.touch.frozen = false;
    audio.thaw();
  }
  get isFrozen(): boolean {
    return this.frozen;
  }

  step(dt: number): void {
    this.time += dt;
    timers.step(dt);
    if (this.frozen) return;
    this.touch.flush();
    audio.step(dt);
    if (this.stopped) return;
    const components = this.running();
    for (const component of components) component.ready();
    const actors = components.filter(acts);
    for (const component of actors) component.runStep('update', dt);
    schedules.step(dt);
    tweens.step(dt);
    for (const component of actors) component.runStep('animate', dt);
    contacts.step();
    for (const component of actors) component.runStep('lateUpdate', dt);
  }

  private running(): Component[] {
    const found: Component[] = [];
    const visit = (node: Node) => {
      if (!node.live || node.isAsleep) return;
      for (const component of node.components) if (component.isRunning) found.push(component);
      for (const child of node.children) visit(child);
    };
    visit(this.world);
    return found;
  }
}

export const stage = new Stage();
