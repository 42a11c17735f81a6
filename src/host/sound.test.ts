// The page's sound in a made browser, which notes what it is told to play.
import { expect, test, vi } from 'vitest';
import { audio } from '../stage/audio';
import { stage } from '../stage/stage';

let log: string[] = [];
/**
 * The list is looked up at each call, so a test may replace it with an empty one and still get the
 * notes.
 */
const note = (word: string) => () => void log.push(word);

/**
 * The time of the made browser stands still until a test moves it, which makes places in a file
 * exact.
 */
let now = 0;
class MadeContext {
  state = 'running';
  get currentTime() {
    return now;
  }
  decodeAudioData = async () => ({ duration: 9 });
  createGain = () => ({ gain: {}, connect() {} });
  createBufferSource = () => ({
    playbackRate: {},
    // Returns what it was given, as the real one does, because the speaker chains its connections.
    connect: (next: object) => next,
    start: (_when: number, from: number) => void log.push(`play from ${from}`),
    stop() {},
  });
  suspend() {}
  async resume() {}
}
const voice = {
  getVoices: () => [{ lang: 'zh-CN' }],
  speak: note('speak'),
  cancel() {},
  pause: note('hush'),
  resume: note('go on'),
};
const page = Object.assign(new EventTarget(), { hidden: false });
vi.stubGlobal('window', Object.assign(new EventTarget(), { speechSynthesis: voice }));
vi.stubGlobal('speechSynthesis', voice);
vi.stubGlobal('SpeechSynthesisUtterance', class {});
vi.stubGlobal('AudioContext', MadeContext);
vi.stubGlobal('document', page);
/**
 * Loaded only now: a plain import would run before the made browser is in place.
 */
const { addSoundFile, PageSpeaker } = await import('./sound');
// Nobody keeps it, as it makes itself the speaker of the stage's audio.
new PageSpeaker();

/**
 * A timer comes after the promises that are ready, so decoding and starting are over by then.
 */
const arrived = () => new Promise((resolve) => setTimeout(resolve));

test('music that arrives while a video covers the game waits for its end', async () => {
  addSoundFile('tune', new ArrayBuffer(1));
  audio.playMusic({ file: 'tune', seconds: 9 });
  stage.freeze();
  await arrived();
  expect(log).toEqual([]);
  stage.thaw();
  await arrived();
  expect(log).toEqual(['play from 0']);
});

test('a fast noise goes on where it was', async () => {
  addSoundFile('whistle', new ArrayBuffer(1));
  log = [];
  void audio.play({ file: 'whistle', seconds: 8, speed: 2 });
  stage.step(0.1);
  await arrived();
  // One second at double speed is two seconds of the file. The five seconds of the pause do not
  // count, hence 2 below.
  now += 1;
  audio.pauseEffects();
  now += 5;
  audio.resumeEffects();
  await arrived();
  expect(log).toEqual(['play from 0', 'play from 2']);
});

test('a touch frees the voice of an iPhone, though not the first one if that was a swipe', () => {
  log = [];
  const touch = () => window.dispatchEvent(new Event('pointerup'));
  touch();
  // The first touch finds the voice not speaking and the next two find it speaking: three touches,
  // but only two calls.
  Object.assign(voice, { speaking: true });
  touch();
  touch();
  expect(log).toEqual(['speak', 'speak']);
});

test('a voice goes on only when somebody looks and no video covers the game', () => {
  void audio.play({ file: '', seconds: 2, text: '你好', voice: 'dog' });
  stage.step(0.1);
  // Both orders are tried: first somebody looks again while the stage is frozen, then the stage
  // thaws while the page is hidden. Only when both hold may the voice go on.
  const look = (isThere: boolean) => {
    page.hidden = !isThere;
    page.dispatchEvent(new Event('visibilitychange'));
  };
  stage.freeze();
  look(false);
  log = [];
  look(true);
  expect(log).not.toContain('go on');
  look(false);
  stage.thaw();
  expect(log).not.toContain('go on');
  look(true);
  expect(log.at(-1)).toBe('go on');
});
