/*
 * Lays out the menu of modes and the button it is filled with. The column in modeMenu stands
 * empty; modeBtn goes to ModeMenu as data, to be instantiated for the modes shown. The refs tie
 * nodes to fields by name or path, so whoever renames a node has to change its ref too.
 */
import { button, click } from '../../../stage/button';
import { Layout } from '../../../stage/layout';
import { Label, Sprite } from '../../../stage/looks';
import { anchor, at, node, prefab, ref, size, use } from '../../../stage/scene';
import { ScrollView } from '../../../stage/scroll';
import { alsoUses, area, picture, plate, text } from '../../../stage/words';
import { tap } from '../../../XqModuleRes/frame/btButton';
import { bright, paints } from '../../../XqModuleRes/frame/paints';
import { closeButton, panel, veil } from '../../../XqModuleRes/frame/words';
import { modeLooks } from '../../modes';
import { ModeBtn } from './ModeBtn';
import { ModeMenu } from './ModeMenu';

const caption = { ink: bright, outline: '#5a3a22' };
/**
 * ModeBtn shows one of these in place of the pencil when the configuration has no pictures for the
 * mode.
 */
const icons = Object.values(modeLooks).map((look) => look.picture);

/**
 * The title's words and its picture share the place (10, 26); ModeBtn empties the words once the
 * picture has loaded.
 */
const modeBtn = prefab(
  'ModeBtn',
  plate(580, 150, paints.blue, { radius: 36 }),
  button(tap, click(ModeBtn, 'OnEnterBtn')),
  node('glow', at(-206, 6), area(112, 112, bright, 56)),
  node('content', at(-206, 6), picture('pencil', 92), alsoUses(...icons)),
  node('titleImg', at(10, 26), Sprite),
  node('title', at(10, 26), text('', 50, caption)),
  node('levelProgress', at(10, -34), text('', 34, caption)),
  node('AdIcon', at(214, 26), picture('clapper-board', 64)),
  node('AdProgress', at(214, -36), text('', 34, caption)),
  use(ModeBtn, {
    contentImg: ref('content', Sprite),
    titleImg: ref('titleImg', Sprite),
    titleLabel: ref('title', Label),
    levelProgress: ref('levelProgress', Label),
    AdProgress: ref('AdProgress', Label),
    AdIcon: ref('AdIcon'),
  }),
);

/**
 * The list hangs by its top edge at y = 440, half the view's 880, and grows downwards. Six buttons
 * of 150 with gaps of 22 need 1010, so they have to be scrolled.
 */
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
        size(620, 880),
        node(
          'content',
          anchor(0.5, 1),
          at(0, 440),
          use(Layout, { kind: 'column', spacing: 22, padding: 10 }),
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
