/*
 * Only settings: sunScene builds the nodes and level4 brings the rules.
 */
import { sunScene } from '../suns/scene';
import { level4 } from './level4';

export const scene = sunScene('Level_4', level4, {
  place: 'dawn-shore',
  suns: 10,
  friend: 'crab',
  voice: 'pig',
  sole: 18,
  isLoose: true,
});
