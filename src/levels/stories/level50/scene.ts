/*
 * Builds the stage of level 50: a door in a wall, two thieves on top, and a squad and a rookie
 * below. 门 is split into Men, where the rookie is dropped, and ShouLei, the dot to swipe. Shan,
 * the jets, the splashes and the white flash wait hidden until the level shows them. The clips of
 * each figure are called by name from the level, and the squad has a second set of them for the
 * time after the sunglasses.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { effect, figure, letter, person } from '../../../kit/figures';
import { feeling, holding, idle, sway, walk } from '../../../kit/motions';
import { strokes, strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { at, hidden, layer, node, opacity, prefab, scale, size, use } from '../../../stage/scene';
import { area, box, picture } from '../../../stage/words';
import { dragDuiRen } from './dragDuiRen';
import { level50, wallTop } from './level50';
import { tuFei } from './tuFei';

/** The middle of 门 and how wide it is. */
const [gateY, gateWidth] = [-52, 270];
const duiWidth = 280;
const blue = '#4f9be8*24';
const gold = '#ffcf5c*24';
/**
 * In the units of the ensemble, 256 to its full width; the ear and its touch area both start from
 * here.
 */
const ear: [number, number] = [-50, 0];
const face: [number, number] = [18, 62];

/**
 * The eyes get the moves of the body and so stay on it. The picture is set each time, so a dizzy
 * or startled look does not last into the next clip.
 */
const legs = (moves: Moves, eyes = 'eyes:smile'): Clip['parts'] => ({
  ren: moves,
  eyes: { ...moves, picture: [eyes] },
});
/**
 * Without `eyes` it passes undefined on, and the default in `legs` takes over.
 */
const withEar = (moves: Moves, eyes?: string): Clip['parts'] => ({
  er: moves,
  ...legs(moves, eyes),
});
/**
 * The ear is invisible and the sunglasses move with the face. Each clip after Dui_Jing needs this,
 * or the ear would be back.
 */
const cool = (moves: Moves): Clip['parts'] => ({
  ...legs(moves),
  er: { opacity: [0] },
  mojing: { ...moves, opacity: [1] },
});
/**
 * Two steps, one leaning to each side, and back to 0, so the loop has no seam.
 */
const step: Moves = { y: [0, 12, 0, 12, 0], angle: [0, 5, 0, -5, 0] };

/**
 * In Dui_Jing the ear travels from (-50, 0) to (18, 62), that is by 68 and 62, and arrives at 0.55
 * of the clip. The sunglasses come up before it fades. It ends with the ear gone and the glasses
 * on, just as Dui_Stand2 begins.
 */
const dui = ensemble(
  {
    ren: `part:队/2-3${blue}`,
    eyes: { picture: 'eyes:smile', at: face, width: 78 },
    er: { picture: `part:队/0-1${blue}`, at: ear, width: 83 },
    mojing: { picture: 'sunglasses', at: [face[0], face[1] + 2], width: 112, hidden: true },
  },
  {
    Dui_Stand: { seconds: 2.4, loop: true, parts: withEar({ y: [0, 4, 0] }) },
    Dui_Zou: { seconds: 0.6, loop: true, parts: withEar(step) },
    Dui_Yun: {
      seconds: 0.8,
      loop: true,
      parts: withEar({ angle: [0, 8, 0, -8, 0] }, 'eyes:dizzy'),
    },
    Dui_Jing: {
      seconds: 0.9,
      parts: {
        eyes: { picture: ['eyes:wow'] },
        er: {
          times: [0, 0.55, 0.7, 1],
          x: [0, face[0] - ear[0], face[0] - ear[0]],
          y: [0, face[1], face[1]],
          angle: [0, 90, 90],
          scaleX: [1, 0.6, 0.6],
          scaleY: [1, 0.6, 0.6],
          opacity: [1, 1, 0],
        },
        mojing: { times: [0, 0.55, 0.7, 0.85, 1], opacity: [0, 0, 1, 1], scaleX: [1, 0.5, 1.3, 1] },
      },
    },
    Dui_Stand2: { seconds: 2.4, loop: true, parts: cool({ y: [0, 4, 0] }) },
    Dui_Zou2: { seconds: 0.6, loop: true, parts: cool(step) },
    Dui_Ti: {
      seconds: 0.6,
      parts: cool({ times: [0, 0.4, 0.65, 1], angle: [0, 20, -34, 0], x: [0, -16, 40, 0] }),
    },
  },
);

/**
 * Shan_Lai trembles on the spot, both on arrival and as a warning before the bang. Shan_Bao ends
 * at opacity 0, after which the level hides the node.
 */
const shan = ensemble(
  {
    ren: 'part:闪/3-4#f07f3c*30',
    eyes: { picture: 'eyes:smile', at: [-4, 36], width: 44 },
  },
  {
    Shan_Stand: {
      seconds: 2,
      loop: true,
      parts: { ren: { y: [0, 4, 0] }, eyes: { y: [0, 4, 0] } },
    },
    Shan_Lai: {
      seconds: 0.4,
      loop: true,
      parts: { ren: { x: [0, 5, -5, 0] }, eyes: { x: [0, 5, -5, 0], picture: ['eyes:wow'] } },
    },
    Shan_Bao: {
      seconds: 0.5,
      parts: {
        ren: { scaleX: [1, 2.4], scaleY: [1, 2.4], opacity: [1, 0], colour: ['#ffffff'] },
        eyes: { opacity: [0] },
      },
    },
  },
);

/**
 * The second thief is mirrored by a negative scaleX, so whoever turns him has to set the sign and
 * keep the size. Only Fei1 speaks for the two.
 */
const thief = (name: string, x: number, goIndex: number) =>
  node(
    name,
    at(x, wallTop),
    scale(goIndex === 0 ? 1 : -1, 1),
    ...(name === 'Fei1' ? [speaks('demon')] : []),
    use(tuFei, { goIndex }),
    figure(
      person('thief', {
        Fei_Stand: holding('water-pistol', walk()),
        Fei_KaiQiang: holding('water-pistol', idle(0.6)),
        Fei_Yun: feeling('dizzy', sway(0.9)),
      }),
      'Fei_Stand',
      250,
    ),
    button(click(level50, 'clickFei')),
  );

/**
 * Men and ShouLei share middle and width, or 门 would fall apart. The box with tag 1 on Men is what
 * the drop rule of RenChild looks for. The ear's touch area lies at -50 * 280 / 256, about -55,
 * over the drawn ear. The flash on layer 3 is far larger than the stage and covers the lower
 * layers.
 */
export const scene = prefab(
  'Level_50',
  use(level50, { md }),
  size(750, 1334),
  node('backdrop', backdrop('thief-lane')),
  node('glow', hidden, at(0, gateY), figure(effect('light'), 'animation', 340)),
  node(
    'Men',
    at(0, gateY),
    strokesInSquare('门', `1-2${gold}`, gateWidth),
    size(230, 230),
    box(1, 230, 250),
  ),
  node('Shan', hidden, at(0, gateY), speaks('tiny'), figure(shan, 'Shan_Stand', gateWidth)),
  node('ShouLei', strokes('门', `0${gold}`, gateWidth, 0, gateY), dragDuiRen),
  thief('Fei1', -250, 0),
  thief('Fei2', 250, 1),
  node(
    'Dui',
    at(-215, -330),
    speaks('hero'),
    shadow(210, 0, -118),
    figure(dui, 'Dui_Stand', duiWidth),
    button(click(level50, 'clickDui')),
    node('DuiChild', at((ear[0] * duiWidth) / 256, 0), size(120, 230), dragDuiRen),
  ),
  node(
    'Ren',
    layer(1),
    at(235, -345),
    speaks('tiny'),
    figure(letter('人', { Ren_Stand: idle(), animation: walk() }), 'Ren_Stand', 210),
    node('RenChild', size(190, 190), box(0, 70, 70), dragDuiRen),
  ),
  ...['Shoot', 'Shoot2'].map((name, i) =>
    node(name, hidden, layer(2), scale(i === 0 ? 1 : -1, 1), picture('water-jet', 190)),
  ),
  ...['Shoot1', 'Shoot3'].map((name) =>
    node(name, hidden, layer(2), figure(effect('splash'), 'animation', 260)),
  ),
  node('ef_ShanGuangDan', hidden, layer(3), area(6000, 6000, '#ffffff'), opacity(255)),
  guangGuang,
);
