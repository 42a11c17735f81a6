/*
 * Sets the scene for the bomb that turns out to be a cake: policeman, dog and table, with the sum
 * above and the signs below. The sum's numbers, result and tiles come from the same `sums` entry
 * that the level checks against, so board and answer can't drift apart. The level swaps the
 * figures' clips and shows or hides nodes by name.
 */
import { speaks } from '../../../kit/captions';
import { actor, figure, person } from '../../../kit/figures';
import { cheer, feeling, hop, idle, left, tremble, wobble } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { anchor, at, hidden, node, prefab, size, use } from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { boardParts, tray } from '../board';
import { confetti } from '../confetti';
import { submit, sumBoard } from '../sumBoard';
import { sums } from '../sums';
import { level180 } from './level180';

const { numbers, result, tiles } = sums.level180;

/**
 * He starts in `rest`; `celebrate` takes him through `fears` while the wire is cut and on to
 * `moved` once the cake is there.
 */
const police = person('policeman', {
  rest: feeling('sad', idle(1)),
  fears: feeling('wow', tremble()),
  moved: feeling('love', cheer()),
});
const dog = actor('service-dog', { rest: left(idle()), glad: left(hop()) });
const bomb = actor('bomb', { tick: wobble() });

/**
 * The cake waits hidden above the table, both at x 24, until bomb and clock are taken away.
 */
export const scene = prefab(
  'Level_180',
  use(level180, { md, ...boardParts }),
  size(750, 1334),
  node('backdrop', backdrop('warehouse')),
  confetti(24, 130),
  node(
    'police',
    at(-236, -186),
    figure(police, 'rest', 370),
    speaks('man'),
    shadow(170),
    button(click(level180, 'poke', 'poke-police')),
  ),
  node(
    'dog',
    at(268, -186),
    figure(dog, 'rest', 190),
    speaks('dog'),
    shadow(150),
    button(click(level180, 'poke', 'poke-dog')),
  ),
  node('table', at(24, -200), anchor(0.5, 0), picture('table', 300)),
  node('bomb', at(0, -58), figure(bomb, 'tick', 180), button(click(level180, 'poke', 'poke-bomb'))),
  node('clock', at(84, -16), picture('alarm-clock', 84)),
  node('cake', hidden, at(24, 40), picture('birthday-cake', 210)),
  ...sumBoard(numbers, result, 372, 'suanShuKuang_180'),
  tray({
    tiles,
    columns: 6,
    tile: 104,
    space: 12,
    bottom: -358,
    inSlot: 0.87,
    tilePiece: 'dragMove_180',
  }),
  submit('剪线！', -450),
  guangGuang,
);
