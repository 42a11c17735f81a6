import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    gameAloneBundle: 'level48',
    name: 'Level_48',
    level: '0048',
    levelType: 3,
    title: '鹅，鹅，鹅，然后呢？',
    levelTitle: '咏鹅',
    tips: '它的嘴里有一首诗#一下一下点鹅的嘴，诗就写出来；再点点鹅的身子，芦苇后面有惊喜',
    winText: '鹅，鹅，鹅！',
    loseText: '鹅还没唱完呢！',
  },
};
