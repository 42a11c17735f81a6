// What the painter could not leave alone.
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { box, disc, line, times } from '../../../../art/pictures/things/shapes';

const body = 'M40 190Q70 120 120 170T210 170T290 120';
const shoe = (x: number) =>
  line(`M${x} 186V232`, '#2f7a44', 16) +
  box(x - 14, 226, 44, 22, '#e2553d', 11) +
  box(x - 14, 240, 44, 8, '#fffaf0', 4);

const snake = (feet: string): Drawing =>
  drawing(
    360,
    260,
    feet +
      line(body, '#2f7a44', 46) +
      line(body, '#5fbf6a', 36) +
      times(7, (i) => disc(62 + i * 33, [168, 146, 160, 184, 180, 158, 142][i], 6, '#f4d35e')) +
      disc(296, 108, 34, '#5fbf6a') +
      disc(306, 98, 9, '#fff') +
      disc(309, 98, 5, '#3b2a1a') +
      line('M328 116Q344 114 352 122M344 115L354 108', '#d9382b', 4),
  );

export const drawings: Record<string, Drawing> = {
  'inked-snake': snake(''),
  'inked-snake-in-shoes': snake(times(4, (i) => shoe(74 + i * 52))),
};
