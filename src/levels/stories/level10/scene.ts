/*
 * Builds the dog's yard: the dog, its kennel and the flower, pot and pig that can be carried, with
 * the meat hidden until it is made. The four share dragHua, which picks its rules by the node's
 * name. Box group 1 is the dog and group 2 the kennel, and the drop rules go by these numbers. The
 * extra pieces and effects are numbered from 1, because they are looked up by name and number.
 */
import { speaks } from '../../../kit/captions';
import { actor, effect, figure } from '../../../kit/figures';
import { bark, coloured, eat, idle, left, motion, refuse, talk } from '../../../kit/motions';
import { brush } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import type { Clip } from '../../../stage/clip';
import { at, hidden, node, opacity, prefab, scale, size, thumb, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { aroundFlower, tower } from '../flowers/FlowerPiece';
import { dragHua } from './dragHua';
import { level10 } from './level10';

/** An icon always smiles, so its colour and a sign have to say that it is angry. */
const angry = (clip: Clip): Clip => {
  // These are defaults for the sign. A clip's own mark is spread over them, so leap sets the
  // sign's path and still gets the picture from here.
  const cross = { picture: ['anger-symbol'], scaleX: [1, 1.25, 1], scaleY: [1, 1.25, 1] };
  const { mark, ...parts } = coloured('#ffb3a3', clip).parts;
  return { ...clip, parts: { ...parts, mark: { ...cross, ...mark } } };
};

/** At whoever plays. */
const leap = motion(0.9, {
  icon: {
    times: [0, 0.3, 0.7, 0.85, 1],
    y: [0, 0, [90, 'slower'], -20, -30],
    scaleX: [1, 1.12, 1.3, 1.75, 1.7],
    scaleY: [1, 0.72, 1.35, 1.6, 1.7],
  },
  // Beside the head, which comes nearer.
  mark: { times: [0, 0.3, 0.7, 0.85, 1], x: [0, 6, 20, 50, 46], y: [0, -30, 46, 76, 84] },
});

/**
 * The level plays these by name, and it compares the running clip with 'Gou_Stand' and
 * 'Gou_XianQi' to see whether the dog is idle or still refusing.
 */
const dog = actor('dog', {
  Gou_Stand: left(idle()),
  Gou_Xiang: left(talk(1.2)),
  Gou_Chi: left(eat(1.2)),
  Gou_Jiao: left(angry(bark())),
  Gou_Beng: angry(leap),
  Gou_XianQi: left(refuse()),
});

/** One of the four more that there can be of a piece. */
const extra = (name: string, character: string, width: number, x: number, y: number) =>
  node(name, hidden, opacity(0), at(x, y), brush(character, width));

/**
 * The meat starts from the same place, so it appears where the flowers were.
 */
const flowers: [number, number] = [-165, -335];

/**
 * Each entry of tower gives one extra pot, one extra pig and one puff. The pots already stand at
 * their final height, but the pigs start at 0, because addPig moves each one up to its y. The
 * dog's box is 260 high and raised by 130, so it reaches from its feet upwards. It ends at x = 185
 * and the kennel's begins at 270, so a pot held at the kennel's middle, 120 wide, does not touch
 * the dog.
 */
export const scene = prefab(
  'Level_10',
  use(level10, { md }),
  size(750, 1334),
  node('backdrop', backdrop('farmyard')),
  node('fence', at(-250, -46), picture('fence', 330)),
  node('barn', at(130, 70), picture('barn', 330)),
  node('kennel', at(300, -70), picture('kennel', 190), box(2, 80, 80, 10, -10)),
  node(
    'Gou',
    at(75, -250),
    shadow(230),
    speaks('dog'),
    figure(dog, 'Gou_Stand', 300),
    box(1, 220, 260, 0, 130),
  ),
  node(
    'Hua',
    at(...flowers),
    scale(1.2),
    brush('花', 140),
    // Each of the five can be held.
    thumb(380),
    box(0, 120, 120),
    dragHua,
    ...aroundFlower.map(([x, y], i) => extra(`h${i + 1}`, '花', 140, x, y)),
  ),
  node(
    'Guo',
    at(270, -430),
    brush('锅', 140),
    box(0, 120, 120),
    dragHua,
    ...tower.map(([y, width], i) => extra(`g${i + 1}`, '锅', width, 0, y)),
  ),
  node(
    'Zhu',
    at(-260, -40),
    brush('猪', 140),
    speaks('pig'),
    box(0, 120, 120),
    dragHua,
    ...tower.map(([, width], i) => extra(`z${i + 1}`, '猪', width, 0, 0)),
  ),
  node(
    'meat',
    hidden,
    opacity(0),
    scale(0.1),
    at(...flowers),
    brush('肉', 280),
    box(0, 150, 150),
    dragHua,
  ),
  node('Aixin', hidden, at(-85, 60), figure(effect('hearts'), 'animation', 260)),
  ...tower.map((_, i) =>
    node(`GuoEf${i + 1}`, hidden, at(310, -60), figure(effect('poof', undefined, 'Guo'))),
  ),
  node('ef_GouZhua', hidden, at(0, 0), figure(effect('claws'), 'animation', 800)),
  guangGuang,
);
