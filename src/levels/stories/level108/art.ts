// What a clever character needs: eyes beside its mouth, and a fan of feathers.
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { at, disc, line, shape, times } from '../../../../art/pictures/things/shapes';

const ink = '#2b2430';
/** Two eyes with room for a mouth between them. */
const eyes = (one: (side: number) => string): Drawing =>
  drawing(220, 70, one(-1) + at(0, 0, one(1)), -110, -35);
/**
 * `side` is -1 or 1 and puts the eye at x -82 or 82. `look` is not mirrored, so 3 moves both
 * pupils to the right and the eyes look the same way.
 */
const ball = (side: number, look = 0): string =>
  disc(side * 82, 0, 22, '#ffffff', `stroke="${ink}" stroke-width="4"`) +
  disc(side * 82 + look, 2, 10, ink) +
  disc(side * 82 + look + 4, -3, 3.5, '#ffffff');

const plume = (i: number): string => {
  // Seven feathers run from -66 to 66 degrees in steps of 22, so the fourth stands upright.
  const turn = -66 + i * 22;
  return at(
    0,
    0,
    shape('M0 0Q-26-60-18-120 0-150 18-120 26-60 0 0z', '#ffffff #dfe6ee') +
      line('M0-10V-118', '#a9b7c6', 3) +
      shape('M-14-112Q0-146 14-112 0-102-14-112z', '#5b6b80'),
    1,
    turn,
  );
};
/**
 * The discs come after the feathers and the handle to cover the point where they meet.
 */
const fan = drawing(
  300,
  240,
  times(7, plume) +
    line('M0-12V66', '#8a5a34', 13) +
    disc(0, -8, 19, '#c9483c') +
    disc(0, -8, 8, '#ffd76a') +
    line('M0 66Q-8 78 0 86', '#c9483c', 5),
  -150,
  -152,
);

/**
 * All four looks keep each eye centred 82 from the middle, so changing the picture does not shift
 * the eyes around the mouth.
 */
export const drawings: Record<string, Drawing> = {
  'liang-eyes': eyes((side) => ball(side, 3)),
  'liang-eyes-hurt': eyes((side) =>
    line(`M${side * 66}-0L${side * 98}-15M${side * 66} 0L${side * 98} 15`, ink, 8),
  ),
  'liang-eyes-glad': eyes((side) =>
    line(`M${side * 82 - 20} 10Q${side * 82}-22 ${side * 82 + 20} 10`, ink, 9),
  ),
  'liang-eyes-dizzy': eyes((side) =>
    line(
      `M${side * 82 - 14}-14L${side * 82 + 14} 14M${side * 82 + 14}-14L${side * 82 - 14} 14`,
      ink,
      8,
    ),
  ),
  'feather-fan': fan,
};
