// What a village shop sells in winter.
import { shade } from '../svg';
import { plank, shadow, written } from './parts';
import {
  at,
  box,
  disc,
  faint,
  line,
  lit,
  oval,
  shape,
  standing,
  type Table,
  thing,
  times,
} from './shapes';

const vat = (word: string, glaze: string, filling: string, tool: string) =>
  thing(
    160,
    190,
    shadow(130),
    tool,
    shape('M-62-126Q-84-70-44-10H44Q84-70 62-126z', lit(glaze)),
    faint(0.4, line('M-56-96Q-62-60-42-26', shade(glaze, 0.6), 7)),
    oval(0, -126, 66, 15, shade(glaze, -0.25)) + oval(0, -127, 56, 11, filling),
    box(-27, -92, 54, 54, '#c8372c', 4, 'transform="rotate(45 0 -65)"'),
    written(word, 0, -65, word.length > 1 ? 32 : 46, '#ffe9b8'),
  );

const dipper = line('M26-130L44-184', '#b8713a', 8) + line('M44-184q12-2 12 8', '#b8713a', 6);
const scoop = line('M-24-130L-46-172', '#dca566', 11);

const mantou = (x: number, y: number) =>
  shape(`M${x - 23} ${y}Q${x - 25} ${y - 31} ${x} ${y - 32}T${x + 23} ${y}z`, '#fffdf6 #efe2cc');

const coupon = (word: string, colour: string, turn: number) =>
  at(
    0,
    -6,
    box(-34, -62, 68, 42, shade(colour, -0.25), 3) +
      box(-34, -64, 68, 42, '#fff6e0', 3) +
      box(-30, -60, 60, 34, colour, 2) +
      written(word, 0, -43, 25, '#fffaf0'),
    1,
    turn,
  );

const nail = disc(0, -183, 6, '#c9ced3') + disc(-1.5, -185, 2, '#fff');

const log = (x: number, y: number) =>
  disc(x, y, 19, '#7a4630') +
  disc(x, y, 15, '#e0b27a') +
  disc(x, y, 9, '#cf9a5e') +
  disc(x, y, 4, '#e0b27a');

export const groceries: Table = {
  'soy-vat': () => vat('酱油', '#6a3a26', '#2a1410', dipper),
  'salt-vat': () => vat('盐', '#4f6a6a', '#ffffff', scoop),
  'tin-kettle': () =>
    thing(
      156,
      130,
      faint(0.75, line('M58-84q-8-9 0-18t0-18M72-86q-7-8 0-15', '#fff', 6)),
      line('M-34-70Q0-124 34-70', '#4a4e58', 7),
      shape('M36-34L60-72 52-76 32-56z', lit('#aeb9c1')),
      shape('M-46-6Q-54-62-20-68H20Q54-62 46-6Q44-3 38-3H-38Q-44-3-46-6z', lit('#c3ccd3')),
      oval(0, -68, 24, 6, '#dfe5ea') + disc(0, -76, 6, '#4a4e58'),
      faint(0.6, line('M-32-24Q-36-44-24-54', '#fff', 6)),
    ),
  /** One place in it is free. */
  'bun-steamer': () =>
    thing(
      210,
      96,
      mantou(-62, -52) + mantou(-30, -56) + mantou(66, -54),
      mantou(-46, -44) + mantou(74, -44),
      plank(-98, -48, 196, 44, '#d9a55e', 7),
      times(8, (i) => box(-92 + i * 24, -42, 3, 32, '#b8803f')),
      box(-100, -30, 200, 7, '#a8702f', 3),
    ),
  'cabbage-pile': () =>
    thing(
      220,
      150,
      shadow(200),
      times(3, (i) => standing('leafy-green', -64 + i * 64, -16, 84)),
      times(2, (i) => standing('leafy-green', -32 + i * 64, -56, 84)),
      plank(-100, -40, 200, 34, '#b8803f', 5) + line('M-94-23H94', '#8a5a2c', 3),
    ),
  firewood: () =>
    thing(
      180,
      120,
      shadow(170),
      times(4, (i) => log(-60 + i * 40, -24)) +
        times(3, (i) => log(-40 + i * 40, -58)) +
        times(2, (i) => log(-20 + i * 40, -92)),
    ),
  'cotton-coat': () =>
    thing(
      150,
      180,
      line('M0-170V-160', '#c9a05c', 5) + disc(0, -172, 6, '#e9c27a'),
      shape(
        'M-24-160Q0-172 24-160L54-142 68-54 46-48 40-92V-6H-40V-92L-46-48-68-54-54-142z',
        lit('#5f7a4a'),
      ),
      times(4, (i) => line(`M-38 ${-104 + i * 26}H38`, '#4a6238', 3)),
      shape('M-26-162Q0-140 26-162L34-146Q0-118-34-146z', '#a8784a'),
      line('M0-130V-8', '#3f5530', 4) + times(3, (i) => disc(8, -108 + i * 32, 4.5, '#f2d08a')),
    ),
  'corn-string': () =>
    thing(
      90,
      190,
      nail + line('M0-182V-30', '#b8803f', 4),
      times(6, (i) => {
        const side = i % 2 ? 1 : -1;
        const cob =
          shape('M-9-2Q-13 34 0 48 13 34 9-2z', lit('#f2b83a')) +
          shape('M-9 0Q0-14 9 0 4 8 0 2-4 8-9 0z', '#e9d8a0');
        return at(side * 5, -166 + i * 22, cob, 1, side * -34);
      }),
    ),
  'cracker-string': () =>
    thing(
      70,
      190,
      nail + line('M0-182V-10', '#8a2420', 4),
      times(9, (i) =>
        at(
          0,
          -160 + i * 17,
          box(3, -6, 26, 11, lit('#e4382f'), 3) + box(23, -6, 6, 11, '#ffcf5c', 2),
          1,
          i % 2 ? 28 : 152,
        ),
      ),
      shape('M-5-12H5L9 0H-9z', '#ffcf5c'),
    ),
  'ration-coupons': () =>
    thing(
      170,
      84,
      coupon('粮票', '#57a773', -44) + coupon('布票', '#3f8fd0', 0) + coupon('糖票', '#e4574c', 44),
    ),
  'cloth-and-ruler': () =>
    thing(
      200,
      66,
      box(-86, -52, 160, 44, lit('#c9473f'), 14),
      times(6, (i) => disc(-66 + i * 26, i % 2 ? -22 : -38, 5, '#ffe0a8')),
      shape('M-86-14H60L92-3H-96z', '#d9665c') +
        oval(74, -30, 12, 22, '#a8342f') +
        oval(74, -30, 5, 10, '#f0dcc0'),
      box(-94, -12, 130, 9, '#f2c46a', 2) +
        times(12, (i) => box(-90 + i * 10.5, -12, 1.6, 5, '#8a5a3c')),
    ),
  'curled-cat': () =>
    thing(
      170,
      100,
      shape('M-70-14Q-78-66-24-76 34-84 62-50 78-22 54-8H-48Q-64-6-70-14z', lit('#f2a23c')),
      line('M-30-72q-6 14 0 22M-8-77q-4 14 2 22M14-76q0 12 6 20', '#d97a24', 8),
      line('M58-14Q10 2-34-12', '#f2a23c', 20) + line('M-26-11L-38-13', '#fff3dc', 18),
      shape('M-72-62L-70-86-50-72Q-40-76-30-72L-12-84-12-58Q-8-26-42-24T-72-62z', '#f7b04e'),
      line('M-60-48q6 6 12 0M-36-48q6 6 12 0', '#5a2e1a', 4) + shape('M-46-40h8l-4 5z', '#e67a8b'),
    ),
  'carp-picture': () =>
    thing(
      120,
      160,
      box(-54, -154, 108, 146, '#8a2420', 3) + box(-49, -149, 98, 136, '#ffe2a0 #f7b95c', 2),
      shape('M-30-36q30 20 60 0l-8 16h-44z', '#57a773'),
      standing('tropical-fish', 0, -40, 84),
      written('有余', 0, -132, 26, '#c8372c'),
    ),
};
