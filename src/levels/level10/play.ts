/*
 * Scripted play-throughs of the level, each a row of touches and waits under the ending it must
 * lead to: won, lost or still going on.
 */
import { drag, goesOn, hold, loses, tap, wait, waitFor, wins } from '../../play/script';

/**
 * The holds follow the spans in dragHua: 1.1 is just enough to merge five flowers, 0.6 is too
 * short for that, and 1.2 brings two pigs.
 */
export const plays = [
  wins(
    'five flowers make pork',
    tap('Hua', 4),
    hold('Hua', 1.1),
    waitFor('meat'),
    wait(0.4),
    drag('meat', 'Gou'),
  ),
  loses('a live pig is no food', hold('Zhu', 1.2), wait(0.5), drag('Zhu', 'Gou')),
  goesOn(
    'a busy dog takes nothing',
    drag('Hua', 'Gou', 0.2),
    drag('Guo', 'Gou', 0.2),
    wait(3),
    tap('Hua'),
  ),
  goesOn(
    'flowers are no meat yet, and no pot is',
    drag('Guo', 'potArea'),
    drag('Guo', 'Gou', 0.2),
    wait(3),
    tap('Hua', 4),
    drag('Hua', 'Gou'),
    wait(3),
    hold('Hua', 0.6),
    tap('Gou'),
  ),
  goesOn(
    'nothing is cooked here',
    drag('Hua', 'fire'),
    drag('Guo', 'Zhu'),
    drag('Zhu', 'fire', 0.3),
    tap('Hua', 4),
    hold('Hua', 1.1),
    waitFor('meat'),
    drag('meat', 'fire'),
    drag('meat', 'Guo'),
  ),
];
