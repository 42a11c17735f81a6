import { noise, say } from '../../../kit/sounds';

export const sounds = {
  opens: say('我肚里没墨水了！', 'pig'),
  octopus: say('用泡泡写吧！', 'pig'),
  fish: say('咕噜，写得真好！', 'tiny'),
  bubble: noise('bubble'),
};
