// Things that nobody had forty years ago.
import type { Drawing } from '../../../../art/pictures/svg';
import { plank, shadow, written } from '../../../../art/pictures/things/parts';
import {
  at,
  box,
  disc,
  faint,
  glow,
  line,
  lit,
  oval,
  shape,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * x is the left edge and y the bottom, so a parcel can be set straight on a board. The tape is 10
 * wide and centred: for x -36 and width 44 it runs from -19 to -9. The label keeps 5 units from
 * the left and from the bottom whatever the size. On a narrow parcel it reaches over the tape, as
 * with width 27, where the tape starts at 8.5 and the label ends at 20; it is drawn last so that
 * it stays whole.
 */
const parcel = (x: number, y: number, width: number, height: number) =>
  box(x, y - height, width, height, lit('#d9a566'), 4) +
  box(x + width / 2 - 5, y - height, 10, height, '#f0d3a0') +
  box(x + 5, y - 14, 15, 9, '#fff', 2);

/**
 * The top of the board is at y - 4, so the load has to be built for that height: the tray at -34
 * carries parcels whose bottom is at -38. The board is 88 wide and reaches 4 units over each post
 * of the robot, which leaves no gap at the sides. With the trays at -34 and -92, the tallest
 * parcel below, 40 high, has 7 units of air under the upper board.
 */
const tray = (y: number, load: string) => load + plank(-44, y - 4, 88, 11, '#dfe7ec', 5);

/**
 * Eleven of the twelve answers are drawn here; the hamburger is not among them, and the open
 * parcel is only a prop. Order makes the depth: the toys in the claw machine come before the pale
 * streak on its glass, and the white balls in the parcel before its front, which hides their lower
 * part. The holes of the sheet mask need the evenodd rule, or the face behind would be covered.
 * The ring light is one circle stroked twice, 23 and then 16 wide, which leaves a dark edge of 3.5
 * on both sides. The watch shows 10:24 in plain strokes, not in written signs.
 */
export const novelties: Record<string, Drawing> = {
  'claw-machine': thing(
    140,
    200,
    glow(0, -120, 70, '#ff8fe0', 0.6),
    box(-58, -190, 116, 184, lit('#e85fae'), 12) + box(-58, -60, 116, 54, lit('#8e4fd8'), 10),
    times(7, (i) => disc(-45 + i * 15, -178, 5, i % 2 ? '#fff6a8' : '#8fe6ff')),
    box(-46, -164, 92, 98, '#2d2350 #6a4fa8', 6),
    standing('teddy-bear', -22, -64, 42) +
      standing('panda', 20, -64, 40) +
      standing('baby-chick', 0, -80, 32),
    line('M12-164V-142M12-142L0-130 3-118M12-142L24-130 21-118', '#dfe7ec', 5),
    faint(0.25, shape('M-46-66L-6-164H14L-26-66z', '#ffffff')),
    box(-40, -40, 34, 26, '#2d2350', 4) +
      line('M22-24V-44', '#dfe7ec', 5) +
      disc(22, -48, 9, '#ffcf5c') +
      disc(42, -28, 6, '#5fff9a'),
  ),
  'ring-light': thing(
    140,
    210,
    glow(0, -140, 70, '#fff6d6', 0.9),
    line('M0-86V-16M0-22L-34-5M0-22L34-5', '#35333d', 8),
    disc(0, -140, 50, 'none', 'stroke="#35333d" stroke-width="23"'),
    disc(0, -140, 50, 'none', 'stroke="#fffdf2" stroke-width="16"'),
    box(-21, -178, 42, 76, '#24222a', 8) + box(-17, -173, 34, 66, '#ff8fb0 #8e6bbf', 5),
    standing('red-heart', 5, -142, 17) +
      standing('red-heart', -5, -126, 12) +
      box(-13, -118, 22, 5, '#fff', 2),
  ),
  /** Lies on a face and leaves room for eyes and mouth. */
  'sheet-mask': thing(
    120,
    112,
    shape(
      'M-52-62Q-50-106 0-108T52-62Q50-12 0-6T-52-62zM-36-50Q-22-32-8-48-20-68-36-50zM36-50Q22-32 8-48 20-68 36-50zM-19-28Q0-10 19-28 0-38-19-28z',
      '#ffffff #e3f1f5',
      'fill-rule="evenodd" stroke="#bcd6de" stroke-width="2.5"',
    ),
    line('M-3-50L-5-38H4M-51-44L-39-40M51-44L39-40', '#bcd6de', 2.5) +
      shape('M-34-88Q-20-98-8-98L-14-90Q-24-90-34-82z', '#fff'),
  ),
  'robot-dog': thing(
    190,
    140,
    oval(-4, -7, 78, 7, '#1d0f0c', 'opacity=".3"'),
    line('M-50-76L-66-40-52-8M34-76L18-40 32-8', '#7d8a96', 13),
    line('M-66-80L-82-104', '#f57f2c', 8),
    box(-72, -98, 124, 40, lit('#f2f5f7'), 15) + box(-58, -88, 70, 8, '#5fe0ff', 4),
    line('M-36-70L-52-38-36-8M48-70L32-38 48-8', '#24222a', 14) +
      times(2, (i) => disc(i ? 48 : -36, -70, 12, '#f57f2c')),
    box(34, -130, 56, 48, lit('#f2f5f7'), 14) + box(48, -122, 40, 30, '#1c2436', 10),
    disc(60, -108, 6, '#5fe0ff') +
      disc(77, -108, 6, '#5fe0ff') +
      shape('M38-126L34-144 52-130z', '#f57f2c'),
  ),
  'vr-goggles': thing(
    150,
    80,
    box(-70, -56, 140, 20, '#35333d', 6),
    box(-54, -70, 108, 56, '#b9c6d0', 20) + box(-54, -74, 108, 56, '#ffffff #d5dee5', 20),
    box(-42, -64, 84, 34, '#24222a #4a4d70', 14),
    line('M-30-44Q-16-58 0-46T30-50', '#5fe0ff', 5) + disc(24, -56, 4, '#ffd76a'),
  ),
  'self-heating-pot': thing(
    130,
    136,
    faint(0.7, line('M-20-108q-9-10 0-20M4-110q-9-10 0-20M26-108q-9-10 0-20', '#fff', 7)),
    shape('M-54-84H54L44-8Q43-3 36-3H-36Q-43-3-44-8z', lit('#24222a')),
    shape('M-52-72H52L47-24H-47z', lit('#e4382f')),
    written('自热锅', 0, -48, 30, '#ffe36e'),
    box(-60, -96, 120, 15, lit('#f2f5f7'), 7) +
      shape('M-46-96Q0-108 46-96z', '#ffffff', 'opacity=".8"'),
  ),
  'wall-watch': thing(
    120,
    200,
    disc(0, -194, 5, '#c9a05c') +
      shape('M-26-192H26L32-140H-32zM-32-66H32L25-6Q0 0-25-6z', lit('#f57f2c')),
    times(4, (i) => oval(0, -48 + i * 11, 4, 3, '#b8501a')),
    box(-52, -152, 104, 98, '#8d99a3', 26) +
      box(-48, -149, 96, 92, '#15161c', 23) +
      box(50, -116, 8, 26, '#8d99a3', 3),
    line('M-32-92H-16L-9-104 3-80 11-92H32', '#5fff9a', 5),
    standing('red-heart', 0, -56, 21) +
      line(
        'M-28-134v20M-20-134h11v20h-11zM-1-128v1M-1-120v1M7-134h11v10H7v10h11M26-134v10h10m0-10v20',
        '#ffffff',
        4,
      ),
  ),
  hoverboard: thing(
    190,
    70,
    glow(0, -18, 62, '#5fe0ff', 0.7),
    box(-86, -52, 26, 50, '#24222a', 12) + box(60, -52, 26, 50, '#24222a', 12),
    box(-74, -42, 72, 24, lit('#8e4fd8'), 10) + box(2, -42, 72, 24, lit('#8e4fd8'), 10),
    box(-8, -38, 16, 16, '#35333d', 4) +
      box(-62, -24, 44, 6, '#5fe0ff', 3) +
      box(18, -24, 44, 6, '#5fe0ff', 3),
  ),
  'smart-toilet': thing(
    170,
    150,
    glow(-6, -30, 70, '#5fc8ff', 0.55),
    shape('M18-76Q22-142 46-142 62-142 60-112L54-70z', lit('#f7fafc')),
    shape('M-64-72H62V-14Q62-4 52-4H-22Q-40-4-46-28-64-44-64-72z', lit('#ffffff')),
    oval(-4, -74, 64, 11, '#dbe5ec') + oval(-8, -75, 48, 7, '#5fc8ff'),
    line('M22-78Q12-126-12-120-30-114-30-80', '#8fdcff', 6) +
      disc(-34, -96, 4, '#8fdcff') +
      disc(-4, -130, 4, '#8fdcff'),
    box(24, -56, 32, 18, '#24323d', 5) +
      disc(32, -47, 3.4, '#5fff9a') +
      disc(40, -47, 3.4, '#ffd76a') +
      disc(48, -47, 3.4, '#ff6f91'),
  ),
  'glowing-shoe': thing(
    130,
    92,
    at(
      0,
      -7,
      glow(0, -16, 46, '#7dff5f', 0.9) +
        standing('running-shoe', 0, 4, 104) +
        line('M-44-8H46', '#b8ff5f', 8),
    ),
  ),
  /** Just unpacked. */
  'open-parcel': thing(
    184,
    140,
    shadow(140),
    shape('M-62-92L-82-122 2-118 0-92zM62-92L84-124 4-118 0-92z', lit('#e6bd85')) +
      box(-62, -96, 124, 20, '#7d5330'),
    times(9, (i) => disc(-50 + i * 12.5, -88 + (i % 3) * 4, 9, i % 2 ? '#ffffff' : '#e8eef2')),
    box(-62, -82, 124, 74, lit('#d9a566'), 4) + box(-8, -82, 16, 30, '#f0d3a0'),
    box(-50, -48, 62, 32, '#fffaf0', 3) + written('百货', -19, -32, 25, '#c8382c'),
    shape('M-62-82L-86-66-84-56-62-70zM62-82L86-66 84-56 62-70z', lit('#c98f50')),
  ),
  'courier-robot': thing(
    150,
    268,
    shadow(110),
    box(-46, -28, 92, 20, lit('#35333d'), 9) +
      box(-50, -168, 10, 146, lit('#f2f5f7'), 4) +
      box(40, -168, 10, 146, lit('#f2f5f7'), 4),
    tray(-34, parcel(-36, -38, 44, 40) + parcel(11, -38, 27, 26)) +
      tray(-92, parcel(-22, -96, 50, 38)),
    box(-54, -230, 108, 76, lit('#ffffff'), 26) + box(-43, -220, 86, 56, '#1c2436', 18),
    line('M-28-194q8-12 16 0M12-194q8-12 16 0', '#5fe0ff', 6) +
      line('M-8-182q4 6 8 0 4 6 8 0', '#5fe0ff', 4),
    shape('M-44-222Q-40-262 0-262T44-222z', lit('#f57f2c')) +
      box(-58, -228, 116, 11, lit('#d9621a'), 5) +
      written('快递', 0, -241, 26, '#fff'),
    at(0, -152, box(-20, 0, 40, 7, '#5fe0ff', 3)),
  ),
};
