/*
 * Adapts the game to the ByteDance host: recording through the base class, vibration, and rankings
 * that need the player's consent. A ranking call first checks the consent, asks for it if it is
 * missing, and only then posts a message to the host's open data context, which is where the
 * rankings are handled. Host functions are called optionally, so a host without one of them is
 * passed over or answers false.
 */
import { device } from '../../../device';
import { passOn } from '../hostApp';
import { hostSettings } from '../hostSettings';
import { VIBRATE_TYPE } from '../miniApp';
import { recordingApp } from '../recordingApp';

/** Words for the page beside the game that keeps the rankings. */
const RANK_GROUP = { TT_USER: 1 };
/**
 * Tells the receiver of a posted message what to do with it, so both sides must agree on these
 * numbers.
 */
const OPERA_TYPE = { COMMIT_SCORE: 1, SHOW_SCORE: 2 };

const userInfo = 'scope.userInfo';

/** The ByteDance hosts. */
export class ttApi extends recordingApp {
  static {
    passOn(ttApi, [
      'login',
      'getUserInfo',
      'showToast',
      'showLoading',
      'hideLoading',
      'showModal',
      'reportAnalytics',
    ]);
  }
  readonly host = device.hosts.tt;
  readonly m_appId = hostSettings.tt.appId;
  readonly m_adUnitId = hostSettings.tt.videoAd;
  /** The host whose warnings are heard already: a start that failed begins anew. */
  private static heard: typeof device.hosts.tt;

  override preCreateUnits(): void {
    // Stands before the check below, because a new adapter starts with no recorder even when the
    // host is already known.
    this.takeRecorder();
    const { host } = this;
    if (host === ttApi.heard) return;
    // Kept on the class and not on the instance, so a second adapter for the same host adds no
    // second memory listener.
    ttApi.heard = host;
    host?.onMemoryWarning?.(() => host.triggerGC?.());
  }

  override vibrate(kind: VIBRATE_TYPE): void {
    if (kind === VIBRATE_TYPE.LONG) this.host?.vibrateLong?.({});
    else this.host?.vibrateShort?.({});
  }
  override navigateToMiniGame(): void {
    console.error('#1000102904 未实现跳转');
  }

  // ---- rankings, for players who let the host know who they are

  override isAntherUserInfo(): Promise<boolean> {
    return new Promise((resolve) => {
      const { host } = this;
      if (!host?.getSetting) return resolve(false);
      host.getSetting({
        // A player who was never asked has no entry here, and that counts as no.
        success: ({ authSetting }) => resolve(authSetting[userInfo] === true),
        fail: () => resolve(false),
      });
    });
  }
  override goLoginSelect(reason: string): Promise<boolean> {
    return new Promise((resolve) => {
      const { host } = this;
      if (!host?.authorize) return resolve(false);
      // The reason is shown first, so that the player can read why the host's question appears.
      host.showToast?.({ title: reason, icon: 'none' });
      host.authorize({
        scope: userInfo,
        success: () => resolve(true),
        fail: () => resolve(false),
      });
    });
  }
  /**
   * Gives true at once when consent is there. Otherwise the answer to the host's question decides,
   * and a refusal is also shown to the player.
   */
  private async isAllowed(
    reason: string,
    log: (line: string) => void = () => {},
  ): Promise<boolean> {
    if (await this.isAntherUserInfo()) return true;
    log('tt 尚未授权');
    const isGranted = await this.goLoginSelect(reason);
    log(isGranted ? 'tt 授权成功' : 'tt 授权失败');
    if (!isGranted) this.showToast({ title: '用户授权失败' });
    return isGranted;
  }
  private post(message: object): void {
    this.host?.getOpenDataContext?.().postMessage(message);
  }

  override async commitRank(rankId: string, score: number): Promise<boolean> {
    console.debug('tt 提交分数 1');
    if (!(await this.isAllowed('提交排行榜分数', console.info))) return false;
    this.host?.setUserGroup?.({ groupId: RANK_GROUP.TT_USER });
    // The page beside the game gets the score only through this message. The true that follows
    // says that the player consented, not that the score was stored.
    this.post({ score, rankId, operaType: OPERA_TYPE.COMMIT_SCORE });
    return true;
  }
  override async showRank(rankId: string): Promise<boolean> {
    if (!(await this.isAllowed('查看排行榜分数'))) return false;
    this.post({ rankId, operaType: OPERA_TYPE.SHOW_SCORE });
    return true;
  }
}
