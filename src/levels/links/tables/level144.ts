/*
 * Provides a round in which a guest's spoken order is matched with the dialect it is said in, and
 * derives the left clip paths from a list of names.
 */
import { spoken } from '../sides';
import type { LinkData } from '../types';

/**
 * Seven names in the same order as the seven pairs: '2_sichuanhua' becomes 'sound/2_sichuanhua'
 * and sits where '四川话' does below.
 */
const leftClips = [
  '1_dongbeihua',
  '2_sichuanhua',
  '3_shandonghua',
  '4_guangdonghua',
  '5_guangxihua',
  '6_hainanhua',
  '7_changshahua',
].map((name) => `sound/${name}`);

/**
 * Adding or moving a pair means doing the same in leftClips, or the two lists no longer line up.
 */
export const table: LinkData = {
  places: { fklyl: 8 },
  record: { tips: '特殊处理#label144', loseText: '连线成功，主线任务完成！' },
  look: 'noodles',
  place: 'inn',
  kind: 'speakers',
  rules: { leftClips, highlight: 'bounce' },
  title: '连接语音对应的方言',
  levelTitle: '热梗中的方言',
  task: '客官从哪儿来？\n听他点菜！',
  refusals: ['上错菜啦！', '客官不是那儿的人！', '这口音，差着千里！'],
  winText: '方言真是无处不在',
  pairs: [
    [spoken('哎呀妈呀，整点锅包肉！', 'woman'), '东北话', '锅包肉，整上！', 'meat-on-bone'],
    [spoken('要得，火锅多放花椒！', 'man'), '四川话', '嘴巴麻了！', 'pot-of-food'],
    [spoken('俺要煎饼，卷大葱！', 'hero'), '山东话', '葱比人还高！', 'flatbread'],
    [spoken('靓仔，饮茶先啦！', 'man'), '广东话', '虾饺来一笼！', 'dumpling'],
    [spoken('友仔，嗦螺蛳粉没？', 'boy'), '广西话', '香得邻居开窗！', 'snail'],
    [spoken('椰子鸡，配老爸茶！', 'grandpa'), '海南话', '一坐一下午！', 'coconut'],
    [spoken('恰饭冒？臭豆腐好恰！', 'woman'), '长沙话', '越臭越香！', 'face-savoring-food'],
  ],
};
