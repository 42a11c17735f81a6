// Bath day: six cats pretend to be something else.
import { feeling, hop, idle, motion, refuse, shout, startle } from '../../../kit/motions';
import type { SpotTable } from '../spots';

/** With a still head, so that the hat stays on it. */
const dozing = motion(3, {
  face: { picture: ['blink'] },
  body: { y: [-34], scaleX: [1, 1.03, 1] },
  footL: { y: [-4] },
  footR: { y: [-4] },
  mark: { picture: ['zzz'], x: [60, 80], y: [0, 30], opacity: [0, 1, 1, 0] },
  handL: { x: [10], y: [20] },
  handR: { x: [-10], y: [20] },
});

/**
 * Six cats carry `find`, and `title`, `hero`'s opening line in `begins` and `winText` all say six.
 * Some cats are part of a stack and lose their disguise if one piece moves alone. The hat cat
 * shares x 386 with the grandfather and the chair and sits 184 above him, since -356 + 184 = -172;
 * his `dozing` leaves the head out for its sake. The bun cat lies on the steamer, which stands on
 * the bench. `dozing` is spread into a new object to add `loop`, so the constant itself stays as
 * it is. The chess table's `trick` has to be a key of `tricks`.
 */
export const table: SpotTable = {
  places: { normal: 15 },
  title: '按住六只躲洗澡的猫',
  levelTitle: '猫去哪儿了',
  hint: '它们装成了别的东西：看看头顶、花盆和吃的',
  winLine: '奶奶：排好队，一只一只洗！',
  hero: 'grandma',
  winText: '六只猫，全找到了！',
  backdrop: 'cat-yard',
  colour: '#8a5a74',
  music: 'music-calm',
  isWordless: true,
  becomes: 'soapy',
  begins: 'grandma: 洗澡啦！六只猫呢？',
  others: ['grandma: 这个不用洗！', 'grandma: 它早洗过了！'],
  things: [
    // On the roof and in the tree
    ['cat-as-beast', 138, 236, 86, { find: '屋脊上的 灰猫', says: 'cat: 我在看家，别出声！' }],
    ['bird', 400, 204, 54, { sound: 'chirp', sways: [12, 0, 0, 3] }],
    ['cat-as-persimmon', -262, 104, 104, { find: '树上的 橘猫', says: 'cat: 我是柿子，还没熟！' }],
    ['lantern-row', 170, 70, 260],
    // Along the house
    ['corn-string', -148, -44, 40],
    ['cracker-string', 286, -40, 40],
    ['mouse-hole', 410, -52, 64, { says: 'tiny: 猫都躲了，放假！', sound: 'squeak' }],
    ['potted-flower', -96, -92, 96],
    ['cat-as-flower', 6, -100, 118, { find: '花盆里的 花猫', says: 'cat: 我是花，别浇水！' }],
    ['potted-flower', 268, -92, 96],
    ['old-bicycle', -410, -190, 200],
    // In the middle
    ['bamboo-chair', 386, -300, 150],
    [
      'grandpa',
      386,
      -356,
      290,
      { does: { ...dozing, loop: true }, says: 'grandpa: 呼……再睡一会儿……', sound: 'snore' },
    ],
    [
      'cat-as-hat',
      386,
      -172,
      140,
      { find: '爷爷头上的 虎斑猫', says: 'cat: 我是帽子，很贵的！', head: -26 },
    ],
    [
      'boy',
      -178,
      -300,
      270,
      { does: feeling('sly', idle()), reacts: refuse(), says: 'boy: 我可什么都没看见！' },
    ],
    ['grandma', 216, -372, 290, { reacts: shout(), says: 'grandma: 洗澡啦！六只猫呢？' }],
    [
      'dog-in-tub',
      30,
      -440,
      210,
      { does: idle(), reacts: startle(), says: 'dog: 我先洗，我最乖！' },
    ],
    ['coal-briquettes', -300, -330, 130],
    ['cat-as-coal', -404, -340, 112, { find: '煤球堆里的 黑猫', says: 'cat: 我是煤球，别点我！' }],
    // Nearest
    ['low-bench', -310, -570, 260],
    ['bun-steamer', -310, -512, 230],
    ['cat-as-bun', -290, -476, 112, { find: '蒸笼里的 白猫', says: 'cat: 我是包子，很烫的！' }],
    ['soap', 160, -500, 60],
    ['rooster', -90, -590, 100, { reacts: hop(), sound: 'rooster' }],
    ['baby-chick', -14, -612, 50, { reacts: hop(), sound: 'chirp' }],
    ['chess', 104, -606, 150, { trick: 'chess' }],
    ['fish-vat', 250, -600, 150, { says: 'tiny: 我天天都在洗！', sound: 'splash' }],
    ['clay-jar', 420, -590, 120],
    // What only tall screens show
    ['cabbage-pile', -330, -800, 240],
    ['firewood', 30, -800, 190],
    ['rice-sack', 350, -810, 150],
  ],
};
