// For tests: any level on its real scene, with the page around it and all its drawings.
import { drawWith } from '../../art/pictures/draw';
import type { Drawing } from '../../art/pictures/svg';
import { device } from '../engines/device';
import { freshGame } from '../engines/freshGame';
import { poseAs } from '../engines/pose';
import { folders, packs } from '../packs';
import { bundles } from '../stage/bundles';
import type { Node } from '../stage/node';
import { pictures } from '../stage/pictures';
import { openLevel } from './open-level';
import { shellArt } from './shell-art';

const art = import.meta.glob<{ drawings: Record<string, Drawing> }>('../levels/**/art.ts');

for (const pack of packs) bundles.define(pack);

/** What a picture looks like; tests that measure pictures ask it. */
export let draw = drawWith(shellArt);
let forget = pictures.add(draw);

/** The drawings that belong to one level, beside those of the shell. */
export async function drawingsOf(level: string): Promise<void> {
  const own = await art[`${folders[level].replace('src', '..')}/art.ts`]?.();
  forget();
  draw = drawWith({ ...shellArt, ...own?.drawings });
  forget = pictures.add(draw);
}

/** In a plain browser, or in another host. */
export async function openForTest(level: string, host: string | null = null): Promise<Node> {
  freshGame();
  poseAs(device, host);
  await drawingsOf(level);
  return openLevel(level);
}
