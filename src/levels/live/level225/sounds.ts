import { noise, say } from '../../../kit/sounds';

export const sounds = {
  opens: say('推着我躲开！', 'boy'),
  safe: say('我就是我！', 'boy'),
  baozha: noise('explosion', { speed: 1.3 }),
  warns: say('哎哟！再碰就爆啦！', 'boy'),
  laughs: noise('evil-laugh'),
};
