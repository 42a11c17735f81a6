// Fences, ladders and what stands along a way.
import { plank, shadow } from './parts';
import { at, box, disc, line, lit, shape, type Table, thing, times } from './shapes';

/**
 * Draws outdoor props that share one frame: zero is the middle of the lower edge, and later shapes
 * cover earlier ones. A fence post is 26 wide around x and rises to a point at -80. Its shaded
 * strip follows the right half of the same outline, so both paths must change together.
 */
const post = (x: number): string =>
  shape(`M${x - 13} 0V-62q0-5 4-9L${x} -80l9 9q4 4 4 9V0z`.replace(/V-62/, 'V-62'), '#fff6e4') +
  shape(`M${x + 4}-76l5 5q4 4 4 9V0H${x + 4}z`, '#e3cfae');

/**
 * Ladder rails come after the rungs to hide their ends. The bridge stones turn around a point 58
 * below the ground line, from -40 to 40 degrees, each partly covering the one before. The same
 * bridge code stands in travel, so a change here does not reach it.
 */
export const streets: Table = {
  // Seven posts from -132 to 132 reach 145 to each side, just inside the rails, which end at 148.
  fence: () =>
    thing(
      300,
      90,
      box(-148, -56, 296, 13, '#f3e3c6', 6) + box(-148, -30, 296, 13, '#f3e3c6', 6),
      at(
        0,
        -4,
        times(7, (i) => post(-132 + i * 44)),
      ),
    ),
  'wood-fence': () =>
    thing(
      300,
      110,
      box(-148, -80, 296, 16, lit('#c08a52'), 7) + box(-148, -42, 296, 16, lit('#c08a52'), 7),
      times(3, (i) => plank(-140 + i * 128, -104, 24, 100, '#a9703c', 8)),
    ),
  'long-ladder': () =>
    thing(
      110,
      330,
      times(8, (i) => plank(-40, -302 + i * 39, 80, 11, '#e0b27a', 4)),
      plank(-50, -326, 16, 322, '#c98a4b', 6) + plank(34, -326, 16, 322, '#c98a4b', 6),
    ),
  'hanging-rope': () =>
    thing(
      60,
      338,
      line('M0-322V-34', '#a8783c', 16) +
        times(20, (i) => line(`M-5 ${-312 + i * 14}l10 7`, '#ecd08a', 5)),
      disc(0, -30, 14, lit('#c9984f')) + line('M-6-18L-12-4M0-16V-3M6-18L12-4', '#c9984f', 5),
    ),
  'street-lamp': () =>
    thing(
      120,
      360,
      shadow(70),
      box(-22, -24, 44, 15, lit('#3f5560'), 5) + box(-6, -270, 12, 250, lit('#3f5560')),
      shape('M-30-328H30L20-268H-20z', '#fff3c4 #ffcb6b') +
        line('M-30-328L-20-268H20L30-328', '#3f5560', 6),
      shape('M-38-326Q0-364 38-326z', lit('#3f5560')) + disc(0, -350, 6, '#3f5560'),
    ),
  // The legs are painted first so the slats cross in front of them; slats 17 high at steps of 23
  // leave gaps of 6.
  bench: () =>
    thing(
      280,
      140,
      shadow(260),
      line('M-104-130V-10M104-130V-10', '#4a5866', 12),
      times(3, (i) => plank(-132, -132 + i * 23, 264, 17, '#c98a4b', 6)) +
        plank(-136, -60, 272, 20, '#d99a5b', 7),
    ),
  'stone-bridge': () =>
    thing(
      520,
      200,
      shape('M-250-10Q-170-130 0-136T250-10H150Q130-86 0-88T-150-10z', '#cfc6b8 #a39a8e'),
      times(9, (i) =>
        at(0, 58, box(-22, -168, 42, 40, i % 2 ? '#ddd5c8' : '#c3b9aa', 5), 1, -40 + i * 10),
      ),
      line('M-246-34Q-170-158 0-166T246-34', '#b5aa9c', 12) +
        times(7, (i) =>
          box(-184 + i * 58, -142 - Math.cos((i - 3) * 0.55) * 42 + 12, 15, 46, lit('#e4dccf'), 5),
        ),
    ),
};
