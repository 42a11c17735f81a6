/*
 * Plays short scripts from the start of the level and then looks at what was heard or at the
 * level's own flags. Two tests go on from there by calling the level directly and letting time
 * pass with a new player.
 */
import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { drag, type Step, tap, wait } from '../../../play/script';
import { Node } from '../../../stage/node';
import { after } from '../after';
import { cyWord } from './demons';
import type { level13 } from './level13';

const story = (...steps: Step[]) => after('level13', ...steps);

// The demon still plays its vanishing when the candle arrives, but its collider is already off.
test('a small demon that vanishes blows no candle out', async () => {
  const { level } = await story(tap('Yao'), wait(2));
  (level as level13).killAllXiaoYao();
  await drag('Zhu', 'XiaoYao', 0.1).run(new Player());
  expect(level.canMove).toBe(true);
});

test('the demon laughs at a light on itself, not at one that begins to find something', async () => {
  const { heard } = await story(wait(2), drag('Zhu', ['Lin', 0, -95], 0.4, 1));
  expect(heard).not.toContain('noFear');
  const { heard: onIt } = await story(wait(2), drag('Zhu', 'Yao'));
  expect(onIt).toContain('noFear');
});

// One second of light gives 150 of 255. The three further seconds would be plenty to finish the
// character, had the demon not taken the light off it.
test('a candle that is blown out lights nothing more', async () => {
  const level = (await story(wait(2))).level as level13;
  const player = new Player();
  level.child('Jie').get(cyWord)?.setStartUp(true);
  await player.pass(1);
  void level.touchXiaoYao(level.child('Zhu'), new Node('XiaoYao'));
  await player.pass(3);
  expect(level.nameList).toEqual([]);
});
