import { expect, test } from 'vitest';
import { type GameCode, root } from '../game';
import { lettersOf } from './letters';

test('the many characters that can be written come with their modes, and with no other pack', async () => {
  const table = `${root}src/engines/configs/zi_json.ts`;
  const game = { importedBy: async () => new Set([table]) } as unknown as GameCode;
  const countOf = async (file: string) =>
    (await lettersOf(game, { id: 'pond' }, [file])).letters.length;
  expect(await countOf('src/scenes/start/scene.ts')).toBe(0);
  expect(await countOf('src/levels/handwriting/fightMode/scene.ts')).toBeGreaterThan(400);
});
