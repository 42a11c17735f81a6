/*
 * Fits the shared quick-game adapter to OPPO. quickGame decides when a template ad is due and
 * guards the touches under it; the methods here supply its chance, its place and the sign that it
 * is gone. Portal ads and pictures are handled here directly, each reporting through callbacks.
 */
import { gameConfig } from '../../../configs/gameConfig';
import { device } from '../../../device';
import { node_component } from '../../../libs/node_component';
import { passOn, refuse } from '../hostApp';
import { hostSettings } from '../hostSettings';
import type { TemplateAd } from '../hosts';
import { quickGame } from '../quickGame';

/** OPPO quick games. */
export class oppoApi extends quickGame {
  static {
    passOn(oppoApi, ['login', 'showToast', 'showLoading', 'hideLoading', 'reportAnalytics']);
    refuse(oppoApi, ['loadAndShowBoxPortalAd', 'CloseBoxPortal', 'drawHead', 'fullScreenVideo']);
  }
  readonly m_appId = hostSettings.oppo.appId;
  readonly m_adUnitId = hostSettings.oppo.videoAd;
  readonly m_PortalId = hostSettings.oppo.portalAd;
  readonly TemplateNadList = hostSettings.oppo.templateAds;

  protected templateChance(): number {
    return gameConfig.NATIVE_MAIN_SWICH;
  }
  protected templatePlace({ screenHeight }: { screenHeight: number }, side: number) {
    // Centres the ad from top to bottom, taking it to be as high as `side`: a screen height of 800
    // and a side of 360 give a top of 220.
    return { left: 0, top: (screenHeight - side) / 2 };
  }
  protected followTemplate(ad: TemplateAd, show: () => void, closed: () => void): void {
    // Listens before showing, so that an early hide is not missed.
    ad.onHide(() => {
      console.info('原生模板广告隐藏');
      closed();
    });
    show();
  }
  override async WidgetfullScreen(): Promise<void> {}

  override loadAndShowPortalAd(shown?: () => void, failed?: () => void): void {
    const ad = this.host?.createGamePortalAd?.({ adUnitId: this.m_PortalId });
    if (!ad) {
      failed?.();
      return;
    }
    // A portal without a load step counts as loaded.
    const load = ad.load?.() ?? Promise.resolve();
    // A failed load skips show() and ends in the same handler as a failed show.
    load
      .then(() => ad.show())
      .then(shown, (error) => {
        console.warn('更多游戏', error);
        failed?.();
      });
  }

  /** A head out of the game's own bundle, or a picture from anywhere. */
  override async drawUrlImage(address: string, done: (picture?: string) => void): Promise<void> {
    if (address.includes('local://')) {
      const own = await node_component.loadSpriteFrame(address.replace('local://', 'Head/'));
      if (own) done(own);
      else console.error('加载头像失败 ttApi #755');
      return;
    }
    let picture: string | undefined;
    try {
      picture = await device.loadPicture(address);
    } catch (error) {
      console.error('#1553937 图片出错', error);
    }
    // Stands outside the try, so an error thrown by `done` is not logged as a broken picture.
    done(picture);
  }

  override async commitRank(): Promise<boolean> {
    console.error('#48102640 未实现');
    return false;
  }
  override async showRank(): Promise<boolean> {
    console.error('#51102648 未实现');
    return false;
  }
  override navigateToMiniGame(): void {
    console.error('#54102651 未实现跳转');
  }
  /**
   * Gives undefined and no promise: `await` copes with that, a direct `.then` does not.
   */
  override addShortcut(): undefined {}
}
