// What the shop sells in winter.
import { type Drawing, shade } from '../../../../art/pictures/svg';
import { shadow, written } from '../../../../art/pictures/things/parts';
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
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * The tool is drawn before the body, so the rim and the filling hide its lower end and it seems to
 * stand in the vat. The filling is 10 units narrower than the rim on each side, which leaves the
 * rim as a ring. The label is a square turned by 45 degrees about its own middle at -65, where the
 * word is written as well. A word of two signs gets size 32 to fit the diamond, a single sign 46.
 */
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

/**
 * Leans right and ends in a small hook bent down. It begins at -130, inside the rim of the vat,
 * which runs from -141 to -111.
 */
const dipper = line('M26-130L44-184', '#b8713a', 8) + line('M44-184q12-2 12 8', '#b8713a', 6);
/**
 * Begins at the same height as the dipper, but leans left and has no hook.
 */
const scoop = line('M-24-130L-46-172', '#dca566', 11);

/**
 * The paper lies 2 units higher than the darker box under it, so a thin edge shows below. The turn
 * goes round the point 0, 0, which is below the coupon and not in its middle; that spreads several
 * of them like a fan. With a turn of 44 the middle, 43 units above that point, moves about 30
 * units sideways.
 */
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

/**
 * The keys are the picture names used in the scene. art.ts spreads these into one record with the
 * other sets, where a repeated key would silently replace the earlier drawing. Parts of a thing
 * are laid over each other in the order given, so the stripes of the coat come before its collar
 * and buttons. Repeated parts count from 0: the four stripes lie at -104, -78, -52 and -26.
 */
export const goods: Record<string, Drawing> = {
  'soy-vat': vat('酱油', '#6a3a26', '#2a1410', dipper),
  'salt-vat': vat('盐', '#4f6a6a', '#ffffff', scoop),
  'tin-kettle': thing(
    156,
    130,
    faint(0.75, line('M58-84q-8-9 0-18t0-18M72-86q-7-8 0-15', '#fff', 6)),
    line('M-34-70Q0-124 34-70', '#4a4e58', 7),
    shape('M36-34L60-72 52-76 32-56z', lit('#aeb9c1')),
    shape('M-46-6Q-54-62-20-68H20Q54-62 46-6Q44-3 38-3H-38Q-44-3-46-6z', lit('#c3ccd3')),
    oval(0, -68, 24, 6, '#dfe5ea') + disc(0, -76, 6, '#4a4e58'),
    faint(0.6, line('M-32-24Q-36-44-24-54', '#fff', 6)),
  ),
  'cotton-coat': thing(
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
  'ration-coupons': thing(
    170,
    84,
    coupon('粮票', '#57a773', -44) + coupon('布票', '#3f8fd0', 0) + coupon('糖票', '#e4574c', 44),
  ),
  'cloth-and-ruler': thing(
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
  /** On what goes back. */
  'return-stamp': thing(
    72,
    72,
    disc(0, -36, 34, '#d8342a') + disc(0, -36, 29, '#fff4e4'),
    written('退', 0, -36, 42, '#d8342a'),
  ),
  'carp-picture': thing(
    120,
    160,
    box(-54, -154, 108, 146, '#8a2420', 3) + box(-49, -149, 98, 136, '#ffe2a0 #f7b95c', 2),
    shape('M-30-36q30 20 60 0l-8 16h-44z', '#57a773'),
    standing('tropical-fish', 0, -40, 84),
    written('有余', 0, -132, 26, '#c8372c'),
  ),
};
