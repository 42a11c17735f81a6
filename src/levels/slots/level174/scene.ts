/*
 * Sets the lake with a boat, the poet and his boy, and hides on it what the verses will bring:
 * geese, birds, a cloud, a car and a splash. The level reaches those in the boat by paths such as
 * 'boat/poet', so names and nesting must stay as they are. Below lie six slots, as many as the
 * longest verse needs.
 */
import { speaks } from '../../../kit/captions';
import { actor, effect, figure, person } from '../../../kit/figures';
import { hours } from '../../../kit/hours';
import { cheer, drop, float, idle, left, startle, sway, talk, think } from '../../../kit/motions';
import { guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, hidden, node, prefab, size, use } from '../../../stage/scene';
import { alsoUses, picture } from '../../../stage/words';
import { board, thinker, thought } from '../board';
import { level174 } from './level174';
import { tiles } from './questions';

/**
 * The 'wet' skin is put on by the rain and taken off when the birds come.
 */
const poet = person('scholar', { think: think(), proud: cheer() }, { skins: ['wet'] });
const boy = person('boy', {
  rest: left(idle()),
  recite: left(talk()),
  startled: left(startle()),
});
/**
 * A goose on the right half is mirrored, so that it swims towards the middle.
 */
const goose = (turned: boolean) => {
  const swims = float(1.8);
  return actor('goose', { swim: turned ? left(swims) : swims });
};
/**
 * The level plays 'come' once for each bird; 'sit' is the clip they start with.
 */
const bird = actor('baby-chick', { come: drop(), sit: sway() });

const swims = (name: string, x: number, y: number) =>
  node(name, hidden, at(x, y), figure(goose(x > 0), 'swim', 92));

/**
 * The hull is the last node in the boat, so it covers the feet of those who stand there. In the
 * same way the car's body comes after its driver. The splash stands at x -170, where the car
 * stops.
 */
export const scene = prefab(
  'Level_174',
  use(level174, { md, ...thinker }),
  size(750, 1334),
  alsoUses('level174/image/sda', 'level174/image/da'),
  node('backdrop', hours('lakeside')),
  swims('goose1', -312, -78),
  swims('goose2', 268, -66),
  swims('goose3', 334, -92),
  node(
    'boat',
    at(0, -30),
    node(
      'poet',
      at(-95, -14),
      figure(poet, 'think', 240),
      speaks('man'),
      button(click(level174, 'poke', 'poke-poet')),
    ),
    node('bird1', hidden, at(-124, 206), figure(bird, 'sit', 54)),
    node('bird2', hidden, at(-68, 206), figure(bird, 'sit', 54)),
    node(
      'boy',
      at(85, -14),
      figure(boy, 'rest', 230),
      speaks('boy'),
      button(click(level174, 'poke', 'poke-boy')),
    ),
    node('hull', at(0, -6), picture('open-boat', 430)),
  ),
  node('cloud', hidden, at(0, 250), picture('cloud-with-rain', 190)),
  node(
    'car',
    hidden,
    at(0, -270),
    node('driver', hidden, at(10, 96), picture('standing:scholar/smile', 116)),
    node('body', picture('automobile', 300)),
  ),
  node('splash', hidden, at(-170, -330), figure(effect('splash'), 'animation', 420)),
  thought,
  ...board({
    slots: 6,
    y: -138,
    tiles,
    columns: 7,
    tile: 92,
    space: 10,
    tilePiece: 'dragEmoji1',
  }),
  guangGuang,
);
