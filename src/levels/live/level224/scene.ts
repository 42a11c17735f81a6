/*
 * Lays out the chase: a field with one hidden enemy and the player, a clock above, and refs that
 * hand these nodes to level224.
 */
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { Label } from '../../../stage/looks';
import { at, hidden, node, prefab, ref, size, use } from '../../../stage/scene';
import { alsoUses, picture } from '../../../stage/words';
import { clock, playNode } from '../dodgeScene';
import { area, wants } from './chase';
import { level224 } from './level224';

/**
 * The sheet starts as homework-0, but dress swaps pictures by tag, so alsoUses has to name all of
 * them.
 */
export const scene = prefab(
  'Level_224',
  size(750, 1334),
  use(level224, {
    md,
    selectNodes: ref('selectNodes'),
    playNode: ref('field/playNode'),
    enemyNode: ref('field/enemyNode'),
    timeLabel: ref('clock/timeLabel', Label),
  }),
  node('backdrop', backdrop('night-desk')),
  node('selectNodes', at(area.x, area.y), size(1000, 1040)),
  node(
    'field',
    node(
      'enemyNode',
      hidden,
      shadow(60, 0, -34),
      alsoUses(...wants.map((_, tag) => `homework-${tag}`)),
      node('sheet', picture('homework-0', 66)),
    ),
    playNode(82),
  ),
  clock(0, 426),
  guangGuang,
);
