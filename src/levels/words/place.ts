// The place of a level, who is there, and the buttons that all of them have.
import { people } from '../../../art/pictures/people/cast';
import { speaks } from '../../kit/captions';
import { anybody, figure } from '../../kit/figures';
import { cheer, holding, idle, refuse, showing } from '../../kit/motions';
import { backdrop, shadow } from '../../kit/scenery';
import { button, type Click, click } from '../../stage/button';
import type { Clip } from '../../stage/clip';
import { anchor, at, type NodeData, node, use } from '../../stage/scene';
import { picture, plate, text } from '../../stage/words';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { pill } from '../../XqModuleRes/frame/words';
import { Host } from '../baseScript/host';
import type { WordsData } from './types';

/** Cheers, and is another picture as long as it is off the ground. */
function leaping(as: string): Clip {
  const { parts, ...rest } = cheer();
  // The picture changes for the two middle steps only; the empty names at both ends leave the
  // usual one.
  return { ...rest, parts: { ...parts, icon: { ...parts.icon, picture: ['', as, as, ''] } } };
}

/** Under the title of the page. */
export const top = 462;

/**
 * Puts the backdrop, the host and the things of a level together. The clips are named rest, glad
 * and cross because OrderLevel starts them by these names when a row is right or wrong.
 */
export function placeOf({ place, host, things = [] }: WordsData): NodeData[] {
  const isPerson = host.who in people;
  const { glad = {} } = host;
  // A table gives a name or a name with a scale: 'steaming-bowl' becomes that thing at 1,
  // ['straight-rod', 5] is scaled by 5, and no entry leaves thing undefined.
  const [thing, times = 1] = [host.holds ?? []].flat() as [string?, number?];
  const large = { scaleX: [times], scaleY: [times] };
  const dressed = (clip: Clip, look = host.look) => (look ? showing(look, clip) : clip);
  // The look goes on first and the thing in the hand is added to that clip. The scale belongs to
  // the host, so another thing held when glad is scaled by the same number.
  const holds = (clip: Clip, what = thing): Clip => {
    if (!what) return dressed(clip);
    const { parts, ...rest } = holding(what, dressed(clip));
    return { ...rest, parts: { ...parts, held: { ...parts.held, ...large } } };
  };
  // Another look when glad takes the place of the held thing; otherwise the hand keeps its thing
  // unless glad names a new one.
  const isGlad = glad.as ? dressed(cheer(), glad.as) : holds(cheer(), glad.holds ?? thing);
  const clips = {
    rest: holds(idle()),
    glad: glad.leapsAs ? leaping(glad.leapsAs) : isGlad,
    cross: holds(refuse()),
  };
  // Values for a table that gives none. The shadow follows the size: 300 * 0.45 = 135 for a
  // person, 220 * 0.8 = 176 for others.
  const { size = isPerson ? 300 : 220, x = 0, y = -250 } = host;
  return [
    node('backdrop', backdrop(place)),
    node(
      'host',
      at(x, y),
      figure(anybody(host.who, clips), 'rest', size),
      speaks(host.voice),
      shadow(size * (isPerson ? 0.45 : 0.8)),
      use(Host, { asks: { sound: 'sound/asks' } }),
      button(click(Host, 'poke')),
    ),
    ...things.map(([name, x, y, width, speaker], i) =>
      node(
        `thing${i + 1}`,
        at(x, y),
        anchor(0.5, 0),
        picture(name, width),
        ...(speaker ? [speaks(speaker)] : []),
      ),
    ),
  ];
}

/** How far somebody has come; hangs on the lower edge of a board. */
export const counter = (x: number): NodeData =>
  node(
    'userWordLabel',
    at(x, -82),
    plate(140, 50, paints.cream, { radius: 25, depth: 4 }),
    node('words', text('', 32, { ink })),
  );

/**
 * The width grows by 38 for each character but is at least 150: two characters would need 136 and
 * get 150, three get 174.
 */
export const tool = (
  name: string,
  words: string,
  x: number,
  y: number,
  act: Click,
  paint = paints.sky,
): NodeData =>
  pill(name, words, Math.max(150, 38 * words.length + 60), 72, paint, at(x, y), button(act));
