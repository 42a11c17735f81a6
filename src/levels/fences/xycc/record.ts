/*
 * Describes the level to the game: its names, title, hint and closing words, and the sheep as
 * hero.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'QMZ_xycc',
    level: 'QMZ_xycc',
    levelType: 1,
    title: '让羊安心吃完白菜，小心狼会划船',
    levelTitle: '过河的狼',
    tips: '桥全堵上，狼就去坐船；对岸有个坑#blossom-river&answer',
    winText: '羊：谁在坑里眨眼睛？',
    loseText: '羊没能安心吃完白菜',
  },
  hero: 'yang',
};
