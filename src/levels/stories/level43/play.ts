/*
 * Plays the level from all its sides: Man and Woman unite whichever is carried, also when Man
 * lands 135 beside her, and each challenger alone loses. The merging takes about one second, so
 * the plays wait 1.2 before they drag Nan. The goesOn play checks that other pairs make no Nan.
 */
import { drag, goesOn, loses, sees, seesNo, tap, wait, wins } from '../../../play/script';

const ring = 'bettleArea';

export const plays = [
  wins('he cannot bear a happy couple', drag('Man', 'Woman'), wait(1.2), drag('Nan', ring)),
  wins('she may go to him', drag('Woman', 'Man'), wait(1.2), drag('Nan', 'JianKe')),
  wins('he stands beside her', drag('Man', ['Woman', 135, 0]), wait(1.2), drag('Nan', ring)),
  ...['Man', 'Woman', 'Old', 'Child'].map((who) => loses(`${who} alone`, drag(who, ring))),
  loses(
    'nobody comes to his aid',
    drag('Man', ring),
    wait(0.5),
    drag('Woman', ring),
    sees('Woman'),
  ),
  goesOn(
    'only two of them belong together',
    drag('Old', 'Woman'),
    wait(0.3),
    drag('Child', 'Man'),
    wait(0.3),
    drag('Woman', 'Child'),
    wait(1.5),
    drag('Old', 'Child'),
    wait(1.5),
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
