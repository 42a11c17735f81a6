import { noise, type Sound, say } from '../../../kit/sounds';

/** Everybody gives a reason for what is sent back, or for what is not. */
export const sounds: Record<string, Sound> = {
  'sound/begin': say('这些快递，早到了四十年！', 'woman'),
  'sound/watch': say('退！这钟偷听我心跳！', 'grandma'),
  'sound/light': say('别退！照得我真年轻！', 'woman'),
  'sound/mask': say('等等退，才敷了一半！', 'grandpa'),
  'sound/claw': say('退！它就没抓住过！', 'woman'),
  'sound/burger': say('退！馒头夹坏了！', 'woman'),
  'sound/pot': say('退！我家有炉子！', 'grandpa'),
  'sound/robot': say('连我也退？', 'robot'),
  'sound/goggles': say('晚点退，我还在看海！', 'grandma'),
  'sound/dog': say('喵！退！它不让我骑！', 'cat'),
  'sound/board': say('快退！我下不来了！', 'boy'),
  'sound/shoe': say('退！晚上吓着鸡！', 'woman'),
  'sound/toilet': say('退！这椅子朝我喷水！', 'boy'),
  'sound/old0': say('这是本店的，不能退！', 'woman'),
  'sound/old1': say('本店老货，概不退换！', 'woman'),
  'sound/stamp': noise('stamp'),
  'sound/end': say('五星好评！四十年后见！', 'grandpa'),
  'sound/creak': noise('squeak'),
  'sound/cloth': noise('swish'),
};
