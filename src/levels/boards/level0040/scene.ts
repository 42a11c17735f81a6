/*
 * Describes the whole level as data. Traced outlines become shadows and hiders, these are put
 * together into four waves, and the waves go as prefabs into the root, where levelHideSeekBase
 * instantiates them one after another. Node names matter beyond this place: ref(), child() and the
 * scripts in play.ts find their nodes by them.
 */
import { speaks } from '../../../kit/captions';
import { actor, figure, person } from '../../../kit/figures';
import {
  bark,
  coloured,
  cry,
  feeling,
  idle,
  laugh,
  motion,
  refuse,
  showing,
  stamp,
  walk,
  wobble,
} from '../../../kit/motions';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import { button, click } from '../../../stage/button';
import type { Clip, Moves } from '../../../stage/clip';
import { PolygonCollider } from '../../../stage/contacts';
import { Label, Mask, Pen } from '../../../stage/looks';
import type { ComponentClass } from '../../../stage/node';
import {
  anchor,
  at,
  hidden,
  layer,
  type NodeData,
  node,
  prefab,
  ref,
  size,
  type Trait,
  thumb,
  use,
} from '../../../stage/scene';
import { area, picture, plate, polygon, text } from '../../../stage/words';
import type { HideSeekWaveBase } from './HideSeekWaveBase';
import { hidePersonBase } from './hidePersonBase';
import { level40Wave1, level40Wave2, level40Wave4, wave2Hideperson0 } from './level40Waves';
import { level0040, levelHideSeekBase } from './levelHideSeekBase';
import { outlines } from './outlines';
import { heroes, heroHeight, poses } from './poses';
import { voices } from './sounds';
import { type Spot, starts, type WaveData, waves } from './waves';

/**
 * Takes a flat list two by two: [1, 2, 3, 4] gives [[1, 2], [3, 4]]. With side -1 the shape is
 * mirrored: [[-1, 2], [-3, 4]].
 */
const pairs = (numbers: number[], side = 1): [number, number][] =>
  Array.from({ length: numbers.length / 2 }, (_, i) => [side * numbers[2 * i], numbers[2 * i + 1]]);

// ---- the shadows

const painted =
  (points: [number, number][], fillColour: string): Trait =>
  (made) => {
    const pen = made.add(Pen, { fillColour, strokeColour: '#ff6b5b', lineWidth: 6 });
    // Filled first, so that the fill does not cover the inner half of the stroke.
    for (const draw of ['fill', 'stroke'] as const) {
      pen.moveTo(...points[0]);
      // The first two points come again at the end: A, B, C is drawn as A-B-C-A-B, which closes
      // the outline and joins the corner at A like the others.
      for (const [x, y] of [...points.slice(1), ...points.slice(0, 2)]) pen.lineTo(x, y);
      pen[draw]();
    }
  };

/**
 * An undefined fill takes the default; wave() relies on this for the spots other than seek5.
 */
const spot = ({ name, pose, x, y, mirrored }: Spot, fill = '#352f6b'): NodeData => {
  // The same points make the polygon and the paint, so the shape that is tested is the shape that
  // is seen.
  const points = pairs(outlines[pose].shadow, mirrored ? -1 : 1);
  return node(name, at(x, y), polygon(0, ...points), painted(points, fill));
};

// ---- the heroes

/** The same pose, restless. */
const moved = ({ parts }: Clip, mood: string, seconds: number, way: Moves): Clip => ({
  seconds,
  parts: { ...parts, face: { picture: [mood] }, all: { ...parts.all, ...way } },
});

const eye = (x: number) =>
  node(
    'eye0',
    at(x, 0),
    area(34, 34, '#ffffff', 17),
    node('eyepoint', area(15, 15, '#2a2540', 7.5)),
  );

/** A hero in one pose. What follows a change is added when all forms are there. */
function hider(index: number, form: number, pose: string, ...more: (Trait | NodeData)[]): NodeData {
  // The four looks share one pose, so hands and feet stay where the outline has them. moved() also
  // keeps what the pose sets under all: 2b, with scaleX 1.26 and scaleY 0.58, stays flat while it
  // trembles.
  const clip = poses[pose];
  const clips = {
    stand: clip,
    dark: coloured('#4a4388', clip),
    scared: moved(clip, 'wow', 0.16, { x: [-3, 3, -3] }),
    glad: moved(clip, 'laugh', 0.5, { y: [0, 16, 0] }),
  };
  // Anchored at the feet, because the outlines are measured from there. The form in the name
  // counts from 1, as play.ts expects.
  return prefab(
    `person${index}_${form}`,
    size(160, heroHeight),
    anchor(0.5, 0),
    speaks(voices[index]),
    shadow(150),
    polygon(0, ...pairs(outlines[pose].body)),
    figure(person(heroes[index], clips), 'stand', heroHeight),
    node('eye', hidden, layer(9), eye(-20), eye(20)),
    ...more,
  );
}

/**
 * One description, shared by the forms that can be tapped; play.ts finds it as person0_1/click.
 */
const tapSpot = node(
  'click',
  thumb(),
  layer(8),
  at(58, 34),
  picture('counterclockwise-arrows-button', 46),
);

/**
 * Works in two passes, since a form can point to the next one only when that exists. The result is
 * a ring, so code that follows nextPrefab needs its own stop.
 */
function forms(
  index: number,
  names: string[],
  type: ComponentClass<hidePersonBase>,
  taps: boolean,
) {
  const all = names.map((pose, i) => hider(index, i + 1, pose, ...(taps ? [tapSpot] : [])));
  for (const [i, one] of all.entries()) {
    // Three poses lead 1 to 2, 2 to 3 and 3 back to 1; a single pose has no next one.
    const nextPrefab = all.length > 1 ? all[(i + 1) % all.length] : null;
    const own = { isBreath: true, changIndex: i + 1, isCanChange: taps, nextPrefab };
    // Changes the description itself, not a copy, so the links made through nextPrefab see the
    // component as well.
    one.words.push(use(type, own));
  }
  // The wave holds just the first form; the others are reached through nextPrefab.
  return all[0];
}

/** Guan Yu turns to stone from the feet up. */
const grey = node(
  'hui',
  hidden,
  layer(3),
  size(300, 0),
  anchor(0.5, 0),
  use(Mask),
  node(
    'stone',
    figure(person('guanYu', { stand: showing('stone', poses['1a']) }), 'stand', heroHeight),
  ),
);

// ---- the seeker

/** Everything is looked at through the glass. */
const spying = (clip: Clip): Clip => ({
  ...clip,
  parts: {
    ...clip.parts,
    handR: { x: [-24], y: [66], angle: [20] },
    held: { picture: ['spyglass'], x: [-2], y: [44], scaleX: [1.7], scaleY: [1.7] },
  },
});
/** Lowers the glass: even without it there is something odd. */
const puzzled = feeling(
  'wow',
  motion(1, {
    handR: { x: [-42], y: [72] },
    handL: { x: [34], y: [26] },
    head: { angle: [0, 8, 8] },
    mark: { picture: ['question-mark'], scaleX: [0.4, 1.3, 1.1], scaleY: [0.4, 1.3, 1.1] },
  }),
);

/**
 * Waits at x -700, well left of the wave, whose 750 reach from -375 to 375 about the middle. The
 * clip names are what seekerDoes() and seekerComes() are given, as in level40Wave4.
 */
const seeker = node(
  'findPerson',
  hidden,
  at(-700, -232),
  shadow(170),
  speaks('man'),
  figure(
    person('official', {
      find: spying(laugh(0.4)),
      walk: spying(feeling('sly', walk(0.6))),
      puzzled,
    }),
    'walk',
    300,
  ),
);

// ---- the waves

type WaveType = ComponentClass<HideSeekWaveBase>;

function wave(name: string, type: Trait, data: WaveData, ...more: NodeData[]): NodeData {
  // One hero with a single pose is enough to take the sign from everybody: lists of 2, 2 and 2
  // poses can be tapped, lists of 1, 1 and 2 cannot.
  const taps = data.forms.every((names) => names.length > 1);
  const people = data.forms.map((names, i) => {
    // Hero 0 of wave2 needs the class whose letGo() starts the press; it casts its wave to
    // level40Wave2, so it must not be used in another wave.
    const isSpecial = name === 'wave2' && i === 0;
    const hiding = forms(i, names, isSpecial ? wave2Hideperson0 : hidePersonBase, taps);
    const isStatue = name === 'wave4' && i === 1;
    return {
      ...hiding,
      words: [...hiding.words, at(starts[i].x, starts[i].y), ...(isStatue ? [grey] : [])],
    };
  });
  // The extra nodes are direct children of the wave, which is why ref('attack') needs no longer
  // path, while a shadow is found below hideSeekNode.
  return prefab(
    name,
    type,
    size(750, 1334),
    node('countdown', at(0, 386), picture('clock-moon')),
    node('lab_countDown', at(0, 388), text('', 64)),
    ...more,
    node(
      'hideSeekNode',
      size(750, 1040),
      ...data.spots.map((one) => spot(one, one.name === 'seek5' ? '#fff0c2' : undefined)),
    ),
    node('hideSeekPresonGroup', ...people),
    seeker,
  );
}

/**
 * The part of the component's data that the waves have in common; the path must match the label's
 * name in wave().
 */
const counting = (name: string) => ({
  countDownTime: waves[name].seconds,
  lab_countDown: ref('lab_countDown', Label),
});
/**
 * For waves without rules of their own. The cast lets use() take the data by the type of the base.
 */
const plain = (name: string) =>
  wave(name, use(level40Wave1 as WaveType, counting(name)), waves[name]);

/**
 * The cloud starts hidden; showAttack() switches it on and off and puts it in its place.
 */
const wave2 = wave(
  'wave2',
  use(level40Wave2, { ...counting('wave2'), attack: ref('attack') }),
  waves.wave2,
  node(
    'attack',
    hidden,
    layer(5),
    figure(actor('brawl', { animation: wobble(0.3) }), 'animation', 330),
  ),
);

/**
 * The ref needs a spot named seek5 in the data of wave4. The same name gives that spot its light
 * fill in wave().
 */
const wave4 = wave(
  'wave4',
  use(level40Wave4, {
    ...counting('wave4'),
    seekOrloNode: ref('hideSeekNode/seek5', PolygonCollider),
  }),
  waves.wave4,
  node(
    'pedestal',
    at(84, -36),
    picture('statue-base'),
    node('sign', at(0, -4), text('神像送修', 30, { ink: '#4a3f6b' })),
  ),
);

// ---- the level

const caught = [stamp(0.7), refuse(1), cry(1.1)].map((clip, i) =>
  prefab(
    `caught${i}`,
    speaks(voices[i]),
    shadow(150),
    figure(person(heroes[i], { caught: clip }), 'caught', heroHeight),
  ),
);

const paint = { light: '#fffdf4', dark: '#ffe9c2', rim: '#c98a3c', edge: '#ffffff' };

/**
 * hideSeekNum has to equal the length of hideSeekPrefabList, as it decides when the level is won,
 * and hours in levelHideSeekBase.ts needs a colour for each wave. Bg and btn_kuaijin are looked up
 * by name from the code. lab_wave starts empty and is filled by showHideSeek().
 */
export const scene = prefab(
  'Level_40',
  use(level0040, {
    md,
    result_imgList: caught,
    hideSeekNum: 4,
    hideSeekPrefabList: [plain('wave1'), wave2, plain('wave3'), wave4],
    hideSeekGroup: ref('hideGroup'),
    lab_wave: ref('lab_wave', Label),
  }),
  size(750, 1334),
  node('Bg', backdrop('moon-wall')),
  node(
    'cat',
    at(-146, 304),
    speaks('cat'),
    figure(actor('cat', { sits: idle(), meows: bark(0.8) }), 'sits', 92),
    button(click(level0040, 'clickCat')),
  ),
  node('wavePlate', at(-282, 396), plate(130, 70, paint, { radius: 35, depth: 6 })),
  node('lab_wave', at(-282, 400), text('', 42)),
  node(
    'btn_kuaijin',
    at(276, 396),
    plate(150, 76, paint, { radius: 38, depth: 8 }),
    button(click(levelHideSeekBase, 'onClickKuaijin')),
    node('words', at(0, 4), text('快进', 40)),
  ),
  node('hideGroup', size(750, 1334)),
  guangGuang,
);
