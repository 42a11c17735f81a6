/*
 * Holds a level in which a mother's lines, spoken in a woman's voice, are linked to what she
 * really means.
 */
import { spoken } from '../sides';
import type { LinkData } from '../types';

/**
 * With no `tip` here, `tipsOf` builds the hint from the first three pairs, so their order matters.
 * It then adds the name of the answer picture, which for level212 reads `level212&image/daan_212`.
 */
export const table: LinkData = {
  places: { fklyl: 30, normal: 65, rmhj: 15 },
  record: { levelType: 1 },
  look: 'laundry',
  host: ['boy', 'boy'],
  kind: 'answers',
  rules: { leftClips: 'sound/left/*', length: 'counts', pairClips: 'sound/right/*' },
  title: '妈妈说的，其实是……',
  levelTitle: '妈妈的意思',
  task: '妈妈这么说，\n是啥意思呀？',
  refusals: ['快跑，妈妈脱鞋了！', '妈妈瞪了我一眼！', '这都听不懂，白养啦！'],
  winText: '全懂了！快去给妈妈捶捶背！',
  loseText: '妈妈说：睡觉！关灯！',
  flies: ['red-heart', 'oncoming-fist', 'bouquet'],
  pairs: [
    [spoken('我数到三！', 'woman'), '马上给我过来', '二就够了！', 'thong-sandal'],
    [spoken('妈就爱吃鱼头！', 'woman'), '鱼肉都留给你', '妈，你也吃肉！', 'fish'],
    [spoken('降温啦，穿秋裤！', 'woman'), '是妈妈觉得冷', '我穿了三条！', 'jeans'],
    [spoken('随便做两个菜！', 'woman'), '摆满一大桌', '桌子放不下啦！', 'pot-of-food'],
    [spoken('都十二点啦，快起床！', 'woman'), '其实才八点', '钟说：不是我！', 'alarm-clock'],
    [spoken('我没有生气！', 'woman'), '快来哄哄我', '我先去洗碗！', 'broken-heart'],
    [spoken('别乱花钱买礼物！', 'woman'), '礼物买大一点', '早就藏好啦！', 'wrapped-gift'],
    [spoken('我出去五分钟！', 'woman'), '聊两小时再回来', '楼下阿姨也在！', 'speech-balloon'],
  ],
};
