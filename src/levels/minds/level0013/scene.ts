/*
 * Gives a grandfather six moods and passes him to the shared surnameScene, together with this
 * level's places, colours and pictures. The texts come from words, which the sounds use as well.
 */
import { person } from '../../../kit/figures';
import { adore, cheer, dance, feeling, idle, startle, think } from '../../../kit/motions';
import { paints } from '../../../XqModuleRes/frame/paints';
import { surnameScene } from '../scene';
import { words } from './words';

/**
 * These are the same six keys that the cat of level206 has. Both sees and hides use wow and differ
 * only in the motion.
 */
const grandpa = person('grandpa', {
  rest: idle(),
  sees: feeling('wow', cheer()),
  ponders: think(),
  hides: feeling('wow', startle()),
  chants: dance(),
  bows: adore(),
});

export const scene = surnameScene('Level_13', {
  backdrop: 'old-lane',
  teller: grandpa,
  sits: [-256, 104, 350],
  performs: [0, -70, 520],
  glass: { picture: 'bird-slip', table: [-92, 282, 122], middle: -60 },
  cloth: { light: '#fffaf0', dark: '#f7e6c4', rim: '#a9642c', edge: '#d9483b' },
  hem: paints.wood,
  cells: ['#fdf0d2', '#f8e3b8'],
  ink: '#7a1f14',
  shade: '#7a1f14',
  stage: { backdrop: 'old-lane', table: 'bird-table' },
  marker: 'sunflower',
  piece: '张',
  words,
});
