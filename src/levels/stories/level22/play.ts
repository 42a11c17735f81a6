/*
 * Scripted runs for the cat and its nest, with the ending expected of each. Recurring stretches
 * are kept as lists and put together in different orders. Where the level plays a long chain of
 * moves, a run waits for the node that the chain shows instead of for a fixed time.
 */
import { drag, goesOn, loses, sees, seesNo, tap, wait, waitFor, wins } from '../../../play/script';

const out = [drag('Ren', { x: -260, y: -430 }), wait(0.6)];
/**
 * The wait outlasts the second in which clickMao ignores further taps after waking the cat.
 */
const wake = [tap('Mao'), wait(1.5)];
/**
 * Wo1 appears only when the cat lands on the roof, at the end of its meal.
 */
const moveIn = [drag('Mao', ['box', 100, 120], 0.8), waitFor('Wo1'), wait(0.5)];
/**
 * The earth shows a second before the level accepts moves again, hence the 1.5 after it.
 */
const shovel = [drag('Ren', 'maoShit'), waitFor('tuNode'), wait(1.5)];
/**
 * Clear of the nest, whose picture is 450 wide around x -62 and so ends at 163.
 */
const aside = { x: 300, y: 100 };

/**
 * Taps and carries share one count: waking is the first, and three carries bring it to four, which
 * loses.
 */
export const plays = [
  wins('a cat, a shovel and earth', out, wake, moveIn, shovel, drag('tu', ['box', -80, 150])),
  wins(
    'the man stays in 窝 until somebody takes him from there to the bones',
    wake,
    moveIn,
    shovel,
    drag('tu', 'maoShit'),
  ),
  wins(
    'a sleeping cat is woken and carried at once, and its bones to the man',
    drag('Mao', ['box', 100, 120], 0.8),
    waitFor('Wo1'),
    wait(0.5),
    drag('maoShit/bones', { x: 200, y: -420 }),
    wait(0.5),
    drag('maoShit/bones', 'Ren'),
    waitFor('tuNode'),
    wait(1.5),
    drag('tu', 'maoShit'),
  ),
  wins(
    'who waits where the cat eats begins to dig before it has landed',
    drag('Ren', ['box', 0, -190]),
    wake,
    drag('Mao', ['box', 150, 200], 0.8),
    wait(1),
    waitFor('tuNode', 15),
    wait(1.5),
    drag('tu', 'maoShit'),
  ),
  wins(
    'the lower corner of the nest belongs to the nest',
    wake,
    drag('Mao', ['box', 190, -210], 0.6),
    waitFor('Wo1'),
    wait(0.5),
    shovel,
    drag('tu', 'maoShit'),
  ),
  loses('four taps are one too many', tap('Mao', 4, 2)),
  loses(
    'carried about, it is tapped as well',
    wake,
    ...[1, 2, 3].flatMap(() => [drag('Mao', aside), wait(2)]),
  ),
  loses('a sleeping cat scratches the man who runs into it', out, drag('Ren', 'Mao')),
  loses('one that is carried past him does so too', out, wake, drag('Mao', 'Ren')),
  goesOn(
    'the roof alone makes nobody rich',
    tap('Wo'),
    wait(1.2),
    wake,
    tap('Ren'),
    out,
    tap('Ren'),
    moveIn,
    tap('Wo1'),
    sees('maoShit'),
    seesNo('tuNode'),
  ),
];
