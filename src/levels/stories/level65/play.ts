/*
 * Lists scripted runs through the level together with the outcome each one must have: a win, a
 * loss, or play that simply goes on. A run is a title followed by steps, and a ready-made array
 * can stand among single steps, so shared stretches are written once. Steps find their targets by
 * node name, so a node renamed in the scene has to be renamed here too.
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
  waitFor,
  wins,
} from '../../../play/script';

/** A finger that rests on them for half a second has them in its grip. */
const dressed = [drag(['Ren', 0, -40], 'Sheep1', 0.8), wait(1)];
/**
 * The wait gives the pieces time to drop before mending starts; the quick-hand run taps without
 * it.
 */
const charge = [tap('DouNiu'), wait(6)];
/**
 * flatMap keeps drag and pause in one flat list: bone4, 0.3, bone3, 0.3 and so on down to bone1.
 */
const mend = [4, 3, 2, 1].flatMap((i) => [drag(`bone${i}`, 'gateSheldNode'), wait(0.3)]);

export const plays = [
  wins('the shorts for a sheep, the bull, and the sheep into the fence', dressed, charge, mend),
  wins(
    'the shorts lie in the grass for a while, and so does a bone',
    drag(['Ren', 0, -40], { x: -250, y: -300 }, 0.8),
    wait(2),
    drag('peopleBrief', 'Sheep2'),
    wait(1),
    charge,
    drag('bone3', { x: -300, y: 300 }),
    mend,
  ),
  wins(
    'a quick hand catches the pieces as they fall',
    dressed,
    tap('DouNiu'),
    waitFor('bone1'),
    mend,
  ),
  loses('a sheep runs off through the hole', tap('Sheep2')),
  loses('nobody mends a fence in red', tap('Ren')),
  loses('whoever snatches at the shorts only sends him to work', swipe('Ren', 0, 200)),
  loses('nor do they come off to the right', swipe('Ren', 400, 0, 0.8)),
  loses('whoever holds them and does not pull does the same', hold('Ren', 0.8)),
  loses('the bull goes for the man in red', tap('DouNiu')),
  loses(
    'red that nobody wears does not help the man',
    drag(['Ren', 0, -40], { x: -250, y: 100 }, 0.8),
    seesNo('Ren/worn'),
    tap('DouNiu'),
  ),
  goesOn(
    'the shorts can lie anywhere, and so can the pieces',
    drag('Sheep1', 'gateSheldNode'),
    sees('Ren/worn'),
    drag(['Ren', 0, -40], { x: -250, y: -300 }, 0.8),
    seesNo('Ren/worn'),
    wait(2),
    drag('peopleBrief', 'DouNiu'),
    tap('Ren'),
    drag('peopleBrief', { x: 0, y: 560 }),
    drag('peopleBrief', 'gateSheldNode'),
    drag('peopleBrief', 'Sheep2'),
    wait(2),
    tap('Sheep1'),
    charge,
    drag('bone3', { x: -300, y: 300 }),
    drag('bone3', 'gateSheldNode'),
    tap('bone2'),
    tap('Ren'),
    seesNo('winNode'),
  ),
];
