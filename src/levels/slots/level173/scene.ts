/*
 * Seats grandma and grandpa far apart in the park, above four slots and three rows of tiles. Their
 * node names are the same words as the senders in the questions, so the level can find, loop and
 * move them by name. The hearts stay hidden until the two have made up.
 */
import { speaks } from '../../../kit/captions';
import { effect, figure, person } from '../../../kit/figures';
import { hours } from '../../../kit/hours';
import { adore, feeling, holding, idle, laugh, left, read } from '../../../kit/motions';
import { guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, hidden, node, prefab, size, use } from '../../../stage/scene';
import { alsoUses } from '../../../stage/words';
import { board, thinker, thought } from '../board';
import { level173 } from './level173';
import { tiles } from './questions';

const phone = 'mobile-phone';
/**
 * Grandpa's clips are mirrored so that the two face each other; grandma's pass through unchanged.
 * They hold the phone in all clips but the last.
 */
const old = (who: 'grandma' | 'grandpa') => {
  const towards = who === 'grandpa' ? left : (clip: ReturnType<typeof idle>) => clip;
  return person(who, {
    rest: towards(holding(phone, idle())),
    type: towards(feeling('talk', read(2.4, phone))),
    cross: towards(feeling('angry', holding(phone, idle(0.9)))),
    glad: towards(holding(phone, laugh())),
    love: towards(adore()),
  });
};

/**
 * The sign of x matters: the level multiplies it by 0.72 with each move, which draws both towards
 * 0. Grandpa goes from 165 to about 119.
 */
const sits = (who: 'grandma' | 'grandpa', x: number) =>
  node(
    who,
    at(x, -66),
    figure(old(who), 'rest', 270),
    speaks(who),
    shadow(150),
    button(click(level173, 'poke', `poke-${who}`)),
  );

/**
 * Four slots are enough for the longest answer. The hint sheets are listed because no node shows
 * them.
 */
export const scene = prefab(
  'Level_173',
  use(level173, {
    md,
    ...thinker,
  }),
  size(750, 1334),
  alsoUses('level173/image/sda', 'level173/image/da'),
  // The bench stands behind them, not behind the slots.
  node('backdrop', at(0, 112), hours('park')),
  sits('grandma', -280),
  sits('grandpa', 165),
  node('hearts', hidden, at(0, 190), figure(effect('hearts'), 'animation', 420)),
  thought,
  ...board({
    slots: 4,
    y: -138,
    tiles,
    columns: 7,
    tile: 92,
    space: 10,
    tilePiece: 'dragEmoji',
  }),
  guangGuang,
);
