/*
 * Builds the dog, three foods, two barks and the biscuit, the last three hidden until the level
 * shows them. The first number of each box, or the tag of a bark, is what dragDog3 matches: 0 is
 * the dog, 2 and 3 are the barks.
 */
import { speaks } from '../../../kit/captions';
import { actor, effect, figure } from '../../../kit/figures';
import { bark, dance, eat, faint, idle, left, ouch, sneeze, wobble } from '../../../kit/motions';
import { brush } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { BoxCollider } from '../../../stage/contacts';
import { at, hidden, layer, node, off, prefab, size, use } from '../../../stage/scene';
import { box } from '../../../stage/words';
import { dragDog3 } from './dragDog3';
import { level52 } from './level52';

/**
 * Each clip is wrapped in left(), so the dog does not turn round when one follows another.
 */
const dog = actor('dog', {
  Gou_Stand: left(idle()),
  Gou_Jiao: left(bark()),
  Gou_ChiRou: left(eat(1)),
  Gou_ErGuang: left(ouch()),
  Gou_Wen: left(sneeze()),
  Gou_Yun: left(faint()),
  Gou_BingGan: left(eat(1.4)),
  Gou_Le: left(dance()),
});

/**
 * The clip names are made from the node's name: 'Rou' gives Rou_Stand and Rou_Dou, which
 * touchObject asks for.
 */
const food = (name: string, what: string, x: number, width: number) =>
  node(
    name,
    layer(1),
    at(x, -470),
    figure(
      actor(what, { [`${name}_Stand`]: idle(), [`${name}_Dou`]: wobble() }),
      `${name}_Stand`,
      width,
    ),
    box(1, 110, 110, 0, 60),
    dragDog3,
  );

/**
 * The tag also spreads the two nodes, to y = 150 and y = 250, but ShowWang moves each to the dog's
 * mouth before it is seen.
 */
const bark2 = (name: string, tag: number) =>
  node(
    name,
    hidden,
    layer(2),
    at(-250, tag * 100 - 50),
    brush('汪#3b8fd1', 170),
    off(BoxCollider, { tag, width: 120, height: 120 }),
    dragDog3,
  );

/**
 * The biscuit's place here is replaced as well: changeWang sets it to where the barks met.
 */
export const scene = prefab(
  'Level_52',
  use(level52, { md }),
  size(750, 1334),
  node('backdrop', backdrop('summer-lane')),
  node(
    'Dog',
    at(150, -270),
    shadow(320),
    speaks('dog'),
    figure(dog, 'Gou_Stand', 430),
    button(click(level52, 'clickDog')),
    box(0, 300, 330, 0, 190),
  ),
  node('hearts', hidden, layer(1), at(120, 200), figure(effect('hearts'), 'animation', 360)),
  node('mouth', size(150, 150), speaks('tiny')),
  food('Rou', 'cut-of-meat', -250, 150),
  food('Yu', 'fish', -30, 150),
  food('Shi', 'socks', 200, 130),
  bark2('Wang1', 2),
  bark2('Wang2', 3),
  node(
    'GouLiang',
    hidden,
    layer(2),
    at(-230, 150),
    figure(actor('bark-biscuit', { Wang_Stand: idle(), Wang_Wang: wobble() }), 'Wang_Stand', 230),
    box(4, 150, 90, 0, 53),
    dragDog3,
    node('words', layer(1), at(0, 53), brush('汪#7a4316', 84)),
  ),
  guangGuang,
);
