/*
 * Checks how names lead to packs, and when packs are fetched and forgotten. The tests share one
 * bundles object that is not reset, so each defines bundle names and pack ids of its own. Most of
 * them put in a fetchPack that logs the id and returns a function that logs the forgetting, which
 * makes the order of both visible.
 */
import { expect, test } from 'vitest';
import { bundles } from './bundles';
import { node } from './scene';

const give = (name: string) => async () => node(name);
// The part of a name before the first slash is the bundle. Two packs feed "pond" here, so one
// bundle can need several fetches.
bundles.define({
  id: 'lake',
  prefabs: { 'pond/Obj/duck': give('duck'), 'pond/Obj/frog': give('frog') },
  scenes: { 'pond/shore': async () => [node('Canvas')] },
  sounds: { pond: async () => ({ quack: { file: 'quack', seconds: 1 } }) },
});
bundles.define({ id: 'moor', prefabs: { 'pond/Level/reed': give('reed') } });

test('a bundle is its index; folders and scenes fetch their packs once and tell how far they are', async () => {
  const fetched: string[] = [];
  bundles.fetchPack = async (id, progress) => {
    fetched.push(id);
    progress(0.5);
    return () => {};
  };
  const steps: string[] = [];
  const tell = (done: number, all: number) => steps.push(`${done}/${all}`);
  expect(bundles.get('pond')).toBeUndefined();
  const pond = await bundles.load('pond');
  expect([bundles.get('pond'), pond.sounds.get('quack')?.seconds]).toEqual([pond, 1]);
  await pond.loadFolder('Obj', tell);
  await pond.preloadScene('shore', tell);
  // The folder tells 0/2 before it loads anything. The scene tells only its end, because its pack
  // is there already and the 0.5 from fetchPack doesn't come a second time.
  expect(steps).toEqual(['0/2', '1/2', '2/2', '100/100']);
  // Loading the bundle fetched "lake" for its clips, and folder and scene found it there. "moor"
  // is fetched only by the prefab below.
  expect(fetched).toEqual(['lake']);
  expect((await pond.loadPrefab('Level/reed')).name).toBe('reed');
});

test('of levels only those used last stay in memory', async () => {
  const names = ['a', 'b', 'c', 'd'];
  for (const id of names) {
    bundles.define({ id, isPassing: true, prefabs: { [`hills/${id}`]: give(id) } });
  }
  const steps: string[] = [];
  bundles.fetchPack = async (id) => {
    steps.push(id);
    return () => steps.push(`forget ${id}`);
  };
  const hills = await bundles.load('hills');
  // Back on "a", which must not lose its pictures when the next one comes.
  for (const name of ['a', 'b', 'c', 'a', 'd', 'a', 'b']) await hills.loadPrefab(name);
  // Three passing packs stay. The second "a" makes it the newest, so "d" pushes out b. Then c is
  // the oldest when b has to be fetched again.
  expect(steps).toEqual(['a', 'b', 'c', 'd', 'forget b', 'b', 'forget c']);
});

test('what stands on the screen is never forgotten, and of shared clips only its own come', async () => {
  const names = ['s', 't', 'u', 'v', 'w', 'x'];
  for (const id of names) {
    // The packs all give a clip named "hum" to the one bundle "tune". The later table overwrites
    // the earlier one, so the file tells whose clips came last.
    const sounds = { tune: async () => ({ hum: { file: id, seconds: 1 } }) };
    const prefabs = { [`cliffs/${id}`]: give(id) };
    bundles.define({ id, isPassing: true, commons: [`place ${id}`], prefabs, sounds });
  }
  const steps: string[] = [];
  bundles.fetchPack = async (id) => {
    steps.push(id);
    // Each function writes into the log of the test that fetched the pack, so what is left over
    // from earlier tests can be forgotten here without showing up in these steps.
    return () => steps.push(`forget ${id}`);
  };
  const cliffs = await bundles.load('cliffs');
  const open = async (id: string) => {
    await cliffs.loadPrefab(id);
    return (await bundles.load('tune', `cliffs/${id}`)).sounds.get('hum')?.file;
  };
  expect(await open('s')).toBe('s');
  // Loading the clips fetches nothing more, as the prefab has already brought the pack and its
  // common one.
  expect(steps).toEqual(['s', 'place s']);
  bundles.stand('cliffs/s');
  // Five more levels are beyond both limits, three packs and four common ones, and would push out
  // s and its place if s were not standing.
  for (const id of names.slice(1)) expect(await open(id)).toBe(id);
  expect(steps.filter((step) => /forget (place )?s$/.test(step))).toEqual([]);
  // With x standing, s counts like the others again and goes with the next load.
  bundles.stand('cliffs/x');
  await open('t');
  expect(steps).toContain('forget s');
});

test('what levels share comes once, and stays while one of them does', async () => {
  const commons = { e: 'sand', f: 'sand', g: 'snow', h: 'ice', i: 'mud' };
  for (const [id, place] of Object.entries(commons)) {
    const prefabs = { [`dunes/${id}`]: give(id) };
    bundles.define({ id, commons: ['wind', place], isPassing: true, prefabs });
  }
  const steps: string[] = [];
  bundles.fetchPack = async (id) => {
    steps.push(id);
    return () => steps.push(`forget ${id}`);
  };
  const dunes = await bundles.load('dunes');
  for (const name of ['e', 'g', 'f', 'h']) await dunes.loadPrefab(name);
  // The pattern would also match a "forget", so this shows that nothing shared has been fetched
  // twice or given back so far.
  expect(steps.filter((step) => /wind|sand|snow/.test(step))).toEqual(['wind', 'sand', 'snow']);
  // Four common packs stay: wind for all, and one place for each of the three levels kept. Mud is
  // the fifth. Sand was used again by f and wind by every level, which leaves snow as the oldest.
  await dunes.loadPrefab('i');
  expect(steps).toContain('forget snow');
  expect(steps).not.toContain('forget sand');
  expect(steps).not.toContain('forget wind');
});

test('a failed load is told and tried again; what does not exist or is there twice is named', async () => {
  bundles.define({ id: 'sea', prefabs: { 'coast/crab': give('crab') } });
  let isOnline = false;
  bundles.fetchPack = async () => {
    if (!isOnline) throw new Error('no connection');
    return () => {};
  };
  // This works offline because "coast" has no clips, so that loading the bundle fetches no pack.
  const coast = await bundles.load('coast');
  await expect(coast.loadPrefab('crab')).rejects.toThrow('no connection');
  isOnline = true;
  expect((await coast.loadPrefab('crab')).name).toBe('crab');
  // The count goes down after a failed load too; otherwise a clock that waits for it would stand
  // still.
  expect(bundles.loading).toBe(0);
  await expect(coast.loadPrefab('whale')).rejects.toThrow('no prefab "coast/whale"');
  await expect(bundles.load('desert')).rejects.toThrow('no bundle "desert"');
  const again = { id: 'bay', prefabs: { 'coast/crab': give('crab') } };
  // define throws at once instead of rejecting, hence the function around it.
  expect(() => bundles.define(again)).toThrow('prefab "coast/crab" is there twice');
});
