// Spoken lines to read: a bubble over whoever speaks, or a caption at the lower edge. A level says
// only whose voice a figure has: node('Gou', figure(…), speaks('dog')).
import { comSpSkeleton } from '../engines/components/comSpSkeleton';
import { audio, type Sound } from '../stage/audio';
import { Button } from '../stage/button';
import { Component } from '../stage/component';
import { EditBox } from '../stage/edit-box';
import {
  boxContains,
  boxOf,
  clamp,
  corners,
  middleOf,
  type Point,
  type Rect,
} from '../stage/geometry';
import { Label, Look, Pen, Plate, Sprite } from '../stage/looks';
import { Node } from '../stage/node';
import { type Trait, use } from '../stage/scene';
import { stage } from '../stage/stage';
import { tween, tweens } from '../stage/tween';
import { headIn } from './actor';
import {
  type Bounds,
  findSpot,
  into,
  type Obstacle,
  type Spot,
  tailHeight,
  tailInset,
} from './captions-room';
import type { SizedFigure } from './puppet';
import type { Voice } from './sounds';

export class Speaks extends Component {
  voice = '';
}

/** Lines in this voice come from here. */
export const speaks = (voice: Voice): Trait => use(Speaks, { voice });

const widest = 460;
/** Seconds that even the shortest line can be read. */
const readable = 2.6;
/** Who goes while speaking leaves the words behind for this long after their beginning. */
const parting = 1.1;
const margin = 16;
/** The bars of the page keep this much room above and below. */
export const bars = { top: 204, bottom: 124 };
/** Seconds between two looks around for a better place. */
const patience = 0.15;
/** Who breathes or nods does not move the words. */
const slack = 10;

interface Bubble {
  node: Node;
  tail: Node;
  speaker: Node | null;
  /** Where the speaker was last. */
  mouth: Rect | null;
  /** Where the head is, seen from the speaker's own place; after a jump it stays up for a while. */
  head: Rect | null;
  /** When the head was last that high. */
  topAt: number;
  spot: Spot | null;
  spotAt: number;
  /** Places of signs that it keeps clear of. */
  signs: Set<Node>;
  /** How often it has gone to another spot. */
  moves: number;
  /** The way still to go to a new spot. */
  slide: Point;
  until: number;
  /** Whoever was in sight takes the words along when they leave the screen. */
  sight: 'never' | 'now' | 'left';
}

export const overlap = (a: Rect, b: Rect) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

/** A figure may fill only a part of its node. */
function drawnBox(node: Node): Rect {
  const { x, y, width, height } = node.seenBox;
  const drawn = node.children.filter((child) => child.made).map((child) => child.worldBox);
  if (drawn.length === 0) return node.seenBox;
  const all = boxOf(drawn.flatMap(corners));
  const low = { x: Math.max(x, all.x), y: Math.max(y, all.y) };
  const high = {
    x: Math.min(x + width, all.x + all.width),
    y: Math.min(y + height, all.y + all.height),
  };
  return high.x > low.x && high.y > low.y ? boxOf([low, high]) : node.seenBox;
}

/** Of a head with its hair and hat, what must be seen. */
const inner = ({ x, y, width, height }: Rect): Rect => ({
  x: x + width * 0.12,
  y: y + height * 0.04,
  width: width * 0.76,
  height: height * 0.8,
});

/** What a figure shows lies in the middle of its box. */
const core = ({ x, y, width, height }: Rect): Rect => ({
  x: x + width / 4,
  y: y + height / 4,
  width: width / 2,
  height: height / 2,
});

/** Where a heart or a drop of sweat hangs beside a head, if the figure has ever shown one. */
function signPlaceOf(node: Node): Node | null {
  // Some figures stand on a ground of their own.
  const figures = node.children.flatMap((one) => (one.made ? [one, ...one.children] : []));
  return figures.map((one) => one.find('signs/mark')).find(Boolean) ?? null;
}

const isHeart = (place: Node): boolean => place.find('sign')?.get(Sprite)?.picture === 'red-heart';

/** A sign with the room in which it rises. */
function signIn(place: Node): Obstacle {
  const room = { x: -20, y: -25, width: 40, height: 70 };
  const box = boxOf(corners(room).map((corner) => place.toWorld(corner)));
  return { box, weight: 3, isWhole: true, isOwn: true, isPassing: !isHeart(place) };
}

/** Where the face of somebody is who has a voice, but no figure. */
const upper = ({ x, y, width, height }: Rect): Rect => {
  const high = Math.min(height, width);
  return { x, y: y + height - high, width, height: high };
};

/** Puts the tail on the side where the speaker is; `to` is the middle of the head. */
function pointTo(tail: Node, { width, height }: Node, to: Point, head: Rect): void {
  const isAside = Math.abs(to.y) < height / 2 + head.height / 2 && Math.abs(to.x) > width / 2;
  const reach = isAside ? height / 2 - 24 : width / 2 - tailInset;
  const along = clamp(isAside ? to.y : to.x, -Math.max(0, reach), Math.max(0, reach));
  const end = Math.sign(isAside ? to.x : to.y) * ((isAside ? width : height) / 2);
  tail.position = isAside ? { x: end, y: along } : { x: along, y: end };
  const straight = isAside ? (end < 0 ? -90 : 90) : end < 0 ? 0 : 180;
  const wanted = (Math.atan2(to.x - tail.x, -(to.y - tail.y)) * 180) / Math.PI;
  const turn = ((wanted - straight + 540) % 360) - 180;
  tail.angle = straight + clamp(turn, -35, 35);
}

/** Things up to here are things; larger ones are places. */
const largest = 400;
const isSmall = ({ width, height }: Rect): boolean => width <= largest && height <= largest;
/** A place with all its people and things, as those to search. */
const isWholePicture = ({ width, height }: Rect): boolean => Math.min(width, height) > 600;

/** In a hand or flying to its place: it is soon elsewhere, and nobody can read words that give way. */
const isUnderWay = (piece: Node): boolean =>
  tweens.of(piece).length > 0 || stage.touch.touches.some(({ target }) => target === piece);

/** Characters, also those with a face, are read whole; and what is carried about is needed next. */
function isPiece(node: Node): boolean {
  const player = node.get(comSpSkeleton);
  const isCharacter = player?.head && (player.figure as SizedFigure).stands === false;
  const isCarried = node.listeners.has('touchmove') && !node.get(Button) && !isUnderWay(node);
  // What only takes the finger hides nothing when it is covered.
  return isSmall(node) && Boolean(isCharacter || (isCarried && node.allBelow(Look).length > 0));
}

/** Why a bubble should not lie on a node, without what is in it. */
function obstacleIn(node: Node, isCrowded: boolean): Obstacle | null {
  const figure = node.get(comSpSkeleton);
  const sprite = node.get(Sprite);
  const face = figure?.head ?? (sprite && headIn(node, sprite.picture));
  if (face) return { box: inner(face), weight: isCrowded ? 10 : 6, isWhole: true };
  // Many a picture to search has a small drawn face of its own.
  if (node.get(Speaks)) {
    return { box: upper(node.seenBox), weight: isCrowded ? 5 : 3, isWhole: true };
  }
  if (!isSmall(node)) return null;
  // The name of what was found can be read only for a while.
  if (isCrowded && node.get(Plate)) {
    return { box: node.ownBox, weight: 6, isWhole: true, isOwn: true };
  }
  if (figure) return { box: core(node.ownBox), weight: 2.5 };
  const weight = weightOf(node);
  if (weight === 0) return null;
  // What flies may have its picture in a node of its own.
  const isPassing = [node, node.parent].some((one) => one && isUnderWay(one));
  return { box: node.ownBox, isThing: true, isPassing, weight };
}

/** Of a thing: what can be read, what can be touched, and what is only seen. */
function weightOf(node: Node): number {
  if (node.get(Label)) return 1.5;
  const isFelt = node.listeners.has('touchstart');
  if (isFelt && [node, ...node.children].some((one) => one.get(Look))) return 2;
  return node.get(Sprite) ? 1 : 0;
}

export class Captions extends Component {
  /** More room above, for a bar of the level's own. */
  keepsFree = 0;
  private readonly bubbles = new Map<Sound, Bubble>();
  /** What is still to be heard when its bubble has gone with who spoke. */
  private readonly done = new Set<Sound>();
  private readonly fading = new Map<string | undefined, Node>();
  /** Fingers of the last frame. */
  private fingers: number[] = [];
  /** Seconds of play: what stands still while a video covers the game can be read afterwards. */
  private time = 0;

  /** Who was interrupted need not be read to the end. */
  hush(): void {
    for (const bubble of this.bubbles.values()) bubble.until = 0;
  }

  /** What is being said is heard on, but no longer read: all of it, or what comes from within a node. */
  takeAll(from?: Node): void {
    const leaving = from?.allBelow(Speaks).map(({ node }) => node);
    for (const bubble of this.bubbles.values()) {
      if (!leaving || leaving.some((node) => node === bubble.speaker)) this.takeAway(bubble);
    }
  }

  override lateUpdate(dt: number): void {
    this.time += dt;
    const fresh = this.freshFingers();
    // What stands on the scene already has an empty caption.
    const lines = audio.speaking.filter(({ caption }) => caption !== '');
    for (const line of this.done) if (!lines.includes(line)) this.done.delete(line);
    if (lines.length === 0 && this.bubbles.size === 0) return;
    for (const [line, { node, speaker, until }] of this.bubbles) {
      const isAlone = speaker?.live === false && !this.speakerOf(line.voice);
      if (lines.includes(line) && !(isAlone && this.time > until - readable + parting)) continue;
      const saysMore = lines.some(({ voice }) => voice === line.voice);
      if (!saysMore && this.time <= until && speaker?.live !== false) continue;
      this.bubbles.delete(line);
      if (lines.includes(line)) this.done.add(line);
      this.fading.set(line.voice, node);
      tween(node)
        .to(0.12, { opacity: 0 })
        .call(() => node.destroy())
        .start();
    }
    for (const line of lines) {
      if (!this.bubbles.has(line) && !this.done.has(line)) this.bubbles.set(line, this.open(line));
    }
    const taken: Rect[] = [];
    for (const [{ voice }, bubble] of this.bubbles) {
      // Whoever has turned into something else speaks on from there.
      if (bubble.speaker?.live === false) {
        const heir = this.speakerOf(voice);
        if (heir) bubble.head = null;
        bubble.speaker = heir ?? bubble.speaker;
      }
      if (fresh.some((point) => boxContains(bubble.node.ownBox, point))) this.takeAway(bubble);
      if (!this.hasLeft(bubble)) taken.push(this.place(bubble, taken));
    }
  }

  /** Where fingers have just come down: whoever reaches for what lies behind a bubble has read it. */
  private freshFingers(): Point[] {
    const { touches } = stage.touch;
    const fresh = touches.filter(({ id }) => !this.fingers.includes(id));
    this.fingers = touches.map(({ id }) => id);
    return fresh.map(({ startLocation }) => startLocation);
  }

  private takeAway(bubble: Bubble): void {
    bubble.sight = 'left';
    tween(bubble.node).to(0.12, { opacity: 0 }).start();
  }

  private open({ text = '', caption = text, voice }: Sound): Bubble {
    // Nobody says two things at once.
    this.fading.get(voice)?.destroy();
    const node = this.node.addChild(new Node('Caption'));
    const tail = node.addChild(new Node('tail'));
    const pen = tail.add(Pen, { fillColour: '#ffffff' });
    pen.moveTo(-17, 12);
    pen.lineTo(17, 12);
    pen.lineTo(0, -tailHeight);
    pen.fill();
    const words = new Node('words');
    const label = words.add(Label, { size: 34, text: caption });
    if (words.width > widest) label.width = widest;
    label.fit();
    const paint = { light: '#ffffff', dark: '#ffffff', rim: '#ffffff', edge: '#ffffff' };
    node.width = words.width + 56;
    node.height = words.height + 28;
    const radius = Math.min(36, node.height / 2);
    node.add(Plate, { paint, radius, depth: 0 });
    node.addChild(words);
    node.scale = 0.5;
    tween(node).to(0.16, { scale: 1 }, 'backOut').start();
    const speaker = this.speakerOf(voice);
    return {
      node,
      tail,
      speaker,
      mouth: null,
      head: null,
      topAt: 0,
      spot: null,
      spotAt: 0,
      signs: new Set(),
      moves: 0,
      slide: { x: 0, y: 0 },
      until: this.time + readable,
      sight: 'never',
    };
  }

  private hasLeft(bubble: Bubble): boolean {
    const { speaker, sight } = bubble;
    if (sight === 'left' || !speaker?.live) return sight === 'left';
    const isSeen = overlap(speaker.seenBox, { x: 0, y: 0, ...stage.visible });
    if (isSeen) bubble.sight = 'now';
    if (isSeen || sight === 'never') return false;
    this.takeAway(bubble);
    return true;
  }

  private speakerOf(voice: string | undefined): Node | null {
    const mouths = this.node.parent?.allBelow(Speaks) ?? [];
    return mouths.find((one) => one.node.live && one.voice === voice)?.node ?? null;
  }

  /** Where the speaker's head is, without what it does in passing. */
  private headOf(bubble: Bubble, speaker: Node): Rect {
    const place = speaker.worldPosition;
    const head = speaker.get(comSpSkeleton)?.head;
    const box = head && head.width > 1 ? head : drawnBox(speaker);
    const now = { ...box, x: box.x - place.x, y: box.y - place.y };
    const old = bubble.head ?? now;
    const follow = (key: 'x' | 'y' | 'width', by = slack) =>
      clamp(old[key], now[key] - by, now[key] + by);
    let top = old.y + old.height;
    const high = now.y + now.height;
    if (high > top - slack) bubble.topAt = this.time;
    top = this.time > bubble.topAt + 0.7 ? Math.max(high, top - 4) : Math.max(high, top);
    // Who eats or laughs sways by half a head.
    const x = follow('x', Math.max(slack, now.width / 4));
    bubble.head = { x, y: follow('y'), width: follow('width'), height: 0 };
    bubble.head.height = top - bubble.head.y;
    return { ...bubble.head, x: x + place.x, y: bubble.head.y + place.y };
  }

  /**
   * Words come clear of all signs, and stay so: they would move when a drop of sweat is gone. Of those
   * that appear later only a heart sends them away.
   */
  private sparesSign({ signs, spot }: Bubble, place: Node): boolean {
    if (place.find('sign')?.active && (!spot || isHeart(place))) signs.add(place);
    return signs.has(place);
  }

  /** What somebody is a part of, unless that is the level. */
  private groupOf(speaker: Node | null): Node | null {
    return speaker && speaker.parent !== this.node.parent ? speaker.parent : null;
  }

  /** Faces, what can be touched, what can be read, and what somebody else says. */
  private obstacles(bubble: Bubble, head: Rect, taken: Rect[], isCrowded: boolean): Obstacle[] {
    const { speaker } = bubble;
    const found: Obstacle[] = taken.map((box) => ({ box, weight: 9, isWhole: true }));
    found.push({ box: head, weight: 8, isWhole: true, isOwn: true });
    const item = isCrowded ? null : this.groupOf(speaker);
    const visit = (node: Node) => {
      if (!node.active || node.opacity < 60 || node === this.node || node.name === 'shadow') return;
      const obstacle =
        node === speaker
          ? { box: node.seenBox, weight: 2.5, isOwn: true }
          : obstacleIn(node, isCrowded);
      // What hangs beside the speaker tells something too: a thought.
      const isThought = item && node.parent === item && node !== speaker;
      if (obstacle) found.push(isThought ? { ...obstacle, weight: 3, isWhole: true } : obstacle);
      // Many a piece has who speaks as a part of it.
      if (!isCrowded && node !== speaker && node !== item && isPiece(node)) {
        found.push({ box: node.seenBox, weight: 2, isWhole: true, isOwn: true });
      }
      const place = signPlaceOf(node);
      if (place && this.sparesSign(bubble, place)) found.push(signIn(place));
      for (const child of node.children) if (!child.made) visit(child);
    };
    if (this.node.parent) visit(this.node.parent);
    return found;
  }

  /** Near the head, inside the screen, and clear of faces and of other bubbles. */
  private place(bubble: Bubble, taken: Rect[]): Rect {
    const { node, tail, speaker } = bubble;
    const { width, height } = node;
    const size = { width, height };
    // The last words of who is gone stay where they were said.
    if (speaker?.live) bubble.mouth = this.headOf(bubble, speaker);
    const { visible, safe } = stage;
    const highest = visible.height - safe.top - bars.top - this.keepsFree - height / 2;
    // A keyboard covers whoever speaks, and the words stand on it.
    const floor = Math.max(safe.bottom + bars.bottom, EditBox.covered + margin);
    const bounds: Bounds = {
      left: margin + width / 2,
      right: visible.width - margin - width / 2,
      lowest: Math.min(highest, floor + height / 2),
      highest,
    };
    const head = bubble.mouth ?? { x: visible.width / 2, y: 0, width: 0, height: 0 };
    if (!bubble.spot || (speaker?.live && this.time > bubble.spotAt + patience)) {
      const group = this.groupOf(speaker);
      const isCrowded = group !== null && isWholePicture(group.worldBox);
      const around = this.obstacles(bubble, head, taken, isCrowded);
      const spot = findSpot(head, size, bounds, around, { ...bubble, isCrowded });
      if (bubble.spot && spot !== bubble.spot) {
        bubble.moves++;
        const [from, to] = [bubble.spot, spot].map((one) => into(one.at(head, size), bounds));
        bubble.slide = { x: bubble.slide.x + from.x - to.x, y: bubble.slide.y + from.y - to.y };
      }
      bubble.spot = spot;
      bubble.spotAt = this.time;
    }
    const { slide } = bubble;
    bubble.slide = { x: slide.x * 0.8, y: slide.y * 0.8 };
    const goal = into(bubble.spot.at(head, size), bounds);
    const x = goal.x + slide.x;
    let y = goal.y + slide.y;
    const box = () => ({ x: x - width / 2, y: y - height / 2, width, height });
    for (const other of taken) {
      if (!overlap(box(), other)) continue;
      const over = other.y + other.height + height / 2 + margin / 2;
      y = over <= highest ? over : other.y - height / 2 - margin / 2;
    }
    node.worldPosition = { x, y };
    // In a picture that is zoomed, who speaks may be out of sight.
    const middle = middleOf(head);
    const isSeen =
      boxContains({ x: 0, y: 0, ...visible }, middle) && head.y + head.height + tailHeight >= floor;
    tail.active = isSeen && (speaker?.live ?? false);
    pointTo(tail, node, { x: middle.x - x, y: middle.y - y }, head);
    return box();
  }
}

/** Above everything that the level shows. */
export function showCaptions(level: Node): void {
  const node = level.addChild(new Node('Captions'));
  node.zIndex = 1000;
  node.add(Captions);
}
