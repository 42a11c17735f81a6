/*
 * Defines a round that gives the first line of a poem and asks for its comic rewrite, with voiced
 * tying each left line to a voice.
 */
import { voiced } from '../sides';
import type { LinkData } from '../types';

/**
 * The right sides are deliberately not the real verses: '春眠不觉晓' leads to '处处蚊子咬' here but to
 * '处处闻啼鸟' in level155, so don't copy rows between the two.
 */
export const table: LinkData = {
  places: { fklyl: 9 },
  record: { tips: '特殊处理#label145', loseText: '连线成功，主线任务完成！' },
  look: 'stars',
  host: ['scholar', 'man'],
  kind: 'buttons',
  rules: { highlight: 'shrink' },
  title: '连接对应诗句',
  levelTitle: '改编古诗连线',
  task: '下一句被人\n改成了啥？',
  refusals: ['李白摇头了！', '押韵？押不上！', '诗人要来敲门了！'],
  winText: '语文老师血压要上来了！',
  flies: ['anger-symbol', 'face-with-steam-from-nose', 'thermometer'],
  pairs: [
    [voiced('举头望明月', 'man'), '低头写作业', '作业比月亮圆！', 'pencil'],
    [voiced('春眠不觉晓', 'man'), '处处蚊子咬', '啪！没打着！', 'mosquito'],
    [voiced('鹅，鹅，鹅', 'boy'), '今晚吃火锅', '鹅：我先走了！', 'goose'],
    [voiced('锄禾日当午', 'man'), '空调二十五', '农民伯伯没空调！', 'snowflake'],
    [voiced('谁知盘中餐', 'girl'), '全是胡萝卜干', '兔子笑了！', 'carrot'],
    [voiced('停车坐爱枫林晚', 'man'), '罚单贴在车窗前', '诗没写完，罚了！', 'police-car'],
    [voiced('飞流直下三千尺', 'man'), '楼上水管又裂开', '快拿盆来！', 'bucket'],
  ],
};
