// What a node can do. Subclasses fill in the steps they need.
import type { Collider } from './contacts';
import { guard } from './errors';
import type { Node } from './node';
import { schedules } from './time';

const frameSteps = ['update', 'animate', 'lateUpdate'] as const;

/** Fields whose names begin with "#" belong to the run: a clone begins without them. */
export class Component {
  node!: Node;
  private isEnabled = true;
  #loaded = false;
  #started = false;
  #running = false;

  /** Once, when the node enters the running scene for the first time. */
  onLoad(): void {}
  /** Once, before the first `update`. */
  start(): void {}
  update(_dt: number): void {}
  /** After all tweens of the frame: for clips. */
  animate(_dt: number): void {}
  lateUpdate(_dt: number): void {}
  onEnable(): void {}
  onDisable(): void {}
  onDestroy(): void {}
  onCollisionEnter(_other: Collider, _own: Collider): void {}
  onCollisionStay(_other: Collider, _own: Collider): void {}
  onCollisionExit(_other: Collider, _own: Collider): void {}

  get enabled(): boolean {
    return this.isEnabled;
  }
  set enabled(enabled: boolean) {
    this.isEnabled = enabled;
    if (this.node) this.refresh();
  }

  /** False once it or its node is destroyed. */
  get isValid(): boolean {
    return !!this.node?.isValid && this.node.components.includes(this);
  }

  /** Switched on, on a node that is live. */
  get isRunning(): boolean {
    return this.#running;
  }

  /** Runs the steps that a change of the node or of `enabled` makes due. */
  refresh(): void {
    if (this.node.live && !this.#loaded) {
      this.#loaded = true;
      guard(() => this.onLoad());
    }
    const running = this.node.live && this.isEnabled;
    if (running === this.#running) return;
    this.#running = running;
    guard(() => (running ? this.onEnable() : this.onDisable()));
  }

  /** `start`, once, as soon as the component runs. */
  ready(): void {
    if (this.#started || !this.#running) return;
    this.#started = true;
    guard(() => this.start());
  }

  /** A step of the frame, for those who have had their `start`. */
  runStep(step: (typeof frameSteps)[number], dt: number): void {
    if (this.#running && this.#started) guard(() => this[step](dt));
  }

  /** The end of the component; its node goes with it or has let it go. */
  dispose(): void {
    schedules.cancel(this);
    this.node.listeners.off(undefined, undefined, this);
    if (this.#loaded) guard(() => this.onDestroy());
    this.#running = false;
  }

  /** Takes the component off its node. */
  destroy(): void {
    const { components } = this.node;
    if (!components.includes(this)) return;
    components.splice(components.indexOf(this), 1);
    if (this.#running) guard(() => this.onDisable());
    this.dispose();
  }

  // ---- schedules: they belong to the component and wait while it does not run

  /** Once, after some seconds. */
  scheduleOnce(call: () => void, seconds = 0): void {
    schedules.add(call, seconds, { owner: this });
  }

  /** Every so many seconds; `times` and the first delay can differ. */
  schedule(call: (dt: number) => void, interval: number, times?: number, first = interval): void {
    schedules.add(call, first, { owner: this, interval, times });
  }

  unschedule(call: (dt: number) => void): void {
    schedules.cancel(this, call);
  }

  unscheduleAll(): void {
    schedules.cancel(this);
  }

  // ---- clones

  takeValuesOf(other: Component, node: Node): void {
    for (const [name, value] of Object.entries(other)) {
      // Functions of its own are bound to it, as those of the model are to the model.
      if (typeof value === 'function' && typeof Reflect.get(this, name) === 'function') continue;
      Reflect.set(this, name, value);
    }
    this.node = node;
  }

  /** Points to the clone's own nodes and components where the model pointed to its own. */
  relink(twins: Map<object, object>): void {
    for (const [name, value] of Object.entries(this)) {
      if (Array.isArray(value)) {
        Reflect.set(
          this,
          name,
          value.map((item) => twins.get(item) ?? item),
        );
      } else if (twins.has(value as object)) {
        Reflect.set(this, name, twins.get(value as object));
      }
    }
  }
}

/** By class; some are made anew with each scene, and go with it. */
const acting = new WeakMap<object, boolean>();

/** Whether a class fills in any step of the frame. Most don't: they are looks and areas. */
export function acts(component: Component): boolean {
  const type = component.constructor;
  const known = acting.get(type);
  if (known !== undefined) return known;
  const does = frameSteps.some((step) => component[step] !== Component.prototype[step]);
  acting.set(type, does);
  return does;
}
