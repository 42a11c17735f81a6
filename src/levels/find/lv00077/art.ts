// What only this flat has: the small things that tell why she is angry.
import { type Drawing, inside, shade } from '../../../../art/pictures/svg';
import { knob, plank, shadow, written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  disc,
  faint,
  line,
  lit,
  shape,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';
import { things } from '../../../../art/pictures/things/things';

/** A day in a red heart. */
const calendar = thing(
  130,
  166,
  box(-56, -156, 116, 152, '#6d4a6a', 8, 'opacity=".35"'),
  box(-60, -160, 116, 152, lit('#fffaf0', 0.5), 8),
  box(-60, -160, 116, 40, lit('#ef6f8f'), 8) + box(-60, -130, 116, 10, '#d95a7c'),
  written('纪念日', -2, -141, 25, '#fff'),
  times(20, (i) => box(-50 + (i % 5) * 20, -110 + Math.floor(i / 5) * 24, 14, 14, '#dccfbd', 3)),
  disc(17, -55, 27, '#fffaf0') + standing('red-heart', 17, -33, 44),
);

/** Only ice and pearls are left of it, and whose it was can be read. */
const emptyTea = thing(
  104,
  156,
  line('M10-96L26-150', '#e2557b', 10),
  shape('M-38-106H38L28-10Q27-4 20-4H-20Q-27-4-28-10z', '#f4fbfd #d4e8ee'),
  shape('M-31-40H31L28-10Q27-4 20-4H-20Q-27-4-28-10z', '#e0bd93'),
  at(-12, -36, box(-11, -11, 22, 22, '#ffffffd0', 4), 1, 18) +
    at(14, -40, box(-10, -10, 20, 20, '#ffffffd0', 4), 1, -24),
  times(7, (i) => disc(-21 + i * 7, -11 - (i % 2) * 8, 5, '#4a2f2a')),
  box(-36, -92, 72, 36, '#ef6f8f', 5) + written('我的', 0, -74, 28, '#fff'),
  box(-44, -116, 88, 12, lit('#fffaf0'), 6),
  shape('M-38-116Q-32-138 0-139T38-116z', '#ffffff', 'opacity=".55"'),
);

/**
 * A message of hers, at the left; y is its upper edge and its height is 24. Two grey bars stand
 * for writing too small to read, the second shorter, as a last line is.
 */
const long = (y: number) =>
  box(-32, y, 50, 24, '#fff', 5) +
  box(-27, y + 5, 40, 4, '#b9c4cc') +
  box(-27, y + 13, 30, 4, '#b9c4cc');
/**
 * His answer, at the right and 22 high. The one word sits in the middle of the bubble: 18 is 4
 * plus half of 28, and y + 11 is half the height.
 */
const short = (y: number) =>
  box(4, y, 28, 22, '#8fdc6f', 5) + written('哦', 18, y + 11, 17, '#2f5a2a');

/**
 * The four messages leave 4 between them: the first goes from -126 to -102, the next starts at
 * -98, and the last ends at -22. The screen ends at -14, so there is no room for a fifth. They are
 * shifted by -2 because the screen runs from -38 to 34; that leaves 4 free on either side.
 */
const phone = thing(
  96,
  160,
  box(-42, -154, 88, 150, '#20242c', 14),
  box(-46, -156, 88, 150, lit('#ef6f8f'), 14),
  box(-38, -148, 72, 134, '#e6edf2', 8) + box(-38, -148, 72, 16, '#59b36a', 6),
  at(-2, 0, long(-126) + short(-98) + long(-72) + short(-44)),
);

/**
 * One line of bad smell, rising 44 in two bends: q bows to the left over the first 22, and t
 * mirrors that bend to the right for the rest. Each begins with its own M, so several can be
 * joined into one path. The highest starts at -104 and ends at -148, just inside the picture's
 * height of 150; starting higher, it would be cut off.
 */
const wave = (x: number, y: number) => `M${x} ${y}q-10-11 0-22t0-22`;

/** It has lain there since Monday. */
const clothes = thing(
  240,
  150,
  shadow(210),
  shape('M-104-8Q-112-52-70-58L-20-70 36-50 28-8z', lit('#4d6fa8')) +
    line('M-84-14Q-70-40-30-44', shade('#4d6fa8', -0.3), 5),
  shape('M-44-40Q-30-96 20-92L70-84Q104-60 102-8H-20z', lit('#f57f2c')) +
    line('M-4-52Q24-70 60-58M12-20Q44-40 84-28', shade('#f57f2c', -0.25), 5),
  at(
    -46,
    -50,
    shape('M-14-44H14V-14L40 0Q48 12 34 16L2 10Q-14 4-14-12z', lit('#f4efe2')) +
      box(-16, -50, 32, 12, '#57a773', 4) +
      disc(32, 8, 7, '#b9a58a'),
    1,
    -16,
  ),
  shape('M52-82l30-6 6 30q16 8 30 18 2 12-10 12-26 0-42-14z', lit('#8e6bbf')),
  faint(0.75, line(wave(-6, -104) + wave(22, -100) + wave(50, -94), '#7fae4a', 6)),
  standing('fly', -92, -82, 32),
);

/** Whoever did wrong kneels on it. */
const washboard = thing(
  210,
  60,
  shape('M-84-50H92L104-10H-100z', shade('#c98a55', -0.35)),
  shape('M-84-54H92L104-16H-100z', lit('#dca566', 0.6)),
  times(9, (i) => line(`M${-64 + i * 17}-49L${-74 + i * 19.4}-21`, '#a9683c', 6)) +
    times(9, (i) => line(`M${-61 + i * 17}-49L${-71 + i * 19.4}-21`, '#f2cd98', 2.5)),
);

/** A piece of the floor that does not lie flat, and what looks out from below. */
const looseFloor = thing(
  280,
  160,
  shape('M-112-118H112L138-4H-138z', '#4d2c20'),
  at(92, -92, standing('yen-banknote', 0, 30, 84), 1, 24),
  at(-6, -12, inside(things['floor-boards'](), -140, -150), 1, -4),
);

/**
 * Here y is where the heart stands, not its middle. In the photo it stands at -78, right on top of
 * the two faces, which are 56 high and stand at -22, and it reaches to about -108, still below the
 * photo's upper edge at -114.
 */
const heart = (x: number, y: number, size: number) => standing('red-heart', x, y, size);

/** The two of them in better days. */
const photo = thing(
  150,
  130,
  plank(-70, -126, 140, 122, '#f2b33d', 8),
  box(-58, -114, 116, 94, '#cfeaf6 #fdeee0', 3),
  standing('man-light-skin-tone', -26, -22, 56) + standing('woman-light-skin-tone', 26, -22, 56),
  heart(0, -78, 30),
);

/**
 * The keys are the names by which pictures are asked for, as chat.ts does with 'chat-phone'.
 * `washboard` takes its key from the constant, so renaming the constant renames the picture. The
 * three game cards turn by -22, 0 and 22 degrees about one point near their foot, which spreads
 * them like a fan with the last on top. The banknote is drawn before its envelope so that it
 * sticks out from behind. On the chat phone a plain strip covers the round lower corners of the
 * green head; the messages themselves are laid over it in chat.ts.
 */
export const drawings: Record<string, Drawing> = {
  'anniversary-calendar': calendar,
  'empty-tea': emptyTea,
  'phone-of-hers': phone,
  'worn-clothes': clothes,
  washboard,
  'loose-floor': looseFloor,
  'photo-of-two': photo,
  'game-cards': thing(
    180,
    140,
    times(3, (i) =>
      at(
        0,
        -8,
        box(-36, -112, 72, 104, '#fffaf0', 8) +
          box(-30, -106, 60, 92, lit(['#57a773', '#3f8fd0', '#e4574c'][i]), 5) +
          disc(0, -66, 20, '#ffe9a0') +
          standing(['turtle', 'wolf', 'dragon'][i], 0, -48, 40) +
          box(-22, -32, 44, 6, '#fffaf0', 3) +
          box(-22, -23, 30, 5, '#fffaf0', 2),
        1,
        (i - 1) * 22,
      ),
    ),
  ),
  'secret-money': thing(
    150,
    110,
    at(-8, -20, standing('yen-banknote', 0, 0, 90), 1, -14) +
      shape('M-62-64H62V-10Q62-4 56-4H-56Q-62-4-62-10z', lit('#e0b27a')) +
      shape('M-62-64L0-26 62-64', '#c98a55') +
      knob(0, -32, 8, '#e4574c'),
  ),
  'chat-phone': thing(
    330,
    590,
    box(-160, -584, 320, 580, '#2b3038', 42) +
      box(-146, -570, 292, 552, '#eef3f7', 30) +
      box(-146, -570, 292, 64, '#59b36a', 28) +
      box(-146, -530, 292, 26, '#59b36a') +
      box(-40, -562, 80, 10, '#2b3038', 5),
    box(-128, -80, 200, 44, '#fff', 22) +
      disc(104, -58, 24, '#59b36a') +
      shape('M94-68l24 10-24 10 5-10z', '#fff'),
  ),
};
