// Windows with curtains, by day, by night and in the rain.
import { hills } from '../places/land';
import { curtains, window } from '../places/room';
import { cloud, moon, rain, stars } from '../places/sky';
import { at, box, type Table, thing } from './shapes';

const curtained = (view: string, colour: string) =>
  thing(
    420,
    340,
    at(0, -166, window(0, 0, 220, 220, view, '#fff3dc') + curtains(0, -150, 220, 306, colour)),
  );

const pane = (paint: string): string => box(-110, -110, 220, 220, paint);

export const windows: Table = {
  'window-day': () =>
    curtained(
      pane('#8fd4f6 #e4f6ff') + cloud(20, -40, 0.6) + hills(80, 40, '#9fd66a', '', 3),
      '#f2b33d',
    ),
  'window-night': () =>
    curtained(pane('#1d2a66 #4a5fa8') + stars(8, 100, '#fff', 90) + moon(20, -40, 28), '#8e6bbf'),
  'window-rain': () => curtained(pane('#5f7d99 #a3bccb') + rain(-110, -110, 220, 220), '#57a79b'),
};
