// A ring for duels in a bamboo grove.
import { place, put } from '../../../../art/pictures/places/place';
import { type Drawing, shade } from '../../../../art/pictures/svg';
import { plank, written } from '../../../../art/pictures/things/parts';
import {
  box,
  dice,
  faint,
  glow,
  line,
  lit,
  oval,
  shape,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * The joints are 90 to 150 apart and the first one lies as far below the top at -880. They are
 * drawn after the stem and stand out 2 on both sides.
 */
const stem = (x: number, width: number, colour: string, seed: number): string => {
  const chance = dice(seed);
  const joint = () => 90 + chance() * 60;
  let joints = '';
  for (let y = -880 + joint(); y < 80; y += joint())
    joints += box(x - width / 2 - 2, y, width + 4, 6, shade(colour, -0.25), 3);
  return box(x - width / 2, -900, width, 1000, lit(colour), 4) + joints;
};

/**
 * Spreads the stems evenly from -490 to 490 and shifts each by up to 20: nine stems are 122.5
 * apart. The count must be at least 2, since 1 would divide by zero. Adding i to the seed gives
 * each stem its own joints.
 */
const grove = (count: number, width: number, colour: string, seed: number): string => {
  const chance = dice(seed);
  return times(count, (i) =>
    stem(-490 + (i * 980) / (count - 1) + chance() * 40 - 20, width, colour, seed + i),
  );
};

/**
 * The side mirrors the flag, so the pole at -338 with 1 and the one at 338 with -1 both wave
 * towards the middle.
 */
const pole = (x: number, side: 1 | -1): string => {
  const off = (far: number) => x + far * side;
  const flag = `M${x} -206Q${off(46)} -190 ${off(30)} -130T${off(52)} -60L${x} -80Z`;
  return (
    box(x - 9, -210, 18, 330, lit('#a8623a'), 6) +
    shape(flag, '#f0543f #c8352c') +
    box(x - 16, -224, 32, 20, '#ffcf5c', 8)
  );
};

/**
 * A drum built from the bottom up: two ovals of equal width at 150 and 98, joined by a box. The
 * upper oval comes later and covers the straight top edge of the box.
 */
const ring =
  oval(0, 168, 428, 92, '#2f5a34', 'opacity=".35"') +
  box(-400, 96, 800, 54, lit('#a8623a')) +
  oval(0, 150, 400, 86, lit('#a8623a')) +
  oval(0, 98, 400, 86, lit('#e0a868', 0.6)) +
  oval(0, 98, 340, 68, '#d8483a #c23a32') +
  oval(0, 98, 300, 57, 'none', 'stroke="#ffd98a" stroke-width="6"');

/**
 * The ropes end at -262, below the upper edge of the plank at -284, so the plank hides their ends.
 */
const board =
  line('M-170 -900V-262M-30 -900V-262', '#7a4a2c', 7) +
  plank(-230, -284, 260, 96, '#8f4a2c', 12) +
  written('比武', -100, -238, 74, '#ffe3a0');

export const drawings: Record<string, Drawing> = {
  'backdrop-bamboo-ring': place(
    box(-500, -900, 1000, 1000, '#5fb36a #b9e09a #f1f9c8'),
    glow(0, -160, 480, '#fffde0', 0.9),
    faint(0.5, grove(17, 15, '#86c47a', 3)),
    grove(9, 26, '#5fae58', 40),
    box(-500, 60, 1000, 840, '#a4d65f #6fae45 #4f9440'),
    put('bush', -430, 120) + put('bush', 440, 130),
    pole(-338, 1) + pole(338, -1),
    board,
    ring,
  ),
};
