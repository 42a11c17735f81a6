import { noise, type Sound, say } from '../../../kit/sounds';

/** What both skies sound like. */
export const noises: Record<string, Sound> = {
  showSun: noise('boing', { volume: 0.7 }),
  shootTarget: noise('explosion', { volume: 0.7 }),
  bow: noise('bow'),
  shoot: noise('arrow'),
  take: noise('whoosh'),
  houyi: say('我要射太阳！', 'hero'),
  houyiXiao: say('哈哈，百发百中！', 'hero'),
  over1: noise('switch-off'),
  over2: say('天怎么黑了？', 'hero'),
};
