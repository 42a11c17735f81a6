/*
 * Plays level107 through to one win and five losses, plus one run that must still be going on. The
 * helpers cover pouring points, freeing and giving gold, starting, and living two years; their
 * waits follow the level's animations, so slower animations need longer waits here.
 */
import {
  drag,
  goesOn,
  hold,
  loses,
  sees,
  seesNo,
  tap,
  wait,
  waitFor,
  wins,
} from '../../../play/script';

/**
 * `loseAnimation` takes 1 + 2 + 0.8 = 3.8 s before it accepts taps.
 */
const start = [tap('startGame'), wait(3.8)];
const more = (gift: string, times: number) => tap(`${gift}/JiaHao`, times, 0.05);
/**
 * Each crack locks the level for 0.5 s, so taps 0.8 s apart all count.
 */
const gold = [tap('comSpSk', 3, 0.8), waitFor('Jin3'), wait(0.5)];
/**
 * A boost lasts 0.5 + 0.2 + 0.3 + 1.5 = 2.5 s.
 */
const give = (i: number, gift: string) => [drag(`Jin${i}`, gift), wait(2.5)];
const live = [tap('labelBG'), wait(2), tap('labelBG'), wait(2), wait(1)];

export const plays = [
  wins(
    'there is gold in wealth',
    gold,
    give(1, 'YanZhi'),
    give(2, 'ZhiLi'),
    give(3, 'TiZhi'),
    start,
    tap('labelBG'),
    wait(4),
    wait(5),
  ),
  loses(
    'an ordinary life',
    more('YanZhi', 5),
    more('ZhiLi', 5),
    more('TiZhi', 5),
    more('CaiFu', 5),
    start,
    live,
  ),
  loses('too beautiful', hold('YanZhi/JiaHao', 7), start, live),
  loses('too clever', more('ZhiLi', 20), start, live),
  loses('too strong', more('TiZhi', 20), start, live),
  loses('too rich', more('CaiFu', 20), start, live),
  goesOn(
    'points must be spent, and gold is of use only once',
    tap('startGame'),
    more('CaiFu', 2),
    tap('CaiFu/JianHao', 4, 0.05),
    gold,
    drag('Jin1', 'CaiFu'),
    wait(0.5),
    give(1, 'YanZhi'),
    drag('Jin2', 'YanZhi'),
    wait(0.5),
    more('YanZhi', 1),
    tap('startGame'),
    sees('Jin2'),
    seesNo('Scenes2'),
  ),
];
