/*
 * Describes the level for the lists; the number nine is written out in the texts and must match
 * the table of facts.
 */
import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'Level_192',
    level: '192',
    gameAloneBundle: 'level192',
    levelType: 1,
    title: '按住冤枉的叉，改成勾',
    levelTitle: '冤枉的红叉',
    tips: '到底冤枉了几个？往下拉拉看#一个也没错：九个叉全是冤枉的，每个都按住一会儿',
    winText: '九个全对，老师也长见识了',
    loseText: '还有叉没改呢！',
  },
  winLine: '老师：今天的作业，我来写。',
};
