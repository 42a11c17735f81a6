import {
  drag,
  goesOn,
  loses,
  sees,
  seesNo,
  swipe,
  tap,
  wait,
  waitFor,
  wins,
} from '../../../play/script';

const hand = drag('afantiNode/ti_2', { x: 120, y: -400 });
const sun = drag('afantiNode/ti_3', { x: 220, y: -380 });
const compose = [hand, wait(0.5), sun, waitFor('afantiNode/sao'), wait(0.5)];
const sweep = [drag('afantiNode/sao', 'afantiNode/maNode'), wait(5.2), wait(3.8)];

/** The sun lies below the hand, which is still in its character. */
const halfOut = [
  drag('afantiNode/ti_3', 'afantiNode/ti_2'),
  tap('afantiNode/ti_2'),
  waitFor('afantiNode/sao'),
  wait(0.5),
];

export const plays = [
  wins('a broom out of 提, the horse swept, and in', compose, sweep, tap('menNode')),
  wins('a second part that is only tapped', halfOut, sweep, tap('menNode')),
  loses('nobody rides in on a horse', tap('menNode')),
  loses('one part outside changes nothing', hand, tap('menNode')),
  loses('a broom alone opens no gate', compose, tap('menNode')),
  goesOn(
    'everything answers, and parts lie where they are let go',
    tap('bing_left'),
    tap('bing_right'),
    tap('afantiNode/maNode'),
    // A tap that slips takes nothing out, also far from the middle of a part.
    swipe(['afantiNode/ti_2', 0, -70], 8, -9),
    tap('afantiNode/ti_3'),
    seesNo('afantiNode/sao'),
    hand,
    drag('afantiNode/ti_3', { x: 220, y: 60 }),
    seesNo('afantiNode/sao'),
    sees('afantiNode/ti_2'),
    drag('afantiNode/ti_3', { x: 200, y: -380 }),
    waitFor('afantiNode/sao'),
    wait(0.5),
    drag('afantiNode/sao', 'bing_right'),
    sees('afantiNode/sao'),
    // The gate stays shut while the horse is swept.
    drag('afantiNode/sao', 'afantiNode/maNode'),
    wait(2),
    tap('menNode'),
    wait(7),
    // Nobody is led in.
    drag('afantiNode/maNode', 'menNode'),
  ),
];
