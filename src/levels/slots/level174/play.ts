/*
 * Plays the five verses with the listed answers, then with the faces that may stand in for them,
 * and lastly tries a duck among the geese.
 */
import { drag, goesOn, tap, wait, wins } from '../../../play/script';
import { ready, solver } from '../solve';
import { alike, questions, tiles } from './questions';

const answers = questions.map(({ answer }) => answer);
/**
 * One solver runs through all verses, as the moon is needed three times and has three tiles.
 */
const solve = (verses: string[][]) => {
  const tapped = solver(tiles);
  return verses.flatMap((answer) => tapped(answer));
};
/**
 * Gives the partner from `alike`, or the face itself if it has none: 'bed' stays 'bed'.
 */
const other = (face: string) =>
  alike.find((pair) => pair.includes(face))?.find((one) => one !== face) ?? face;
/** There is only one `sparkles`: the second verse takes it. */
const swapped = answers.map((answer, i) =>
  answer.map((face) => (face === 'crescent-moon' && i !== 1 ? face : other(face))),
);

/**
 * The duck is the one tile that no verse uses.
 */
export const plays = [
  wins('five verses', ...solve(answers)),
  wins('a song is a sound, and the moon is bright', ...solve(swapped)),
  goesOn(
    'a duck is no goose',
    ready,
    tap('goose'),
    tap('duck'),
    tap('goose 2'),
    wait(2),
    ready,
    drag('duck', 'slot3'),
    drag('goose', 'slot3'),
    tap('poet'),
    tap('boy'),
  ),
];
