import { noise, say } from '../../../kit/sounds';

export const sounds = {
  send: noise('whoosh'),
  honk: noise('quack'),
  storm: noise('wind'),
  pour: noise('rain'),
  chirp: noise('chirp'),
  horn: noise('car-horn'),
  engine: noise('engine'),
  splash: noise('splash'),
  'poke-poet': say('笔掉湖里了！', 'man'),
  'poke-boy': say('先生用表情写吧！', 'boy'),
  lost: say('先生，念不通呀！', 'boy'),
  order: say('都对，顺序乱啦！', 'boy'),
  // He knows how each of them goes on.
  'sound/1': say('曲项向天歌！', 'boy'),
  'sound/2': say('疑是地上霜！', 'boy'),
  'sound/3': say('花落知多少！', 'boy'),
  'sound/4': say('一行白鹭上青天！', 'boy'),
  'sound/5': say('先生，这是湖呀！', 'boy'),
  hint1: say('三只大鹅！', 'boy'),
  hint2: say('床，明月，光！', 'boy'),
  hint3: say('夜，风，雨，声！', 'boy'),
  hint4: say('两个，黄鹂，鸣，柳！', 'boy'),
  hint5: say('停，车，坐，爱，枫，晚！', 'boy'),
};
