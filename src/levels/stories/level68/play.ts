import {
  drag,
  goesOn,
  hold,
  loses,
  sees,
  seesNo,
  swipe,
  tap,
  wait,
  waitFor,
  wins,
} from '../../../play/script';

const out = [swipe('wei', 120, 60), waitFor('mi')];

export const plays = [
  wins('the rice out of 咪, into the pot', out, drag('mi', 'pot')),
  wins('one drag does both', drag('wei', 'pot')),
  wins('held for a moment, then tapped', hold('wei', 0.8), waitFor('mi'), tap('mi')),
  loses('pepper in hot water', drag('jiao', 'pot')),
  loses('salt in hot water', drag('yan', 'pot')),
  loses('a kitten is no rice', drag(['shi', -50, 0], 'pot')),
  goesOn(
    'what is let go beside the pot goes home, and rice waits',
    tap('jiao'),
    tap('yan'),
    tap('wei'),
    drag('jiao', 'ren'),
    out,
    drag('mi', { x: 130, y: -290 }),
    drag(['shi', -50, 0], 'pot'),
    wait(1),
    sees('mi'),
    seesNo('zhou/full'),
  ),
];
