// Machines for air, floors and fun.
import { enamel, plank, shadow } from './parts';
import { at, box, disc, faint, line, lit, oval, shape, type Table, thing, times } from './shapes';

/**
 * Household machines are drawn as layered SVG markup and offered through a table of functions. The
 * fan turns four blades by 90 degrees and eight wires by 45 around the point 0, -186. Its hub
 * comes last to hide where they meet, and moving the fan head means changing that height in every
 * part.
 */
const tableFan = () =>
  thing(
    170,
    270,
    shadow(110),
    box(-48, -20, 96, 14, lit('#3f9fb0'), 7) + box(-7, -130, 14, 116, lit('#dfe7ea')),
    box(-24, -48, 48, 26, lit('#3f9fb0'), 8),
    times(3, (i) => disc(-12 + i * 12, -35, 4, '#fff')),
    disc(0, -186, 80, '#b9cdd3') + disc(0, -186, 72, '#f2fafb'),
    times(4, (i) =>
      at(0, -186, shape('M0 0Q-34-20-26-56 4-74 22-50 22-18 0 0z', lit('#67c3d3')), 1, i * 90),
    ),
    faint(
      0.6,
      times(8, (i) => at(0, -186, line('M0 0V-74', '#8fa9b1', 2.5), 1, i * 45)),
    ),
    disc(0, -186, 15, lit('#2f8394')),
  );

/**
 * Only x can be chosen; heights are fixed so that the pad lies on the floor. It is 72 wide, so
 * pads at -50 and 50 leave 28 between them.
 */
function pad(x: number): string {
  return (
    box(x - 36, -38, 72, 34, lit('#cfc8b8'), 15) +
    line(`M${x - 26}-22h16M${x - 18}-30v16`, '#39414b', 6) +
    disc(x + 12, -18, 5.5, '#e4574c') +
    disc(x + 24, -25, 5.5, '#e4574c')
  );
}

/**
 * The console's cables come first because the body covers their starts at y = -52 and the pads
 * cover their ends at -28.
 */
export const household: Table = {
  'air-conditioner': () =>
    thing(
      280,
      100,
      plank(-136, -98, 272, 88, enamel, 18),
      box(-116, -40, 232, 18, '#5f6b76', 8) + box(-110, -34, 220, 5, '#cfd9df', 2),
      box(66, -80, 48, 20, '#24414d', 5),
      line('M76-70h8M90-70h14', '#7dffcf', 5),
      box(-116, -82, 60, 5, '#cdd6db', 2),
    ),
  'electric-fan': tableFan,
  'game-console': () =>
    thing(
      200,
      120,
      line('M-50-52Q-90-60-70-28M50-52Q92-64 74-28', '#4a4f57', 5),
      plank(-66, -94, 132, 48, '#e7e2d6', 10),
      box(-34, -88, 68, 14, '#b53b3b', 4) +
        box(-28, -112, 56, 30, lit('#f2b33d'), 5) +
        box(-18, -106, 36, 12, '#fff3d6', 3),
      disc(-48, -62, 5, '#e4574c') + disc(48, -62, 5, '#7d8791'),
      pad(-50) + pad(50),
    ),
  'robot-cleaner': () =>
    thing(
      160,
      70,
      oval(0, -10, 74, 9, '#4a2418', 'opacity=".2"'),
      box(-72, -44, 144, 34, lit('#3d4650'), 16) + oval(0, -46, 72, 17, '#f7f9fa #d6dde2'),
      oval(0, -50, 17, 6, '#3d4650') + disc(-46, -26, 4, '#5fe0ff') + disc(-30, -24, 4, '#5fe0ff'),
    ),
};
