import { noise, type Sound, say } from '../../../kit/sounds';

export const sounds: Record<string, Sound> = {
  'sound/begin': say('店里混进了怪东西，按住它！', 'grandpa'),
  'sound/watch': say('哟，这钟还测心跳！', 'grandma'),
  'sound/light': say('家人们，上链接！', 'woman'),
  'sound/mask': say('别逗我，要掉了！', 'grandpa'),
  'sound/claw': say('这爪子没吃饭吧？', 'woman'),
  'sound/burger': say('这馒头长芝麻了！', 'woman'),
  'sound/pot': say('有炉子还自热？', 'grandpa'),
  'sound/robot': say('让一让，上菜啦！', 'robot'),
  'sound/goggles': say('哎呀，我看见大海了！', 'grandma'),
  'sound/dog': say('喵？你是充电的？', 'cat'),
  'sound/board': say('不是我动，是它动！', 'boy'),
  'sound/shoe': say('这鞋底咋还发光？', 'woman'),
  'sound/toilet': say('这椅子还会喷水！', 'boy'),
  'sound/old0': say('这个要凭票买！', 'woman'),
  'sound/old1': say('老货，童叟无欺！', 'woman'),
  'sound/end': say('这下清净了！', 'grandpa'),
  'sound/creak': noise('squeak'),
  'sound/cloth': noise('swish'),
};
