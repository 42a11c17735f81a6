import { noise, say } from '../../../kit/sounds';
import { common } from '../sounds';

export const sounds = {
  ...common,
  eat: noise('munch'),
  falls: noise('fall'),
  dizzy: noise('spin'),
  turns: noise('boing', { volume: 0.5 }),
  opens: say('再刷一条……', 'tiny'),
  YANG: say('再刷一条……', 'tiny'),
  cheers: say('咦，开饭了？', 'tiny'),
  gloats: say('怎么没信号？', 'tiny'),
};
