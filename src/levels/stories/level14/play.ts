/*
 * Plays the level by script in both orders, through three ways to lose, and once with drags that
 * miss. The pauses leave time for a machine to spring up before it is tapped, and waitFor holds
 * the script until the power key is there.
 */
import { drag, goesOn, loses, tap, wait, waitFor, wins } from '../../../play/script';

const monitor = drag('xsq', 'xsqArea');
const power = drag(['dianxian', 60, 0], 'yueArea');

/**
 * Taps on the case aim 70 above its middle. The key is 100 high and sits at -2, so it ends at 48
 * and a blow at 70 hits the case beside it.
 */
export const plays = [
  wins('screen, current, power key', monitor, wait(2), power, waitFor('yue_nao2'), tap('yue_nao2')),
  wins(
    'one knock at each does no harm; the tip of the tail is a handle too',
    drag(['dianxian', 95, 50], 'yueArea'),
    wait(1.5),
    tap(['yue', 0, 70]),
    monitor,
    waitFor('yue_nao2'),
    tap('xiong_nao1'),
    tap('yue_nao2'),
  ),
  loses('two blows are too much for a case', power, wait(1.5), tap(['yue', 0, 70], 2, 1.2)),
  loses('and for a screen', monitor, wait(2), tap('xiong_nao1', 2, 1.2)),
  loses(
    'whatever comes between them',
    power,
    wait(1.5),
    tap(['yue', 0, 70]),
    monitor,
    waitFor('yue_nao2'),
    tap(['yue', 0, 70]),
  ),
  goesOn(
    'a cable that misses springs back, and so does a stroke',
    drag(['dianxian', 60, 0], { x: 0, y: -400 }),
    drag(['dianxian', 60, 0], 'xiong'),
    drag('xsq', { x: -100, y: -300 }),
    tap('diandian'),
    tap('yue_nao', 3),
    tap('xiong_nao', 3),
  ),
];
