/*
 * Makes small slips of the finger in each story level and demands that none of them loses it by
 * itself. Slips are tried one after another on the same opening; when the level ends, the latest
 * ones are repeated singly on fresh openings to find the guilty.
 */
import { expect, test } from 'vitest';
import { LevelBase } from '../../Game/Base/LevelBase';
import { openForTest } from '../../play/open-for-test';
import { levelsIn } from '../../play/play-all';
import { Player } from '../../play/player';
import { excusesOf } from '../../play/plays-of';
import { endingOf } from '../../play/script';
import { type Slip, slip, slipsOn } from '../../play/slips';

const player = new Player();

/**
 * The 1.5 seconds let the opening pass before the first slip.
 */
async function open(name: string) {
  const top = await openForTest(name);
  await player.pass(1.5);
  return top;
}

/** Whether somebody loses by this alone. */
async function loses(name: string, one: Slip): Promise<boolean> {
  const top = await open(name);
  await slip(player, top, one);
  // Far longer than between slips, since a lost level may show its page late.
  await player.pass(8);
  return endingOf(player) === 'lost';
}

test.each(levelsIn('stories'))('%s: the first slip loses nothing', async (name) => {
  // Levels that give a reason for being excused from slips are passed over.
  if ('slips' in (await excusesOf(name))) return;
  const guilty: string[] = [];
  let top = await open(name);
  let latest: Slip[] = [];
  for (const one of slipsOn(top)) {
    await slip(player, top, one);
    await player.pass(1.5);
    // Keeps four at most: the last three and this one.
    latest = [...latest.slice(-3), one];
    if (!top.getBelow(LevelBase)?.hadEnd) continue;
    // An end takes its time: one of the last few has brought it, or all of them together.
    for (const suspect of latest) if (await loses(name, suspect)) guilty.push(suspect.words);
    // The ended level is of no more use, so the remaining slips go on with a new one.
    latest = [];
    top = await open(name);
  }
  expect(guilty).toEqual([]);
});
