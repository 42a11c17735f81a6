// Everybody is in a hurry before school, and nobody looks.
import { holding, idle, refuse, run, walk, wave } from '../../../kit/motions';
import type { SpotTable } from '../spots';

/**
 * Ten things carry `find`, and the hint divides them: five on the road, three on vehicles, one at
 * the window sill and one on the wire. Moving or swapping a danger can upset that sum as well as
 * the ten in `title` and `begins`. Three things have `means` instead of `find`: the bus, the ball
 * and the traffic light. Each repeats the second word of a neighbour's `find`, as the ball's 追皮球
 * does for the boy who runs after it, so the wording has to match exactly. `trick` names a key of
 * `tricks`, which is why the balloon says `sun`.
 */
export const table: SpotTable = {
  places: { normal: 16 },
  title: '按住上学路上的十个危险',
  levelTitle: '上学路上',
  hint: '路上五个，车上三个，窗台和电线上各一个',
  winLine: '警察：都停一停，孩子先走！',
  hero: 'policeman',
  winText: '平平安安上学去！',
  backdrop: 'school-street',
  colour: '#4f9a8a',
  becomes: 'stopped',
  begins: 'man: 有十个危险，快按住！',
  others: ['man: 这个没危险！', 'man: 这样做就对啦！'],
  things: [
    // Along the houses
    ['cat-pushes-pot', -309, 92, 170, { find: '窗台上 掉花盆', says: 'cat: 我就轻轻推一下！' }],
    ['kite-on-wire', 300, 178, 120, { find: '电线上的 风筝', says: 'tiny: 别拉我，有电！' }],
    ['fruit-stall', -410, -96, 150, { says: 'woman: 吃个苹果再走！' }],
    ['balloon', -84, 96, 90, { trick: 'sun' }],
    ['woman-with-dog', -124, -112, 96, { trick: 'dog' }],
    ['teacher', 95, -106, 166, { reacts: wave(), says: 'woman: 慢慢走，我也迟到了！' }],
    ['bus-stop', 190, -116, 90],
    // On the road
    ['bus-to-school', 330, -250, 320, { means: '探出头', sound: 'car-horn' }],
    ['boy-out-of-bus', 270, -156, 106, { find: '校车上 探出头', says: 'boy: 外面风好大呀！' }],
    ['rider-with-umbrella', -400, -262, 176, { find: '骑车 打伞', says: 'hero: 我会单手骑！' }],
    ['climber-on-rail', -214, -262, 156, { find: '叔叔 翻栏杆', says: 'man: 走这边近嘛！' }],
    ['three-on-scooter', -330, -440, 180, { find: '阿姨 超载', says: 'woman: 还能再坐一个！' }],
    [
      'boss',
      10,
      -372,
      200,
      { find: '斑马线上 闯红灯', strip: 'red-light', does: run(), says: 'grandpa: 我要迟到啦！' },
    ],
    [
      'soccer-ball',
      330,
      -430,
      54,
      { means: '追皮球', sways: [24, 0, 60, 2], says: 'tiny: 我滚得比车还快！' },
    ],
    [
      'boy',
      222,
      -420,
      200,
      { find: '马路上 追皮球', strip: 'soccer-ball', does: run(), says: 'boy: 等等我，小皮球！' },
    ],
    // Nearest
    ['open-manhole', -250, -612, 130, { find: '井口 没盖子', says: 'tiny: 谁把我家门拿走了？' }],
    [
      'teenager',
      -400,
      -612,
      210,
      {
        find: '走路 看手机',
        strip: 'mobile-phone',
        does: holding('mobile-phone', walk()),
        says: 'hero: 马上到……咦，坑？',
      },
    ],
    ['red-light', -84, -610, 58, { means: '闯红灯' }],
    ['policeman', 20, -612, 214, { reacts: refuse(), says: 'man: 红灯停，绿灯行！' }],
    ['grandma', 160, -612, 204, { says: 'grandma: 牵好手，不着急！' }],
    ['girl', 256, -616, 204, { reacts: wave(), says: 'girl: 我等绿灯！' }],
    ['guide-dog', 366, -612, 110, { does: idle(), says: 'dog: 汪！我也等绿灯！' }],
    // What only tall screens show
    ['bush', -380, -800, 200],
    ['bench', 20, -790, 230],
    ['bush', 370, -800, 220],
  ],
};
