// For tests: a room to search on its real scene, with the page around it.
import { drawWith } from '../../../art/pictures/draw';
import { freshGame } from '../../engines/freshGame';
import { packs } from '../../packs';
import { openLevel } from '../../play/open-level';
import { shellArt } from '../../play/shell-art';
import { bundles } from '../../stage/bundles';
import { pictures } from '../../stage/pictures';
import { levelFindSpriteBase } from './levelFindSpriteBase';

const art = import.meta.glob<{ drawings: Parameters<typeof drawWith>[0] }>('../lv*/art.ts', {
  eager: true,
});

for (const pack of packs) bundles.define(pack);
const drawings = Object.values(art).map((file) => file.drawings);
export const draw = drawWith(Object.assign({}, shellArt, ...drawings));
pictures.add(draw);

export async function openRoom(folder: string): Promise<levelFindSpriteBase> {
  freshGame();
  const level = (await openLevel(folder)).getBelow(levelFindSpriteBase);
  if (!level) throw new Error(`"${folder}" is no room to search`);
  return level;
}
