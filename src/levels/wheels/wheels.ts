// The wheels under a strip.
import { Mask } from '../../stage/looks';
import { at, type NodeData, node, ref, size, use } from '../../stage/scene';
import { picture, plate, text } from '../../stage/words';
import { SlideType, UIScrollSelect } from './UIScrollSelect';

export interface Place {
  middle: number;
  height: number;
  page: Page;
}
/**
 * The pitch is the height of one word: the marked line and the scrolling step both use it, so they
 * stay in line. The room is the outer width of the frame.
 */
const row = { pitch: 70, room: 722, gap: 10 };
/** The frame stands out from the page behind it. */
const bodies = {
  yellow: { light: '#ff9a5a', dark: '#f0713a', rim: '#a8421a', edge: '#ffd0a8' },
  blue: { light: '#ffd35c', dark: '#f5b02e', rim: '#a86a10', edge: '#fff0b8' },
  orange: { light: '#5fc7c0', dark: '#2f9c98', rim: '#17605f', edge: '#c4f0ea' },
  pink: { light: '#a583ea', dark: '#7d57cc', rim: '#4a2a90', edge: '#ddccff' },
};
export type Page = keyof typeof bodies;
const inWindow = { light: '#ffe79a', dark: '#ffdb72', rim: '#f0b93a', edge: '#f5c95a' };

/** Wheels are as wide as their words need, and fill the row together. */
function columns(wheels: string[][]): { letters: number; widths: number[] } {
  // Spreading a word counts whole characters, even those that take two units in a string.
  const longest = wheels.map((words) => Math.max(...words.map((word) => [...word].length)));
  // The 28 are the 14 left free at each end, where wheelRow starts its first wheel.
  const room = row.room - 28 - row.gap * (wheels.length - 1);
  const all = longest.reduce((sum, length) => sum + length, 0);
  // Single characters are names, and larger.
  const most = all > wheels.length ? 42 : 58;
  // At least 26 beside the letters is kept for each wheel. Three wheels with longest words of 1, 2
  // and 4 leave room for 674, so 42 is the limit; with 15 letters in all they shrink to about
  // 39.7.
  const letters = Math.min(most, (room - 26 * wheels.length) / all);
  // What the letters leave is shared equally, so the widths always add up to the room. In the
  // example each wheel gets about 126.7 more, which makes 168.7, 210.7 and 294.7.
  const rest = (room - all * letters) / wheels.length;
  return { letters, widths: longest.map((length) => length * letters + rest) };
}

const wheel = (
  i: number,
  x: number,
  width: number,
  words: string[],
  letters: number,
  { middle, height, page }: Place,
): NodeData => {
  const { rim } = bodies[page];
  const paper = { light: '#fffdf6', dark: '#fffdf6', rim, edge: rim };
  // The scroller finds its content by a path from "wheels" down, so these names and the one in
  // wheelRow must change together.
  return node(
    `wheel${i + 1}`,
    at(x, middle),
    plate(width, height, paper, { radius: 18, depth: 0, shadow: false }),
    node(
      'line',
      plate(width - 6, row.pitch - 2, inWindow, { radius: 10, depth: 0, shadow: false }),
    ),
    node(
      'window',
      size(width, height - 8),
      use(Mask),
      node(
        'content',
        size(width, height),
        ...words.map((word) => node('word', text(word, letters, { ink: '#4a2a18' }))),
      ),
    ),
    node('shade', picture('wheel-shade', width), (made) => {
      // The picture is made to the width, so its height is known only now and is stretched to the
      // wheel.
      made.scaleY = (height - 6) / made.height;
    }),
    use(UIScrollSelect, {
      content: ref(`wheels/wheel${i + 1}/window/content`),
      slideType: SlideType.纵向,
      deltaY: row.pitch,
      minScale: 0.45,
    }),
  );
};

/** Wheels beside each other in one frame; each is called "wheel1" and so on. */
export function wheelRow(wheels: string[][], place: Place): NodeData {
  const { middle, height } = place;
  const { letters, widths } = columns(wheels);
  let edge = -row.room / 2 + 14;
  return node(
    'wheels',
    node(
      'body',
      at(0, middle),
      plate(row.room, height + 26, bodies[place.page], { radius: 30, depth: 8 }),
    ),
    ...wheels.map((words, i) => {
      // Nodes are placed by their middles, while the edge moves on from wheel to wheel, so the
      // order counts. With the widths above the middles are about -262.7, -63 and 199.7, and the
      // last wheel ends at 347, as far out as the first begins.
      const x = edge + widths[i] / 2;
      edge += widths[i] + row.gap;
      return wheel(i, x, widths[i], words, letters, place);
    }),
  );
}
