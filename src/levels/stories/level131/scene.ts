/*
 * Builds the banquet as one prefab: four chairs, the people, a table, the dishes, the rooster and
 * the four words a finger drags. People, feathers, rooster and stars begin hidden and wait for the
 * level to show them. The seats table ties chairs, people and goals together, so that a guest, his
 * chair and the goal for 同 share one x.
 */
import { speaks } from '../../../kit/captions';
import { actor, effect, figure, person } from '../../../kit/figures';
import { cheer, feeling, idle, laugh, left, startle, talk } from '../../../kit/motions';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { Mask } from '../../../stage/looks';
import {
  anchor,
  at,
  hidden,
  layer,
  node,
  prefab,
  scale,
  size,
  thumb,
  turn,
  use,
} from '../../../stage/scene';
import { picture } from '../../../stage/words';
import { goal, inscription, written } from '../../baseScript/poemWords';
import { level131 } from './level131';

const gold = '#f2c766';
/** Where they sit behind the table, and how tall they are. */
const [floor, tall] = [-230, 335];
/**
 * The keys also become node names, as in chair-chun and chunTrigger, so a new key here changes
 * what the level can find by name. A new seat gets a chair by itself, but its person and its goal
 * come from the lists further down.
 */
const seats = { chun: -258, luo: -88, yuan: 86, yang: 256 };

/**
 * These clip names are what others play the figure by; the scene itself starts it with Luo_Stand.
 */
const luo = person(
  'peasant',
  {
    Luo_Stand: idle(),
    Luo_Xiao: cheer(),
    Luo_Xiu: feeling('sad', idle()),
  },
  { skins: ['liuBei'] },
);
/**
 * The three guests share one set of clip names, so the same clip can be asked of whoever sits
 * down.
 */
const classmate = (who: string) =>
  person(who, {
    stand: left(idle()),
    Yuan_ShuoHua_01: left(talk(1.2)),
    Yuan_ShuoHua_02: left(laugh()),
  });

/**
 * Each x is meant for the scene, not for the mask that holds the dishes. The mask begins at -375,
 * so 375 is added: the lobster's -180 becomes 195 inside it and comes out at -180 again.
 */
const dishes: [name: string, x: number, y: number, width: number][] = [
  ['lobster', -180, -104, 84],
  ['peach', -20, -104, 74],
  ['teapot', 262, -104, 84],
  ['dumpling', -262, -146, 92],
  ['shallow-pan-of-food', -104, -146, 96],
  ['steaming-bowl', 20, -146, 88],
];

/**
 * The mask of the dishes starts 0 wide and is anchored at its left edge, so widening it uncovers
 * the food from left to right; 750 covers the whole scene. The fan kaiping is hidden and also has
 * scale 0, so it needs both changed before it can be seen. luoJimao is a child of luo and goes
 * wherever he goes, while mao and jimao lie on the same spot beside the rooster.
 */
export const scene = prefab(
  'Level_131',
  use(level131, { md }),
  size(750, 1334),
  node('backdrop', backdrop('lacquer')),
  ...Object.entries(seats).map(([who, x]) =>
    node(
      `chair-${who}`,
      at(x, floor + 20),
      anchor(0.5, 0),
      picture(who === 'luo' ? 'lacquer-throne' : 'lacquer-chair', 172),
    ),
  ),
  node(
    'kaiping',
    hidden,
    at(seats.luo, floor + 215),
    anchor(0.5, 0.17),
    scale(0),
    picture('phoenix-fan', 640),
  ),
  ...(
    [
      ['chun', 'lady'],
      ['yang', 'monk'],
      ['yuan', 'general', speaks('hero')],
    ] as const
  ).map(([name, who, ...more]) =>
    node(name, hidden, at(seats[name], floor), figure(classmate(who), 'stand', tall - 10), ...more),
  ),
  node(
    'luo',
    hidden,
    at(seats.luo, floor),
    speaks('man'),
    figure(luo, 'Luo_Stand', tall),
    node('luoJimao', hidden, layer(-1), at(17, 140), turn(-16), picture('tail-feather', 45)),
  ),
  node('zhuo', at(0, -390), anchor(0.5, 0), picture('lacquer-table', 690)),
  goal('luoTrigger', [seats.luo, 0], [460, 520]),
  goal('zhuoTrigger', [0, -210], [700, 330]),
  goal('zhuangTrigger', [seats.luo, 0], [230, 560]),
  ...(['chun', 'yang', 'yuan'] as const).map((name) =>
    goal(`${name}Trigger`, [seats[name], 0], [120, 560]),
  ),
  node(
    'caiMask',
    at(-375, -190),
    anchor(0, 0.5),
    size(0, 260),
    Mask,
    ...dishes.map(([name, x, y, width]) =>
      node(
        name,
        at(x + 375, y + 130),
        node('plate', picture('gold-plate', width * 1.16)),
        node('food', at(0, 4), anchor(0.5, 0.08), picture(name, width)),
      ),
    ),
  ),
  node(
    'ji',
    hidden,
    at(150, -210),
    speaks('tiny'),
    figure(actor('rooster', { Ji_Stand: idle(), Ji_Jiao: startle() }), 'Ji_Stand', 150),
    thumb(130),
  ),
  ...['mao', 'jimao'].map((name) =>
    node(name, hidden, at(98, -124), turn(34), picture('tail-feather', 44)),
  ),
  inscription(['只身赴宴换新装', '同窗笑认假凤凰'], 'man', 302, 404, gold),
  ...(
    [
      ['yan', '宴', -264],
      ['tong', '同', -88],
      ['shen', '身', 88],
      ['zhuang', '装', 264],
    ] as const
  ).map(([name, character, x]) =>
    node(
      name,
      at(x, -446),
      size(128, 128),
      thumb(128),
      node('label', written(character, 132, gold)),
    ),
  ),
  node('stars', hidden, at(seats.luo, 60), figure(effect('glitter'), 'animation', 460)),
  guangGuang,
);
