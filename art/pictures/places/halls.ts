// Halls of old stories and of shows. The floor begins close to the player.
import { shade } from '../svg';
import {
  at,
  box,
  disc,
  glow,
  line,
  lit,
  oval,
  shape,
  standing,
  type Table,
  times,
} from '../things/shapes';
import { lattice } from './buildings';
import { place, put } from './place';
import { floorBoards, floorTiles, wall } from './room';
import { crowd, pillars } from './stages';

/** Steps that grow wider to the front. */
const steps = (top: number, count: number, width: number, colour: string): string =>
  times(count, (i) => {
    // Each step is 44 wider on both sides and 34 lower than the one before. In the throne room the
    // half widths are 210, 254 and 298, at heights 34, 68 and 102.
    const [half, y] = [width / 2 + i * 44, top + i * 34];
    // At 36 high the boxes overlap by 2, so no gap shows between steps. The light strip, painted
    // over the upper 10, is the tread; the rest is the front.
    return (
      box(-half, y, half * 2, 36, `${shade(colour, -0.1)} ${shade(colour, -0.32)}`, 3) +
      box(-half, y, half * 2, 10, shade(colour, 0.3), 3)
    );
  });

/** Stripes of cloth that meet at the top of the mast. */
const tent = (top: number, bottom: number, one: string, other: string): string =>
  times(16, (i) => {
    // Seams are spaced by equal angles from the mast, so stripes widen towards the sides. The
    // outermost angle is 8 * 0.19 = 1.52, just under a quarter turn (1.571); with more stripes or
    // a larger factor the tangent would change sign and throw the edge to the other side. From
    // -760 to 60, part 9 lies at 158 and part 11 at 526.
    const x = (part: number) => Math.round(Math.tan((part - 8) * 0.19) * (bottom - top));
    // Neighbours share a seam through the same rounded x, so nothing shows between them.
    return shape(`M0 ${top}L${x(i)} ${bottom}H${x(i + 1)}z`, i % 2 ? one : other);
  });

/**
 * What is listed later stands nearer. In the throne room the pillars at 300 come before the floor
 * tiles and those at 440 after them, with a lower foot and a greater width; the steps must follow
 * the floor or it would cover them. In the inn each stair goes 26 to the right and 50 up, seven in
 * all. Its lanterns hang at -106 with a size of 74, which fits the cord that ends at -180: move
 * one and the other has to follow.
 */
export const halls: Table = {
  'backdrop-throne-room': () =>
    place(
      wall('#0f4a52 #1a6a6c', 'diamonds', '#e9c46a2e', 138),
      at(
        0,
        20,
        box(-200, -430, 400, 430, lit('#c9963a'), 12) +
          box(-178, -408, 356, 410, '#e9c46a #c98f34', 8) +
          glow(0, -220, 230, '#fff3b8', 0.8) +
          disc(0, -250, 120, 'none', 'stroke="#a8702a" stroke-width="9"') +
          disc(0, -250, 98, 'none', 'stroke="#fff0b0" stroke-width="5"'),
      ),
      pillars([-300, 300], 146, '#1f8a7a', 62),
      put('throne', 0, 36, 0.98),
      floorTiles(136, '#2f7f7a #1c5658', '#266c6a'),
      steps(34, 3, 420, '#7fb8a8'),
      pillars([-440, 440], 210, '#1f8a7a', 92),
      [-190, 190].map((x) => standing('red-paper-lantern', x, -330, 90)).join(''),
      glow(0, 330, 460, '#ffe9a0', 0.32),
    ),
  'backdrop-inn': () =>
    place(
      wall('#8a4a2a #b5693a #c9824a', 'boards', '#7a3f22', 142, '#5f3018'),
      times(4, (i) => lattice(-440 + i * 230, -440, 190, 180, '#ffe9b0 #ffcf7a', '#6a3820')),
      box(-500, -236, 1000, 26, lit('#6a3820'), 4) +
        times(24, (i) => box(-490 + i * 42, -300, 12, 66, lit('#a4602f'), 4)) +
        box(-500, -312, 1000, 18, lit('#7a4426'), 6),
      box(-330, -150, 420, 14, lit('#6a3820'), 4) +
        times(4, (i) => put('clay-jar', -280 + i * 105, -146, 0.52)),
      box(-370, 20, 500, 130, lit('#9c5a30'), 6) +
        box(-386, 4, 532, 26, lit('#c98a4b'), 6) +
        times(4, (i) => box(-350 + i * 118, 46, 104, 84, '#8a4c28', 5)),
      at(
        330,
        140,
        times(7, (i) =>
          box(-140 + i * 26, -(i + 1) * 50, 190, 50, `${shade('#a4602f', 0.2)} #7a4424`, 3),
        ) + line('M-140-70L60-440', '#5f3018', 16),
      ),
      floorBoards(140, '#b5743f #8a5028', '#54290f'),
      [-345, 95, 190]
        .map(
          (x) =>
            line(`M${x}-212V-180`, '#3a1c10', 4) +
            standing('red-paper-lantern', x, -106, 74) +
            glow(x, -140, 150, '#ffb860', 0.45),
        )
        .join(''),
      put('clay-jar', -330, 580, 1.1),
      glow(-40, 330, 480, '#ffd98a', 0.4),
    ),
  'backdrop-circus': () =>
    place(
      box(-500, -900, 1000, 1100, '#5a2f8a'),
      tent(-760, 60, '#7a48b4', '#ffd45c'),
      shape('M-500-130Q0 20 500-130V200H-500z', '#3a1f5a'),
      crowd(-90, 4, ['#e4574c', '#3f8fd0', '#f2b33d', '#57a773', '#e98ab4', '#fff3d6'], 5),
      line('M-500-330Q0-150 500-330', '#3a1f5a', 6) +
        times(11, (i) => {
          // The middle of each of 11 equal shares, so no lamp sits at the very end of the rope.
          const part = (i + 0.5) / 11;
          // Follows the rope's own curve, 8 units lower. Its control point lies 180 below its
          // ends, and twice that gives the 360. The middle lamp, part = 0.5, hangs at 0 and -232,
          // where the rope is at -240.
          const [x, y] = [part * 1000 - 500, -322 + 360 * part * (1 - part)];
          // The bulb goes over its glow, and with a radius of 13 it still reaches the rope 8
          // above.
          return glow(x, y, 60, '#fff3a8', 0.9) + disc(x, y, 13, '#fffbe0');
        }),
      box(-500, 130, 1000, 770, '#f4b86a #dc8f48 #b86a3a'),
      times(11, (i) =>
        box(-510 + i * 94, 92, 94, 66, i % 2 ? '#fffaf0 #e6dcd0' : '#e4475c #b82f4a', 8),
      ) + box(-500, 86, 1000, 12, '#ffd45c', 5),
      oval(0, 400, 400, 150, '#ffdfa0', 'opacity=".5"'),
      shape('M-24-760H24L390 400H-390z', '#fff6cf66 #fff6cf00'),
      [-300, 320].map((x) => standing('balloon', x, -84, 110)).join(''),
    ),
};
