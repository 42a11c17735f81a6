// Who stands on more than one board, and how they move.
import { actor, person } from '../../kit/figures';
import { idle, left, walk } from '../../kit/motions';
import type { SizedFigure } from '../../kit/puppet';
import type { Clip } from '../../stage/clip';
import type { Part } from './fenceScene';
import { langNode, yangNode } from './walkers';

/** Who hunts walks to both sides, in clips that are named by where they come from. */
const hunting = {
  Lang_Stand: idle(),
  Lang_Move_Left: walk(0.5),
  Lang_Move_Right: left(walk(0.5)),
};
export const police: SizedFigure = person('policeman', hunting);

/** All others do one thing all the time. */
export const beast = (name: string, does: Clip): SizedFigure => actor(name, { does });
export const human = (name: string, does: Clip): SizedFigure => person(name, { does });

export const wolf: Part = {
  figure: actor('grey-wolf', hunting),
  view: langNode,
  size: 98,
  thinks: 'thinks-sheep',
  voice: 'demon',
};
export const sheep: Part = {
  figure: beast('ewe', idle()),
  view: yangNode,
  size: 90,
  thinks: 'thinks-cabbage',
  voice: 'tiny',
};
export const cabbage: Part = { figure: beast('leafy-green', idle()), size: 66 };
