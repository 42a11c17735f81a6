/*
 * Puts the cat together from separate pictures, gives it a looping clip for each of six moods, and
 * hands it to the shared surnameScene with this level's colours and places. The three heads and
 * both sleeves start hidden, so each clip names the one head it needs, and sleeves appear only in
 * clips made with raised().
 */
import { ensemble } from '../../../kit/ensemble';
import type { Clip, Moves } from '../../../stage/clip';
import { paints } from '../../../XqModuleRes/frame/paints';
import { surnameScene } from '../scene';
import { words } from './words';

const loops = (seconds: number, parts: Clip['parts']): Clip => ({ seconds, loop: true, parts });

/** Paws that leave the table have arms. */
const raised = (left: Moves, right: Moves): Clip['parts'] => ({
  left,
  right,
  sleeveL: left,
  sleeveR: right,
});

/**
 * The paws come last in the list so that they can pass before the face. In hides they move 28
 * inwards, from x -62 to -34 and from 62 to 34, which meets the eyes drawn at -33 and 33. The
 * times 0.15 and 0.85 keep them there from 0.24 to 1.36 of the 1.6 seconds.
 */
const cat = ensemble(
  {
    robe: { picture: 'seer-robe', at: [0, -124], width: 230 },
    ...Object.fromEntries(
      ['open', 'shut', 'wide'].map((look) => [
        look,
        { picture: `seer-${look}`, at: [0, 14], width: 240, foot: 0.3, hidden: true },
      ]),
    ),
    sleeveL: { picture: 'seer-sleeve', at: [-42, -226], width: 110, hidden: true },
    sleeveR: { picture: 'flip:seer-sleeve', at: [42, -226], width: 110, hidden: true },
    left: { picture: 'seer-paw', at: [-62, -148], width: 70 },
    right: { picture: 'seer-paw', at: [62, -148], width: 70 },
  },
  {
    rest: loops(3, {
      robe: { scaleY: [1, 1.02, 1] },
      open: { y: [0, 5, 0] },
    }),
    sees: loops(0.9, {
      wide: { y: [0, 16, 0], angle: [0, 4, 0] },
      left: { y: [0, 30, 0] },
      right: { y: [0, 30, 0] },
    }),
    ponders: loops(1.2, {
      shut: { angle: [0, -9, 7, 0] },
      right: { y: [0, 60, 60, 0], x: [0, -16, -16, 0] },
    }),
    hides: loops(1.6, {
      shut: { y: [0, -6, -6, 0] },
      left: { x: [0, 28, 28, 0], y: [0, 170, 170, 0], times: [0, 0.15, 0.85, 1] },
      right: { x: [0, -28, -28, 0], y: [0, 170, 170, 0], times: [0, 0.15, 0.85, 1] },
    }),
    chants: loops(1.6, {
      robe: { angle: [0, 2, 0, -2, 0] },
      shut: { angle: [0, 7, 0, -7, 0] },
      ...raised({ x: [-30, 10, -30], y: [40, 90, 40] }, { x: [30, -10, 30], y: [90, 40, 90] }),
    }),
    bows: loops(1.4, {
      open: { y: [0, -26, 0], angle: [0, 5, 0] },
      ...raised({ x: [-40, -56, -40], y: [70, 100, 70] }, { x: [40, 56, 40], y: [70, 100, 70] }),
    }),
  },
);

/**
 * The cells are dark here, unlike the pale ones of level0013, so the ink has to be light to be
 * readable on them.
 */
export const scene = surnameScene('Level_206', {
  backdrop: 'cat-tent',
  teller: cat,
  sits: [-248, 316, 186],
  performs: [0, 250, 300],
  glass: { picture: 'mind-ball', table: [-92, 264, 124], middle: 32 },
  cloth: { light: '#4a2a8c', dark: '#35196e', rim: '#c98a1f', edge: '#ffd45c' },
  hem: paints.yellow,
  cells: ['#5b3aa6', '#4f3096'],
  ink: '#fff6dc',
  shade: '#4a1a6b',
  stage: { backdrop: 'cat-show', table: 'seer-table' },
  marker: 'glowing-star',
  piece: '块',
  words,
});
