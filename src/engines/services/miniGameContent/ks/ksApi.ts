/*
 * Joins the recording adapter to the Kuaishou host, with its ids from hostSettings. preCreateUnits
 * makes the video ad and takes the recorder, so it comes before any use of them.
 */
import { device } from '../../../device';
import { passOn } from '../hostApp';
import { hostSettings } from '../hostSettings';
import { recordingApp } from '../recordingApp';

/** The Kuaishou host. */
export class KSAPI extends recordingApp {
  static {
    // Replaces miniApp's login, which would answer at once with an empty code.
    passOn(KSAPI, ['login']);
  }
  readonly host = device.hosts.ks;
  readonly m_appId = hostSettings.ks.appId;
  readonly m_adUnitId = hostSettings.ks.videoAd;
  readonly canShare = true;

  override preCreateUnits(): void {
    this.Init();
    this.Read();
    this.createRewardedVideoAd({ adUnitId: this.m_adUnitId });
    this.takeRecorder();
  }
  Init(): void {
    console.info('Init   start');
    this.takeRecorder();
    if (!this.m_gameRecorderManager) console.info('当前版本 App 不支持录屏');
    console.info('Init   over');
  }
  Read(): void {
    console.info('Read   over');
  }

  override isHaveShareVideo(): boolean {
    return this.canShare;
  }
  override navigateToMiniGame(): void {
    console.error('#501025 未实现跳转方法');
  }
}
