// Things to press.
import { Component } from './component';
import { guard } from './errors';
import type { ComponentType } from './node';
import { type Trait, use } from './scene';
import { stage, thumbSize } from './stage';
import { type TouchEvent, touchKinds } from './touch';

type Handler = (event: TouchEvent, data: string) => void;
type HandlerName<C> = {
  [K in keyof C]: C[K] extends Handler ? K : never;
}[keyof C];

export interface Click {
  run: (button: Button, event: TouchEvent) => void;
}

/** A click that runs a method of the nearest such component above the button, with a text. */
export const click = <C extends Component>(
  type: ComponentType<C>,
  method: HandlerName<C>,
  data = '',
): Click => ({
  run: (button, event) => {
    const owner = button.node.getAbove(type);
    if (!owner) throw new Error(`"${button.node.name}" has no ${type.name} above it`);
    (owner[method] as Handler).call(owner, event, data);
  },
});

const pressSeconds = 0.06;
/** The share of its size that a press takes away. */
const pressDepth = 0.07;
const axes = ['scaleX', 'scaleY'] as const;
type Scale = Record<(typeof axes)[number], number>;

/** Clicks when the finger is lifted on it, and keeps its touches to itself. */
export class Button extends Component {
  clicks: Click[] = [];
  interactable = true;
  #touchSize = 0;
  /** The finger on it, for how long, and the button's size without the press and with it. */
  #press: { finger: number; seconds: number; whole: Scale; shown: Scale } | null = null;

  override onEnable(): void {
    const { node } = this;
    this.#touchSize ||= node.touchSize || thumbSize.units;
    stage.events.on('resize', () => this.reach(), this);
    this.reach();
    node.on('touchstart', (event) => this.press(event), this);
    node.on('touchmove', (event) => event.stopPropagation(), this);
    node.on('touchend', (event) => this.release(event, true), this);
    node.on('touchcancel', (event) => this.release(event, false), this);
    node.on('touchgone', (event) => this.release(event, false), this);
  }
  override onDisable(): void {
    this.node.off(undefined, undefined, this);
    stage.events.off('resize', undefined, this);
    this.spring();
  }

  private reach(): void {
    this.node.touchSize = this.#touchSize * stage.growth;
  }

  private press(event: TouchEvent): void {
    event.stopPropagation();
    // A thumb that only rests there gives way.
    if (this.#press && stage.touch.rests(this.#press.finger)) this.spring();
    if (!this.interactable || this.#press) return;
    const { scaleX, scaleY, width, height } = this.node;
    this.node.touchMargin = Math.max(width, height) * 0.04;
    const [whole, shown] = [
      { scaleX, scaleY },
      { scaleX, scaleY },
    ];
    this.#press = { finger: event.id, seconds: 0, whole, shown };
  }

  override animate(dt: number): void {
    if (!this.#press) return;
    this.#press.seconds += dt;
    this.shrink(pressDepth * Math.min(1, this.#press.seconds / pressSeconds));
  }

  private shrink(depth: number): void {
    if (!this.#press) return;
    const { node } = this;
    const { whole, shown } = this.#press;
    for (const axis of axes) {
      // Whoever else changes its size meanwhile, such as a button that pops up, means the whole one.
      if (node[axis] !== shown[axis]) whole[axis] = node[axis];
      node[axis] = whole[axis] * (1 - depth);
      shown[axis] = node[axis];
    }
  }

  /** Only the finger that pressed it clicks, so that two at once are one click. */
  private release(event: TouchEvent, inside: boolean): void {
    event.stopPropagation();
    if (event.id !== this.#press?.finger) return;
    this.spring();
    if (!inside || !this.interactable) return;
    for (const { run } of [...this.clicks]) guard(() => run(this, event));
  }

  private spring(): void {
    if (!this.#press) return;
    this.shrink(0);
    this.#press = null;
    this.node.touchMargin = 0;
  }
}

export const button = (...clicks: Click[]): Trait => use(Button, { clicks });

/** Lets no touch through to what lies beneath. */
export class InputBlocker extends Component {
  override onEnable(): void {
    const swallow = (event: TouchEvent) => event.stopPropagation();
    for (const kind of touchKinds) this.node.on(kind, swallow, this);
    this.node.on('wheel', (event) => event.stopPropagation(), this);
  }
  override onDisable(): void {
    this.node.off(undefined, undefined, this);
  }
}
