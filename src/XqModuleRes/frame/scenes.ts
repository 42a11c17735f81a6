// Messages, questions and the overlay.
import { click, InputBlocker } from '../../stage/button';
import { wholeScreen } from '../../stage/layout';
import { Label } from '../../stage/looks';
import { at, hidden, node, prefab, ref, use } from '../../stage/scene';
import { picture, plate, text } from '../../stage/words';
import { btButton } from './btButton';
import { ink, paints } from './paints';
import { Spinner } from './Spinner';
import { bigButton, line, NORMAL, OUTSTANDING, panel, veil, videoButton } from './words';
import { xqDialogBox } from './xqDialogBox';
import { xqLoading } from './xqLoading';
import { xqMessageBox } from './xqMessageBox';
import { xqNotice } from './xqNotice';

/**
 * The size given here is a starting value: showMessageBox measures the words and resizes the node
 * to the label's width plus 72 and its height plus 40. There is no veil and no InputBlocker in it.
 */
export const messageBox = prefab(
  'xqMessageBox',
  plate(400, 84, paints.dusk, { radius: 42, depth: 0 }),
  node('message', text('', 34, { ink: '#fff6e4' })),
  use(xqMessageBox, { lbMessage: ref('message', Label) }),
);

/**
 * The paths in ref() follow the nesting that panel() and bigButton() build, so 'panel/sign/title'
 * breaks when a node on the way is renamed. The last argument of click() arrives in onBtnOkCancel
 * as the answer, 'ok' or 'cancel'. Title, message, button words and count are all overwritten by
 * showDialogBox.
 */
export const dialogBox = prefab(
  'xqDialogBox',
  veil,
  panel(
    'panel',
    620,
    520,
    '温馨提示',
    node('message', at(0, 100), text('', 36, { width: 520, height: 170, ink })),
    videoButton(
      'LookBtn',
      '立即欣赏',
      380,
      [click(xqDialogBox, 'onBtnOkCancel', 'ok')],
      at(0, -60),
    ),
    line('count', '(0/1)', 34, at(240, -60)),
    bigButton(
      'NoLook',
      '暂不欣赏',
      NORMAL,
      380,
      [click(xqDialogBox, 'onBtnOkCancel', 'cancel')],
      at(0, -180),
    ),
  ),
  use(xqDialogBox, {
    showNode: ref('panel'),
    lbTitle: ref('panel/sign/title', Label),
    lbMessage: ref('panel/message', Label),
    btOk: ref('panel/LookBtn', btButton),
    btCancel: ref('panel/NoLook', btButton),
    lbVideoCount: ref('panel/count', Label),
    lookVideoNode: ref('panel/LookBtn/video'),
  }),
);

/**
 * The title stays as written here, because the component gets a reference to the message alone.
 */
export const notice = prefab(
  'xqNotice',
  veil,
  panel(
    'panel',
    620,
    620,
    '公告',
    node('message', at(0, 50), text('', 36, { width: 520, height: 360, ink })),
    bigButton('know', '知道了', OUTSTANDING, 320, [click(xqNotice, 'OnBtnKnow')], at(0, -220)),
  ),
  use(xqNotice, { showNode: ref('panel'), lbMessage: ref('panel/message', Label) }),
);

/**
 * The blocker lies beside 'shown' and not inside it, so it is active from the first moment while
 * the board waits 0.3 seconds for xqLoading to reveal it. Moved under 'shown', it would be hidden
 * as well during that wait.
 */
export const loading = prefab(
  'xqLoading',
  node('blocker', wholeScreen, InputBlocker),
  node(
    'shown',
    hidden,
    plate(300, 240, paints.cream, { radius: 40 }),
    node('icon', at(0, 30), picture('sun', 120), Spinner),
    line('text', '正在加载', 34, at(0, -76)),
  ),
  use(xqLoading, { lbText: ref('shown/text', Label), ndShown: ref('shown') }),
);
