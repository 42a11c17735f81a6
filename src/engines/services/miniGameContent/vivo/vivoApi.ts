/*
 * Adapts the game to vivo quick games: where and when template ads appear, and a box with other
 * games for the main menu. One box ad at most is held in boxPortalAd; it is created on the first
 * request, shown again on later ones and given up when it closes or fails. The chances for ads
 * come from gameConfig, so they can change while the game runs.
 */
import { stage } from '../../../../stage/stage';
import { gameConfig } from '../../../configs/gameConfig';
import { passOn } from '../hostApp';
import { hostSettings } from '../hostSettings';
import type { PortalAd, TemplateAd } from '../hosts';
import { installShortcut } from '../installShortcut';
import { quickGame } from '../quickGame';

/** vivo quick games. */
export class vivoApi extends quickGame {
  static {
    passOn(vivoApi, [
      'login',
      'getUserInfo',
      'showToast',
      'showLoading',
      'hideLoading',
      'reportAnalytics',
    ]);
  }
  readonly m_appId = hostSettings.vivo.appId;
  readonly m_adUnitId = hostSettings.vivo.videoAd;
  readonly m_boxPortalAdId = hostSettings.vivo.boxAd;
  readonly TemplateNadList = hostSettings.vivo.templateAds;
  boxPortalAd: PortalAd | undefined;

  protected templateChance(): number {
    return gameConfig.TEMPLATENA_CX_GL;
  }
  protected templatePlace(
    { screenWidth, screenHeight }: { screenWidth: number; screenHeight: number },
    side: number,
  ) {
    // Centres a square: on a screen of 1000 by 600, a side of 200 gives left 400 and top 200.
    return { left: (screenWidth - side) / 2, top: (screenHeight - side) / 2 };
  }
  protected followTemplate(ad: TemplateAd, show: () => void, closed: () => void): void {
    ad.onLoad(() => {
      console.info('原生模板广告加载完成');
      // Shown only from the load event, since there is nothing to see earlier.
      show();
    });
    ad.onClose(closed);
  }
  protected override templateClosed(): void {
    if (stage.random() < gameConfig.TEMPLATEN_AD_QT_GL) this.loadAndShowVideoAd();
  }

  // ---- other games, offered in the main menu

  override loadAndShowBoxPortalAd(shown?: () => void, failed?: (error?: unknown) => void): void {
    console.info('vivo loadAndShowPotalAd');
    // A box that is still held is shown again without new listeners. The callbacks of this call
    // are not used then.
    if (this.boxPortalAd) {
      this.boxPortalAd.show().catch((error) => console.warn('互推盒子广告展示失败', error));
      return;
    }
    if (!this.host?.createBoxPortalAd) {
      console.info('暂不支持互推盒子相关 API');
      return;
    }
    const posId = this.m_boxPortalAdId;
    const ad = this.host.createBoxPortalAd({ posId, image: '', marginTop: 200 });
    // Stored before the listeners are added, because they close whatever is held here.
    this.boxPortalAd = ad;
    ad.onError((error) => {
      // Empties the field before the caller hears of it, so a caller who asks again at once gets a
      // new ad.
      this.CloseBoxPortal();
      failed?.(error);
      console.warn('互推盒子广告加载失败', error);
    });
    ad.onClose(() => {
      console.info('close');
      this.CloseBoxPortal();
    });
    ad.show().then(
      () => {
        shown?.();
        console.info('展示成功');
      },
      (error) => console.warn('互推盒子广告展示失败', error),
    );
  }
  override CloseBoxPortal(): void {
    const ad = this.boxPortalAd;
    // Cleared before hide and destroy: should either raise a close event, the second call finds
    // nothing and returns.
    this.boxPortalAd = undefined;
    if (!ad || ad.isDestroyed) return;
    ad.hide();
    ad.destroy();
  }

  // ---- the rest

  override async isAntherUserInfo(): Promise<undefined> {}
  override async addShortcut(): Promise<undefined> {
    await installShortcut(this.host);
  }
  override isGameRecordOver(): boolean {
    return true;
  }
  override navigateToMiniGame(): void {
    console.error('#451102928 未实现');
  }
}
