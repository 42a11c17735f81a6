/*
 * Lays out the pause page: two switches side by side, and below them the buttons to go on and to
 * restart. PausePage finds the switches by the path Content/board/SwitchRoot, so these names have
 * to stay.
 */
import { click } from '../../../stage/button';
import { at, type NodeData, node, prefab } from '../../../stage/scene';
import { picture, plate } from '../../../stage/words';
import { paints } from '../../../XqModuleRes/frame/paints';
import {
  bigButton,
  line,
  NORMAL,
  OUTSTANDING,
  panel,
  veil,
} from '../../../XqModuleRes/frame/words';
import { SWITCH_TYPE } from '../../Enum';
import { PausePage } from './PausePage';

/**
 * The name is more than a label: PauseSwitch, which PausePage adds on opening, reads from it which
 * setting to change. Centres at -115 and 115 leave 60 between two plates of 170.
 */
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
