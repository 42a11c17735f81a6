/*
 * The praises are numbered from 0, and there must be as many as `praises` in `level146` says.
 */
import { noise, say } from '../../../kit/sounds';

export const sounds = {
  opens: say('我肚里没墨水了！', 'pig'),
  octopus: say('用泡泡写吧！', 'pig'),
  fish: say('咕噜，写得真好！', 'tiny'),
  empty: say('一个泡泡也没有！', 'tiny'),
  praise0: say('一百分！再写一个！', 'tiny'),
  praise1: say('八只手给你鼓掌！', 'pig'),
  praise2: say('别戳，会破的！', 'tiny'),
  bubble: noise('bubble'),
};
