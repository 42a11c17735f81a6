import { speaks } from '../../../kit/captions';
import { actor, figure, person } from '../../../kit/figures';
import { feeling, holding, idle, run, showing, sway } from '../../../kit/motions';
import { backdrop, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, node } from '../../../stage/scene';
import { level72 } from '../EmojiRiddle';
import { riddle } from '../riddle';

const painter = person('scholar', {
  rest: holding('paintbrush', idle()),
  glad: feeling('wow', idle()),
});
const snake = actor('inked-snake', {
  rest: sway(),
  glad: showing('inked-snake-in-shoes', run()),
});

export const scene = riddle({
  prefab: 'Level_73',
  words: '画蛇添足',
  holes: '蛇足',
  answer: ['snake', 'foot'],
  tiles: ['raised-hand', 'bird', 'snake', 'worm', 'foot'],
  people: [
    node('backdrop', backdrop('old-study')),
    node(
      'painter',
      at(-200, -252),
      shadow(170),
      figure(painter, 'rest', 420),
      speaks('man'),
      button(click(level72, 'poke', 'painter')),
    ),
    node(
      'snake',
      at(140, -250),
      shadow(280),
      figure(snake, 'rest', 320),
      speaks('tiny'),
      button(click(level72, 'poke', 'snake')),
    ),
  ],
  winClips: { painter: 'glad', snake: 'glad' },
  leaves: 'snake',
});
