/*
 * Fills the shared sun scene with this level's backdrop and friend.
 */
import { sunScene } from '../suns/scene';
import { level3 } from './level3';

export const scene = sunScene('Level_3', level3, {
  place: 'red-cliffs',
  suns: 20,
  friend: 'rooster',
  voice: 'tiny',
});
