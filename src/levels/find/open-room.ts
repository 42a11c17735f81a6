import { openForTest } from '../../play/open-for-test';
import { levelFindSpriteBase } from './levelFindSpriteBase';

/** For tests: a room to search on its real scene. */
export async function openRoom(name: string, host?: string): Promise<levelFindSpriteBase> {
  const level = (await openForTest(name, host)).getBelow(levelFindSpriteBase);
  if (!level) throw new Error(`"${name}" is no room to search`);
  return level;
}
