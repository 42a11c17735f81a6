/*
 * Lays out the in-game page as a prefab: the level's number at the top, its title below, a power
 * widget at the bottom and round buttons near the edges. Taps go by method name to InGamePage, and
 * the closing use() hands that component, by path, the nodes it works on. Those paths repeat the
 * node names in the tree, so a renamed or moved node needs its path changed too.
 */
import { click } from '../../../stage/button';
import { corner, edge } from '../../../stage/layout';
import { Label } from '../../../stage/looks';
import { at, inside, layer, node, prefab, ref, size, use } from '../../../stage/scene';
import { picture, plate, text } from '../../../stage/words';
import { powerWidget } from '../../../XqModuleRes/control/scenes';
import { bright, ink, paints, titleOutline } from '../../../XqModuleRes/frame/paints';
import { backButton, roundButton } from '../../../XqModuleRes/frame/words';
import { InGamePage } from './InGamePage';

/**
 * Shared by BottomRoot and the pause, restart and skip buttons, so the lower row moves together.
 */
const below = { bottom: 24 };
const words = { ink: bright, outline: titleOutline };

/**
 * The ordinal is written with a gap of two wide spaces, and LevelNum is a label of its own at the
 * same place that fills the gap. The number can then change while the characters around it stay
 * put.
 */
export const inGamePage = prefab(
  'InGamePage',
  // Every other page lies above it, whichever came first.
  layer(-1),
  node(
    'TopRoot',
    size(0, 88),
    edge({ top: 20 }),
    node('sign', plate(240, 80, paints.orange, { radius: 40 })),
    node('ordinal', text('第　　关', 44, words)),
    node('LevelNum', text('1', 44, { ...words, width: 216, height: 60 })),
  ),
  node(
    'Content',
    size(0, 70),
    edge({ top: 122 }),
    node('titleKuang', plate(600, 70, paints.cream, { radius: 26, depth: 8 })),
    node('title', at(0, 2), text('', 34, { ink, width: 580, height: 64, lineHeight: 1.05 })),
  ),
  node(
    'BottomRoot',
    size(0, 88),
    edge(below),
    inside(powerWidget('AddHealthBtn'), 'power', corner(), at(-225, -6)),
  ),
  node(
    'ButtonRoot',
    roundButton(
      'TIpsBtn',
      paints.yellow,
      node('bulb', at(0, 3), picture('light-bulb', 60)),
      [click(InGamePage, 'OnTipsBtn')],
      corner({ top: 22 }),
      at(312, 0),
    ),
    roundButton(
      'PauseBtn',
      paints.sky,
      node('sign', picture('sign-pause', 56)),
      [click(InGamePage, 'OnOpenPauseBtn')],
      corner(below),
      at(108, 0),
    ),
    roundButton(
      'RestartBtn',
      paints.blue,
      node('sign', picture('sign-again', 56)),
      [click(InGamePage, 'OnRestartBtn')],
      corner(below),
      at(210, 0),
    ),
    roundButton(
      'SkipBtn',
      paints.orange,
      node('sign', picture('sign-skip', 56)),
      [click(InGamePage, 'OnNextLevelBtn')],
      corner(below),
      at(312, 0),
      node('adIcon', at(30, 30), picture('clapper-board', 40)),
    ),
    backButton('BtnExit', [click(InGamePage, 'OnMainBtn')], corner({ top: 22 }), at(-312, 0)),
  ),
  use(InGamePage, {
    tipsShow: ref('Content/title', Label),
    levelShow: ref('TopRoot/LevelNum', Label),
    ordinal: ref('TopRoot/ordinal'),
    titleKuang: ref('Content/titleKuang'),
  }),
);
