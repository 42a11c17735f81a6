/*
 * Scripts that play the level as a hand would: each writes on the pad, then taps btOk, since a
 * stroke alone decides nothing. Topics are given by index and strokes in pad units from its
 * middle, for a side of 540.
 */
import { goesOn, tap, wait, wins, withTopic } from '../../../play/script';
import { strokeOf, write } from '../play';

const dot = strokeOf('万', '方', 540);
const line = (x: number, y: number, toX: number, toY: number) =>
  write(`write from ${x}, ${y} to ${toX}, ${toY}`, [
    { x, y },
    { x: toX, y: toY },
  ]);

/**
 * Index 3 is 卜. 250 lies past the end of the list, and the stroke for 茶 expects the last topic
 * there.
 */
export const plays = [
  wins('a dot on top', dot, wait(1), tap('btOk')),
  withTopic(
    3,
    wins(
      'a line from the wrong end, and then the right way',
      line(180, 180, -180, 185),
      tap('btOk'),
      wait(2.5),
      strokeOf('卜', '下', 540),
      tap('btOk'),
    ),
  ),
  withTopic(250, wins('after the last topic it stays', strokeOf('茶', '荼', 540), tap('btOk'))),
  goesOn(
    'handed in too early, in the wrong place, and something else',
    tap('btOk'),
    wait(2.5),
    line(-150, 0, 150, 0),
    tap('btOk'),
    wait(2.5),
    line(-150, -150, -150, 150),
    tap('cat'),
    tap('btOk'),
    wait(2.5),
  ),
];
