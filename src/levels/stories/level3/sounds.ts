import { noise, type Sound, say } from '../../../kit/sounds';
import { noises, told } from '../suns/sounds';

export const sounds: Record<string, Sound> = {
  ...noises,
  burning: noise('fire'),
  houyiHule: say('热……热熟了！', 'hero'),
  ...told('rooster', 'tiny', {
    few: '就一个太阳？点它！',
    enough: '十一个，够热啦！',
    bow: '弓就在他名字里！',
    pull: '往下拉，再松手！',
    shootNow: '对准太阳，拉弓！',
    even: '一箭俩，凑十一个！',
    dark: '会射光的！再点一个！',
    tooHot: '再点，他就熟啦！',
    cool: '留一个，我好打鸣！',
    over2: '天黑了？那我睡啦！',
  }),
};
