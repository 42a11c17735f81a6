/*
 * Tries the storage service against a device whose storage holds unreadable texts, refuses to
 * write, or refuses everything. The tests swap `device.storage` beneath one service instance and
 * compare what the service answers with what the device really holds.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { device } from '../device';
import { freshGame } from '../freshGame';
import { modules } from '../gameEngine';
import { localStorageService } from './localStorageService';

beforeEach(freshGame);

test('texts that cannot be read are put aside, each once', () => {
  const storage = new localStorageService();
  const isNumber = (value: unknown): value is number => typeof value === 'number';
  // The first text is no JSON at all; the second parses, but to a string, which the check for a
  // number refuses. Its repetition finds the copy under the second key, so no third one is made.
  for (const text of ['{broken', '"text"', '"text"']) {
    device.storage.setItem('a', text);
    expect(storage.getRecord('a', isNumber)).toBeUndefined();
  }
  const kept = [1, 2, 3].map((copy) => device.storage.getItem(`a-kept-${copy}`));
  expect(kept).toEqual(['{broken', '"text"', null]);
});

test('storage that is full or forbidden: the run goes on, and the player is told once', () => {
  const tell = vi.spyOn(modules().uiControlModule, 'showMessageBox').mockReturnValue();
  const storage = new localStorageService();
  const works = device.storage;
  works.setItem('b', 'old');
  const full = () => {
    throw new Error('full');
  };
  device.storage = { ...works, setItem: full };
  // Nothing has been refused yet, so there is nothing to tell.
  storage.tellTrouble();
  expect(tell).not.toHaveBeenCalled();
  storage.setStorage('a', 5);
  storage.tellTrouble();
  storage.tellTrouble();
  expect(tell).toHaveBeenCalledOnce();
  // The 5 comes from memory as text, the old value still from the device.
  expect([storage.getStorage('a'), storage.getStorage('b')]).toEqual(['5', 'old']);
  device.storage = { getItem: full, setItem: full };
  expect(storage.getStorage('b')).toBe('');
  // There is room again: what is stored from now on counts.
  device.storage = works;
  // A write that succeeds also drops the copy in memory, or the old 5 would hide the new value.
  storage.setStorage('a', 6);
  expect([storage.getStorage('a'), works.getItem('a')]).toEqual(['6', '6']);
});
