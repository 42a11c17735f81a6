/*
 * Describes a round that matches a spoken line with the figure from a tale who would say it, such
 * as the boy by the broken vat with '司马光'.
 */
import { spoken } from '../sides';
import type { LinkData } from '../types';

/**
 * The key normal in differs is also a key in places. Its levelTitle '听台词连人名' stands beside the
 * general '听声连人名', so a change of title has to consider both.
 */
export const table: LinkData = {
  places: { fklyl: 22, normal: 49 },
  record: { tips: 'BA#label124', loseText: '连线成功，主线任务完成！' },
  differs: { normal: { levelType: 1, levelTitle: '听台词连人名' } },
  look: 'stars',
  kind: 'speakers',
  rules: { leftClips: 'sound/*_ren' },
  title: '听台词连接人名',
  levelTitle: '听声连人名',
  task: '故事里的人，\n谁在说话？',
  refusals: ['这不是他的故事！', '神仙都听愣了！', '故事讲串啦！'],
  winText: '你就是热梗小能手',
  pairs: [
    [spoken('缸砸破了，人没事！', 'boy'), '司马光', '缸，谁来赔？', 'amphora'],
    [spoken('太阳太多，射掉九个！', 'hero'), '后羿', '留一个晒被子！', 'sun-with-face'],
    [spoken('药吃多了，飞上月亮啦！', 'woman'), '嫦娥', '玉兔，开门！', 'rabbit'],
    [spoken('踩着风火轮，从不堵车！', 'boy'), '哪吒', '记得戴头盔！', 'fire'],
    [spoken('山挖不完，孙子接着挖！', 'grandpa'), '愚公', '孙子：啊？', 'mountain'],
    [spoken('喜鹊，桥搭好了没有？', 'girl'), '织女', '牛郎等一年啦！', 'bird'],
    [spoken('端午节，别劝我喝酒！', 'woman'), '白娘子', '一喝就露尾巴！', 'snake'],
  ],
};
