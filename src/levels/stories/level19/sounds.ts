import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  help: say('鬼来啦！怎么办？', 'man'),
  look: say('柜子里有什么？', 'man'),
  give: say('钱！快给那个穷鬼！', 'man'),
  clickRen: say('我跑不远，快想办法！', 'man'),
  clickGuiZi: noise('knock'),
  drawer: say('抽屉往右拉！', 'man'),
  notMe: say('我不要，给鬼！', 'man'),
  dragGuiZi: noise('slide'),
  gold: noise('coin'),
  eat: noise('gulp'),
  full: say('嗝！有点咸。', 'ghost'),
  guiziLie: noise('crash'),
  smash: say('柜子挡不住鬼！', 'ghost'),
  getMoney: say('钱！我有钱啦！', 'ghost'),
  push: noise('rattle', { speed: 0.7 }),
  work: say('老板，我去干活！', 'ghost'),
  proverb: say('有钱能使鬼推磨！', 'man'),
  guiShout1: say('我是个穷鬼！', 'ghost'),
  guiShout2: say('没钱吃饭，吃你吧！', 'ghost'),
  hurry: say('催我？那我快点！', 'ghost'),
};
