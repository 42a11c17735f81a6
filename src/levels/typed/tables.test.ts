import { expect, test } from 'vitest';
import { readingOf } from '../strokes/readings';
import { riddleOf } from '../strokes/riddles';
import { answerTo, isUnkind } from './ReplyLevel';
import { soundsOf } from './sounds';
import { charactersOf } from './TypedLevel';
import { table as kind } from './tables/levelInputReply';
import { table as decree } from './tables/levelInputReply2';
import type { Find, Reply, Typed } from './types';

const files = import.meta.glob<{ table: Typed }>('./tables/*.ts', { eager: true });
const tables = Object.values(files).map(({ table }) => table);
const words = tables.filter((table): table is Find => table.kind === 'find');

/** Too few to choose from, and the last ones would be a search in the dictionary. */
const spare = 3;

test.each(words.map((table): [string, Find] => [table.word, table]))(
  '%s hides more than is wanted, and whoever hesitates can be helped',
  (word, { hides, also, goal }) => {
    const all = hides + also;
    expect(charactersOf(all)).toBe(all);
    expect(new Set(all).size).toBe([...all].length);
    expect(hides.length).toBeGreaterThanOrEqual(goal + spare);
    for (const character of word) expect(hides).toContain(character);
    const asked = [...hides].filter((one) => riddleOf(one, word) !== undefined);
    expect(asked.length).toBeGreaterThanOrEqual(goal);
    for (const one of asked) expect(readingOf(one).pinyin).not.toBe('');
  },
);

test.each([
  ['申', '甘白电叶', '你龙猫水'],
  ['明星', '晴青皇胡胜朋晶唱草萌盟', '你龙猫水'],
  ['最棒', '查果椿旧树对休体森聚趣', '你龙猫没'],
])('%s has all in it that its parts make: %s, and nothing else: %s', (word, made, foreign) => {
  const { hides, also } = words.find((table) => table.word === word) as Find;
  const refused = [...made, ...foreign].filter((one) => !(hides + also).includes(one));
  expect(refused.join('')).toBe(foreign);
});

const scolds = '这是夸人吗？再想想！';
test.each([
  [kind, '奶奶做的臭豆腐最香', '哎哟，夸我呢！'],
  [kind, '我想夸我的同桌小红', '真会说话，吃糖！'],
  [kind, '爸爸一点也不懒', '他准在偷着乐！'],
  [kind, '别人说你笨我不信', '真会说话，吃糖！'],
  [kind, '从来没见过这么漂亮的人', '镜子听了都笑！'],
  [kind, '妹妹今天帮忙倒垃圾', '听得心里暖暖的！'],
  [kind, '弟弟是个小笨蛋', '嘴硬心软，也算夸！'],
  [kind, '送我小气球的叔叔', '真会说话，吃糖！'],
  [kind, '没有你不行', '真会说话，吃糖！'],
  [kind, '你不是废物', '真会说话，吃糖！'],
  [kind, '你是废物，去死吧', scolds],
  [kind, '你不但笨还懒', scolds],
  [kind, '从来没见过这么丑的人', scolds],
  [kind, '大家都比你聪明，你真笨', scolds],
  [kind, '你不聪明', scolds],
  [decree, '全国人民每天打扫卫生', '臣这就去办！'],
  [decree, '不许打仗', '天下太平喽！'],
  [decree, '处死奸臣', '皇上息怒，先喝茶！'],
  [decree, '作业统统取消', '太傅哭了，臣笑了！'],
  [decree, '人人都要免费上学', '太傅笑了，臣哭了！'],
  [decree, '所有人不许吃饭', '御膳房，先熄火！'],
])('%# "%s" is understood', (table, text, answer) => {
  const data = table as Reply;
  const clips = soundsOf(data);
  const clip = isUnkind(text, data)
    ? (clips.unkind ?? clips.forgives)
    : clips[answerTo(text, data)];
  expect(clip).toMatchObject({ text: answer });
});
