// What is seen and heard on the way, which a play script does not tell.
import { expect, test, vi } from 'vitest';
import { drawWith } from '../../../art/pictures/draw';
import { freshGame } from '../../engines/freshGame';
import { levels, packs } from '../../packs';
import { openLevel } from '../../play/open-level';
import { Player } from '../../play/player';
import { drag, type Step, swipe, tap, wait } from '../../play/script';
import { shellArt } from '../../play/shell-art';
import { bundles } from '../../stage/bundles';
import { Sprite } from '../../stage/looks';
import { pictures } from '../../stage/pictures';
import type { level13 } from '../level13/level13';
import { ScenePiece } from './ScenePiece';
import { StoryLevel } from './StoryLevel';

const art = import.meta.glob<{ drawings: Parameters<typeof drawWith>[0] }>('../*/art.ts', {
  eager: true,
});
for (const pack of packs) bundles.define(pack);
// All tables become one before drawing: where two use the same name, the later art.ts wins over an
// earlier one and over the shell.
pictures.add(drawWith(Object.assign({}, shellArt, ...Object.values(art).map((f) => f.drawings))));

/** The level after these steps, and which of its clips were heard. */
async function after(folder: string, ...steps: Step[]) {
  freshGame();
  const level = (await openLevel(folder)).getBelow(StoryLevel) as StoryLevel;
  // The spy comes after the opening, so clips asked for while the level opens are missing from
  // what was heard; those of the first half second are in it.
  const sound = vi.spyOn(level, 'sound');
  const player = new Player();
  await player.pass(0.5);
  for (const step of steps) await step.run(player);
  return { level, heard: sound.mock.calls.map(([clip]) => clip) };
}

const files = import.meta.glob<string>('../*/*.ts', {
  query: '?raw',
  import: 'default',
  eager: true,
});
const tables = import.meta.glob<{ sounds: object }>('../*/sounds.ts', { eager: true });
/**
 * The slash behind the folder matters: without it level1 would also take in the files of level10.
 */
const scriptsOf = (folder: string) =>
  Object.keys(files)
    .filter((file) => file.startsWith(`../${folder}/`))
    .map((file) => files[file])
    .join('\n');
/**
 * A level counts as a story when the text of one of its own files says so; nothing has to be
 * registered here.
 */
const stories = Object.keys(levels).filter((folder) =>
  scriptsOf(folder).includes('extends StoryLevel'),
);

test.each(stories)('%s: every clip and sound that it names exists', async (folder) => {
  const { level } = await after(folder);
  const text = scriptsOf(folder);
  // Takes the name from both a call and a property: sound('broke') and sound: 'opens' give broke
  // and opens. A name put together while running is not seen.
  const named = [...text.matchAll(/\bsound(?:\(|: )'(\w+)'/g)].map(([, sound]) => sound);
  level.node.walk((node) => {
    // The keys of answers are names of nodes and are looked up in the level; the values are names
    // of clips and join those found in the text.
    const { answers = {} } = node.get(ScenePiece)?.gestures ?? {};
    for (const name of Object.keys(answers)) level.child(name);
    named.push(...Object.values(answers));
  });
  const known = Object.keys(tables[`../${folder}/sounds.ts`].sounds);
  // The table may hold more than is named; only a name without an entry fails.
  expect(known).toEqual(expect.arrayContaining(named));
  // Reads the actor and the clip out of each play or loop call with two plain strings, and looks
  // the clip up in that actor's figure; an actor without a figure has no clips and so fails.
  for (const [, who, clip] of text.matchAll(/\.(?:play|loop)\('([\w/]+)', '(\w+)'\)/g))
    expect(Object.keys(level.actor(who).figure?.clips ?? {}), who).toContain(clip);
});

const candle = (word: string, seconds: number) => drag('Zhu', [word, 0, -95], 0.4, seconds);

// Both rows wait 25 seconds in all, so the tap after the first two is what brings three requests
// down to one.
test.each<[string, Step[], number]>([
  ['again to who only looks', [wait(25)], 3],
  ['once to who has begun', [wait(2), tap('Zhu'), wait(23)], 1],
])('level10: the dog says what it wants %s', async (_, steps, times) => {
  const { heard } = await after('level10', ...steps);
  expect(heard.filter((clip) => clip === 'want')).toHaveLength(times);
});

test('level10: a flower that was carried about is not tapped', async () => {
  const there: Step = {
    words: 'there and back',
    // The finger goes 60 to the right and ends exactly where it began. Start and end alone look
    // like a tap; only what happened between tells that it was carried.
    async run(player) {
      const from = await player.down('Hua');
      const far = { x: from.x + 60, y: from.y };
      await player.move(0.2, [from, far]);
      await player.move(0.2, [far, from]);
      await player.up(from);
    },
  };
  const { heard } = await after('level10', there);
  expect(heard).not.toContain('flower');
});

test('level10: what a finger carries lies on top until it is home', async () => {
  const { level } = await after('level10');
  const isOnTop = () => {
    // A later place in drawOrder lies nearer to the front, and Zhu, who isn't touched, is the
    // measure.
    const order = level.node.drawOrder;
    return order.indexOf(level.child('Hua')) > order.indexOf(level.child('Zhu'));
  };
  const player = new Player();
  const from = await player.down('Hua');
  expect(isOnTop()).toBe(true);
  await player.up(from);
  // Just let go, the flower is still on its way home and must not drop behind yet; 0.3 seconds
  // later it has to be back in its old order.
  expect(isOnTop()).toBe(true);
  await player.pass(0.3);
  expect(isOnTop()).toBe(false);
});

test('level11: what is left of 绳 has its rim, also after it was carried', async () => {
  const pull = swipe('sheng_3', -140, 0);
  const { level } = await after('level11', drag('Sheng3', 'Ti2'), wait(0.5), pull, wait(0.6));
  // Rims that are switched off don't count. The list must match as a whole, so a second rim left
  // active fails as well as a missing one.
  const rims = level.child('Sheng3/rims').children.filter(({ active }) => active);
  expect(rims.map((rim) => rim.get(Sprite)?.picture)).toEqual(['loose:绳/3-10']);
});

test('level12: the giant answers also while he drinks', async () => {
  const { heard } = await after(
    'level12',
    drag('shui', 'kuafuMouth'),
    wait(0.5),
    tap(['kuafu', 0, -110]),
  );
  expect(heard).toContain('xiao');
});

// The first two rows differ only in the seconds given to candle(): 1 is too short, 1.9 is enough.
// The third passes by without going to Lin at all.
test.each<[string, Step, boolean]>([
  ['who takes the light away too early is laughed at', candle('Lin', 1), true],
  ['nobody is laughed at for the way home', candle('Lin', 1.9), false],
  ['nor for passing by', drag('Zhu', { x: -225, y: -230 }), false],
])('level13: %s', async (_, step, isLaughedAt) => {
  const { heard } = await after('level13', wait(2), step, wait(1));
  expect(heard.includes('short')).toBe(isLaughedAt);
});

test('level13: a small demon that vanishes blows no candle out', async () => {
  const { level } = await after('level13', tap('Yao'), wait(2));
  // No time passes between this call and the drag, so the candle arrives while the demon is only
  // just vanishing.
  (level as level13).killAllXiaoYao();
  await drag('Zhu', 'XiaoYao', 0.1).run(new Player());
  expect(level.canMove).toBe(true);
});

test('level13: a candle that is blown out lights nothing more, and the lose page says why', async () => {
  const blownOut = [tap('Yao'), wait(3), drag('Zhu', 'XiaoYao', 0.8), wait(3)];
  const { level, heard } = await after('level13', ...blownOut);
  expect(heard).not.toContain('found');
  expect(level.levelInfo.loseText).toContain('吹蜡烛');
});

test('level14: a broken screen asks for nothing more', async () => {
  const { heard } = await after(
    'level14',
    drag('xsq', 'xsqArea'),
    wait(1.6),
    tap('xiong_nao1', 2),
    wait(2),
  );
  // Shows that the taps did break the screen; without this, the silence about power would prove
  // nothing.
  expect(heard).toContain('broke');
  expect(heard).not.toContain('noPower');
});

test('level15: the press opens above 100, and 力 that was in it jumps back', async () => {
  const up = (way: number) => swipe('touchNode', 0, way);
  // 95 stays short of 100, so after 0.6 seconds the press is back at 0. With 110 it goes on by
  // itself to 250, further than the finger pulled it.
  expect((await after('level15', up(95), wait(0.6))).level.child('touchNode').y).toBe(0);
  const { level } = await after(
    'level15',
    up(110),
    wait(0.6),
    drag('Li', 'liArea'),
    wait(1.3),
    drag('Li', 'bench'),
    wait(1.5),
  );
  expect(level.child('touchNode').y).toBe(250);
  expect(level.child('Li').position).toEqual({ x: -145, y: 75 });
});

test('level15: 力 before a shut press says what has to be done, also on the lose page', async () => {
  const tries = [1, 2, 3].flatMap(() => [drag('Li', 'liArea'), wait(2)]);
  const { level, heard } = await after('level15', ...tries);
  // The filter keeps the order and each repetition of these clips: two tries get the same answer,
  // the third gets li3, and one clip more or less would fail.
  expect(heard.filter((clip) => /^(li|shut)/.test(clip))).toEqual(['shut', 'shut', 'li3']);
  expect(level.levelInfo.loseText).toContain('抬起来');
});
