import { drag, goesOn, hold, loses, sees, seesNo, tap, wait, wins } from '../../../play/script';

const remove = (icon: string) => [hold(icon, 0.7), tap('del'), wait(1.3)];

export const plays = [
  wins('deletes all three', wait(1), remove('bao'), remove('chui'), remove('dun')),
  wins(
    'deletes them in a hurry',
    wait(1),
    ['bao', 'chui', 'dun'].flatMap((icon) => [hold(icon, 0.6), tap('del', 1, 0.05)]),
  ),
  wins(
    'uses two up and deletes the third',
    wait(1),
    tap('chui'),
    wait(5),
    tap('dun'),
    wait(4),
    remove('bao'),
  ),
  loses(
    'taps viruses',
    wait(1),
    ...Array.from({ length: 9 }, () => [tap(['du', 0, 0]), wait(1.6)]).flat(),
  ),
  wins(
    'learns to hold, with presses that are too short',
    wait(1),
    ['bao', 'chui', 'dun']
      .flatMap((icon) => [
        hold(icon, 0.3),
        sees('holdSign/hand', 0.3),
        hold(icon, 0.45),
        wait(0.5),
        remove(icon),
      ])
      .flat(),
  ),
  loses('opens the gift again and again', wait(1), tap('bao'), wait(2), tap('bao', 3, 1)),
  loses(
    'merges hammer and shield, and opens what comes of it',
    wait(1),
    drag('chui', 'dun'),
    wait(2),
    tap('chui', 3, 1),
  ),
  loses('merges shield and hammer, and waits', wait(1), drag('dun', 'chui'), wait(23)),
  wins(
    'merges them, deletes what comes of it, and the gift too',
    wait(1),
    drag('chui', 'dun'),
    wait(2),
    remove('chui'),
    remove('bao'),
  ),
  wins(
    'tries hammer and shield on a virus before the last one goes',
    wait(1),
    drag('dun', 'du'),
    wait(5),
    drag('chui', 'du'),
    wait(5),
    remove('bao'),
  ),
  goesOn(
    'thinks better of it',
    wait(1),
    hold('bao', 0.7),
    sees('del'),
    tap({ x: 0, y: -420 }),
    seesNo('del'),
    tap('shubiao'),
  ),
];
