/*
 * Checks loadPicture's limit of four with a faked atlas, where inMemory lists the names added and
 * not yet forgotten.
 */
import { expect, test, vi } from 'vitest';
import { loadPicture } from './pictures';

const inMemory = vi.hoisted(() => [] as string[]);
vi.mock('../view/textures', () => ({
  addAtlas(_image: object, frames: object) {
    const [name] = Object.keys(frames);
    inMemory.push(name);
    return () => void inMemory.splice(inMemory.indexOf(name), 1);
  },
}));
vi.stubGlobal(
  'Image',
  class {
    decode = async () => {};
  },
);
vi.stubGlobal('createImageBitmap', async () => ({}));

test('of the pictures of an evening only the latest stay in memory, each once', async () => {
  await Promise.all(['a', 'a', 'b', 'c', 'd'].map(loadPicture));
  expect(inMemory).toEqual(['a', 'b', 'c', 'd']);
  // Asking for a again makes it the latest, so b is the oldest when e needs a place.
  await loadPicture('a');
  await loadPicture('e');
  expect(inMemory).toEqual(['a', 'c', 'd', 'e']);
});
