// The base of scenes in which a character, put in its place, becomes what it means. A level tells its
// poem from top to bottom. Each step waits for the player; whatever else is carried goes back:
//   await this.put('shan', 'painterMountain', 'askMountain');
//   await this.slide({ shan: 'right' }, 'paintMountain', { until: () => … });
import { managers } from '../../engines/gameEngine';
import { wiggle } from '../../kit/wiggle';
import { boxesOverlap, distance, middleOf, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import type { TouchEvent } from '../../stage/touch';
import { tween, tweens } from '../../stage/tween';
import { Patience } from './Patience';
import { type Actor, StoryLevel } from './StoryLevel';

type Names = string | string[];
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
  /** The line that tells what is wanted, and the seconds before it is first said. */
  hint: string;
  after: number;
  /** Where the character belongs, or which way it goes; shown to who asks again. */
  spot?: string;
  way?: (font: Node) => Point;
  /** In place of following the finger. */
  moves?(font: Node, event: TouchEvent): T | undefined;
  drops?(font: Node): T | undefined;
}

interface Slide {
  /** How far it has to go. */
  over?: number;
  /** Or until something is so. */
  until?: (font: Node) => boolean;
  /** The finger moves, the character stays. */
  stays?: boolean;
  /** Seconds before it is first said. */
  after?: number;
  moved?: (font: Node) => void;
}

export abstract class PoemLevel extends StoryLevel {
  /** The characters that the player may touch, by the names of their nodes. */
  protected abstract readonly fonts: string[];
  /** What is said of a character whose time has not come. */
  protected readonly early: Record<string, string> = {};
  /** Units a second in which a character flies to its place. */
  protected readonly moveSpeed: number = 400;
  private wish: (Wish<unknown> & { fulfil(answer: unknown): void }) | null = null;
  private readonly homes = new Map<Node, Point>();
  private readonly fingers = new Map<Node, number>();
  /** They lie in the picture and no longer follow a finger by themselves. */
  private readonly placed = new Set<Node>();
  /** What the poem does with this one no finger may stop. */
  private told: Node | null = null;
  /** Let go while the poem was being told: they wait for their turn where they lie. */
  private readonly waiting = new Set<Node>();
  private line: Promise<number | undefined> | null = null;
  private readonly patience = new Patience(9);
  private asked = 0;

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
    for (const kind of ['touchend', 'touchcancel'] as const) {
      font.on(kind, (event) => this.onTouchFontEnd(font, event), this);
    }
  }

  // ---- what the poem waits for

  protected want<T>(wish: Wish<T>): Promise<T> {
    this.asked = 0;
    this.told = null;
    this.patience.renew(wish.after);
    return new Promise((resolve) => {
      this.wish = { ...wish, fulfil: (answer) => resolve(answer as T) } as typeof this.wish;
      for (const font of [...this.waiting].filter(this.isWanted)) {
        this.waiting.delete(font);
        if (this.accepts(font)) break;
        void this.goHome(font);
      }
    });
  }

  /** One of the characters is let go over one of the places; the nearest one counts. */
  protected bring(fonts: Names, places: Names, hint: string, after = 3.5) {
    const goals = [places].flat();
    return this.want<{ font: Node; place: Node }>({
      fonts: [fonts].flat(),
      hint,
      after,
      spot: goals[0],
      drops: (font) => {
        const away = (goal: Node) => distance(middleOf(font.ownBox), middleOf(goal.ownBox));
        const [place] = goals
          .map((name) => this.child(name))
          .filter((goal) => boxesOverlap(font.ownBox, goal.ownBox))
          .sort((a, b) => away(a) - away(b));
        return place && { font, place };
      },
    });
  }

  /** The same; then it flies to the middle of its place and stays there. */
  protected async put(fonts: Names, places: Names, hint: string, after?: number): Promise<void> {
    const { font, place } = await this.bring(fonts, places, hint, after);
    const goal = font.parent?.fromWorld(place.worldPosition) ?? place.position;
    this.homes.set(font, goal);
    this.placed.add(font);
    await this.move(font, distance(font.position, goal) / this.moveSpeed, goal);
  }

  /** A character that lies in its place is pushed on: which way, by its name. */
  protected slide(to: Record<string, Way>, hint: string, how: Slide = {}): Promise<Node> {
    const { over = 0, until, stays, after = 0.2, moved } = how;
    let gone = 0;
    const wayOf = ({ name }: Node) => ways[to[name]];
    return this.want<Node>({
      fonts: Object.keys(to),
      hint,
      after,
      way: wayOf,
      moves: (font, { delta, location, startLocation }) => {
        const way = wayOf(font);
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

  private fulfil(font: Node, answer: unknown): void {
    const { wish } = this;
    this.wish = null;
    this.told = font;
    this.unmark();
    wish?.fulfil(answer);
  }

  // ---- fingers

  private isWanted = (font: Node) => this.wish?.fonts.includes(font.name) ?? false;

  onTouchFontStart(font: Node, event: TouchEvent): void {
    event.stopPropagation();
    if (this.hadEnd || this.fingers.has(font) || this.told === font) return;
    // On its way into the picture it can't be held.
    if (this.placed.has(font) && !this.isWanted(font)) return;
    this.waiting.delete(font);
    tweens.stop(font);
    font.angle = 0;
    font.zIndex = 1;
    this.fingers.set(font, event.id);
  }

  onTouchFontMove(font: Node, event: TouchEvent): void {
    event.stopPropagation();
    if (this.fingers.get(font) !== event.id) return;
    this.patience.grant(2);
    const { wish } = this;
    if (wish?.moves && this.isWanted(font)) {
      const answer = wish.moves(font, event);
      if (answer === undefined) return;
      this.letGo(font);
      this.fulfil(font, answer);
    } else if (!this.placed.has(font)) {
      font.x += event.delta.x;
      font.y += event.delta.y;
    }
  }

  onTouchFontEnd(font: Node, event: TouchEvent): void {
    event.stopPropagation();
    if (this.fingers.get(font) !== event.id) return;
    this.letGo(font);
    if (!this.wish && !this.hadEnd) {
      this.waiting.add(font);
      return;
    }
    const isWanted = this.isWanted(font);
    if (this.accepts(font)) return;
    void this.goHome(font);
    const quip = this.early[font.name];
    if (isWanted || !quip) this.remind();
    else this.playSound(quip);
  }

  private accepts(font: Node): boolean {
    const answer = this.isWanted(font) ? this.wish?.drops?.(font) : undefined;
    if (answer !== undefined) this.fulfil(font, answer);
    return answer !== undefined;
  }

  private letGo(font: Node): void {
    this.fingers.delete(font);
    font.zIndex = 0;
  }

  private async goHome(font: Node): Promise<void> {
    const home = this.homes.get(font);
    if (home && distance(home, font.position) > 1) await this.move(font, 0.2, home);
    else wiggle(font, 8);
  }

  // ---- words and signs for who is stuck

  override update(dt: number): void {
    super.update(dt);
    if (!this.wish || this.hadEnd || this.fingers.size > 0) return;
    if (this.patience.ends(dt)) this.remind();
  }

  /** Says what is wanted; to who hears it again, it is also shown. */
  protected remind(): void {
    const { wish } = this;
    if (!wish || this.hadEnd) return;
    this.patience.renew();
    this.playSound(wish.hint);
    for (const name of wish.fonts) this.beckon(this.child(name), wish);
    if (++this.asked > 1 && wish.spot) this.mark(wish.spot);
  }

  private beckon(font: Node, { way }: Wish<unknown>): void {
    if (!font.live || tweens.of(font).length > 0) return;
    const to = way?.(font);
    if (!to) {
      if (this.asked > 0) wiggle(font, 8);
      return;
    }
    const { x, y } = font;
    const nudge = tween(font);
    for (const far of [26, 0, 26, 0]) nudge.to(0.22, { x: x + to.x * far, y: y + to.y * far });
    nudge.start();
  }

  /** A soft light where something belongs. */
  private mark(place: string): void {
    const spot = this.child('spot');
    spot.worldPosition = this.child(place).worldPosition;
    spot.active = true;
    tweens.stop(spot);
    spot.opacity = 0;
    tween(spot).to(0.7, { opacity: 255 }).to(0.7, { opacity: 90 }).repeat().start();
  }
  private unmark(): void {
    this.hide('spot');
  }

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
