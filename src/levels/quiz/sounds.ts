import { noise, type Sound, say } from '../../kit/sounds';
import { questionsOf, rightOf } from './questions';
import type { Quiz } from './types';

export function soundsOf(quiz: Quiz): Record<string, Sound> {
  const { host, way } = quiz;
  const clips: Record<string, Sound> = { opens: say(quiz.opens, host.voice) };
  if (way !== 'fill') clips.wrong = say('哎呀，不对！', host.voice);
  if (quiz.gate) clips.gate = say(quiz.gate.warns, host.voice);
  if (way === 'quick') clips.music_1 = noise('tune-quiz');
  for (const [i, question] of questionsOf(quiz).entries()) {
    clips[`right${i + 1}`] = say(rightOf(question).reply, host.voice);
    const clip = quiz.clips?.[i];
    if (clip) {
      clips[`sound/clip${i + 1}`] = noise(clip);
      // It is written on the board meanwhile.
      clips[`question${i + 1}`] = { ...say(question.asks, host.voice), caption: '' };
    }
    const wrong = question.answers.find((answer) => !answer.isRight && answer.reply);
    if (way === 'fill' && wrong) clips[`wrong${i + 1}`] = say(wrong.reply, host.voice);
  }
  return clips;
}
