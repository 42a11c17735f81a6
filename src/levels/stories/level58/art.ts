// A room in an old house with its light on, the corridor behind the door, one of its two leaves, and the
// switch.
import { place, put } from '../../../../art/pictures/places/place';
import { floorBoards, hangingLamp, panels, wall } from '../../../../art/pictures/places/room';
import { type Drawing, drawing, shade } from '../../../../art/pictures/svg';
import {
  box,
  cut,
  disc,
  line,
  lit,
  shape,
  thing,
  times,
} from '../../../../art/pictures/things/shapes';

/**
 * Where wall and floor meet, for the room, the door frame and the corridor. The side walls of the
 * corridor have 310 written out, so they have to be changed along with it.
 */
const floor = 310;
const wood = '#7a4a34';

/** What is seen through the door: a long way with a window at its end. */
const corridor = cut(
  `M-200 -200H200V${floor}H-200z`,
  box(-200, -200, 400, 520, '#232a5c #3a3f78') +
    shape(`M-200 ${floor}L-62 130H62L200 ${floor}z`, '#3f3a6c #5a5290') +
    shape('M-200 -200L-62 -60V130L-200 310z', '#1b2150') +
    shape('M200 -200L62 -60V130L200 310z', '#1f2558') +
    box(-40, -30, 80, 110, '#7f9be0 #b9c9f5', 40) +
    line('M0 -30V80M-40 26H40', '#2a2f66', 6) +
    times(3, (i) => box(-150 + i * 34, -40 + i * 26, 12, 16 - i * 2, '#ffd76a', 3)),
);

/**
 * As high as the doorway, from -200 to 310, and two leaves of 190 nearly fill its 400. Each panel
 * is a darker box with a lighter one set 4 in and 5 down, which makes it look sunk.
 */
const leafPicture = drawing(
  190,
  510,
  box(0, 0, 190, 510, shade('#b5372e', -0.35), 6) +
    box(4, 3, 182, 500, lit('#c4443a'), 5) +
    box(18, 20, 154, 350, shade('#c4443a', -0.14), 6) +
    box(22, 25, 148, 345, lit('#cf5244', 0.5), 5) +
    box(18, 390, 154, 96, shade('#c4443a', -0.14), 6) +
    box(22, 395, 148, 91, lit('#cf5244', 0.5), 5),
);

/**
 * Both states fill the same opening from -110 to -46. They differ in the dark strip, below the
 * rocker when on and above it when off, and in the colour of the lamp. Their equal size lets one
 * picture replace the other in place.
 */
const lightSwitch = (on: boolean) =>
  thing(
    120,
    150,
    box(-54, -142, 108, 138, '#cfc5ae', 16) + box(-54, -146, 108, 136, '#fffaf0 #efe6d4', 16),
    box(-26, -114, 52, 72, '#d9cfba', 8),
    on
      ? shape('M-22-110H22L20-66H-20z', lit('#fffdf4')) +
          box(-20, -66, 40, 20, '#c9bda2', 3) +
          disc(0, -24, 5, '#5fe06b')
      : box(-22, -110, 44, 20, '#c9bda2', 3) +
          shape('M-20-90H20L22-46H-22z', lit('#fffdf4')) +
          disc(0, -24, 5, '#e4574c'),
  );

/**
 * The frame comes after the corridor and, 22 wide around 206, covers its cut edge at 200.
 */
export const drawings: Record<string, Drawing> = {
  'backdrop-ghost-room': place(
    wall('#e9c98a #f3dba4', 'leaves', '#d9b06a55', floor),
    panels(170, floor, '#a9714a'),
    hangingLamp(-235, -330, '#4f9a7c', '#fff0b8', 0.9),
    corridor,
    line(`M-206 ${floor}V-206H206V${floor}`, wood, 22),
    floorBoards(floor, '#b98252 #8a5a3c', '#6a4230'),
    put('carpet', 20, 560, 1.3),
    box(-500, -232, 1000, 20, lit('#5a4a4a'), 8),
  ),
  'ghost-door-leaf': leafPicture,
  'light-switch': lightSwitch(false),
  'light-switch-on': lightSwitch(true),
};
