import { click } from '../../../stage/button';
import { Label } from '../../../stage/looks';
import { at, type NodeData, node, prefab, ref, use } from '../../../stage/scene';
import { picture, plate } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import {
  bigButton,
  line,
  lines,
  NORMAL,
  OUTSTANDING,
  panel,
  veil,
  videoButton,
} from '../../../XqModuleRes/frame/words';
import { SWITCH_TYPE } from '../../Enum';
import { BuchangPage } from './BuchangPage';
import { PausePage } from './PausePage';

const toggle = (name: string, icon: string, words: string, x: number): NodeData =>
  node(
    name,
    at(x, 0),
    plate(170, 170, paints.sky, { radius: 44 }),
    node('icon', at(0, 18), picture(icon, 96)),
    line('words', words, 32, at(0, -56)),
  );

export const pausePage = prefab(
  'PausePage',
  veil,
  node(
    'Content',
    panel(
      'board',
      600,
      640,
      '歇一会儿',
      node(
        'SwitchRoot',
        at(0, 130),
        toggle(SWITCH_TYPE.SOUND, 'speaker-high-volume', '声音', -115),
        toggle(SWITCH_TYPE.VIBRATE, 'vibration-mode', '振动', 115),
      ),
      bigButton('BtnClose', '继续', OUTSTANDING, 380, [click(PausePage, 'OnCloseBtn')], at(0, -70)),
      bigButton('BtnRestart', '重玩', NORMAL, 380, [click(PausePage, 'OnRestartBtn')], at(0, -200)),
    ),
  ),
  PausePage,
);

const sorry = '由于许多用户在之前的版本中无法进入某些关卡，我们特做出补偿：';

export const buchangPage = prefab(
  'BuchangPage',
  veil,
  node(
    'Content',
    panel(
      'board',
      640,
      700,
      '补偿',
      node('icon', at(0, 192), picture('wrapped-gift', 150)),
      lines('why', sorry, 34, 540, at(0, 46)),
      node('TipsLabel', at(0, -60), lines('what', '', 38, 560)),
      line('LookTimeLabel', '0/1', 40, at(0, -128)),
      videoButton('BtnLook', '解锁', 380, [click(BuchangPage, 'OnBtnLook')], at(0, -240)),
    ),
  ),
  node(
    'ButtonRoot',
    bigButton('BtnClose', '不用了', NORMAL, 300, [click(BuchangPage, 'OnCloseBtn')], at(0, -425)),
  ),
  use(BuchangPage, {
    TipsLabel: ref('Content/board/TipsLabel/what', Label),
    LookTimeLabel: ref('Content/board/LookTimeLabel', Label),
  }),
);
