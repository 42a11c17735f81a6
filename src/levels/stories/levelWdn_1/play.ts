/*
 * Wins by waiting through the whole story, and loses by one tap on each thing that tempts a
 * finger.
 */
import { loses, sees, seesNo, tap, wait, wins } from '../../../play/script';

const watch = (seconds: number) => wait(seconds);

export const notFor = { holdsPhone: 'it is won by leaving everything alone' };

/**
 * The waits up to the false page add up to 30 seconds, and it stands from 28.8 to 33.8; 5.5 more
 * reach 35.5, when it has faded. The losing taps also fall while their targets are there, such as
 * the dialog at 21, open from 18.3 to 24.3.
 */
export const plays = [
  wins(
    'hands off',
    watch(2),
    watch(2.5),
    watch(3.5),
    watch(5.5),
    watch(2),
    watch(1.5),
    watch(3),
    watch(5),
    watch(5),
    sees('fakeWinPage'),
    watch(4),
    watch(1.5),
    seesNo('fakeWinPage'),
  ),
  loses('at the start button', watch(1.5), tap('startBtn')),
  loses('at the falling star', watch(14.5), tap('rock')),
  loses('at the promise to mend it all', watch(21), tap('dialog/BtnYes')),
  loses('at the page that pretends', watch(29.5), tap('fakeWinPage/BtnNext')),
];
