import { noise, say } from '../../../kit/sounds';

export const sounds = {
  ask: say('看字，别看颜色！', 'grandma'),
  'poke-cat': noise('meow'),
  'sound/error2': say('哎，串色啦！', 'grandma'),
  'sound/error3': say('眼睛又骗你啦！', 'grandma'),
  'sound/error5': say('我也看花眼了！', 'grandma'),
  'sound/errorPlaySound': say('哎哟，全染花了！', 'grandma'),
  // When all of a colour are in
  黄: say('香蕉都没它黄！', 'grandma'),
  绿: say('比黄瓜还绿！', 'grandma'),
  红: say('红得能过年！', 'grandma'),
  蓝: say('蓝得能养鱼！', 'grandma'),
  黑: say('黑得找不着盆！', 'grandma'),
  done: say('洗得真干净！', 'grandma'),
};
