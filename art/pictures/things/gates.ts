// Old gates, their locks and screens.
import { shade } from '../svg';
import { bloom, gold, plank, shadow } from './parts';
import {
  at,
  box,
  disc,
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
 * Gates and screens are composed as SVG markup from small string helpers. The closed and the open
 * gate pass different content into one frame, so their roof, sill and backing stay identical.
 * Everything is layered from back to front, and the exported table builds a drawing only when its
 * function is called.
 */
const ring = (x: number, y: number): string =>
  disc(x, y, 13, lit(gold)) +
  disc(x, y + 18, 15, 'none', `stroke="${shade(gold, -0.15)}" stroke-width="6"`);

/**
 * The content goes between the dark backing and the roof and sill, which are drawn later and cover
 * its edges. Wings end at -22, just behind the sill that starts at -24.
 */
const gateFrame = (inner: string): string =>
  shadow(310) +
  box(-136, -330, 272, 320, '#7a2f28', 4) +
  inner +
  plank(-156, -366, 312, 44, '#5f7683', 10) +
  times(10, (i) => disc(-140 + i * 31, -322, 14, lit('#7d94a0'))) +
  plank(-150, -24, 300, 18, '#b9b3aa', 4);

/**
 * Here x is the left edge. Twelve studs form three columns 38 apart and four rows 62 apart: index
 * 5 lands at x + 98, y = -212. Wings at -124 and 2 leave a slit of 4 in the middle.
 */
const gateWing = (x: number): string =>
  box(x, -296, 122, 274, lit('#d9473f'), 3) +
  times(12, (i) => disc(x + 22 + (i % 3) * 38, -274 + Math.floor(i / 3) * 62, 7, lit('#ffcf5c')));

export const gates: Table = {
  'old-gate': () =>
    thing(330, 380, gateFrame(gateWing(-124) + gateWing(2) + ring(-20, -160) + ring(20, -160))),
  'old-gate-open': () =>
    thing(
      330,
      380,
      gateFrame(
        box(-124, -296, 248, 274, '#ffe9b0 #f4c878') +
          standing('potted-plant', 0, -24, 110) +
          shape('M-124-296L-84-276V-12L-124-22z', lit('#c9413a')) +
          mirrored(0, shape('M-124-296L-84-276V-12L-124-22z', lit('#c9413a'))),
      ),
    ),
  'brass-lock': () =>
    thing(
      180,
      130,
      line('M-56-60V-96Q-56-114-38-114H38Q56-114 56-96V-60', '#8a6420', 15) +
        line('M-56-60V-96Q-56-114-38-114H38Q56-114 56-96V-60', '#f4cf6a', 8),
      plank(-78, -72, 156, 64, '#d9a23c', 16),
      disc(0, -46, 10, '#5a3a1c') +
        shape('M-5-44H5L9-22H-9z', '#5a3a1c') +
        bloom(-48, -42, 8, '#ffe9a0') +
        bloom(48, -42, 8, '#ffe9a0'),
    ),
  'bamboo-curtain': () =>
    thing(
      230,
      260,
      plank(-108, -254, 216, 20, '#8a5a3c', 8) +
        times(16, (i) => box(-100, -232 + i * 14, 200, 11, lit(i % 2 ? '#c9c46a' : '#b5b056'), 5)),
      line('M-60-236V-10M60-236V-10', '#8a6a3c', 5) +
        disc(-60, -10, 7, '#d9473f') +
        disc(60, -10, 7, '#d9473f'),
    ),
  'folding-screen': () =>
    thing(
      370,
      290,
      shadow(350),
      times(4, (i) => {
        // Even panels start 10 units lower, and the same lift is taken off their height. Both
        // kinds therefore end at y = -16, and the zigzag shows only along the top.
        const [x, lift] = [-176 + i * 88, i % 2 ? 0 : 10];
        return (
          plank(x, -278 + lift, 88, 262 - lift, '#8a4a34', 5) +
          box(x + 9, -266 + lift, 70, 226 - lift, '#fff6e0 #ead9b8', 3) +
          at(
            x + 44,
            -60,
            line('M0 0Q-14-60 6-120', '#7a5a48', 6) +
              [0, 1, 2, 3].map((k) => bloom(-10 + k * 9, -40 - k * 26, 8, '#f088a6')).join(''),
          )
        );
      }),
    ),
};
