/*
 * Lists scripted runs through level 125: a phone call in each season with its ending, and pushes
 * that must or must not change the season.
 */
import { goesOn, loses, sees, swipe, tap, trace, wait, wins } from '../../../play/script';

/**
 * A push of 140 is beyond the 80 that dragJiJie asks for, and 2.7 s is the longest time moveBG
 * stays locked.
 */
const on = [swipe({ x: 100, y: -100 }, -140, 0), wait(2.7)];

export const plays = [
  wins('in autumn she is very near', on, on, on, tap('YuanNode'), wait(10), wait(10)),
  wins(
    'one long push brings all the seasons',
    trace(
      [100, -40, -45, -50, -55].map((x) => ({ x, y: -100 })),
      2.8,
    ),
    tap('YuanNode'),
  ),
  loses('winter is too cold', tap('YuanNode')),
  loses('spring makes her sneeze', on, tap('YuanNode')),
  loses('summer takes the phone', on, on, tap('YuanNode')),
  goesOn(
    'time goes only one way, and stops in autumn',
    tap('bgs/bg1/DongNode'),
    tap('HuaNode'),
    swipe('bgs/bg1/DongNode', 140, 0),
    swipe('bgs/bg1/DongNode', -60, 0),
    sees('bgs/bg1/DongNode'),
    swipe('bgs/bg1/DongNode', -140, 0),
    tap('YuanNode'),
    sees('bgs/bg2/ChunNode', 2.7),
    sees('HuaNode/node1'),
    on,
    on,
    tap('bgs/bg4/QiuNode'),
    on,
    sees('bgs/bg4/QiuNode'),
  ),
];
