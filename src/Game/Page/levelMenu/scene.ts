/*
 * Builds the prefabs of the level menu: a button for each mode, a page, a page mark and the menu
 * itself. LevelMeun gets the first three as data and instantiates them when it opens, so the
 * content and marks nodes start empty. LevelBtn finds its parts by the names given here, such as
 * Layer/LevelNum and Layer2/LevelStr, so those names must change in both places.
 */
import { click } from '../../../stage/button';
import { Layout } from '../../../stage/layout';
import { Label, Sprite } from '../../../stage/looks';
import {
  anchor,
  at,
  hidden,
  type NodeData,
  node,
  opacity,
  prefab,
  ref,
  scale,
  size,
  use,
} from '../../../stage/scene';
import { PageView } from '../../../stage/scroll';
import { area, picture, plate, text } from '../../../stage/words';
import { bright, ink, paints } from '../../../XqModuleRes/frame/paints';
import { backButton, closeButton, panel, veil } from '../../../XqModuleRes/frame/words';
import { type ModeLook, modeLooks } from '../../modes';
import { tapEffect } from '../../Obj/tapEffect';
import { LevelBtn } from './LevelBtn';
import { LevelMeun } from './LevelMeun';
import { LevelPage } from './LevelPage';

/**
 * LevelMeun sets the buttons 212 apart across and 272 down, which leaves gaps of 212 - 198 = 14
 * and 272 - 252 = 20.
 */
const width = 198;
const height = 252;
const caption = (name: string, colour: string): NodeData =>
  node(name, at(0, -76), text('', 36, { ink: colour, width: width - 20, height: 50 }));

/** A character of the caption, large: each level gets a face of its own. */
const sign = (colour: string, outline: string): NodeData =>
  node('sign', at(0, 44), text('', 96, { ink: colour, outline }));

/** Two levels may have one name. */
const number = (colour: string, outline: string): NodeData =>
  node('number', at(-65, 92), text('', 34, { ink: colour, outline }));

/**
 * Layer takes the colours of its mode, while Layer2 has fixed ones, so a locked level looks alike
 * in each mode. Layer2 has the same size and comes later, so it covers Layer when active, and
 * lockBg comes after both. The two showImg nodes stay hidden until LevelBtn has a picture to put
 * in the place of the sign.
 */
const levelBtn = ({ paint }: ModeLook): NodeData =>
  prefab(
    'LevelBtn',
    size(width, height),
    node(
      'Layer',
      plate(width, height, paints.cream, { radius: 30, depth: 10 }),
      node(
        'sky',
        at(0, 42),
        plate(width - 24, 138, paint, { radius: 22, depth: 0, shadow: false }),
      ),
      sign(bright, paint.rim),
      number(bright, paint.rim),
      node('showImg', hidden, at(0, 42), Sprite),
      caption('LevelNum', ink),
      node('dui', hidden, at(74, 100), picture('check-mark-button', 56)),
    ),
    node(
      'Layer2',
      hidden,
      plate(
        width,
        height,
        { light: '#efe6d6', dark: '#dccfb8', rim: '#b3a084', edge: '#f7f0e2' },
        { radius: 30, depth: 10 },
      ),
      node('sky', at(0, 42), area(width - 24, 138, '#b9ab94', 22)),
      sign('#d8ccb6', '#a3957d'),
      number('#efe6d6', '#a3957d'),
      node('showImg', hidden, at(0, 42), opacity(70), Sprite),
      caption('LevelStr', '#8d7c62'),
    ),
    node('lockBg', hidden, at(72, 96), picture('locked', 60)),
    LevelBtn,
  );

/**
 * Holds three columns and three rows of buttons: 2 × 212 + 198 = 622 across and 2 × 272 + 252 =
 * 796 down. Larger buttons or wider steps need a larger page.
 */
const levelPage = prefab('levelPage', size(640, 820), use(LevelPage, { md: tapEffect }));

/**
 * The arrows pass '-1' and '1' as strings, which OnTurnBtn turns into numbers, and 'after' is the
 * back button mirrored. LevelMeun picks from btnPrefabs by mode number, so the values of modeLooks
 * must stand in that order; a mode without an entry gets the first look.
 */
export const levelMenu = prefab(
  'LevelMenu',
  veil,
  node(
    'Content',
    panel(
      'board',
      706,
      1030,
      '汉字小剧场',
      node(
        'view',
        at(0, 10),
        size(660, 860),
        node('content'),
        use(PageView, {
          content: ref('Content/board/view/content'),
          indicator: ref('Content/board/marks'),
        }),
      ),
      node('marks', at(0, -456), use(Layout, { spacing: 14 })),
      backButton('before', [click(LevelMeun, 'OnTurnBtn', '-1')], at(-262, -452)),
      backButton('after', [click(LevelMeun, 'OnTurnBtn', '1')], at(262, -452), scale(-1, 1)),
    ),
  ),
  node('ButtonRoot', closeButton('BtnClose', [click(LevelMeun, 'OnCloseBtn')], at(310, 520))),
  use(LevelMeun, {
    pagePrefab: levelPage,
    btnPrefabs: Object.values(modeLooks).map(levelBtn),
    markPrefab: prefab('mark', anchor(0.5, 0.5), area(20, 20, '#d9862c', 10)),
    pageNode: ref('Content/board/view', PageView),
    before: ref('Content/board/before'),
    after: ref('Content/board/after'),
    titleLabel: ref('Content/board/sign/title', Label),
  }),
);
