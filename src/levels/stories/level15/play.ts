/*
 * Plays the level by script: it opens the press by swipe or by its handle, fills it and shuts it.
 * Other runs poke 力 three times, offer it to a shut press, or press nothing at all.
 */
import { drag, goesOn, loses, swipe, tap, wait, wins } from '../../../play/script';

/**
 * The rule for a swipe asks for more than 100, and 140 leaves some room.
 */
const swipeUp = swipe(['Ya', 20, -60], 0, 140);
const swipeDown = swipe(['YaKill', -110, 60], 0, -140);
const pullUp = swipe('touchNode', 0, 160);
const pullDown = swipe('touchNode', 0, -60);
/**
 * The first pause outlasts the opening, whose clip takes 0.4 seconds, and the second outlasts the
 * one second in which 力 shrinks.
 */
const fill = [wait(0.6), drag('Li', 'liArea'), wait(1.3)];

export const plays = [
  wins('open, fill, press', swipeUp, fill, swipeDown),
  wins('by its upper part, after two pokes', tap('Li', 2, 2), pullUp, fill, pullDown),
  wins('力 that has been inside counts', swipeUp, fill, drag('Li', 'bench'), wait(1.5), swipeDown),
  wins(
    'an upper part that has pressed once is there to be swiped',
    pullUp,
    wait(0.6),
    pullDown,
    wait(1),
    swipe(['Ya', 0, 115], 0, 140),
    fill,
    swipe(['YaKill', 0, 105], 0, -140),
  ),
  loses('three pokes', tap('Li', 3, 2)),
  loses('a shut press takes nobody', ...[1, 2, 3].flatMap(() => [drag('Li', 'liArea'), wait(2)])),
  goesOn(
    'pressing nothing shuts it, and it opens again',
    swipeUp,
    wait(0.6),
    swipeDown,
    wait(1),
    tap('gauge'),
    swipeUp,
  ),
];
