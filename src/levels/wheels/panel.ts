// A panel of a strip: a window on a place with people in it, and a bubble.
import { people } from '../../../art/pictures/people/cast';
import { anybody, figure } from '../../kit/figures';
import { coloured, feeling, holding, left, showing } from '../../kit/motions';
import { Mask, Pen } from '../../stage/looks';
import { at, layer, type NodeData, node, size, type Trait, turn, use } from '../../stage/scene';
import { widthOf } from '../../stage/text';
import { pen, picture, plate, text } from '../../stage/words';
import type { Cast } from './cast';
import { does } from './does';
import type { Panel } from './types';

export const panelSize = { width: 350, height: 260 };
const { width, height } = panelSize;
/**
 * A panel's 0 is its middle, so the ground lies at -130 + 16 = -114.
 */
const ground = -height / 2 + 16;
const line = '#3b2a22';
const white = { light: '#ffffff', dark: '#ffffff', rim: line, edge: line };

/** People are as high as told, all others as wide. */
const usual = { person: 176, other: 110 };

function clipOf({ does: deed = 'idle', left: isLeft, mood, holds, look, colour }: Cast) {
  let clip = does[deed]();
  if (mood) clip = feeling(mood, clip);
  if (holds) clip = holding(holds, clip);
  if (look) clip = showing(look, clip);
  if (colour) clip = coloured(colour, clip);
  // `loop` comes after the spread and so wins over what the deed says: everybody in a panel goes
  // on moving.
  return { does: { ...(isLeft ? left(clip) : clip), loop: true } };
}

/**
 * The place in the list keeps the names apart, and Looker finds whom to wiggle by their
 * beginnings, "one" and "thing".
 */
function standing(one: Cast, i: number): NodeData {
  const { who, does: deed, x, y = 0, size: own, turn: angle = 0 } = one;
  const place = at(x, ground + y);
  if (!deed) {
    const stand: Trait = (made) => {
      // A picture is placed by its middle. Half its height, known only once it is made, lifts it
      // to stand on the ground.
      made.y += made.height / 2;
    };
    return node(`thing${i}`, place, turn(angle), picture(who, own ?? usual.other), stand);
  }
  // For somebody in `people` this is a height, for all others a width.
  const wanted = own ?? (who in people ? usual.person : usual.other);
  return node(`one${i}`, place, turn(angle), figure(anybody(who, clipOf(one)), 'does', wanted));
}

/** Points from the lower edge of a bubble to its speaker. */
const tail =
  (from: number, to: number): Trait =>
  (made, making) => {
    pen({ fillColour: '#ffffff', strokeColour: line, lineWidth: 4 })(made, making);
    const one = made.get(Pen) as Pen;
    // The white starts 3 higher than the outline, to cover the bubble's rim where the tail joins
    // it. The outline has no line across the top, or it would cut the tail off.
    const draw = (top: number) => {
      one.moveTo(from - 14, top);
      one.lineTo(to, -24);
      one.lineTo(from + 14, top);
    };
    draw(3);
    one.fill();
    draw(0);
    one.stroke();
  };

/** A bubble along the upper edge of a panel; its words are the child "words". */
export function bubble(x: number, words: string, lines = 1, letters = 31): NodeData {
  const wide = Math.min(width - 20, Math.max(120, widthOf(words, letters, 'title') + 48));
  // Two lines take the full 330. A single one is as wide as its words with 48 to spare, but stays
  // between 120 and 330.
  const [w, h] = [lines > 1 ? width - 20 : wide, lines * letters * 1.16 + 18];
  // Keeps 10 free at both sides of the panel. A bubble of 120 for a speaker at 150 stops at 105;
  // one of 330 can only lie at 0.
  const middle = Math.max(w / 2 + 10 - width / 2, Math.min(width / 2 - 10 - w / 2, x));
  // The tail starts as near the speaker as it can, 34 or more from the bubble's ends. In that
  // example 150 - 105 = 45 is cut to 60 - 34 = 26, and the tip leans 12 further towards the
  // speaker.
  const foot = Math.max(34 - w / 2, Math.min(w / 2 - 34, x - middle));
  return node(
    'bubble',
    layer(2),
    at(middle, height / 2 - 12 - h / 2),
    plate(w, h, white, { radius: 24, depth: 0, shadow: false }),
    node('tail', at(0, -h / 2 + 1), tail(foot, foot + (x > middle ? 12 : -12))),
    node(
      'words',
      text(words, letters, { ink: line, width: w - 20, height: h - 8, lineHeight: 1.16 }),
    ),
  );
}

/** What is seen through the window; it fills its node. */
export function scene(name: string, panel: Panel, ...more: Parameters<typeof node>[1][]): NodeData {
  const { place, zoom = 1, up = 0, who, says, later } = panel;
  // Spreading counts characters, not units; the eleventh brings a second line.
  const lines = says && [...says[1]].length > 10 ? 2 : 1;
  // Order is depth: the place lies behind, then people as listed, then the bubble. The mask cuts
  // off what sticks out, as the place does with its 520 against 350.
  return node(
    name,
    size(width, height),
    use(Mask),
    node('place', at(0, up), picture(`${later ? 'later:' : ''}backdrop-${place}`, 520 * zoom)),
    ...who.map(standing),
    ...(says ? [bubble(says[0], says[1], lines)] : []),
    ...more,
  );
}

/** The window's dark frame on white paper. */
export const frame = (name: string, x: number, y: number, ...inside: NodeData[]): NodeData =>
  node(
    name,
    at(x, y),
    plate(width + 12, height + 12, white, { radius: 6, depth: 0 }),
    node('window', size(width, height), use(Mask), ...inside),
  );
