/*
 * Describes a round that matches dialect phrases, spoken aloud, with their plain meaning, and
 * borrows part of the shared sound rules.
 */
import { ownSounds } from '../rules';
import { spoken } from '../sides';
import type { LinkData } from '../types';

/**
 * Just the drag part of ownSounds is taken, unlike in level153, which uses the whole object. It is
 * the shared object and not a copy, so writing to it through this table would change it for others
 * too.
 */
export const table: LinkData = {
  places: { fklyl: 7 },
  record: { tips: '特殊处理#label140', loseText: '连线成功，主线任务完成！' },
  look: 'switchboard',
  kind: 'speakers',
  rules: { drag: ownSounds.drag, highlight: 'bounce' },
  title: '听语音连线',
  levelTitle: '方言连一连',
  task: '喂？老乡说的\n是什么意思？',
  refusals: ['老乡说：不是！', '喂？信号不好？', '老乡笑得\n电话都掉了！'],
  winText: '有你家乡的方言吗',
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
