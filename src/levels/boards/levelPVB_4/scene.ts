/*
 * Lays out the level as one prefab: the parts in rows across the upper half, the restart button
 * and the host below. The tiles come straight from the list of parts, and their order there gives
 * each its name and place. The button calls OnRestart on the same levelPVB_4 component that the
 * prefab carries.
 */
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { click } from '../../../stage/button';
import { at, hidden, node, prefab, size, use } from '../../../stage/scene';
import { plate, text } from '../../../stage/words';
import { ink, paints } from '../../../XqModuleRes/frame/paints';
import { bigButton, NORMAL } from '../../../XqModuleRes/frame/words';
import { cross } from '../../baseScript/cross';
import { hostAt } from '../../baseScript/host';
import { columns, parts } from './characters';
import { levelPVB_4 } from './levelPVB_4';

/**
 * Plates 124 wide at a pitch of 138 leave 14 between them.
 */
const [side, pitch] = [124, 138];
/**
 * Index 0 becomes node 1 at x = -276, y = 210, and the third column stands at x = 0. The name has
 * to stay index + 1, since parts are looked up by it.
 */
const part = (character: string, i: number) =>
  node(
    `${i + 1}`,
    at(((i % columns) - 2) * pitch, i < columns ? 210 : 64),
    plate(side, side, paints.white, { radius: 24 }),
    node('chosen', hidden, plate(side, side, paints.gold, { radius: 24 })),
    node('words', at(0, 3), text(character, 84, { ink, family: 'text' })),
  );

export const scene = prefab(
  'LevelPVB_4',
  size(750, 1334),
  use(levelPVB_4, { md }),
  node('backdrop', backdrop('workshop')),
  node('shelf', at(0, 58), plate(720, 136, paints.wood, { radius: 26 })),
  node(
    'WordLayer',
    at(0, 156),
    ...parts.map(part),
    cross(84),
    node(
      'becomLabel',
      hidden,
      plate(114, 106, paints.cream, { radius: 20, depth: 0, shadow: false }),
      node('words', at(0, 3), text('', 84, { ink: '#c8371f', family: 'text' })),
    ),
  ),
  bigButton('shuangxin', '重来', NORMAL, 220, [click(levelPVB_4, 'OnRestart')], at(206, -420)),
  hostAt(-160, { who: 'worker', voice: 'man', size: 290 }),
  guangGuang,
);
