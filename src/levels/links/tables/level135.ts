/*
 * Holds a round of joke readings, where an idiom is taken literally and the player finds the idiom
 * behind it, all as plain strings.
 */
import type { LinkData } from '../types';

/**
 * The explanation stands on the left and the four-character idiom on the right. Long text may
 * carry its own line break, as '在单位气死\n一万次仍不辞职' does.
 */
export const table: LinkData = {
  places: { fklyl: 6 },
  record: {
    gameAloneBundle: undefined,
    tips: '特殊处理#label135',
    loseText: '连线成功，主线任务完成！',
  },
  look: 'embroidery',
  place: 'library',
  host: ['student', 'girl'],
  kind: 'sayings',
  title: '连接成语与解释',
  levelTitle: '成语连一连',
  task: '成语还能这么讲？\n连连看！',
  refusals: ['字典哭了！', '老师晕倒了！', '成语说：不认识！'],
  winText: '不愧是现代人对成语的解读',
  pairs: [
    ['废物在寝室里忘了吃饭', '废寝忘食', '食堂关门啦！', 'fork-and-knife-with-plate'],
    ['起床就死了，回到床上就活了', '起死回生', '床，是神医！', 'person-in-bed'],
    ['贫穷追着我舍不得离开', '穷追不舍', '别追了，我没钱！', 'money-with-wings'],
    ['日子好过了，天天像过年', '度日如年', '红包天天有！', 'red-envelope'],
    ['互相吐口水', '相濡以沫', '下雨了吗？', 'sweat-droplets'],
    ['经常忧愁的人容易感冒', '多愁善感', '多喝热水！', 'sneezing-face'],
    ['没有微风的地方不要去', '无微不至', '没风？我不去！', 'wind-face'],
    ['在单位气死\n一万次仍不辞职', '万死不辞', '明天还得上班！', 'briefcase'],
  ],
};
