/*
 * Makes the pictures of the canal town from its board, its colours and its own people. The striped
 * post is drawn once and used twice: as road-post, and in the answer in place of the usual stake.
 */
import { icon } from '../../../../art/pictures/icons';
import { standing } from '../../../../art/pictures/people/standing';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import { box, disc, line, oval } from '../../../../art/pictures/things/shapes';
import { PowerType } from '../BaseUnit';
import { roof, thought } from '../drawings';
import { drawingsOf } from '../field';
import type { Look } from '../land';
import { board } from './board';

/** A striped post with a lamp on its head. */
const post: Drawing = drawing(
  52,
  96,
  oval(26, 89, 22, 7, '#33314f') +
    box(14, 22, 24, 66, '#fff6ee>#ffffff>#d9d3e2', 6) +
    box(14, 34, 24, 13, '#f0553a>#e8452c>#b82f1c') +
    box(14, 60, 24, 13, '#f0553a>#e8452c>#b82f1c') +
    disc(26, 15, 12, '#ffb02e') +
    disc(22, 11, 4, '#fff2b0'),
);

const look: Look = {
  ground: ['#c9c3e0', '#beb7d8'],
  // Odd numbers get a mark of two strokes, even ones a small oval.
  lies: (x, y, i) =>
    i % 2 ? line(`M${x - 9} ${y}h18M${x} ${y}v-9`, '#a79fc8', 3) : oval(x, y, 8, 5, '#a79fc8'),
  around: ['#38345c', '#c9654a', '#8a5a9c'],
  grows: roof,
  water: '#4f86cf',
  bank: '#938bb8',
};

/**
 * The policeman and the thief replace the wolf and the ewe in the answer, because drawingsOf
 * spreads what it is given over its usual figures; a kind left out here keeps its usual picture.
 */
export const drawings: Record<string, Drawing> = {
  ...drawingsOf(
    'canal-town',
    board,
    look,
    { [PowerType.LANG]: standing('policeman/smile'), [PowerType.YANG]: standing('thief/smile') },
    post,
  ),
  'road-post': post,
  'thinks-away': thought(icon('motor-scooter')),
  'thinks-thief': thought(standing('thief/smile')),
};
