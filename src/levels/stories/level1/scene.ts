/*
 * Builds the first level's stage: the hut with the character 厕, the woman, the sign, the three men
 * and a hidden happy double for each. The level and the pieces find nodes and clips by the names
 * given here, so a name changed here has to change there too. Positions at the door come from the
 * same constant that the men walk to.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { figure, letter, person } from '../../../kit/figures';
import { living } from '../../../kit/living';
import { cheer, feeling, hop, idle, left, talk, tremble, walk } from '../../../kit/motions';
import { strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, hidden, node, prefab, size, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragMan } from './dragMan';
import { door, level1, men } from './level1';

/** 厕 stands so that its gap is behind the door. */
const [x, y, width] = [20, 100, 560];
/**
 * Shared by the fixed strokes and the moving stroke 1, so that they look like one character.
 */
const frame = '#2b4a63*20';

/** A stroke of 厕 that moves by itself. */
const stroke = (which: string, colour: string, clip: string, angle: number[]) =>
  ensemble(
    { stroke: `part:厕/${which}${colour}` },
    {
      stand: { seconds: 1, parts: {} },
      [clip]: { seconds: 0.8, parts: { stroke: { angle } } },
    },
  );

/**
 * A man and his double share this height, so the change from one to the other does not show as a
 * jump.
 */
const tall = 230;
const colours = ['#f07f3c', '#3b8fd1', '#d9569a'];
/**
 * The index picks the same colour for a man and his double.
 */
const looks = (i: number) => ({ strokes: { ...living.人, colour: colours[i] } });

/**
 * The three stand at x = -212, 0 and 212. With boxes 70 wide they are far from touching until one
 * is carried to another. The clip names are those that the level and dragMan play.
 */
const man = (name: string, i: number) =>
  node(
    name,
    at((i - 1) * 212, -340),
    speaks('man'),
    figure(
      letter(
        '人',
        {
          stand: feeling('sad', tremble(0.8)),
          Walk_1: walk(),
          FaDou: feeling('laugh', tremble()),
          Ren_Zhong: feeling('laugh', hop()),
          Zhong_JiYa: feeling('dizzy', tremble(0.3)),
        },
        looks(i),
      ),
      'stand',
      tall,
    ),
    box(0, 70, 120),
    dragMan,
  );

/**
 * It has no place of its own: showTs puts it where the man was before it shows it.
 */
const happy = (name: string, i: number) =>
  node(
    `${name}_ts`,
    hidden,
    figure(letter('人', { animation: feeling('laugh', hop()) }, looks(i)), 'animation', tall),
  );

/**
 * Strokes 0, 2, 3 and 6 stand still, while 1 and 7 are nodes of their own with the same centre and
 * width, so they fall into place. Strokes 4 and 5 are drawn nowhere, which leaves the gap. The
 * door lies inside 'cs2', so its x is taken relative to it: -40 - 20 = -60.
 */
export const scene = prefab(
  'Level_1',
  use(level1, { md }),
  size(750, 1334),
  node('backdrop', backdrop('noon-park')),
  node('bg', at(x, 130), picture('park-hut', 620)),
  node('tiles', at(door.x, 30), picture('hut-tiles', 190)),
  node(
    'cs2',
    at(x, y),
    strokesInSquare('厕', `0,2-3,6${frame}`, width),
    node('room', size(440, 480), button(click(level1, 'clickAyi'))),
    node('door', at(door.x - x, 0), box(1, 300, 300)),
  ),
  node('pie', at(x, y), figure(stroke('1', frame, 'Pie', [0, 3, -2, 0]), 'stand', width)),
  node('na', at(x, y), figure(stroke('7', '#e2502a*20', 'ShuGou', [0, -3, 2, 0]), 'stand', width)),
  node('board', at(-290, -60), picture('quiet-sign', 150)),
  node(
    'Ayi',
    at(300, -220),
    shadow(130),
    speaks('woman'),
    figure(
      person('aunt', { stand: left(idle()), talk: left(talk(1.6)), cheer: left(cheer()) }),
      'stand',
      300,
    ),
    button(click(level1, 'clickAyi')),
  ),
  ...men.map(happy),
  ...men.map(man),
  guangGuang,
);
