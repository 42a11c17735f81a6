// What hangs at a window.
import { hills } from '../places/land';
import { curtains, window } from '../places/room';
import { cloud } from '../places/sky';
import { plank } from './parts';
import { at, box, disc, line, lit, type Table, thing, times } from './shapes';

/**
 * Each entry is a function that builds its picture when called. In the bamboo curtain the slats
 * are 11 high on a step of 14, so 3 units stay open between them.
 */
export const windows: Table = {
  'window-day': () => {
    // Later pieces of the string paint over earlier ones, so the sky has to come first and the
    // hills last.
    const view =
      box(-110, -110, 220, 220, '#8fd4f6 #e4f6ff') +
      cloud(20, -40, 0.6) +
      hills(80, 40, '#9fd66a', '', 3);
    // The view's sky reaches from -110 to 110 both ways, which is the 220 by 220 given here;
    // change the two together.
    const pane = window(0, 0, 220, 220, view, '#fff3dc');
    return thing(420, 340, at(0, -166, pane + curtains(0, -150, 220, 306, '#f2b33d')));
  },
  'bamboo-curtain': () =>
    thing(
      230,
      260,
      plank(-108, -254, 216, 20, '#8a5a3c', 8) +
        times(16, (i) => box(-100, -232 + i * 14, 200, 11, lit(i % 2 ? '#c9c46a' : '#b5b056'), 5)),
      line('M-60-236V-10M60-236V-10', '#8a6a3c', 5) +
        disc(-60, -10, 7, '#d9473f') +
        disc(60, -10, 7, '#d9473f'),
    ),
};
