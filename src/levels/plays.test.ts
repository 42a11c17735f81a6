// Every level on its real scene: won by its play scripts, and lost in each way there is.
import { beforeEach, expect, onTestFinished, test } from 'vitest';
import { drawWith } from '../../art/pictures/draw';
import { device, makeDevice } from '../engines/device';
import { poseAs } from '../engines/pose';
import { folders, levels, packs } from '../packs';
import { openLevel } from '../play/open-level';
import { playsOf } from '../play/plays-of';
import { run } from '../play/script';
import { shellArt } from '../play/shell-art';
import { bundles } from '../stage/bundles';
import { errors } from '../stage/errors';
import { pictures } from '../stage/pictures';
import { stage } from '../stage/stage';

const art = import.meta.glob<{ drawings: Parameters<typeof drawWith>[0] }>('./**/art.ts', {
  eager: true,
});
const inFolder = <T>(files: Record<string, T>, folder: string, name: string): T | undefined =>
  files[`${folders[folder].replace('src/levels', '.')}/${name}`];

for (const pack of packs) bundles.define(pack);
beforeEach(() => stage.reset());

test.each(Object.keys(levels))('%s', async (folder) => {
  const drawings = { ...shellArt, ...inFolder(art, folder, 'art.ts')?.drawings };
  onTestFinished(pictures.add(drawWith(drawings)) as () => void);
  const plays = await playsOf(folder);
  expect(plays.map(({ ends }) => ends)).toContain('won');
  for (const play of plays) {
    stage.reset();
    Object.assign(device, makeDevice());
    poseAs(device, play.host ?? null);
    await openLevel(folder);
    await run(play);
    expect(errors.list).toEqual([]);
  }
});
