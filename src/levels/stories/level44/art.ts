// A bedroom with a large window: a full moon before dawn, the sun after it. And what a rooster needs.
import { place } from '../../../../art/pictures/places/place';
import { curtains, floorBoards, wall, window } from '../../../../art/pictures/places/room';
import { stars } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { plank } from '../../../../art/pictures/things/parts';
import {
  box,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Colours for one time of day. The wall, floor, sky and hills strings hold two colours separated
 * by a space, the rest hold one, and room hands them on to the drawing helpers as they are.
 */
interface Light {
  wall: string;
  pattern: string;
  skirting: string;
  floor: string;
  joint: string;
  sky: string;
  disc: string;
  shine: string;
  hills: string;
  frame: string;
  curtain: string;
  rug: string;
}

const night: Light = {
  wall: '#353a72 #4a4f8c',
  pattern: '#41467f',
  skirting: '#2a2e5c',
  floor: '#564a80 #3d3563',
  joint: '#342c58',
  sky: '#141b44 #2f3f86',
  disc: '#fff0b8',
  shine: '#fff3c4',
  hills: '#1b2450 #121838',
  frame: '#7d7fb4',
  curtain: '#7a5fb0',
  rug: '#6a5a9a',
};
const day: Light = {
  wall: '#ffe6b8 #ffd79a',
  pattern: '#ffdca4',
  skirting: '#c98a55',
  floor: '#e0a468 #b97a48',
  joint: '#a0653a',
  sky: '#ff9f8a #ffc98a',
  disc: '#ffec9a',
  shine: '#fff0a0',
  hills: '#8fc46a #5f9f4a',
  frame: '#fff4dc',
  curtain: '#f2806a',
  rug: '#f0705f',
};

/**
 * Both times of day share one geometry, so fading one picture over the other moves nothing but the
 * colours. The stars depend on light being the night object itself; a copy with equal colours
 * would get none.
 */
const room = (light: Light): Drawing => {
  // Painted back to front, so the hills come last and cover what lies behind them. The view is 460
  // by 360 around its own origin, a little more than the 440 by 330 given to the window, which
  // leaves no bare edge.
  const view =
    box(-230, -180, 460, 360, light.sky) +
    (light === night ? stars(6, 900, '#fff', 160) : '') +
    glow(0, -10, 230, light.shine, 0.8) +
    disc(0, -10, 146, light.disc) +
    shape('M-230 130Q-120 90 0 128T230 116V180H-230Z', light.hills);
  // The same 236 goes to the wall and to the floor boards; change both together or they no longer
  // meet.
  return place(
    wall(light.wall, 'dots', light.pattern, 236, light.skirting),
    window(0, -225, 440, 330, view, light.frame, 0),
    curtains(0, -420, 470, 380, light.curtain),
    floorBoards(236, light.floor, light.joint),
    oval(0, 440, 360, 90, light.rug, 'opacity=".55"'),
  );
};

const toes = drawing(
  120,
  130,
  line('M60 8V70', '#f0601f', 18) +
    line('M60 68L16 104M60 68L60 116M60 68L104 104', '#f0601f', 17) +
    line('M54 10V66', '#ff9a5a', 5),
);

const comb = drawing(
  120,
  80,
  shape('M8 76Q-4 30 26 34Q24 4 50 20Q64 -8 78 20Q104 6 98 36Q124 36 112 76Z', '#ff5a4a #d8342c'),
);

/**
 * A larger open lifts the upper half and lowers the under half. With 0 the tips are at y 40 and
 * 56, with 26 at 14 and 82. Above 34 the lower tip would leave the 90 high picture.
 */
const beak = (open: number): Drawing =>
  drawing(
    80,
    90,
    shape(`M4 ${45 - open / 3}L76 ${40 - open}L8 ${62}Z`, '#ff8a2a #f0601f') +
      shape(`M8 52L62 ${56 + open}L6 74Z`, '#d84f1a'),
  );

/**
 * Each feather starts 14 higher than the one before and ends further left and higher: the tips are
 * at 112 66, 90 40 and 68 14. A fourth would need a fourth colour.
 */
const tail = drawing(
  130,
  150,
  times(3, (i) =>
    line(
      `M12 ${132 - i * 14}Q${70 + i * 6} ${120 - i * 26} ${112 - i * 22} ${66 - i * 26}`,
      ['#ff6a4a', '#ffb43a', '#4fc08a'][i],
      22,
    ),
  ),
);

/** A bed seen from its foot: he lies between these two. */
const head = drawing(
  440,
  330,
  box(6, 40, 34, 286, lit('#a8623a'), 12) +
    box(400, 40, 34, 286, lit('#a8623a'), 12) +
    plank(22, 58, 396, 190, '#c07a48', 40) +
    box(62, 110, 316, 130, '#ffffff #d5def2', 50) +
    line('M90 140Q220 124 350 140', '#c3cfe8', 5),
);
/**
 * As wide as the headboard, and the scene shows both at 430, so their sides line up. The dots fill
 * two rows of six: number 7 lands in column 1 of row 1, at 123 126.
 */
const quilt = drawing(
  440,
  190,
  box(20, 120, 400, 66, lit('#a8623a'), 14) +
    shape('M22 26Q220 -18 418 26Q440 90 426 158Q220 176 14 158Q0 90 22 26Z', lit('#e86a8a', 0.7)) +
    shape('M22 26Q220 -18 418 26L421 54Q220 14 19 54Z', '#ffe3ea') +
    times(12, (i) => disc(58 + (i % 6) * 65, 82 + Math.floor(i / 6) * 44, 10, '#ffc0d0')),
);

export const drawings: Record<string, Drawing> = {
  'backdrop-oversleeper': room(night),
  'backdrop-oversleeper-dawn': room(day),
  'rooster-toes': toes,
  'rooster-comb': comb,
  'rooster-beak': beak(0),
  'rooster-beak-open': beak(26),
  'rooster-tail': tail,
  'sleepy-headboard': head,
  'sleepy-quilt': quilt,
};
