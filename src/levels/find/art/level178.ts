// A yard on an autumn evening, and six cats that want to be taken for something else.
import { tiledRoof } from '../../../../art/pictures/places/buildings';
import { slabs } from '../../../../art/pictures/places/land';
import { place } from '../../../../art/pictures/places/place';
import { cloud, sky, streaks } from '../../../../art/pictures/places/sky';
import { type Drawing, shade } from '../../../../art/pictures/svg';
import { written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  dice,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/** A cat's face around a point; 30 is half its width. */
const face = (x: number, y: number, fur: string, eyes = '#ffe27a', scale = 1): string =>
  at(
    x,
    y,
    times(2, (i) =>
      at(
        0,
        0,
        `<g transform="scale(${i ? -1 : 1} 1)">${shape('M-31-4L-30-38-8-24z', fur)}${shape('M-26-12L-26-30-14-22z', '#f2a6a0')}</g>`,
      ),
    ) +
      oval(0, 0, 32, 26, lit(fur, 0.6)) +
      times(2, (i) => {
        // Both parts of an eye share this middle. The dark part is 3 wide to each side but 7 high,
        // inside 7 by 8, which makes the upright slit of a cat.
        const side = i ? 13 : -13;
        return oval(side, -3, 7, 8, eyes) + oval(side, -3, 3, 7, '#2a1a1a');
      }) +
      shape('M-4 7h8l-4 5z', '#e8787c') +
      line('M0 12q-4 6-9 3M0 12q4 6 9 3', shade(fur, -0.5), 2.5) +
      line('M-18 8L-38 4M-18 12L-37 15M18 8L38 4M18 12L37 15', '#fff8e8', 2, 'opacity=".8"'),
    scale,
  );

/**
 * The point is the middle of the fruit and not its foot. It is drawn 52 wide and scaled to the
 * size: 40 gives about 0.77, leaf and gleam included.
 */
const persimmon = (x: number, y: number, size: number): string =>
  at(
    x,
    y,
    oval(0, 0, 26, 23, lit('#f5822a')) +
      oval(-9, -8, 7, 5, '#ffc58a', 'opacity=".8"') +
      shape('M0-26l6 6 12-1-8 8H-10l-8-8 12 1z', '#5d7a3a'),
    size / 52,
  );

/**
 * One dice for the fruits and for all the leaves of the yard. The fruits take their throws first,
 * three each, and the leaves go on from there: one fruit more or less moves every leaf, too.
 */
const chance = dice(7);
/**
 * A loose grid with six in a row: the remainder is the column, the whole part the row, and the
 * third row has only five. Number 8 is in column 2 of row 1 and starts from -358 and -286; the
 * throws then push it to the right and down and choose its size. The columns are 56 apart, so
 * neighbours may come to overlap, as fruits on a tree do.
 */
const fruits = times(17, (i) =>
  persimmon(
    -470 + (i % 6) * 56 + chance() * 26,
    -360 + Math.floor(i / 6) * 74 + chance() * 34,
    40 + chance() * 14,
  ),
);

/**
 * The point is the corner of the pane, with a frame of 8 around it. Three bars each way stand at
 * the quarters, so it works for any size: a width of 130 has them at 32.5, 65 and 97.5. Both lists
 * are joined to one path, drawn with a single stroke.
 */
const lattice = (x: number, y: number, width: number, height: number): string =>
  box(x - 8, y - 8, width + 16, height + 16, '#7a2c2a', 4) +
  box(x, y, width, height, '#ffe9a0 #ffb752') +
  line(
    times(3, (i) => `M${x + ((i + 1) * width) / 4} ${y}v${height}`) +
      times(3, (i) => `M${x} ${y + ((i + 1) * height) / 4}h${width}`),
    '#8a3a2c',
    5,
  );

/** Small beasts of clay guard every ridge: with a horn and a curled tail. */
const ridgeBeast = (x: number, y: number): string =>
  at(
    x,
    y,
    line('M12-6Q34-10 30-28T16-34', '#59617c', 7) +
      shape('M-16 0V-24Q-30-26-28-38-12-52 2-40 16-26 14 0z', '#59617c') +
      line('M-8-44Q-4-56 6-58', '#59617c', 6) +
      disc(-14, -36, 3, '#ffdf9a'),
  );

/**
 * One string, painted in its order. The wall, the door and the pillars all end at 50, and the
 * ledge from 28 to 54 comes after them to cover their feet. Of the doorway, which is 126 wide, one
 * leaf covers 46 on the left, and through the other 80 the light is seen. The beasts come after
 * the roof, since they sit on it, two by two and 74 apart.
 */
const hall =
  box(-170, -160, 760, 210, '#b5493a #8f332e') +
  lattice(-120, -110, 130, 100) +
  lattice(320, -110, 130, 100) +
  box(96, -130, 150, 180, '#5c2220', 4) +
  box(108, -118, 126, 168, '#ffd98a #f0a24a') +
  box(108, -118, 46, 168, lit('#a8402f')) +
  disc(144, -30, 5, '#ffcf5c') +
  [-160, 50, 262, 478].map((x) => box(x, -170, 24, 220, lit('#c8473a'), 4)).join('') +
  box(-190, 28, 780, 26, '#a99aa8 #857688', 4) +
  box(80, 46, 190, 16, '#b8a9b4', 3) +
  tiledRoof(200, -232, 860, 98, '#6d7592') +
  ridgeBeast(-30, -242) +
  ridgeBeast(44, -242) +
  ridgeBeast(232, -242) +
  ridgeBeast(306, -242);

/**
 * From back to front: the hall covers the sky, the slabs cover the foot of the hall, and the tree
 * stands on the slabs over its own shadow. The fruits follow the branches, to hang in front of
 * them. The leaves on the tree are turned any way, but those on the ground only by 60 to 120
 * degrees: the leaf is drawn upright, so near 90 it lies flat. The arguments are worked out in
 * this order, and the leaves throw the dice as they come.
 */
const yard = place(
  sky('#4a3f86 #b5639a #ff9a6b #ffd08a', 60),
  streaks('#ffd9b0', 4, -800, -300),
  cloud(300, -520, 1.2, '#ffc9b0', '#d98aa8') + cloud(-240, -640, 1, '#e8a0b8', '#a86aa0'),
  glow(-380, -120, 420, '#ffe0a0', 0.7),
  box(-500, -90, 360, 150, '#c9a79c #a98890') +
    box(-500, -112, 360, 30, '#6d7592') +
    times(10, (i) => disc(-486 + i * 36, -84, 14, lit('#7d86a4'))),
  hall,
  slabs(52, '#d9a88c #b98590 #8a6a88', '#6a4a6a', '#ffd9b8'),
  glow(170, 150, 330, '#ffc46a', 0.5),
  oval(-330, 92, 130, 20, '#4a2f4a', 'opacity=".35"'),
  line(
    'M-330 90Q-312-40-330-160M-326-70L-440-210M-324-100L-220-240M-330-150L-350-330',
    '#5a3a3c',
    34,
  ) + line('M-338 80Q-322-40-338-160', '#8a5a4c', 8),
  line('M-440-210L-490-290M-400-160L-480-170M-220-240L-170-320M-262-182L-170-200', '#5a3a3c', 14),
  fruits,
  times(14, () =>
    at(
      -470 + chance() * 330,
      -380 + chance() * 250,
      shape('M0-16Q14-2 0 16-14-2 0-16z', '#d9622c'),
      0.9,
      chance() * 360,
    ),
  ),
  times(16, () =>
    at(
      -480 + chance() * 700,
      110 + chance() * 560,
      shape('M0-14Q12-2 0 14-12-2 0-14z', '#e07a34', 'opacity=".8"'),
      0.8,
      60 + chance() * 60,
    ),
  ),
);

/**
 * Two discs make it thick: the lower one is a little larger and sits 3 further down, so its edge
 * shows below the face, from -5 to -1. The sign is centred on the upper disc, at -31, and not on
 * the whole piece.
 */
const piece = (sign: string, colour: string): Drawing =>
  thing(
    60,
    60,
    disc(0, -28, 27, lit('#b8713a')) +
      disc(0, -31, 26, lit('#f6d8a4')) +
      written(sign, 0, -31, 34, colour),
  );

/**
 * With the cats, the body comes first and the face after it; what follows the face lies over it,
 * such as the leaves of the persimmon, which cover the ears. The flower has nine petals at 40
 * degrees each, which close the ring of 360. The tub and the vat come after the dog and the fish
 * and hide their lower parts. The lines on the tub are 25 apart above and 21 below, as it grows
 * narrower.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-cat-yard': yard,
  'cat-as-persimmon': thing(
    110,
    116,
    at(
      0,
      -1,
      line('M0-116V-92', '#5a3a3c', 7) +
        oval(0, -46, 50, 44, lit('#f5822a')) +
        face(0, -44, '#f58a34', '#fff0a8', 1.15) +
        shape('M0-104l10 12 26-3-16 16H-20l-16-16 26 3z', '#5d7a3a'),
      0.94,
    ),
  ),
  'cat-as-beast': thing(
    100,
    130,
    line('M30-12Q56-30 40-70', '#6a7290', 13),
    shape('M-34 0Q-40-62-14-76H18Q42-50 36 0z', lit('#6a7290')),
    line('M-12-2V-30M10-2V-30', '#4a516c', 5),
    face(0, -88, '#6a7290', '#ffdf7a', 1.05),
  ),
  'cat-as-bun': thing(
    116,
    86,
    shape('M-54-4Q-58-62 0-66T54-4Q0 6-54-4z', '#fffdf6 #f0dcc8'),
    line('M-30-52Q-40-40-42-26M30-52Q40-40 42-26', '#e0c8b0', 4),
    face(0, -40, '#fff6ea', '#8fd0e8'),
    disc(0, -62, 5, '#e0483c'),
  ),
  'cat-as-coal': thing(
    110,
    104,
    shape('M-50-2Q-56-66 0-70T50-2z', lit('#3c3842')),
    times(4, (i) => disc(-27 + i * 18, -14, 4.5, '#1c1a22')),
    face(0, -58, '#45414c', '#ffe05a', 1.05),
  ),
  'cat-as-flower': thing(
    130,
    170,
    at(
      0,
      -1,
      shape('M-38-62H38L28-2H-28z', lit('#c8643c')) +
        box(-44, -74, 88, 18, lit('#d97848'), 5) +
        line('M0-70V-92', '#4f8a3c', 12) +
        shape('M0-76Q-50-70-56-100-16-104 0-76zM0-76Q50-70 56-100 16-104 0-76z', '#5fa348') +
        times(9, (i) => at(0, -118, oval(0, -40, 15, 19, lit('#f490b4')), 1, i * 40)) +
        face(0, -116, '#fff0dc', '#9fdc8a', 1.05) +
        shape('M-30-132Q-32-112-16-116-8-136-20-140z', '#f09a3c', 'opacity=".9"'),
      0.94,
    ),
  ),
  'cat-as-hat': thing(
    150,
    100,
    at(
      -6,
      -10,
      line('M50-22Q76-16 70 0', '#9a7048', 15) +
        shape('M-62-8Q-70-62 0-68T62-8Q0 8-62-8z', lit('#b08454')) +
        line('M22-62q10 18 4 40M42-52q8 14 4 32M4-66q6 10 4 18', '#7a5232', 7) +
        face(-22, -42, '#b98c5a', '#a8e07a') +
        line('M-34-62v8M-22-64v9M-10-62v8', '#7a5232', 5),
    ),
  ),
  /** Somebody has his bath already. */
  'dog-in-tub': thing(
    210,
    206,
    standing('dog-face', 0, -84, 112),
    times(9, (i) => disc(-76 + i * 19, -72 - (i % 3) * 6, 14, i % 2 ? '#ffffff' : '#eaf6ff')),
    disc(-10, -188, 12, '#ffffff') + disc(12, -186, 15, '#eaf6ff'),
    shape('M-94-72H94L78-4H-78z', '#a86a3c>#d99a5c>#8a5230'),
    times(6, (i) => line(`M${-62 + i * 25}-70L${-52 + i * 21}-6`, '#8a5230', 3)),
    line('M-90-54H90M-82-20H82', '#7d8aa0', 8),
  ),
  /** On whoever is being washed. */
  'soap-foam': thing(
    120,
    70,
    disc(-38, -18, 17, '#eaf6ff') + disc(38, -18, 17, '#eaf6ff') + disc(-14, -22, 22, '#ffffff'),
    disc(16, -24, 22, '#f4faff') + disc(0, -44, 17, '#ffffff') + disc(-22, -44, 8, '#eaf6ff'),
    disc(30, -54, 7, '#cfeeff') + disc(28, -56, 2.5, '#ffffff'),
  ),
  'fish-vat': thing(
    170,
    170,
    at(14, -92, standing('tropical-fish', 0, 0, 70), 1, -24),
    times(3, (i) => disc(-34 + i * 9, -122 - i * 12, 5 - i, '#cfeeff')),
    oval(0, -92, 74, 15, '#3f7fb0'),
    shape('M-78-94Q-92-30-52-6H52Q92-30 78-94 0-66-78-94z', lit('#eef4fa')),
    line('M-74-70Q0-42 74-70M-60-16H60', '#4f7fc4', 6),
    times(3, (i) => disc(-40 + i * 40, -38 + (i % 2) * 6, 8, '#7fa4dc')),
  ),
  'chess-cannon': piece('炮', '#c8372c'),
  'chess-general': piece('将', '#2a2a2a'),
};
