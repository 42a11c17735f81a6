/*
 * Builds the table of sounds for a quiz, keyed by clip name. The opening line is in it for each
 * way of playing; the rest depends on `way`, on the replies in the questions and on the recorder
 * clips.
 */
import { noise, type Sound, say, sayAt, type Voice } from '../../kit/sounds';
import { questionsOf, rightOf, wrongReplyOf } from './questions';
import type { Quiz } from './types';

/** Spoken as fast as it has time for. The words are written on the board meanwhile. */
function spoken(words: string, voice: Voice, seconds: number): Sound {
  // Words that take 5.4 s at rate 1 and have 2.7 s get rate 2; shorter ones are slowed down to
  // fill the time.
  const rate = sayAt(1, words, voice).seconds / seconds;
  return { ...sayAt(rate, words, voice), caption: '' };
}

export function soundsOf(quiz: Quiz): Record<string, Sound> {
  const { host, way } = quiz;
  const clips: Record<string, Sound> = { opens: say(quiz.opens, host.voice) };
  if (way === 'quick') clips.music_1 = noise('tune-quiz');
  if (way === 'listen') {
    clips['sound/Right'] = noise('right');
    clips['sound/Error'] = noise('wrong');
  }
  for (const [i, question] of questionsOf(quiz).entries()) {
    const { reply } = rightOf(question);
    if (reply) clips[`right${i + 1}`] = say(reply, host.voice);
    if (way === 'fill') clips[`wrong${i + 1}`] = say(wrongReplyOf(question), host.voice);
    const clip = quiz.clips?.[i];
    if (!clip) continue;
    clips[`sound/${clip.TSoundName}`] = noise(clip.noise);
    // Two clips may share a `QsoundName`: the later entry then replaces the earlier, so both must
    // ask the same words in the same time.
    clips[`sound/${clip.QsoundName}`] = spoken(question.asks, host.voice, clip.QTime);
  }
  return clips;
}
