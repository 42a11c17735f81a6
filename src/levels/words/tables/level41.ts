/*
 * Gives a sentence whose two commas part the three 困, which are characters 5, 6 and 7 in `shows`;
 * 3 is 猪.
 */
import type { CommaData } from '../types';

export const table: CommaData = {
  kind: 'commas',
  script: 'level40',
  tilePiece: 'dragDouHao',
  place: 'night-room',
  host: { who: 'boy', voice: 'boy', asks: '困困困……' },
  things: [['zzz', 120, 0, 80]],
  title: '放两个逗号，让他说清楚',
  levelTitle: '困困困',
  sentence: '比小猪还/困，困，困死我了',
  shows: { 3: 'pig-face', 5: 'zzz', 6: 'zzz', 7: 'zzz' },
  tip: '他困得说了三遍',
  winText: '枕头：我等你半天了！',
  loseText: '越念越困！',
};
