/*
 * Scripts whole games for the level: both orders of the feet win, each of the three drops loses,
 * and taps or a short pull leave the game open.
 */
import { drag, goesOn, loses, sees, seesNo, swipe, tap, wait, wins } from '../../../play/script';

/**
 * A pull of 90 clears the threshold of 50. The 0.8 seconds outlast the foot's 0.5 second clip,
 * during which the level ignores further moves.
 */
const foot = (n: 1 | 2) => [swipe(`HeiAn/dian${n}`, 0, -90), wait(0.8)];

export const plays = [
  wins('the night has two feet', foot(1), foot(2)),
  wins('the other one first, and a sleeper who was just tapped', foot(2), tap('Mian'), foot(1)),
  loses('he beats the clock', drag('Zhong', 'Mian')),
  loses('he kicks who calls', drag('Jiao', 'Mian')),
  loses('he kicks who shakes him', foot(1), drag('Yao', 'Mian')),
  goesOn(
    'one foot does not make a rooster',
    tap('Mian'),
    tap('Zhong'),
    wait(1.4),
    tap('Jiao'),
    wait(2),
    tap('Yao'),
    wait(1.5),
    tap('HeiAn/dian1'),
    swipe('HeiAn/dian1', 0, 40),
    seesNo('HeiAn/JiJiao1'),
    swipe('HeiAn/dian1', 90, 20),
    wait(1),
    tap('btnYe'),
    tap('Ma'),
    sees('HeiAn/JiJiao1'),
    sees('HeiAn/dian2'),
  ),
];
