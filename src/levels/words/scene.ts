import { people } from '../../../art/pictures/people/cast';
import { speaks } from '../../kit/captions';
import { actor, figure, person } from '../../kit/figures';
import { cheer, holding, idle, refuse } from '../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../kit/scenery';
import { button, type Click, click } from '../../stage/button';
import type { Clip } from '../../stage/clip';
import { anchor, at, type NodeData, node, prefab, size, thumb, use } from '../../stage/scene';
import { picture, plate, text } from '../../stage/words';
import { tap } from '../../XqModuleRes/frame/btButton';
import { ink, paints } from '../../XqModuleRes/frame/paints';
import { boardParts } from '../slots/board';
import { SlotsLevel } from '../slots/SlotsLevel';
import { trayTop, wordSlots, wordTray } from '../slots/words';
import { OrderLevel } from './OrderLevel';
import { answerOf, wordsOf } from './read';
import type { OrderData, WordsData } from './types';
import { WordsLevel } from './WordsLevel';

/** Under the title of the page. */
const top = 462;

/** The place, and who is there. */
function place({ place, host, things = [] }: WordsData): NodeData[] {
  const isPerson = host.who in people;
  const holds = (clip: Clip) => (host.holds ? holding(host.holds, clip) : clip);
  const clips = { rest: holds(idle()), glad: cheer(), cross: holds(refuse()) };
  const { size = isPerson ? 300 : 220, x = 0, y = -250 } = host;
  return [
    node('backdrop', backdrop(place)),
    node(
      'host',
      at(x, y),
      figure(isPerson ? person(host.who, clips) : actor(host.who, clips), 'rest', size),
      speaks(host.voice),
      shadow(size * (isPerson ? 0.45 : 0.8)),
      button(click(WordsLevel, 'poke')),
    ),
    ...things.map(([name, x, y, width], i) =>
      node(`thing${i + 1}`, at(x, y), anchor(0.5, 0), picture(name, width)),
    ),
  ];
}

const pill = (name: string, words: string, x: number, y: number, act: Click): NodeData =>
  node(
    name,
    at(x, y),
    plate(150, 72, paints.sky, { radius: 36 }),
    thumb(),
    button(tap, act),
    node('words', at(0, 2), text(words, 38)),
  );

/** How many words there are, where not all are needed. */
const counter = node(
  'userWordLabel',
  at(0, -82),
  plate(140, 50, paints.cream, { radius: 25, depth: 4 }),
  node('words', text('', 32, { ink })),
);

function orderBoard(data: OrderData): NodeData[] {
  const [words, answer] = [wordsOf(data), answerOf(data)];
  const buttons = trayTop(words) + 62;
  return [
    ...wordSlots(answer.length, answer, top, ...(answer.length < words.length ? [counter] : [])),
    pill('cancelBtn', '撤回', -284, buttons, click(SlotsLevel, 'clickCancel')),
    pill('shuangxin', '重来', 284, buttons, click(SlotsLevel, 'clickRefresh')),
    wordTray(words),
  ];
}

/** The level under the name it is known by. */
const named = (name: string): typeof OrderLevel => ({ [name]: class extends OrderLevel {} })[name];

export const wordsScene = (name: string, data: OrderData): NodeData =>
  prefab(
    `Level_${name.replace('level', '')}`,
    use(named(name), { md, data, ...boardParts }),
    size(750, 1334),
    ...place(data),
    ...orderBoard(data),
    guangGuang,
  );
