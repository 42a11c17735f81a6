import { spoken } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 7 },
  record: { tips: '特殊处理#label140', loseText: '连线成功，主线任务完成！' },
  look: 'switchboard',
  rules: { highlight: 'bounce' },
  title: '听方言，猜意思',
  levelTitle: '听懂方言',
  task: '喂？老乡说的\n是什么意思？',
  refusals: ['老乡说：不是！', '喂？信号不好？', '老乡笑得\n电话都掉了！'],
  nearly: {
    雄起好厉害: '还没赢，先喊！',
    巴适得板好厉害: '不厉害，躺着呢！',
  },
  winText: '老乡见老乡，话费全花光！',
  flies: ['telephone-receiver', 'house'],
  pairs: [
    [spoken('来，咱俩唠嗑', 'man'), '聊聊天', '瓜子摆上！', 'sunflower'],
    [spoken('巴适得板', 'woman'), '太舒服了', '再泡一杯茶！', 'teacup-without-handle'],
    [spoken('衣服真埋汰', 'grandma'), '脏兮兮的', '快去洗洗！', 'soap'],
    [spoken('瓜娃子', 'man'), '小傻瓜', '不是西瓜！', 'watermelon'],
    [spoken('猴赛雷', 'boy'), '好厉害', '跟猴子没关系！', 'monkey-face'],
    [spoken('瞎得瑟', 'grandpa'), '爱显摆', '新鞋给你看看！', 'running-shoe'],
    [spoken('雄起', 'hero'), '加油', '使劲喊！', 'flexed-biceps'],
    [spoken('霸蛮', 'woman'), '不行也硬上', '辣哭了，还吃！', 'hot-pepper'],
  ],
};
