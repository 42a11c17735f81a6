// The teacher has made ten mistakes to see who is awake.
import { clap, idle, point, think, wave } from '../../../kit/motions';
import type { SpotTable } from '../spots';

/**
 * Ten mistakes carry `find`. Besides `title`, `begins` and `winText`, two people in the room know
 * the number: the teacher, whose line is the same as `begins`, and the teenager, who is looking
 * for the tenth. Three answers stand on furniture at nearly the same x and must move with it: the
 * bowl on the chest, the cage on the desk and the globe on the stool. The wrong letter continues
 * the line of `right-letters` on y 188, so the two share a height. Letter and sum are mere writing
 * on the board, so `strip` gives each a slate picture instead.
 */
export const table: SpotTable = {
  places: { normal: 66, rmhj: 16 },
  title: '按住教室里的十个错误',
  levelTitle: '老师考考你',
  hint: '黑板上两个，墙上三个，再看看谁住错了家',
  view: 'level213&image/daan_213&image/daDaan&width',
  winLine: '老师：全找对了，今天没作业！',
  winText: '十个错误，全改好了！',
  backdrop: 'lilac-classroom',
  colour: '#7a66a8',
  begins: 'woman: 我藏了十个错误！',
  others: ['woman: 这个是对的！', 'woman: 再想一想！', 'woman: 没错，坐下吧！'],
  things: [
    // On the wall
    ['clock-of-thirteen', -388, 190, 116, { find: '十三点的 钟', says: 'tiny: 我多上一小时班！' }],
    ['right-letters', -134, 188, 220, { says: 'woman: 跟我念！' }],
    [
      'wrong-letter',
      8,
      188,
      80,
      { find: '黑板上 学刁', strip: 'slate-letter', says: 'woman: 好好学“习”才对！' },
    ],
    [
      'wrong-sum',
      122,
      84,
      240,
      { find: '黑板上 算错了', strip: 'slate-sum', says: 'woman: 多的那个我吃了！' },
    ],
    ['chalks-to-eat', -196, 48, 84, { find: '假粉笔 薯条', says: 'boy: 这粉笔真脆！' }],
    ['spider-short-of-legs', 388, 184, 122, { find: '蜘蛛 少了腿', says: 'tiny: 我还有两条呢？' }],
    ['wrong-calendar', 388, 36, 104, { find: '日历 二月三十', says: 'tiny: 送你一天假！' }],
    // Along it
    ['chest', -388, -124, 140],
    ['bird-in-bowl', -388, 4, 116, { find: '鱼缸里的 小鸟', says: 'tiny: 我不会游泳！' }],
    ['teacher', 20, -190, 226, { reacts: point(), says: 'woman: 我藏了十个错误！' }],
    ['desk', 230, -196, 210],
    ['fish-in-cage', 250, -117, 116, { find: '笼子里的 鱼', says: 'tiny: 水呢？水呢？' }],
    // The pupils
    ['pupil-at-desk', -360, -424, 220, { says: 'girl: 我找到三个了！' }],
    ['reads-upside-down', -100, -430, 232, { find: '倒着看的 书', says: 'boy: 字怎么都倒立了？' }],
    ['student', 140, -414, 232, { reacts: clap(), says: 'girl: 老师，我知道！' }],
    ['teenager', 360, -420, 232, { reacts: think(), says: 'hero: 第十个在哪儿呢？' }],
    // Nearest
    ['backpack', -400, -612, 92],
    ['stool', -200, -622, 110],
    ['square-globe', -200, -530, 104, { find: '方的 地球仪', says: 'tiny: 拐弯请小心！' }],
    ['girl', 60, -614, 200, { does: idle(), reacts: wave(), says: 'girl: 今天我值日！' }],
    ['broom', 160, -610, 100],
    ['books', 380, -606, 84],
    // What only tall screens show
    ['bookshelf', -350, -880, 150],
    ['potted-flower', 30, -800, 110],
    ['chest', 350, -830, 170],
  ],
};
