/*
 * Gives each sound name of the level a noise or a spoken line, with 'man' for the man and 'ghost'
 * for the demon. The names are used by the level, the drag rules, the demon's legs and the skulls.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  help: say('鬼来啦！怎么办？', 'man'),
  clickRen: say('我跑不远，快想办法！', 'man'),
  clickGuiZi: noise('knock'),
  small: say('柜子太小，躲不进！', 'man'),
  noWay: say('那是鬼门关，不去！', 'man'),
  notMe: say('我不要钱，我要命！', 'man'),
  dragGuiZi: noise('slide'),
  gold: noise('coin'),
  eat: noise('gulp'),
  full: say('嗝！咸！', 'ghost'),
  guiziLie: noise('crash'),
  smash: say('柜子挡不住鬼！', 'ghost'),
  getMoney: say('钱！我有钱啦！', 'ghost'),
  push: noise('rattle', { speed: 0.7 }),
  guiShout1: say('我是个穷鬼！', 'ghost'),
  guiShout2: say('没钱吃饭，吃你吧！', 'ghost'),
  pulled: say('拽我？力气太小！', 'ghost'),
  bone: say('骨头？我又不是狗！', 'ghost'),
  hurry: say('催我？那我快点！', 'ghost'),
};
