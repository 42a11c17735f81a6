// A classroom in the afternoon: lilac walls, long sun, and lessons in which nothing is right.
import { place } from '../../../../art/pictures/places/place';
import { floorBoards, sunbeam, wall } from '../../../../art/pictures/places/room';
import { type Drawing, drawing, inside, later } from '../../../../art/pictures/svg';
import { plank, written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  disc,
  line,
  lit,
  oval,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';
import { things } from '../../../../art/pictures/things/things';
import { somebody } from '../somebody';
import { isFind } from '../spots';
import { table } from '../tables/level213';

/**
 * The tray comes after the frame and covers its lower edge. The chalk ends at y = -52, exactly
 * where the tray begins, so it lies on it; move the two together.
 */
const classroom = place(
  wall('#b9a9dc #d6c8ea', 'dots', '#ffffff40', 40, '#8a78b4'),
  box(-272, -302, 544, 258, '#a8703c', 10) +
    box(-258, -288, 516, 228, '#2f6a5a #265448', 5) +
    box(-272, -52, 544, 18, lit('#c98a4b'), 5),
  box(120, -62, 46, 10, '#ffffff', 4),
  floorBoards(40, '#e4b98c #c08a62', '#8a5a40'),
  sunbeam(380, 44, 220, 820, '#fff0b8', 0.55, -420),
);

/**
 * One desk serves both pupils. Each scales it to 190 wide with its foot at 0 and draws it after
 * the child, so it hides the lower body and stands at the same spot in both.
 */
const desk = things.desk();

/** A sheet of paper on the wall. */
const poster = (width: number, height: number, inner: string): string =>
  box(-width / 2 + 3, -height - 1, width - 4, height - 2, '#6a5a8a', 4, 'opacity=".4"') +
  box(-width / 2, -height, width - 6, height - 6, '#fffaf0', 4) +
  disc(-3, -height + 7, 5, '#e0483c') +
  inner;

/** White on the board could not be read in the strip. */
const slate = (words: string): Drawing =>
  thing(
    120,
    100,
    plank(-58, -96, 116, 90, '#a8703c'),
    box(-49, -88, 98, 72, '#2f6a5a', 3),
    written(words, 0, -52, 42, '#ffffff'),
  );

/**
 * Kept apart from the exported record because the answer sheet looks its pictures up here by name.
 * The slates repeat the end of a line on the board on a dark ground of their own, which keeps the
 * pale writing legible on the cream cards. The clock has four dots, one disc turned by 0, 90, 180
 * and 270.
 */
const mistakes: Record<string, Drawing> = {
  'wrong-sum': thing(
    240,
    64,
    written('三加四得', -26, -32, 46, '#ffffff') + written('八', 92, -32, 50, '#ffffff'),
  ),
  'right-letters': thing(220, 80, written('好好学', 0, -40, 66, '#ffe48a')),
  'wrong-letter': thing(80, 80, written('刁', 0, -40, 66, '#ffe48a')),
  'slate-sum': slate('得八'),
  'slate-letter': slate('学刁'),
  'square-globe': thing(
    130,
    160,
    at(
      0,
      -92,
      box(-42, -42, 84, 84, '#4fb0e0 #2f7fc0', 8) +
        oval(-14, -12, 22, 15, '#6fc06a') +
        oval(18, 18, 16, 12, '#6fc06a'),
      1,
      18,
    ),
    line('M-50-132Q-78-70-20-34', '#b98a3c', 8),
    box(-8, -34, 16, 24, lit('#b98a3c')) + oval(0, -10, 40, 9, lit('#8a5a3c')),
  ),
  'clock-of-thirteen': thing(
    130,
    130,
    disc(0, -64, 60, lit('#e0705a')) + disc(0, -64, 50, '#fffaf0'),
    times(4, (i) => at(0, -64, disc(0, -40, 4, '#5a3a3a'), 1, i * 90)),
    written('十三', 0, -86, 22, '#c8372c'),
    line('M0-64L-24-50M0-64L22-34', '#3a2a2a', 6) + disc(0, -64, 5, '#3a2a2a'),
  ),
  'wrong-calendar': thing(
    130,
    160,
    poster(
      120,
      152,
      box(-60, -152, 114, 44, '#e0483c', 4) +
        written('二月', -3, -130, 30, '#ffffff') +
        written('三十', -3, -62, 48, '#3a2a3a'),
    ),
  ),
  'spider-short-of-legs': thing(
    150,
    160,
    poster(
      142,
      150,
      times(3, (i) =>
        [-1, 1]
          .map((side) => {
            // The body is centred on x = -2, so both sides are mirrored about that: knees at -46
            // and 42, feet at -60 and 56.
            const [knee, foot] = [side * 44 - 2, side * 58 - 2];
            // Legs start 12 apart but their knees and feet are 26 apart, so they spread. The first
            // right one goes from (-2, -76) up to (42, -104) and down to (56, -80). Body and head
            // come later and cover the starts.
            return line(
              `M-2 ${-76 + i * 12}L${knee} ${-104 + i * 26}L${foot} ${-80 + i * 26}`,
              '#4a3a5a',
              7,
            );
          })
          .join(''),
      ) +
        oval(-2, -62, 25, 28, lit('#6a5484')) +
        disc(-2, -94, 17, lit('#6a5484')) +
        times(2, (i) => disc(-9 + i * 14, -97, 5, '#fff') + disc(-9 + i * 14, -96, 2.4, '#222')) +
        written('蜘蛛', -3, -18, 26, '#4a3a5a'),
    ),
  ),
  'fish-in-cage': thing(
    150,
    170,
    standing('tropical-fish', 0, -30, 82),
    inside(things['pet-cage'](), -70, -166, 140 / things['pet-cage']().width),
  ),
  'bird-in-bowl': thing(
    150,
    130,
    oval(0, -60, 62, 56, '#a9e0f4', 'opacity=".8"') + standing('bird', 0, -24, 74),
    times(3, (i) => disc(28 + i * 5, -70 - i * 15, 6 - i, '#ffffff')),
    line('M-40-108H40', '#ffffff', 8) + line('M-58-76Q-60-40-40-22', '#ffffff', 6, 'opacity=".8"'),
  ),
  'chalks-to-eat': thing(
    110,
    120,
    standing('french-fries', 0, 2, 104),
    box(-34, -42, 68, 34, '#fffaf0', 4) + written('粉笔', 0, -25, 26, '#3f6a8a'),
  ),
  'reads-upside-down': thing(
    210,
    260,
    somebody('boy/laugh', 0, -22, 220),
    inside(desk, -95, (-desk.height * 190) / desk.width, 190 / desk.width),
    at(
      0,
      -122,
      plank(-46, -34, 92, 62, '#e0705a', 4) +
        at(0, 0, written('语文', 0, 0, 36, '#fff6dc'), 1, 180),
    ),
  ),
  'pupil-at-desk': thing(
    210,
    260,
    somebody('girl/smile', 0, -22, 220),
    inside(desk, -95, (-desk.height * 190) / desk.width, 190 / desk.width),
    at(-30, -94, standing('pencil', 0, 0, 38)),
  ),
};

/** What is wrong, as the tips show it. */
const answer = (): Drawing => {
  // The filter comes before the map, so i counts finds alone and the grid has no holes. The
  // options are the fifth item of an entry, and may be left out.
  const cells = table.things.filter(isFind).map(([name, , , , more = {}], i) => {
    // Five cards to a row; x is the middle of a card and y its top. Find 7 lands at x = 72 + 288 =
    // 360 and y = 14 + 288 = 302.
    const [x, y] = [72 + (i % 5) * 144, 14 + Math.floor(i / 5) * 288];
    // A strip name goes before the find's own name. Whichever is used must be a key of mistakes,
    // since its size is read at once.
    const { [more.strip ?? name]: found } = mistakes;
    // The tighter side decides: 210 by 260 gives 0.59 by width and 0.65 by height, so 0.59 is
    // taken. Small pictures are enlarged.
    const zoom = Math.min(124 / found.width, 170 / found.height);
    // Centred on y + 100; at the full 170 high it ends at y + 185, clear of the words.
    const [left, top] = [x - (found.width * zoom) / 2, y + 100 - (found.height * zoom) / 2];
    // One line for each word. Two fit, at y + 216 and y + 252; a third would fall below the card,
    // which is 276 high.
    const words = (more.find ?? '').split(' ');
    // The card goes first, as it would cover the rest.
    return (
      box(x - 68, y, 136, 276, '#fff4d9', 18) +
      inside(found, left, top, zoom) +
      words.map((word, j) => written(word, x, y + 216 + j * 36, 28, '#8a4a1f')).join('')
    );
  });
  // Five columns of 144 make 720. Two rows end at 14 + 288 + 276 = 578, so the sheet holds ten
  // finds; an eleventh would start at 590.
  return drawing(720, 591, cells.join(''));
};

/**
 * The sheet is made twice, and pixels is set on a copy of the first, so the second does not carry
 * it. Both are made while the module loads, so mistakes and the table must be ready by then.
 */
export const drawings: Record<string, Drawing> = {
  ...mistakes,
  'backdrop-lilac-classroom': classroom,
  'level213/image/daan_213': later({ ...answer(), pixels: 1 }),
  'level213/image/daDaan': later(answer()),
};
