/*
 * Defines a round where a polite phrase said by a grown-up, or by a child, is matched with what
 * the speaker really means, each left side being built by spoken from a line and a voice.
 */
import { spoken } from '../sides';
import type { LinkData } from '../types';

/**
 * The right side must give the hidden meaning without repeating the phrase: '马上到，我出门了！' goes with
 * '还在被窝里'. Note that leftClips is one starred pattern here, not a list of names as in level133.
 */
export const table: LinkData = {
  places: {},
  record: { gameAloneBundle: undefined, tips: '特殊处理#label123' },
  look: 'market',
  place: 'bus-stop',
  host: ['boy', 'boy'],
  kind: 'speakers',
  rules: { seconds: 90, leftClips: '*_ju' },
  title: '大人这么说，其实是……',
  levelTitle: '大人的话',
  task: '大人说话绕弯弯！\n帮我听听！',
  refusals: ['大人不是这个意思！', '大人都笑我傻！', '我还小，可不好骗！'],
  winText: '你已经是半个大人了！',
  pairs: [
    [spoken('马上到，我出门了！', 'man'), '还在被窝里', '被子，放开我！', 'person-in-bed'],
    [spoken('改天请你吃饭！', 'man'), '哪天还没想好', '我等了三年！', 'tear-off-calendar'],
    [spoken('红包？不能要不能要！', 'woman'), '口袋已经张开', '快塞进来！', 'red-envelope'],
    [spoken('随便，吃啥都行！', 'woman'), '说啥都不行', '那就喝水吧！', 'cup-with-straw'],
    [spoken('老板，我再看看！', 'woman'), '太贵了，快走', '走三步就喊你！', 'money-with-wings'],
    [spoken('我不疼，真没事！', 'hero'), '疼得想喊妈妈', '妈妈！', 'syringe'],
    [spoken('这孩子，真活泼！', 'grandma'), '吵得头都大了', '说的不是我！', 'loudspeaker'],
    [spoken('作业？快写完了！', 'boy'), '一个字没动', '嘘，别告诉妈妈！', 'pencil'],
  ],
};
