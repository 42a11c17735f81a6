/*
 * Builds the rider, the broom, the gate and the guards with their clips, and sets them on the
 * stage. level119 starts the clips and moves the nodes by name, so clip names, node names and
 * paths such as 'afantiNode/sao' have to agree in both. The hand and sun of 提 exist twice, as
 * loose nodes to drag and as parts of the rider, and only one of the two should be seen at a time.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { effect, figure, person } from '../../../kit/figures';
import { cheer, hop, idle, kick, laugh, left, refuse } from '../../../kit/motions';
import { strokes } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { at, hidden, layer, node, prefab, size, thumb, use } from '../../../stage/scene';
import { box } from '../../../stage/words';
import { dragAFanTi } from './dragAFanTi';
import { level119 } from './level119';

// ---- the rider: 提 on a horse

const robe = '#2f6fb0*26';
/** How wide the character is, and where its middle lies above the hoofs. */
const width = 215;
/**
 * Shared by the figure and the loose strokes ti_2 and ti_3, so that these lie exactly in the gaps
 * of the character.
 */
const [x, y] = [-18, 276];

/**
 * Two steps give the pictures 1, 2, 1, 2; one step is cut down to picture 1, so a standing mount
 * needs no second drawing.
 */
const mounts = (animal: string, steps = 1): Moves => ({
  picture: Array.from({ length: steps * 2 }, (_, i) => `${animal}-${(i % 2) + 1}`).slice(
    0,
    steps === 1 ? 1 : undefined,
  ),
});

/** He sits on it: what moves one moves the other. */
const rides = (animal: string, seconds: number, moves: Moves, steps = 1, whole = true): Clip => ({
  seconds,
  loop: true,
  parts: {
    mount: { ...moves, ...mounts(animal, steps) },
    body: moves,
    head: { ...moves, angle: [0, 3, -3, 0] },
    ...(whole ? { hand: moves, sun: moves } : {}),
  },
});
/**
 * Two bounces in a round, to go with the two steps that the walking clips ask for.
 */
const trot: Moves = { y: [0, 16, 0, 16, 0], angle: [0, -2, 0, 2, 0] };
/**
 * Up by 120 at half time, then down to 250 below the start. Figures are drawn on 256 units and
 * this one is shown 215 wide, so the head's -170 and -250 become the -143 and -210 by which
 * level119 shifts the mouth.
 */
const thrown = (dx: number, turn: number): Moves => ({
  x: [0, [dx / 2, 'slower'], dx],
  y: [0, [120, 'slower'], [-250, 'faster']],
  angle: [0, turn / 2, turn],
});

/**
 * The twelve strokes of 提 are split in three: 0-2 hand, 4-6 sun, the rest body. Hand and sun start
 * hidden, and AfanTi_Stand and Ma_Er leave them out because the loose nodes may still show them.
 * The mount hangs 276 * 256 / 215 units lower, which puts its hoofs at height 0 of afantiNode.
 * Ma_BianLv takes just the parts from rides, without its loop, since sweepHorse waits for the clip
 * to end.
 */
const rider = ensemble(
  {
    mount: { picture: 'code-horse-1', at: [18, (-y * 256) / width], width: 390, foot: 0 },
    body: `part:提/3,7-11${robe}`,
    hand: { picture: `part:提/0-2${robe}`, hidden: true },
    sun: { picture: `part:提/4-6${robe}`, hidden: true },
    head: { picture: 'code-rider', at: [42, 166], width: 136 },
  },
  {
    AfanTi_Stand: rides('code-horse', 2, { y: [0, 4, 0] }, 1, false),
    Ma_Er: rides('code-swept', 0.4, { x: [0, 6, -6, 0], y: [0, 10, 0] }, 1, false),
    Whole_Stand: rides('code-horse', 2, { y: [0, 4, 0] }),
    Ti_Walk: rides('code-horse', 0.6, trot, 2),
    Ti_Walk2: rides('code-donkey', 0.6, trot, 2),
    Lv_Stand: rides('code-donkey', 1.6, { y: [0, 5, 0] }),
    Ma_BianLv: {
      seconds: 1,
      parts: {
        ...rides('code-donkey', 1, { y: [0, 46, 0, 20, 0], scaleY: [0.7, 1.1, 0.92, 1] }).parts,
      },
    },
    Ti_Die: {
      seconds: 0.9,
      parts: {
        mount: { x: [0, 20, 0], angle: [0, 14, 0], picture: ['code-horse-2'] },
        body: thrown(-130, 200),
        hand: thrown(-220, -300),
        sun: thrown(-60, 320),
        head: thrown(-170, 170),
      },
    },
  },
);

// ---- 扫

const sweeps: Moves = { x: [-70, 70, -70], angle: [16, -16, 16], y: [0, 14, 0, 14, 0] };
/**
 * Stick and character get the same moves, so they swing as one thing.
 */
const broom = (seconds: number, moves: Moves, loop = true): Clip => ({
  seconds,
  loop,
  parts: { zi: moves, stick: moves },
});
/**
 * Sao plays once and ends at x -70 and angle 16, which is where Sao2 begins, so the change from
 * one to the other does not jump.
 */
const sao = ensemble(
  {
    stick: { picture: 'broom', at: [104, -10], width: 270 },
    zi: `loose:扫#2f6fb0*26`,
  },
  {
    Sao_Stand: broom(1.4, { y: [0, 8, 0], angle: [0, 4, 0] }),
    Sao: broom(1, { angle: [0, -40, -40, 16], x: [0, 30, 30, -70], y: [0, 40, 40, 0] }, false),
    Sao2: broom(0.6, sweeps),
  },
);

// ---- the gate and its guards

const opens = (way: number): Moves => ({ x: [0, way * 58], scaleX: [1, 0.16] });
/**
 * An opening leaf shrinks to 0.16 of 140, about 22, while its middle goes from -70 to -128. Its
 * outer edge thus stays near -140, as if it hung on a hinge there.
 */
const gate = ensemble(
  {
    left: { picture: 'code-gate-left', at: [-70, 0], width: 140 },
    right: { picture: 'code-gate-right', at: [70, 0], width: 140 },
  },
  {
    Men_Stand: { seconds: 1, parts: {} },
    Men_Kai: { seconds: 0.6, parts: { left: opens(-1), right: opens(1) } },
  },
);

/**
 * Both guards use this one figure. Bin_Stand_Left is the mirrored stand of the right one, so that
 * they face each other's way.
 */
const guard = person('soldier', {
  Bin_Stand: idle(),
  Bin_Stand_Left: left(idle()),
  Bin_Shake: refuse(1),
  Bin_Tiao: hop(0.4),
  Bin_Ti: left(kick(0.5)),
  Bin_Ti2: laugh(),
  Bin_Hao: cheer(),
});

/**
 * The gate's node at (110, 37) is the middle of the arch in the backdrop, where y counts
 * downwards. Nodes with nothing but a place, such as moveNode1 or bing_left_target, are goals for
 * moves, and 'notice' is a field over the painted notice. The 1 in the box of maNode is the key of
 * the drop rule in dragAFanTi that starts the sweeping. What belongs to the rider hangs under
 * afantiNode and travels with him.
 */
export const scene = prefab(
  'Level_119',
  use(level119, { md }),
  size(750, 1334),
  node('backdrop', backdrop('code-gate')),
  node(
    'menNode',
    at(110, 37),
    figure(gate, 'Men_Stand', 256),
    size(250, 340),
    button(click(level119, 'clickMenEvent')),
  ),
  node('notice', at(-205, 228), size(200, 250)),
  node('bing_left_target', at(-12, -180)),
  node('bing_right_target', at(212, -180)),
  node(
    'bing_left',
    at(-88, -165),
    shadow(120),
    speaks('boy'),
    figure(guard, 'Bin_Stand', 290),
    button(click(level119, 'clickGuard')),
  ),
  node(
    'bing_right',
    at(298, -165),
    shadow(120),
    speaks('man'),
    figure(guard, 'Bin_Stand_Left', 290),
    button(click(level119, 'clickGuard')),
  ),
  node('moveNode3', at(-130, -445)),
  node('moveNode2', at(-20, -425)),
  node('moveNode1', at(90, -405)),
  node('moveNode5', at(110, -230)),
  node('moveNode4', at(110, -130)),
  node(
    'afantiNode',
    layer(1),
    at(-192, -490),
    shadow(310, 0, 6),
    node('figure', at(x, y), figure(rider, 'AfanTi_Stand', width)),
    node('mouth', at(17, 410), size(110, 120), speaks('grandpa')),
    node('muzzle', at(205, 180), size(90, 70), speaks('tiny')),
    node(
      'maNode',
      at(20, 100),
      size(300, 190),
      box(1, 320, 230, 20, 30),
      button(click(level119, 'clickHorse')),
    ),
    node('ti_3', strokes('提', `4-6${robe}`, width, x, y), thumb(100), dragAFanTi),
    node('ti_2', strokes('提', `0-2${robe}`, width, x, y), thumb(100), dragAFanTi),
    node('dust', hidden, layer(1), at(20, 90), figure(effect('dust'), 'animation', 380)),
    node(
      'sao',
      hidden,
      layer(2),
      at(400, 60),
      figure(sao, 'Sao_Stand', 170),
      box(0, 90, 90),
      dragAFanTi,
    ),
  ),
  guangGuang,
);
