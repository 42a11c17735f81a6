import { labelled, spoken } from '../sides';
import type { LinkData } from '../types';

const leftClips = [
  'kouxiangtang_1',
  'naicha_2',
  'xuexiao_3',
  'qiaokeli_4',
  'guodong_5',
  'xifashui_6',
  'dianchi_7',
  'kuangquanshui_8',
  'kongtiao_9',
  'binggan_10',
].map((name) => `sound/${name}`);

export const table: LinkData = {
  places: { fklyl: 23 },
  record: { tips: 'BA#label115' },
  look: 'switchboard',
  place: 'living-room',
  host: ['grandpa', 'grandpa'],
  kind: 'speakers',
  rules: { seconds: 90, leftClips },
  title: '听声音连物品',
  levelTitle: '听声连广告',
  task: '电视里又在卖啥？\n听听看！',
  refusals: ['广告不是这么说的！', '买错啦，不给退！', '售货员都愣住了！'],
  winText: '小时候肯定没少看电视',
  loseText: '等着，我下辈子再来！',
  flies: ['television', 'popcorn'],
  pairs: [
    [spoken('吹个泡泡，比脸还大！', 'girl'), labelled('candy', '口香糖'), '粘头发上了！'],
    [spoken('珍珠多，吸管粗！', 'girl'), labelled('bubble-tea', '奶茶'), '珍珠卡住了！'],
    [spoken('三个月学会，包你毕业！', 'man'), labelled('school', '学校'), '我学了六年！'],
    [spoken('黑黑的，放兜里就化！', 'boy'), labelled('chocolate-bar', '巧克力'), '裤兜甜了！'],
    [spoken('晃一晃，它也抖三抖！', 'girl'), labelled('custard', '果冻'), '我比它会抖！'],
    [
      spoken('洗完甩一甩，没有头皮屑！', 'woman'),
      labelled('lotion-bottle', '洗发水'),
      '我用不着了！',
    ],
    [spoken('装上两节，遥控器又活啦！', 'man'), labelled('battery', '电池'), '拍两下也行！'],
    [spoken('从山里来，啥味都没有！', 'man'), labelled('droplet', '矿泉水'), '那不就是水？'],
    [spoken('外面冒火，屋里下雪！', 'man'), labelled('snowflake', '空调'), '电费也冒火！'],
    [spoken('咔嚓一口，掉一身渣！', 'boy'), labelled('cookie', '饼干'), '蚂蚁开会啦！'],
  ],
};
