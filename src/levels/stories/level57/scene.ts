/*
 * Builds the nodes of the level: ride, seller, board, scale, two whole melons, buyer and hearts.
 * Ensembles put figures together from parts, and level57.ts plays their clips and finds the nodes
 * by name. The first number in a box is what the rules of dragGua go by: 0 for melons, 1 for the
 * scale and its tray, 2 for the board, 3 for the knife. Taps on seller and buyer go straight to
 * clickCheng and clickRou, while dragGua takes care of melons, knife and 禾.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { effect, figure, person } from '../../../kit/figures';
import { cheer, idle, talk, tremble } from '../../../kit/motions';
import { strokes, strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { at, hidden, layer, node, prefab, size, use } from '../../../stage/scene';
import { alsoUses, box, picture, text } from '../../../stage/words';
import { dragGua, knife } from './dragGua';
import { level57 } from './level57';
import { allPieces, gua } from './melons';

/**
 * Used for the figure and for the loose 匕 alike, so that the strokes of qi lie where those of bi
 * were.
 */
const buyerWidth = 290;
const red = '#c0392b*18';
const chalk = '#fff3d6*20';

/**
 * Both halves of the character and the eyes move as one. bi is left out, so a clip that shows it
 * has to give it the same moves itself.
 */
const body = (moves: Moves, eyes = 'eyes:smile'): Clip['parts'] => ({
  ren: moves,
  shi: moves,
  eyes: { ...moves, picture: [eyes] },
});

const nods: Moves = { angle: [0, 3, 0, -3, 0] };
/**
 * bi is listed in MaiJia_XiaChe and MaiJia_ShuoHua alone. From MaiJia_Stand on the node qi takes
 * its place, so bi in a later clip would draw 匕 twice, or leave it on him after it was taken.
 */
const buyer = ensemble(
  {
    ren: `part:华/0-1${red}`,
    shi: `part:华/4-5${red}`,
    bi: { picture: `part:华/2-3${red}`, hidden: true },
    eyes: { picture: 'eyes:smile', at: [-14, 112], width: 70 },
  },
  {
    // His knife is still a part of him.
    MaiJia_XiaChe: { seconds: 1, parts: { ...body({}), bi: {} } },
    MaiJia_Stand: { seconds: 2, loop: true, parts: body({ y: [0, 4, 0] }) },
    MaiJia_ShuoHua: {
      seconds: 0.5,
      loop: true,
      parts: { ...body(nods, 'eyes:wow'), bi: nods },
    },
    MaiJia_Ti: {
      seconds: 0.8,
      parts: body(
        { times: [0, 0.4, 0.6, 1], angle: [0, -22, 40, 0], x: [0, 20, -70, 0] },
        'eyes:angry',
      ),
    },
    MaiJia_Le: {
      seconds: 0.7,
      loop: true,
      parts: body({ y: [0, [26, 'slower'], [0, 'faster']] }, 'eyes:love'),
    },
  },
);

/** A dog drives, and goes home without him. */
const ride = ensemble(
  {
    hua: { picture: 'glyph:华#c0392b', at: [-66, 96], width: 140 },
    dog: { picture: 'dog', at: [14, 92], width: 104 },
    scooter: { picture: 'flip:motor-scooter', at: [0, 0], width: 230 },
    dust: { picture: 'dashing-away', at: [-150, -70], width: 70 },
  },
  {
    MaiJia_RuChang: {
      seconds: 0.4,
      loop: true,
      parts: { hua: { y: [0, 7, 0] }, dog: { y: [0, 4, 0] }, scooter: { y: [0, 2, 0] } },
    },
    MaiJia_ShaChe: {
      seconds: 0.6,
      parts: {
        hua: { x: [0, 30, 0], angle: [0, -16, 0] },
        dog: { angle: [0, -10, 0] },
        scooter: { angle: [0, -6, 0] },
      },
    },
    Che_KaiZou: {
      seconds: 0.4,
      loop: true,
      parts: {
        hua: { opacity: [0] },
        dog: { x: [-74], y: [-46, -42, -46] },
        scooter: { y: [0, 2, 0] },
      },
    },
  },
);

const scaleWidth = 290;
/**
 * Turns units of the drawing into units of the node, about 1.13. The dark window of melon-scale
 * has its middle 38 above that of the picture, which sits at -17, so the label goes to 21 * zoom,
 * about 24.
 */
const zoom = scaleWidth / 256;
const scale = ensemble(
  {
    base: { picture: 'melon-scale', at: [0, -17], width: 256 },
    tray: { picture: 'melon-tray', at: [0, 112], width: 262 },
    eyes: { picture: 'eyes:sly', at: [0, 74], width: 64 },
  },
  {
    // It leans to the side of 禾.
    Cheng_Stand: { seconds: 2, parts: { tray: { angle: [4] }, eyes: { picture: ['eyes:sly'] } } },
    He_Diao: {
      seconds: 0.9,
      parts: { tray: { angle: [4, -7, 5, -3, 0] }, eyes: { picture: ['eyes:wow'] } },
    },
    Cheng_Ping: { seconds: 2, parts: { eyes: { picture: ['eyes:smile'] } } },
    // The foot with the number stands still.
    Cheng_Le: {
      seconds: 0.7,
      loop: true,
      parts: { tray: { angle: [-2, 2, -2] }, eyes: { picture: ['eyes:laugh'] } },
    },
    Cheng_Sui: {
      seconds: 1,
      parts: {
        tray: { x: [0, -130], y: [0, 140, [-220, 'faster']], angle: [0, 300] },
        base: { angle: [0, [80, 'faster']], x: [0, -40], y: [0, -60] },
        eyes: { y: [0, 160, [-140, 'faster']], picture: ['eyes:dizzy'] },
      },
    },
  },
);

/**
 * alsoUses names the knife and the pieces because no node shows them at the start. Both whole
 * melons are called GuaNode, since weight, cuts and picture all go by the name. Ping and He are
 * the two parts of 秤 at one size of 196, so together they read as the whole character until He is
 * swiped off.
 */
export const scene = prefab(
  'Level_57',
  use(level57, { md }),
  size(750, 1334),
  alsoUses(knife, ...allPieces),
  node('backdrop', backdrop('melon-stand')),
  node('Che', at(-700, -30), speaks('dog'), figure(ride, 'MaiJia_RuChang', 256)),
  node(
    'seller',
    at(4, -136),
    speaks('grandpa'),
    figure(
      person('farmer', {
        stand: idle(),
        talk: talk(1.2),
        caught: tremble(),
        glad: cheer(),
      }),
      'stand',
      270,
    ),
    button(click(level57, 'clickCheng')),
  ),
  node('caiban', at(175, -385), picture('melon-board', 330), box(2, 300, 170)),
  node(
    'Cheng',
    at(-190, -201),
    figure(scale, 'Cheng_Stand', scaleWidth),
    box(1),
    node('chengArea', at(0, 245), size(300, 230), box(1)),
    node('ChengLabel', layer(1), at(0, 21 * zoom), text('0', 40, { ink: '#8dffb0' })),
    node('Ping', layer(1), at(0, -78 * zoom), strokesInSquare('秤', `5-9${chalk}`, 196)),
    node('He', layer(1), strokes('秤', `0-4${chalk}`, 196, 0, -78 * zoom), dragGua),
  ),
  gua('GuaNode', -270, -455),
  gua('GuaNode', -105, -455),
  node(
    'MaiJia',
    hidden,
    layer(1),
    at(212, 0),
    speaks('man'),
    figure(buyer, 'MaiJia_XiaChe', buyerWidth),
    node('btn', at(-40, -10), size(230, 260), button(click(level57, 'clickRou'))),
    node('qi', hidden, strokes('华', `2-3${red}`, buyerWidth), box(3, 50, 50), dragGua),
  ),
  node('hearts', hidden, layer(2), at(212, 120), figure(effect('hearts'), 'animation', 240)),
  guangGuang,
);
