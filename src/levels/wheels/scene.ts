/*
 * Builds the node tree of a wheel level from its table: three story panels, a reply panel, the
 * verdict, the wheels and the button that confirms. The component on the root gets the table and
 * refs to the nodes it works with. Whether the table has stars decides between two variants, which
 * differ in component, wheel row and the way the question is shown.
 */
import { ChangeImgUtil } from '../../engines/components/ChangeImgUtil';
import { backdrop, guangGuang, md } from '../../kit/scenery';
import { button, click } from '../../stage/button';
import { Label } from '../../stage/looks';
import { at, hidden, layer, type NodeData, node, prefab, ref, size, use } from '../../stage/scene';
import { alsoUses, picture, text } from '../../stage/words';
import { paints } from '../../XqModuleRes/frame/paints';
import { pill } from '../../XqModuleRes/frame/words';
import { named } from '../baseScript/named';
import { Party } from '../baseScript/Party';
import { CatNaming } from './CatNaming';
import { Looker } from './Looker';
import { levelSlideBase } from './levelSlideBase';
import { bubble, frame, panelSize, scene } from './panel';
import { repliesOf, wordsOf } from './sentences';
import { covered, scoreRow } from './stars';
import type { WheelData } from './types';
import { UIScrollSelect } from './UIScrollSelect';
import { wheelRow } from './wheels';

const guests = ['sparkles', 'glowing-star', 'red-heart', 'party-popper'];
/**
 * The four frames stand two by two: x is left or -left, y is top or below, 278 apart. The reply
 * takes the lower right place, beside the third panel.
 */
const left = -184;
const top = 330;
const below = 52;

const { width, height } = panelSize;

export function wheelScene(level: string, name: string, data: WheelData): NodeData {
  const [first, second, third] = data.panels;
  // Used exactly once in either variant. Without stars it is the first child of the reply frame;
  // with stars it becomes the face of the covered board, which comes after the reply pictures.
  const question = node(
    'question',
    picture('strip-question', width),
    node(
      'wants',
      at(0, -height / 2 + 46),
      text(data.wants, 32, { ink: '#ffffff', outline: '#5a2a6b' }),
    ),
  );
  // The refs are paths into the tree built below, so renaming a node means changing its ref as
  // well. The reply pictures are numbered in the order of repliesOf: sentence n has reply n, and
  // the one after the last sentence is the fallback. Sentences that share a reply still get a
  // picture each, since their words can differ.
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
      party: ref('party', Party),
    }),
    alsoUses(...guests, 'verdict-right', 'verdict-wrong'),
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
    pill(
      'btn_sure',
      '确 定',
      300,
      92,
      paints.gold,
      button(click(levelSlideBase, 'OnclickShowAnswer')),
      at(0, -462),
    ),
    node('party', layer(4), at(0, -420), use(Party, { pictures: guests })),
    guangGuang,
  );
}
