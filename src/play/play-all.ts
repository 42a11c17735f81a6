// For the tests of a family: every level on its real scene, won by its play scripts, and lost in each
// way there is.
import { expect, test, vi } from 'vitest';
import { device } from '../engines/device';
import { freshGame } from '../engines/freshGame';
import { poseAs } from '../engines/pose';
import { ScenePiece } from '../levels/baseScript/ScenePiece';
import { folders } from '../packs';
import { Collider } from '../stage/contacts';
import { errors } from '../stage/errors';
import { polygonsOverlap } from '../stage/geometry';
import type { Node } from '../stage/node';
import { weaknesses } from './clumsy';
import { drawingsOf } from './open-for-test';
import { openLevel } from './open-level';
import { excuseOf, playsOf } from './plays-of';
import { run } from './script';

/** The levels of a family, by the name of its folder. */
export const levelsIn = (family: string): string[] =>
  Object.keys(folders).filter((level) => `${folders[level]}/`.startsWith(`src/levels/${family}/`));

/** Pieces of a story scene that would be dropped without being moved. */
function alreadyDropped(level: Node): string[] {
  const all: Collider[] = [];
  level.walk((node) => all.push(...node.components.filter((one) => one instanceof Collider)));
  return all.flatMap((own) => {
    const { drop, contact } = own.node.getAbove(ScenePiece)?.gestures ?? {};
    return all
      .filter(({ tag }) => tag in { ...drop, ...contact })
      .filter((area) => area !== own && area.node.live)
      .filter((area) => polygonsOverlap(own.worldPoints, area.worldPoints))
      .map((area) => `${own.node.name} in ${area.node.name}`);
  });
}

/** Wins it once more with a hand that has a weakness. */
async function playClumsily(level: string, weakness: string): Promise<void> {
  await drawingsOf(level);
  const plays = await playsOf(level);
  const won = plays.find(({ ends }) => ends === 'won');
  const lost = plays.find(({ ends }) => ends === 'lost');
  if (!won || (await excuseOf(level, weakness))) return;
  const first = weakness === 'goesOnAfterLoss' ? lost : won;
  if (!first) return;
  freshGame();
  poseAs(device, first.host ?? null);
  await openLevel(level, first.topic);
  await weaknesses[weakness](won, lost);
  expect(errors.list).toEqual([]);
}

/**
 * A level meets some weaknesses in every run, by its name always the same, so that a family as a whole
 * meets them all. `CLUMSY=tapsTwice npx vitest …` chooses one for all levels, `CLUMSY=.` takes all.
 */
function weaknessesFor(level: string): string[] {
  const names = Object.keys(weaknesses);
  const wanted = process.env.CLUMSY;
  if (wanted) return names.filter((name) => name.match(wanted));
  const first = [...level].reduce((sum, letter) => sum * 7 + letter.charCodeAt(0), 0);
  return [0, 3, 6].map((step) => names[(first + step) % names.length]);
}

/** Some levels have no end; all others can be won. */
export function playAll(family: string, endless: string[] = []): void {
  const levels = levelsIn(family);
  test.each(levels)('%s', (level) => playScripts(level, endless.includes(level)));
  const clumsy = levels.flatMap((level) => weaknessesFor(level).map((name) => [level, name]));
  test.each(clumsy)('%s %s', playClumsily);
}

async function playScripts(level: string, isEndless: boolean): Promise<void> {
  await drawingsOf(level);
  const plays = await playsOf(level);
  expect(plays.map(({ ends }) => ends)).toContain(isEndless ? null : 'won');
  // A clip that a bundle lacks is silent in the game, and only a warning tells.
  const warnings = vi.spyOn(console, 'warn');
  for (const play of plays) {
    freshGame();
    poseAs(device, play.host ?? null);
    expect(alreadyDropped(await openLevel(level, play.topic))).toEqual([]);
    await run(play);
    expect(errors.list).toEqual([]);
    expect(warnings).not.toHaveBeenCalled();
  }
  warnings.mockRestore();
}
