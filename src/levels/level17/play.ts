/*
 * Scripts ways to play the level: two that win, two that lose and one after which it goes on. Both
 * wins bring LongWord2 to dogArea before they touch LingClick, which loses when it is tapped
 * first.
 */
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
  wins(
    '耳 goes to 龙, and the thief to the bell',
    drag('Er', 'longArea'),
    wait(0.4),
    tap('Long', 3, 0.6),
    wait(2.6),
    drag('Er', 'LongWord'),
    wait(1.2),
    drag('LongWord2', 'dogArea'),
    wait(0.6),
    drag('Ren1', 'LingClick'),
  ),
  loses('the dog has heard the bell', tap('LingClick')),
  loses('never wake a dog', tap('Dog')),
  goesOn('two taps are not enough', tap('Long', 2, 0.6), tap('Ren'), wait(3)),
];
