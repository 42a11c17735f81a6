import { noise, say } from '../../../kit/sounds';

export const sounds = {
  opens: say('推着我躲开！', 'boy'),
  safe: say('我就是我！', 'boy'),
  baozha: noise('explosion', { speed: 1.3 }),
  laughs: noise('evil-laugh'),
};
