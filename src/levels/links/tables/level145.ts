import { voiced } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 9 },
  record: { tips: '特殊处理#label145', loseText: '连线成功，主线任务完成！' },
  look: 'stars',
  host: ['scholar', 'man'],
  rules: { gesture: 'tap', highlight: 'shrink' },
  title: '连接对应诗句',
  levelTitle: '改编古诗连线',
  task: '下一句被人改了，\n点点看！',
  winText: '语文老师血压要上来了！',
  pairs: [
    [voiced('举头望明月', 'man'), '低头写作业', '作业比月亮圆！'],
    [voiced('春眠不觉晓', 'man'), '处处蚊子咬', '啪！没打着！'],
    [voiced('鹅，鹅，鹅', 'boy'), '今晚吃火锅', '鹅：我先走了！'],
    [voiced('锄禾日当午', 'man'), '空调二十五', '农民伯伯没空调！'],
    [voiced('谁知盘中餐', 'girl'), '全是胡萝卜干', '兔子笑了！'],
    [voiced('停车坐爱枫林晚', 'man'), '罚单贴在车窗前', '诗没写完，罚了！'],
    [voiced('飞流直下三千尺', 'man'), '楼上水管又裂开', '快拿盆来！'],
  ],
};
