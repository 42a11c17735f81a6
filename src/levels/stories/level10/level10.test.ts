/*
 * Checks limits and touches in the dog level: how often it asks, how many pots and flowers there
 * can be, and what lies on top. Most tests count the clips heard after a list of steps; the last
 * looks at the draw order while a finger is still down.
 */
import { expect, test } from 'vitest';
import { Player } from '../../../play/player';
import { drag, type Step, tap, wait } from '../../../play/script';
import { after } from '../after';

const story = (...steps: Step[]) => after('level10', ...steps);

// The dog asks only while it stands idle, and a first touch ends the asking: one request was
// already heard by then.
test.each<[string, Step[], number]>([
  ['again to who only looks', [wait(25)], 3],
  ['once to who has begun', [wait(2), tap('Zhu'), wait(23)], 1],
])('the dog says what it wants %s', async (_, steps, times) => {
  const { heard } = await story(...steps);
  expect(heard.filter((clip) => clip === 'want')).toHaveLength(times);
});

// The fifth try has to stay silent. 'en' would mean that the pot had reached the dog instead of
// the kennel.
test('the pot has four little ones and no more', async () => {
  const cook = [drag('Guo', 'kennel'), wait(1)];
  const { heard } = await story(...[1, 2, 3, 4, 5].flatMap(() => cook));
  expect(heard.filter((clip) => clip === 'guo')).toHaveLength(4);
  for (const no of ['en', 'mainSound/wrong']) expect(heard).not.toContain(no);
});

// One flower is there from the start, so six taps may add four.
test('there are five flowers at most, also by taps where they will grow', async () => {
  const places = [-110, 110].flatMap((x) => [tap(['Hua', x, 110]), tap(['Hua', x, -110])]);
  const { heard } = await story(...places, tap('Hua', 2));
  expect(heard.filter((clip) => clip === 'flower')).toHaveLength(4);
});

test('a flower that was carried about is not tapped', async () => {
  // It ends where it began, so only the way between tells it from a tap.
  const there: Step = {
    words: 'there and back',
    async run(player) {
      const from = await player.down('Hua');
      const far = { x: from.x + 60, y: from.y };
      await player.move(0.2, [from, far]);
      await player.move(0.2, [far, from]);
      await player.up(from);
    },
  };
  const { heard } = await story(there);
  expect(heard).not.toContain('flower');
});

// Hua comes before Zhu in the scene and lies below it at rest. After the finger lifts it stays on
// top while it glides home.
test('what a finger carries lies on top until it is home', async () => {
  const { level } = await after('level10');
  const isOnTop = () => {
    const order = level.node.drawOrder;
    return order.indexOf(level.child('Hua')) > order.indexOf(level.child('Zhu'));
  };
  const player = new Player();
  const from = await player.down('Hua');
  expect(isOnTop()).toBe(true);
  await player.up(from);
  expect(isOnTop()).toBe(true);
  await player.pass(0.3);
  expect(isOnTop()).toBe(false);
});
