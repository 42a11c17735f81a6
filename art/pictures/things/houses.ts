// Houses and what belongs to a yard.
import { shade } from '../svg';
import { knob, shadow } from './parts';
import { at, box, disc, faint, line, lit, oval, shape, type Table, thing, times } from './shapes';

/**
 * Buildings and yard things are drawn as SVG markup, with windows and roofs as helpers that
 * several of them share. A window's position and size mean the glass alone: the frame adds 5 on
 * each side and the sill sticks out by 8 and ends 12 below. Two houses come from one builder that
 * takes wall and roof colours. Layers run from back to front, so roofs follow walls and hide their
 * upper edges.
 */
const pane = (
  x: number,
  y: number,
  width: number,
  height: number,
  glass = '#a9d8ea #7fb9d6',
): string =>
  box(x - 5, y - 5, width + 10, height + 10, '#fff8ea', 5) +
  box(x, y, width, height, glass, 3) +
  line(`M${x + width / 2} ${y}v${height}M${x} ${y + height * 0.45}h${width}`, '#fff8ea', 5) +
  box(x - 8, y + height + 4, width + 16, 8, '#e0b27a', 3);

/**
 * The roof is an open chevron, not a filled triangle, so the gable stays visible below it. Its
 * inner feet lie 44 in from the outer ones: a half of 172 gives 128, the half width of the
 * farmhouse walls. Keep half above 44, or the inner feet cross over.
 */
const roof = (half: number, top: number, foot: number, colour: string): string =>
  shape(
    `M0 ${top}L${half} ${foot}H${half - 44}L0 ${top + 46}L${44 - half} ${foot}H${-half}z`,
    lit(colour),
  ) + line(`M${6 - half} ${foot - 4}L0 ${top + 4}`, shade(colour, 0.35), 6);

/**
 * The chimney goes first so that wall and roof hide its foot. The flowers take their x from a list
 * of five that has to match the repeat count, and odd ones sit 8 lower and are yellow.
 */
const farmhouse = (walls: string, tiles: string) =>
  thing(
    350,
    310,
    shadow(330),
    box(-104, -290, 40, 90, lit('#b0553f')) + box(-110, -298, 52, 14, lit('#8f4433'), 4),
    shape('M-128-178L0-288 128-178V-12H-128z', lit(walls, 0.5)),
    roof(172, -306, -158, tiles),
    pane(-104, -140, 56, 56) + pane(48, -140, 56, 56),
    box(-32, -124, 64, 112, '#8a4c30', 28) +
      box(-26, -118, 52, 106, lit('#c9694a'), 24) +
      knob(16, -62, 5),
    box(-40, -20, 80, 12, lit('#c3b7a4'), 3),
    disc(0, -190, 20, '#fff8ea') +
      disc(0, -190, 14, '#7fb9d6') +
      line('M0-204v28M-14-190h28', '#fff8ea', 4),
    oval(-96, -20, 34, 20, lit('#6fae3f')) + oval(94, -20, 38, 22, lit('#6fae3f')),
    times(5, (i) =>
      disc([-112, -94, -80, 80, 104][i], -26 + (i % 2) * 8, 5, i % 2 ? '#ffd23f' : '#ff8fb0'),
    ),
  );

export const houses: Table = {
  farmhouse: () => farmhouse('#fff3dc', '#ef7a3c'),
  'village-house': () => farmhouse('#e9ddc8', '#5f7f94'),
  // The outer two board lines start at -210 instead of -250. At x = -120 and 120 the wall is only
  // about 246 high, so the longer lines would stick out above it.
  barn: () =>
    thing(
      360,
      334,
      shadow(340),
      shape('M-150-196L-96-286 0-312 96-286 150-196V-10H-150z', lit('#c9473f', 0.7)),
      faint(
        0.25,
        times(9, (i) => line(`M${-120 + i * 30}-${i > 0 && i < 8 ? 250 : 210}V-14`, '#7d2a2a', 4)),
      ),
      line('M-164-186L-102-290 0-316 102-290 164-186', '#7a3b3b', 18) +
        line('M-162-190L-102-294 0-320', '#a05a50', 6),
      box(-64, -136, 128, 126, '#fff3dc', 6) +
        box(-56, -128, 54, 118, lit('#b03c37')) +
        box(2, -128, 54, 118, lit('#b03c37')),
      line('M-54-126L-4-12M-4-126L-54-12M4-126L54-12M54-126L4-12', '#fff3dc', 6),
      box(-30, -236, 60, 56, '#fff3dc', 5) +
        box(-23, -229, 46, 42, '#5a2f28', 3) +
        shape('M-23-196q12-16 22-6t24-2v17h-46z', '#f2c14e'),
    ),
  // The thatch follows the walls because its scalloped edge hangs over their top at -140. Its
  // eight straws fan out, from a spacing of 4 near the ridge to 32 at the eaves.
  hut: () =>
    thing(
      290,
      260,
      shadow(250),
      box(-100, -140, 200, 130, lit('#d9b083'), 6),
      times(7, (i) => line(`M${-84 + i * 28}-136V-14`, '#b8895a', 3)),
      box(-26, -104, 52, 94, '#7d4a2f', 4) +
        box(-21, -99, 42, 89, lit('#a8683a'), 3) +
        pane(46, -104, 38, 36, '#ffe9a0 #ffcb6b'),
      shape(
        'M-140-128Q-70-250 0-254T140-128Q120-112 100-126 80-112 60-126 40-112 20-126 0-112-20-126-40-112-60-126-80-112-100-126-120-112-140-128z',
        lit('#e0b552'),
      ),
      times(8, (i) => line(`M${-12 + i * 4}-240L${-112 + i * 32}-140`, '#b98a35', 3)),
    ),
  // The stones form three rows of three, with the middle row shifted by 6 so the joints do not
  // line up: index 4 lands at x = -21, y = -45. The rim is drawn last, over the top of the wall.
  // The rope comes before the bucket, whose handle it reaches.
  well: () =>
    thing(
      230,
      280,
      shadow(200),
      box(-84, -230, 16, 170, lit('#8f5a30')) + box(68, -230, 16, 170, lit('#8f5a30')),
      shape('M0-276L108-212H-108z', lit('#b0553f')) + box(-110, -216, 220, 13, lit('#8f4433'), 5),
      box(-76, -186, 152, 13, lit('#c98a4b'), 6) +
        line('M0-180V-120', '#e9d8b4', 5) +
        line('M84-180h18v22', '#59616d', 7),
      shape('M-22-128H22L17-88H-17z', lit('#b8793e')) +
        line('M-21-118H21', '#7c858e', 5) +
        line('M-20-128Q0-150 20-128', '#7c858e', 4),
      box(-92, -84, 184, 74, '#b9b3aa #958d86', 12),
      times(9, (i) =>
        box(
          -84 + (i % 3) * 57 + (Math.floor(i / 3) % 2) * 6,
          -62 + Math.floor(i / 3) * 17,
          50,
          14,
          lit('#cfc8bd'),
          5,
        ),
      ),
      box(-100, -88, 200, 22, lit('#ddd6ca'), 10),
    ),
  // The paw sign is drawn after the roof, around its own origin at 0, -122. Its two inner toes,
  // indexes 1 and 2, sit 4 units higher than the outer ones, which gives the toes their arch.
  kennel: () =>
    thing(
      210,
      190,
      shadow(200),
      shape('M-80-116L0-176 80-116V-10H-80z', lit('#d9925a')),
      faint(
        0.3,
        times(4, (i) => line(`M-78 ${-92 + i * 26}H78`, '#8a4c30', 3)),
      ),
      box(-38, -96, 76, 88, '#5a3326 #3f2219', 36),
      roof(104, -188, -98, '#d9473f'),
      at(
        0,
        -122,
        oval(0, 4, 10, 8, '#fff3dc') +
          times(4, (i) => disc(-11 + i * 7.4, -6 - (i % 3 ? 4 : 0), 3.8, '#fff3dc')),
      ),
    ),
  'dog-bowl': () =>
    thing(
      120,
      60,
      shape('M-42-44H42L54-8Q54-4 48-4H-48Q-54-4-54-8z', lit('#e4574c')) +
        oval(0, -44, 43, 9, '#f58a7c') +
        oval(0, -44, 35, 6, '#8f3a35'),
      at(0, -20, oval(0, 3, 7, 5, '#fff') + times(3, (i) => disc(-7 + i * 7, -5, 3, '#fff'))),
    ),
};
