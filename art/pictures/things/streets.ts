// Fences, ladders and what stands along a way.
import { plank, shadow } from './parts';
import { at, box, disc, line, lit, shape, type Table, thing, times } from './shapes';

const post = (x: number): string =>
  shape(`M${x - 13} 0V-62q0-5 4-9L${x} -80l9 9q4 4 4 9V0z`.replace(/V-62/, 'V-62'), '#fff6e4') +
  shape(`M${x + 4}-76l5 5q4 4 4 9V0H${x + 4}z`, '#e3cfae');

export const streets: Table = {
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
  'farm-gate': () =>
    thing(
      250,
      150,
      plank(-122, -146, 26, 142, '#8f5a30', 8) + plank(96, -146, 26, 142, '#8f5a30', 8),
      times(4, (i) => plank(-94, -124 + i * 28, 188, 15, '#c98a4b', 5)),
      line('M-88-28L88-116', '#b0743a', 13) + disc(82, -62, 7, '#59616d'),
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
  bench: () =>
    thing(
      280,
      140,
      shadow(260),
      line('M-104-130V-10M104-130V-10', '#4a5866', 12),
      times(3, (i) => plank(-132, -132 + i * 23, 264, 17, '#c98a4b', 6)) +
        plank(-136, -60, 272, 20, '#d99a5b', 7),
    ),
  signpost: () =>
    thing(
      190,
      220,
      shadow(60),
      plank(-9, -214, 18, 204, '#8f5a30', 6),
      shape('M-80-196H60L86-170 60-144H-80z', '#8a5030') +
        shape('M-80-198H60L84-173 60-150H-80z', lit('#e0b27a')),
      shape('M-58-126H80V-82H-58L-82-104z', '#8a5030') +
        shape('M-58-128H80V-88H-58L-80-108z', lit('#d9a25b')),
    ),
};
