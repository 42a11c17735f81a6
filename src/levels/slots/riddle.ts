// The scene of a saying with holes: whom it is about, the saying, and the emoji to choose from.
import { guangGuang, md } from '../../kit/scenery';
import { button, click } from '../../stage/button';
import { at, type NodeData, node, opacity, prefab, size, use } from '../../stage/scene';
import { plate, text } from '../../stage/words';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { pill } from '../../XqModuleRes/frame/words';
import { boardParts, slot, tray } from './board';
import { level72 } from './EmojiRiddle';

interface Riddle {
  prefab: string;
  words: string;
  /** Those of the words that are missing. */
  holes: string;
  answer: string[];
  /**
   * Lies in a single row, since the tray gets as many columns as there are tiles.
   */
  tiles: string[];
  /** The place, and who is there. */
  people: NodeData[];
  winClips: Record<string, string>;
  leaves?: string;
}

const y = 344;
const tile = 116;

/**
 * Slots and hidden letters both follow the order of holes, so slot 0 and hole1 stand at the same
 * x. The letters of the holes start at opacity 0; the other characters are visible from the start.
 */
export function riddle(saying: Riddle): NodeData {
  const { words, holes, people, tiles, answer, winClips, leaves = '' } = saying;
  // Centres the saying on 0 with 142 from one character to the next: of four, the first stands at
  // (0 - 1.5) * 142 = -213 and the last at 213. The place is looked up by the character itself, so
  // a character that occurs twice would get the first place both times.
  const x = (character: string) =>
    (words.indexOf(character) - (words.length - 1) / 2) * (tile + 26);
  const letter = (name: string, character: string, ...more: Parameters<typeof node>[1][]) =>
    node(name, at(x(character), y), text(character, 100, { ink }), ...more);
  return prefab(
    saying.prefab,
    use(level72, { md, ...boardParts, answer, winClips, leaves }),
    size(750, 1334),
    ...people,
    node(
      'slotBoard',
      at(0, y),
      plate(words.length * (tile + 26) + 40, 168, paints.cream, { radius: 40 }),
    ),
    ...[...words].filter((one) => !holes.includes(one)).map((one) => letter(one, one)),
    node('slots', at(0, y), ...[...holes].map((one, i) => slot(i, tile + 4, x(one)))),
    ...[...holes].map((one, i) => letter(`hole${i + 1}`, one, opacity(0))),
    tray({ tiles, columns: tiles.length, tile: 100, space: 14, bottom: -392 }),
    pill('recall', '撤回', 220, 84, paints.sky, at(0, -462), button(click(level72, 'onBtnReCall'))),
    guangGuang,
  );
}
