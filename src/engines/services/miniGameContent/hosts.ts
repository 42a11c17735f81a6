// What the hosts offer, as far as the game uses it. A host may lack any of it.

interface Answers {
  /**
   * All three are optional, so a caller may pass an interval alone and hear nothing back.
   */
  success?(answer?: unknown): void;
  fail?(error?: unknown): void;
  complete?(): void;
}
export interface LoginOptions {
  /**
   * The code can be an empty text: miniApp.login answers with one when an adapter has no login of
   * its own.
   */
  success?(answer: { code: string }): void;
  fail?(error: unknown): void;
}
export interface Reading {
  x: number;
  y: number;
  z: number;
}

/** The one rewarded video of a host; it loads the next one by itself. */
export interface RewardedVideoAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  /**
   * Both the answer and its isEnded may be missing, so undefined is a third case beside true and
   * false.
   */
  onClose(call: (answer?: { isEnded?: boolean }) => void): void;
  /**
   * Needs the same function that onClose was given. hostApp keeps one ad object for many videos,
   * so a listener left behind would also hear the next video close.
   */
  offClose(call: (answer?: { isEnded?: boolean }) => void): void;
  onError(call: (error: unknown) => void): void;
  offError(call: (error: unknown) => void): void;
}

export interface GameRecorder {
  start(options: { duration: number }): void;
  stop(): void;
  /**
   * The path of the clip comes with this call and not from stop(), so a clip cannot be shared
   * before it.
   */
  onStop(call: (answer: { videoPath: string }) => void): void;
}

/** What the mini-game hosts have in common. */
export interface GameHost {
  /**
   * passOn finds an operation by the name that miniApp and the host share, and calls it with the
   * host as `this`. Where the host lacks it, the call does nothing and answers undefined.
   */
  login?(options: LoginOptions): void;
  getUserInfo?(options: object): void;
  showToast?(options: object): void;
  showLoading?(options: object): void;
  hideLoading?(): void;
  showModal?(options: object): void;
  vibrateShort?(options: object): void;
  vibrateLong?(options: object): void;
  triggerGC?(): void;
  reportAnalytics?(event: string, data: Record<string, string>): void;
  /**
   * A host can lack videos in two ways: without this method, or with one that answers undefined.
   * hostApp.playVideo gives the video up in both cases.
   */
  createRewardedVideoAd?(options: { adUnitId: string }): RewardedVideoAd | undefined;
  getGameRecorderManager?(): GameRecorder | undefined;
  shareAppMessage?(options: object): void;
  startAccelerometer?(options: { interval?: 'game' } & Answers): void;
  stopAccelerometer?(options: Answers): void;
  /**
   * The numbers may also come one level deeper, in `result`.
   */
  onAccelerometerChange?(call: (reading: Reading & { result?: Reading }) => void): void;
  startGyroscope?(options: { interval?: 'game' | number } & Answers): void;
  stopGyroscope?(options: Answers): void;
  onGyroscopeChange?(call: (reading: Reading) => void): void;
  /**
   * Takes no listener, so a caller cannot choose which one to drop.
   */
  offGyroscopeChange?(): void;
}

interface KuaishouHost extends GameHost {
  startDeviceMotionListening?(options: { interval: 'game' } & Answers): void;
  stopDeviceMotionListening?(options: Answers): void;
  /**
   * Motion comes here as three angles and not as the x, y and z of Reading, so the two cannot be
   * swapped without a conversion.
   */
  onDeviceMotionChange?(
    call: (reading: { alpha: number; beta: number; gamma: number }) => void,
  ): void;
}

interface ByteDanceHost extends GameHost {
  getSystemInfo?(options: { success(info: { appName: string }): void }): void;
  getLaunchOptionsSync?(): { showFrom?: unknown; scene?: unknown };
  addShortcut?(options: { success(): void; fail(): void }): void;
  checkShortcut?(options: {
    success(answer: { status: { exist: boolean } }): void;
    fail(error: { errMsg: string }): void;
  }): void;
  onMemoryWarning?(call: () => void): void;
  getSetting?(options: {
    /**
     * Keyed by scope. A scope that the player was never asked about may be missing, so a lookup
     * can give undefined despite the type.
     */
    success(answer: { authSetting: Record<string, boolean> }): void;
    fail(): void;
  }): void;
  authorize?(options: { scope: string; success(): void; fail(): void }): void;
  setUserGroup?(options: { groupId: number }): void;
  /**
   * postMessage gives nothing back, so a sender learns that a message went out but not what became
   * of it.
   */
  getOpenDataContext?(): { postMessage(message: object): void };
}

/** An ad that the host draws over the game. */
export interface TemplateAd {
  /**
   * A rejection here and a call of onError are separate mishaps: quickGame.guide moves on to the
   * next ad for each of them.
   */
  show(): Promise<unknown>;
  hide(): void;
  destroy(): void;
  onLoad(call: () => void): void;
  onError(call: (error: unknown) => void): void;
  /**
   * The OPPO adapter takes this as the sign that the player has closed the ad.
   */
  onHide(call: () => void): void;
  onClose(call: () => void): void;
}

/** An ad that the game draws itself. */
export interface NativeAdItem {
  adId: string;
  imgUrlList: string[];
  desc: string;
  creativeType: number;
}
export interface NativeAd {
  /**
   * Returns nothing: the outcome comes through onLoad or onError, so both belong in place before
   * this call.
   */
  load(): void;
  onLoad(call: (result: { adList: NativeAdItem[] }) => void): void;
  onError(call: (error: unknown) => void): void;
  /**
   * The adId is that of an item from onLoad's adList, which tells the host which ad was seen.
   */
  reportAdShow(options: { adId: string }): void;
  reportAdClick(options: { adId: string }): void;
}

/** Other games that the host offers. */
export interface PortalAd {
  /**
   * Hosts differ in whether closing destroys the ad; one that does may say so here.
   */
  isDestroyed?: boolean;
  /**
   * Where it is missing, oppoApi goes straight on to show().
   */
  load?(): Promise<unknown>;
  show(): Promise<unknown>;
  hide(): void;
  destroy(): void;
  onError(call: (error: unknown) => void): void;
  onClose(call: () => void): void;
}

/** OPPO and vivo. */
export interface QuickGameHost extends GameHost {
  exitApplication(options: object): void;
  getSystemInfoSync?(): { screenWidth: number; screenHeight: number };
  createCustomAd?(options: {
    posId: string;
    /**
     * Measured in the host's screen units, as in getSystemInfoSync, and not in those of the
     * design. quickGame.showTemplateNaD converts between them.
     */
    style: { left: number; top: number };
  }): TemplateAd | undefined;
  createNativeAd?(options: { adUnitId: string }): NativeAd | undefined;
  createGamePortalAd?(options: { adUnitId: string }): PortalAd | undefined;
  createBoxPortalAd?(options: { posId: string; image: string; marginTop: number }): PortalAd;
  /**
   * `success` gets a bare boolean and not an object. installShortcut fails at once when the host
   * lacks this method or the next one.
   */
  hasShortcutInstalled?(options: { success(isInstalled: boolean): void; fail?(): void }): void;
  installShortcut?(options: { success(): void; fail(error?: unknown): void }): void;
  subscribeCompass?(options: { callback(reading: unknown): void }): void;
}

interface WeChatHost extends GameHost {
  showShareMenu?(options: object): void;
  uma?: { init(options: object): void; trackEvent(event: string, data: object): void };
}

/** The way into the app that the game is built into: class-level methods by their names. */
export interface AppBridge {
  /**
   * Arguments go over as texts and the answer has no known type, so the caller has to convert it,
   * as native does with Number.
   */
  callStaticMethod(className: string, method: string, ...words: string[]): unknown;
}

export interface HostInterfaces {
  ks?: KuaishouHost;
  tt?: ByteDanceHost;
  qg?: QuickGameHost;
  wx?: WeChatHost;
  qq?: {
    exitMiniProgram(options: { success(): void; fail(): void; complete(): void }): void;
  };
  app?: AppBridge;
}
