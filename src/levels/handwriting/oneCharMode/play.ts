import { goesOn, tap, wait, wins, withTopic } from '../../../play/script';
import { norMalConfig } from '../norMalConfig';
import { strokeOf, write } from '../play';

const dot = (dx = 0, dy = 0) => strokeOf('万', '方', 540, dx, dy);
const line = (x: number, y: number, toX: number, toY: number) =>
  write(`write from ${x}, ${y} to ${toX}, ${toY}`, [
    { x, y },
    { x: toX, y: toY },
  ]);

/** Each character leaves the paper in its own way. */
const leaves = ['问间', '小少', '乌鸟', '九丸', '江汪', '免兔'].map((pair) => {
  const [topic, made] = pair;
  const number = norMalConfig().findIndex(({ id }) => id === topic);
  return withTopic(
    number,
    wins(`${made} leaves`, strokeOf(topic, made, 540), tap('btOk'), wait(3.8)),
  );
});

export const plays = [
  wins('a dot on top', dot(), wait(1), tap('btOk')),
  wins(
    'a clumsy hand: a thumb beside, and it rests on the paper',
    dot(40, -50),
    tap(['nineSpace', -120, -150]),
    tap(['nineSpace', -330, -100]),
    tap('btOk'),
  ),
  withTopic(
    3,
    wins(
      'a line below makes 上, which is right as well, and one above the wanted 下',
      line(-120, -190, 120, -185),
      wait(2),
      strokeOf('卜', '下', 540),
      tap('btOk'),
    ),
  ),
  goesOn(
    'handed in too early, in the wrong place, and something else',
    tap('btOk'),
    wait(1.5),
    dot(-60, -330),
    wait(1.5),
    tap('btOk'),
    wait(1.5),
    line(-150, -150, -150, 150),
    wait(2),
    tap('cat'),
    tap('btOk'),
  ),
  ...leaves,
];
