// Spoken lines to read: a bubble over whoever speaks, or a caption at the lower edge. A level says
// only whose voice a figure has: node('Gou', figure(…), speaks('dog')).
import { audio, type Sound } from '../stage/audio';
import { Component } from '../stage/component';
import { EditBox } from '../stage/edit-box';
import { boxContains, clamp, type Point, type Rect } from '../stage/geometry';
import { Label, Pen, Plate } from '../stage/looks';
import { Node } from '../stage/node';
import { type Trait, use } from '../stage/scene';
import { stage } from '../stage/stage';
import { tween } from '../stage/tween';
import type { Voice } from './sounds';

export class Speaks extends Component {
  voice = '';
}

/** Lines in this voice come from here. */
export const speaks = (voice: Voice): Trait => use(Speaks, { voice });

const widest = 460;
/** Seconds that even the shortest line can be read. */
const readable = 2.6;
const margin = 16;
/** The bars of the page keep this much room above and below. */
export const bars = { top: 204, bottom: 124 };
const tailHeight = 26;

interface Bubble {
  node: Node;
  tail: Node;
  speaker: Node | null;
  /** Where the speaker was last. */
  mouth: Rect | null;
  until: number;
  /** Whoever was in sight takes the words along when they leave the screen. */
  sight: 'never' | 'now' | 'left';
}

const overlap = (a: Rect, b: Rect) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

export class Captions extends Component {
  /** More room above, for a bar of the level's own. */
  keepsFree = 0;
  private readonly bubbles = new Map<Sound, Bubble>();
  private readonly fading = new Map<string | undefined, Node>();
  /** Fingers of the last frame. */
  private fingers: number[] = [];
  /** Seconds of play: what stands still while a video covers the game can be read afterwards. */
  private time = 0;

  /** Who was interrupted need not be read to the end. */
  hush(): void {
    for (const bubble of this.bubbles.values()) bubble.until = 0;
  }

  override lateUpdate(dt: number): void {
    this.time += dt;
    const fresh = this.freshFingers();
    // What stands on the scene already has an empty caption.
    const lines = audio.speaking.filter(({ caption }) => caption !== '');
    if (lines.length === 0 && this.bubbles.size === 0) return;
    for (const [line, { node, speaker, until }] of this.bubbles) {
      if (lines.includes(line)) continue;
      const saysMore = lines.some(({ voice }) => voice === line.voice);
      if (!saysMore && this.time <= until && speaker?.live !== false) continue;
      this.bubbles.delete(line);
      this.fading.set(line.voice, node);
      tween(node)
        .to(0.12, { opacity: 0 })
        .call(() => node.destroy())
        .start();
    }
    for (const line of lines) {
      if (!this.bubbles.has(line)) this.bubbles.set(line, this.open(line));
    }
    const taken: Rect[] = [];
    for (const [{ voice }, bubble] of this.bubbles) {
      // Whoever has turned into something else speaks on from there.
      if (bubble.speaker?.live === false) bubble.speaker = this.speakerOf(voice);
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
    pen.moveTo(-17, 4);
    pen.lineTo(17, 4);
    pen.lineTo(-3, -tailHeight);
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
    return { node, tail, speaker, mouth: null, until: this.time + readable, sight: 'never' };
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

  /** Over the head, inside the screen, and above bubbles that are already there. */
  private place(bubble: Bubble, taken: Rect[]): Rect {
    const { node, tail, speaker } = bubble;
    const { width, height } = node;
    // The last words of who is gone stay where they were said.
    if (speaker?.live) bubble.mouth = speaker.seenBox;
    const { visible, safe } = stage;
    const highest = visible.height - safe.top - bars.top - this.keepsFree - height / 2;
    // A keyboard covers whoever speaks, and the words stand on it.
    const floor = Math.max(safe.bottom + bars.bottom, EditBox.covered + margin);
    const lowest = Math.min(highest, floor + height / 2);
    const head = bubble.mouth ?? { x: visible.width / 2, y: 0, width: 0, height: 0 };
    const middle = head.x + head.width / 2;
    const above = head.y + head.height + tailHeight + height / 2;
    const [left, right] = [margin + width / 2, visible.width - margin - width / 2];
    let x = clamp(middle, left, right);
    let y = clamp(above, lowest, highest);
    if (above - y > tailHeight) {
      // No room above the head: beside it, where there is some.
      const far = head.width / 2 + width / 2;
      x = [middle + far, middle - far].find((one) => one >= left && one <= right) ?? x;
    }
    const box = () => ({ x: x - width / 2, y: y - height / 2, width, height });
    for (const other of taken) {
      if (!overlap(box(), other)) continue;
      const over = other.y + other.height + height / 2 + margin / 2;
      y = over <= highest ? over : other.y - height / 2 - margin / 2;
    }
    node.worldPosition = { x, y };
    // In a picture that is zoomed, who speaks may be out of sight.
    const isSeen = middle > 0 && middle < visible.width && head.y < y && above >= lowest;
    tail.active = isSeen && (speaker?.live ?? false);
    tail.x = clamp(middle - x, 36 - width / 2, width / 2 - 36);
    tail.y = -height / 2;
    return box();
  }
}

/** Above everything that the level shows. */
export function showCaptions(level: Node): void {
  const node = level.addChild(new Node('Captions'));
  node.zIndex = 1000;
  node.add(Captions);
}
