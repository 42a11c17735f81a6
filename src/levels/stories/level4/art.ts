// A shore at dawn.

import { mountain } from '../../../../art/pictures/places/land';
import { water } from '../../../../art/pictures/places/nature';
import { place } from '../../../../art/pictures/places/place';
import { sky, stars, streaks } from '../../../../art/pictures/places/sky';
import type { Drawing } from '../../../../art/pictures/svg';
import { glow, line, shape, standing } from '../../../../art/pictures/things/shapes';
import { drawings as suns } from '../suns/drawings';

/**
 * The path is left open and used twice: closed by V900H-500z it is the filled beach, and by itself
 * the pale line along the same edge.
 */
const shore = 'M-500 236Q-250 190 0 226T500 210';

/**
 * The shared drawings come first, so an equal key below would replace one of them. The key is the
 * place 'dawn-shore' from scene.ts with 'backdrop-' in front.
 */
export const drawings: Record<string, Drawing> = {
  ...suns,
  'backdrop-dawn-shore': place(
    sky('#4a4a94 #8f6ab0 #e08fae #ffc9a4', 20),
    stars(6, -420, '#fff', 40) + streaks('#ffd9d0', 3, -640, -60, 8),
    glow(0, 10, 420, '#ffe0b0', 0.7),
    mountain(-360, 20, 420, 120, '#8a78b4', '#7466a4') +
      mountain(390, 20, 340, 90, '#8a78b4', '#7466a4'),
    water(10, 250, '#f0b0b0 #a98ac4 #6f8fc4', '#fff0e0', 5),
    shape(`${shore}V900H-500z`, '#f4d8c4 #dcb09c #b98a88') + line(shore, '#fff6ee', 14),
    standing('spiral-shell', -20, 400, 56) + standing('coral', 330, 380, 84),
  ),
};
