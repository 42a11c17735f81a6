// The same table for all: reader and guest behind it, a sheet on it, and later the answers.
import { speaks } from '../../kit/captions';
import { anybody, figure } from '../../kit/figures';
import { cry, idle, laugh, left, startle, talk } from '../../kit/motions';
import { backdrop, guangGuang, md } from '../../kit/scenery';
import { button, click } from '../../stage/button';
import type { Clip } from '../../stage/clip';
import { Label } from '../../stage/looks';
import {
  at,
  hidden,
  layer,
  type NodeData,
  node,
  prefab,
  ref,
  size,
  turn,
  use,
} from '../../stage/scene';
import { area, glyph, picture, plate, text } from '../../stage/words';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { pill } from '../../XqModuleRes/frame/words';
import { Given } from '../baseScript/Given';
import { named } from '../baseScript/named';
import { bgDraw } from './bgDraw';
import { drawLevel } from './drawLevel';
import { Surface } from './Surface';
import { type Answer, type DrawData, type Letter, tableHeight } from './types';

/** Who stands behind the table is seen above this line. */
const tableTop = 118;
/**
 * The height at which people stand. It is 40 below `tableTop`, so the table, which comes later in
 * the scene, hides their lowest part. A `sunk` of -46 lifts the ghost of `level184` to 124, just
 * clear of the edge.
 */
const feet = 78;
/** How high people are, if not told; others are as wide. */
const usual = 282;

const clips = {
  rest: idle(),
  talk: talk(),
  poked: startle(),
  glad: laugh(),
  shock: startle(),
  sad: cry(),
};
/**
 * The same names, mirrored, so that whoever plays a clip by name need not know which side of the
 * table the figure stands on.
 */
const turned: Record<string, Clip> = Object.fromEntries(
  Object.entries(clips).map(([name, clip]) => [name, left(clip)]),
);

/**
 * Reader and guest are built alike; the name decides the side, the direction they face and the
 * method a tap calls. Without a size in the table they get `usual`.
 */
const somebody = (
  name: 'reader' | 'guest',
  { who, voice, size: wanted, sunk = 0 }: DrawData['reader'],
): NodeData => {
  const isGuest = name === 'guest';
  const moves = isGuest ? turned : clips;
  return node(
    name,
    at(isGuest ? 268 : -268, feet - sunk),
    figure(anybody(who, moves), 'rest', wanted ?? usual),
    speaks(voice),
    button(click(drawLevel, isGuest ? 'pokeGuest' : 'askReader')),
  );
};

/** Where things land. */
function head(data: DrawData): NodeData {
  // Only the taker needs this point, as only there does something land. It must follow the same
  // `sunk` and size as `somebody`, or things would land beside the head or inside it.
  const { who, sunk = 0, size: wanted = usual } = data[data.taker];
  // The second number of the shape turns the size into a height. For the man in `level208`, who is
  // sunk by 80, the point is then at 78 - 80 + height + 4, that is 2 above his height.
  const height = wanted * anybody(who, clips).shape[1];
  return node('head', at(data.taker === 'guest' ? 262 : -262, feet - sunk + height + 4));
}

/**
 * A face that starts with a small Latin letter, such as `monster-b`, names a picture; anything
 * else, such as 芍, is written as a character. `family.level` makes the same test for the tip, so
 * the two must change together.
 */
const faceOf = (face: string): NodeData =>
  node('face', at(0, 6), /^[a-z]/.test(face) ? picture(face, 150) : glyph(face, 90));

/**
 * An answer carries either `dui` or `cuo`, never both, and the plays look for these names to tell
 * whether it was given. The name of the handler is put together from the letter, as in
 * `daanC_btnEvent`, so renaming a method there breaks the button.
 */
const answer = (letter: Letter, { face, out }: Answer, card: string, isRight: boolean) => {
  // Two rows of two: A is 0 and stands top left, B is 1 and top right, C is 2 and bottom left, D
  // is 3 and bottom right.
  const i = 'ABCD'.indexOf(letter);
  return node(
    letter,
    at(i % 2 ? 180 : -180, i < 2 ? -264 : -436),
    picture(card, 340),
    Given,
    button(click(drawLevel, `daan${letter}_btnEvent`)),
    faceOf(face),
    node('letter', at(-142, 52), picture(`tag-${letter.toLowerCase()}`, 50)),
    node('out', hidden, picture(out, 104)),
    node(
      isRight ? 'dui' : 'cuo',
      hidden,
      at(120, 4),
      picture(isRight ? 'check-mark-button' : 'cross-mark', 92),
    ),
  );
};

/** What is said stands there until the next step. */
const hint = (showsProgress: boolean): NodeData =>
  node(
    'hint',
    at(0, 232),
    plate(336, 168, paints.cream, { radius: 34 }),
    button(click(drawLevel, 'askReader')),
    node('tiMuNode', at(0, showsProgress ? 20 : 4), text('', 34, { ink, width: 316, height: 104 })),
    ...(showsProgress ? [node('jindu', at(0, -56), text('', 28, { ink: '#b0522a' }))] : []),
  );

const tool = (
  name: string,
  words: string,
  x: number,
  width: number,
  method: 'revokeDraw' | 'nextLevel',
): NodeData =>
  pill(name, words, width, 88, paints.sky, at(x, -468), button(click(drawLevel, method)));

/** The first child marks the colour in use. */
const palette = (colours: string[]): NodeData => {
  // Colours hang 102 apart, the first at 0 and the fourth at -306. The marker starts at the place
  // of the first, and as it comes before them, `colour1` is child 1, not 0.
  const place = (i: number) => at(0, i * -102);
  return node(
    'colorNodes',
    at(-316, 40),
    node('marker', place(0), picture('paint-ring', 96)),
    ...colours.map((_, i) =>
      node(
        `colour${i + 1}`,
        place(i),
        picture(`paint-${i + 1}`, 80),
        button(click(drawLevel, 'switchColorBtnEvent', `${i + 1}`)),
      ),
    ),
  );
};

/** Each level knows its paper by a name of its own. */
const paperOf = (level: string) =>
  level === 'level171' ? bgDraw : named(level.replace('level', 'bgDraw_'), bgDraw);

/**
 * `level` is the key of the level, used for the counter picture and the class names, while `name`
 * comes from the record and may differ: `level171` is `Level_6`. The refs are paths of node names,
 * so a node can't be renamed or moved without them.
 */
export function drawScene(level: string, name: string, data: DrawData): NodeData {
  // `showsProgress` governs both the `jindu` label and the ref to it; the two must come and go
  // together.
  const { answers, right, card, showsProgress } = data;
  // The last part of the hints is the question and the plain `DrawingBoard` serves too, hence
  // minus 2. Five parts give 3 more surfaces; the eight of `level208` would give 6 and are held to
  // 5.
  const surfaces = Math.min(5, data.hints.split(',').length - 2);
  return prefab(
    name,
    size(750, 1334),
    use(named(level, drawLevel), {
      md,
      data,
      paper: ref('paper', bgDraw),
      drawingBoard: ref('paper/DrawingBoard', Surface),
      tiMuNode: ref('hint/tiMuNode', Label),
      daanNode: ref('daanNode'),
      ...(showsProgress ? { jindu: ref('hint/jindu', Label) } : {}),
    }),
    node('backdrop', backdrop(data.backdrop)),
    somebody('reader', data.reader),
    somebody('guest', data.guest),
    head(data),
    node(
      'table',
      at(0, tableTop - tableHeight / 2),
      picture(`counter-${level}`, 1000, { endless: 'aside' }),
    ),
    ...data.props.map(([name, x, y, width]) =>
      node(name, at(x, y), picture(name, width), button(click(drawLevel, 'askReader'))),
    ),
    node('tail', at(-166, 214), turn(45), area(38, 38, '#fff4d6', 5)),
    hint(showsProgress),
    node(
      'paper',
      layer(1),
      at(0, -154),
      size(492, 492),
      node('sheet', picture(data.sheet ?? 'writing-sheet', 520)),
      node('DrawingBoard', Surface),
      ...Array.from({ length: surfaces }, (_, i) => node(`DrawingBoard_${i + 1}`, Surface)),
      paperOf(level),
    ),
    ...(data.colours ? [palette(data.colours)] : []),
    tool('chehui', '撤回', -220, 200, 'revokeDraw'),
    tool('nextLevel', '下一笔', 112, 400, 'nextLevel'),
    node(
      'daanNode',
      hidden,
      layer(1),
      ...(Object.keys(answers) as Letter[]).map((letter) =>
        answer(letter, answers[letter], card, letter === right),
      ),
    ),
    guangGuang,
  );
}
