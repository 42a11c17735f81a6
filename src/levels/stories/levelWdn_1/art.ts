// A village road at dusk, with somebody's windows lit; and the light of the page that pretends.
import { tiledRoof } from '../../../../art/pictures/places/buildings';
import { growth, hills, town } from '../../../../art/pictures/places/land';
import { crown } from '../../../../art/pictures/places/nature';
import { place, put } from '../../../../art/pictures/places/place';
import { sky, stars, streaks } from '../../../../art/pictures/places/sky';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { box, disc, glow, line, lit, shape, times } from '../../../../art/pictures/things/shapes';
import { drawings as pages } from '../../../Game/Page/art';

const wayHome = place(
  sky('#2b2a66 #7a4a8f #e8788a #ffc48a', 60),
  stars(6, -330, '#fff4d8', 46),
  streaks('#ffd0b0', 8, -420, -40, 8),
  glow(-210, -40, 380, '#ffe0a0', 0.9) + disc(-210, -30, 62, '#ffb45c'),
  hills(20, 120, '#9a5a8a #7a4a7c', '', 3),
  town(90, ['#5c3f72', '#6a4678', '#513a6a'], '#ffd98a', 11, 110),
  hills(120, 50, '#6a5a72 #4f4a66', '#e8a08a', 5, 2),
  crown(-326, 190, 310, '#8a4a6a', '#4a3048', 4),
  hills(200, 24, '#5f7a62 #45604f #33483f', '#e0b084', 7, 2),
  shape('M-500 330Q-100 296 500 322V560Q-60 520-500 566z', '#c99a86 #9a6f78') +
    line('M-500 330Q-100 296 500 322', '#f0c4a0', 8, 'opacity=".7"') +
    times(6, (i) => line(`M${-470 + i * 170} 446h90`, '#f0d0b0', 7, 'opacity=".45"')),
  put('street-lamp', -60, 316) + glow(-60, 60, 210, '#ffe6a0', 0.8),
  growth(570, '#2a3f38', ['#ffb0c0', '#ffe0a0'], 4, 30),
);

/** The house that is written on: the upper half of 家 on its roof, the lower one on its wall. */
const roof = drawing(360, 150, tiledRoof(180, 22, 320, 112, '#b8402c'));
const wall = drawing(
  260,
  180,
  box(2, 0, 256, 178, '#a8683c', 8) +
    box(8, 0, 244, 172, '#fff0c4 #ffd98a', 6) +
    box(8, 0, 244, 22, '#c98a4b', 0, 'opacity=".55"') +
    box(2, 166, 256, 12, '#8f7a72', 4),
);

/** Falls to the lower right, with its fire behind it. */
const rock = drawing(
  260,
  260,
  shape('M8 8Q120 50 214 130L130 214Q50 120 8 8z', '#ffdf6a #ff7a2c') +
    shape('M60 60Q130 90 204 146L146 204Q90 130 60 60z', '#fff6c0 #ffc03c') +
    disc(184, 184, 62, '#5a3f4a') +
    disc(178, 178, 56, lit('#8f6a6a')) +
    disc(160, 166, 14, '#6a4a52') +
    disc(200, 190, 18, '#6a4a52') +
    disc(178, 214, 9, '#6a4a52'),
);

/** Long enough to be held by an arm that hangs down. */
const umbrella = drawing(
  440,
  520,
  line('M220 8V440', '#6fa5ad', 12) +
    line('M220 380V474Q220 504 194 504 168 504 168 476', '#3f727b', 17) +
    shape(
      'M8 186Q24 24 220 24 416 24 432 186 398 158 362 186 326 160 290 190 256 164 220 192 184 164 150 190 114 160 78 186 42 158 8 186z',
      '#8f80fb>#5040e8',
    ) +
    shape('M220 24Q300 60 290 190 256 164 220 192 184 164 150 190 140 60 220 24z', '#7466f2') +
    line(
      'M8 186Q42 158 78 186 114 160 150 190 184 164 220 192 256 164 290 190 326 160 362 186 398 158 432 186',
      '#1848b8',
      7,
    ),
);

export const drawings: Record<string, Drawing> = {
  'backdrop-way-home': wayHome,
  'home-roof': roof,
  'home-wall': wall,
  'falling-rock': rock,
  'long-umbrella': umbrella,
  'win-light': pages['win-light'],
};
