/*
 * Sets out a living room with a cardboard nest, a cat, and a man who is part of the character 窝.
 * Clips are bound to the names that level22 plays, and nodes needed later are placed now but
 * hidden, to be shown by the level in turn. The places `meal`, `rug` and `beside` come from
 * level22, so what moves there and what stands here agree. The numbers in `box` are how dragCat's
 * rules tell one node from another.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, effect, figure, letter } from '../../../kit/figures';
import { living } from '../../../kit/living';
import {
  adore,
  appear,
  cheer,
  eat,
  hop,
  idle,
  left,
  pounce,
  refuse,
  showing,
  sleep,
  strike,
} from '../../../kit/motions';
import { brush, strokes, strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip } from '../../../stage/clip';
import { at, hidden, layer, node, opacity, prefab, size, thumb, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { catFootStep, dragCat } from './dragCat';
import { beside, level22, meal, rug } from './level22';

/**
 * Shared by 窝, 富 and both boxes, so one can replace another without a jump. The man's node is at
 * (x - 6, y - 82), and his strokes are set off by (6, 82): -68 + 6 is -62 and -194 + 82 is -112,
 * which puts them back into the character.
 */
const [x, y, width] = [-62, -112, 480];
/**
 * 窝 is divided between two nodes in this colour: strokes 0-9 stay in Wo, 10-11 leave with the man.
 */
const ink = '#7a3e14*16';
/**
 * For the five parts of 富, of which strokes 9-11 stay hidden until Wo_Fu.
 */
const red = '#c02a1c*16';

/**
 * The actor's own picture is the curled sleeper, so a waking clip needs `showing` to put the other
 * cat in its place.
 */
const awake = (clip: Clip) => left(showing('cat', clip));
/**
 * Only `asleep` does without `awake`, and the scene starts with it. Mao_Tiao lasts 0.6 seconds to
 * match the two moves of 0.3, up and down, in maoLaShi.
 */
const cat = actor('curled-cat', {
  asleep: sleep(),
  Mao_Bian: awake(appear()),
  Mao_Stand: awake(idle()),
  Mao_DianJi: awake(refuse(0.9)),
  Mao_Zha: awake(pounce(0.9)),
  Mao_La: awake(eat(1.2, 'fish')),
  Mao_Tiao: awake(hop(0.6)),
  happy: awake(adore()),
});

/** 富: its 一 was 八 a moment ago, and its field comes last. */
const wealth = ensemble(
  {
    mian: `part:富/0-2${red}`,
    yi: `part:富/3${red}`,
    kou: `part:富/4-6${red}`,
    jiong: `part:富/7-8${red}`,
    tu: { picture: `part:富/9-11${red}`, hidden: true },
  },
  {
    Wo_Heng: {
      seconds: 0.6,
      parts: {
        mian: { y: [0, -18, 6, 0] },
        yi: { scaleY: [3, 0.6, 1], scaleX: [0.6, 1.25, 1] },
        kou: { scaleY: [1, 0.8, 1] },
      },
    },
    Wo_Fu: {
      seconds: 0.8,
      parts: {
        mian: { y: [0, 10, 0] },
        jiong: { scaleX: [1, 1.08, 1] },
        tu: { scaleX: [0.4, 1.2, 1], scaleY: [0.4, 1.2, 1], opacity: [1] },
      },
    },
  },
);

/**
 * Used in two nodes at the same size: as Ren/alive, which can be dragged, and as Ren_Chan, which
 * digs. The level first moves Ren to `beside`, where Ren_Chan already stands, so the exchange is
 * not seen.
 */
const man = letter(
  '人',
  { stand: idle(), Chan: strike(0.7, 'shovel'), cheer: cheer() },
  { strokes: { ...living.人, colour: '#1f74c8' } },
);

/**
 * Order decides what covers what: `steps` comes before the nest's characters, so prints lie
 * beneath them. `rich` starts at opacity 0 instead of hidden, because tianTu fades it in over the
 * cardboard. Bones and earth are children of hidden nodes and appear together with them. The print
 * is handed to level22 as a prefab, from which createFootStep makes a new node each time.
 */
export const scene = prefab(
  'Level_22',
  use(level22, {
    md,
    footStep: prefab('maojiaoyin', picture('cat-paw-print', 44), catFootStep),
  }),
  size(750, 1334),
  node('backdrop', backdrop('living-room')),
  node('poster', at(201, 312), picture('rich-poster', 206)),
  node('box', at(x, y), picture('poor-nest', 450), box(1)),
  node('rich', at(x, y), opacity(0), picture('rich-nest', 450)),
  node('steps'),
  node(
    'Wo',
    at(x, y),
    strokesInSquare('窝', `0-9${ink}`, width),
    button(click(level22, 'clickWo')),
  ),
  node(
    'Wo1',
    hidden,
    at(x, y),
    figure(wealth, 'Wo_Heng', width),
    button(click(level22, 'clickWo')),
  ),
  node(
    'maoShit',
    hidden,
    at(meal.x, meal.y),
    size(130, 50),
    box(3),
    node('bones', picture('fish-bones', 150), box(6, 60, 60), dragCat),
  ),
  node(
    'Ren',
    layer(1),
    speaks('tiny'),
    at(x - 6, y - 82),
    size(150, 150),
    box(2, 60, 90),
    dragCat,
    node('part', strokes('窝', `10-11${ink}`, width, 6, 82)),
    node('alive', hidden, figure(man, 'stand', 185)),
  ),
  node('rug', at(rug.x + 32, rug.y + 60), size(150, 200), box(5)),
  node(
    'Mao',
    layer(1),
    at(rug.x, rug.y),
    shadow(170),
    speaks('cat'),
    figure(cat, 'asleep', 210),
    // A finger carries it by its feet.
    thumb(250),
    box(0, 120, 120, 0, 70),
    dragCat,
  ),
  node(
    'Xiang',
    layer(1),
    at(248, -240),
    picture('thought-balloon', 130),
    node('fish', at(6, 12), picture('fish', 62)),
  ),
  node(
    'Ren_Chan',
    hidden,
    layer(1),
    at(beside.x, beside.y),
    speaks('tiny'),
    figure(man, 'stand', 185),
  ),
  node(
    'tuNode',
    hidden,
    layer(2),
    at(40, -450),
    node('puff', figure(effect('poof'), 'animation', 200)),
    node('tu', brush('土#8a4a1c', 170), box(4, 90, 90), dragCat),
  ),
  node('ef_Smoke', hidden, layer(2), at(x, 130), figure(effect('dust'), 'animation', 420)),
  node('gold', hidden, layer(2), at(x, 0), figure(effect('glitter'), 'animation', 560)),
  node('ef_GouZhua', hidden, layer(3), figure(effect('claws'), 'animation', 800)),
  guangGuang,
);
