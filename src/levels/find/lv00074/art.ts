// What only this lane has: a cat that rides without pedalling, and the things in the files beside.
import { type Drawing, inside } from '../../../../art/pictures/svg';
import {
  line,
  lit,
  oval,
  shape,
  standing,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';
import { things } from '../../../../art/pictures/things/things';
import { games } from './art-games';
import { visitors } from './art-visitors';

const cleaner = things['robot-cleaner']();
const fur = '#ffc42e';

export const drawings: Record<string, Drawing> = {
  ...games,
  ...visitors,
  'cat-that-rides': thing(
    170,
    170,
    inside(cleaner, -cleaner.width / 2, -cleaner.height),
    line('M30-56Q74-58 62-92T72-122', '#e59600', 13) + line('M66-106Q64-116 72-122', '#8a4b12', 13),
    shape('M-42-46Q-46-104 0-106T42-46Q0-38-42-46z', lit(fur)),
    oval(0, -62, 17, 19, '#fff3d0'),
    times(2, (i) => oval(i ? 17 : -17, -48, 14, 8, '#ffe08a')),
    standing('cat-face', 0, -80, 88),
  ),
};
