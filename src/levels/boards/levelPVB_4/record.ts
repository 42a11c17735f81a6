/*
 * Holds the texts of the level; the answer in the tips is put together from the everyday
 * characters and their parts, so it changes along with them.
 */
import type { LevelFile } from '../../record';
import { everyday, parts, partsOf } from './characters';

const answer = everyday
  .map((character, i) => {
    // Part ids count from 1, so id 1 is parts[0].
    const [first, second] = partsOf(character).map((id) => parts[id - 1]);
    return `${i + 1}.${first}+${second}=${character}`;
  })
  .join(' ');

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'LevelPVB_4',
    level: 'PVB_4',
    levelType: 1,
    title: '两个零件拼一个字，全部用完',
    levelTitle: '拼字车间',
    tips: `先拼“刘”：那把刀只认得“文”#${answer}`,
    winText: '零件用光，下班！',
    loseText: '师傅：拆了，重新拼！',
  },
  winLine: '零件用光，下班！',
};
