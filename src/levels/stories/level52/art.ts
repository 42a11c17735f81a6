// What two barks make.
import type { Drawing } from '../../../../art/pictures/svg';
import { at, lit, shape, thing } from '../../../../art/pictures/things/shapes';

const bone =
  'M-74 -26Q-112 -62 -122 -22Q-150 6 -116 26Q-100 62 -70 30H70Q100 62 116 26Q150 6 122 -22Q112 -62 74 -26Z';

/**
 * The outline is painted twice, 8 units apart, so that a strip of the dark one shows beside the
 * lit one as thickness.
 */
export const drawings: Record<string, Drawing> = {
  'bark-biscuit': thing(
    280,
    130,
    at(0, -58, shape(bone, '#9c5f2c')),
    at(0, -66, shape(bone, lit('#e3a75f'))),
  ),
};
