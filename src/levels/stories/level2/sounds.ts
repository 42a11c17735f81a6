/*
 * Maps the names the level class asks for to noises, or to spoken lines with the voice that says
 * them.
 */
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
  home: say('快开门，我饿啦！', 'man'),
  code: say('密码我早忘啦！', 'man'),
};
