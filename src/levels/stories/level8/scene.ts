/*
 * Builds the node tree of the level: the unfinished pennant, two doctors, their stitches, the
 * patient and the needle. The stitches lie in stacks beside the doctors in the tree, not inside
 * them, and so stay where they are when a doctor slides away. That is how strokes are left behind
 * for level8 to count and to move onto the pennant.
 */
import { speaks } from '../../../kit/captions';
import { actor, effect, figure, letter, person } from '../../../kit/figures';
import { living } from '../../../kit/living';
import { cheer, faint, feeling, idle, left, motion, ouch, talk } from '../../../kit/motions';
import { strokesInSquare } from '../../../kit/pieces';
import { backdrop, guangGuang, md, shadow } from '../../../kit/scenery';
import type { Voice } from '../../../kit/sounds';
import { button, click } from '../../../stage/button';
import { anchor, at, hidden, layer, node, opacity, prefab, size, use } from '../../../stage/scene';
import { box, picture } from '../../../stage/words';
import { dragZhen } from './dragZhen';
import { level8, upper } from './level8';

const word = 92;
/**
 * The words of the pennant are 96 apart, so its two rows lie 48 above and below the middle.
 * Across, the slot at 414 in the drawing less half its width, 270, gives the 144 used below.
 */
const [flag, row] = [338, 48];

/**
 * The name must be a key of sides in level8. The start at upper matters, since addZhen compares y
 * with it exactly and takes any other height for the lower place.
 */
const doctor = (name: string, x: number, colour: string, voice: Voice) => {
  // Da and Fu are clip names here, and both doctors have both: Da is the rest that is looped, Fu
  // the start when the needle goes in.
  const clips = { Da: idle(), Fu: ouch(0.8), cheer: cheer(), faint: faint() };
  return node(
    name,
    at(x, upper),
    speaks(voice),
    figure(letter('人', clips, { strokes: { ...living.人, colour } }), 'Da', 275),
    box(0, 170, 230),
    dragZhen,
  );
};

/** The first stitch of each stack lies where the character has its own stroke. */
const stacks = (name: string, x: number, first: number) =>
  node(name, layer(1), at(x, first), node('up', at(0, upper)), node('down', at(0, upper - 300)));

/**
 * A stack's lower place is 300 below its upper one, the same distance as between upper and lower
 * in level8. The missing strokes chun and ren are separate nodes because sew aims at their
 * positions; san and er lie on the same spots in a light colour and fade in with finalNode. The
 * needle is anchored at its lower end, so the position that stab gives it is that of its tip.
 */
export const scene = prefab(
  'Level_8',
  use(level8, { md, zhenPref: prefab('stitch', picture('stitch', 220)) }),
  size(750, 1334),
  node('backdrop', backdrop('medicine-shop')),
  node(
    'flag',
    at(0, flag),
    picture('pennant', 540),
    node('chun', at(144, row), strokesInSquare('春', '0-2#8a1518', word)),
    node('ren', at(48, -row), strokesInSquare('仁', '2-3#8a1518', word)),
    node('ri', at(144, row), strokesInSquare('春', '3-8#ffd76a', word)),
    node('dan', at(48, -row), strokesInSquare('仁', '0-1#ffd76a', word)),
  ),
  node(
    'finalNode',
    hidden,
    opacity(0),
    at(0, flag),
    node('san', at(144, row), strokesInSquare('春', '0-2#fff3b0*20', word)),
    node('er', at(48, -row), strokesInSquare('仁', '2-3#fff3b0*20', word)),
    node('sparks', at(100, 0), figure(effect('glitter'), 'animation', 320)),
  ),
  node('cushion', at(-212, -325), picture('cushion', 240)),
  node('cushion', at(52, -325), picture('cushion', 240)),
  doctor('Da', -212, '#3b8fd1', 'hero'),
  doctor('Fu', 52, '#3f9d5c', 'grandpa'),
  stacks('gdNodeLeft', -212, 10),
  stacks('gdNodeRight', 52, -6),
  node(
    'Patient',
    at(275, -480),
    shadow(140),
    speaks('man'),
    figure(
      person('man', {
        stand: left(feeling('sad', idle())),
        talk: left(feeling('sad', talk(1.4))),
        cheer: left(cheer()),
      }),
      'stand',
      340,
    ),
    button(click(level8, 'clickPatient')),
  ),
  node(
    'Zhen',
    layer(2),
    at(280, 40),
    // All of it can be taken, the handle too.
    size(100, 230),
    anchor(0.5, 0),
    figure(
      actor('red-needle', {
        stand: idle(),
        animation: motion(0.5, { icon: { y: [0, -26, 0, -14, 0] } }),
      }),
      'stand',
      56,
    ),
    box(1, 60, 120, 0, 60),
    dragZhen,
  ),
  guangGuang,
);
