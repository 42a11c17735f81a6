/*
 * Plays the level by script: three wins, five losses and one run that goes on. Since the demon
 * hops every four seconds, his five legs take about 20 seconds, which is why the plays that leave
 * him alone wait so long.
 */
import { drag, goesOn, loses, sees, swipe, tap, wait, waitFor, wins } from '../../../play/script';

/**
 * The pull of 90 exceeds the 50 in the drawer's swipe rule. The coin falls for 0.3 seconds after
 * it appears, so the last wait lets it land before anything drags it.
 */
const open = [swipe('guiMen', 90, 0), waitFor('Qian'), wait(0.5)];

export const plays = [
  wins(
    'the coin from the drawer makes him turn the mill',
    open,
    drag('Qian', 'Mogui'),
    wait(0.8),
    wait(1),
    wait(1),
  ),
  wins(
    'so it does when the cabinet is in pieces',
    drag(['Gui', -110, -60], { x: 0, y: -300 }),
    wait(8),
    swipe('guiMen', -30, -90),
    waitFor('Qian'),
    wait(0.5),
    drag('Qian', ['Mogui', 0, 160]),
  ),
  wins('he also runs into a coin that lies in his way', open, wait(12)),
  loses('who waits is eaten, whatever else he touches', tap('Gui', 3, 3), wait(12)),
  loses(
    'money that is out of his way helps nobody',
    open,
    drag('Qian', { x: 0, y: 350 }),
    wait(16),
  ),
  loses('there is no way out to the right', drag('Ren', { x: 320, y: -300 }), wait(20)),
  loses('who runs into his arms is eaten at once', drag('Ren', 'Mogui'), waitFor('LosePage', 5)),
  loses('a demon who is tapped comes sooner', tap('Mogui', 5, 0.8), waitFor('LosePage', 5)),
  goesOn(
    'no cabinet hides the man, and he wants no money',
    drag('Ren', ['Gui', 130, 0]),
    open,
    swipe('guiMen', -80, 0),
    drag('Qian', 'Ren'),
    sees('Qian', 0.1),
  ),
];
