import { noise, say } from '../../../kit/sounds';

export const sounds = {
  tick: noise('clock-tick'),
  cut: noise('cut'),
  boom: noise('explosion'),
  party: noise('ta-da'),
  splat: noise('squish'),
  'poke-police': say('只有一次机会！', 'man'),
  'poke-dog': say('汪！先乘除！', 'dog'),
  'poke-bomb': say('别碰！线还没算好！', 'man'),
  almost: say('等等！这不是24！', 'man'),
  wrong: say('糟了……', 'man'),
  surprise: say('汪！生日快乐！', 'dog'),
  thanks: say('是……是蛋糕？', 'man'),
};
