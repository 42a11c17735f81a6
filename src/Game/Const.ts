import { stage } from '../stage/stage';

const MODE_NAME_MAP: Record<number, string> = {
  0: '开始游戏',
  1: 'zevi',
  2: 'zire',
  3: 'riviz',
  4: 'virir',
  5: '模式',
  6: '模式',
  7: '模式',
};

export const Const = {
  RADIAN_TO_ANGLE: 180 / Math.PI,
  ANGLE_TO_RADIAN: Math.PI / 180,
  MODE_NAME_MAP,
  /** Half of what can be seen, in design units. */
  HALF_WIDTH: () => stage.visible.width / 2,
  HALF_HEIGHT: () => stage.visible.height / 2,
  dirList: [
    { x: 0, y: -1 },
    { x: 1, y: 0 },
    { x: -1, y: 0 },
    { x: 0, y: 1 },
  ],
};
