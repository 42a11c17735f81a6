/*
 * Plays the first moves of the first play in play.ts, spies on the level's clip() and reads which
 * clip was asked for last: like2 while hider 2 still stands outside, hidden1 after a tap on
 * person1_1. Then it compares the boxes of the captions with that of the clock.
 */
import { expect, test, vi } from 'vitest';
import { Captions } from '../../../kit/captions';
import { openForTest } from '../../../play/open-for-test';
import { Player } from '../../../play/player';
import { tap } from '../../../play/script';
import { boxesOverlap } from '../../../stage/geometry';
import { levelHideSeekBase } from './levelHideSeekBase';
import { plays } from './play';

test('who stands right asks for silence only, and nobody talks over the clock', async () => {
  const top = await openForTest('level0040');
  const player = new Player();
  const level = top.getBelow(levelHideSeekBase) as levelHideSeekBase;
  const clip = vi.spyOn(level, 'clip');
  // Two of the three are hidden.
  for (const step of plays[0].steps.slice(0, 5)) await step.run(player);
  await player.pass(9);
  expect(clip.mock.lastCall).toEqual(['like2']);
  await tap('person1_1').run(player);
  expect(clip.mock.lastCall).toEqual(['hidden1']);
  await player.pass(0.3);
  const clock = level.nowWave?.node_countDown.worldBox;
  // Without Captions the list is empty and the next check fails, so the last check cannot pass for
  // want of bubbles.
  const bubbles = level.node.getBelow(Captions)?.node.children ?? [];
  expect(bubbles.length).toBeGreaterThan(0);
  expect(bubbles.filter(({ worldBox }) => clock && boxesOverlap(worldBox, clock))).toEqual([]);
});
