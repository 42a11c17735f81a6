// Plays like a person: looks for a thing, puts a finger on it, moves, lifts. It works on the stepped
// clock, in Node and in the browser alike.
import { bundles } from '../stage/bundles';
import { EditBox } from '../stage/edit-box';
import { between, boxContains, middleOf, type Point } from '../stage/geometry';
import type { Node } from '../stage/node';
import { stage } from '../stage/stage';

/** A node by its name or path, a point of the screen from its middle, or a point beside a node. */
export type Target = string | Point | [node: string, dx: number, dy: number];

/** One round of the event loop, so that awaiting code gets on. */
const breath: () => Promise<void> =
  typeof setImmediate === 'function'
    ? () => new Promise((resolve) => setImmediate(resolve))
    : () =>
        new Promise((resolve) => {
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => {
            port1.close();
            resolve();
          };
          port2.postMessage(0);
        });

const frame = 1 / 60;
const finger = 1;

export const describe = (target: Target): string => {
  if (typeof target === 'string') return target;
  if (Array.isArray(target)) return `${target[0]} ${target[1]}, ${target[2]}`;
  return `${target.x}, ${target.y}`;
};

export class Player {
  /** Lets time pass; what has to load is loaded before the clock goes on. */
  async pass(seconds: number): Promise<void> {
    for (let time = 0; time < seconds - frame / 2; time += frame) {
      do await breath();
      while (bundles.loading > 0);
      stage.step(frame);
    }
    await breath();
  }

  /** Waits until something is so; `what` completes "after 10 s …" when it never is. */
  async until(test: () => boolean, what: () => string, seconds = 10): Promise<void> {
    for (let time = 0; !test(); time += frame) {
      if (time > seconds) throw new Error(`after ${seconds} s ${what()}`);
      await this.pass(frame);
    }
  }

  /** The first live node of that name or path, in front before behind. */
  find(path: string): Node | null {
    const [first, ...rest] = path.split('/');
    const search = (node: Node): Node | null => {
      if (!node.live) return null;
      if (node.name === first) {
        const found = rest.length ? node.find(rest.join('/')) : node;
        if (found?.live) return found;
      }
      for (const child of [...node.drawOrder].reverse()) {
        const found = search(child);
        if (found) return found;
      }
      return null;
    };
    return search(stage.world);
  }

  /** Where a finger would go for this target; waits for a node to appear. */
  async place(target: Target): Promise<Point> {
    if (typeof target === 'object' && !Array.isArray(target)) {
      const { width, height } = stage.visible;
      return { x: target.x + width / 2, y: target.y + height / 2 };
    }
    const [path, dx, dy] = typeof target === 'string' ? [target, 0, 0] : target;
    await this.until(
      () => this.find(path) !== null,
      () => `there is no "${path}"`,
    );
    const { x, y } = middleOf((this.find(path) as Node).seenBox);
    return { x: x + dx, y: y + dy };
  }

  /** Puts the finger down and makes sure that it is the wanted thing that feels it. */
  async down(target: Target, aimed?: Point): Promise<Point> {
    const place = aimed ?? (await this.place(target));
    if (!boxContains({ x: 0, y: 0, ...stage.visible }, place)) {
      throw new Error(`${describe(target)} is off the screen`);
    }
    const felt = await this.press(place);
    if (typeof target !== 'string') return place;
    const wanted = this.find(target);
    if (!felt) throw new Error(`nothing feels a finger on ${target}`);
    if (wanted && !related(felt, wanted)) throw new Error(`${felt.name} lies over ${target}`);
    return place;
  }

  /** The node that feels the finger. */
  async press(place: Point, id = finger): Promise<Node | undefined> {
    stage.touch.down(id, place);
    const felt = stage.touch.touches.find((touch) => touch.id === id)?.target;
    await this.pass(frame);
    return felt;
  }

  /** Moves one finger, or several at once. */
  async move(seconds: number, ...ways: [from: Point, to: Point][]): Promise<void> {
    const steps = Math.max(2, Math.round(seconds / frame));
    for (let i = 1; i <= steps; i++) {
      for (const [finger, [from, to]] of ways.entries()) {
        stage.touch.move(finger + 1, between(from, to, i / steps));
      }
      await this.pass(frame);
    }
  }

  async up(place: Point, id = finger): Promise<void> {
    stage.touch.up(id, place);
    await this.pass(frame);
  }

  // ---- what not every hand does alike

  /** Where a finger comes down that presses this target. */
  aim(target: Target): Promise<Point> {
    return this.place(target);
  }

  /** Where something is let go that is meant for this target. */
  goal(target: Target): Promise<Point> {
    return this.place(target);
  }

  async tap(target: Target): Promise<void> {
    await this.up(await this.down(target, await this.aim(target)));
  }

  /** Keeps a finger where it is; gives the place where it is in the end. */
  async rest(place: Point, seconds: number): Promise<Point> {
    await this.pass(seconds);
    return place;
  }

  /** Lets go at the end of a way; `before` is where its last part began. */
  async release(place: Point, _before: Point): Promise<void> {
    await this.up(place);
  }

  private get box(): EditBox {
    if (!EditBox.current) throw new Error('no keyboard is open');
    return EditBox.current;
  }

  /** Adds words on the keyboard that is open. */
  async type(words: string): Promise<void> {
    this.box.change(this.box.text + words);
    await this.pass(frame);
  }

  /** The key that closes the keyboard. */
  async enter(): Promise<void> {
    this.box.blur();
    await this.pass(frame);
  }
}

const related = (a: Node, b: Node): boolean => {
  for (let node: Node | null = a; node; node = node.parent) if (node === b) return true;
  for (let node: Node | null = b; node; node = node.parent) if (node === a) return true;
  return false;
};
