// Power: what shows it, what gives it.
import { click } from '../../stage/button';
import { Label } from '../../stage/looks';
import { at, type NodeData, node, prefab, ref, thumb, use } from '../../stage/scene';
import { picture, plate, text } from '../../stage/words';
import { bright, ink, paints } from '../frame/paints';
import { Spinner } from '../frame/Spinner';
import {
  bigButton,
  closeButton,
  darkVeil,
  line,
  lines,
  NORMAL,
  OUTSTANDING,
  panel,
  plus,
  roundButton,
  sign,
  veil,
  videoButton,
} from '../frame/words';
import { addUserProp } from './addUserProp';
import { infinitypower } from './infinitypower';
import { power } from './power';
import { RewardView } from './RewardView';

/**
 * Shared by the large amounts of both offers below, so they change together.
 */
const amount = { ink: '#e8741a', outline: '#fff6e4' };

/**
 * `OnShowReward` overwrites title and count. The veil stands outside `detail`, so it keeps its
 * size while the box grows from a tenth to full scale. Only `light` carries the Spinner; at 120
 * degrees a second it turns once in three seconds, and the icon and the count stay upright.
 */
export const rewardView = prefab(
  'RewardView',
  darkVeil,
  node(
    'detail',
    node('light', at(0, 60), picture('reward-light', 720), Spinner),
    sign('恭喜', at(0, 330)),
    node('icon', at(0, 80), picture('high-voltage', 230)),
    node('count', at(0, -110), text('+5', 88, { ink: bright, outline: '#c2560f' })),
    bigButton('know', '知道了', OUTSTANDING, 320, [click(RewardView, 'OnBtnKnow')], at(0, -270)),
  ),
  use(RewardView, {
    detail: ref('detail'),
    lbTitle: ref('detail/sign/title', Label),
    lbCount: ref('detail/count', Label),
  }),
);

/**
 * `detail` is both the panel and the box that `addUserProp` animates on opening and closing.
 * `start` replaces the "+5" with the count given to `setData`. The video button leaves the panel
 * open, so it can be tapped again for another video; only the lower button closes it.
 */
export const getPower = prefab(
  'addUserProp',
  veil,
  panel(
    'detail',
    620,
    700,
    '获得体力',
    line('message', '观看视频获得体力', 38, at(0, 230)),
    node('icon', at(-70, 100), picture('high-voltage', 190)),
    node('count', at(90, 100), text('+5', 84, amount)),
    videoButton('look', '立即欣赏', 400, [click(addUserProp, 'onBtnGet')], at(0, -80)),
    bigButton('close', '暂不欣赏', NORMAL, 400, [click(addUserProp, 'onBtnClose')], at(0, -200)),
  ),
  use(addUserProp, { detail: ref('detail'), showNum: ref('detail/count', Label) }),
);

/**
 * `infinitypower` rewrites both lines of text from `gameConfig`: the progress on load and after
 * each video, the explanation on start. As the progress is static, an offer closed after one video
 * of three opens again with "(1/3)". The lower button and the cross both end in `onClose`. The
 * panel reaches 310 to the side and 380 up, so the cross at (290, 370) lies just inside its
 * corner.
 */
export const infinityOffer = prefab(
  'infinitypower',
  veil,
  panel(
    'detail',
    620,
    760,
    '无限体力',
    node('icon', at(-100, 190), picture('high-voltage', 190)),
    node('count', at(80, 190), text(':999', 84, amount)),
    lines('info', '欣赏3次视频获取30分钟无限体力', 36, 480, at(0, 40)),
    line('watched', '(0/3)', 36, at(0, -52)),
    videoButton('look', '立即欣赏', 400, [click(infinitypower, 'OnLookBtn')], at(0, -140)),
    bigButton('no', '暂不欣赏', NORMAL, 400, [click(infinitypower, 'OnNoLookBtn')], at(0, -270)),
    closeButton('close', [click(infinitypower, 'onClose')], at(290, 370)),
  ),
  use(infinitypower, {
    detail: ref('detail'),
    looktimeLabel: ref('detail/watched', Label),
    showInfoLabel: ref('detail/info', Label),
  }),
);

/** How much power there is, and when more comes. The button for more has a name in the menu and one in levels. */
export const powerWidget = (addButton: 'AddpowerBtn' | 'AddHealthBtn'): NodeData =>
  prefab(
    'power',
    plate(230, 76, paints.cream, { radius: 38, depth: 8 }),
    node('icon', at(-96, 2), picture('high-voltage', 84)),
    node('lbPower', text('15', 38, { ink })),
    node('lbResetPower', at(-6, -15), text('', 27, { ink: '#b4610c' })),
    roundButton(
      addButton,
      paints.orange,
      plus,
      [click(power, 'onBtnAddPower')],
      at(92, 0),
      thumb(),
    ),
    use(power, { lbPower: ref('lbPower', Label), lbResetPower: ref('lbResetPower', Label) }),
  );
