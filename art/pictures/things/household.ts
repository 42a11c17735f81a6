// Machines for air, water and clothes.
import { enamel, knob, plank, shadow } from './parts';
import { at, box, disc, faint, line, lit, shape, type Table, thing, times } from './shapes';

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

function pad(x: number): string {
  return (
    box(x - 36, -38, 72, 34, lit('#cfc8b8'), 15) +
    line(`M${x - 26}-22h16M${x - 18}-30v16`, '#39414b', 6) +
    disc(x + 12, -18, 5.5, '#e4574c') +
    disc(x + 24, -25, 5.5, '#e4574c')
  );
}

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
  'water-heater': () =>
    thing(
      270,
      150,
      line('M-60-40V-4', '#4a90c9', 9) + line('M60-40V-4', '#e4574c', 9),
      box(-130, -142, 260, 108, '#b8c2c8', 52) +
        box(-130, -146, 260, 106, '#ffffff #e9edef #c7d0d5', 52),
      box(-96, -132, 180, 10, '#fff', 5),
      disc(86, -92, 23, '#8f99a5') +
        disc(86, -94, 19, '#fffaf0') +
        line('M86-94l9-10', '#e4574c', 4),
      faint(
        0.8,
        line(
          'M-70-84q-10-12 0-24t0-18M-44-84q-10-12 0-24t0-18M-18-84q-10-12 0-24t0-18',
          '#ff9d6c',
          7,
        ),
      ),
    ),
  'washing-machine': () =>
    thing(
      190,
      220,
      shadow(180),
      plank(-88, -214, 176, 202, enamel, 14),
      box(-76, -200, 60, 26, '#dbe2e6', 6) + knob(20, -188, 12, '#c3ccd3'),
      box(46, -198, 30, 18, '#24414d', 4) + line('M52-189h16', '#7dffcf', 4),
      disc(0, -96, 64, '#aeb9c1') +
        disc(0, -98, 56, '#e9eef1') +
        disc(0, -98, 46, '#4f9fc4 #9fdcf0'),
      shape('M-44-92Q-20-112 0-94T44-96Q40-52 0-52T-44-92z', '#e8f8ff'),
      shape('M-28-84q16-14 26 2t28-4q-4 26-28 26T-28-84z', '#e4574c') + disc(16, -72, 9, '#ffd23f'),
      times(5, (i) => disc(-30 + i * 14, -100 + (i % 2) * 8, 6, '#fff', 'opacity=".85"')),
    ),
  'electric-fan': tableFan,
  'sewing-machine': () =>
    thing(
      230,
      260,
      shadow(200),
      line('M-84-128L-66-12M84-128L66-12M-74-60H74M-66-12H66', '#4a4f57', 10),
      disc(40, -62, 34, 'none', 'stroke="#4a4f57" stroke-width="7"') +
        line('M40-96V-28M6-62H74', '#4a4f57', 4),
      box(-48, -34, 74, 12, lit('#6b7480'), 4),
      plank(-112, -142, 224, 22, '#b8713a', 7),
      box(-66, -156, 150, 16, lit('#2c3a4a'), 5),
      shape(
        'M50-154V-214Q50-238 26-238H-60Q-78-238-78-216V-186H-52V-206H6Q16-206 16-192V-154z',
        lit('#2c3a4a'),
      ),
      box(-68, -186, 6, 30, '#cfd6dc') + knob(56, -196, 15, '#cfd6dc'),
      line('M-40-222H24', '#ffcf5c', 5) + box(-22, -254, 14, 17, '#e4574c', 3),
    ),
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
};
