/*
 * Supplies the matching round in which weak points from a CV are paired with flattering ways to
 * say them; it is plain data with no logic of its own.
 */
import type { LinkData } from '../types';

/**
 * Rows run left text, right text, remark, emoji name. Keep that order: '没有优点' and '才华内敛' are both
 * bare strings, so nothing but position says which is which.
 */
export const table: LinkData = {
  places: {},
  record: { gameAloneBundle: undefined, tips: '特殊处理#label120' },
  look: 'switchboard',
  place: 'office',
  host: ['boss', 'man'],
  kind: 'sayings',
  rules: { timer: 'miniGames' },
  title: '简历这样写',
  levelTitle: '简历翻译官',
  task: '缺点换个说法，\n就成了优点！',
  refusals: ['这么写，\n一问就露馅！', '人事看了直摇头！', '吹过头啦！'],
  winText: '明天就来上班吧！',
  loseText: '人事下班，灯也关了',
  flies: ['alarm-clock', 'necktie', 'briefcase'],
  pairs: [
    ['没有优点', '才华内敛', '藏得真深！', 'gem-stone'],
    ['啥都不会', '可塑性高', '像橡皮泥！', 'teddy-bear'],
    ['脾气不好', '为人坦率', '别瞪我！', 'bomb'],
    ['业绩垫底', '进步空间大', '只能往上走！', 'chart-increasing'],
    ['工作随意', '不拘小节', '袜子穿反了！', 'socks'],
    ['爱聊八卦', '善于沟通', '快，接着说！', 'parrot'],
    ['经常摸鱼', '胆大心细', '鱼呢？', 'fish'],
    ['喜欢K歌蹦迪', '爱好广泛', '年会你先唱！', 'microphone'],
  ],
};
