// Who stands on more than one board.
import { hop, wobble } from '../../kit/motions';
import { beast, type Part, thing } from './fenceScene';

export const wolf: Part = {
  figure: beast('grey-wolf', 'poultry-leg', hop()),
  size: 98,
  thinks: 'thinks-sheep',
  voice: 'demon',
};
export const sheep: Part = {
  figure: beast('ewe', 'leafy-green'),
  size: 90,
  thinks: 'thinks-cabbage',
  voice: 'tiny',
};
export const cabbage: Part = { figure: thing('leafy-green', wobble()), size: 66 };
