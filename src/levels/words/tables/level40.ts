/*
 * Gives a verse that wants three commas; `shows` counts characters from 1 without the marks, so 1
 * is 人 and 6 is 善.
 */
import type { CommaData } from '../types';

export const table: CommaData = {
  kind: 'commas',
  script: 'level40',
  tilePiece: 'dragDouHao',
  place: 'classroom',
  host: { who: 'wiseman', voice: 'grandpa', asks: '一口气念不完呀！' },
  title: '逗号掉了，帮先生放回去',
  levelTitle: '人之初',
  sentence: '人之初，性本善，/性相近，习相远',
  shows: { 1: 'baby', 6: 'red-heart' },
  tip: '三个字歇一口气',
  winText: '先生：今天不用罚站！',
  loseText: '先生：一口气念完，憋坏了吧？',
};
