/*
 * Table of a verse level with seven bracketed gaps and ten tiles. The words 漏, 毛钱 and 晾 fit no gap
 * and are there to mislead.
 */
import type { VerseData } from '../types';

export const table: VerseData = {
  kind: 'verse',
  tilePiece: 'selectZi_143',
  slotPiece: 'tianZi_143',
  place: 'waterfall',
  host: { who: 'scholar', voice: 'man', asks: '好大的瀑布！', size: 205, x: -140, y: -262 },
  title: '李白看瀑布，看到天上去了',
  levelTitle: '望庐山瀑布',
  verse: '日照香炉生紫[烟]/[遥看]瀑布[挂]前川/飞流直下三[千尺]/疑是[银河][落][九天]',
  tiles: '漏 九天 挂 毛钱 遥看 落 千尺 晾 银河 烟',
  lift: 80,
  tip: '瀑布很高，不是很便宜',
  winText: '李白：快，拿盆接银河！',
  loseText: '李白：这瀑布怎么倒着流？',
};
