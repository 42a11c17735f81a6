import { speaks } from '../../../kit/captions';
import { actor, figure, person } from '../../../kit/figures';
import { cheer, idle, left, startle } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import { anchor, at, hidden, node, prefab, ref, size, use } from '../../../stage/scene';
import { alsoUses, picture, text } from '../../../stage/words';
import { Countdown } from '../../baseScript/Countdown';
import { clock } from '../../baseScript/clock';
import { named } from '../../baseScript/named';
import { tray } from '../board';
import { suanShuKuang } from '../suanShuKuang';
import { colours, words, wordsOf } from './colours';
import { level217 } from './level217';

const grandma = person('grandma', { rest: idle(), glad: cheer(), shocked: startle() });

const tub = (name: string, i: number) =>
  node(
    name,
    at((i - 2) * 144, 0),
    picture(`tub-${name}`, 140),
    use(named('suanShuKuang_217', suanShuKuang)),
    button(click(suanShuKuang, 'suanShuKuangBtnEvent')),
    node(
      'words',
      ...wordsOf(name).map((_, j, all) =>
        node(
          `word${j + 1}`,
          hidden,
          at((j - (all.length - 1) / 2) * 38, 74),
          text(name, 40, { outline: '#ffffff' }),
        ),
      ),
    ),
  );

export const scene = prefab(
  'Level_217',
  use(level217, {
    md,
    datiKuang: ref('datiKuang'),
    moveNode: ref('tray'),
    countdown: ref('clock', Countdown),
  }),
  size(750, 1334),
  alsoUses('level217/image/daan_217', 'level217/image/daDaan'),
  node('backdrop', backdrop('farmyard')),
  node('line', at(96, -96), anchor(0.5, 0), picture('washing-line', 420)),
  node(
    'grandma',
    at(-236, -110),
    figure(grandma, 'rest', 350),
    speaks('grandma'),
    shadow(170),
    button(click(level217, 'poke', 'ask')),
  ),
  node(
    'cat',
    at(290, -110),
    figure(actor('cat', { rest: left(idle()) }), 'rest', 120),
    shadow(110),
    button(click(level217, 'poke', 'poke-cat')),
  ),
  node('datiKuang', at(0, -196), ...Object.keys(colours).map(tub)),
  clock(0, 400, { seconds: 35, counts: false, ticks: 'once' }),
  tray({
    tiles: words.map(({ word }) => word),
    inks: words.map(({ colour }) => colours[colour]),
    columns: 6,
    tile: 100,
    space: 16,
    tilePiece: 'dragMove_217',
  }),
  guangGuang,
);
