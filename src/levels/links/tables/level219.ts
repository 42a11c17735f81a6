import { heard } from '../sides';
import type { LinkData } from '../types';

export const table: LinkData = {
  places: { normal: 69, rmhj: 21 },
  record: { levelType: 1 },
  look: 'yarn',
  rules: { timer: 'everywhere', highlight: 'shift' },
  title: '听猫语连线',
  levelTitle: '听猫语连线',
  task: '喵！我说的是啥？',
  winText: '恭喜，猫语八级！',
  loseText: '灯关了，猫还看得见',
  pairs: [
    [heard('meow', '喵——'), '我饿了，开饭', '小鱼干，满上！'],
    [heard('purr', '呼噜，呼噜'), '摸得真舒服', '下巴也要挠！'],
    [heard('hiss', '嘶！'), '离我远一点', '再近我就挠！'],
    [heard('scratch', '刺啦！'), '沙发归我了', '沙发哭了！'],
    [heard('cat-scream', '喵嗷！'), '踩到我尾巴啦', '赔我三条鱼！'],
    [heard('sneeze', '阿嚏！'), '谁在说我坏话', '是隔壁那条狗！'],
    [heard('munch', '咔嚓咔嚓'), '正吃着，别催', '还剩一口汤！'],
    [heard('shatter', '哗啦！'), '杯子自己掉的', '真的不是我！'],
  ],
};
