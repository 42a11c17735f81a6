/*
 * Builds the node tree of a night sky with two people, a written 鹊 that comes apart, helper birds
 * and fireworks. Clips are made first, then bound by name to figures, and the prefab at the end
 * puts the figures in place with the clip they start in. Taps reach level21 through method names
 * given to `click`, while the ladder and the bird's handle carry dragQueQiao. The pieces of 鹊
 * share one position, width and colour, so they read as one character until something moves.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { actor, figure, person } from '../../../kit/figures';
import {
  adore,
  cheer,
  feeling,
  hop,
  idle,
  left,
  motion,
  shout,
  walk,
  wave,
} from '../../../kit/motions';
import { strokes, strokesInSquare } from '../../../kit/pieces';
import { group, type SizedFigure } from '../../../kit/puppet';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip } from '../../../stage/clip';
import { Mask } from '../../../stage/looks';
import { anchor, at, hidden, layer, node, prefab, size, thumb, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragQueQiao } from './dragQueQiao';
import { level21 } from './level21';

/** Where 鹊 hangs in the sky, and how wide it is. */
const [x, y, width] = [-141, 300, 300];
/**
 * Glued straight onto a stroke range, as in `0-3#ffd76a*14`. Strokes 0-3, 4-7 and 8-12 are three
 * separate pieces, and a different value in one of them would show the seams.
 */
const gold = '#ffd76a*14';

/** People who climb and fall turn about their middle. */
const centred = (who: SizedFigure): SizedFigure => ({
  ...who,
  stands: false,
  // Wraps the original `make` and keeps its result, so clips work as before; only the origin
  // moves.
  make(node, tall = who.size) {
    // The extra group takes the shift, which leaves the node's own position free for the level to
    // move.
    const ground = group(node, 'ground');
    // Half the height down puts the middle on the node's origin: for a height of 330 the feet are
    // at -165.
    ground.y = -tall / 2;
    return who.make(ground, tall);
  },
});

/**
 * Returns a looping copy, so the clip handed in keeps its own setting.
 */
const again = (clip: Clip): Clip => ({ ...clip, loop: true });
/**
 * Ends where it began, so the loop has no jump. Called with (130, 70) and (70, 130), it has one
 * hand up whenever the other is down.
 */
const hands = (from: number, to: number) => ({ y: [from, to, from], x: [-4] });

/** Rung by rung, seen from the front. */
const rungs = again(
  motion(0.6, {
    all: { y: [0, 8, 0, 8, 0], angle: [-2, 2, -2] },
    face: { picture: ['chew'] },
    handL: hands(130, 70),
    handR: hands(70, 130),
    footL: { y: [4, 34, 4] },
    footR: { y: [34, 4, 34] },
  }),
);

/**
 * Body and wing get the same rise, or the wing would come off the back. The wing's scaleY passes
 * through zero to -0.9, which folds it over to point down. The ink is held at opacity 0, so the
 * written 鸟 does not show through a flying bird.
 */
const flap = (seconds: number, rise: number): Clip => ({
  seconds,
  loop: true,
  parts: {
    body: { y: [0, rise, 0] },
    wing: { y: [0, rise, 0], scaleY: [1, -0.9, 1] },
    ink: { opacity: [0] },
  },
});

/** 鸟 as it is written, until it flies. The bird lies a little below its place: people stand on it. */
const magpie = ensemble(
  {
    ink: { picture: `part:鹊/8-12${gold}`, at: [-30, -16] },
    body: { picture: 'magpie-body', at: [0, -42], width: 122, hidden: true },
    wing: { picture: 'magpie-wing', at: [-8, -30], width: 56, foot: 0.1, hidden: true },
  },
  {
    Niao_Stand: { seconds: 1, parts: {} },
    Que_NiaoJiao: {
      seconds: 0.8,
      parts: { ink: { angle: [0, -9, 7, -5, 0], y: [-16, -4, -16, -8, -16].map((at) => at + 16) } },
    },
    Niao_Bian: {
      seconds: 0.4,
      parts: {
        ink: { scaleX: [1, 1.2, 0], scaleY: [1, 1.2, 0] },
        body: { scaleX: [0, 0, 1], scaleY: [0, 0, 1] },
        wing: { scaleX: [0, 0, 1], scaleY: [0, 0, 1] },
      },
    },
    Niao_Fly: flap(0.25, 12),
    Niao_FuDong: flap(0.7, 5),
  },
);

/**
 * The four times pair with four values in each list, so a change to one needs the others too. A
 * `from` of 0.52 gives 0, 0.52, 0.77 and 0.97; one of 0 makes the first two times fall together,
 * and the star opens at once.
 */
const burst = (from: number, colour: string) => ({
  times: [0, from, from + 0.25, from + 0.45],
  scaleX: [0, 0, 1, 1.25],
  scaleY: [0, 0, 1, 1.25],
  opacity: [0, 1, 1, 0],
  colour: [colour],
});
/**
 * Starts of 0, 0.2, 0.38 and 0.52 within one shared loop let the stars open one after another.
 */
const fireworks = ensemble(
  {
    a: { picture: 'star-burst', at: [-96, 20], width: 110, hidden: true },
    b: { picture: 'star-burst', at: [70, 50], width: 130, hidden: true },
    c: { picture: 'star-burst', at: [-10, -30], width: 90, hidden: true },
    d: { picture: 'star-burst', at: [104, -60], width: 80, hidden: true },
  },
  {
    YanHua: {
      seconds: 1.6,
      loop: true,
      parts: {
        a: burst(0, '#ff8fb8'),
        b: burst(0.2, '#ffe27a'),
        c: burst(0.38, '#8ff0ff'),
        d: burst(0.52, '#b9ff9a'),
      },
    },
  },
);

/**
 * The climbing, hopping and falling clips loop, so they last as long as the movement they go with.
 * The two walks differ only in direction: Zou is turned by `left`, Qian is not.
 */
const herdsman = person('peasant', {
  NiuLang_Stand: idle(),
  NiuLang_DianJi: wave(1.2),
  NiuLang_Zou: left(walk()),
  NiuLang_Qian: walk(),
  NiuLang_Shang: rungs,
  NiuLang_Tiao: again(hop(0.8)),
  NiuLang_Ai: adore(),
  NiuLang_Diao: again(feeling('wow', cheer(0.4))),
});
/**
 * Each clip here goes through `left`; one added without it would turn her round when it starts.
 */
const weaver = person('fairy', {
  ZhiNv_DaiJi: left(idle()),
  ZhiNv_DianJi: left(shout(0.9)),
  ZhiNv_Tiao: left(again(hop(0.8))),
  ZhiNv_Ai: left(adore()),
});

/**
 * These wait outside the scene: half of 750 is 375, and a bird 256 wide at x -570 reaches only to
 * -442. They start in Niao_Fly, where the ink is invisible, so they are birds from the beginning.
 */
const friend = (name: string, x: number, y: number) =>
  node(name, layer(1), at(x, y), figure(magpie, 'Niao_Fly', 256));

/**
 * TiNode is a mask hung by its upper edge, 96 by 40, and the ladder inside it shows only as far as
 * that window reaches. Ri comes after it and is drawn over it. Niao sits 36 right of 鹊 and 18
 * above, which nearly cancels the offset of its ink, (-30, -16), and so puts the strokes back into
 * the character.
 */
export const scene = prefab(
  'Level_21',
  use(level21, { md }),
  size(750, 1334),
  node('backdrop', backdrop('seventh-night')),
  node('Zhi', at(268, 36), picture('woven-name', 180), box(1, 190, 460, 0, 120)),
  node('cloud', at(268, 166), picture('weaver-cloud', 280)),
  node(
    'ZhiNv',
    layer(2),
    at(268, 296),
    speaks('woman'),
    figure(centred(weaver), 'ZhiNv_DaiJi', 225),
    button(click(level21, 'clickZhiNv')),
  ),
  node(
    'Que',
    at(x, y),
    strokesInSquare('鹊', `0-3${gold}`, width),
    node('xi', at(-58, 50), size(150, 140), button(click(level21, 'clickXi'))),
  ),
  node(
    'TiNode',
    at(-198, 246),
    anchor(0.5, 1),
    size(96, 40),
    thumb(130),
    use(Mask),
    dragQueQiao,
    node('TiZi', at(0, -297), picture('sun-ladder', 80)),
  ),
  node('Ri', strokes('鹊', `4-7${gold}`, width, x, y)),
  node(
    'LaoNiu',
    at(225, -470),
    shadow(190),
    figure(actor('ox', { Stand: left(idle()) }), 'Stand', 240),
  ),
  node(
    'NiuLang',
    layer(3),
    at(-10, -300),
    speaks('man'),
    figure(centred(herdsman), 'NiuLang_Stand', 330),
    button(click(level21, 'clickNiuLang')),
  ),
  friend('Niao1', -570, 60),
  friend('Niao2', -580, 420),
  friend('Niao3', 570, -60),
  friend('Niao4', 580, 420),
  node(
    'Niao',
    layer(1),
    at(x + 36, y + 18),
    size(130, 190),
    speaks('tiny'),
    figure(magpie, 'Niao_Stand', width),
    node('niaoMove', size(130, 240), box(0, 60, 60), dragQueQiao),
  ),
  node('ef_YanHua', hidden, at(20, -60), figure(fireworks, 'YanHua', 680)),
  guangGuang,
);
