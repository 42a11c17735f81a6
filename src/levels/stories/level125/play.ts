import { goesOn, loses, sees, swipe, tap, wait, wins } from '../../../play/script';

const on = [swipe({ x: 100, y: -100 }, -140, 0), wait(0.2), wait(0.8)];

export const plays = [
  wins(
    'in autumn she is very near',
    on,
    on,
    on,
    tap('YuanNode'),
    wait(5),
    wait(7),
    wait(4),
    wait(4),
    wait(1.3),
  ),
  wins(
    'she runs when she is nudged',
    on,
    on,
    on,
    tap('YuanNode'),
    wait(16),
    tap('bgs/bg4/QiuNode'),
    wait(1),
    sees('AiXin'),
  ),
  loses('winter is too cold', tap('YuanNode'), wait(3), wait(3), wait(3)),
  loses('spring makes her sneeze', on, tap('YuanNode'), wait(3), wait(3), wait(3)),
  loses('summer takes the phone', on, on, tap('YuanNode'), wait(1.2), wait(2), wait(3)),
  goesOn(
    'time goes only one way, and stops in autumn',
    tap('bgs/bg1/DongNode'),
    swipe('bgs/bg1/DongNode', 140, 0),
    swipe('bgs/bg1/DongNode', -60, 0),
    sees('bgs/bg1/DongNode'),
    swipe('YuanNode', 20, 140),
    sees('bgs/bg1/DongNode'),
    swipe('YuanNode', -120, 110),
    wait(1),
    sees('bgs/bg2/ChunNode'),
    on,
    on,
    tap('bgs/bg4/QiuNode'),
    on,
    sees('bgs/bg4/QiuNode'),
  ),
];
