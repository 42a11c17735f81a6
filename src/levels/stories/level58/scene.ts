/*
 * Lays out the room of level58 as a tree of named nodes and ties the taps on them to methods of
 * the level. The lit room is there from the start, while `dark` lies hidden on a higher layer
 * until clickGuan shows it, and clickKai hides it again. The level finds nodes by their paths,
 * such as `dark/Ghost1` or `Men1/left`, so a name changed here must be changed there too.
 */
import { speaks } from '../../../kit/captions';
import { figure, letter, person } from '../../../kit/figures';
import { living } from '../../../kit/living';
import { cheer, eat, holding, idle, laugh, sleep, talk, tremble } from '../../../kit/motions';
import { strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click, InputBlocker } from '../../../stage/button';
import type { Clip } from '../../../stage/clip';
import { at, hidden, layer, node, opacity, prefab, size, turn, use } from '../../../stage/scene';
import { area, picture, text } from '../../../stage/words';
import { dragMen, widths } from './dragMen';
import { leaf, level58 } from './level58';

/** The middle of the door. */
const door = -60;
/**
 * Both switches use it, so a quick second tap lands on the other one; level58 ignores it for 0.6
 * seconds.
 */
const switchPlace = at(285, 355);
/**
 * The eyes in the dark are placed from it too, 212 higher at (-225, -293), so they follow when the
 * boy is moved.
 */
const boyPlace: [number, number] = [-225, -505];

/** The two halves of 门 meet when the door is shut. */
const half = (side: 'left' | 'right', which: string, way: number) =>
  node(
    side,
    picture('ghost-door-leaf', leaf),
    node('half', at((way * leaf) / 2, 30), strokesInSquare('门', `${which}#ffd23f*20`, 370)),
  );

/**
 * The index becomes part of the name, by which clickGuan turns on just the ghost whose number
 * equals darkShowTime.
 */
const ghost = (index: number, colour: string, stand: Clip) =>
  node(
    `Ghost${index}`,
    hidden,
    at(0, door),
    speaks('ghost'),
    figure(letter('鬼', { stand }, { strokes: { ...living.鬼, colour } }), 'stand', 400),
    button(click(level58, 'clickGhost')),
  );

/**
 * Men is the opening and Men1 holds the leaves; both must stay at the same place, as the level
 * sets the leaves from the width of Men. At widths.shut they stand at -95 and 95, and the offset
 * of 95 in `half` brings both parts of 门 back to one middle.
 */
export const scene = prefab(
  'Level_58',
  use(level58, { md }),
  size(750, 1334),
  node('backdrop', backdrop('ghost-room')),
  node('Men', at(0, door), size(widths.open, 500), dragMen),
  node('Men1', at(0, door), half('left', '0-1', 1), half('right', '2', -1)),
  node('outside', hidden, at(0, door), size(100, 200), speaks('ghost')),
  node('bed', at(205, -430), picture('bed-flowery', 360)),
  node(
    'Boy',
    at(...boyPlace),
    shadow(150),
    speaks('boy'),
    figure(
      person('boy', {
        stand: holding('teddy-bear', idle()),
        talk: holding('teddy-bear', talk(1.2)),
        afraid: holding('teddy-bear', tremble()),
        glad: holding('teddy-bear', cheer()),
      }),
      'stand',
      370,
    ),
    button(click(level58, 'clickBoy')),
  ),
  node('guan', switchPlace, picture('light-switch-on', 120), button(click(level58, 'clickGuan'))),
  node(
    'note',
    at(285, 262),
    turn(-4),
    area(120, 50, '#fff6c8', 6),
    node('words', text('别按！', 32, { ink: '#d0371f' })),
    button(click(level58, 'clickBoy')),
  ),
  node(
    'dark',
    hidden,
    layer(3),
    size(3000, 3000),
    InputBlocker,
    node('night', area(6000, 6000, '#080b26'), opacity(238)),
    node('men_9', at(0, door), opacity(90), strokesInSquare('门', '0-2#8fa4e8*20', 520)),
    node('eyes', at(boyPlace[0], boyPlace[1] + 212), picture('eyes:wow', 84)),
    ghost(1, '#7fb8f0', tremble()),
    ghost(2, '#f2a03c', eat(1.2, 'poultry-leg')),
    ghost(3, '#7fc98a', sleep()),
    ghost(4, '#e8577a', laugh()),
    node('kai', switchPlace, picture('light-switch', 120), button(click(level58, 'clickKai'))),
  ),
  guangGuang,
);
