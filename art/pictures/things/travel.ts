// How people of old tales travel.
import { bloom, gold, plank, shadow, wood } from './parts';
import {
  at,
  box,
  disc,
  faint,
  line,
  lit,
  mirrored,
  shape,
  standing,
  type Table,
  thing,
  times,
} from './shapes';

/**
 * Draws ways to travel in old stories, mostly by repeating one shape along a formula. The sedan
 * chair's second curtain is the first one mirrored, so both need the same path. The boat's ribs
 * use the distance from the middle one: rib 2 bends up to -140, ribs 0 and 4 to -120. The magpies
 * follow half a sine wave, from y -8 at the ends to -64 in the middle, and being 84 wide at steps
 * of 49 they overlap. The bridge's railing posts rise by a cosine, the middle one starting at
 * -172.
 */
export const travel: Table = {
  'sedan-chair': () =>
    thing(
      330,
      300,
      shadow(220),
      plank(-160, -104, 320, 16, wood, 7),
      box(-84, -224, 168, 210, lit('#d9473f'), 6) +
        box(-52, -190, 104, 140, '#ffcf5c', 6) +
        shape('M-44-182H0Q-10-110-44-60z', lit('#b53b35')) +
        mirrored(0, shape('M-44-182H0Q-10-110-44-60z', lit('#b53b35'))),
      shape('M0-286L112-214H-112z', lit('#b53b35')) +
        disc(0, -284, 12, gold) +
        line('M-110-212H110', '#ffcf5c', 9),
      times(9, (i) => line(`M${-96 + i * 24}-208v16`, '#ffcf5c', 5)) +
        box(-84, -30, 168, 16, '#8a2f2a', 4),
    ),
  'covered-boat': () =>
    thing(
      400,
      170,
      shape('M-190-70Q-150-30-110-16H120Q160-30 192-82L150-62H-150z', lit('#7d4a2f')) +
        line('M-188-70L-150-60H150L190-82', '#c98a4b', 9),
      shape('M-90-62Q-90-146 0-146T96-62z', lit('#5a5a52')) +
        times(5, (i) =>
          line(
            `M${-62 + i * 32}-64Q${-62 + i * 32}-${120 + (2 - Math.abs(i - 2)) * 10} ${-50 + i * 27}-${128 + (2 - Math.abs(i - 2)) * 8}`,
            '#8a8a78',
            4,
          ),
        ),
      line('M150-150L112-6', '#c98a4b', 9) +
        faint(0.7, line('M-196-10h90M-60-6H90M130-10h60', '#e8faff', 6)),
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
  'magpie-bridge': () =>
    thing(
      480,
      150,
      times(9, (i) =>
        standing('black-bird', -196 + i * 49, -8 - Math.sin((i / 8) * 3.14) * 56, 84),
      ),
    ),
  'paper-umbrella': () =>
    thing(
      270,
      220,
      box(-5, -150, 10, 142, lit('#8a5a3c'), 4),
      shape(
        'M-126-106Q-60-200 0-206T126-106Q110-118 94-106 78-118 62-106 46-118 31-106 16-118 0-106-16-118-31-106-46-118-62-106-78-118-94-106-110-118-126-106z',
        lit('#e4574c'),
      ),
      times(7, (i) => line(`M0-204Q${(i - 3) * 22}-190 ${(i - 3) * 36}-110`, '#a8302a', 3)) +
        bloom(-50, -142, 11, '#fff') +
        bloom(44, -150, 11, '#fff') +
        disc(0, -208, 7, '#5a3326'),
    ),
};
