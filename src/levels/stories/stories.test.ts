/*
 * Checks that names written in the story levels lead somewhere: sounds to entries of the sound
 * tables, clips to figures in the scene. It searches the source text of each folder with patterns
 * and compares the finds with the opened level. A last test plays three levels on a phone held
 * sideways.
 */
import { expect, test } from 'vitest';
import type { Sound } from '../../kit/sounds';
import { openForTest } from '../../play/open-for-test';
import { levelsIn } from '../../play/play-all';
import { playsOf } from '../../play/plays-of';
import { run } from '../../play/script';
import { stage } from '../../stage/stage';
import { ScenePiece } from '../baseScript/ScenePiece';
import { clipsOf } from '../record';
import { after } from './after';

/**
 * Loaded as raw text, not run, and each file only when asked for.
 */
const files = import.meta.glob<string>('./*/*.ts', { query: '?raw', import: 'default' });
const tables = import.meta.glob<{ sounds: Record<string, Sound> }>('./*/sounds.ts');

async function scriptsOf(folder: string): Promise<string> {
  const own = Object.keys(files).filter((file) => file.startsWith(`./${folder}/`));
  return (await Promise.all(own.map((file) => files[file]()))).join('\n');
}

test.each(levelsIn('stories'))('%s: every clip and sound that it names exists', async (folder) => {
  const { level } = await after(folder);
  const text = await scriptsOf(folder);
  // Finds literal names after a call or a property called sound. Names with a slash, such as the
  // shared ones under mainSound, do not match, nor do names held in variables.
  const named = [...text.matchAll(/\bsound(?:\(|: )'(\w+)'/g)].map(([, sound]) => sound);
  level.node.walk((node) => {
    const { answers = {} } = node.get(ScenePiece)?.gestures ?? {};
    // Called for the lookup alone; the result is not needed.
    for (const name of Object.keys(answers)) level.child(name);
    named.push(...Object.values(answers));
  });
  // A level may have no clips of its own.
  const { sounds } = (await tables[`./${folder}/sounds.ts`]?.()) ?? { sounds: {} };
  const paths = Object.keys(sounds).map((name) => `${clipsOf(level.levelInfo)}/${name}`);
  // One way only: each name used must have an entry, while entries that nobody names are allowed.
  expect(paths).toEqual(expect.arrayContaining(named.map((name) => level.pathOf(name))));
  // Both who and clip must be literals to be found. An actor without a figure has an empty list of
  // clips, so the check fails and reports who it was.
  for (const [, who, clip] of text.matchAll(/\.(?:play|loop)\('([\w/]+)', '(\w+)'\)/g))
    expect(Object.keys(level.actor(who).figure?.clips ?? {}), who).toContain(clip);
});

test.each(['level20', 'level59', 'level66'])(
  '%s: a phone held sideways has no button over what stands low',
  async (level) => {
    // Takes the first play in the list, so a winning one has to stand there.
    const [won] = await playsOf(level);
    await openForTest(level);
    // Resized after opening, so the level has to cope with a turn of the phone while it runs.
    stage.resize(844, 390, { left: 47, right: 47, bottom: 21 });
    await run(won);
  },
);
