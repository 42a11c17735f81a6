// Boxes, sacks and cages, and what they hide.
import { plank, shadow, written } from './parts';
import { box, disc, faint, line, lit, oval, shape, type Table, thing, times } from './shapes';

/**
 * The rice grains fill two rows of eight: i % 8 gives x from -34 to 36, and the division by 8
 * gives y -122 or -114. The cage bars follow the arch: for i 0 to 4 their tops lie at -162, -168,
 * -174, -168 and -162, just below its crown at -176. The base comes last and hides their lower
 * ends.
 */
export const boxes: Table = {
  'mystery-box': () =>
    thing(
      240,
      210,
      shadow(150),
      box(-66, -110, 132, 100, lit('#8e6bbf'), 8) + box(-14, -110, 28, 100, '#ffcf5c'),
      plank(-76, -134, 152, 34, '#a384d4', 8) +
        box(-14, -134, 28, 28, '#ffdf7a') +
        shape('M0-136Q-52-186-58-152T0-136Q52-186 58-152T0-136z', lit('#ffcf5c')) +
        disc(0, -140, 11, '#ffdf7a'),
      disc(0, -54, 27, '#fffaf0') +
        line('M-10-64Q-8-76 2-76T12-64Q12-56 2-50V-44M2-34v1', '#8e6bbf', 7),
    ),
  'rice-sack': () =>
    thing(
      160,
      170,
      shadow(140),
      shape('M-52-126Q-80-60-62-10H62Q80-60 52-126z', lit('#ecdcb8')) +
        shape('M-54-124Q0-150 54-124 40-104 0-106T-54-124z', '#fffdf6') +
        times(16, (i) => oval(-34 + (i % 8) * 10, -122 + Math.floor(i / 8) * 8, 4, 2.2, '#e4dccb')),
      disc(0, -60, 31, '#d9473f') + written('米', 0, -60, 42, '#fff'),
    ),
  'pet-cage': () =>
    thing(
      200,
      210,
      shadow(180),
      faint(0.35, box(-80, -150, 160, 130, '#fff', 10)),
      line(
        `M-82-22V-100Q-82-176 0-176T82-100V-22${times(5, (i) => `M${-54 + i * 27}-22V-${162 + (2 - Math.abs(i - 2)) * 6}`)}M-82-100H82`,
        '#8fa3b2',
        6,
      ),
      disc(0, -188, 12, 'none', 'stroke="#8fa3b2" stroke-width="6"') +
        plank(-92, -36, 184, 28, '#3fa79b', 8),
    ),
};
