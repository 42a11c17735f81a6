import { drag, goesOn, loses, sees, seesNo, tap, wait, waitFor, wins } from '../../../play/script';

const out = [drag('Ren', { x: -260, y: -430 }), wait(0.6)];
const wake = [tap('Mao'), wait(1.5)];
const moveIn = [drag('Mao', ['box', 100, 120], 0.8), waitFor('Wo1'), wait(1.5)];
const shovel = [drag('Ren', 'maoShit'), waitFor('tuNode'), wait(1.5)];

export const plays = [
  wins('a cat, a shovel and earth', out, wake, moveIn, shovel, drag('tu', ['box', -80, 150])),
  wins('the cat drives him out itself', wake, moveIn, shovel, drag('tu', 'maoShit')),
  wins(
    'a sleeping cat is woken and carried at once, and its bones to the man',
    drag('Mao', ['box', 100, 120], 0.8),
    waitFor('Wo1'),
    wait(1.5),
    drag('maoShit/bones', { x: 200, y: -420 }),
    wait(0.5),
    drag('maoShit/bones', 'Ren'),
    waitFor('tuNode'),
    wait(1.5),
    drag('tu', 'maoShit'),
  ),
  loses('four taps are one too many', tap('Mao', 4, 2)),
  loses(
    'nobody strokes it after it has said what follows',
    out,
    wake,
    drag('Ren', 'Mao'),
    wait(2.5),
    drag('Ren', 'Mao'),
    wait(2.5),
    drag('Ren', 'Mao'),
  ),
  wins(
    'the cat follows the fish of its dream; neither a picture of wealth nor a window is a field',
    drag('poster', 'box'),
    wait(1),
    drag('fish', 'box'),
    waitFor('Wo1'),
    wait(1.5),
    drag(['window', -80, -10], 'box'),
    wait(1),
    shovel,
    drag(['window', -80, -10], 'maoShit'),
    wait(1),
    drag('tu', 'maoShit'),
  ),
  goesOn(
    'the roof alone makes nobody rich',
    tap('Wo'),
    wake,
    tap('Ren'),
    out,
    tap('Ren'),
    moveIn,
    tap('Mao'),
    tap('Wo1'),
    sees('maoShit'),
    seesNo('tuNode'),
  ),
];
