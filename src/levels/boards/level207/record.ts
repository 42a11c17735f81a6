import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: { normal: 60, rmhj: 10 },
  record: {
    bundleName: 'normalMode',
    name: 'Level_207',
    level: '207',
    gameAloneBundle: 'level207',
    levelType: 1,
    title: '组句子开锁',
    levelTitle: '组句子开锁',
    tips: '从“小红”滑起，手指别抬起来#小红穿短裙和我打球',
    winText: '穿短裙打球不合适吧',
    loseText: '等着，我下辈子再来！',
  },
  winLine: '奶奶投篮，百发百中！',
  loseLine: '奶奶：密码是小红起的，我也忘了！',
};
