import {
  drag,
  goesOn,
  hold,
  loses,
  sees,
  swipe,
  tap,
  wait,
  waitFor,
  wins,
} from '../../../play/script';

const open = [swipe('guiMen', 90, 0), waitFor('Qian'), wait(0.5)];

export const plays = [
  wins(
    'the coin from the drawer makes him turn the mill',
    open,
    drag('Qian', 'Mogui'),
    wait(1),
    wait(1.8),
    wait(0.8),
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
  wins('money that lies about he fetches himself', open, wait(12)),
  wins(
    'whoever tries the cabinet is not eaten',
    drag('Ren', 'Gui'),
    drag('Ren', 'gate'),
    wait(14),
    hold('guiMen', 8),
    drag('Mogui', 'Gui'),
    drag('skull1', 'Mogui'),
    tap('Gui'),
    wait(3),
    open,
    drag('Qian', 'Mogui'),
  ),
  loses('who waits is eaten', wait(12)),
  loses('there is no way out to the right', drag('Ren', { x: 320, y: -300 }), wait(12)),
  loses('a demon who is tapped comes sooner', tap('Mogui', 5, 0.8)),
  goesOn(
    'the man wants no money',
    open,
    drag('Qian', 'Ren'),
    tap('Gui'),
    swipe('guiMen', -80, 0),
    sees('Qian'),
  ),
];
