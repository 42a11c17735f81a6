/*
 * Builds the nodes of the chain board: slots for the first answer, a plate for the idiom of each
 * round, a withdraw button and the tray. Slots and tiles are made from the first round alone,
 * while the plates start hidden and cover all rounds.
 */
import { click } from '../../../stage/button';
import { anchor, at, hidden, type NodeData, node } from '../../../stage/scene';
import { widthOf } from '../../../stage/text';
import { plate, text } from '../../../stage/words';
import { ink, paints } from '../../../XqModuleRes/frame/paints';
import { tool, top } from '../place';
import { trayTop, wordSlots, wordTray } from '../tiles';
import type { ChainData } from '../types';
import { WordsLevel } from '../WordsLevel';
import { idiomsOf, roundsOf } from './read';

const letter = 36;

const rightEdge = 360;

/** Each idiom hangs under the last letter of the one before, as far as there is room. */
const chain = (idioms: string[]): NodeData =>
  node(
    'chain',
    at(-186, 296),
    ...idioms.map((idiom, i) => {
      const width = Math.ceil(widthOf(idiom, letter, 'title')) + 36;
      // Plates step right by about 99, and the cap keeps their right end at rightEdge: a plate 180
      // wide stops at 366, so the fifth, due at 397, is pulled back.
      return node(
        `idiom_${i + 1}`,
        hidden,
        at(Math.min(i * 3 * letter * 0.92, rightEdge + 186 - width), -i * 62),
        anchor(0, 0.5),
        plate(width, 54, paints.cream, { radius: 16, depth: 4 }),
        node('words', at(width / 2, 2), text(idiom, letter, { ink })),
      );
    }),
  );

export function chainBoard(data: ChainData): NodeData[] {
  const [{ answer, others }] = roundsOf(data);
  // One is given at the start and lies in its slot.
  const faces = [...answer, ...others];
  const tray = wordTray(data, faces.slice(1));
  // The given tile is built by wordTray too, so that it is made like the others; it is the last
  // entry there.
  const [given] = wordTray(data, [answer[0]]).words.slice(-1) as NodeData[];
  return [
    ...wordSlots(data, answer, top),
    chain(idiomsOf(data)),
    tool('withdraw', '撤回', 284, trayTop(faces.slice(1)) + 62, click(WordsLevel, 'clickRefresh')),
    { ...tray, words: [tray.words[0], { ...given, name: 'given' }, ...tray.words.slice(1)] },
  ];
}
