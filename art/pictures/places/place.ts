// A backdrop is layers over each other, around the middle of the screen.
import { type Drawing, drawing, inside } from '../svg';
import { things } from '../things/things';

/** Backdrops are wider and higher than the screen; the middle 750 x 1334 always shows. */
export const place = (...layers: string[]): Drawing => ({
  ...drawing(1000, 1800, layers.join(''), -500, -900),
  pixels: 1,
});

/** A thing that belongs to the place, standing on a point. */
export function put(name: string, x: number, y: number, scale = 1): string {
  const thing = things[name]();
  return inside(thing, x - (thing.width * scale) / 2, y - thing.height * scale, scale);
}
