/*
 * Gives names to spoken lines, with the voice for each, and to noises; a noise may serve several
 * names, as sparkle does.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

/**
 * Keys are plain strings to the type, so a misspelt one compiles.
 */
export const sounds: Record<string, Sound> = {
  wide: say('牛郎！没桥呀！', 'woman'),
  noBridge: say('娘子！我上不去！', 'man'),
  startBird: noise('chirp'),
  clickZhinv: say('牛郎，我好想你！', 'woman'),
  alive: noise('sparkle'),
  wings1: noise('wings'),
  friends: say('叽叽！兄弟们，搭桥！', 'tiny'),
  queQiaoOver: noise('sparkle'),
  dragTi: noise('slide-down'),
  clickLang: say('天太高，够不着！', 'man'),
  upStep: noise('climb'),
  fireBoom: noise('firework'),
  over: say('娘子，我来啦！', 'man'),
  late: say('等你一年了！', 'woman'),
  fullDown: noise('slide-down', { speed: 0.7 }),
  noStep: say('桥呢？桥呢？', 'man'),
};
