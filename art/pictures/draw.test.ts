/*
 * Tests the lookup of pictures by name and the drawings behind it: sizes, backdrops without gaps,
 * errors that name the culprit, and ids that do not clash. Two of the tests render to pixels,
 * since the SVG text alone does not show what is seen.
 */
import { Resvg } from '@resvg/resvg-js';
import { describe, expect, it } from 'vitest';
import { draw } from './draw';
import { places } from './places/places';
import { drawing, inside } from './svg';
import { things } from './things/things';

describe('pictures by name', () => {
  it('draws every thing in a size that fits the screen', () => {
    // Collects the names, so a failure lists every wrong picture at once.
    const wrong = Object.keys(things).filter((name) => {
      const picture = draw(name);
      const sizes = [picture.width, picture.height];
      return Math.min(...sizes) < 40 || Math.max(...sizes) > 600;
    });
    expect(wrong).toEqual([]);
  });

  it('fills a long phone and a wide window with every backdrop', () => {
    for (const name of Object.keys(places)) {
      const { svg, width, height } = draw(name);
      const { pixels } = new Resvg(svg, { fitTo: { mode: 'zoom', value: 0.1 } }).render();
      expect([name, width, height]).toEqual([name, 1000, 1800]);
      // Each fourth byte is alpha; below 200 of 255 a pixel counts as see-through. The name is
      // compared too, so that a failure tells which backdrop it is.
      expect([name, pixels.filter((value, i) => i % 4 === 3 && value < 200).length]).toEqual([
        name,
        0,
      ]);
    }
  });

  it('names the picture that does not exist, also inside another one', () => {
    expect(() => draw('no-such-thing')).toThrow('"no-such-thing"');
    // The inner error passes through the sticker unchanged, so it names the missing picture and
    // not the sticker.
    expect(() => draw('sticker:no-such-thing')).toThrow('"no-such-thing"');
  });

  it('keeps the colours of pictures that share one drawing', () => {
    // Both squares use the id "a"; if it stayed shared, both would be filled from one gradient.
    const square = (colour: string) =>
      drawing(
        10,
        10,
        `<linearGradient id="a"><stop stop-color="${colour}"/></linearGradient><rect width="10" height="10" fill="url(#a)"/>`,
      );
    const both = drawing(20, 10, inside(square('#ff0000')) + inside(square('#0000ff'), 10));
    const { pixels } = new Resvg(both.svg).render();
    // Red, green and blue of the first and the last pixel in the top row, which is 20 pixels wide.
    expect([...pixels.slice(0, 3), ...pixels.slice(19 * 4, 19 * 4 + 3)]).toEqual([
      255, 0, 0, 0, 0, 255,
    ]);
  });
});
