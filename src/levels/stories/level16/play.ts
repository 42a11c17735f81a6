import { drag, goesOn, loses, swipe, tap, wait, wins } from '../../../play/script';

const pullsLeg = swipe(['GuTui', 0, -20], 0, -140);

export const plays = [
  wins(
    'four mouths for the hero',
    ...[1, 2, 3, 4].flatMap((number) => [drag(`gu_${number}`, 'wuArea'), wait(0.3)]),
  ),
  loses('a staff is no spring', swipe('Bang', 0, 140), wait(2), swipe('Bang', 0, 140)),
  loses('never pull the leg of a demon', pullsLeg, wait(2), pullsLeg),
  goesOn('a staff alone does not reach her', drag('Bang', 'BaiGu'), drag('gu_1', 'rock'), wait(3)),
  goesOn(
    'one pull of each is forgiven',
    swipe('Bang', 0, 140),
    drag('gu_1', 'wuArea'),
    wait(1.5),
    pullsLeg,
    drag('gu_2', 'wuArea'),
    wait(1.5),
    tap('WuLeft'),
  ),
  goesOn(
    'short pulls',
    swipe('Bang', 0, 60),
    wait(3),
    swipe(['GuTui', 0, -20], 0, -60),
    tap('gu_1'),
  ),
];
