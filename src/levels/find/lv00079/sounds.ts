/*
 * Gives the level its spoken lines and noises. The part of a key after "sound/" is the name used
 * elsewhere: the short ones are the `sound` of a thing in the scene, others are passed to `say` by
 * the scripts.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

/**
 * The ticket has two lines: cp when it wins, cp_no when it does not.
 */
export const sounds: Record<string, Sound> = {
  'sound/mom': say('想娶我女儿？六十万彩礼！', 'woman'),
  'sound/on': noise('switch-on'),
  'sound/bx': say('冰箱卖了，饺子放哪儿？', 'woman'),
  'sound/kt': say('过年卖空调？冻死我啊！', 'woman'),
  'sound/fs': say('大冬天的，谁买风扇？', 'woman'),
  'sound/sf': say('那我坐哪儿？', 'woman'),
  'sound/ds': say('我的连续剧！', 'woman'),
  'sound/mh': say('这画，是真的？', 'woman'),
  'sound/gq': say('这琴谁也没弹过！', 'woman'),
  'sound/jy': say('两条鱼，十万块？', 'woman'),
  'sound/fc': say('还有一套房？女婿，快坐！', 'woman'),
  'sound/cp': say('中了！二十万！', 'woman'),
  'sound/cp_no': say('废纸一张，也拿来凑数？', 'woman'),
  'sound/cheap0': say('这个不值钱！', 'woman'),
  'sound/cheap1': say('这个送我都不要！', 'woman'),
  'sound/hard': say('砸坏了谁还要？', 'woman'),
  'sound/floor': noise('crumble'),
  'sound/have_money': say('我逗你的，钱你俩留着过日子！', 'woman'),
  'sound/no_money': say('钱不够，喜糖也省了吧！', 'woman'),
};
