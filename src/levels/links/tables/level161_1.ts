import { spoken } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { fklyl: 13 },
  record: { name: 'Level_163', level: '161', gameAloneBundle: 'level161', tips: '囧#label161_1' },
  look: 'stars',
  place: 'rooftops',
  clips: 'second/',
  rules: { seconds: 200, highlight: 'bounce' },
  title: '猜出那个字，填进词里',
  levelTitle: '听灯谜填字',
  task: '猜出字，再看看\n哪个词少了它！',
  winText: '猜得月亮都来听了！',
  loseText: '月亮睡了，明晚再猜',
  pairs: [
    [spoken('两棵树，站一起', 'man', '比树多，比森少'), '森？', '森林里有小熊！'],
    [spoken('竹子下面长了毛', 'woman', '写作业少不了它'), '铅？', '铅笔又短了！'],
    [spoken('手搭在眼睛上', 'boy', '孙悟空最爱这样'), '？书', '看书，不看电视！'],
    [spoken('田里出力气的人', 'grandpa', '长大了叫叔叔'), '？孩', '男孩子也怕黑！'],
    [spoken('三个人，晒太阳', 'woman', '花都开了'), '？天', '春天来啦！'],
    [spoken('十月十日', 'man', '早上的意思'), '？阳', '朝阳晒屁股！'],
    [spoken('四张嘴，围着一只狗', 'boy', '机房里常见'), '机？人', '机器狗也叫汪！'],
    [spoken('一加一，不是二', 'girl', '老虎头上写着它'), '大？', '大王驾到！'],
  ],
};
