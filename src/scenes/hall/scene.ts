/*
 * Describes the main menu as a tree of nodes: the town with its clouds, signs and figures, then
 * the buttons, and at the end the component that runs it all. Small builders make the parts that
 * occur more than once. Buttons are tied to the menu component by method name, with the mode as
 * text, and components get the nodes they work on through paths. A node's name is therefore part
 * of the wiring, not just a label.
 */
import { addDestok } from '../../Game/addDestok/addDestok';
import { tapEffect } from '../../Game/Obj/tapEffect';
import { moreButton, shortcutButton } from '../../OppoScripts/buttons';
import { NativeSys } from '../../OppoScripts/NativeSys/NativeSys';
import { personal } from '../../OvScripts/personal';
import { personalPanel } from '../../OvScripts/scene';
import { button, click } from '../../stage/button';
import { corner, edge, Layout, wholeScreen } from '../../stage/layout';
import { Label } from '../../stage/looks';
import { anchor, at, hidden, inside, node, ref, scale, size, use } from '../../stage/scene';
import { picture, plate, text } from '../../stage/words';
import { powerWidget } from '../../XqModuleRes/control/scenes';
import { tap } from '../../XqModuleRes/frame/btButton';
import { bright, ink, paints } from '../../XqModuleRes/frame/paints';
import { roundButton } from '../../XqModuleRes/frame/words';
import { logo } from '../start/picture';
import { modeCard } from './cards';
import { Drift } from './Drift';
import { friend } from './friends';
import { hall as menu } from './hall';
import { ModeCard } from './ModeCard';
import { Swing } from './Swing';
import { startBtnAni } from './startBtnAni';

/**
 * Width and speed are set separately for each cloud: the widest, 190, gets 12 and the narrowest,
 * 130, gets 16, so the three do not keep the same distance from each other.
 */
const cloud = (name: string, x: number, y: number, width: number, speed: number) =>
  node(name, at(x, y), picture('white-cloud', width), use(Drift, { speed }));

/**
 * The anchor is the middle of the upper edge, so x and y name the point from which the sign hangs.
 * Board and word both sit 42 below that point and have to move together.
 */
const shopSign = (name: string, word: string, x: number, y: number) =>
  node(
    name,
    at(x, y),
    anchor(0.5, 1),
    use(Swing),
    node('board', at(0, -42), plate(60, 62, paints.wood, { radius: 12, depth: 6, shadow: false })),
    node('word', at(0, -42), text(word, 40, { ink: '#fff3d6' })),
  );

/**
 * The method is limited to two names, so a misspelt handler fails to compile. The node that takes
 * the tap measures 190 by 88 and is larger than the visible face of 184 by 64, which forgives a
 * tap slightly beside it. Only x is chosen by the caller, as edge ties the button to the bottom;
 * it is also the value that the menu sets to 0 when the compensation goes.
 */
const footer = (
  name: string,
  icon: string,
  words: string,
  method: 'onBtnBuchang' | 'onClickPer',
  x: number,
) =>
  node(
    name,
    at(x, 0),
    size(190, 88),
    edge({ bottom: 14 }),
    button(tap, click(menu, method)),
    node('face', plate(184, 64, paints.cream, { radius: 32, depth: 7 })),
    node('icon', at(-58, 2), picture(icon, 44)),
    node('words', at(22, 1), text(words, 30, { ink })),
  );

/**
 * Paths in ref are written from below the Canvas, as in 'start/left', even where the component
 * sits on 'start' itself; renaming or moving a node means changing its refs too. The big button
 * and the level list both pass '0', and the cards cover modes 1 to 4 in two columns that grow
 * downwards from their upper edge. The footers, 190 wide and centred at -105 and 105, leave a gap
 * of 20 between them. The 'Personal' panel starts hidden and is switched on by onClickPer, so it
 * has to stay in the tree.
 */
export const hall = [
  node(
    'Canvas',
    wholeScreen,
    node('town', picture('backdrop-town', 1000, { endless: true })),
    cloud('cloud1', -250, 560, 190, 12),
    cloud('cloud2', 190, 640, 150, 8),
    cloud('cloud3', 330, 430, 130, 16),
    shopSign('tea', '茶', -172, 340),
    shopSign('word', '字', 172, 350),
    friend('good', '好', 'wave', -78, 172, 0.94),
    friend('play', '玩', 'hop', 78, 166, 0.9),
    node('title', edge({ top: 118, under: 76 }), size(700, 110), scale(0.94), logo),

    node(
      'start',
      at(0, 62),
      node(
        'startBtnAni',
        plate(400, 124, paints.gold, { radius: 62, depth: 16 }),
        button(tap, click(menu, 'onBtnStart', '0')),
        node('words', at(0, 4), text('开始', 76, { ink: bright, outline: '#b4660a' })),
      ),
      node('left', at(-262, 0), picture('backhand-index-pointing-right', 84)),
      node('right', at(262, 0), picture('flip:backhand-index-pointing-right', 84)),
      use(startBtnAni, { leftNode: ref('start/left'), rightNode: ref('start/right') }),
    ),
    node(
      'levels',
      at(0, -48),
      plate(330, 64, paints.cream, { radius: 32, depth: 8 }),
      button(tap, click(menu, 'OnBtnLevelMenu', '0')),
      node('sign', at(-116, 2), picture('compass', 44)),
      node('words', at(-34, 1), text('选关', 36, { ink })),
      node('count', at(84, 1), text('0/0', 32, { ink: '#b4660a' })),
      use(ModeCard, { count: ref('levels/count', Label) }),
    ),
    node(
      'modes',
      anchor(0.5, 1),
      at(0, -104),
      ...[1, 2, 3, 4].map((mode) => modeCard('modes', mode)),
      use(Layout, { kind: 'grid', columns: 2, spacing: 18, rowSpacing: 22 }),
    ),

    roundButton(
      'addDestok',
      paints.orange,
      node('icon', picture('mobile-phone-with-arrow', 52)),
      [click(addDestok, 'onBtnMe')],
      corner({ top: 20, left: 400 }),
      addDestok,
    ),
    // Their place is free: the button before them is for another host.
    shortcutButton(corner({ top: 20, left: 400 })),
    moreButton(corner({ top: 20, left: 500 })),
    inside(powerWidget('AddpowerBtn'), 'power', corner({ top: 20, left: 40 })),
    roundButton(
      'infinity',
      paints.red,
      node('sign', picture('sign-endless', 60)),
      [click(menu, 'OnBtnInfinity')],
      corner({ top: 20, left: 300 }),
    ),
    roundButton(
      'setting',
      paints.blue,
      node('sign', picture('sign-gear', 62)),
      [click(menu, 'onbtnSetting')],
      corner({ top: 20, right: 28 }),
    ),
    footer('BuchangBtn', 'wrapped-gift', '补偿', 'onBtnBuchang', -105),
    footer('PersonalButton', 'shield', '隐私', 'onClickPer', 105),
    inside(personalPanel, 'Personal', hidden),
    use(menu, {
      md: tapEffect,
      Per: ref('Personal', personal),
      BuchangBtn: ref('BuchangBtn'),
      PersonalButton: ref('PersonalButton'),
    }),
    NativeSys,
  ),
];
