// Where the sister-in-law sits with brush and ink. Tapped, she offers her help again.
import type { Trait } from '../../../stage/scene';
import { onTap } from '../Tap';
import { lv00078 } from './lv00078';

export const siWaNode: Trait = onTap(lv00078, (level) => level.repeatOffer());
