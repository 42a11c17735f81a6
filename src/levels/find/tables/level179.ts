// Six little ghosts play hide and seek, and two children must find them before it gets light.
import { idle, shout, tremble } from '../../../kit/motions';
import type { SpotTable } from '../spots';

/**
 * Six ghosts carry `find`. Four hide inside furniture and come out through `opens`, whose entries
 * are steps in order: the clock has two, first its case and then the ghost, while the lamp, the
 * wardrobe and the door have one each. The hint asks for repeated taps on these. Because the
 * furniture's own picture would not show the ghost, `strip` names another one for the answer. The
 * wardrobe's opened picture has offset 0, 0 and the wardrobe's own 230, so both numbers change
 * together. `hero` is the second word of the first ghost's `find`, so renaming that ghost means
 * changing both.
 */
export const table: SpotTable = {
  places: { normal: 26 },
  title: '按住六个捉迷藏的小鬼',
  levelTitle: '半夜捉迷藏',
  hint: '柜子、门、大钟多按几次，灯也很可疑',
  winLine: '小鬼：全找到了！换你们躲！',
  hero: '小飞',
  winText: '六个小鬼，全找到了！',
  backdrop: 'midnight-hall',
  colour: '#2a2450',
  music: 'music-moon',
  isWordless: true,
  begins: 'girl: 六个小鬼，我来找啦！',
  others: ['girl: 这里没有鬼！', 'girl: 嘘，我听见笑声了！'],
  things: [
    // Along the wall
    [
      'shy-ghost',
      -96,
      170,
      110,
      {
        find: '空中的 小飞',
        fades: true,
        does: idle(),
        strip: 'shy-ghost',
        says: 'ghost: 咦，你看得见我？',
      },
    ],
    [
      'bat',
      230,
      270,
      70,
      { sways: [30, 12, 0, 3], sound: 'wings', says: 'tiny: 倒着看，谁都像鬼！' },
    ],
    [
      'dark-lamp',
      -430,
      -110,
      120,
      {
        find: '台灯里的 小亮',
        strip: 'lamp-ghost',
        opens: [{ shows: 'lamp-light', at: [0, 62, 120], sound: 'lamp', blinks: 'ghost-in-lamp' }],
        says: 'ghost: 我真的是一盏灯！',
      },
    ],
    [
      'wardrobe-shut',
      -254,
      -130,
      230,
      {
        find: '衣柜里的 小衣',
        strip: 'wardrobe-ghost',
        opens: [{ shows: 'wardrobe-ghost', at: [0, 0, 230], sound: 'openDoor' }],
        says: 'ghost: 里面全是樟脑味！',
      },
    ],
    [
      'tall-clock',
      210,
      -120,
      130,
      {
        find: '大钟里的 小摆',
        strip: 'swinging-ghost',
        opens: [
          { shows: 'clock-case', at: [0, -48, 68] },
          { shows: 'swinging-ghost', at: [0, 44, 66], slides: [0, -87], sound: 'swing' },
        ],
        says: 'ghost: 我在里面荡秋千！',
      },
    ],
    [
      'dark-door',
      400,
      -130,
      170,
      {
        find: '门后的 小敲',
        strip: 'ghost-laughs',
        opens: [
          {
            shows: 'ghost-laughs',
            at: [20, -40, 120],
            knocks: true,
            sound: 'openDoor',
            slides: [-64, 0],
          },
        ],
        says: 'ghost: 进门要先说请！',
      },
    ],
    ['mouse-hole', 106, -50, 66, { says: 'tiny: 半夜三更，别吵！', sound: 'squeak' }],
    ['spider', 330, 214, 50, { sways: [0, 22, 0, 4] }],
    ['hanging-scroll', -390, 180, 84],
    // In the middle
    ['piano', -330, -400, 220, { says: 'tiny: 咚！我自己会弹！' }],
    ['girl', -60, -420, 240, { does: idle(), reacts: shout(), says: 'girl: 六个小鬼，我来找啦！' }],
    ['boy', 70, -424, 240, { does: tremble(1), says: 'boy: 我……我才不怕！' }],
    [
      'ghost-sheet',
      310,
      -440,
      210,
      { find: '沙发套里的 小白', strip: 'ghost-sheet', says: 'ghost: 我只是沙发套！' },
    ],
    // Nearest
    ['candle-lit', -420, -612, 70],
    ['black-cat', -200, -616, 110, { does: idle(), says: 'cat: 喵，我早看见了！' }],
    ['carpet', 60, -620, 230],
    ['owl', 390, -610, 96, { sound: 'owl', says: 'tiny: 我睁一只眼，闭一只眼！' }],
    // What only tall screens show
    ['crate', -330, -810, 140],
    ['candle-lit', 30, -790, 70],
    ['barrel', 340, -820, 120],
  ],
};
