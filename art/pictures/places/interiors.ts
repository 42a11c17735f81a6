// Rooms of today where people work, travel, shop and rest. The floor begins close to the player.
import { shade } from '../svg';
import { at, box, dice, line, lit, shape, standing, type Table, times } from '../things/shapes';
import { hills, town } from './land';
import { place, put } from './place';
import {
  curtains,
  floorBoards,
  floorTiles,
  hangingLamp,
  panels,
  sunbeam,
  wall,
  window,
} from './room';
import { cloud, sky } from './sky';

/** Shelves from wall to wall; `fill` draws what stands on each board, from its left end. */
const shelves = (
  top: number,
  rows: number,
  high: number,
  colour: string,
  back: string,
  fill: (row: number) => string,
): string =>
  box(-500, top - 24, 1000, rows * high + 30, back) +
  times(rows, (row) => {
    // The board's top face lies at y - 14 and its lower edge at y + 6. With the library's top of
    // -420 and high of 134, the first y is -286, so that board spans -300 to -280. The last one
    // ends at 122, which is also where the back panel ends: -444 plus 4 * 134 + 30.
    const y = top + (row + 1) * high;
    // The zero point for `fill` is the left end of the board's top face, so whatever it draws has
    // to grow upwards with negative y. The board is painted after it and hides anything that hangs
    // up to 20 below zero.
    return at(-500, y - 14, fill(row)) + box(-500, y - 14, 1000, 20, lit(colour), 3);
  }) +
  box(-500, top - 40, 1000, 26, lit(colour), 4);

/** A row of books of all colours, some leaning. */
function books(colours: string[], high: number, seed: number): string {
  // The draws are used in a fixed order: width, height, colour, then the gap after the book. An
  // extra draw in between would shift the values of each book that follows.
  const chance = dice(seed);
  // x counts from the left end of the board, so the row runs from 6 towards 1000 and not from
  // -500.
  let [x, row] = [6, ''];
  // Only the left edge of a book is tested, so the last one may start just below 970 and still
  // gets its full width.
  while (x < 970) {
    // Widths run from 18 to 38 and heights from 62 to 86 percent of the shelf height. For a shelf
    // of 134 that gives books about 83 to 115 tall, which leaves some of the back panel in view
    // above them.
    const [width, height] = [18 + chance() * 20, high * (0.62 + chance() * 0.24)];
    // `colours` needs at least one entry: with an empty list the index is 0 and the colour is
    // undefined.
    const colour = colours[Math.floor(chance() * colours.length)];
    // The book stands on y = 0 and is drawn 2 narrower than the room it takes, which leaves a thin
    // dark joint to the next one. The band across the spine starts at 78 percent of the book's own
    // height, so the bands of neighbours do not line up.
    row +=
      box(Math.round(x), -height, width - 2, height, lit(colour), 3) +
      box(Math.round(x), -height * 0.78, width - 2, 7, shade(colour, 0.5));
    // x keeps its fraction and only the drawn edge is rounded, so rounding errors do not add up
    // along the row. About one book in twelve is followed by a gap of 26. The books themselves
    // stay upright, and the gap alone breaks up the row.
    x += width + (chance() < 0.08 ? 26 : 0);
  }
  // The row is a bare fragment at its own zero point, and `shelves` moves it to the right board.
  return row;
}

/** The back of a seat at the side of a carriage. */
const seat = (side: -1 | 1): string =>
  `<g transform="scale(${side} 1)">${
    box(262, -40, 250, 330, lit('#2f7f8a'), 44) +
    box(286, -16, 210, 250, lit('#3f9aa4'), 34) +
    box(296, -54, 190, 76, lit('#fff3dc'), 26) +
    box(240, 200, 270, 110, lit('#27707a'), 30) +
    box(262, 300, 26, 60, '#3f4a58')
  }</g>`;

/**
 * Pieces are painted in the order they are listed, so what is near has to come after what is far:
 * the train's curtains follow its window, and the library's posts follow the books they cover. The
 * height handed to `wall` must match the floor's, as with 120 in the office, 130 in the hospital
 * and 150 in the train, or a strip between them is left open or covered. The library has a plain
 * box for a wall, which ends at -900 + 1020 = 120, where its boards begin. In the repair shop a
 * bench from y = 40 takes the floor's place.
 */
export const interiors: Table = {
  'backdrop-office': () =>
    place(
      wall('#dfe9f2 #eef3f7', 'plain', '', 120),
      window(
        0,
        -250,
        640,
        330,
        sky('#7fc8f4 #d9f1fb #fff4dc', 170) +
          cloud(-190, -110, 0.8) +
          town(170, ['#a4c4dc', '#b5d0e2', '#93b6d2'], '#f4fbff', 4, 250),
        '#f7fafc',
        3,
      ),
      floorTiles(120, '#6f9fb4 #4f8299', '#5f91a8'),
      [-270, 0, 270]
        .map((x) =>
          at(
            x,
            150,
            put(x ? 'monitor-on' : 'monitor', 0, -104, 0.62) +
              box(-122, -112, 244, 20, '#fff>#f2dcb8>#d9b88a', 5) +
              box(-116, -92, 232, 92, '#f7fafc>#dde6ee>#b9c8d4', 4) +
              box(-20, -70, 40, 10, '#8fa4b5', 5),
          ),
        )
        .join(''),
      put('potted-flower', -330, 590, 1.3),
      sunbeam(0, 150, 420, 800, '#ffffff', 0.22, 60),
    ),
  'backdrop-hospital': () =>
    place(
      wall('#e4f6f0 #f4fcf8', 'plain', '', 130),
      box(-500, -40, 1000, 172, '#a9dfd0 #93d0c0') + box(-500, -50, 1000, 12, '#fff'),
      window(
        -190,
        -270,
        230,
        250,
        sky('#9fdcf7 #eefaff', 130) + cloud(-20, -40, 0.7) + hills(90, 40, '#a9dc8a', '', 3),
        '#ffffff',
      ),
      line('M40-440H500', '#b5c4cc', 12) +
        times(7, (i) => box(300 + i * 30, -436, 32, 470, '#d4f0fa>#a4d8ec>#7fbcd8', 12)),
      floorTiles(130, '#f4faf8 #d3e6e2', '#dcefeb'),
      put('bed', 60, 178, 1.05),
      line('M-228 176V-160M-262 176H-194M-228-160H-190', '#9fb0ba', 9) +
        box(-214, -150, 46, 74, '#dff4ff', 12) +
        box(-214, -112, 46, 36, '#8fd4f0', 12) +
        line('M-191-76Q-190 10-150 40', '#c4dbe6', 4),
      at(
        120,
        -200,
        box(-66, -50, 132, 100, lit('#5f7482'), 14) +
          box(-54, -38, 108, 66, '#123a3a', 6) +
          line('M-48 0h26l8-20 12 38 10-26 6 8h34', '#7fffb0', 5),
      ),
    ),
  'backdrop-living-room': () =>
    place(
      wall('#f4b88a #f7cfa4 #fbe0bc', 'leaves', '#ffffff30', 120, '#fff6e6'),
      put('window-day', -130, -120, 0.9),
      put('wall-picture', 200, -230, 1.5),
      floorBoards(120, '#c98a5c #a4643c', '#6a3a24'),
      put('floor-lamp', 300, 150, 0.95) + put('sofa', -70, 172, 1.15),
      put('carpet', 0, 470, 1.75),
      sunbeam(-130, 172, 320, 760, '#fff0bc', 0.3, 90),
    ),
  'backdrop-train': () =>
    place(
      wall('#f4e9d4 #e6d6b8', 'plain', '', 150),
      box(-500, -900, 1000, 410, '#d9c6a2 #efe0c2') + box(-500, -494, 1000, 18, lit('#8fa4ad'), 6),
      standing('luggage', -240, -488, 130) + standing('backpack', 190, -488, 110),
      window(
        0,
        -210,
        560,
        350,
        sky('#7fccf4 #dff4fa', 20) +
          cloud(-120, -110, 0.9) +
          cloud(180, -90, 0.7) +
          hills(40, 70, '#a9d9a4', '', 4) +
          hills(80, 40, '#ffd75a #eab53a', '#fff0a4', 7) +
          hills(140, 30, '#8fcc54 #6fb040', '#d4f28c', 3),
        '#b9c8ce',
      ),
      curtains(0, -400, 500, 400, '#d9694a'),
      box(-500, 20, 1000, 132, '#2f7f8a #27707a') + box(-500, 12, 1000, 12, '#f2c25a'),
      floorTiles(150, '#8fa0a8 #6f828c', '#82949d'),
      seat(-1) + seat(1),
      box(-90, 36, 180, 18, lit('#e9d2a8'), 6) +
        box(-10, 54, 20, 110, lit('#8fa4ad'), 4) +
        standing('hot-beverage', 40, 42, 54),
    ),
  'backdrop-library': () =>
    place(
      box(-500, -900, 1000, 1020, '#5a3428 #7a4a34'),
      shelves(-420, 4, 134, '#a4683f', '#5f3a28', (row) =>
        books(['#c9473f', '#3f7f8a', '#e0a53a', '#5f8a4a', '#7d5fa0', '#e9dcc0'], 134, row + 2),
      ),
      [-250, 250].map((x) => box(x - 17, -470, 34, 600, lit('#8a5434'), 6)).join(''),
      floorBoards(120, '#a4643c #7a4428', '#4a2618'),
      put('long-ladder', 150, 150, 1.45),
      shape('M-330 320H330L470 900H-470z', '#2f7a5a #245f48') +
        line('M-300 344H300L416 900M-300 344L-416 900', '#e9c46a', 8),
      hangingLamp(-60, -380, '#3f9a6a', '#ffe9a8', 0.75),
    ),
  'backdrop-repair-shop': () =>
    place(
      wall('#f2c46a #f7d78c', 'boards', '#d9a648', 60),
      put('tool-board', -150, -150, 1.2) + put('wall-clock', 190, -150, 0.9),
      put('pressure-gauge', 320, -190, 0.8),
      panels(-60, 62, '#c98440', 150),
      box(-500, 60, 1000, 840, '#8a5434 #6a3c26'),
      box(-500, 40, 1000, 560, '#e0b078 #cf9659 #b87c44') +
        times(5, (i) => line(`M-500 ${118 + i * 100}H500`, '#9c6434', 5, 'opacity=".6"')) +
        box(-500, 40, 1000, 12, '#f7d9a8') +
        box(-500, 590, 1000, 40, lit('#8a5434')),
      put('anvil', 300, 96, 0.7) + put('oil-lamp', -310, 100, 0.8),
      hangingLamp(20, -420, '#3f7f9a', '#fff0b0', 0.6),
    ),
};
