/*
 * Describes the two result pages as prefabs, one for a won level and one for a lost one. Each is a
 * tree of named nodes whose last part, `use`, attaches the page component and hands it nodes by
 * their path from the root of the prefab. Those paths and the method names given to `click` are
 * plain strings, so renaming a node or a handler means changing them here as well. The line labels
 * start empty and are passed to the page components.
 */
import { click, InputBlocker } from '../../../stage/button';
import { wholeScreen } from '../../../stage/layout';
import { Label } from '../../../stage/looks';
import {
  anchor,
  at,
  hidden,
  node,
  opacity,
  prefab,
  ref,
  thumb,
  turn,
  use,
} from '../../../stage/scene';
import { area, picture, text } from '../../../stage/words';
import { onward } from '../../../XqModuleRes/frame/btButton';
import { Spinner } from '../../../XqModuleRes/frame/Spinner';
import {
  bigButton,
  lines,
  NORMAL,
  OUTSTANDING,
  panel,
  veil,
} from '../../../XqModuleRes/frame/words';
import { Blink } from './Blink';
import { Confetti } from './Confetti';
import { LosePage } from './LosePage';
import { PullSwitch } from './PullSwitch';
import { WinPage } from './WinPage';

/**
 * The last `at(0, 130)` inside `panel` places the board itself, not the label before it. The share
 * button starts hidden and is handed to the component together with the trophy.
 */
export const winPage = prefab(
  'WinPage',
  veil,
  node('light', at(0, 130), picture('win-light', 3000), use(Spinner, { speed: -12 })),
  node('confetti', Confetti),
  node(
    'Content',
    panel(
      'board',
      620,
      470,
      '恭喜你，成功过关',
      node('trophy', at(0, 82), picture('trophy', 180)),
      node('left', at(-180, 90), turn(8), picture('party-popper', 120)),
      node('right', at(180, 90), turn(-8), picture('flip:party-popper', 120)),
      lines('line', '', 44, 540, at(0, -116)),
      at(0, 130),
    ),
  ),
  node(
    'ButtonRoot',
    bigButton(
      'BtnNext',
      '下一关',
      OUTSTANDING,
      420,
      [onward, click(WinPage, 'OnNextBtn')],
      at(0, -190),
    ),
    bigButton('BtnRestart', '重玩', NORMAL, 220, [click(WinPage, 'OnRestartBtn')], at(-125, -320)),
    bigButton('BtnExit', '返回', NORMAL, 220, [click(WinPage, 'OnMainBtn')], at(125, -320)),
    bigButton('BtnShare', '分享', NORMAL, 220, [click(WinPage, 'OnShareBtn')], at(0, -440), hidden),
  ),
  use(WinPage, {
    lineLabel: ref('Content/board/line', Label),
    shareBtn: ref('ButtonRoot/BtnShare'),
    trophy: ref('Content/board/trophy'),
  }),
);

/**
 * The radius 8 is half of the side 16, which makes each lid round. With centres at -10.5 and 10.5
 * they leave a gap of 5.
 */
const lid = (name: string, x: number) => node(name, at(x, 0), area(16, 16, '#16143a', 8));

/**
 * Lamp light and lids start at opacity 0; the light is handed to `PullSwitch` on the string, and
 * the lids carry `Blink`. `BtnNext` is bound to `OnRestartBtn` here, unlike the button of that
 * name on the win page.
 */
export const losePage = prefab(
  'LosePage',
  node('blocker', wholeScreen, InputBlocker),
  node('room', picture('backdrop-room-dark', 1000, { endless: true })),
  node('light', at(-190, 520), anchor(0.5, 1), opacity(0), picture('lamp-light', 700)),
  node(
    'string',
    at(-134, 474),
    picture('lamp-string', 24),
    thumb(100),
    use(PullSwitch, { light: ref('light') }),
  ),
  node('lids', at(-71.5, -256), opacity(0), lid('a', -10.5), lid('b', 10.5), Blink),
  node(
    'Content',
    node('title', at(0, 40), text('再试一次！', 76, { ink: '#fff3c4', outline: '#15173a' })),
    node('line', at(0, -70), text('', 42, { ink: '#ffffff', outline: '#15173a', width: 620 })),
  ),
  node(
    'ButtonRoot',
    bigButton('BtnNext', '重玩', OUTSTANDING, 400, [click(LosePage, 'OnRestartBtn')], at(0, -450)),
    bigButton(
      'BtnShare',
      '分享',
      NORMAL,
      220,
      [click(LosePage, 'OnShareBtn')],
      at(0, -560),
      hidden,
    ),
    bigButton('BtnExit', '返回', NORMAL, 260, [click(LosePage, 'OnMainBtn')], at(0, -575)),
  ),
  use(LosePage, { lineLabel: ref('Content/line', Label), shareBtn: ref('ButtonRoot/BtnShare') }),
);
