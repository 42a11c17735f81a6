// A stone bridge in the middle of the evening.

import { growth, pillar } from '../../../../art/pictures/places/land';
import { bank, water, willow } from '../../../../art/pictures/places/nature';
import { place, put } from '../../../../art/pictures/places/place';
import { mist, sky, streaks, sun } from '../../../../art/pictures/places/sky';
import type { Drawing } from '../../../../art/pictures/svg';

/**
 * The scene asks for this as `lovers-bridge`, without the prefix in the key. The pieces are listed
 * from far to near: sky and sun first, then pillars, mist and water, then bridge, bank, willow and
 * growth, so that what is near covers what is far.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-lovers-bridge': place(
    sky('#5a5fb0 #c97ab8 #ff9a8a #ffd08a', 40),
    streaks('#ffe0c8', 8, -560, -200) + sun(0, -190, '#ffe08a', 96),
    pillar(-400, 40, 320, 250, '#8a6fb4 #d990a8') + pillar(400, 40, 320, 300, '#8a6fb4 #d990a8'),
    mist(30, 150, '#ffe6d0'),
    water(20, 260, '#ffb88a #d9829c #7a6ab0', '#fff0c8', 6),
    put('stone-bridge', 0, 216, 1.6),
    bank(232, '#c9b86a #7f9c58 #4f7a58', '#ffe8a0', 3),
    willow(-490, 290, 620, '#8aa858', 6),
    growth(280, '#4a7448', ['#fff', '#ffc4d8'], 5, 30),
  ),
};
