import { drag, goesOn, tap, wait, wins } from '../../../play/script';
import { ready, solver } from '../solve';
import { questions, tiles } from './questions';

const answers = questions.map(({ answer }) => answer);
const solve = (verses: string[][]) => {
  const tapped = solver(tiles);
  return verses.flatMap((answer) => tapped(answer));
};
const song = 'musical-notes';
const sound = 'speaker-high-volume';
const swapped = answers.map((answer) =>
  answer.map((face) => (face === song ? sound : face === sound ? song : face)),
);

export const plays = [
  wins('five verses', ...solve(answers)),
  wins('a song is a sound', ...solve(swapped)),
  wins('a bright moon', ...solve(questions.map(({ answer, or = [] }) => [...(or[0] ?? answer)]))),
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
