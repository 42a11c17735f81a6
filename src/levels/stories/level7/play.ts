/*
 * Plays the level by gestures: either soldier can win, smash dropped on a soldier loses, and a
 * long mix of taps and drags should settle nothing.
 */
import { drag, goesOn, loses, sees, seesNo, tap, wait, waitFor, wins } from '../../../play/script';

/**
 * The 0.5 is as long as the merge in showSui, which already shows Sui at its start.
 */
const smash = (soldier: string) => [drag(soldier, 'gap'), waitFor('Sui', 0.5)];

/**
 * In the long run, zu2 goes to the gap only after zu1 has been used up: with Sui active, a
 * soldier's drop has no rule left, so nothing new may come of it.
 */
export const plays = [
  wins('a soldier beside the stone, and smash on the bottle', smash('zu1'), drag('Sui', 'pin')),
  wins('the other soldier does as well', smash('zu2'), drag('Sui', 'pin')),
  wins(
    'so does one on the stone itself',
    drag('zu2', 'ShiBig'),
    waitFor('Sui'),
    drag('Sui', 'pin'),
  ),
  wins('the stone may go to him', drag('ShiBig', 'zu1'), waitFor('Sui'), drag('Sui', 'pin')),
  wins(
    'who taps smash while it comes together crushes nobody',
    drag('zu1', 'gap'),
    tap('Sui'),
    wait(0.5),
    drag('Sui', 'pin'),
  ),
  loses('smash on a soldier', smash('zu2'), drag('Sui', 'zu1')),
  goesOn(
    'everything answers',
    tap(['pin', 0, 150]),
    tap('ShiBig'),
    drag('ShiBig', 'pin'),
    wait(0.5),
    tap('pin', 2),
    drag('zu1', 'zu2'),
    wait(0.5),
    drag('zu2', 'pin'),
    wait(0.5),
    tap('zu1', 2),
    sees('zu1'),
    smash('zu1'),
    seesNo('zu1'),
    drag('zu2', 'gap'),
    drag('Sui', { x: 0, y: -480 }),
    wait(0.5),
    // Near a soldier, but not on him, and on the pedestal below the bottle.
    drag('Sui', ['zu2', -20, -235]),
    wait(0.5),
    drag('Sui', { x: 0, y: -110 }),
    wait(0.5),
    tap('zu2', 2, 1),
    sees('Sui'),
  ),
];
