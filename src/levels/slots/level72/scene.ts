import { speaks } from '../../../kit/captions';
import { actor, figure } from '../../../kit/figures';
import { hop, left, talk } from '../../../kit/motions';
import { backdrop, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, node } from '../../../stage/scene';
import { level72 } from '../EmojiRiddle';
import { riddle } from '../riddle';

const chats = (name: string, picture: string, x: number, faces: typeof left) =>
  node(
    name,
    at(x, -250),
    shadow(200),
    figure(actor(picture, { rest: faces(talk()), glad: faces(hop()) }), 'rest', 310),
    speaks(name === 'hen' ? 'woman' : 'man'),
    button(click(level72, 'poke', name)),
  );

export const scene = riddle({
  prefab: 'Level_72',
  words: '鸡同鸭讲',
  holes: '鸡鸭讲',
  answer: ['chicken', 'duck', 'speaking-head'],
  tiles: ['fish', 'speaking-head', 'chicken', 'ear', 'duck', 'pig-face'],
  people: [
    node('backdrop', backdrop('rice-terraces')),
    chats('hen', 'rooster', -180, (clip) => clip),
    chats('drake', 'duck', 180, left),
  ],
  winClips: { hen: 'glad', drake: 'glad' },
});
