/*
 * Runs the level by script and names the ending each run must reach: won, lost or still going on.
 * Two helpers bundle the gestures that recur, deleting an icon and dropping one on another, and
 * the waits between steps leave time for what the gesture before has set off.
 */
import { drag, goesOn, hold, loses, sees, seesNo, tap, wait, wins } from '../../../play/script';

/**
 * The hold has to come first, as the cross stays hidden until an icon has been held.
 */
const remove = (icon: string) => [hold(icon, 0.7), tap('del'), wait(1.3)];
/**
 * The dragged icon comes first, and the plays go on with that one: after chui is dropped on dun,
 * chui is tapped.
 */
const mergesTo = (icon: string, partner: string) => [wait(1), drag(icon, partner), wait(2)];

/**
 * The nine rounds on a virus flatten into 18 steps with 14.4 seconds of waiting.
 */
export const plays = [
  wins('deletes all three', wait(1), remove('bao'), remove('chui'), remove('dun')),
  wins(
    'uses two up and deletes the third',
    wait(1),
    tap('chui'),
    wait(5),
    tap('dun'),
    wait(4),
    remove('bao'),
  ),
  wins(
    'tries shield and hammer on a virus before the last one goes',
    wait(1),
    drag('dun', 'du'),
    wait(5),
    drag('chui', 'du'),
    wait(5),
    remove('bao'),
  ),
  loses(
    'taps viruses',
    wait(1),
    ...Array.from({ length: 9 }, () => [tap(['du', 0, 0]), wait(1.6)]).flat(),
  ),
  loses('opens the gift', wait(1), tap('bao'), wait(2), tap('bao')),
  loses(
    'merges hammer and shield, and opens what comes of it',
    mergesTo('chui', 'dun'),
    tap('chui'),
  ),
  loses('can delete nothing that was merged', mergesTo('dun', 'chui'), hold('dun', 0.8)),
  goesOn(
    'merges them, carries what comes of it about, and deletes the gift',
    mergesTo('chui', 'dun'),
    drag('chui', 'du'),
    remove('bao'),
    wait(10),
  ),
  goesOn(
    'thinks better of it',
    wait(1),
    hold('bao', 0.7),
    sees('del'),
    tap({ x: 0, y: -420 }),
    seesNo('del'),
    tap('shubiao'),
    hold('chui', 0.7),
    drag('bao', { x: 0, y: -420 }),
    seesNo('del'),
    hold('bao', 0.7),
    sees('del'),
  ),
  loses(
    'takes the delete button away with the gift that has been fetched, and opens it',
    wait(1),
    tap('bao'),
    wait(2),
    hold('chui', 0.7),
    hold('bao', 0.7),
    seesNo('del'),
  ),
];
