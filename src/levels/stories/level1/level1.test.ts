/*
 * Plays the first level with simulated fingers and checks its timing, its sounds and how it ends.
 * Most tests hand a list of steps to after() and look at the level or the clips that were heard.
 * Those that need several fingers or exact moments go on with a Player of their own, which acts on
 * the level that after() has opened, so after() has to come first.
 */
import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { drag, endingOf, swipe, wait } from '../../../play/script';
import { after } from '../after';

/**
 * From the drop he needs 0.7 + 0.9 s to arrive and 4.9 s until he is out, so the gap is free after
 * 6.5 s. At 7.4 s his happy double takes his place.
 */
const uses = (man: string) => [drag(man, 'door'), wait(7.5)];

// The last one loses 1.6 + 5 + 9 = 15.6 s after he was let go. The 3 + 12 s that count here stay
// below that, and one more second passes it; the 60 s of the pause must not count.
test('nobody is too late while the tips are read', async () => {
  const { level } = await after('level1', ...uses('ren1'), ...uses('ren2'), drag('ren3', 'door'));
  const player = new Player();
  await player.pass(3);
  level.pauseGame();
  await player.pass(60);
  expect(level.hadEnd).toBe(false);
  level.resumeGame();
  await player.pass(12);
  expect(level.hadEnd).toBe(false);
  await player.pass(1);
  expect(level.hadEnd).toBe(true);
});

// Whoever is let go in the gap counts as inside at once. The scolding therefore depends on a count
// taken before the drop is handled, or the first man would be sent back because of himself.
test('who is next is not sent back to the queue', async () => {
  const { heard } = await after('level1', drag('ren1', 'door'), wait(1));
  expect(heard).not.toContain('normal_speak1');
  const { heard: busy } = await after('level1', drag('ren1', 'door'), drag('ren2', 'door'));
  expect(busy).toContain('normal_speak1');
});

test.each([
  ['two', ['ren1', 'ren2'], []],
  ['a pair and one more', ['ren1', 'ren2', 'ren3'], ['normal_hc', 'normal_fight']],
])('%s are stuck in the door', async (_who, [first, second, third], clips) => {
  // Each friend is dropped on the next, so the one dragged to the door carries the others. With
  // three, ren2 hangs on ren3 and ren1 on ren2: ren3 has just one man directly linked, which is
  // why 'normal_speak2' is heard for the crowd too. It comes 1.5 s after the drop, just within the
  // last wait.
  const friends = [drag(first, second), wait(0.5)];
  if (third) friends.push(drag(second, third), wait(0.5));
  const { heard } = await after('level1', ...friends, drag(third ?? second, 'door'), wait(1.6));
  expect(heard).toEqual(expect.arrayContaining([...clips, 'normal_speak2']));
});

// The nearest man, ren3, stands 88 to the side of her, and the men's boxes are 70 wide, so they do
// not overlap.
test('nobody is linked to a man whom he does not touch', async () => {
  const { heard } = await after('level1', drag('ren1', 'Ayi'), wait(0.3));
  expect(heard).not.toContain('pair');
});

/** Fingers that take these men together, and let them go in the gap some time after each other. */
async function atOnce(names: string[], seconds: number): Promise<Player> {
  // Every finger is down before the first is lifted. A man taken while nobody is inside stays free
  // to enter for that whole drag, even when another gets there before him.
  await after('level1');
  const player = new Player();
  const from = await Promise.all(names.map((name) => player.place(name)));
  const door = await player.place('door');
  for (const [i, place] of from.entries()) await player.press(place, i + 1);
  await player.move(0.3, ...from.map((place): [typeof place, typeof place] => [place, door]));
  for (const i of names.keys()) {
    await player.up(door, i + 1);
    await player.pass(seconds);
  }
  return player;
}

/** The last one is pushed on, and the page that it leads to. */
async function endOf(player: Player) {
  // No page may be open yet, or the push would prove nothing. It is the fourth count at the door
  // after three arrivals, and the win follows 2 s later.
  expect(endingOf(player)).toBe(null);
  await swipe('ren3', 0, 90).run(player);
  await player.pass(7);
  return endingOf(player);
}

// At 0.3 s the second arrives while the first is inside and has to wait for him to leave. At 5 s
// he arrives after 6.6 s, about when the first comes out at 6.5 s, so the turn changes hands at
// the closest moment.
test.each([0.3, 5])('who comes %d s after another waits, but not for ever', async (seconds) => {
  const player = await atOnce(['ren1', 'ren2'], seconds);
  await player.pass(15);
  expect(player.find('ren1') ?? player.find('ren2')).toBeNull();
  await drag('ren3', 'door').run(player);
  await player.pass(2);
  expect(await endOf(player)).toBe('won');
});

// The two before him are out after about 11.4 s, and his 14 s begin then. Counted from his own
// arrival at 2 s they would be over before these 20 s are.
test('the last of three that come together has his time after the others', async () => {
  const player = await atOnce(['ren1', 'ren2', 'ren3'], 0.2);
  await player.pass(20);
  expect(player.find('ren1') ?? player.find('ren2')).toBeNull();
  expect(await endOf(player)).toBe('won');
});
