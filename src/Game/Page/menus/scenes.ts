/*
 * Lays out the page that offers all levels for videos: a panel with the reason, the offer, the
 * count and the video button, and a way out below it.
 */
import { click } from '../../../stage/button';
import { Label } from '../../../stage/looks';
import { at, node, prefab, ref, use } from '../../../stage/scene';
import { picture } from '../../../stage/words';
import {
  bigButton,
  line,
  lines,
  NORMAL,
  panel,
  veil,
  videoButton,
} from '../../../XqModuleRes/frame/words';
import { BuchangPage } from './BuchangPage';

const sorry = '由于许多用户在之前的版本中无法进入某些关卡，我们特做出补偿：';

/**
 * TipsLabel starts empty because its text includes the configured number of videos, and '0/1'
 * stands only until the first update. The offer's label is the child 'what', so its path goes one
 * step deeper.
 */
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
