/** The pages; each value is also the name of its prefab. */
export enum PAGE {
  INGAMEPAGE = 'InGamePage',
  WINPAGE = 'WinPage',
  LOSEPAGE = 'LosePage',
  LEVELMENU = 'LevelMenu',
  PAUSEPAGE = 'PausePage',
  TIPSPAGE = 'TipsShowPage',
  MODEMENU = 'ModeMenu',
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
}

/** Which hand moves what the input system controls. */
export enum INPUT_TYPE {
  RIGHT,
  LEFT,
}
