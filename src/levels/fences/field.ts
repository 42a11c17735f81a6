// The pictures of a board: its ground with what is around it, and its solution.
import { animals } from '../../../art/pictures/animals';
import { icon } from '../../../art/pictures/icons';
import { place } from '../../../art/pictures/places/place';
import { type Drawing, drawing, inside } from '../../../art/pictures/svg';
import { at, box, dice, disc, times } from '../../../art/pictures/things/shapes';
import { PowerType } from './BaseUnit';
import { common } from './drawings';
import type { Board } from './FenceGrid';
import { Land, type Look } from './land';
import type { Cell } from './search';
import { isFine, middle } from './space';

function field(board: Board, look: Look): Drawing {
  const land = new Land(board, look);
  const [ground, ...colours] = look.around;
  const chance = dice(7);
  const count = 330;
  // Nothing crosses the edge of the picture: in a wide window its outermost colours go on.
  const surroundings = times(count, (i) => {
    // Spread evenly, with some disorder.
    const x = ((i * 0.618 + chance() * 0.12) % 1) * 880 - 440;
    const y = -840 + (i / count) * 1680;
    const isBeside = Math.abs(x - middle.x) > land.width / 2 + 34;
    return isBeside || Math.abs(y + middle.y) > land.height / 2 + 40
      ? look.grows(x, y, 24 + chance() * 16, colours[i % 3 ? 0 : 1])
      : '';
  });
  return place(
    box(-500, -900, 1000, 1800, ground),
    surroundings,
    at(middle.x, -middle.y, land.draw()),
  );
}

/** The board with the stakes of its solution. */
function answer(
  board: Board,
  look: Look,
  who: Partial<Record<PowerType, Drawing>>,
  post = common.stake,
): Drawing {
  const land = new Land(board, look);
  const { grid, cell, width, height } = land;
  const standing = (picture: Drawing, spot: Cell, high: number) => {
    const { left, top } = land.placeOf(spot);
    const scale = high / picture.height;
    return inside(picture, left + (cell - picture.width * scale) / 2, top + cell - high, scale);
  };
  const isSmall = isFine(grid.ceilxy);
  const units = grid.units.map(({ Power, m_MapPos }) => {
    const picture = who[Power];
    return picture ? standing(picture, m_MapPos, isSmall ? 84 : cell * 1.1) : '';
  });
  const own = grid.woodUnitArr.map(({ m_MapPos }) => m_MapPos);
  const stakes = [...own, ...grid.solution].map((spot) => {
    const { left, top } = land.placeOf(spot);
    const isOwn = grid.solution.includes(spot);
    const ring = disc(left + cell / 2, top + cell / 2, cell * 0.62, '#ff4a2e', 'opacity=".6"');
    return (isOwn ? ring : '') + standing(post, spot, isSmall ? 46 : cell);
  });
  const scale = 0.4;
  const picture = at(
    (width * scale) / 2 + 6,
    (height * scale) / 2 + 6,
    land.draw() + units.join('') + stakes.join(''),
    scale,
  );
  return drawing(width * scale + 12, height * scale + 12, picture);
}

/** What every board needs: its place, the answer for the tips, and what stands on all of them. */
export function drawingsOf(
  name: string,
  board: Board,
  look: Look,
  who: Partial<Record<PowerType, Drawing>> = {},
  post?: Drawing,
): Record<string, Drawing> {
  const usual = {
    [PowerType.LANG]: common['grey-wolf'],
    [PowerType.YANG]: animals.ewe(),
    [PowerType.BAICAI]: icon('leafy-green'),
  };
  return {
    ...common,
    [`backdrop-${name}`]: field(board, look),
    [`${name}/answer`]: answer(board, look, { ...usual, ...who }, post),
  };
}
