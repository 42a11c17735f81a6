// What is found and sold here.
import type { Drawing } from '../../../../art/pictures/svg';
import { gold, knob, plank, shadow, written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  disc,
  faint,
  line,
  lit,
  shape,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Draws an open fan around its pivot at (0, -16), from back to front: ribs, paper, folds, letters,
 * seal and the golden knob over the point where the ribs meet. Without words there are neither
 * letters nor a seal.
 */
const fan = (words: string) => {
  const edge = (radius: number, from: number, to: number) => {
    // The turn is in radians, 0 pointing straight up and positive to the right. The cosine is
    // subtracted because y grows downwards in SVG: turn 0 at radius 150 gives '0.0 -166.0'.
    const point = (turn: number) =>
      `${(Math.sin(turn) * radius).toFixed(1)} ${(-16 - Math.cos(turn) * radius).toFixed(1)}`;
    return [point(from), point(to)];
  };
  // 1.25 radians are about 71.6 degrees, where the ribs below begin. Thirteen ribs in steps of
  // 11.94 degrees end at 71.68, the other edge of the paper.
  const [a, b] = edge(150, -1.25, 1.25);
  // The inner edge runs back from right to left, so that the outline goes round the paper once
  // without crossing itself.
  const [c, d] = edge(62, 1.25, -1.25);
  // The twelve folds start at -65.6 degrees, half a step after the first rib, and so lie midway
  // between the ribs. Letters stand 31 degrees apart around the middle: four of them at -46.5,
  // -15.5, 15.5 and 46.5, which leaves room for the seal at 58.
  return thing(
    310,
    180,
    times(13, (i) => at(0, -16, box(-3.5, -146, 7, 152, lit('#b8713a'), 3), 1, -71.6 + i * 11.94)),
    shape(`M${a}A150 150 0 0 1 ${b}L${c}A62 62 0 0 0 ${d}z`, '#fffaf0 #f1e2c4'),
    faint(
      0.4,
      times(12, (i) => at(0, -16, line('M0-64V-148', '#d9bd8f', 3), 1, -65.6 + i * 11.94)),
    ),
    [...words]
      .map((word, i) =>
        at(0, -16, written(word, 0, -108, 58, '#3b2a24'), 1, (i - (words.length - 1) / 2) * 31),
      )
      .join(''),
    words ? at(0, -16, box(-9, -84, 18, 18, '#d9473f', 3), 1, 58) : '',
    knob(0, -16, 8, gold),
  );
};

/**
 * The keys are the picture names used by the goods, the scene and the hint. Within a drawing the
 * later shapes cover the earlier ones: the fish lies between the block of ice and its paler faces.
 * The weave of the basket gets 3 shorter at both ends with each row, from 132 to 120 wide, to
 * follow the slanting sides.
 */
export const finds: Record<string, Drawing> = {
  'frozen-fish': thing(
    220,
    120,
    shape('M-98-88L-80-112H102L92-20 74-6H-98z', '#bfe9fa #8fcbe8'),
    standing('fish', -6, -4, 104),
    shape('M-98-88L-80-112H102L84-88z', '#f2fcff', 'opacity=".9"') +
      shape('M84-88L102-112 92-20 74-6z', '#6fb3d6', 'opacity=".6"'),
    faint(0.55, shape('M-90-14L-50-86H-24L-64-14zM10-14L48-86H58L20-14z', '#fff')),
    standing('snowflake', 62, -50, 30),
  ),
  'laundry-basket': thing(
    180,
    150,
    shadow(150),
    shape('M-66-90Q-50-138-10-122 20-146 48-116 76-112 68-84z', lit('#5b93d8')) +
      shape('M-60-88Q-44-116-12-104T22-88z', '#e67a8b') +
      shape('M14-96q20-26 44-4l-6 20H18z', '#ffd75e'),
    shape('M-74-90H74L60-10H-60z', lit('#e0b27a')),
    times(3, (i) =>
      line(
        `M${-66 + i * 3} ${-72 + i * 20}H${66 - i * 3}`,
        '#b8854a',
        5,
        'stroke-dasharray="12 9"',
      ),
    ) + box(-80, -96, 160, 15, lit('#c98a4b'), 7),
  ),
  'noodle-cup': thing(
    136,
    140,
    faint(0.6, line('M-14-112q-10-10 0-20M12-112q10-10 0-20', '#fff', 6)),
    shape('M-44-98H44L32-8Q32-4 26-4H-26Q-32-4-32-8z', lit('#fff3dc')) +
      shape('M-41-74H41L36-32H-36z', lit('#e4574c')) +
      written('面', 0, -53, 34, '#fff'),
    box(-48, -106, 96, 12, lit('#fffaf0'), 5) + line('M20-104L50-128M28-102L60-122', '#c98a4b', 5),
  ),
  'fan-plain': fan(''),
  'fan-written': fan('清风徐来'),
  'loose-board': thing(
    190,
    50,
    plank(-90, -42, 180, 36, '#c98a55', 4) +
      line('M-60-28H-10M10-20H66', '#a9683c', 4) +
      disc(-78, -25, 4, '#59616d') +
      disc(78, -25, 4, '#59616d'),
  ),
};
