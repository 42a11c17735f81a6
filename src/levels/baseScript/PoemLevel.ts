// The base of scenes in which a character, put in its place, becomes what it means. A level tells its
// poem from top to bottom. Each step waits for the player; whatever else is carried goes back:
//   await this.put('shan', 'painterMountain');
//   const shan = await this.slide({ shan: 'right' }, { until: () => … });
//   void this.mountainsAppear(shan);
// What a step shows is not waited for: the next character's turn has come.
import { managers } from '../../engines/gameEngine';
import { wiggle } from '../../kit/wiggle';
import { boxesOverlap, distance, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import { liftKinds, type TouchEvent } from '../../stage/touch';
import { tweens } from '../../stage/tween';
import { type Actor, StoryLevel } from './StoryLevel';

type Way = 'left' | 'right' | 'up' | 'down';

const ways: Record<Way, Point> = {
  left: { x: -1, y: 0 },
  right: { x: 1, y: 0 },
  up: { x: 0, y: 1 },
  down: { x: 0, y: -1 },
};

/** What the poem waits for. An answer other than undefined fulfils it. */
interface Wish<T> {
  fonts: string[];
  /** In place of following the finger. Whoever fulfils the wish this way is released. */
  moves?(font: Node, event: TouchEvent): T | undefined;
  drops?(font: Node): T | undefined;
  /** Takes back what `moves` has shown, when the finger is gone. */
  gone?(): void;
}

interface Slide {
  /** How far it has to go. */
  over?: number;
  /** Or until something is so. */
  until?: (font: Node) => boolean;
  /** The finger moves, the character stays. */
  stays?: boolean;
  moved?: (font: Node) => void;
}

export abstract class PoemLevel extends StoryLevel {
  protected override readonly clipFolder = 'sound/';
  /** The characters that the player may touch, by the names of their nodes. */
  protected abstract readonly fonts: string[];
  /** What is said of a character whose time has not come. */
  protected readonly early: Record<string, string> = {};
  /** Units a second in which a character flies to its place. */
  protected readonly moveSpeed = 400;
  private wish: (Wish<unknown> & { fulfil(answer: unknown): void }) | null = null;
  private readonly homes = new Map<Node, Point>();
  private readonly fingers = new Map<Node, number>();
  /** They lie in the picture and no longer follow a finger by themselves. */
  protected readonly placed = new Set<Node>();
  /** They fly by themselves, and no finger moves them. */
  protected readonly flying = new Set<Node>();
  private line: Promise<number | undefined> | null = null;

  /** The poem from its first character to `Win`. */
  protected abstract tell(): Promise<void>;

  override start(): void {
    super.start();
    for (const name of this.fonts) this.listen(this.child(name));
    void this.tell();
  }

  private listen(font: Node): void {
    this.homes.set(font, font.position);
    font.on('touchstart', (event) => this.onTouchFontStart(font, event), this);
    font.on('touchmove', (event) => this.onTouchFontMove(font, event), this);
    for (const kind of liftKinds) {
      font.on(kind, (event) => this.onTouchFontEnd(font, event), this);
    }
    font.on('touchgone', ({ id }) => this.fingers.get(font) === id && this.lose(font), this);
  }

  // ---- what the poem waits for

  protected want<T>(wish: Wish<T>): Promise<T> {
    return new Promise((resolve) => {
      this.wish = { ...wish, fulfil: (answer) => resolve(answer as T) } as typeof this.wish;
    });
  }

  /** One of the characters is let go over the place. */
  protected bring(fonts: string | string[], place: string): Promise<Node> {
    return this.want<Node>({
      fonts: [fonts].flat(),
      drops: (font) => (this.areTogether(font, place) ? font : undefined),
    });
  }

  /** The same; then it flies there. */
  protected async put(font: string, place: string): Promise<void> {
    await this.bring(font, place);
    await this.snap(font, place);
  }

  /** It flies to the middle of its place and stays there. */
  protected async snap(name: string, place: string): Promise<void> {
    const font = this.child(name);
    const goal = font.parent?.fromWorld(this.child(place).worldPosition) ?? font.position;
    this.homes.set(font, goal);
    this.placed.add(font);
    this.flying.add(font);
    await this.move(font, distance(font.position, goal) / this.moveSpeed, goal);
    this.flying.delete(font);
  }

  /** A character that lies in its place is pushed on: which way, by its name. */
  protected slide(to: Record<string, Way>, how: Slide = {}): Promise<Node> {
    const { over = 0, until, stays, moved } = how;
    let gone = 0;
    return this.want<Node>({
      fonts: Object.keys(to),
      moves: (font, { delta, location, startLocation }) => {
        const way = ways[to[font.name]];
        if (stays) {
          gone = (location.x - startLocation.x) * way.x + (location.y - startLocation.y) * way.y;
        } else {
          const step = Math.max(0, delta.x * way.x + delta.y * way.y);
          gone += step;
          font.x += way.x * step;
          font.y += way.y * step;
          if (step > 0) moved?.(font);
        }
        return (until ? until(font) : gone > over) ? font : undefined;
      },
    });
  }

  protected areTogether(a: Actor, b: Actor): boolean {
    return boxesOverlap(this.child(a).ownBox, this.child(b).ownBox);
  }

  /** It has done what it can, and feels no finger any more. */
  protected release(...fonts: Actor[]): void {
    for (const font of fonts.map((one) => this.child(one))) {
      this.letGo(font);
      font.off('touchstart');
    }
  }

  private fulfil(answer: unknown): void {
    const { wish } = this;
    this.wish = null;
    wish?.fulfil(answer);
  }

  // ---- fingers

  private isWanted = (font: Node) => this.wish?.fonts.includes(font.name) ?? false;

  onTouchFontStart(font: Node, { id }: TouchEvent): void {
    // A thumb that only rests there gives way.
    if (stage.touch.rests(this.fingers.get(font) ?? null)) this.lose(font);
    if (this.hadEnd || this.fingers.has(font)) return;
    if (!this.placed.has(font) && !this.flying.has(font)) tweens.giveWay(font);
    font.zIndex = 1;
    this.fingers.set(font, id);
  }

  onTouchFontMove(font: Node, event: TouchEvent): void {
    event.stopPropagation();
    const own = event.of(this.fingers.get(font) ?? null);
    if (!own || this.flying.has(font)) return;
    const { wish } = this;
    if (wish?.moves && this.isWanted(font)) {
      const answer = wish.moves(font, own);
      if (answer === undefined) return;
      this.release(font);
      this.fulfil(answer);
    } else if (!this.placed.has(font)) {
      font.x += own.delta.x;
      font.y += own.delta.y;
    }
  }

  onTouchFontEnd(font: Node, event: TouchEvent): void {
    event.stopPropagation();
    if (this.fingers.get(font) !== event.id) return;
    this.letGo(font);
    if (this.flying.has(font)) return;
    if (this.accepts(font)) return;
    void this.goHome(font);
    const quip = this.early[font.name];
    if (quip && !this.isWanted(font) && !this.placed.has(font)) this.playSound(quip);
  }

  /** The touch was taken away: it goes home without a word. */
  private lose(font: Node): void {
    this.letGo(font);
    if (this.flying.has(font)) return;
    if (this.isWanted(font)) this.wish?.gone?.();
    void this.goHome(font);
  }

  /** Whether the poem takes it where it lies. */
  protected accepts(font: Node): boolean {
    const answer = this.isWanted(font) ? this.wish?.drops?.(font) : undefined;
    if (answer !== undefined) this.fulfil(answer);
    return answer !== undefined;
  }

  private letGo(font: Node): void {
    this.fingers.delete(font);
    font.zIndex = 0;
  }

  private async goHome(font: Node): Promise<void> {
    const home = this.homes.get(font) ?? font.position;
    if (distance(home, font.position) < 1) wiggle(font, 8);
    else if (this.placed.has(font)) font.position = home;
    else await this.move(font, 0.2, home);
  }

  // ---- words and pictures

  /** These characters of the poem have come true. */
  protected ink(words: string): void {
    for (const character of words) {
      void this.move(`poem/${character}`, 0.8, { opacity: 255 });
    }
  }

  protected async appear(name: Actor, seconds = 0.3): Promise<void> {
    this.child(name).opacity = 0;
    this.show(name);
    await this.move(name, seconds, { opacity: 255 });
  }
  protected async fade(name: Actor, seconds = 0.3): Promise<void> {
    await this.move(name, seconds, { opacity: 0 });
    this.hide(name);
  }

  /** A line; it cuts off the one before. Noises go through `sound`. */
  playSound(clip: string): void {
    const { soundMgr } = managers();
    void this.line?.then((id) => soundMgr.stopSound(id));
    this.line = soundMgr.playSound(this.pathOf(clip));
  }
}
