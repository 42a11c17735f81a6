/*
 * Lays out the loading scene: the start picture, two bars with a boat above them, a line of text,
 * the publisher's name and two hidden panels. The loading component at the end gets those it
 * drives through paths, and moves them as the work goes on.
 */
import { personal } from '../../OvScripts/personal';
import { personalPanel } from '../../OvScripts/scene';
import { realNameBox } from '../../realName/scene';
import { edge, ProgressBar, wholeScreen } from '../../stage/layout';
import { Label } from '../../stage/looks';
import { anchor, at, hidden, inside, node, ref, use } from '../../stage/scene';
import { area, picture, text } from '../../stage/words';
import { startPicture } from '../start/picture';
import { gsStr } from './gsStr';
import { loading } from './loading';

/**
 * Shared by the trough and the bar inside it. The component moves the boat by the same 540,
 * written there as a plain number.
 */
const length = 540;

/** A trough with a bar in it that grows from the left. */
const bar = (name: string, y: number, height: number, colour: string) =>
  node(
    name,
    at(-20, y),
    area(length + 12, height + 12, '#14588f', (height + 12) / 2),
    node('bar', at(-length / 2, 0), anchor(0, 0.5), area(0, height, colour, height / 2)),
    use(ProgressBar, { bar: ref(`loading/${name}/bar`), length }),
  );

const onWater = { ink: '#ffffff', outline: '#14588f' };

/**
 * The boat starts at -290, the left end of a bar centred at -20. Both panels start hidden; the
 * consent panel is switched on only when it is needed.
 */
export const loadingScene = [
  node(
    'Canvas',
    wholeScreen,
    startPicture,
    node(
      'loading',
      bar('pmLoadBar', -420, 24, '#ffc93c'),
      bar('pmSonLoadBar', -462, 8, '#bdf0ff'),
      node('ndBoat', at(-290, -372), picture('sailboat', 110)),
      node('pmLoadLabel', at(-20, -520), text('正在初始化', 32, onWater)),
    ),
    node(
      'gsStr',
      edge({ bottom: 30 }),
      text('Tessarin', 24, onWater),
      use(gsStr, { label: ref('gsStr', Label) }),
    ),
    inside(personalPanel, 'Personal', hidden),
    inside(realNameBox, 'realName', hidden),
    use(loading, {
      pmLoadBar: ref('loading/pmLoadBar', ProgressBar),
      pmSonLoadBar: ref('loading/pmSonLoadBar', ProgressBar),
      pmLoadLabel: ref('loading/pmLoadLabel', Label),
      ndBoat: ref('loading/ndBoat'),
      ndRealNameAtt: ref('realName'),
      Per: ref('Personal', personal),
    }),
  ),
];
