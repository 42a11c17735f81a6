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

const opensKeyboard = [wait(1), tap('paper')];

export function plays(data: Typed): Play[] {
  switch (data.kind) {
    case 'find': {
      const { hides, goal } = data;
      const all = [...hides];
      return [
        wins(
          'one after the other, the keyboard stays open',
          ...opensKeyboard,
          ...all.slice(0, goal).map((character) => type(character, 0.6)),
        ),
        wins('all in one go', ...opensKeyboard, type(all.slice(-goal).join(''))),
        goesOn(
          'what is not in it, what was written before, letters, a closed keyboard',
          ...opensKeyboard,
          type('龙', 1),
          type(`龙${all[0]}${all[0]}`, 3),
          sees(`copyLabel0/found-${all[0]}`),
          seesNo(`copyLabel1/found-${all[0]}`),
          type('abc'),
          enter,
          ...opensKeyboard,
          type(all[1], 1),
          sees(`copyLabel1/found-${all[1]}`),
          tap('host'),
          wait(3),
          tap('host'),
        ),
      ];
    }
    case 'verse': {
      const all = [...data.answer];
      const half = all.slice(0, 4).join('');
      return [
        wins('as it is said', ...opensKeyboard, type(data.answer)),
        wins(
          'the whole poem with its name, in long forms',
          ...opensKeyboard,
          type(
            '《遊子吟》　孟郊　慈母手中線，遊子身上衣。臨行密密縫，意恐遲遲歸。誰言寸草心，報得三春暉。',
          ),
        ),
        wins(
          'the last ones first, and begun anew',
          ...opensKeyboard,
          type(half, 3),
          sees(`found-${all[0]}`),
          tap('shuangxin'),
          seesNo(`found-${all[0]}`),
          ...opensKeyboard,
          ...[...all].reverse().map((character) => type(character, 0.6)),
        ),
        wins(
          'begun anew while a character still pops up',
          ...opensKeyboard,
          type(half, 0.2),
          tap('shuangxin'),
          ...opensKeyboard,
          type(data.answer, 0.2),
        ),
      ];
    }
    case 'exact':
      return [
        wins('the answer', ...opensKeyboard, type(data.answer)),
        wins(
          'at first nothing, letters, who is inside, and then a word with the answer in it',
          tap('BtnConfime'),
          ...opensKeyboard,
          type('he'),
          type('猪', 2),
          type('亥'),
          tap('BtnConfime'),
          ...opensKeyboard,
          type('隔'),
          type(data.answer),
        ),
        wins(
          'questions and near misses cost nothing, and a whole sentence has the answer in it',
          ...opensKeyboard,
          ...['我不知道呀', '猪', '门', '亥', '这是什么字'].map((one) => type(one, 2)),
          type(`这个字是${data.answer}`),
        ),
        loses(
          'one wrong answer after the other',
          ...opensKeyboard,
          ...[...'合何河盒'].map((one) => type(one, 2)),
        ),
      ];
    case 'reply': {
      const confirm: Step = tap('BtnConfime', 2, 0.1);
      return [
        wins('a kind word', ...opensKeyboard, type('奶奶做的饭最香'), confirm),
        ...(data.unkind.asks
          ? [
              goesOn('an unkind one', ...opensKeyboard, type('你真笨'), confirm),
              wins('two unkind ones', ...opensKeyboard, type('你真笨'), confirm, wait(1), confirm),
            ]
          : []),
        wins('letters', ...opensKeyboard, type('ok'), enter, confirm),
        goesOn('nothing', confirm, ...opensKeyboard, enter, confirm),
      ];
    }
  }
}
