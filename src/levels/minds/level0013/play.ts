import { goesOn, sees, tap, wait, wins } from '../../../play/script';
import { begins, searches, times } from '../play';

const answers = (button: string) => times(7, tap(button, 1, 0.6));

export const plays = [
  wins(
    'a surname in mind',
    begins,
    times(7, searches('张')),
    wait(4),
    wait(4),
    sees('resultPage/Label', 5),
  ),
  wins('in a hurry', begins, times(7, searches('欧')), tap('resultPage/place', 12, 0.4)),
  wins('never there', begins, answers('btnf'), wait(9), sees('resultPage2/wordNode6', 1)),
  wins('always there', begins, answers('btnt')),
  goesOn(
    'looking around',
    wait(6),
    tap('teller'),
    wait(0.6),
    tap('ball'),
    wait(0.6),
    tap('wordLayer'),
    wait(0.5),
    tap('btnt', 2, 0.05),
    wait(1),
  ),
];
