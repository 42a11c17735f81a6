/*
 * Checks the sound manager against the real audio and bundles, with small clips defined here and
 * time moved by hand. The cases cover the promise that a clip's end is always told, switches that
 * outlast a new manager, and shared clips that fail or come late. Each test starts from a fresh
 * game and a newly loaded manager.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Player } from '../../play/player';
import { audio } from '../../stage/audio';
import { bundles } from '../../stage/bundles';
import { errors } from '../../stage/errors';
import { node } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { device } from '../device';
import { freshGame } from '../freshGame';
import { services } from '../gameEngine';
import { soundManager } from './soundManager';

const clip = { file: 'bark', seconds: 0.4 };
/**
 * The text is what sets this clip apart: with the sound off, playSound still gives an id for it.
 */
const line = { ...clip, text: '汪！' };
const dating = { file: 'dating', seconds: 40 };
bundles.define({
  id: 'test',
  sounds: {
    // A path is cut at its first slash, so "level1/deep/bark" looks for "deep/bark" in this
    // bundle.
    level1: async () => ({ bark: clip, 'deep/bark': clip, line }),
    mainSound: async () => ({ dating }),
  },
});

const player = new Player();
let sounds: soundManager;
beforeEach(async () => {
  freshGame();
  audio.speaker = { ...audio.speaker, canPlay: () => true };
  sounds = new soundManager();
  await sounds.loadManager();
});

// The last column counts the steps of 0.1 s after the starting one: the clip of 0.4 s takes 4,
// while a silent or missing one ends after 1.
test.each([
  ['plays', 'level1/bark', true, 4],
  ['lies deeper in its bundle', 'level1/deep/bark', true, 4],
  ['has the sound off', 'level1/bark', false, 1],
  ['is missing', 'level1/moo', true, 1],
  ['has no bundle yet', 'level2/bark', true, 1],
  ['has no bundle at all', 'bark', true, 1],
])('a clip that %s tells its end', async (_, path, sound, frames) => {
  await sounds.loadSoundBundle('level1');
  sounds.m_soundEnabled = sound;
  let ended = 0;
  void sounds.playSound(path, () => {
    ended++;
  });
  let waited = 0;
  // The first frame only starts it.
  for (stage.step(0.1); ended === 0 && waited < 20; waited++) stage.step(0.1);
  // Another second passes, so that an end told twice would be counted.
  await player.pass(1);
  expect([waited, ended, errors.list]).toEqual([frames, 1, []]);
});

test.each([
  ['setSoundEnabled', 'isSoundEnabled'],
  ['setVibrateEnabled', 'isVibrateEnabled'],
] as const)('what %s switches off is still off at the next start', async (change, isOn) => {
  sounds[change](false);
  const next = new soundManager();
  await next.loadManager();
  expect(next[isOn]()).toBe(false);
});

test('the switches: silence comes at once, lasts, and leaves only lines that can be read', async () => {
  device.vibrate = vi.fn();
  await services().miniGameSrv.loadService();
  await sounds.loadSoundBundle();
  expect(audio.musicPlaying).toEqual(dating);
  sounds.playVibrate();
  sounds.setSoundEnabled(false);
  sounds.setVibrateEnabled(false);
  // Ignored while the sound is off, which is why the volume is still 1 below.
  sounds.Volume = 0.5;
  expect([audio.musicPlaying, sounds.Volume]).toEqual([null, 1]);
  sounds = new soundManager();
  await sounds.loadManager();
  // The second name wins, so "level1" is loaded; with a name given, the menu music is not started.
  await sounds.loadSoundBundle('level', 'level1');
  sounds.playMusic('level1/bark');
  sounds.playVibrate();
  const ids = ['bark', 'line'].map((name) => sounds.playSound(`level1/${name}`));
  await player.pass(0.1);
  expect(await Promise.all(ids)).toEqual([undefined, expect.any(Number)]);
  expect(audio.musicPlaying).toBeNull();
  // The one call is from before the switch; the new manager read it as off and stayed still.
  expect(device.vibrate).toHaveBeenCalledExactlyOnceWith(15);
});

test('shared clips that fail to come keep nobody waiting; late ones bring no music into a level', async () => {
  // Only the first load fails. The manager catches that, so the await returns and no bundle is
  // kept.
  vi.spyOn(bundles, 'load').mockRejectedValueOnce(new Error('down'));
  await sounds.loadSoundBundle();
  expect(sounds.getSoundBundle('mainSound/')).toBeUndefined();
  // A canvas with this layer is how the manager tells that a level is being played.
  stage.run([node('Canvas', node('GamePlayLayer'))]);
  await sounds.loadSoundBundle();
  expect(sounds.getSoundBundle('mainSound/')).toBeDefined();
  expect(audio.musicPlaying).toBeNull();
});
