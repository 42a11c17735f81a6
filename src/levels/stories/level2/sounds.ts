import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  alarm: noise('alarm'),
  clock: noise('knock'),
  win1: say('妈，我回来啦！', 'man'),
  meal: say('快洗手，吃饭！', 'woman'),
  suo: noise('rattle'),
  open: noise('door-open'),
  shuai: say('真帅！可我不认识。', 'robot'),
  number: noise('beep'),
  saomiao: noise('scan'),
  suo_down: noise('slide-down'),
  ugly: say('这谁呀？不认识！', 'robot'),
  key: noise('key'),
  pull: say('把锁拉下来看看！', 'man'),
  again: say('还能再拉！', 'man'),
  deeper: say('脸不行？再拉一把！', 'man'),
  where: say('锁孔！钥匙呢？', 'man'),
  early: say('没有锁孔，插哪儿？', 'man'),
  noHole: say('这儿可没有锁孔！', 'man'),
  code: say('密码我早忘啦！', 'man'),
  quiet: say('再吵就报警啦！', 'robot'),
};
