/** The pages; each value is also the name of its prefab. */
export enum PAGE {
  INGAMEPAGE = 'InGamePage',
  WINPAGE = 'WinPage',
  LOSEPAGE = 'LosePage',
  LEVELMENU = 'LevelMenu',
  PAUSEPAGE = 'PausePage',
  TIPSPAGE = 'TipsShowPage',
  MODEMENU = 'ModeMenu',
  /** Two pages that were never made. */
  LEVELSKINMENU = 'LevelSkinMenu',
  APPLESNAKE = 'AppleSnakePage',
  BUCHANG = 'BuchangPage',
}

/** What two fingers do. */
export enum TOUCH_TYPE {
  SINGLE,
  DOUBLE_SLIDER,
  DOUBLE_ZOOM,
  DOUBLE_ROT,
}

/** Node names of the switches on the pause page. */
export enum SWITCH_TYPE {
  SOUND = 'SoundSwitch',
  VIBRATE = 'VirSwitch',
}

/** Events on the event bus. */
export enum GAME_EVENT {
  ON_BTN_TIPS = 'onBtnTips',
  GAME_PAUSE = 'gamePause',
  GAME_RESUME = 'gameResume',
  ON_TIPS_GOT = 'onTipsGot',
  ON_ANSWER_GOT = 'onAnswerGot',
  ON_STEP_RUN = 'onStepRun',
  ON_GAME_END = 'onGameOver',

  // Names that nobody sends yet.
  SELECTED_PUZZLE = 'selected_puzzle',
  CHECK_PUZZLE = 'check_puzzle',
  REFRESH_PUZZLE = 'refresh_puzzle',
  DRAWLINE_GAME_RUN = 'drawLine_Game_Run',
  DRAWLINE_GAME_OVER = 'drawLine_Game_Over',
  DRAWLINE_LOSE = 'drawLine_Lose',
  DRAWLINE_WIN = 'drawLine_Win',
  DRAWLINE_BTN = 'drawLine_Btn',
  DONOTMOVE_LOSE = 'donotMoveLose',
  ON_BTN_ANSWER = 'onBtnAnswer',
  ON_NODE_DEATH = 'onNodeDeath',
  ON_ALL_NODE_DEATH = 'onAllNodeDeath',
  ON_GROW_COUNT_ADD = 'onGrowCountAdd',
  ON_BODY_ENTER = 'onBodyEnter',
  ON_SKINBTN_CLICK = 'onskinBtn',
  ON_TIPS_OPEN = 'onTipsOpen',
  ON_EXPLODE_END = 'onExplodeEnd',
  ON_HIDE_INGAME = 'onHideIngame',
  FINDMODE_CAN_TIPS = 'findWordModeTips',
  STOP_ATT = 'STOP_ATT',
  SHOW_COUNT = 'SHOW_COUNT',
}

/** What lies in a cell of a grid that something crawls through. */
export enum NODE_TYPE {
  BODY,
  HEAD,
  ROCK,
  GROUND,
  FOOD,
  END,
  STAB,
}

/** Node names of the buttons that move something on a grid. */
export enum BTNTYPE {
  UP = 'UpBtn',
  DOWN = 'DownBtn',
  LEFT = 'LeftBtn',
  RIGHT = 'RightBtn',
  RESTART = 'RestartBtn',
}

/** Which hand moves what the input system controls. */
export enum INPUT_TYPE {
  RIGHT,
  LEFT,
}
