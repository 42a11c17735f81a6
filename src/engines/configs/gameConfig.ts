import { CALLDRAGON, GAME_MODE, type ModeKey } from './gameMode';

const modes = Object.values(GAME_MODE).filter((mode) => typeof mode === 'number');
const forEachMode = (value: number): Record<ModeKey, number> => ({
  ...(Object.fromEntries(modes.map((mode) => [mode, value])) as Record<GAME_MODE, number>),
  [CALLDRAGON]: 0,
});

interface PromotedGame {
  name: string;
  iconId: string;
  appId: string;
}

/** Numbers to tune the game by. Any of them can be replaced by name at the start. */
export const gameConfig = {
  /** Shown once in the main menu whenever it changes. */
  VERSION_NOTICE: '',

  // ---- power and coins
  MAX_POWER: 10,
  NORMAL_POWER: 15,
  NORMAL_COINS: 5,
  ADD_ONCE_POWER: 5,
  ADD_ONCE_COINS: 100,
  /** Seconds until so much power comes back. */
  REST_POWER_TIME: 60,
  REST_POWER_VALUE: 1,
  /** What a level costs, by mode. */
  MODE_POWER: forEachMode(1),

  // ---- rewarded videos
  /** How many buy unlimited power, and for how many minutes. */
  INFINTY_VIDEO_TIME: 3,
  INFINITY_POWER_VIDEO_HAND_TIME: 30,
  CLICK_POWER_INFINITY_PROBABILITY: 1,
  FIRST_PLAY_INFINITY_PROBABILITY: 1,
  /** How many unlock a mode; 0 for an open one. */
  MODE_VIDEO_COUNT: forEachMode(0),
  /** How many unlock all levels. */
  BUCHANG_TIME: 1,
  AND_VIDEO_TIME: 60,
  FIRST_VIDEO_TIME: 0,

  MENU_SHOW_MODE: [] as number[],

  // ---- ads of single hosts: probabilities, sizes, seconds
  END_NATIVE: 0.8,
  NATIVE_MAIN_SWICH: 1,
  NATIVE_JUMP_PROB: 1,
  NATIVE_CLOSE_PROB: 1,
  NATIVE_CLOSE_SIZE: 38,
  IMG_CANCLICK: 1,
  NATIVE_ICONSHOW: 1,
  TEMPLATENA_CX_GL: 1,
  TEMPLATEN_AD_QT_GL: 0,
  BACK_MAIN_QT_TEMPLATEGL: 1,
  SECOND_GL: 0,
  TEMP_TIME: 30,
  TIME_NEED_TEMP: 0,
  SECOND_NATIVE: 0.8,
  INTERVAL_NATIVE_TIME: 30,
  NATIVE_INTERVAL_PROB: 1,
  DOUYIN_YUMAI: 0,
  VIDIOCONTR: 1,
  IP_BLOCK_CITY: [] as string[],
  MINI_GAME_JUMP_SCROLL_LIST: [] as PromotedGame[],
  MINI_GAME_JUMP_SIDE_LIST: [] as PromotedGame[],

  // ---- logs
  LOG_SERVICE_OPEN: false,
  SCREEN_LOG_SWITCH: false,
  CONSOLE_LOG_LEVEL: 0,

  // ---- names
  COPY: '@Marrowfen',
  GAME_NAME: 'Tessarin',
  GAME_VIDEO_SHARE_DESC: 'Tessarin',
  GAME_VIDEO_SHARE_TITLE: 'Tessarin',
};
