/*
 * Lays out the page that AddDestokPage drives: a panel with the reason, the reward and two buttons
 * wired to its methods.
 */
import { click } from '../../stage/button';
import { Label } from '../../stage/looks';
import { at, node, prefab, ref, use } from '../../stage/scene';
import { picture, text } from '../../stage/words';
import { bigButton, lines, NORMAL, OUTSTANDING, panel, veil } from '../../XqModuleRes/frame/words';
import { AddDestokPage } from './AddDestokPage';

const amount = { ink: '#e8741a', outline: '#fff6e4' };

/**
 * The '5' only holds the place until onLoad writes gameConfig.ADD_ONCE_POWER over it. Renaming
 * 'center' or 'rewardNum' breaks the ref below.
 */
export const addDestokPage = prefab(
  'addDestokPage',
  veil,
  panel(
    'center',
    620,
    680,
    '放到桌面',
    lines('why', '把游戏放到手机桌面，\n下次一点就到，还送体力！', 36, 500, at(0, 200)),
    node('icon', at(-80, 50), picture('high-voltage', 170)),
    node('plus', at(45, 50), text('+', 84, amount)),
    node('rewardNum', at(100, 50), text('5', 84, amount)),
    bigButton('add', '添加', OUTSTANDING, 400, [click(AddDestokPage, 'OnAddBtn')], at(0, -110)),
    bigButton('close', '以后再说', NORMAL, 400, [click(AddDestokPage, 'onClose')], at(0, -240)),
  ),
  use(AddDestokPage, { rewardNum: ref('center/rewardNum', Label) }),
);
