import { noise } from '../../kit/sounds';

/** What is heard on every board. */
export const common = {
  zhuan: noise('thud'),
  pulled: noise('pop'),
  empty: noise('knock'),
  splash: noise('splash', { volume: 0.6 }),
  knock: noise('knock'),
  begins: noise('hammer'),
};
