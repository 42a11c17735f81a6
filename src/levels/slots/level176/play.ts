/*
 * Scripted playthroughs of the peach sum: solved at once, missed and then put right, and a total
 * of nine that ends nothing.
 */
import { goesOn, tap, wait, wins } from '../../../play/script';
import { ready } from '../solve';

/**
 * `deal('4', '3')` becomes three taps: 4, 3 and the submit button.
 */
const deal = (...numbers: string[]) => [...numbers.map((one) => tap(one)), tap('submit')];

export const plays = [
  wins('four and three', ...deal('4', '3')),
  wins(
    'three and four, then the other way round',
    ...deal('3', '4'),
    ready,
    tap('3'),
    tap('4'),
    ...deal('4', '3'),
  ),
  goesOn('nine', ...deal('4', '5'), wait(2), tap('monkey2'), tap('keeper')),
];
