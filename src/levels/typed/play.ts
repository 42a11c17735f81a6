/*
 * Builds the scripted plays for a typed level from its own data, so a new table brings its plays
 * along. Each kind gets ways to win, and where they exist ways to lose or to go on without an end.
 */
import {
  enter,
  goesOn,
  loses,
  type Play,
  type Step,
  sees,
  seesNo,
  tap,
  type,
  wait,
  wins,
} from '../../play/script';
import type { Typed } from './types';

const opensKeyboard = tap('BtnInput');
const writes = (words: string, pause = 1): Step[] => [opensKeyboard, type(words, pause)];

export function plays(data: Typed): Play[] {
  switch (data.kind) {
    // The first and the last `goal` characters together cover the whole answer if it is no longer
    // than twice the goal. Two or three characters at once are not judged, and enter clears them;
    // that all[1] then lands in copyLabel1 shows that nothing was kept.
    case 'find': {
      const all = [...data.Anser];
      return [
        wins('one after the other', ...all.slice(0, data.goal).flatMap((one) => writes(one))),
        wins('others', ...all.slice(-data.goal).flatMap((one) => writes(one))),
        goesOn(
          'what is not in it, what was written before, and more than one character',
          ...writes('龙'),
          ...writes(all[0]),
          ...writes(all[0]),
          sees(`copyLabel0/found-${all[0]}`),
          ...writes(all[1] + all[2]),
          type(all[3]),
          seesNo(`found-${all[1]}`),
          seesNo(`found-${all[3]}`, 0),
          enter,
          ...writes(all[1]),
          sees(`copyLabel1/found-${all[1]}`),
        ),
      ];
    }
    // The pause of 0.2 is shorter than the half second of popping up, so the restart comes in
    // between.
    case 'verse': {
      const all = [...data.Anser];
      return [
        wins('as it is said', ...all.flatMap((one) => writes(one))),
        wins(
          'the last ones first, and begun anew, also while a character pops up',
          ...writes('龙'),
          ...writes(all[0]),
          sees(`found-${all[0]}`),
          ...writes(all[1], 0.2),
          tap('shuangxin'),
          seesNo(`found-${all[0]}`),
          ...[...all].reverse().flatMap((one) => writes(one)),
        ),
      ];
    }
    // Enter on empty text is ignored; otherwise the whole text must equal the answer.
    case 'exact':
      return [
        wins('the answer, after nothing', opensKeyboard, enter, ...writes(data.Anser), enter),
        loses('another one', ...writes('合'), enter),
        loses('a word with the answer in it', ...writes(`隔${data.Anser}`), enter),
        loses('letters', ...writes('he'), enter),
        goesOn(
          'a look at the tips is no answer',
          ...writes('合'),
          tap('TIpsBtn'),
          wait(2),
          tap('TipsShowPage/Content/board/close'),
        ),
      ];
    // A blank is text too and wins; only an empty paper is refused.
    case 'reply': {
      const confirm = tap('BtnConfime', 2, 0.1);
      return [
        wins('a kind word', ...writes('奶奶做的饭最香'), confirm),
        wins('an unkind one', ...writes('你真笨'), confirm),
        wins('a blank', ...writes(' '), enter, confirm),
        goesOn('nothing', confirm, opensKeyboard, enter, confirm),
      ];
    }
  }
}
