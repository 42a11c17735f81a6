import { ChangeImgUtil } from '../../engines/components/ChangeImgUtil';
import { backdrop, guangGuang, md } from '../../kit/scenery';
import { click } from '../../stage/button';
import { Label } from '../../stage/looks';
import { at, hidden, layer, type NodeData, node, prefab, ref, size, use } from '../../stage/scene';
import { alsoUses, picture, plate, text } from '../../stage/words';
import { bigButton, OUTSTANDING } from '../../XqModuleRes/frame/words';
import { named } from '../baseScript/named';
import { Party } from '../baseScript/Party';
import { CatNaming } from './CatNaming';
import { Looker } from './Looker';
import { levelSlideBase } from './levelSlideBase';
import { bubble, frame, panelSize, scene } from './panel';
import { owl, passers, Strangers } from './Strangers';
import { repliesOf, wordsOf } from './sentences';
import { covered, scoreRow } from './stars';
import type { WheelData } from './types';
import { UIScrollSelect } from './UIScrollSelect';
import { wheelRow } from './wheels';

const guests = ['sparkles', 'glowing-star', 'red-heart', 'party-popper'];
const left = -184;
const top = 330;
const below = 52;

const { width, height } = panelSize;

export function wheelScene(level: string, name: string, data: WheelData): NodeData {
  const [first, second, third] = data.panels;
  const question = node(
    'question',
    picture('strip-question', width),
    node(
      'wants',
      at(0, -height / 2 + 46),
      text(data.wants, 32, { ink: '#ffffff', outline: '#5a2a6b' }),
    ),
  );
  return prefab(
    name,
    size(750, 1334),
    use(named(level, data.stars ? CatNaming : levelSlideBase), {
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
      ...(data.stars ? [] : [question]),
      ...repliesOf(data).map((reply, i) => scene(`reply${i}`, { ...reply, later: true }, hidden)),
      ...(data.stars ? [covered(question)] : []),
      node(
        'strangers',
        hidden,
        layer(3),
        at(74, -height / 2 + 52),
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
    ...(data.stars ? [scoreRow] : []),
    wheelRow(wordsOf(data), {
      page: data.page,
      ...(data.stars ? { middle: -282, height: 212 } : { middle: -248, height: 284 }),
    }),
    bigButton(
      'btn_sure',
      '确 定',
      OUTSTANDING,
      300,
      [click(levelSlideBase, 'OnclickShowAnswer')],
      at(0, -462),
    ),
    node('party', layer(4), at(0, -420), use(Party, { pictures: guests })),
    guangGuang,
  );
}
