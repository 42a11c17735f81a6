/*
 * Describes a riddle level where each left side is a noise with its caption, and the right side
 * says what the cat means by it.
 */
import { heard } from '../sides';
import type { LinkData } from '../types';

/**
 * The captions only imitate the noise, so whoever plays without sound still has something to
 * solve. `flies` takes the place of the eight hopping pictures at the end.
 */
export const table: LinkData = {
  places: { normal: 69, rmhj: 21 },
  record: { levelType: 1 },
  look: 'yarn',
  kind: 'riddles',
  rules: { timer: 'everywhere', leftClips: 'sound/left/*', highlight: 'shift' },
  title: '听猫语连线',
  levelTitle: '听猫语连线',
  task: '喵！我说的是啥？',
  refusals: ['喵！你没认真听！', '再猜错我就挠人了！', '算了，跟人说不通！'],
  winText: '恭喜，猫语八级！',
  loseText: '灯关了，猫还看得见',
  flies: ['graduation-cap', 'fish', 'paw-prints'],
  pairs: [
    [heard('meow', '喵——'), '我饿了，开饭', '小鱼干，满上！', 'fish'],
    [heard('purr', '呼噜，呼噜'), '摸得真舒服', '下巴也要挠！', 'raised-hand'],
    [heard('hiss', '嘶！'), '离我远一点', '再近我就挠！', 'pouting-cat'],
    [heard('scratch', '刺啦！'), '沙发归我了', '沙发哭了！', 'couch-and-lamp'],
    [heard('cat-scream', '喵嗷！'), '踩到我尾巴啦', '赔我三条鱼！', 'paw-prints'],
    [heard('sneeze', '阿嚏！'), '谁在说我坏话', '是隔壁那条狗！', 'sneezing-face'],
    [heard('munch', '咔嚓咔嚓'), '正吃着，别催', '还剩一口汤！', 'bowl-with-spoon'],
    [heard('shatter', '哗啦！'), '杯子自己掉的', '真的不是我！', 'glass-of-milk'],
  ],
};
