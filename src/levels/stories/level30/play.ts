/*
 * Plays the level from start to end with script steps: a pair of legs turns 几 into a fan, then
 * three gusts win. The goesOn play stops after one gust, where Wen1 must be gone and Wen2 still
 * there.
 */
import { drag, goesOn, loses, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

const gust = [swipe('Ji/feng_1', 0, -140), wait(1.6)];
/**
 * A name such as Wen2 gives the steps for dragging Wen2/wen_tui onto Ji, and 2 seconds for the
 * change that follows.
 */
const borrow = (name: string) => [drag(`${name}/wen_tui`, 'Ji'), wait(2)];

export const plays = [
  wins('the legs of a mosquito are a fan', borrow('Wen2'), gust, gust, gust),
  wins('it does not matter whose legs', borrow('Wen1'), gust, gust, gust),
  wins('几 reaches for the legs', drag('Ji', 'Wen2'), wait(2), gust, gust, gust),
  loses('nobody boxes against mosquitoes', tap('Ji')),
  goesOn(
    'a mosquito gets its legs back, and a fan is pulled whichever way',
    drag('Wen1/wen_tui', { x: 0, y: -300 }),
    wait(1),
    tap('Wen3'),
    tap('Ren'),
    borrow('Wen3'),
    tap('Ji/feng_1'),
    swipe('Ji/feng_1', 100, 40),
    wait(1.6),
    seesNo('Wen1'),
    sees('Wen2'),
  ),
];
