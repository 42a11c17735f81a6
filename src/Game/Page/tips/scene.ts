/*
 * Lays out the tips page: two sheets of paper, the covers that lie on them, a button below and an
 * overlay for a large picture. A sheet holds columns, a words label and a sprite all at once, and
 * `TipsSheet` shows what the content calls for. Which covers are seen is decided by `TipsPage`,
 * which gets its nodes by path at the end.
 */
import { button, click, InputBlocker } from '../../../stage/button';
import { Label, Sprite } from '../../../stage/looks';
import {
  anchor,
  at,
  hidden,
  type NodeData,
  node,
  prefab,
  ref,
  type Trait,
  use,
} from '../../../stage/scene';
import { area, picture, plate, text } from '../../../stage/words';
import { tap } from '../../../XqModuleRes/frame/btButton';
import { bright, ink, paints } from '../../../XqModuleRes/frame/paints';
import { bigButton, closeButton, OUTSTANDING, panel, veil } from '../../../XqModuleRes/frame/words';
import { TipsPage } from './TipsPage';
import { sheetWidth, TipsSheet } from './TipsSheet';

const paper = { light: '#ffffff', dark: '#fff8e6', rim: '#e2c48c', edge: '#f3dcae' };
/**
 * The same as the short sheet in `TipsPage`, which sets the heights again on opening, also with
 * 150 more for the board.
 */
const height = 560;
const board = 'Content/board';

/**
 * Anchored at its top edge, because `TipsSheet` sets `y` to where the column begins. It reckons
 * one letter size per character, hence the line height of 1: ten characters at 42 are 420 high and
 * begin at 210.
 */
const column = (i: number): NodeData =>
  node(`Label${i}`, anchor(0.5, 1), text('', 42, { ink, vertical: true, lineHeight: 1 }));

/**
 * The extra traits go to the sprite, not to the sheet; the answer uses them to make its picture
 * tappable. The paths start at the root of the prefab, so a sheet works only directly inside the
 * board.
 */
const sheet = (name: string, x: number, ...pictureWords: Trait[]): NodeData => {
  const path = `${board}/${name}`;
  return node(
    name,
    at(x, -20),
    plate(sheetWidth, height, paper, { radius: 24, depth: 6, shadow: false }),
    ...[0, 1, 2, 3].map(column),
    node('words', text('', 34, { ink, align: 'left', even: true })),
    node('sp', Sprite, ...pictureWords),
    use(TipsSheet, {
      columns: [0, 1, 2, 3].map((i) => ref(`${path}/Label${i}`, Label)),
      words: ref(`${path}/words`, Label),
      picture: ref(`${path}/sp`, Sprite),
    }),
  );
};

/**
 * Has the size and place of the sheet it hides, so `x` must be that of the sheet.
 */
const cover = (
  name: string,
  words: string,
  x: number,
  method: 'onClickTip' | 'onClickAnswer',
  icon: string,
  paint: typeof paper,
  video: NodeData,
): NodeData =>
  node(
    name,
    at(x, -20),
    plate(sheetWidth, height, paint, { radius: 24, depth: 10, shadow: false }),
    button(tap, click(TipsPage, method)),
    node('disc', at(0, 66), area(176, 176, bright, 88)),
    node('icon', at(0, 66), picture(icon, 126)),
    node('words', at(0, -80), text(words, 44, { ink: bright, outline: paint.rim })),
    video,
  );

/**
 * The name matters for `ad1`: `adIcon` finds the clapper there by it and hides it where the tip
 * costs no video. Answers go through a video everywhere, so their clappers stay.
 */
const clapper = (name: string): NodeData => node(name, at(0, -156), picture('clapper-board', 64));

/**
 * Sheets 315 wide at -168 and 168 leave 21 between them. `ad3` and `ad2` share one place and one
 * handler, as at most one of them is active.
 */
export const tipsPage = prefab(
  'TipsShowPage',
  veil,
  node(
    'Content',
    panel(
      'board',
      706,
      height + 150,
      '提示',
      sheet('tip', -168),
      sheet('answer', 168, button(click(TipsPage, 'clickAnswerEvent'))),
      cover('ad1', '获取提示', -168, 'onClickTip', 'light-bulb', paints.gold, clapper('SNui-31')),
      cover(
        'ad3',
        '获取答案',
        168,
        'onClickAnswer',
        'locked-with-key',
        paints.sky,
        clapper('video'),
      ),
      cover('ad2', '获取答案', 168, 'onClickAnswer', 'key', paints.red, clapper('video')),
      closeButton('close', [click(TipsPage, 'OnRewardBtn')], at(310, 0)),
    ),
  ),
  node(
    'ButtonRoot',
    bigButton('BtnReward', '领取', OUTSTANDING, 400, [click(TipsPage, 'OnRewardBtn')]),
  ),
  node(
    'teshu',
    hidden,
    area(6000, 6000, '#2b1405e0'),
    InputBlocker,
    button(tap, click(TipsPage, 'returnDaSprite')),
    node(
      'bg',
      node('kuang', plate(740, 631, paper, { radius: 24, depth: 8 })),
      node('answerSprite', Sprite),
    ),
  ),
  use(TipsPage, {
    board: ref(board),
    sign: ref(`${board}/sign`),
    close: ref(`${board}/close`),
    tipNode: ref(`${board}/tip`),
    answerNode: ref(`${board}/answer`),
    ad1: ref(`${board}/ad1`),
    ad2: ref(`${board}/ad2`),
    ad3: ref(`${board}/ad3`),
    adIcon: ref(`${board}/ad1/SNui-31`),
    teshu: ref('teshu'),
    answerSprite: ref('teshu/bg/answerSprite', Sprite),
    kuang: ref('teshu/bg/kuang'),
  }),
);
