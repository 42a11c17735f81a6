// Small things that make a place lived in.
import { at, box, cut, disc, glow, line, shape, times } from '../things/shapes';

/** The light is off: everything turns blue and deep. */
export const dimmed = (shapes: string): string =>
  `${shapes}${box(-500, -900, 1000, 1800, '#1f1f56 #232158 #17153c', 0, 'opacity=".74"')}`;

/** Where the plaster came off, bricks show. */
export function plaster(x: number, y: number, brick: string, scale = 1): string {
  const edge = 'M-66-30L-40-52 4-46 40-60 70-24 58 14 66 44 20 52-20 40-56 46-48 8z';
  const bricks = times(18, (i) =>
    box(
      -80 + (i % 3) * 54 - (Math.floor(i / 3) % 2) * 26,
      -64 + Math.floor(i / 3) * 20,
      50,
      17,
      brick,
      3,
    ),
  );
  return at(x, y, shape(edge, '#cdb68c') + cut(edge, bricks) + line(edge, '#fff8e6', 5), scale);
}

/** Two eyes and a tail; all that can be seen of a cat at night. */
export const sleepingCat = (x: number, y: number): string =>
  at(
    x,
    y,
    shape('M-62 0Q-70-52-14-56L-12-56Q30-62 58-34 74-12 62 0z', '#16143a') +
      shape('M28-30L26-66 48-50Q58-54 68-50L90-66 88-30Q86 0 58 0T28-30z', '#16143a') +
      line('M-54-6Q-96-10-88-40', '#16143a', 13) +
      disc(48, -28, 7, '#ffe27a') +
      disc(69, -28, 7, '#ffe27a') +
      box(46.5, -34, 3, 12, '#16143a', 1) +
      box(67.5, -34, 3, 12, '#16143a', 1),
  );

/** A door with a pane; the weather behind it is drawn from the middle of the step. */
export const shopDoor = (x: number, foot: number, weather: string): string =>
  at(
    x,
    foot,
    box(-125, -620, 250, 620, '#6a4030', 8) +
      box(-107, -602, 214, 602, '#9c6240 #8a5234', 4) +
      box(-87, -580, 174, 250, '#8fa9c9 #dfe9f4', 4) +
      weather +
      line('M0-580v250M-87-455h174', '#8a5234', 10) +
      box(-80, -290, 160, 240, '#7a4a32', 6) +
      disc(-86, -310, 12, '#ffcf5c'),
  );

export const firework = (x: number, y: number, radius: number, colour: string): string =>
  at(
    x,
    y,
    glow(0, 0, radius * 1.2, colour, 0.4) +
      times(14, (i) =>
        at(
          0,
          0,
          line(`M0 ${-radius * 0.3}V${-radius * 0.8}`, colour, 4) + disc(0, -radius, 4, '#fff3c4'),
          1,
          i * 25.7,
        ),
      ),
  );
