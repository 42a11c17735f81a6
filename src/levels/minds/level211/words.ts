// All that the rabbit says. After each page but the last it says something.
export const words = {
  asks: '这里有你的牌吗？',
  picks: '挑一张，记在心里！',
  rules: '规矩很简单！',
  hides: '别点！我会偷看的！',
  after1: '嗯，好牌！',
  after2: '眼睛别乱转。',
  after3: '哎，胡萝卜呢？',
  after4: '你在想……胡萝卜？',
  after5: '最后一页！',
  poked: '帽子里只有我。',
  gone: '帽子里没人！',
};
/** One character after the other falls onto the stage. */
export const verdict = '你选的牌就是这张';
