/*
 * Makes the clips of the goose level: quacks tuned to the scale of the poem, spoken lines and
 * noises.
 */
import { noise, type Sound, say } from '../../../kit/sounds';
import { scale } from './poem';

/**
 * Twelve half tones double the speed: e0 plays at 0.75 and e5 at 1.5, which is where xiao0 begins.
 * The number in a name is the index in scale.
 */
const notes = (name: string, lowest: number): [string, Sound][] =>
  scale.map((tones, i) => [`${name}${i}`, noise('quack', { speed: lowest * 2 ** (tones / 12) })]);

export const sounds: Record<string, Sound> = {
  // The goose, and its children an octave above.
  ...Object.fromEntries([...notes('e', 0.75), ...notes('xiao', 1.5)]),
  hello: say('点点我的嘴！', 'girl'),
  verse0: say('鹅，鹅，鹅！', 'girl'),
  verse1: say('曲项向天歌！', 'girl'),
  verse2: say('白毛浮绿水！', 'girl'),
  verse3: say('红掌拨清波！', 'girl'),
  again: say('再来一遍！', 'girl'),
  more: say('拍拍我，有惊喜！', 'girl'),
  children: say('妈妈！', 'tiny'),
  empty: say('先拍拍我！', 'girl'),
  rustle: noise('rustle'),
  wings: noise('wings'),
  splash: noise('splash', { volume: 0.6 }),
  knock: noise('crack', { volume: 0.5 }),
  cheer: noise('applause'),
};
