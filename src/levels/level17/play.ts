import { drag, goesOn, loses, tap, wait, wins } from '../../play/script';

export const plays = [
  wins(
    'cover its ears, not yours',
    tap('Long', 3, 0.6),
    wait(3.2),
    drag('LongWord', 'earArea'),
    wait(1.2),
    drag('LongWord2', 'dogArea'),
    wait(0.6),
    tap('LingClick'),
  ),
  loses('the dog has heard the bell', tap('LingClick')),
  loses('never wake a dog', tap('Dog')),
  goesOn('two taps are not enough', tap('Long', 2, 0.6), tap('Ren'), wait(3)),
];
