/*
 * Runs lettersOf over real source files, with a game object that only answers which files are
 * imported.
 */
import { expect, test } from 'vitest';
import { settings } from '../../src/engines/configs/settings';
import { type GameCode, root } from '../game';
import { lettersOf } from './letters';

test('the many characters that can be written come with their modes, and with no other pack', async () => {
  const table = `${root}src/engines/configs/zi_json.ts`;
  const game = { importedBy: async () => new Set([table]) } as unknown as GameCode;
  const countOf = async (file: string) =>
    (await lettersOf(game, { id: 'pond' }, [file])).letters.length;
  // The table counts as imported both times, but its characters are skipped unless a file of the
  // pack lies under the handwriting levels.
  expect(await countOf('src/scenes/start/scene.ts')).toBe(0);
  expect(await countOf('src/levels/handwriting/fightMode/scene.ts')).toBeGreaterThan(400);
});

test('the second font of the legal pages has the letters of who publishes the game', async () => {
  const files = ['policy/texts.ts', 'policy/scene.ts'].map(
    (file) => `${root}src/OvScripts/${file}`,
  );
  const game = { importedBy: async () => new Set(files) } as unknown as GameCode;
  // The folder of pack.ts is what brings in the settings. The list would stay empty if no imported
  // file named the second font.
  const { bookLetters } = await lettersOf(game, { id: 'policy' }, ['src/OvScripts/policy/pack.ts']);
  expect([...settings.company.name].filter((letter) => !bookLetters.includes(letter))).toEqual([]);
});
