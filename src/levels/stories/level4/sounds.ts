import type { Sound } from '../../../kit/sounds';
import { noises, told } from '../suns/sounds';

export const sounds: Record<string, Sound> = {
  ...noises,
  ...told('crab', 'pig', {
    few: '又剩一个？再点它！',
    enough: '十个太阳，齐啦！',
    bow: '老办法，先拿弓！',
    pull: '往下拉，再松手！',
    shootNow: '一箭一个，拉弓！',
    even: '往上拔掉一支箭！',
    stem: '那是竖，拔左边那撇！',
    dark: '射光就黑啦！拔那撇！',
    single: '少一撇，少一箭！',
    cool: '留一个，晒晒壳！',
    over2: '太黑了，夹到自己啦！',
  }),
};
