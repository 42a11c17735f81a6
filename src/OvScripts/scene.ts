/*
 * Lays out the consent panel and wires it to `personal`, which does the work behind each button.
 * The tick and the two text pages start hidden; `personal` shows the tick as needed and fills a
 * page when its link is tapped. Its commit method looks for `box` beside `gou`, so those two must
 * keep the same parent, and the `ref` paths must follow any renamed node.
 */
import { button, click } from '../stage/button';
import { at, hidden, node, prefab, ref, size, use } from '../stage/scene';
import { area, glyph, plate, text } from '../stage/words';
import { tap } from '../XqModuleRes/frame/btButton';
import { ink, paints } from '../XqModuleRes/frame/paints';
import {
  bigButton,
  closeButton,
  line,
  NORMAL,
  OUTSTANDING,
  panel,
  veil,
} from '../XqModuleRes/frame/words';
import { personal } from './personal';

const linkInk = '#d9541e';
/**
 * A text link with an area of 240 by 88 to tap, larger than its letters need. The two links stand
 * at x -142 and 142, so they end at -22 and 22 and leave 44 units between them for the word that
 * joins them.
 */
const link = (name: string, words: string, x: number, method: 'OnBtnLook' | 'OnBtnServer') =>
  node(
    name,
    at(x, 104),
    size(240, 88),
    button(tap, click(personal, method)),
    node('words', text(words, 38, { ink: linkInk })),
    node('underline', at(0, -27), area(200, 4, linkInk, 2)),
  );

/**
 * The line break inside the quotes is part of the text and gives the label its two lines.
 */
const welcome = `欢迎来到 Tessarin！
开始之前，请先看看`;

/** The consent panel of the loading scene, the main menu and the settings. */
export const personalPanel = prefab(
  'Personal',
  veil,
  panel(
    'window',
    706,
    970,
    '先打个招呼',
    node(
      'icon',
      at(-150, 355),
      plate(112, 112, paints.gold, { radius: 28, depth: 8 }),
      node('big', glyph('太', 92)),
    ),
    line('name', 'Tessarin', 64, at(60, 355)),
    node('welcome', at(0, 214), text(welcome, 38, { ink, lineHeight: 1.5 })),
    link('look', '《隐私政策》', -142, 'OnBtnLook'),
    line('and', '和', 38, at(0, 104)),
    link('server', '《服务协议》', 142, 'OnBtnServer'),
    line('storage', '你的进度只存在这台设备上', 34, at(0, 16)),
    node(
      'checkNode',
      at(0, -132),
      size(600, 96),
      button(tap, click(personal, 'onBtnGou')),
      node(
        'box',
        at(-262, 0),
        plate(60, 60, paints.white, { radius: 16, depth: 0, shadow: false }),
      ),
      node('gou', at(-258, 4), hidden, text('√', 60, { ink: '#3f9c2c' })),
      node(
        'words',
        at(36, 0),
        text('我已仔细阅读并同意隐私政策和服务协议', 30, { ink, width: 500 }),
      ),
    ),
    closeButton('close', [click(personal, 'OnBtnClose')], at(310, 485)),
    bigButton('refuse', '拒绝', NORMAL, 250, [click(personal, 'OnBtnRefuse')], at(-160, -340)),
    bigButton('commit', '同意', OUTSTANDING, 290, [click(personal, 'OnBtnCommit')], at(140, -340)),
  ),
  node('PersonalPage', hidden),
  node('ServerPage', hidden),
  use(personal, {
    PersonalPage: ref('PersonalPage'),
    ServerPage: ref('ServerPage'),
    GouNode: ref('window/checkNode/gou'),
    comitBtn: ref('window/commit'),
    close: ref('window/close'),
  }),
);
