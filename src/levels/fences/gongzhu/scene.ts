/*
 * Builds the meadow's scene from its board, its cast and the level class that runs it. The sheep
 * is the usual one, but thinks of a wolf.
 */
import { effect, figure } from '../../../kit/figures';
import { layer, node, opacity } from '../../../stage/scene';
import { PowerType } from '../BaseUnit';
import { sheep, wolf } from '../cast';
import { fenceScene } from '../fenceScene';
import { duck } from '../life';
import { board } from './board';
import { QMZ_Gongzhu } from './QMZ_Gongzhu';

/**
 * QMZ_Gongzhu looks up zd inside GameArea when a sheep is eaten, so it must stay in life under
 * that name, invisible until then.
 */
export const scene = fenceScene({
  name: 'level_gongzhu_1',
  level: QMZ_Gongzhu,
  board,
  place: 'wolf-meadow',
  ready: '围好了',
  life: [
    duck(-180, 56, -72),
    duck(232, -262, 322),
    node('zd', layer(2000), opacity(0), figure(effect('poof', undefined, 'play'), undefined, 170)),
  ],
  cast: {
    [PowerType.LANG]: wolf,
    [PowerType.YANG]: { ...sheep, thinks: 'thinks-wolf' },
  },
});
