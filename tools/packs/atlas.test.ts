/*
 * Runs `makeAtlases` on tiny drawings, one at a time, through the real renderer and compression.
 * One test reads back a pixel of the finished sheet, the other checks that a failure carries the
 * picture's name and does not spoil the next call.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { drawing } from '../../art/pictures/svg';
import { makeAtlases } from './atlas';

test('what is half clear keeps its colour in the atlas', async () => {
  const glass = drawing(20, 20, '<rect width="20" height="20" fill="#ff8040" fill-opacity=".5"/>');
  const [{ image, frames }] = await makeAtlases(new Map([['glass', glass]]));
  const [x, y, width] = frames.glass.box;
  const { data, info } = await sharp(image).raw().toBuffer({ resolveWithObject: true });
  const middle = ((y + width / 2) * info.width + x + width / 2) * 4;
  const [red, green, blue, alpha] = data.subarray(middle, middle + 4);
  expect(alpha).toBeGreaterThan(110);
  // Steps of 32 leave room for lossy compression: 255, 128 and 64 become 8, 4 and 2.
  expect([red, green, blue].map((value) => Math.round(value / 32))).toEqual([8, 4, 2]);
});

test('a drawing that breaks the drawing library is named, and the next one is drawn', async () => {
  const far = drawing(20, 20, '<g opacity=".5"><path d="M-900 0h9v9z"/></g>');
  await expect(makeAtlases(new Map([['far', far]]))).rejects.toThrow('picture "far": ');
  const near = drawing(20, 20, '<path d="M0 0h9v9z"/>');
  expect(await makeAtlases(new Map([['near', near]]))).toHaveLength(1);
});
