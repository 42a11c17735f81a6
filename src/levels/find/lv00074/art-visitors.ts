// Things of today that have no business in this lane.
import { type Drawing, inside } from '../../../../art/pictures/svg';
import { plank, written } from '../../../../art/pictures/things/parts';
import { screens } from '../../../../art/pictures/things/screens';
import {
  at,
  box,
  cut,
  disc,
  glow,
  line,
  lit,
  mirrored,
  oval,
  shape,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Hub and blade are both centred on x. The drone draws it at -74 and mirrors that for the other
 * side. The hub spans -80 to -68 there and so covers the end of the arm at -70; moving one means
 * moving the other.
 */
function rotor(x: number): string {
  return (
    box(x - 6, -80, 12, 26, lit('#4a5561'), 4) + oval(x, -83, 26, 5, '#9fb2c0', 'opacity=".75"')
  );
}

/** A phone with a bright screen; what it shows is drawn around its middle. */
const phone = (x: number, y: number, turn: number, scale: number, shown: string): string =>
  at(
    x,
    y,
    box(-21, -36, 42, 72, '#26303a', 8) + box(-16, -30, 32, 60, '#a5ecff #5b8def', 3) + shown,
    scale,
    turn,
  );

/**
 * Even numbers get the lighter grey, odd ones the darker. The four pillars at -84, -66, 18 and 36
 * thus come out light, dark, light, dark: the same pair on either side of the throne room.
 */
const grey = (i: number) => ['#8f8f93', '#6f6f74'][i % 2];

/**
 * The keys are the picture names used in scene.ts, most of them also in its answerSprites, so a
 * new name has to be changed there too. Within a drawing the later shapes lie over the earlier
 * ones: the nest has to follow the router to hide its foot, and the bubble of light has to come
 * before the phone that gives it.
 */
export const visitors: Record<string, Drawing> = {
  drone: thing(
    200,
    100,
    line('M-70-60L70-60', '#4a5561', 9) + box(-34, -76, 68, 40, lit('#f2f5f7'), 16),
    disc(0, -42, 12, '#39414b') +
      disc(-3, -45, 4, '#8fdcff') +
      line('M-26-36L-38-6M26-36L38-6', '#4a5561', 6),
    rotor(-74) + mirrored(0, rotor(-74)),
  ),
  'code-sign': thing(
    120,
    170,
    box(-50, -12, 100, 9, lit('#59b36a'), 4) + box(-6, -40, 12, 32, '#c3ccd3'),
    box(-54, -166, 108, 132, lit('#4fb565'), 12) + box(-42, -134, 84, 84, '#fff', 6),
    times(49, (i) => {
      // Turns the running number into a cell of a grid of seven by seven: 16 becomes column 2, row
      // 2.
      const [column, row] = [i % 7, Math.floor(i / 7)];
      // Marks blocks of two by two cells in three corners. The last condition leaves out the
      // fourth, at the lower right: (6, 0) is a corner, (6, 6) is not.
      const corner = (column < 2 || column > 4) && (row < 2 || row > 4) && !(column > 4 && row > 4);
      // The rest is filled by a fixed formula, not by chance, so the sign looks the same each time
      // it is drawn. Cell 3 gives 21 % 5 = 1 and is dark; cell 48 gives 354 % 5 = 4 and stays
      // empty. The cells are 9 wide at steps of 10.4, which makes 71.4 and fits the white field of
      // 84.
      return corner || (i * 7 + row * 3) % 5 < 2
        ? box(-36 + column * 10.4, -128 + row * 10.4, 9, 9, '#2b3038', 1)
        : '';
    }),
    written('扫码', 0, -150, 24, '#fff'),
  ),
  'delivery-box': thing(
    130,
    130,
    box(-58, -112, 116, 106, lit('#ff8a2b'), 10),
    box(-62, -122, 124, 22, lit('#ffa94d'), 8) +
      box(-58, -30, 116, 9, '#fff6d8', 0, 'opacity=".9"'),
    written('外卖', 0, -65, 48, '#fff'),
  ),
  'nest-router': thing(
    190,
    150,
    line('M-40-60V-132M0-60V-140M40-60V-132', '#39414b', 9),
    plank(-58, -84, 116, 40, '#4a5561', 9) + times(4, (i) => disc(-30 + i * 20, -66, 5, '#7dffa0')),
    shape('M-84-56Q0-30 84-56 78-4 0-4T-84-56z', '#b0834a #7d5530'),
    times(12, (i) =>
      line(
        `M${-78 + i * 12} ${-50 + (i % 3) * 5}q14 ${10 + (i % 4) * 4} 30 ${(i % 2) * 8}`,
        i % 2 ? '#d9b070' : '#6a4526',
        4,
      ),
    ),
    standing('front-facing-baby-chick', 56, -42, 54),
  ),
  /** As they sit on a head. */
  'big-headphones': thing(
    150,
    120,
    line('M-58-44Q-62-108 0-108T58-44', '#8a2a2a', 17) +
      line('M-58-46Q-60-106 0-106T58-46', '#f2584a', 11),
    line('M-40-86Q-24-102 0-103', '#ffc0b0', 4),
    times(2, (i) => {
      // The same 58 at which the band ends on either side; a wider band needs wider cups here.
      const x = i ? 58 : -58;
      // Each cup is even about its x, so one drawing does for both sides without mirroring. It
      // reaches from -70 to -10 and covers the band's ends near -45.
      return (
        box(x - 15, -70, 30, 60, lit('#3d4650'), 14) +
        box(x - 10, -58, 20, 36, lit('#f2584a'), 9) +
        disc(x, -40, 4, '#7dffa0')
      );
    }),
  ),
  'selfie-stick': thing(
    120,
    210,
    line('M-38-8L22-150', '#c3ccd3', 7) + line('M-42-4L-22-50', '#e4574c', 13),
    phone(28, -164, 14, 1.1, standing('smiling-face-with-smiling-eyes', 0, 14, 29)),
  ),
  /** What an emperor in an old film does between two orders. */
  'emperor-on-phone': thing(
    130,
    120,
    shape('M-56 0Q-54-46-4-48T50 0z', '#5a5a5e') +
      shape('M-12-47L0-28 12-47z', '#d9d9d9') +
      disc(0, -66, 23, '#dcdcdc') +
      box(-34, -104, 68, 8, '#3c3c40', 2) +
      shape('M-25-76Q-24-98 0-98T25-76Q0-86-25-76z', '#3c3c40') +
      times(5, (i) => line(`M${-30 + i * 15}-95v10`, '#f2f2f2', 4)) +
      line('M-12-68l6 2M8-66l6-2', '#3c3c40', 4) +
      shape('M-14-52Q0-60 14-52L6-30H-6z', '#6a6a6e'),
    line('M40-10L34-36', '#5a5a5e', 18) + glow(34, -52, 30, '#8fe6ff', 0.8),
    phone(34, -54, -10, 0.74, standing('red-heart', 0, 10, 24)) + disc(26, -34, 7, '#dcdcdc'),
  ),
  /** An old television that has only black and white. */
  'old-tv-palace': thing(
    230,
    240,
    inside(screens['old-tv'](), -115, -240),
    cut(
      'M-92-140q0-14 14-14h118q14 0 14 14v86q0 14-14 14h-118q-14 0-14-14z',
      box(-92, -154, 146, 114, '#cfcfd2 #a9a9ad') +
        shape('M-100-128Q-19-168 62-128V-118H-100z', '#55555a') +
        times(4, (i) => box([-84, -66, 18, 36][i], -118, 11, 80, grey(i))) +
        oval(-19, -92, 34, 30, '#e9e9ec'),
    ),
  ),
};
