/*
 * Checks the bookkeeping of sounds without hearing any: a fake speaker writes each call into a
 * log, and time passes only in steps of 0.1 s. An effect that is asked for begins in the next step
 * and loses time from the step after that, so a clip of 0.5 s ends in the sixth step. Music begins
 * at once and needs no step.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { audio, type Sound } from './audio';
import { stage } from './stage';

const bark: Sound = { file: 'bark', seconds: 0.5 };
const line: Sound = { file: 'x', seconds: 1, text: '谢谢！', voice: 'dog' };
let log: string[];
let loud: boolean;
const steps = (count: number) => {
  for (let i = 0; i < count; i++) stage.step(0.1);
};
// The speaker is built anew for each test, since some tests put their own play() into it.
beforeEach(() => {
  stage.reset();
  log = [];
  loud = true;
  audio.speaker = {
    canPlay: () => loud,
    play: (_, { file }) => log.push(`play ${file}`),
    stop: () => log.push('stop'),
    pause: () => log.push('pause'),
    resume: () => log.push('resume'),
    setVolume: (_, volume) => log.push(`volume ${volume}`),
  };
});
const ended = (sound: Sound) => audio.play(sound, 1, () => log.push(`end ${sound.file}`));

test('a clip starts after the handler, so a stop-all in it does not reach it; its end comes once', async () => {
  const id = ended(bark);
  audio.stopAll();
  expect(log).toEqual([]);
  steps(7);
  // The id is 1 because no clip has begun before: clear() leaves lastId alone, so this test has to
  // stay the first one that starts a sound. Of the seven steps the sixth brings the end, and the
  // seventh shows that it doesn't come again.
  expect([await id, log]).toEqual([1, ['play bark', 'end bark']]);
});

test('a clip has a speed and a volume of its own', () => {
  const volumes: number[] = [];
  audio.speaker.play = (_id, _clip, _loop, volume) => volumes.push(volume);
  // At double speed 0.5 s become 0.25 s, so 0.05 s are left after three steps and the fourth ends
  // it. The speaker gets 0.5 * 0.5 = 0.25 as the volume.
  audio.play({ ...bark, speed: 2, volume: 0.5 }, 0.5, () => log.push('end'));
  steps(3);
  expect([volumes, log]).toEqual([[0.25], []]);
  steps(1);
  expect(log).toEqual(['end']);
});

test('a stopped clip has no end, a paused one a later end, a frozen game none at all', async () => {
  const [first, second] = [ended(bark), ended(line)];
  steps(1);
  audio.stop(await first);
  audio.pause(await second);
  steps(20);
  audio.resume(await second);
  stage.freeze();
  steps(20);
  stage.thaw();
  expect(log.filter((word) => word.startsWith('end'))).toEqual([]);
  // Neither the pause nor the freeze took time from the line, so its whole second is still left
  // and the tenth of these steps ends it.
  steps(11);
  expect(log.at(-1)).toBe('end x');
});

test('all effects together can wait; music and what begins meanwhile go on', () => {
  audio.playMusic(line);
  ended(bark);
  steps(1);
  audio.pauseEffects();
  // The purr has no text, so the hush that pauseEffects leaves behind doesn't hold it. Only lines
  // that begin meanwhile are paused.
  ended({ ...bark, file: 'purr' });
  steps(7);
  expect(log).toEqual(['play x', 'play bark', 'pause', 'play purr', 'end purr']);
  audio.resumeEffects();
  steps(5);
  expect(log.slice(5)).toEqual(['resume', 'end bark']);
});

test('who begins to speak while all wait is heard afterwards', () => {
  audio.pauseEffects();
  ended(line);
  steps(30);
  // The line is started and then paused within the same step, so the 30 steps take nothing from
  // its second.
  expect(log).toEqual(['play x', 'pause']);
  audio.resumeEffects();
  steps(12);
  expect(log.slice(2)).toEqual(['resume', 'end x']);
});

test('unheard effects end on the next frame; unheard lines stay as long as it takes to read them', () => {
  loud = false;
  ended(bark);
  ended(line);
  // The first step begins both, the second ends the bark. With nobody to hear it, a clip without
  // text gets a length of 0, while a line keeps its full second and stays in the captions.
  steps(2);
  expect([log, audio.speaking]).toEqual([['end bark'], [line]]);
  steps(10);
  expect([log, audio.speaking]).toEqual([['end bark', 'end x'], []]);
});

test('a new line cuts off the older one of the same voice, which still tells its end', () => {
  ended(line);
  steps(5);
  ended({ ...line, file: 'y' });
  ended({ ...line, file: 'z', voice: 'cat' });
  steps(1);
  // The older line is stopped before the new one of the same voice plays; "z" has another voice
  // and cuts off nobody.
  expect(log).toEqual(['play x', 'stop', 'play y', 'play z']);
  expect(audio.speaking.map(({ file }) => file)).toEqual(['y', 'z']);
  steps(11);
  // The cut line is silent and out of the captions but still counts down: x has 0.5 s left here, y
  // and z a whole second.
  expect(log.slice(4)).toEqual(['end x', 'end y', 'end z']);
});

test('what begins while the game stands still is heard when it goes on', async () => {
  const id = ended(bark);
  steps(1);
  stage.freeze();
  audio.playMusic(line);
  // While frozen, pause and resume change only the clip's own flag. The speaker hears of neither,
  // so the log shows just the pauses from the freeze and from the new music.
  audio.pause(await id);
  audio.resume(await id);
  expect(log).toEqual(['play bark', 'pause', 'play x', 'pause']);
  stage.thaw();
  expect(log.slice(4)).toEqual(['resume', 'resume']);
});

test('a device that fails to play a clip does not hold up what waits for its end', async () => {
  // The throw is caught around the speaker alone, so the clip is already counted and its id is
  // still given out.
  audio.speaker.play = () => {
    throw new Error('no voice');
  };
  const quiet = vi.spyOn(console, 'error').mockImplementation(() => {});
  const ids = [ended(bark), ended(line)];
  steps(12);
  quiet.mockRestore();
  expect(await Promise.all(ids)).toHaveLength(2);
  expect(log).toEqual(['end bark', 'end x']);
});

test('one piece of music at a time, whose volume can fade', () => {
  audio.playMusic(bark);
  audio.playMusic(line, 0.5);
  audio.musicVolume = 0.2;
  audio.stopAll();
  expect(log).toEqual(['play bark', 'stop', 'play x', 'volume 0.2', 'stop']);
});
