import { speaks } from '../../../kit/captions';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { Mask, Sprite } from '../../../stage/looks';
import {
  anchor,
  at,
  hidden,
  layer,
  type NodeData,
  node,
  opacity,
  prefab,
  scale,
  size,
  type Trait,
  thumb,
  use,
} from '../../../stage/scene';
import { alsoUses, picture } from '../../../stage/words';
import { level66, poem } from './level66';
import { Snowfall } from './snowfall';

/** Written with the brush, in a square of this width. */
const written = (character: string, width: number): Trait =>
  use(Sprite, { zoom: width / 256, placed: true, picture: `glyph:${character}#23262a*18` });

const font = (name: string, character: string, column: number, row: number): NodeData =>
  node(
    name,
    at(-264 + column * 176, -318 - row * 132),
    size(128, 128),
    thumb(128),
    node('label', written(character, 128)),
  );

/** Columns from right to left, as poems were written. */
const inscription = poem.map((line, column) =>
  node(
    `line${column}`,
    at(334 - column * 50, 422),
    ...[...line].map((character, row) =>
      node(`${row}`, at(0, -row * 44), written(character, 44), opacity(level66.pale)),
    ),
  ),
);

/** Where a character can be let go; it lies down at the point that it is at. */
const goal = (
  name: string,
  x: number,
  y: number,
  width: number,
  height: number,
  ax = 0.5,
  ay = 0.5,
) => node(name, at(x, y), size(width, height), anchor(ax, ay));

export const scene = prefab(
  'Level_66',
  use(level66, { md }),
  size(750, 1334),
  node('backdrop', backdrop('rice-paper')),
  node(
    'mountainMask',
    at(-500, 190),
    anchor(0, 0.5),
    size(0, 560),
    Mask,
    node('mountains', at(500, 0), picture('ink-mountains')),
  ),
  node('edge', hidden, at(-500, 190), picture('wet-edge')),
  node('winter', hidden, opacity(0), picture('winter')),
  goal('painterMountain', -290, 200, 480, 420, 0.2),
  goal('painterBriedTrigger', 292, 176, 440, 260, 0.86),
  goal('jingTrigger', 236, 20, 300, 380, 0.5, 0.8),
  goal('peopleTrigger', 236, -196, 300, 300, 0.5, 0.2),
  goal('sinkTrigger', -130, -130, 480, 260),
  goal('skyTrigger', 10, 370, 740, 280),
  node(
    'jingMask',
    at(236, -20),
    anchor(0.5, 1),
    size(260, 0),
    Mask,
    node('path', at(0, -105), picture('ink-path')),
  ),
  node(
    'renMask',
    hidden,
    at(236, 44),
    anchor(0.5, 1),
    size(260, 200),
    speaks('boy'),
    Mask,
    node('painterPeople', at(0, -100), picture('ink-people')),
  ),
  node(
    'briedMask',
    hidden,
    at(-60, 176),
    anchor(0, 0.5),
    size(260, 180),
    Mask,
    node('painterBried', at(130, 0), picture('ink-birds')),
  ),
  node('bank', hidden, at(0, -900), picture('snow-bank')),
  node(
    'boat',
    hidden,
    opacity(0),
    at(-130, -130),
    scale(0.86),
    node(
      'GuZhou',
      node('hull', picture('ink-boat')),
      node('rod', hidden, at(-128, 58), picture('ink-rod')),
      node(
        'Weng',
        hidden,
        at(24, 66),
        speaks('grandpa'),
        picture('ink-fisher'),
        node('snow', opacity(0), picture('snow-hat')),
      ),
    ),
    goal('sinkShipTrigger', 24, 60, 420, 260),
  ),
  node('spot', hidden, picture('wet-spot')),
  node(
    'poem',
    at(0, 0),
    ...inscription,
    node('voice', at(259, 334), size(200, 230), speaks('grandpa')),
  ),
  node('seal', hidden, at(134, 246), scale(2.6), picture('seal', 54)),
  font('zhou', '舟', 0, 0),
  font('jue', '绝', 1, 0),
  font('han', '寒', 2, 0),
  font('shan', '山', 3, 0),
  font('mie', '灭', 0, 1),
  font('yu', '雨', 1, 1),
  font('weng', '翁', 2, 1),
  font('jing', '径', 3, 1),
  node('Xue', hidden, opacity(0), written('雪', 190)),
  node(
    'ice',
    hidden,
    layer(2),
    alsoUses('snow-flake'),
    use(Snowfall),
    node('near', use(Snowfall, { count: 30, size: 1.8 })),
  ),
  guangGuang,
);
