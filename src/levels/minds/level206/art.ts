// A cat that tells fortunes, and its tent.
import { place } from '../../../../art/pictures/places/place';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import {
  at,
  box,
  disc,
  glow,
  line,
  lit,
  mirrored,
  oval,
  shape,
  standing,
  times,
} from '../../../../art/pictures/things/shapes';

const fur = '#f4a640';
const stripes = '#d67a22';
const gold = '#ffd45c';

/**
 * The outline reaches 10 units from its middle, so size is the radius: star(-66, 10, 12) is scaled
 * by 1.2 and reaches 12.
 */
const star = (x: number, y: number, size: number, colour = gold): string =>
  at(x, y, shape('M0-10Q2-2 10 0Q2 2 0 10Q-2 2-10 0Q-2-2 0-10z', colour), size / 10);

/**
 * The bone lies 104 above the origin, and head() scales that offset along with the strokes: -104 *
 * 0.82 + 12 puts it at about -73. In these drawings y grows downwards.
 */
const fishBone = at(
  0,
  -104,
  line('M0 16V-40', '#fffaf0', 6) +
    line('M-13-2L0-9 13-2M-15-16L0-23 15-16', '#fffaf0', 5) +
    shape('M-13-40Q0-72 13-40z', '#fffaf0') +
    disc(4, -48, 3, '#4a2a6a'),
);

/**
 * Each look has its eyes at x -33 and 33, so changing the look moves nothing else on the face.
 */
const eyes = {
  open: [-33, 33]
    .map(
      (x) =>
        oval(x, 2, 15, 17, '#d9f26a #8fc23a') +
        oval(x, 2, 5, 14, '#2b1d33') +
        disc(x + 5, -5, 4, '#ffffff'),
    )
    .join(''),
  shut: [-33, 33].map((x) => line(`M${x - 14} 2q14 13 28 0`, '#5a2e1a', 6)).join(''),
  wide: [-33, 33]
    .map(
      (x) =>
        disc(x, 0, 22, '#ffffff') + disc(x, 0, 18, '#8a6cf0 #4a2fb0') + star(x, 0, 15, '#fff6b0'),
    )
    .join(''),
};

/**
 * Gives back a function and not yet a drawing, hence head('open')(). Pieces are joined from back
 * to front: the ears come first so that skull and turban cover their roots, the fish bone last so
 * that it stands before the turban.
 */
const head = (look: keyof typeof eyes) => () => {
  const ear =
    shape('M-82-26L-104-100-34-74z', lit(fur)) + shape('M-80-42L-92-82-54-68z', '#f5a3a0');
  // The longest whisker ends at x -114 and the picture begins at -120, so there is little room for
  // longer ones.
  const cheek =
    line('M-82 14l20 4M-82 30l18-2', stripes, 7) +
    line('M-46 32L-112 22M-46 40L-114 44M-46 47L-104 64', '#fffaf0', 3);
  // Width and height come first, the left and top edges last: this spans x -120 to 120 and y -176
  // to 84. All looks share the frame, so the head stays put when a clip changes from one to
  // another.
  return drawing(
    240,
    260,
    ear +
      mirrored(0, ear) +
      oval(0, 14, 88, 66, lit(fur)) +
      oval(0, 40, 42, 27, '#fff6e6') +
      cheek +
      mirrored(0, cheek) +
      eyes[look] +
      shape('M-9 24H9L0 34z', '#e8697e') +
      (look === 'wide'
        ? oval(0, 49, 12, 11, '#7a2434')
        : line('M-17 40q8 10 17 0q9 10 17 0', '#5a2e1a', 4)) +
      shape('M-86-14Q-84-104 0-108Q84-104 86-14Q0-52-86-14z', '#3fb6a8>#1f8f92>#146a78') +
      line(
        'M-78-36Q-26-90 44-98M-40-34Q12-56 72-66M82-30Q40-72-44-94',
        '#8fe0cf',
        4,
        'opacity=".6"',
      ) +
      disc(0, -56, 17, gold) +
      disc(0, -56, 12, '#ff6f8a #c4274f') +
      disc(-4, -60, 3, '#ffffff') +
      at(0, 12, fishBone, 0.82),
    -120,
    -176,
  );
};

/**
 * The fields of the drawing are copied so that goesOn can be added. The cloth ends at y 84, which
 * is also the lower edge, -86 + 170, so there is no margin below the hem.
 */
const robe = () => ({
  ...drawing(
    230,
    170,
    shape('M-60-80Q0-104 60-80Q108-50 112 84H-112Q-108-50-60-80z', '#6a4fc8>#4f37a8>#36247c') +
      star(-66, 10, 12) +
      star(58, -18, 10) +
      star(76, 46, 13) +
      star(-40, 56, 9) +
      shape('M-58-82Q0-46 58-82L64-62Q0-22-64-62z', gold) +
      disc(0, -36, 15, '#fff0a8 #e8a81f') +
      line('M-8-36H8M0-36V-24', '#a8620f', 4),
    -115,
    -86,
  ),
  goesOn: true,
});

const paw = () =>
  drawing(
    70,
    64,
    shape('M-32 4Q-32-30 0-30T32 4 0 31-32 4z', lit(fur)) +
      oval(0, 9, 26, 19, '#fff6e6') +
      line('M-9 13v12M9 13v12', '#d9b48a', 4),
    -35,
    -32,
  );

/** From a raised left paw down to the elbow. */
const sleeve = () =>
  drawing(
    110,
    130,
    shape('M-28 0H28Q34 60 74 120H8Q-20 70-28 0z', '#6a4fc8>#4f37a8>#36247c') +
      box(-31, -6, 62, 15, gold, 7),
    -35,
    -8,
  );

/**
 * The ball reaches down to -20 + 96 = 76 and overlaps the band at 62 to 80, so it seems to sit in
 * its stand. Glows, sparks and highlight have to follow the ball, or it would hide them.
 */
const ball = () =>
  drawing(
    240,
    262,
    glow(0, -22, 118, '#c9b4ff', 0.7) +
      shape('M-58 70H58L82 118Q0 138-82 118z', `${gold} #c98a1f`) +
      box(-66, 62, 132, 18, '#fff0a8 #e0a02a', 9) +
      disc(0, -20, 96, '#7f63e0 #4b2fa8 #2c1a70') +
      glow(0, -4, 84, '#ff9fe0', 0.55) +
      glow(-20, -30, 70, '#9fe8ff', 0.6) +
      star(34, 22, 9, '#ffffff') +
      star(-40, 18, 6, '#ffffff') +
      star(20, -66, 7, '#ffffff') +
      oval(-42, -66, 26, 15, '#ffffff', 'opacity=".65" transform="rotate(-34 -42 -66)"'),
    -120,
    -128,
  );

/** Heavy cloths to both sides, and the night between them. */
const tent = (...more: string[]) => {
  // Both edges move 60 to the left on the way down, so a fold is 90 wide at the top and at the
  // bottom.
  const fold = (x: number, colour: string) =>
    shape(
      `M${x}-900H${x + 90}Q${x + 60}-500 ${x + 30}-190H${x - 60}Q${x - 10}-540 ${x}-900z`,
      colour,
    );
  // Folds start 62 apart but are 90 wide, so each laps 28 over its neighbour and no night shows
  // between them.
  const drape =
    times(4, (i) => fold(-520 + i * 62, i % 2 ? '#8a2f6a #5a1c52' : '#b04a80 #742a62')) +
    line('M-470-340Q-380-300-292-372', gold, 12);
  return place(
    box(-500, -900, 1000, 1800, '#241544 #4a2670 #6a3478'),
    glow(0, -380, 420, '#ff9fb8', 0.35),
    times(26, (i) => {
      // Remainders scatter the stars but give the same sky each time. For i = 5, x is 985 % 620 -
      // 310 = 55 and y is -880 + 655 % 640 = -865. The lowest possible y is -241.
      const [x, y] = [((i * 197) % 620) - 310, -880 + ((i * 131) % 640)];
      return star(x, y, 5 + (i % 4) * 2, i % 3 ? '#ffe9a8' : '#ffffff');
    }),
    standing('crescent-moon', 222, -330, 92),
    drape,
    mirrored(0, drape),
    ...more,
  );
};

/** A cloth with a golden fringe, full of stars, over a table whose edge is at a height. */
const table = (top: number) =>
  box(-500, top, 1000, 900 - top, '#5a2484 #3a1764 #2a1050') +
  times(18, (i) => star(((i * 271) % 960) - 480, top + 90 + i * 58, 8 + (i % 3) * 4, '#8a58b8')) +
  times(12, (i) => shape(`M${-500 + i * 84} ${top + 8}h84l-42 40z`, i % 2 ? '#ffb83f' : gold)) +
  box(-500, top - 10, 1000, 24, '#fff0a8 #e0a02a', 8);

/** The same tent in the light of a lamp, before the great moment. */
const show = () =>
  tent(
    shape('M-30-900H30L400 300H-400z', '#fff3b866 #fff3b810'),
    glow(0, -60, 430, '#d9a6ff', 0.6),
    times(14, (i) => {
      // Fourteen steps of a seventh of pi make one full round.
      const angle = (i * Math.PI) / 7;
      // The ring shares its middle, (0, -60), with the glow behind it: i = 0 gives (330, -60) and
      // i = 7 gives (-330, -60).
      const [x, y] = [Math.cos(angle) * 330, Math.sin(angle) * 330 - 60];
      return star(Math.round(x), Math.round(y), 10 + (i % 3) * 6);
    }),
  );

/**
 * The scene refers to these keys as strings, the two backdrops without their prefix, so both
 * places have to change together. The separate table starts at y 240, because its golden edge
 * begins 10 above the top of 250.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-cat-tent': tent(table(-222)),
  'backdrop-cat-show': show(),
  'seer-table': drawing(1000, 660, table(250), -500, 240),
  'seer-open': head('open')(),
  'seer-shut': head('shut')(),
  'seer-wide': head('wide')(),
  'seer-robe': robe(),
  'seer-paw': paw(),
  'seer-sleeve': sleeve(),
  'mind-ball': ball(),
};
