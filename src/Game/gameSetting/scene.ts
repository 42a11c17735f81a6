/*
 * Lays out the settings box: two switch rows, two reading buttons, a close button and the hidden
 * personal panel. Clicks go to gameSetting, whose update then sets the switch pictures from the
 * sound manager's state.
 */
import { personal } from '../../OvScripts/personal';
import { personalPanel } from '../../OvScripts/scene';
import { button, click } from '../../stage/button';
import { Sprite } from '../../stage/looks';
import { at, hidden, inside, type NodeData, node, prefab, ref, size, use } from '../../stage/scene';
import { alsoUses, picture, plate } from '../../stage/words';
import { tap } from '../../XqModuleRes/frame/btButton';
import { paints } from '../../XqModuleRes/frame/paints';
import { closeButton, line, panel, veil } from '../../XqModuleRes/frame/words';
import { gameSetting } from './gameSetting';

/**
 * The order matters: update takes index 0 for off and 1 for on.
 */
const switches = ['switch-off', 'switch-on'];

/**
 * The data string is what onBtnSwitchSet compares with 'sound' and 'vibrate'; another value would
 * switch nothing. The 'switch-on' picture is only a start, which update replaces when the setting
 * is off.
 */
const row = (name: string, icon: string, words: string, data: string, y: number): NodeData =>
  node(
    name,
    at(0, y),
    node('icon', at(-200, 0), picture(icon, 76)),
    line('words', words, 44, at(-90, 0)),
    node(
      'switch',
      at(170, 0),
      picture('switch-on', 150),
      alsoUses(...switches),
      button(click(gameSetting, 'onBtnSwitchSet', data)),
    ),
  );

const reading = (
  name: string,
  words: string,
  method: 'onClickPer' | 'onBtnLicences',
  y: number,
): NodeData =>
  node(
    name,
    at(0, y),
    size(520, 88),
    plate(520, 78, paints.sky, { radius: 39, depth: 8 }),
    button(tap, click(gameSetting, method)),
    line('words', words, 34),
  );

/**
 * Refs are paths of node names, so renaming a row or its 'switch' means changing them too.
 * 'Personal' starts hidden until onClickPer activates it.
 */
export const settingBox = prefab(
  'gameSetting',
  veil,
  panel(
    'center',
    620,
    640,
    '游戏设置',
    row('soundItem', 'speaker-high-volume', '音效', 'sound', 170),
    row('vibrateItem', 'vibration-mode', '振动', 'vibrate', 50),
    reading('policy', '隐私政策和服务协议', 'onClickPer', -100),
    reading('licences', '图画、字体和声音的来源', 'onBtnLicences', -206),
    closeButton('btClose', [click(gameSetting, 'onBtnClose')], at(284, 310)),
  ),
  inside(personalPanel, 'Personal', hidden),
  use(gameSetting, {
    center: ref('center'),
    spfArySound: switches,
    spfAryVibrate: switches,
    spSound: ref('center/soundItem/switch', Sprite),
    spVibrate: ref('center/vibrateItem/switch', Sprite),
    Per: ref('Personal', personal),
  }),
);
