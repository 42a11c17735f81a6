/*
 * Supplies a nine by nine grid of sixteen lines from online chats, said by a boy's voice.
 */
import { flowing } from '../rules';
import type { GridData } from '../types';

/**
 * hold and battle fill one cell each, so 不服来battle takes four. The prize names the second picture,
 * as the first would come out otherwise.
 */
export const table: GridData = {
  places: { wgxxl: 1, normal: 9 },
  record: { gameAloneBundle: 'level154', levelType: 1 },
  rules: { ...flowing, noReplay: false },
  theme: '网上聊天',
  title: '连接热梗消除',
  levelTitle: '消除热梗5',
  winText: '网速再快，也快不过你的手',
  voice: 'boy',
  colour: 'green',
  pictures: ['speech-balloon', 'face-with-tears-of-joy'],
  prize: 'face-with-tears-of-joy',
  phrases: `
    理想丰满现实骨感 问题不大 又菜又爱玩 一看就会一做就废 好家伙 懂的都懂
    不服来battle 一顿操作猛如虎 人间清醒 再睡五分钟 这题超纲了
    谁还不是宝宝 在线等 快hold不住了 口袋比脸干净 已读不回
  `,
  grid: `
    理想丰满现实骨感人
    好家伙已口不顿操间
    快懂的读袋服一作清
    hold问都不比来battle猛醒
    不题懂回脸干净如虎
    住不大再睡五又菜又
    了在线废这分还不爱
    看一等就题钟谁是玩
    就会一做超纲了宝宝
  `,
};
