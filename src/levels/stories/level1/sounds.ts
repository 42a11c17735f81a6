/*
 * Maps the clip names that the level plays to noises and spoken lines. The keys have to match the
 * level's strings letter by letter, 'normal_worlk2' included. For a man's line, says() first gives
 * one man the voice.
 */
import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  normal_wolk1: noise('footsteps'),
  normal_niao: noise('stream', { volume: 0.5 }),
  normal_niao_over: say('舒服！', 'man'),
  normal_worlk2: noise('run', { volume: 0.5 }),
  normal_ks: say('我站这儿，行吧？', 'man'),
  normal_ns: say('快，憋不住了！', 'man'),
  normal_ns2: say('完了……我的裤子……', 'man'),
  normal_win: say('啊——舒服！', 'man'),
  normal_speak1: say('有人！排队！', 'woman'),
  normal_hc: say('三人成众，一起上！', 'man'),
  normal_fight: noise('fight'),
  normal_speak2: say('好兄弟，门太小！', 'man'),
  hurry: say('急！急死我了！', 'man'),
  first: say('我急！让我先！', 'man'),
  pair: say('哥俩好，一起去！', 'man'),
  polite: say('我不急，你们先！', 'woman'),
};
