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

const call = [tap('Ya1', 5, 0.8), waitFor('Ga')];

const throwIt = [swipe('WoDian', 110, 30), wait(2.5)];

export const plays = [
  wins('five quacks make way', call, wait(1), tap('Ga'), wait(2.5), wait(2), wait(1.2), wait(2.5)),
  wins(
    'so does the other duck',
    tap('Ya1', 2, 0.8),
    drag('Ya2', 'Gou1'),
    wait(0.8),
    tap('Ya2', 4, 0.8),
    waitFor('Ga'),
    drag('Ga', 'qiao'),
  ),
  wins('the fastest finger is heard five times', tap('Ya1', 5, 0.05), waitFor('Ga'), tap('Ga')),
  loses('who goes alone meets the dog, warned or not', tap('Wo', 2, 1.5), wait(5)),
  loses('a dog remembers who throws stones', throwIt, throwIt, wait(6)),
  wins(
    'one stone and one idea of his own are forgiven',
    throwIt,
    tap('Wo'),
    wait(1),
    call,
    wait(1),
    tap('Ga'),
  ),
  goesOn(
    'four quacks of each duck are not five',
    tap('Gou1'),
    tap('Ya1', 4, 0.8),
    tap('Ya2', 4, 0.8),
    swipe('WoDian', -70, 0),
    seesNo('Ga'),
    sees('Ya1/ga4'),
  ),
  goesOn(
    '我 and a bird are a goose, whoever comes to whom',
    drag('Ya1', 'Wo'),
    seesNo('Ya1/ga1', 0.3),
    wait(2),
    ...[1, 2].flatMap(() => [drag('Wo', 'Ya2'), wait(1.5)]),
    seesNo('Ya2/ga1', 0.1),
  ),
  goesOn(
    'a single quack is carried to the dog, and goes home',
    tap('Ya1'),
    drag('Ya1/ga1', 'Gou1'),
    sees('Ya1/ga1'),
    tap('Ya1/ga1'),
    sees('Ya1/ga2'),
  ),
  goesOn(
    'the stone goes where it is let go',
    drag('WoDian', 'Ya2'),
    sees('Ya2/ga1', 2),
    drag('WoDian', 'Ya1'),
    sees('Ya1/ga1', 2),
    ...[1, 2].flatMap(() => [drag('WoDian', { x: 60, y: -250 }), wait(2)]),
    drag('WoDian', 'Gou1'),
    wait(2),
    drag('Ya1/ga1', 'Ya2/ga1'),
  ),
];
