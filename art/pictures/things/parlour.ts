// Things of a good parlour and of feasts.
import { gold, plank, shadow, written } from './parts';
import { at, box, cut, disc, line, lit, shape, standing, type Table, thing, times } from './shapes';

/**
 * The flower's five petals are 1.257 radians apart, a fifth of a turn, on a circle of 11 around
 * (0, -92). The first points straight up to (0, -103), the second lands near (10.5, -95.4). The
 * white disc follows to cover the place where they meet. Taking no arguments, the function can
 * serve directly as a table entry.
 */
const vase = () =>
  thing(
    130,
    210,
    shadow(76),
    shape(
      'M-20-196H20Q14-166 24-150 62-124 54-80 46-40 28-10H-28Q-46-40-54-80-62-124-24-150-14-166-20-196z',
      '#fdfefe>#e6eef5>#b9cadb',
    ),
    box(-26, -202, 52, 10, '#3f6fb8', 5) + line('M-27-148H27M-32-18H32', '#3f6fb8', 5),
    line('M-34-70q12-30 34-20t34-24M-20-60q6 20 20 16M14-88q4-20 20-18', '#3f6fb8', 5),
    times(5, (i) => disc(Math.sin(i * 1.257) * 11, -92 - Math.cos(i * 1.257) * 11, 8, '#5b8fd8')) +
      disc(0, -92, 6, '#fff'),
  );

/**
 * Paper, gold border and writing share the centre (0, -135), so the words need no adjusting for
 * their count. The room is fixed, though: at size 50 characters stand 52 apart, so four take about
 * 206 of the border's 248, while five would need 258 and run over it.
 */
function couplet(words: string) {
  return thing(
    74,
    270,
    box(-32, -264, 64, 258, lit('#e4473f'), 3) +
      box(-27, -259, 54, 248, 'none', 2, 'stroke="#ffcf5c" stroke-width="3"') +
      written(words, 0, -135, 50, '#3b2018', 'down'),
  );
}

/**
 * Turned parts are drawn once and repeated by angle. The clock's twelve marks step by 30 degrees,
 * and i % 3 makes those at 12, 3, 6 and 9 longer, 9 instead of 5. On the lucky sign the square is
 * turned by 45 degrees, while the character is added outside that turn to stay upright. Lanterns
 * hang at -24, -16, -8, -16 and -24, following the sag of their cord.
 */
export const parlour: Table = {
  vase,
  // Key lines are 17 apart from x -127, and a black key 10 wide starts 5 before its line, so it
  // straddles it. Skipping i = 2, 6, 9 and 13 leaves the groups of two and three known from a real
  // keyboard; a skipped key gives an empty string and so adds nothing. The keyboard shelf must
  // come before the keys, or it would cover them.
  piano: () =>
    thing(
      350,
      280,
      shadow(320),
      plank(-150, -268, 300, 258, '#4a3038', 10) + plank(-160, -276, 320, 20, '#5f3f48', 8),
      box(-126, -238, 252, 84, '#3a242c', 8) + box(-122, -234, 244, 80, lit('#5a3a44'), 7),
      plank(-164, -140, 328, 40, '#5f3f48', 6) + box(-144, -136, 288, 25, '#fffaf0', 3),
      times(17, (i) => line(`M${-127 + i * 17}-135v22`, '#b9aeb0', 2)) +
        times(16, (i) =>
          i % 7 === 2 || i % 7 === 6 ? '' : box(-132 + i * 17, -136, 10, 14, '#2b2730', 2),
        ),
      box(-36, -204, 72, 52, '#fffaf0', 3) +
        standing('musical-notes', 0, -158, 40) +
        box(-30, -26, 18, 9, gold, 3) +
        box(12, -26, 18, 9, gold, 3),
    ),
  'wall-clock': () =>
    thing(
      130,
      250,
      plank(-56, -244, 112, 236, '#9c5a38', 12) +
        disc(0, -184, 45, '#5a3826') +
        disc(0, -184, 40, '#fffaf0'),
      times(12, (i) => at(0, -184, box(-2, -36, 4, i % 3 ? 5 : 9, '#5a3826', 1), 1, i * 30)) +
        line('M0-184V-212M0-184L18-174', '#3b2a24', 6) +
        disc(0, -184, 5, '#e4574c'),
      box(-38, -128, 76, 102, '#4d2c20', 8) +
        line('M0-126L10-62', gold, 5) +
        disc(11, -54, 15, lit(gold)),
    ),
  'lucky-sign': () =>
    thing(
      150,
      150,
      at(
        0,
        -75,
        box(-48, -48, 96, 96, '#8f2a2a', 4) +
          box(-48, -50, 96, 96, lit('#e4473f'), 4) +
          box(-41, -43, 82, 82, 'none', 2, 'stroke="#ffcf5c" stroke-width="3"'),
        1,
        45,
      ) + written('福', 0, -75, 78, '#ffcf5c'),
    ),
  'couplet-left': () => couplet('春满人间'),
  'couplet-right': () => couplet('福到我家'),
  'lantern-row': () =>
    thing(
      460,
      150,
      line('M-226-138Q0-104 226-138', '#8f3a2c', 5),
      times(5, (i) => standing('red-paper-lantern', -176 + i * 88, -8 - Math.abs(i - 2) * 8, 112)),
    ),
  'lucky-knot': () =>
    thing(
      110,
      230,
      line('M0-222V-190M0-108V-84', '#d9473f', 6) +
        at(
          0,
          -148,
          times(4, (i) =>
            at(0, 0, disc(0, -34, 12, 'none', 'stroke="#d9473f" stroke-width="8"'), 1, i * 90),
          ) +
            box(-27, -27, 54, 54, '#d9473f', 8, 'transform="rotate(45)"') +
            line(
              'M-26 0L0-26M-13 13L13-13M0 26L26 0M0-26L26 0M-13-13L13 13M-26 0L0 26',
              '#ff9d8f',
              4,
            ),
        ),
      disc(0, -80, 10, lit('#57a773')) +
        cut(
          'M-20-70h40v66h-40z',
          times(7, (i) => line(`M${-12 + i * 4}-70V-6`, i % 2 ? '#e4574c' : '#c9413f', 4)),
        ),
    ),
  // Order gives the depth: tank, water, sand, plants and fish, then bubbles, and the pale streak
  // of glass in front of them all. The bubbles climb from -80 to -136, and the highest, with
  // radius 4, still stays below the water's surface at -150.
  aquarium: () =>
    thing(
      250,
      190,
      shadow(230),
      plank(-116, -28, 232, 20, '#7d4a2f', 5),
      box(-110, -174, 220, 150, '#dff6fd', 10) + box(-104, -150, 208, 122, '#8fe0f2 #3f9fcf', 6),
      shape('M-104-44Q-60-60-20-46T60-48 104-44V-28H-104z', '#f4d98a'),
      standing('coral', -68, -38, 58) +
        line('M76-40q-14-20 0-36t0-36M90-40q12-16 0-30', '#3f9f5a', 8),
      standing('tropical-fish', -14, -72, 60) + standing('fish', 44, -62, 44),
      times(5, (i) => disc(-46 + (i % 2) * 9, -80 - i * 14, 3 + (i % 3), '#fff', 'opacity=".8"')),
      shape('M-98-146h16v104h-16z', '#fff', 'opacity=".4"') +
        box(-114, -184, 228, 16, lit('#59616d'), 6),
    ),
  'copper-coin': () =>
    thing(
      130,
      130,
      disc(0, -60, 58, '#8a5a20') +
        disc(0, -64, 58, lit('#e0a94a')) +
        disc(0, -64, 48, 'none', 'stroke="#b57a2c" stroke-width="5"'),
      box(-14, -78, 28, 28, '#8a5a20', 2) +
        written('通', 33, -64, 25, '#8a5a20') +
        written('宝', -33, -64, 25, '#8a5a20') +
        written('吉', 0, -96, 25, '#8a5a20') +
        written('祥', 0, -33, 25, '#8a5a20'),
    ),
};
