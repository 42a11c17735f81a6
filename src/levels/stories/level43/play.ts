import { drag, goesOn, loses, sees, seesNo, tap, wait, wins } from '../../../play/script';

const ring = 'bettleArea';

export const plays = [
  wins('he cannot bear a happy couple', drag('Man', 'Woman'), wait(1.2), drag('Nan', ring)),
  wins('she may go to him', drag('Woman', 'Man'), wait(1.2), drag('Nan', 'JianKe')),
  wins('he stands beside her', drag('Man', ['Woman', 135, 0]), wait(1.2), drag('Nan', ring)),
  ...['Man', 'Woman', 'Old', 'Child'].map((who) =>
    loses(`${who} alone, again`, drag(who, ring), wait(7), drag(who, ring)),
  ),
  wins(
    'whoever has been beaten can still marry',
    drag('Man', ring),
    wait(3),
    wait(3.8),
    drag('Man', 'Woman'),
    wait(1.2),
    drag('Nan', ring),
  ),
  goesOn(
    'only two of them belong together',
    drag('Old', 'Woman'),
    wait(0.3),
    drag('Child', 'Man'),
    wait(0.3),
    ...['Man', 'Woman', 'Old', 'Child', 'JianKe'].map((who) => tap(who)),
    seesNo('Nan'),
    drag('Man', 'Woman'),
    wait(1.2),
    tap('Nan'),
    drag('Nan', 'Old'),
    sees('Nan'),
    sees('Child'),
  ),
];
