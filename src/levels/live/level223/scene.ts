/*
 * Builds the desktop of the level: three viruses above three icons, with a delete cross, merge
 * puffs and a blue screen waiting hidden. Two helpers make the nodes that repeat, and the prefab
 * sets them in place. The level script gets its nodes through refs, and the buttons call it by
 * method name.
 */
import { speaks } from '../../../kit/captions';
import { actor, effect, figure } from '../../../kit/figures';
import { cheer, float, hop, idle, run, shatter, showing, wobble } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, hidden, layer, node, prefab, ref, size, turn, use } from '../../../stage/scene';
import { area, box, picture, plate, text } from '../../../stage/words';
import { dragMove_223, virusTag } from './dragMove_223';
import { duMove_223 } from './duMove_223';
import { level223 } from './level223';

/**
 * The keys are clip names. A virus starts with Stand, so that key has to match the one given to
 * figure in du.
 */
const virus = actor('du', {
  Stand: float(),
  Lie_01: showing('du-lie1', float(1.6)),
  Lie_02: showing('du-lie2', float(0.9)),
  animation: showing('du-lie2', shatter()),
});
/**
 * All three viruses share one name, so only place or order tells them apart. The box is 180 wide
 * on a node of 130 and reaches 25 beyond it on each side.
 */
const du = (x: number, y: number) =>
  node(
    'du',
    at(x, y),
    size(130, 130),
    box(virusTag, 180, 180),
    node('comsps', at(0, -70), figure(virus, 'Stand', 150)),
    speaks('demon'),
    duMove_223,
  );

const glass = { light: '#ffffff', dark: '#dbe9fb', rim: '#7d9cc9', edge: '#ffffff' };
/**
 * The tag goes to the box and to dragMove_223 alike, so the two cannot disagree: 1 for chui, 2 for
 * dun, 3 for bao.
 */
const icon = (name: string, title: string, x: number, tag: number, look: string) => {
  // All icons have the same clip names, but under animation the gift wobbles while the other two
  // shatter.
  const clips = { Stand: idle(), Chong: run(), animation: name === 'bao' ? wobble() : shatter() };
  return node(
    name,
    at(x, -170),
    size(136, 136),
    node(
      'face',
      node('del', hidden, area(156, 156, '#f0604a', 42)),
      node('plate', plate(136, 136, glass, { radius: 34, depth: 9 })),
      node('comsps', at(0, -50), figure(actor(look, clips), 'Stand', 96)),
      node('surprise', hidden, picture('bomb', 96)),
      node('bugicon', hidden, picture('desktop-bug', 104)),
    ),
    node('name', at(0, -98), text(title, 36, { ink: '#1f4a28' })),
    box(tag, 110, 110),
    use(dragMove_223, { tagNum: tag }),
  );
};

const screen = { light: '#fdfdff', dark: '#dfe6f5', rim: '#5a6f9c', edge: '#ffffff' };
/**
 * The order makes the node names: the first entry becomes error0, the last error5.
 */
const errors: [words: string, x: number, y: number, angle: number][] = [
  ['错误：找不到错误', -90, 240, -3],
  ['键盘没接好，请按任意键', 60, 125, 2],
  ['内存不够，忘了要说啥', -60, 10, -2],
  ['病毒已升级，恭喜恭喜！', 80, -105, 3],
  ['是否取消“取消”？', -90, -220, -4],
  ['电脑想静静', 70, -340, 2],
];

/**
 * The two puffs sit at x -230 and 0, where chui and dun stand, and have to move along with them.
 * Layers rise from the puffs at 1 over the cross at 2 to the blue screen at 3.
 */
export const scene = prefab(
  'Level_223',
  size(750, 1334),
  use(level223, {
    md,
    duNode: ref('duNodes'),
    selectNodes: ref('selectNodes'),
    delNode: ref('del'),
  }),
  node('backdrop', backdrop('desktop')),
  node(
    'shubiao',
    at(300, -528),
    figure(actor('mouse', { rest: idle(), jump: hop(), cheer: cheer() }), 'rest', 108),
    speaks('tiny'),
    shadow(90),
    button(click(level223, 'askMouse')),
  ),
  node('duNodes', du(-190, 290), du(200, 240), du(-20, 60)),
  node(
    'selectNodes',
    icon('chui', '一锤灵', -230, 1, 'hammer'),
    icon('dun', '铁盾卫士', 0, 2, 'shield'),
    icon('bao', '免费礼包', 230, 3, 'wrapped-gift'),
  ),
  node('del', hidden, layer(2), picture('red-cross', 92), button(click(level223, 'deletBtnEvent'))),
  node(
    'heChengSps',
    layer(1),
    ...[-230, 0].map((x, i) =>
      node(`${i + 1}`, hidden, at(x, -170), figure(effect('poof'), undefined, 340)),
    ),
  ),
  node(
    'lanpin',
    layer(3),
    node(
      'bg',
      hidden,
      area(1000, 1900, '#1f4fc4'),
      node('text', hidden, at(-250, 380), text(':(', 110, { ink: '#ffffff' })),
      ...errors.map(([words, x, y, angle], i) =>
        node(
          `error${i}`,
          hidden,
          at(x, y),
          turn(angle),
          plate(500, 150, screen, { radius: 16, depth: 8 }),
          node('bar', at(0, 52), area(488, 36, '#3f78d8', 8)),
          node('cross', at(218, 52), area(26, 26, '#f0604a', 6)),
          node('words', at(0, -16), text(words, 38, { ink: '#26354f' })),
        ),
      ),
    ),
  ),
  guangGuang,
);
