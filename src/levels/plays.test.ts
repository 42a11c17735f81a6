// Every level on its real scene: won by its play scripts, and lost in each way there is.
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { drawWith } from '../../art/pictures/draw';
import { device, makeDevice } from '../engines/device';
import { poseAs } from '../engines/pose';
import { folders, levels, packs } from '../packs';
import { openLevel } from '../play/open-level';
import { playsOf } from '../play/plays-of';
import { run } from '../play/script';
import { shellArt } from '../play/shell-art';
import { bundles } from '../stage/bundles';
import { Collider } from '../stage/contacts';
import { errors } from '../stage/errors';
import { polygonsOverlap } from '../stage/geometry';
import type { Node } from '../stage/node';
import { pictures } from '../stage/pictures';
import { stage } from '../stage/stage';
import { ScenePiece } from './baseScript/ScenePiece';

/**
 * Loaded at once, so that a level's drawings can be looked up without waiting.
 */
const art = import.meta.glob<{ drawings: Parameters<typeof drawWith>[0] }>('./**/art.ts', {
  eager: true,
});
/**
 * The glob's keys are relative to this folder, so `src/levels/papers/level195` has to become
 * `./papers/level195`. A folder without the file gives undefined.
 */
const inFolder = <T>(files: Record<string, T>, folder: string, name: string): T | undefined =>
  files[`${folders[folder].replace('src/levels', '.')}/${name}`];

// Levels are opened from these bundles, so they are defined before any test runs.
for (const pack of packs) bundles.define(pack);
beforeEach(() => stage.reset());
afterEach(() => vi.restoreAllMocks());

/** Pieces of a story scene that would be dropped without being moved. */
function alreadyDropped(level: Node): string[] {
  const all: Collider[] = [];
  level.walk((node) => all.push(...node.components.filter((one) => one instanceof Collider)));
  return all.flatMap((own) => {
    // Both are keyed by the tag of the area they react to; a collider with no `ScenePiece` above
    // it has neither and matches nothing.
    const { drop, contact } = own.node.getAbove(ScenePiece)?.gestures ?? {};
    return all
      .filter(({ tag }) => tag in { ...drop, ...contact })
      .filter((area) => area !== own && polygonsOverlap(own.worldPoints, area.worldPoints))
      .map((area) => `${own.node.name} in ${area.node.name}`);
  });
}

test.each(Object.keys(levels))('%s', async (folder) => {
  // The level's own drawings come last and win over shell art of the same name.
  const drawings = { ...shellArt, ...inFolder(art, folder, 'art.ts')?.drawings };
  onTestFinished(pictures.add(drawWith(drawings)) as () => void);
  const plays = await playsOf(folder);
  // A level with no winning play fails here, before anything is played.
  expect(plays.map(({ ends }) => ends)).toContain('won');
  // A clip that a bundle lacks is silent in the game, and only a warning tells.
  const warnings = vi.spyOn(console, 'warn');
  for (const play of plays) {
    // Each play starts on an empty stage and a fresh device, so nothing saved by the play before
    // can help it. The host is set before the level opens.
    stage.reset();
    Object.assign(device, makeDevice());
    poseAs(device, play.host ?? null);
    // Overlaps are looked for before the first step, while the pieces still lie where the scene
    // put them.
    expect(alreadyDropped(await openLevel(folder))).toEqual([]);
    await run(play);
    // Checked after each play, so a play that reaches its ending still fails on a collected error.
    expect(errors.list).toEqual([]);
    expect(warnings).not.toHaveBeenCalled();
  }
});
