/*
 * Defines a two-step riddle round: the player works out a character from a spoken clue, then finds
 * the word with a gap that it fills.
 */
import { spoken } from '../sides';
import type { LinkData } from '../types';

/**
 * Two trees side by side give '林', which turns '森？' into '森林'; the right side must keep '？' where
 * the character belongs. The name, level and bundle in record use 163 and 161, so don't derive
 * them from the table's own path.
 */
export const table: LinkData = {
  places: { fklyl: 13 },
  record: { name: 'Level_163', level: '161', gameAloneBundle: 'level161', tips: '囧#label161_1' },
  look: 'stars',
  place: 'rooftops',
  kind: 'clues',
  title: '猜出那个字，填进词里',
  levelTitle: '听灯谜填字',
  task: '猜出字，再看看\n哪个词少了它！',
  refusals: ['星星都笑歪了！', '这个词谁也没听过！'],
  winText: '猜得月亮都来听了！',
  loseText: '月亮睡了，明晚再猜',
  flies: ['first-quarter-moon-face', 'glowing-star'],
  pairs: [
    [spoken('两棵树，站一起', 'man', '比树多，比森少'), '森？', '森林里有小熊！', 'bear'],
    [spoken('竹子下面长了毛', 'woman', '写作业少不了它'), '铅？', '铅笔又短了！', 'pencil'],
    [spoken('手搭在眼睛上', 'boy', '孙悟空最爱这样'), '？书', '看书，不看电视！', 'monkey-face'],
    [spoken('田里出力气的人', 'grandpa', '长大了叫叔叔'), '？孩', '男孩子也怕黑！', 'boy'],
    [spoken('三个人，晒太阳', 'woman', '花都开了'), '？节', '快放鞭炮！', 'firecracker'],
    [spoken('十月十日', 'man', '早上的意思'), '？阳', '朝阳晒屁股！', 'sunrise'],
    [spoken('四张嘴，围着一只狗', 'boy', '机房里常见'), '机？人', '机器狗也叫汪！', 'robot'],
    [spoken('一加一，不是二', 'girl', '老虎头上写着它'), '国？', '国王忘穿衣服了！', 'crown'],
  ],
};
