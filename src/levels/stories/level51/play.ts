/*
 * Plays the level by script and states how each run has to end: won, lost or still open. 女 is
 * hidden until the cast is over, so the runs that need her begin with both swipes. The waits
 * follow the lengths of the clips in the scene and have to grow with them.
 */
import {
  drag,
  goesOn,
  hold,
  loses,
  sees,
  seesNo,
  swipe,
  tap,
  wait,
  wins,
} from '../../../play/script';

/**
 * Jiang_Chang lasts 0.7 seconds and JiangChild1 is shown only after it, so the next swipe has to
 * wait.
 */
const slide = [swipe('Jiang/JiangChild', 110, 10), wait(1)];
/**
 * The cast lasts 1 second before 女 appears. flat() turns the nested slide into one plain list of
 * steps.
 */
const rod = [slide, swipe('Jiang/JiangChild1', 110, 0), wait(1.6)].flat();

/** Of the rod. */
const tip = { x: 140, y: 165 };

/**
 * The last run stays just under the limits: a swipe of 40 where dragJiang asks for 70, and two
 * plucks where the third breaks the rod.
 */
export const plays = [
  wins(
    'a long stroke, a cast, and somebody worth biting for',
    rod,
    sees('Nv'),
    drag('Nv/nvChild', 'hook', 1.2),
    sees('Fish/AiXin1', 1.9),
    wait(2.6),
  ),
  wins(
    'the stroke is pulled towards the fish, and cast there',
    drag('Jiang/JiangChild', 'Fish'),
    wait(1),
    swipe('Jiang/JiangChild1', 0, -110),
    wait(1.6),
    drag('Nv/nvChild', 'hook', 1.2),
  ),
  wins(
    'or the very tip of the rod',
    rod,
    drag('Nv/nvChild', 'Fish', 1.2),
    wait(0.5),
    drag('Nv/nvChild', tip, 1.2),
  ),
  loses('a rod that is plucked three times breaks', rod, tap('Jiang/JiangChild2', 3, 1)),
  loses('what the bird carries falls on his head', tap('Bird')),
  loses('or among the fish', rod, tap('Bird')),
  wins('unless 女 is quicker', rod, tap('Bird', 1, 0), drag('Nv/nvChild', 'hook', 0.7)),
  goesOn(
    'short slides, short presses and taps lead on',
    swipe('Jiang/JiangChild', -40, 0),
    wait(0.5),
    tap(['Jiang', 0, 90]),
    tap('Fish'),
    wait(1.6),
    seesNo('Nv'),
    rod,
    tap('Nv/nvChild'),
    drag('Nv/nvChild', 'Fish', 0.3),
    wait(0.5),
    drag('Nv/nvChild', { x: 0, y: -400 }, 1.2),
    wait(0.5),
    drag('Bird/load', 'hook'),
    sees('Bird/load'),
    drag('Fish', 'Jiang'),
    sees('Fish'),
    tap('Jiang/JiangChild2', 2, 1),
    hold('Nv/nvChild', 1),
    sees('Nv'),
  ),
];
