/*
 * Turns a table into named sounds. The reader speaks the steps, while the answers are spoken in
 * the voice of whoever takes them.
 */
import { noise, type Sound, say } from '../../kit/sounds';
import type { DrawData, Letter } from './types';

export function soundsOf({
  reader,
  guest,
  answers,
  taker,
  ...data
}: DrawData): Record<string, Sound> {
  const takes = taker === 'guest' ? guest : reader;
  const sounds: Record<string, Sound> = {
    brush: noise('brush', { volume: 0.35 }),
    out: noise('whoosh'),
    noise: noise(guest.noise),
    begs: say(guest.begs, guest.voice),
    verdict: say(data.verdict, reader.voice),
    enough: say(data.enough, reader.voice),
  };
  // Steps count from 1, so five lines become `step1` to `step5`, the last one for the question.
  for (const [i, words] of data.says.entries()) sounds[`step${i + 1}`] = say(words, reader.voice);
  for (const letter of Object.keys(answers) as Letter[]) {
    sounds[`answer${letter}`] = say(answers[letter].says, takes.voice);
  }
  return sounds;
}
