/*
 * Supplies a round of tongue twisters, where the first half is spoken and the second half has to
 * be found among similar-sounding texts.
 */
import { spoken } from '../sides';
import type { LinkData } from '../types';

/**
 * The halves lean on near-identical sounds, as in '四是四' and '十是十', so a single changed character
 * can spoil a row. Voices vary by row and belong to the left side alone.
 */
export const table: LinkData = {
  places: { fklyl: 28 },
  look: 'stars',
  place: 'school-yard',
  host: ['girl', 'girl'],
  kind: 'riddles',
  rules: { leftClips: 'sound/left/*', highlight: 'shift' },
  title: '绕口令，别咬舌头',
  levelTitle: '绕口令接龙',
  task: '我说上半句，\n舌头快打结了！',
  refusals: ['舌、舌头打结了！', '哎哟，咬到舌头！', '慢、慢一点，再来！'],
  winText: '舌头没打结，是高手！',
  loseText: '舌头累了，关灯睡觉',
  flies: ['tongue', 'knot'],
  pairs: [
    [spoken('四是四', 'girl'), '十是十', '十四是十四！', 'keycap-4'],
    [spoken('扁担长', 'boy'), '板凳宽', '绑在一起吧！', 'chair'],
    [spoken('吃葡萄', 'girl'), '不吐葡萄皮', '籽也咽了！', 'grapes'],
    [spoken('红凤凰', 'woman'), '粉凤凰', '粉红凤凰飞！', 'phoenix'],
    [spoken('黑化肥', 'man'), '发灰会挥发', '我嘴巴冒烟了！', 'dashing-away'],
    [spoken('妈妈骑马', 'girl'), '马慢妈妈骂马', '马：我尽力了！', 'horse'],
    [spoken('牛郎恋刘娘', 'man'), '刘娘念牛郎', '织女：什么？', 'ox'],
    [spoken('八百标兵奔北坡', 'hero'), '炮兵并排北边跑', '跑不动啦！', 'person-running'],
  ],
};
