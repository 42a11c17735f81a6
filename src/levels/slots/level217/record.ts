import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { rmhj: 19 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_217',
    level: '217',
    gameAloneBundle: 'level217',
    levelType: 1,
    title: '字穿错了衣服，按字分盆洗',
    levelTitle: '别看颜色看字',
    tips: '先念出声，再动手#level217&image/daan_217&image/daDaan&width&402&720',
    winText: '一盆都没串色！',
    loseText: '时间到，衣服全染花了！',
  },
  winLine: '一盆都没串色，奶奶都服你！',
};
