// An old shop and what it sells.
import { plank, shadow } from './parts';
import {
  at,
  box,
  disc,
  glow,
  line,
  lit,
  shape,
  standing,
  type Table,
  thing,
  times,
} from './shapes';

/**
 * Draws a shop's goods and fittings, with jar as the shared piece for the row of sweets. A jar
 * stands on its own zero point and holds twelve balls, four to a row, with the middle row moved 3
 * to the right: ball 5 lands at x -2, y -20. Colours repeat through filling, which must not be
 * empty, or the paint would be undefined and flow would throw.
 */
const jar = (x: number, y: number, filling: string[]): string =>
  at(
    x,
    y,
    box(-26, -62, 52, 62, '#e9f6fb', 10, 'opacity=".9"') +
      times(12, (i) =>
        disc(
          -16 + (i % 4) * 11 + (Math.floor(i / 4) % 2) * 3,
          -9 - Math.floor(i / 4) * 11,
          6.4,
          filling[i % filling.length],
        ),
      ) +
      box(-20, -58, 8, 48, '#fff', 4, 'opacity=".7"') +
      box(-28, -74, 56, 15, lit('#e4574c'), 5),
  );

/**
 * Order gives the depth. The stove's top slab hides the lower end of the pipe, and the dark bars
 * lie over the fire. In the stall, eight awning strips of 40 span -160 to 160 and cover the post
 * tops, while the fruits, 58 wide at steps of 56, overlap by 2.
 */
export const shop: Table = {
  'candy-jars': () =>
    thing(
      200,
      90,
      jar(-64, -4, ['#ff8fb0', '#ffd23f', '#8fdc7a']) +
        jar(0, -4, ['#f57f2c', '#fff3d6', '#e4574c']) +
        jar(64, -4, ['#8e6bbf', '#6fc4dc', '#ffd23f']),
    ),
  'iron-stove': () =>
    thing(
      250,
      380,
      box(34, -372, 26, 220, lit('#59616d'), 4) + box(34, -372, 86, 26, lit('#59616d'), 8),
      shadow(170),
      glow(-10, -90, 110, '#ff9d3c', 0.55),
      line('M-60-30V-8M50-30V-8', '#3b4048', 14),
      box(-76, -156, 148, 130, lit('#4f5862'), 18) + box(-86, -166, 168, 18, lit('#3b4048'), 7),
      box(-50, -124, 86, 66, '#2b3038', 10) + box(-42, -116, 70, 50, '#ffc857 #e4574c', 8),
      times(4, (i) => box(-32 + i * 17, -118, 6, 54, '#2b3038')),
      standing('roasted-sweet-potato', -36, -162, 66),
    ),
  'fruit-stall': () =>
    thing(
      330,
      340,
      shadow(300),
      box(-138, -290, 12, 282, lit('#8a5a3c'), 3) + box(126, -290, 12, 282, lit('#8a5a3c'), 3),
      plank(-150, -136, 300, 126, '#c98a4b', 8),
      times(6, (i) => box(-140 + i * 48, -118, 40, 96, '#b8793e', 4)),
      times(5, (i) =>
        standing(
          ['watermelon', 'tangerine', 'red-apple', 'peach', 'grapes'][i],
          -112 + i * 56,
          -128,
          58,
        ),
      ),
      times(8, (i) =>
        shape(`M${-160 + i * 40}-320h40v62a20 20 0 0 1-40 0z`, i % 2 ? '#fff3d6' : '#e4574c'),
      ),
      box(-160, -332, 320, 20, lit('#e4574c'), 8),
    ),
};
