// What is written, and what has to be seen while writing, stands in the upper half: the keyboard of a phone
// covers the rest.
import { figure, person } from '../../kit/figures';
import { idle } from '../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../kit/scenery';
import { click } from '../../stage/button';
import { EditBox } from '../../stage/edit-box';
import { Label } from '../../stage/looks';
import { pictures } from '../../stage/pictures';
import {
  at,
  layer,
  type NodeData,
  node,
  opacity,
  prefab,
  ref,
  size,
  type Trait,
  use,
} from '../../stage/scene';
import { area, glyph, picture, plate, text } from '../../stage/words';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { bigButton, NORMAL, OUTSTANDING, silent } from '../../XqModuleRes/frame/words';
import { hostAt } from '../baseScript/host';
import { named } from '../baseScript/named';
import { Board } from '../strokes/Board';
import { ExactLevel } from './ExactLevel';
import { FindLevel } from './FindLevel';
import { ReplyLevel } from './ReplyLevel';
import type { Exact, Find, Reply, Typed, Verse } from './types';
import { VerseLevel } from './VerseLevel';

const pencil = '#2b5fb8';

/** A sheet to write on; a tap on it opens the keyboard. */
function paper(y: number, lines: number, maxLength = 20): NodeData {
  // Each line adds 56 to the height, so one line makes a plate 110 high and two make 166. The text
  // is 120 narrower than the plate and shifted left by 32, which leaves the right end to the
  // keyboard picture.
  const [width, height, letter] = [620, 56 * lines, 44];
  return node(
    'BtnInput',
    layer(1),
    at(0, y),
    plate(width, 54 + height, paints.white, { radius: 26 }),
    node('keyboard', at(width / 2 - 52, 2), opacity(150), picture('keyboard', 56)),
    node(
      'typed',
      at(-32, 0),
      text('', letter, { ink: pencil, family: 'device', width: width - 120, height: height + 8 }),
    ),
    node('caret', opacity(0), area(5, letter + 8, pencil, 2)),
    use(EditBox, {
      label: ref('BtnInput/typed', Label),
      caret: ref('BtnInput/caret'),
      placeholder: '点这里写字',
      isUnseen: true,
      maxLength,
    }),
  );
}

/** As large as its longer side allows. */
const brushed =
  (character: string, side: number): Trait =>
  (made, making) => {
    // `glyph` takes a width, so the longer side is brought to `side` through it: 100 by 200 with a
    // side of 186 becomes 93 wide and thus 186 high.
    const { width, height } = pictures.info(`glyph:${character}`);
    glyph(character, (side * width) / Math.max(width, height))(made, making);
  };

/**
 * Rows run from the top down, each centred on x = 0. With 13 names, 7 per row and a pitch of 90,
 * the first row runs from -270 to 270.
 */
function slots(names: string[], perRow: number, pitch: number): NodeData[] {
  const rows = Math.ceil(names.length / perRow);
  const face = plate(pitch - 8, pitch - 8, paints.cream, { radius: 16, depth: 0, shadow: false });
  return names.map((name, i) => {
    const row = Math.floor(i / perRow);
    // A last row that is not full is centred by its own count: 6 left over start at -225, not at
    // -270.
    const inRow = Math.min(perRow, names.length - row * perRow);
    const x = ((i % perRow) - (inRow - 1) / 2) * pitch;
    return node(name, at(x, ((rows - 1) / 2 - row) * pitch + 4), face);
  });
}

/**
 * What the script of each kind is given besides its data. `InputEditor` is looked up under
 * BtnInput, so every kind must put a paper among its `stands`; the levels listen to it as soon as
 * they load.
 */
const given = { md, InputEditor: ref('BtnInput', EditBox) };
/**
 * The script goes on the root of the scene, and `stands` become its direct children, where the
 * paths in the refs expect them.
 */
interface Parts {
  script: Trait;
  stands: NodeData[];
}

/**
 * The node must be called "word": `popsUp` looks for that name and lets a found character start
 * there, or else from the paper.
 */
function find(level: string, data: Find): Parts {
  const word = [...data.word];
  // There are as many places as are wanted, not as many as the answer has characters.
  const names = Array.from({ length: data.goal }, (_, i) => `copyLabel${i}`);
  // Two rows at most: a goal of 13 gives 7 per row and a board 660 wide. With 8 per row it fills
  // the whole 750 of the scene.
  const perRow = Math.ceil(data.goal / 2);
  const board = ref('copyLabels', Board);
  return {
    script: use(named(level, FindLevel), { ...given, data, board }),
    stands: [
      node(
        'word',
        at(0, 342),
        plate(word.length * 210 + 50, 224, paints.cream, { radius: 30 }),
        ...word.map((character, i) =>
          node(character, at((i - (word.length - 1) / 2) * 210, 4), brushed(character, 186)),
        ),
      ),
      paper(164, 1),
      node(
        'copyLabels',
        layer(2),
        at(0, 0),
        plate(perRow * 90 + 30, 210, paints.wood, { radius: 26 }),
        ...slots(names, perRow, 90),
        use(Board, { slots: names.map((name) => ref(`copyLabels/${name}`)) }),
      ),
    ],
  };
}

/**
 * `placeOf` finds the places by the path verse/slot0 and so on. Written characters become children
 * of the same node, so they can take over x and y of a slot as they are. Five per row keeps the
 * two lines of the verse apart.
 */
function verse(level: string, data: Verse): Parts {
  const names = [...data.Anser].map((_, i) => `slot${i}`);
  return {
    script: use(named(level, VerseLevel), { ...given, data }),
    stands: [
      node(
        'verse',
        layer(2),
        at(0, 344),
        plate(570, 244, paints.wood, { radius: 26 }),
        ...slots(names, 5, 106),
      ),
      paper(160, 1),
      bigButton('shuangxin', '重写', NORMAL, 220, [click(VerseLevel, 'OnBtnRestart')], at(0, 56)),
    ],
  };
}

/**
 * `ExactLevel` looks for "rebus" when it wins: it hides the parts in there and moves the answer to
 * that spot. The paper takes 4 characters at most.
 */
function exact(level: string, data: Exact): Parts {
  const [frame, inside] = data.rebus;
  return {
    script: use(named(level, ExactLevel), { ...given, data }),
    stands: [
      node(
        'rebus',
        at(0, 352),
        plate(250, 220, paints.cream, { radius: 30 }),
        node('frame', brushed(frame, 192)),
        node('inside', at(-4, -28), picture(inside, 97)),
      ),
      paper(174, 1, 4),
    ],
  };
}

/**
 * No level name is passed in, so it is made from the data: only the first capital L changes, as in
 * Level7 to level7. The paper with its two lines reaches from 139 to 305 and so lies within the
 * card, below the question at 398.
 */
function reply(data: Reply): Parts {
  return {
    script: use(named(data.name.replace('L', 'l'), ReplyLevel), { ...given, data }),
    stands: [
      node(
        'Timu',
        at(0, 294),
        // The paper lies on it.
        plate(690, 346, paints.cream, { radius: 34, depth: 12 }),
        node('words', at(0, 104), text(data.asks, 48, { ink, width: 620 })),
      ),
      paper(222, 2, 40),
      bigButton(
        'BtnConfime',
        '写好了',
        OUTSTANDING,
        300,
        [click(ReplyLevel, 'OnBtnConfim')],
        silent,
        at(0, 66),
      ),
    ],
  };
}

/**
 * Once the other three kinds are ruled out, the type of `data` is narrowed to `Reply`.
 */
function partsOf(level: string, data: Typed): Parts {
  if (data.kind === 'find') return find(level, data);
  if (data.kind === 'verse') return verse(level, data);
  return data.kind === 'exact' ? exact(level, data) : reply(data);
}

/** The mother has her child beside her. */
const figures = ({ host, guest }: Typed): NodeData[] => [
  hostAt(guest ? -130 : 0, host),
  ...(guest
    ? [
        node(
          'guest',
          at(130, -516),
          figure(person(guest, { rest: idle() }), 'rest', 280),
          shadow(150),
        ),
      ]
    : []),
];

export function typedScene(level: string, data: Typed): NodeData {
  const { script, stands } = partsOf(level, data);
  return prefab(
    data.name,
    size(750, 1334),
    script,
    node('backdrop', backdrop(data.backdrop)),
    ...figures(data),
    ...stands,
    guangGuang,
  );
}
