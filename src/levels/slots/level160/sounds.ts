/*
 * Gives the sounds of the stall, among them one remark for each kind of wrong sum: below zero,
 * zero, a fraction, or any other number.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  bun: noise('pop'),
  order: say('阿姨，来十个包子！', 'boy'),
  'poke-aunt': say('符号放对再出锅！', 'woman'),
  'poke-boy': say('我家十口人呢！', 'boy'),
  other: say('这不是十个呀！', 'boy'),
  none: say('包子呢？', 'boy'),
  half: say('半个谁要呀！', 'boy'),
  owe: say('还要我倒找你？', 'boy'),
  right: say('正好十个！谢谢！', 'boy'),
};
