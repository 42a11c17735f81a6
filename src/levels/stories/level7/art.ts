// The strong-room of a fort in the desert at night, and a bottle full of gold.
import { slabs } from '../../../../art/pictures/places/land';
import { place } from '../../../../art/pictures/places/place';
import { moon, sky, stars } from '../../../../art/pictures/places/sky';
import { goldHeap, pillars, wallTiles } from '../../../../art/pictures/places/stages';
import { type Drawing, shade } from '../../../../art/pictures/svg';
import { plank } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  cut,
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

/**
 * Outline of the window opening. The sides at x -190 and 190 rise from -30 to -330, and a half
 * circle of radius 190 closes the top at -520. The frame in the backdrop has the same form with
 * 214, so 24 of it stays visible around the opening; change both together.
 */
const arch = 'M-190-30V-330a190 190 0 0 1 380 0V-30z';

/**
 * Joined from back to front: sky, stars, moon, far dunes, near dunes. The dunes run wider and
 * lower than the arch, which trims them, so no gap shows at its edges.
 */
const desert =
  sky('#1b2b5c #4a5f9c #c99a8a', -30) +
  stars(4, -200) +
  moon(70, -430, 40) +
  shape('M-200-120Q-90-210 20-130T210-150V0H-200z', '#b98a6a #8a6a66') +
  shape('M-200-70Q-60-140 60-70T210-90V0H-200z', '#d9aa78 #a07a68');

/**
 * The glow comes first and so lies behind the holder; the fire comes last and stands in front of
 * the bowl.
 */
const torch = (x: number): string =>
  at(
    x,
    -190,
    glow(0, -70, 210, '#ffb84a', 0.6) +
      shape('M-11-20H11L6 70H-6z', lit('#6a4034')) +
      box(-17, -28, 34, 16, lit('#c98a3a'), 5) +
      standing('fire', 0, -22, 84),
  );

/**
 * The order matters: the frame goes in before the desert that covers its middle, and the sill
 * after both. The sill spans -44 to -18 and so hides the lower edge of the arch at -30.
 */
const backdrop = place(
  wallTiles(-900, 40, '#4a6a7a', '#34505f', 96),
  box(-500, -900, 1000, 300, '#22384a #22384a00'),
  shape('M-214-30V-330a214 214 0 0 1 428 0V-30z', lit('#7f98a0')),
  cut(arch, desert),
  box(-224, -44, 448, 26, lit('#93aab0'), 5),
  pillars([-420, 420], 50, '#5f7f8c', 84),
  torch(-300) + torch(300),
  slabs(40, '#c9a888 #a5836a #75594f', '#5f463f', '#ecd2b0'),
  goldHeap(-440, 110, 200, 90) + goldHeap(450, 120, 200, 110),
  glow(0, 260, 460, '#ffd98a', 0.25),
);

/**
 * Used three times for the bottle: as the tinted body, as the mask for the gold and as the outline
 * on top. A change here keeps the three in step, but the cork is placed by its own numbers.
 */
const glass = 'M-34-290H34L30-214Q112-178 112-92 110-6 44-4H-44Q-110-6-112-92-112-178-30-214z';
/**
 * All coins draw from this one generator, three numbers each: x, y, then the colour. One more call
 * in between shifts the numbers of the coins that follow.
 */
const chance = dice(5);
const coins = times(46, () => {
  // Draws of 0.75 and 0.5 give x 50 and y -70. Coins may land outside the glass, since the mask
  // cuts them off there.
  const [x, y] = [Math.round((chance() - 0.5) * 200), Math.round(-10 - chance() * 120)];
  return (
    oval(x, y + 4, 17, 10, '#c98a1f') + oval(x, y, 17, 10, chance() < 0.5 ? '#fff0a0' : '#ffd23f')
  );
});

/**
 * The scene asks for its pictures by these keys. In the bottle the cork comes last: it reaches
 * down to -270, over the rim of the glass at -290, and its collar covers the joint.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-fort': backdrop,
  'gold-bottle': thing(
    250,
    340,
    shape(glass, '#d9f4f4 #9fd4dc', 'opacity=".5"'),
    cut(glass, shape('M-120-120Q-50-150 0-128T120-124V0H-120z', '#ffd94f #e09a2c') + coins),
    line(glass, '#e8fbfb', 7),
    shape('M-84-104Q-84-160-40-184L-34-168Q-64-148-66-100z', '#fff', 'opacity=".85"'),
    box(-34, -328, 68, 58, lit('#b9783f'), 10) + box(-44, -276, 88, 18, lit('#e5b74a'), 8),
  ),
  pedestal: thing(
    300,
    120,
    oval(0, -8, 140, 14, '#1f303a', 'opacity=".4"'),
    plank(-110, -96, 220, 88, '#8f6f8a', 6),
    plank(-136, -116, 272, 28, '#b58fa8', 8),
    disc(0, -46, 24, '#ffcf5c') + box(-9, -55, 18, 18, shade('#8f6f8a', -0.3), 2),
  ),
  'gold-pile': thing(
    420,
    230,
    goldHeap(0, 0, 400, 190),
    standing('gem-stone', -80, -96, 70) + standing('crown', 30, -150, 90),
  ),
  spear: thing(
    40,
    270,
    box(-6, -210, 12, 210, lit('#8a5a3a'), 5),
    shape('M0-266L17-214 0-196-17-214z', lit('#d9e2ea')),
    shape('M-14-200H14L6-176 0-190-6-176z', '#e0503f'),
  ),
};
