/*
 * Builds the stage as one prefab: four 儒 around 亮, the emperor above them, and hidden nodes for
 * what appears later. 亮 is an ensemble of separately moving parts, and small functions build his
 * clips from a flag that says whether the hat is off, so most poses exist in two forms under two
 * names. Two more ensembles, the tongue and a second 亮 with a red mouth, wait hidden at his place.
 * Taps on the emperor and the 儒 go to methods of level108, while pulls at 亮 go through dragLiang.
 */
import { speaks } from '../../../kit/captions';
import { ensemble } from '../../../kit/ensemble';
import { effect, figure, letter, person } from '../../../kit/figures';
import { clap, faint, hop, idle, left, nod, spit, startle } from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { at, hidden, layer, node, opacity, prefab, size, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragLiang } from './dragLiang';
import { level108 } from './level108';

/** 亮 is bright. */
const [bright, red] = ['#ffc52e', '#f0506a'];
/**
 * Both 亮 figures and the tongue are drawn at size whole and placed from height, so they fit over
 * each other. Character units become stage units by whole / 256: the lip at 52 lies about 67 above
 * height, which puts the tongue at -215 + 67 - 30, about -178.
 */
const [whole, height] = [330, -215];
/** Where its mouth is, in units of the character. */
const mouth = 33;
/** Its upper edge. */
const lip = 52;

type Parts = Clip['parts'];
/**
 * An empty mood adds no dash: looks('') gives 'liang-eyes', looks('hurt') gives 'liang-eyes-hurt'.
 */
const looks = (mood: string): Moves => ({ picture: [`liang-eyes${mood && `-${mood}`}`] });
/** The hat as it sits, or lifted. */
const hat = (isOff: boolean): Parts => (isOff ? { top: { x: [46], y: [58], angle: [-24] } } : {});
/**
 * Hands the same moves to each part so that he sways as one body. The lifted pose is spread last
 * into top, so with the hat off its x, y and angle stay at 46, 58 and -24 whatever the body does,
 * while colour and scaleY still reach it.
 */
const swayed = (isOff: boolean, moves: Moves, mood = ''): Parts => ({
  top: { ...moves, ...hat(isOff).top },
  kou: moves,
  rest: moves,
  eyes: { ...moves, ...looks(mood) },
  fan: moves,
});
const waits = (isOff: boolean): Clip => ({
  seconds: 2.6,
  loop: true,
  parts: {
    ...hat(isOff),
    eyes: looks(''),
    fan: { angle: [0, 12, 0, 12, 0] },
  },
});
/**
 * The later kou entry replaces the one from swayed as a whole: the mouth opens and closes in place
 * and takes no part in the sideways sway.
 */
const talks = (isOff: boolean): Clip => ({
  seconds: 1.3,
  parts: {
    ...swayed(isOff, { x: [0, -4, 4, -4, 4, 0] }),
    kou: { scaleY: [1, 0.7, 1.1, 0.7, 1.1, 1] },
  },
});
/** Splashed from one side. */
const splashed = (isOff: boolean, from: number): Clip => ({
  seconds: 1,
  parts: swayed(
    isOff,
    {
      x: [0, from * 16, from * 10, 0],
      angle: [0, -from * 6, -from * 3, 0],
      colour: ['#ffffff', '#c4e4ff', '#c4e4ff', '#ffffff'],
    },
    'hurt',
  ),
});
/**
 * Unlike splashed, this ends on the blue tint and not on white. drowns holds the same tint, so the
 * colour does not jump when one follows the other.
 */
const soaked = (isOff: boolean): Clip => ({
  seconds: 1,
  parts: swayed(isOff, { x: [0, -7, 7, -7, 7, 0], colour: ['#ffffff', '#b4dcff'] }, 'hurt'),
});
/**
 * He bobs up by 18, then sinks to -74 while flattened to about a third. With the hat off, top
 * keeps its y of 58 and does not sink along.
 */
const drowns = (isOff: boolean): Clip => ({
  seconds: 1.2,
  parts: swayed(
    isOff,
    { y: [0, 18, [-74, 'faster']], scaleY: [1, 1.06, 0.34], colour: ['#b4dcff'] },
    'dizzy',
  ),
});

/**
 * The strokes of 亮 count from 0: 0-1 are the hat 亠, 2-4 the mouth 口, 5-8 what is below. The keys
 * are the part names that the clips move, so renaming one means renaming it in the clips too. The
 * casts keep each place a pair, where TypeScript would infer a plain number[].
 */
const liangParts = {
  rest: `part:亮/5-8${bright}*30`,
  kou: `part:亮/2-4${bright}*24`,
  top: `part:亮/0-1${bright}*30`,
  eyes: { picture: 'liang-eyes', at: [0, mouth] as [number, number], width: 190 },
  fan: { picture: 'feather-fan', at: [112, -58] as [number, number], width: 120, foot: 0.2 },
};
/** From whose side he is splashed, with his hat and without. */
const reactions: Record<string, Clip> = {
  Liang_Shi1_3: splashed(false, 1),
  Liang_Shi1_2: splashed(false, -1),
  Liang_Shi1_4: splashed(false, 1),
  Liang_Shi1_5: splashed(false, -1),
  TuoMao1_2: splashed(true, 1),
  TuoMao1_1: splashed(true, -1),
  TuoMao_3: splashed(true, 1),
  TuoMao1_3: splashed(true, 1),
  TuoMao1_4: splashed(true, -1),
};
/**
 * Liang_MaoZi throws the hat up to 110 and lets it settle at x 46, y 58, angle -24. That is the
 * pose hat(true) holds, so the two must change together or the hat jumps when the next clip
 * starts.
 */
const liang = ensemble(liangParts, {
  Liang_Stand1: waits(false),
  Liang_Stand7: waits(true),
  Liang_Talk: talks(false),
  Liang_Talk2: talks(true),
  Liang_MaoZi: {
    seconds: 1,
    parts: {
      ...hat(true),
      top: {
        y: [0, [110, 'slower'], 58],
        x: [0, 20, 46],
        angle: [0, 20, -24],
      },
      eyes: looks('glad'),
    },
  },
  Liang_Shi1: soaked(false),
  Liang_Stand6: soaked(true),
  Liang_Die2: drowns(false),
  Liang_Die3: drowns(true),
  ...reactions,
});

/** What sticks out of 口 makes it 舌. */
const tongue = ensemble(
  { qian: { picture: `part:舌/0-2${red}*40`, width: 150, foot: 0.04 } },
  {
    She_Jian: { seconds: 1, parts: { qian: { scaleY: [0.3], scaleX: [0.4] } } },
    Liang_BianShe: {
      seconds: 1,
      parts: { qian: { scaleY: [0.3, 1.3, 1], scaleX: [0.4, 0.9, 1] } },
    },
    She_Talk: {
      seconds: 0.5,
      loop: true,
      parts: { qian: { angle: [0, 9, -9, 0], bend: [0, 12, -12, 0], scaleY: [1, 1.12, 0.94, 1] } },
    },
    She_Stand: { seconds: 1, parts: {} },
  },
);
/**
 * Taken out by name so that the second figure shares these four parts and brings only its own
 * mouth.
 */
const { rest, top, eyes, fan } = liangParts;
/**
 * The same 亮 with 口 in the red of the tongue. Its one clip holds the hat at y -226, far below
 * where it otherwise sits.
 */
const speaker = ensemble(
  { rest, kou: `part:亮/2-4${red}*24`, top, eyes, fan },
  {
    She_Xiao: {
      seconds: 1,
      loop: true,
      parts: {
        kou: { scaleY: [1, 0.84, 1.08, 0.84, 1] },
        top: { x: [0], y: [-226], angle: [6] },
        eyes: looks('glad'),
        fan: { angle: [0, 24, 0, 24, 0] },
      },
    },
  },
);

/** Upper left, upper right, lower left, lower right. */
const scholars: [x: number, y: number, voice: 'grandpa' | 'boy' | 'tiny' | 'demon'][] = [
  [-262, -20, 'grandpa'],
  [262, -20, 'boy'],
  [-262, -390, 'tiny'],
  [262, -390, 'demon'],
];
/**
 * The order follows scholars: index 0 is node ru_1 and calls ru_1_BtnEvent. The const assertion
 * keeps the names as literal types instead of plain strings.
 */
const clicks = ['ru_1_BtnEvent', 'ru_2_BtnEvent', 'ru_3_BtnEvent', 'ru_4_BtnEvent'] as const;
/**
 * Leaves a clip unturned. The 儒 on the right, at odd indexes, get left for their standing clips
 * and this for their falls; those on the left get it the other way round.
 */
const same = (clip: Clip): Clip => clip;
/** They look at him, and fall towards him. */
const ru = (turned: (clip: Clip) => Clip, falls: (clip: Clip) => Clip) =>
  letter('儒', {
    Ru_Stand: turned(idle()),
    Ru_Tiao: turned(hop(0.4)),
    Ru_Talk: turned(spit(1.1, 'droplet')),
    Ru_Pa: turned(startle()),
    Ru_Die1: falls(faint()),
    Ru_Die2: falls(faint(1)),
  });

/**
 * Layers rise from the upper two 儒 at 0 over 亮 at 1 and the lower two at 2 to the tongue at 3 and
 * the flood at 4. liang and liang_2 share layer, place, shadow and size, so one can take the
 * other's place without a jump.
 */
export const scene = prefab(
  'Level_108',
  use(level108, { md }),
  size(750, 1334),
  node('backdrop', backdrop('throne-room')),
  node(
    'quan',
    at(0, 98),
    speaks('hero'),
    figure(
      person('emperor', { Quan_Stand: idle(), Quan_En: nod(0.5), Quan_Le: clap() }),
      'Quan_Stand',
      230,
    ),
    button(click(level108, 'clickQuanEvent')),
  ),
  ...scholars.map(([x, y, voice], i) =>
    node(
      `ru_${i + 1}`,
      at(x, y),
      layer(i < 2 ? 0 : 2),
      speaks(voice),
      shadow(130, 0, -80),
      figure(i % 2 ? ru(left, same) : ru(same, left), 'Ru_Stand', 190),
      button(click(level108, clicks[i])),
    ),
  ),
  node('shine', at(0, height), opacity(130), picture('ef-glow', 560)),
  node('YinBoTeXiao', hidden, at(0, -20), opacity(130), figure(effect('ring'), 'animation', 640)),
  node(
    'liang',
    layer(1),
    at(0, height),
    speaks('man'),
    size(240, 330),
    shadow(260, 0, -150),
    figure(liang, 'Liang_Stand1', whole),
    box(0, 260, 300),
    dragLiang,
  ),
  node(
    'liang_2',
    hidden,
    layer(1),
    at(0, height),
    shadow(260, 0, -150),
    figure(speaker, 'She_Xiao', whole),
  ),
  node(
    'liang_1',
    hidden,
    layer(3),
    at(0, height + (lip * whole) / 256 - 30),
    speaks('man'),
    size(200, 200),
    node('she', figure(tongue, 'She_Jian', whole)),
  ),
  node('flood', hidden, layer(4), at(0, -370), figure(effect('splash'), 'animation', 460)),
  guangGuang,
);
