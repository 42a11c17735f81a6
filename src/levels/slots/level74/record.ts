import type { LevelFile } from '../../record';

export const level: LevelFile = {
  places: {},
  record: {
    bundleName: 'normalMode',
    name: 'Level_74',
    level: '74_1',
    levelType: 1,
    title: '把这句成语补完整',
    levelTitle: '假惺惺',
    tips: '谁在哭？谁值得它哭？#猫、大哭的脸、老鼠',
    winText: '眼泪是假的，饿是真的',
    loseText: '再想想？',
  },
  winLine: '老鼠：别哭了，奶酪都哭咸了。',
  hero: 'late',
};
