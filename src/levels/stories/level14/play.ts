import { drag, goesOn, loses, tap, wait, waitFor, wins } from '../../../play/script';

const monitor = drag('xsq', 'xsqArea');
const power = drag(['dianxian', 60, 0], 'yueArea');

export const plays = [
  wins(
    'a key without a screen does no harm; who taps the case twice, and again when the screen is there, is told where',
    power,
    wait(1.5),
    tap('yue_key', 4, 1.2),
    tap(['yue', 0, 70], 2, 0.1),
    monitor,
    wait(2),
    tap(['yue', 0, 70], 2, 0.1),
    tap('yue_nao2'),
  ),
  wins('screen, current, power key', monitor, wait(2), power, waitFor('yue_nao2'), tap('yue_nao2')),
  loses('three blows are too much for a case', power, wait(1.5), tap(['yue', 0, 70], 3, 1.2)),
  loses('and for a screen', monitor, wait(2), tap('xiong_nao1', 3, 1.2)),
  wins(
    'a screen that is tapped before and after it has power breaks by neither, and its key is one',
    monitor,
    wait(2),
    tap('xiong_key', 3, 1.2),
    tap('xiong_nao1', 2, 1.2),
    power,
    waitFor('yue_nao2'),
    tap('xiong_nao1', 2, 1.2),
    tap('xiong_key'),
  ),
  goesOn(
    'a cable that misses springs back',
    drag(['dianxian', 60, 0], { x: 0, y: -400 }),
    drag(['dianxian', 60, 0], 'xiong'),
    tap('diandian'),
    drag('yue_nao', 'xiong'),
    tap('yue_nao'),
    tap('xiong_nao'),
  ),
  wins(
    'the tip of the tail is a handle too',
    monitor,
    wait(2),
    drag(['dianxian', 95, 50], 'yueArea'),
    waitFor('yue_nao2'),
    tap('yue_nao2'),
  ),
  goesOn(
    'a stroke that misses comes back; a case without a screen asks for one',
    drag('xsq', { x: -100, y: -300 }),
    power,
    wait(1.5),
    tap(['yue', 0, 70]),
    drag('xsq', 'xiong'),
    wait(2),
    tap('xiong_nao1'),
  ),
];
