// What only this shop has: the light and the weather here, the rest in the files beside.
import { place } from '../../../../art/pictures/places/place';
import { night } from '../../../../art/pictures/places/village-shop';
import { type Drawing, drawing } from '../../../../art/pictures/svg';
import {
  at,
  box,
  disc,
  faint,
  glow,
  oval,
  shape,
  standing,
} from '../../../../art/pictures/things/shapes';
import { cabinet } from './art-cabinet';
import { goods } from './art-goods';
import { novelties } from './art-novelties';
import { shop } from './art-shop';

/** A house far off with snow on its roof and a light in its window. */
const farHouse = (x: number, y: number) =>
  at(
    x,
    y,
    box(-26, -30, 52, 30, '#4a4a70') +
      shape('M-36-28L0-56 36-28z', '#f4f8ff') +
      box(-8, -22, 16, 14, '#ffd76a'),
  );

export const drawings: Record<string, Drawing> = {
  ...shop,
  ...cabinet,
  ...goods,
  ...novelties,
  'snow-flake': { ...drawing(20, 20, disc(10, 10, 9, '#ffffff')), pixels: 1 },
  /** What is seen through the window. */
  'winter-view': {
    ...drawing(
      184,
      254,
      box(-92, -127, 184, 254, night) +
        disc(-50, -83, 17, '#f4f8ff') +
        disc(-43, -88, 15, '#4464a3') +
        oval(-40, 111, 90, 44, '#cfe0f5') +
        farHouse(-42, 73) +
        oval(50, 127, 90, 50, '#eef5ff') +
        standing('evergreen-tree', 46, 91, 84),
      -92,
      -127,
    ),
    goesOn: true,
  },
  /** Lies over the room: warm under the lamp, blue snow light on the floor, dark corners. */
  'village-shop-light': {
    ...place(
      `<radialGradient id="v" cx=".5" cy=".52" r=".62"><stop offset=".5" stop-color="#1a0c1c" stop-opacity="0"/><stop offset="1" stop-color="#1a0c1c" stop-opacity=".5"/></radialGradient>
      <rect x="-500" y="-900" width="1000" height="1800" fill="url(#v)"/>`,
      faint(0.2, shape('M150 190H330L190 760H-270z', '#a9ccff #a9ccff00')),
      glow(98, -290, 420, '#ffb347', 0.24),
      glow(290, 320, 260, '#ff8a3c', 0.3),
    ),
    pixels: 0.2,
  },
};
