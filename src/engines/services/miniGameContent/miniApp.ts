import { after } from '../../../stage/time';
import type { LoginOptions } from './hosts';
import { noVideo } from './rewardedVideo';

export enum VIBRATE_TYPE {
  LONG,
  SHORT,
}
export enum SHARE_VIDEO_SORT_TYPE {
  HOT,
  TIME,
}

export interface analyticsBase {
  event: string;
  time: number;
}
export interface analyticsLookVideo extends analyticsBase {
  tag: string;
  watched: boolean;
}

type Call = () => void;
type Options = Record<string, unknown>;

/**
 * Everything the game asks of its host. Each host's adapter answers what the host can do; for the
 * rest the answers here stand: nothing happens, and nobody waits for it.
 */
export class miniApp {
  /** Which remote configuration the host reads. */
  static isProduction(): boolean {
    return true;
  }

  // ---- life and identity
  preCreateUnits(): void {}
  /** A test build: countdowns are hidden or stand still. */
  IsTest(): boolean {
    return false;
  }
  isProduction(): boolean {
    return true;
  }
  LocalInBlockCityList(): boolean {
    return false;
  }
  CheckLocalToBlockCityList(): void {}
  login(options: LoginOptions): void {
    options.success?.({ code: '' });
  }
  authorize(options: { success?: Call }): void {
    options.success?.();
  }
  getUserInfo(_options: Options): void {}
  async isAntherUserInfo(): Promise<boolean | undefined> {
    return false;
  }
  async goLoginSelect(_reason: string): Promise<boolean> {
    return false;
  }

  // ---- host interface and screen
  showToast(_options: { title: string }): void {}
  showLoading(_options: Options): void {}
  hideLoading(): void {}
  showModal(_options: Options): void {}
  /** After every scene switch. */
  WidgetfullScreen(): void {}
  vibrate(_kind: VIBRATE_TYPE): void {}
  clearMemory(): void {}

  // ---- ads
  /**
   * Shows one rewarded video. Later `success` or `failure` is called, and after it `completion`,
   * also while the game stands still. `tag` says why the video was shown.
   */
  loadAndShowVideoAd(
    _success?: Call,
    failure?: (reason?: string) => void,
    completion?: Call | null,
    _tag?: string,
  ): void {
    after(0, () => {
      failure?.(noVideo.here);
      completion?.();
    });
  }
  createRewardedVideoAd(_options: { adUnitId: string }): void {}
  showTemplateNaD(): void {}
  hideTemplateNad(): void {}
  destroyTemplateNad(): void {}
  loadAndShowPortalAd(_shown?: Call, _failed?: Call): void {}
  loadAndShowBoxPortalAd(_shown?: Call, _failed?: Call): void {}
  CloseBoxPortal(): void {}
  async fullScreenVideo(): Promise<void> {}
  showBannerAD(): void {}
  hideBanner(): void {}
  showInterstitialAd(): void {}
  showNativeAd(): void {}
  reportAdClickNativeAd(): void {}
  showVideo(): void {}
  createMoreGameBtn(): void {}
  showAddFavoriteGuide(): void {}
  subscribeMessage(): void {}
  operateGameLive(): void {}

  // ---- screen recording and sharing
  isHaveShareVideo(): boolean {
    return false;
  }
  gameRecordStart(_options: { duration: number }): void {}
  gameRecordStop(): boolean {
    return false;
  }
  shareGameRecordVideo(_done: Call): void {}
  isGameRecordOver(): boolean {
    return false;
  }
  getShareVideoRank(): void {}
  shareAppMessage(_options: { title?: string }): void {}
  onShareAppMessageGetReward(): void {}

  // ---- voice, rankings and the rest
  StartRecordSound(): void {}
  StopRecordSound(_done: Call): void {}
  PlayLastRecordSound(_record: Options, _done: Call): void {}
  async commitRank(_rankId: string, _score: number): Promise<boolean> {
    return false;
  }
  async showRank(_rankId: string): Promise<boolean> {
    return false;
  }
  navigateToMiniGame(appId: string, _done: Call): void {
    console.error('未实现跳转', appId);
  }
  addShortcut(): Promise<boolean | undefined> | undefined {
    return Promise.resolve(undefined);
  }
  async drawHead(): Promise<void> {}
  drawUrlImage(_address: string, _done: (picture?: string) => void): void {}
  /** One event with a record of texts; nothing waits for it. */
  reportAnalytics(_event: string, _data: Record<string, string>): void {}
}
