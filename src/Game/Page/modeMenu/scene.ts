import { button, click } from '../../../stage/button';
import { Layout } from '../../../stage/layout';
import { Label } from '../../../stage/looks';
import { anchor, at, node, prefab, ref, size, use } from '../../../stage/scene';
import { ScrollView } from '../../../stage/scroll';
import { picture, plate, text } from '../../../stage/words';
import { tap } from '../../../XqModuleRes/frame/btButton';
import { paints } from '../../../XqModuleRes/frame/paints';
import { closeButton, panel, veil } from '../../../XqModuleRes/frame/words';
import { ModeBtn } from './ModeBtn';
import { ModeMenu } from './ModeMenu';

const bright = { ink: '#fffdf4', outline: '#1b6cb0' };

const modeBtn = prefab(
  'ModeBtn',
  plate(560, 150, paints.blue, { radius: 36 }),
  button(tap, click(ModeBtn, 'OnEnterBtn')),
  node('title', at(-60, 24), text('', 48, bright)),
  node('levelProgress', at(-60, -36), text('', 32, bright)),
  node('AdIcon', at(200, 20), picture('clapper-board', 60)),
  node('AdProgress', at(200, -40), text('', 32, bright)),
  use(ModeBtn, {
    titleLabel: ref('title', Label),
    levelProgress: ref('levelProgress', Label),
    AdProgress: ref('AdProgress', Label),
    AdIcon: ref('AdIcon'),
  }),
);

export const modeMenu = prefab(
  'ModeMenu',
  veil,
  node(
    'Content',
    panel(
      'board',
      690,
      980,
      '全部模式',
      node(
        'MainScrollView',
        at(0, -20),
        size(620, 860),
        node(
          'content',
          anchor(0.5, 1),
          at(0, 430),
          use(Layout, { kind: 'column', spacing: 20, padding: 10 }),
        ),
        use(ScrollView, { content: ref('Content/board/MainScrollView/content') }),
      ),
    ),
  ),
  node('ButtonRoot', closeButton('BtnExit', [click(ModeMenu, 'OnCloseBtn')], at(310, 490))),
  use(ModeMenu, {
    m_mainView: ref('Content/board/MainScrollView', ScrollView),
    m_modeBtnPrfab: modeBtn,
  }),
);
