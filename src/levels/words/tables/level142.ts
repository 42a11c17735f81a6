/*
 * Table of a verse level. Brackets mark the gaps, and the bar splits 低头 into two tiles while 举头 is
 * one; of twelve tiles, four are left over.
 */
import type { VerseData } from '../types';

export const table: VerseData = {
  kind: 'verse',
  tilePiece: 'selectZi_142',
  slotPiece: 'tianZi_142',
  place: 'moonlit-rooftops',
  host: { who: 'scholar', voice: 'man', asks: '月亮真圆呀！', size: 205, y: -262 },
  title: '李白想家了，帮他把诗写完',
  levelTitle: '静夜思',
  verse: '床前明[月]光/[疑]是地上[霜]/[举头]望明月/[低|头][思][故乡]',
  tiles: '雪 外卖 低 月 思 举头 星 霜 故乡 头 想 疑',
  lift: 70,
  tip: '李白晚上想家了，不是饿了',
  winText: '月亮：他又抬头看我了！',
  loseText: '月亮没听懂，躲进云里了！',
};
