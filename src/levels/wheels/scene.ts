import { ChangeImgUtil } from '../../engines/components/ChangeImgUtil';
import { backdrop, guangGuang, md } from '../../kit/scenery';
import { click } from '../../stage/button';
import { Label, Mask } from '../../stage/looks';
import { at, hidden, layer, type NodeData, node, prefab, ref, size, use } from '../../stage/scene';
import { alsoUses, picture, plate, text } from '../../stage/words';
import { bigButton, OUTSTANDING } from '../../XqModuleRes/frame/words';
import { Party } from '../wordGrid/Party';
import { Looker } from './Looker';
import { levelClass, levelSlideBase } from './levelSlideBase';
import { bubble, frame, panelSize, scene } from './panel';
import { owl, passers, Strangers } from './Strangers';
import { repliesOf, wordsOf } from './sentences';
import type { WheelData } from './types';
import { UIScrollSelect } from './UIScrollSelect';

const guests = ['sparkles', 'glowing-star', 'red-heart', 'party-popper'];
const left = -184;
const top = 330;
const below = 52;

const drum = { middle: -248, height: 284, pitch: 70, room: 722, gap: 10 };
const body = { light: '#ff9a5a', dark: '#f0713a', rim: '#a8421a', edge: '#ffd0a8' };
const paper = { light: '#fffdf6', dark: '#fffdf6', rim: '#a8421a', edge: '#a8421a' };
const inWindow = { light: '#ffe79a', dark: '#ffdb72', rim: '#f0b93a', edge: '#f5c95a' };

/** Wheels are as wide as their words need, and fill the row together. */
function columns(wheels: string[][]): { letters: number; widths: number[] } {
  const longest = wheels.map((words) => Math.max(...words.map((word) => [...word].length)));
  const room = drum.room - 28 - drum.gap * (wheels.length - 1);
  const all = longest.reduce((sum, length) => sum + length, 0);
  const letters = Math.min(42, (room - 26 * wheels.length) / all);
  const rest = (room - all * letters) / wheels.length;
  return { letters, widths: longest.map((length) => length * letters + rest) };
}

const wheel = (i: number, x: number, width: number, words: string[], letters: number): NodeData =>
  node(
    `wheel${i + 1}`,
    at(x, drum.middle),
    plate(width, drum.height, paper, { radius: 18, depth: 0, shadow: false }),
    node(
      'line',
      plate(width - 6, drum.pitch - 2, inWindow, { radius: 10, depth: 0, shadow: false }),
    ),
    node(
      'window',
      size(width, drum.height - 8),
      use(Mask),
      node(
        'content',
        size(width, drum.height),
        ...words.map((word) => node('word', text(word, letters, { ink: '#4a2a18' }))),
      ),
    ),
    node('shade', picture('wheel-shade', width), (made) => {
      made.scaleY = (drum.height - 6) / made.height;
    }),
    use(UIScrollSelect, {
      content: ref(`wheels/wheel${i + 1}/window/content`),
      slideType: 'vertical',
      deltaY: drum.pitch,
      minScale: 0.45,
      scrollSpeed: 150,
    }),
  );

function wheelRow(wheels: string[][]): NodeData {
  const { letters, widths } = columns(wheels);
  let edge = -drum.room / 2 + 14;
  return node(
    'wheels',
    node(
      'body',
      at(0, drum.middle),
      plate(drum.room, drum.height + 26, body, { radius: 30, depth: 8 }),
    ),
    ...wheels.map((words, i) => {
      const x = edge + widths[i] / 2;
      edge += widths[i] + drum.gap;
      return wheel(i, x, widths[i], words, letters);
    }),
  );
}

const { width, height } = panelSize;

export function wheelScene(level: string, name: string, data: WheelData): NodeData {
  const [first, second, third] = data.panels;
  return prefab(
    name,
    size(750, 1334),
    use(levelClass(level), {
      data,
      md,
      scrollNode: data.wheels.map((_, i) => ref(`wheels/wheel${i + 1}`, UIScrollSelect)),
      answerNodeList: repliesOf(data).map((_, i) => ref(`reply/window/reply${i}`)),
      result: ref('result', ChangeImgUtil),
      labAnswer: ref('panel3/window/scene/bubble/words', Label),
      strangers: ref('reply/window/strangers', Strangers),
      party: ref('party', Party),
    }),
    alsoUses(...guests, 'verdict-right', 'verdict-wrong', owl, ...passers.map(([one]) => one)),
    node('backdrop', backdrop(`comic-${data.page}`)),
    frame('panel1', left, top, scene('scene', first, Looker)),
    frame('panel2', -left, top, scene('scene', second, Looker)),
    frame(
      'panel3',
      left,
      below,
      scene('scene', third, bubble(data.speaker, data.blank, 2, 30), Looker),
    ),
    frame(
      'reply',
      -left,
      below,
      node(
        'question',
        picture('strip-question', width),
        node(
          'wants',
          at(0, -height / 2 + 46),
          text(data.wants, 32, { ink: '#ffffff', outline: '#5a2a6b' }),
        ),
      ),
      ...repliesOf(data).map((reply, i) => scene(`reply${i}`, reply, hidden)),
      node(
        'strangers',
        hidden,
        layer(3),
        at(84, -height / 2 + 52),
        node('visitor', picture('owl', 84)),
        node(
          'words',
          at(0, 74),
          plate(
            190,
            48,
            { light: '#fffbe0', dark: '#fffbe0', rim: '#3b2a22', edge: '#3b2a22' },
            { radius: 22, depth: 0, shadow: false },
          ),
          node('label', text('', 28, { ink: '#3b2a22' })),
        ),
        use(Strangers, {
          visitor: ref('reply/window/strangers/visitor'),
          words: ref('reply/window/strangers/words'),
        }),
      ),
    ),
    node(
      'result',
      layer(3),
      at(0, -36),
      picture('verdict-right', 104, { fill: 'right', fillRange: 0 }),
      use(ChangeImgUtil, { sfs: ['verdict-right', 'verdict-wrong'] }),
    ),
    wheelRow(wordsOf(data)),
    bigButton(
      'btn_sure',
      '确 定',
      OUTSTANDING,
      300,
      [click(levelSlideBase, 'OnclickShowAnswer')],
      at(0, -462),
    ),
    node('party', layer(4), at(0, -60), use(Party, { pictures: guests })),
    guangGuang,
  );
}
