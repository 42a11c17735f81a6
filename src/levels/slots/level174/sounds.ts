/*
 * Gives the noises of the wonders and the lines of poet and boy, who completes each solved verse.
 */
import { noise, say } from '../../../kit/sounds';

/**
 * 'poke-poet' also opens the level, so it must make sense without a tap.
 */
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
  // He knows how each of them goes on.
  'sound/1': say('曲项向天歌！', 'boy'),
  'sound/2': say('疑是地上霜！', 'boy'),
  'sound/3': say('花落知多少！', 'boy'),
  'sound/4': say('一行白鹭上青天！', 'boy'),
  'sound/5': say('先生，这是湖呀！', 'boy'),
};
