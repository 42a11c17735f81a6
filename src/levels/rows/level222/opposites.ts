type Side = [word: string, icon: string];

/** What stands on the boards, and on their backs. The last one hangs where nobody looks at first. */
export const opposites: [front: Side, back: Side][] = [
  [
    ['左', 'backhand-index-pointing-left'],
    ['右', 'backhand-index-pointing-right'],
  ],
  [
    ['哭', 'crying-face'],
    ['笑', 'face-with-tears-of-joy'],
  ],
  [
    ['上学', 'school'],
    ['放学', 'house'],
  ],
  [
    ['早起', 'alarm-clock'],
    ['赖床', 'sleeping-face'],
  ],
  [
    ['青菜', 'leafy-green'],
    ['鸡腿', 'poultry-leg'],
  ],
  [
    ['作业', 'memo'],
    ['游戏', 'video-game'],
  ],
  [
    ['天黑', 'full-moon-face'],
    ['天亮', 'sun-with-face'],
  ],
  [
    ['减肥', 'running-shoe'],
    ['夜宵', 'steaming-bowl'],
  ],
  [
    ['花钱', 'money-with-wings'],
    ['挣钱', 'money-bag'],
  ],
  [
    ['安静', 'shushing-face'],
    ['鹦鹉', 'parrot'],
  ],
  [
    ['没了', 'fork-and-knife-with-plate'],
    ['还有', 'dumpling'],
  ],
];
