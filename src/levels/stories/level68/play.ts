import type { Target } from '../../../play/player';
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

/** Grandfather says first what is missing. */
const twice = (what: Target) => [drag(what, 'pot'), wait(1.5), drag(what, 'pot')];

export const plays = [
  wins('the rice out of 咪, into the pot', out, drag('mi', 'pot')),
  wins('one drag does both', drag('wei', 'pot')),
  wins('held for a moment, then tapped', hold('wei', 0.8), waitFor('mi'), tap('mi')),
  loses('pepper in hot water', twice('jiao')),
  loses('salt in hot water', twice('yan')),
  loses('a kitten is no rice', twice(['shi', -50, 0])),
  wins(
    'once the rice is out, nothing goes in before it',
    out,
    drag('jiao', 'pot'),
    wait(0.5),
    drag('yan', 'pot'),
    drag('mi', 'ren'),
    wait(0.5),
    drag('mi', 'pot'),
  ),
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
