/*
 * Adapts the game to the WeChat host, with sharing, a rewarded video and Umeng analytics.
 * preCreateUnits comes first, since it sets up the analytics to which reportAnalytics later sends
 * its events. Each host function is called only where it exists, so elsewhere the calls pass
 * without effect.
 */
import { UMA_SDK } from '../../../sdk/uma/src/umaConfig';
import { device } from '../../device';
import { hostApp, passOn, refuse } from './hostApp';
import { hostSettings } from './hostSettings';

/** The WeChat host. No platform leads here yet. */
export class wxApi extends hostApp {
  static {
    passOn(wxApi, ['login', 'getUserInfo', 'showToast', 'showLoading', 'hideLoading']);
    refuse(wxApi, ['drawHead', 'fullScreenVideo']);
  }
  readonly host = device.hosts.wx;
  readonly m_appId = hostSettings.wx.appId;
  readonly m_adUnitId = hostSettings.wx.videoAd;

  get m_rewardedVideoAd() {
    return this.m_videoAd;
  }

  override preCreateUnits(): void {
    this.host?.showShareMenu?.({});
    // Made ahead of the first request, so that the ad exists before a player asks for a video.
    this.createRewardedVideoAd({ adUnitId: this.m_adUnitId });
    console.info('wx 初始化友盟参数', typeof this.host?.uma);
    this.host?.uma?.init({
      appKey: UMA_SDK.APP_KEY,
      useOpenid: false,
      autoGetOpenid: true,
      debug: true,
      uploadUserInfo: true,
    });
  }

  override reportAnalytics(event: string, data: Record<string, string>): void {
    console.info('wx 发送埋点', event, data);
    console.info('wx 上报友盟事件 trackEvent', event, data);
    this.host?.uma?.trackEvent(event, data);
  }
  override async addShortcut(): Promise<boolean> {
    return false;
  }
  override clearMemory(): void {
    this.host?.triggerGC?.();
  }
  override shareAppMessage(options?: { title?: string }): void {
    // A share without a title still sends a string, the empty one.
    this.host?.shareAppMessage?.({ title: options?.title ?? '' });
  }
}
