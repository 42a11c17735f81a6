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
import { playCarelessly } from './careless';
import { goOnAfterLoss, stopEarly, type Weakness, weaknesses, winClumsily } from './clumsy';
import { drawingsOf } from './open-for-test';
import { openLevel } from './open-level';
import { excusesOf, playsOf } from './plays-of';
import { type Play, run } from './script';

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

async function openFresh(level: string, { host, topic }: Play): Promise<Node> {
  freshGame();
  poseAs(device, host ?? null);
  return openLevel(level, topic);
}

/** Once more, by people as they are. With a weakness of their own: by a hand that has only this one. */
async function playClumsily(level: string, only?: Weakness): Promise<void> {
  await drawingsOf(level);
  const plays = await playsOf(level);
  const excuses = await excusesOf(level);
  const won = plays.find(({ ends }) => ends === 'won');
  const lost = plays.find(({ ends }) => ends === 'lost');
  if (!won || (only && only in excuses)) return;
  const has = only ? [only] : weaknesses.filter((name) => !(name in excuses));
  const tries: [Play, () => Promise<void>][] = [[won, () => winClumsily(won, has)]];
  if (!only && !('stepsTwice' in excuses))
    tries.push([
      won,
      async () => {
        // Where everything twice goes wrong, once.
        if (await stopEarly(won)) return;
        await openFresh(level, won);
        await stopEarly(won, false);
      },
    ]);
  if (!only && lost) tries.push([lost, () => goOnAfterLoss(won, lost)]);
  for (const [play, go] of tries) {
    await openFresh(level, play);
    await go();
    expect(errors.list).toEqual([]);
  }
}

/**
 * Some levels have no end; all others can be won. Where a clumsy hand fails, `CLUMSY=. npx vitest …`
 * tells which of its weaknesses it was.
 */
export function playAll(family: string, endless: string[] = []): void {
  const levels = levelsIn(family);
  test.each(levels)('%s', (level) => playScripts(level, endless.includes(level)));
  test.each(levels)('%s by a clumsy hand', (level) => playClumsily(level));
  const wanted = weaknesses.filter((name) => name.match(process.env.CLUMSY ?? '^$'));
  const each = levels.flatMap((level) => wanted.map((name) => [level, name] as const));
  if (each.length > 0) test.each(each)('%s %s', playClumsily);
}

/**
 * After one careless act at any moment a level can still be ended. `CARELESS=400 npx vitest …` plays so
 * many games of each; one that stays open need not be a fault, as long as there is another way to end.
 */
export function endAll(family: string, except: string[] = []): void {
  const games = Number(process.env.CARELESS ?? 2);
  const levels = levelsIn(family).filter((level) => !except.includes(level));
  const endsAfter = (level: string) => endCarelessly(level, games);
  test.each(levels)('%s ends after a careless act', endsAfter, 10_000 + games * 5000);
}

async function endCarelessly(level: string, games: number): Promise<void> {
  await drawingsOf(level);
  const plays = (await playsOf(level)).filter(({ ends, host }) => ends === 'won' && !host);
  const open: string[] = [];
  for (let seed = 1; seed <= games; seed++) {
    await openFresh(level, plays[0]);
    const act = await playCarelessly(plays, seed);
    if (act) open.push(`${seed}: ${act}`);
    expect(errors.list).toEqual([]);
  }
  expect(open).toEqual([]);
}

async function playScripts(level: string, isEndless: boolean): Promise<void> {
  await drawingsOf(level);
  const plays = await playsOf(level);
  expect(plays.map(({ ends }) => ends)).toContain(isEndless ? null : 'won');
  // A clip that a bundle lacks is silent in the game, and only a warning tells.
  const warnings = vi.spyOn(console, 'warn');
  for (const play of plays) {
    expect(alreadyDropped(await openFresh(level, play))).toEqual([]);
    await run(play);
    expect(errors.list).toEqual([]);
    expect(warnings).not.toHaveBeenCalled();
  }
  warnings.mockRestore();
}
