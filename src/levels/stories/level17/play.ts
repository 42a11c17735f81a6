/*
 * Plays the level by script: ways to win, two ways to lose, and moves that decide nothing.
 */
import { drag, goesOn, loses, tap, wait, wins } from '../../../play/script';

/**
 * Three taps complete the dragon; its steps run for 3 seconds, hence the wait of 3.2.
 */
const paint = [tap('Long', 3, 0.6), wait(3.2)];
/**
 * Making 聋 takes about 0.8 seconds and deafening the dog 0.3, so both waits leave some room. The
 * tap comes last so that one run can cut it off and drag the bell instead.
 */
const steal = [wait(1.2), drag('LongWord2', 'dogArea'), wait(0.6), tap('LingClick')];

export const plays = [
  wins('cover its ears, not yours', paint, drag('LongWord', 'earArea'), steal),
  wins(
    '耳 goes to 龙, and the bell is pulled at',
    drag('Er', 'longArea'),
    wait(0.4),
    paint,
    drag('Er', 'LongWord'),
    steal.slice(0, -1),
    drag('LingClick', 'Ren1'),
  ),
  ...(['Long', 'LongWord'] as const).map((dragon) =>
    wins(
      `耳 goes below ${dragon}, as it stands in 聋`,
      paint,
      drag('Er', [dragon, 0, dragon === 'Long' ? -290 : -170]),
      steal,
    ),
  ),
  loses('the dog has heard the bell', tap('LingClick')),
  loses('never touch a dog that hears you', paint, tap('Dog')),
  goesOn(
    'whose ears?',
    ...['Ren', 'Dog', 'LingClick'].flatMap((whose) => [drag('Er', whose), wait(0.4)]),
    drag('LingClick', 'Ren'),
    paint,
    drag('LongWord', 'Dog'),
    wait(0.4),
    drag('LongWord', 'earArea'),
    wait(1.2),
    drag('LongWord2', 'Ren1'),
    wait(0.4),
    drag('LongWord2', 'dogArea'),
    wait(0.6),
    tap('Dog'),
    tap('Ren1'),
    tap('LingClick'),
  ),
  goesOn('two taps are not enough', tap('Long', 2, 0.6), tap('Ren'), wait(3)),
];
