// Pieces of floor, and what lies below them.
import { shade } from '../svg';
import { written } from './parts';
import { at, box, disc, line, lit, shape, type Table, thing } from './shapes';

/**
 * Floor pieces and the treasures below them become SVG markup here. The gold bricks and the deed
 * are constant strings built once on loading, while a floor is put together on each call from a
 * material and a state. A brick is a front, a top and a right side that share corner points, with
 * x, y at the middle of its front foot.
 */
const brick = (x: number, y: number): string =>
  shape(`M${x - 34} ${y}L${x - 26} ${y - 28}H${x + 26}L${x + 34} ${y}z`, '#ffd94f #f2a92c') +
  shape(`M${x - 26} ${y - 28}L${x - 16} ${y - 38}H${x + 34}L${x + 26} ${y - 28}z`, '#fff0a0') +
  shape(`M${x + 26} ${y - 28}L${x + 34} ${y - 38} ${x + 44} ${y - 10} ${x + 34} ${y}z`, '#d9861f') +
  box(x - 16, y - 20, 32, 10, '#ffeb8f', 3);

/**
 * The upper brick comes last and its foot at -42 falls between the front edge (-36) and back edge
 * (-46) of the lower tops, so it appears to rest on them.
 */
const bricks = brick(-38, -8) + brick(36, -8) + brick(0, -42);

const deed =
  box(-44, -126, 92, 122, '#8f2a2a', 6) +
  box(-48, -130, 92, 122, lit('#d9473f'), 6) +
  box(-48, -130, 9, 122, '#a83430', 4) +
  disc(2, -92, 17, '#ffcf5c') +
  shape('M2-104l12 11h-4v11h-16v-11h-4z', '#d9473f') +
  written('房产证', 2, -48, 24, '#ffcf5c');

type Ground = 'boards' | 'tiles';

type State = 'whole' | 'cracked' | 'open';

/** A piece of floor as it lies before the player. */
function ground(kind: Ground, state: State) {
  // Both materials share the same slab and differ only in colours and joint lines.
  const [colour, joint] = kind === 'boards' ? ['#c98a55', '#8a5434'] : ['#ead9c0', '#b59f85'];
  const joints =
    kind === 'boards'
      ? 'M-36-116L-50-10M36-116L50-10M-104-84H-44M-46-44H46M42-76H104'
      : 'M0-116V-10M-112-66H112';
  // One path serves as both the filled hole and its bright rim, so the two cannot drift apart.
  const hole =
    'M-84-94L-50-104-34-96 4-106 34-98 70-104 88-82 78-64 96-44 70-24 34-30 6-18-30-28-64-20-92-40-78-62z';
  // Each row is x, y and turn in degrees for one broken piece beside the hole.
  const chips = [
    [-108, -18, 20],
    [104, -24, -14],
    [-112, -92, 60],
    [100, -108, 30],
  ];
  // A whole floor takes the empty string from both conditions. The joints are drawn before the
  // hole, which therefore interrupts them.
  return thing(
    280,
    150,
    shape('M-112-118H112L138-4H-138z', shade(colour, -0.3)),
    shape('M-112-120H112L136-10H-136z', lit(colour, 0.5)),
    line(joints, joint, 4),
    state === 'cracked'
      ? line(
          'M-6-66L-40-92-58-86M-6-66L20-100 14-112M-6-66L46-58 82-74M46-58L70-36M-6-66L-20-34 2-16M-20-34L-62-38-84-24',
          '#5a3323',
          6,
        ) + line('M-6-63L-40-89M-6-63L46-55', '#fff3dc', 2.5)
      : '',
    state === 'open'
      ? shape(hole, '#3b2219 #6b4028') +
          line(hole, shade(colour, 0.3), 5) +
          chips
            .map(([x, y, turn]) =>
              at(
                x,
                y,
                shape('M-16 6L-10-10 12-8 18 6z', shade(colour, 0.2)) +
                  shape('M-16 6H18L14 12H-12z', joint),
                1,
                turn,
              ),
            )
            .join('')
      : '',
  );
}

export const floors: Table = {
  'gold-bricks': () => thing(170, 90, bricks),
  certificate: () => thing(110, 140, deed),
  'floor-boards': () => ground('boards', 'whole'),
  'floor-boards-open': () => ground('boards', 'open'),
  'floor-tiles-cracked': () => ground('tiles', 'cracked'),
  'floor-tiles-open': () => ground('tiles', 'open'),
};
