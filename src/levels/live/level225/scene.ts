/*
 * Builds the node tree of the level and hands level225 references to the nodes it works with. The
 * paths in ref have to match the node names in the tree. Background, player and enemy share the
 * field, while stick and clock stand beside it.
 */
import { guangGuang, md, shadow } from '../../../kit/scenery';
import { Label } from '../../../stage/looks';
import { at, hidden, node, prefab, ref, size, use } from '../../../stage/scene';
import { alsoUses, picture } from '../../../stage/words';
import { clock, playNode } from '../dodgeScene';
import { worries } from './flight';
import { level225 } from './level225';

/**
 * The extra pictures follow the order of worries: its first entry is worry-0, the second worry-1.
 * Only worry-0 stands in the enemy node.
 */
export const scene = prefab(
  'Level_225',
  size(750, 1334),
  use(level225, {
    md,
    selectNodes: ref('selectNodes'),
    field: ref('field'),
    beijing: ref('field/beijing'),
    playNode: ref('field/playNode'),
    enemyNode: ref('field/enemyNode'),
    timeLabel: ref('clock/timeLabel', Label),
    stick: ref('stick'),
  }),
  node('selectNodes', at(0, -30), size(1000, 1000)),
  node(
    'field',
    // It is higher than any screen.
    node('beijing', picture('park', 1500, { endless: 'aside' })),
    playNode(118),
    node(
      'enemyNode',
      hidden,
      shadow(130, 0, -84),
      alsoUses(...worries.map((_, tag) => `worry-${tag}`), 'cherry-blossom'),
      node('wind', node('lines', at(-104, 0), picture('worry-wind', 120))),
      node('worry', picture('worry-0', 150)),
    ),
  ),
  node('stick', hidden, node('ring', picture('stick-ring')), node('knob', picture('stick-knob'))),
  clock(0, 426),
  guangGuang,
);
