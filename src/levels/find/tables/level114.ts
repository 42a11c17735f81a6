// Shadows cannot lie: six of them show what their owners would rather hide.
import { holding, idle, think } from '../../../kit/motions';
import type { SpotTable } from '../spots';

/**
 * What makes a thing an answer is `find`, not its picture: nine names end in `-with-shadow`, but
 * just six of them carry it. The girl, the rooster and the grandfather cast honest shadows and are
 * there to mislead. The number six is written out by hand in `title`, `begins`, `winText` and the
 * student's `says`, so adding or dropping an answer means changing all four. `begins` and the
 * student's line are one and the same sentence. The five before the wall stand 196 apart, from
 * -392 to 392 on y -74, so a sixth would need the whole row moved closer.
 */
export const table: SpotTable = {
  places: { normal: 36 },
  title: '按住六个不对的影子',
  levelTitle: '影子侦探',
  hint: '看看人，再看看身后：影子从不说谎',
  view: 'label114',
  winLine: '侦探：天黑啦，影子下班啦！',
  winText: '六个影子都说了实话！',
  backdrop: 'shadow-lane',
  colour: '#a8606a',
  drags: { least: 0.6, movesSmall: true, slides: true },
  hasPlaces: true,
  begins: 'girl: 有六个影子不对劲！',
  others: ['girl: 这个影子没错！', 'girl: 影子从不说谎！'],
  things: [
    // Before the wall
    ['fisher-with-shadow', -392, -74, 213, { find: '钓鱼的 渔夫', says: 'man: 那条有这么大！' }],
    ['girl-with-shadow', -196, -74, 213, { says: 'girl: 我和影子一样！' }],
    ['strongman-with-shadow', 0, -74, 213, { find: '墙边的 大力士', says: 'hero: 我……怕打针……' }],
    ['rooster-with-shadow', 196, -74, 213, { sound: 'rooster', says: 'tiny: 影子比我起得早！' }],
    ['dieter-with-shadow', 392, -74, 213, { find: '减肥的 爸爸', says: 'man: 就吃了一口！' }],
    ['bird', 96, 246, 54, { sound: 'chirp', sways: [10, 0, 0, 3] }],
    ['old-bicycle', -290, -200, 150],
    ['dog', 250, -200, 96, { says: 'dog: 汪！追不上影子！' }],
    // Before the sheets
    ['reader-with-shadow', -392, -520, 213, { find: '看书的 男孩', says: 'boy: 我坐得住……吗？' }],
    [
      'grandma-with-shadow',
      -192,
      -520,
      213,
      { find: '拄拐的 奶奶', says: 'grandma: 音乐一响，腿就好！' },
    ],
    ['grandpa-with-shadow', 196, -520, 213, { says: 'grandpa: 我就这一个影子！' }],
    ['kitten-with-shadow', 390, -520, 213, { find: '床单前的 小猫', says: 'cat: 我长大就这样！' }],
    // Who looks into it
    [
      'student',
      0,
      -540,
      280,
      {
        does: holding('magnifying-glass-tilted-left', idle()),
        reacts: think(1.2),
        says: 'girl: 有六个影子不对劲！',
      },
    ],
    ['soccer-ball', 90, -612, 50],
    // What only tall screens show
    ['potted-flower', -360, -800, 130],
    ['low-bench', 0, -790, 260],
    ['potted-flower', 360, -800, 130],
  ],
};
