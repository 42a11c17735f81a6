import { speaks } from '../../../kit/captions';
import { actor, figure } from '../../../kit/figures';
import { cry, hop, idle, left, run } from '../../../kit/motions';
import { backdrop, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { at, node } from '../../../stage/scene';
import { level72 } from '../EmojiRiddle';
import { riddle } from '../riddle';

export const scene = riddle({
  prefab: 'Level_74',
  words: '猫哭老鼠',
  holes: '猫哭鼠',
  answer: ['cat-face', 'loudly-crying-face', 'mouse-face'],
  tiles: [
    'dog-face',
    'mouse-face',
    'face-with-tears-of-joy',
    'cat-face',
    'tiger-face',
    'loudly-crying-face',
  ],
  people: [
    node('backdrop', backdrop('kitchen')),
    node(
      'mourner',
      at(-120, -250),
      shadow(260),
      figure(actor('cat', { rest: cry(), glad: hop() }), 'rest', 350),
      speaks('cat'),
      button(click(level72, 'poke', 'mourner')),
    ),
    node(
      'late',
      at(220, -250),
      shadow(130),
      figure(actor('mouse', { rest: left(idle()), glad: run() }), 'rest', 150),
      speaks('tiny'),
      button(click(level72, 'poke', 'late')),
    ),
  ],
  winClips: { mourner: 'glad', late: 'glad' },
  leaves: 'late',
});
