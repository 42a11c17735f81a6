/*
 * Fetches ads from the host one at a time and shows the one in stock on request. A timer calls
 * LoadNativeAd, which does nothing while the slot is taken; ShowNativeViewPrefab opens the loaded
 * item, and closing the pop-up calls ClearNative, so that the next tick fetches another. Slot,
 * item and pop-up are static and therefore shared by all instances. Small icons go their own way
 * through showNativeIconToImg and never touch the slot.
 */
import { ads } from '../../engines/ads';
import { gameConfig } from '../../engines/configs/gameConfig';
import { device } from '../../engines/device';
import { gameEngine, modules } from '../../engines/gameEngine';
import { data_control } from '../../engines/libs/data_control';
import { hostSettings } from '../../engines/services/miniGameContent/hostSettings';
import type { NativeAd, NativeAdItem } from '../../engines/services/miniGameContent/hosts';
import { bundles } from '../../stage/bundles';
import { Component } from '../../stage/component';
import type { Sprite } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { instantiate, type NodeData } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { NativeAdView } from './NativeAdView';
import type { NativeIcon } from './NativeIcon';

/** A size that the host puts into addresses and that its pictures do not need. */
const resize = '?region=cn-north-1&x-ocs-process=image%2fresize%2cm_fix%2cw_640%2ch_320%2ffallback';

/** Keeps an ad of OPPO ready and shows it in a pop-up when a page opens. Belongs on the canvas. */
export class NativeSys extends Component {
  NativeAdId = hostSettings.oppo.templateAds;
  NativeIconId = hostSettings.oppo.iconAd;
  /** The pop-up's prefab. */
  NativeShowView = 'oppo/NativeViewPrefab';
  /** Seconds between attempts. */
  NativeInterval = 2;
  /** At 1 nothing on the pop-up counts as a click but its picture. */
  static IPBLOCK = 0;
  // The ad and its pop-up outlive the scene that loaded them.
  static m_NativePage: Node | null = null;
  /**
   * Taken as soon as a request starts, while m_currAdInfo follows only when an ad has arrived. The
   * first without the second means still loading.
   */
  static m_currNativeAd: NativeAd | undefined;
  static m_currAdInfo: NativeAdItem | undefined;
  static m_CurrIconNative: NativeAd | undefined;
  static AdPos = 0;

  override onLoad(): void {
    if (device.platform !== 'oppo') return;
    ads.showNative = (probability) => NativeSys.ShowNative(probability);
    // The position is read anew at each tick, so that every attempt starts from where the last one
    // left off.
    this.schedule(() => this.LoadNativeAd(NativeSys.AdPos), this.NativeInterval);
  }

  /** Offers an ad with a probability, where the running scene has them. */
  static ShowNative(probability: number, closed?: () => void): void {
    void gameEngine.Canvas()?.get(NativeSys)?.ShowNativeViewPrefab(probability, closed);
  }

  // ---- loading

  LoadNativeAd(index: number, loaded?: () => void): void {
    console.debug('原生广告', index);
    if (NativeSys.m_currNativeAd) return;
    // Moves on before the outcome is known, so a unit that fails is not asked again until the
    // others have had their turn: with three ids the order is 0, 1, 2, 0.
    NativeSys.AdPos = (NativeSys.AdPos + 1) % this.NativeAdId.length;
    const adUnitId = this.NativeAdId[index];
    const ad = device.hosts.qg?.createNativeAd?.({ adUnitId });
    if (!ad) return;
    NativeSys.m_currNativeAd = ad;
    ad.onLoad(({ adList }) => {
      console.info('原生广告加载成功：', adList, adUnitId);
      // An answer for an ad that no longer holds the slot must not overwrite the item of its
      // successor.
      if (NativeSys.m_currNativeAd !== ad) return;
      // An empty list counts as a failure: the slot is freed and the next tick tries the next
      // unit.
      if (adList.length === 0) this.ClearNative();
      else NativeSys.m_currAdInfo = data_control.getRandItemOfArray(adList);
      loaded?.();
    });
    ad.onError((error) => {
      console.warn('原生广告加载失败：', adUnitId, error);
      if (NativeSys.m_currNativeAd === ad) this.ClearNative();
    });
    // Comes after both handlers are attached, since a host may answer within this very call.
    ad.load();
  }

  ClearNative(): void {
    NativeSys.m_currNativeAd = undefined;
    NativeSys.m_currAdInfo = undefined;
  }

  // ---- the pop-up

  async ShowNativeViewPrefab(probability: number, closed?: () => void): Promise<void> {
    if (gameConfig.NATIVE_MAIN_SWICH === 0) {
      console.warn('总开关已关闭');
      return;
    }
    // The reference stays after the pop-up is destroyed, so validity decides and not mere
    // presence.
    if (NativeSys.m_NativePage?.isValid) {
      console.warn('已经开了一个');
      return;
    }
    const ad = NativeSys.m_currAdInfo;
    // A probability of 0 never shows and 1 always does, as the draw stays below 1. An ad that is
    // turned down here remains in stock for the next request.
    if (!ad || stage.random() >= probability) return;
    console.info('原生广告', ad.creativeType, ad);
    try {
      // The size suffix is cut off as literal text; an address without it passes unchanged.
      // Picture and prefab load side by side, and nothing opens unless both arrive.
      const [picture, prefab] = await Promise.all([
        device.loadPicture(ad.imgUrlList[0].replace(resize, '')),
        bundles.item<NodeData>('prefab', this.NativeShowView),
      ]);
      // Another page may have opened one meanwhile, or the scene may be gone.
      if (!this.isValid || NativeSys.m_NativePage?.isValid || NativeSys.m_currAdInfo !== ad) return;
      this.open(prefab, picture, ad, closed);
    } catch (error) {
      console.warn('图片加载失败', error);
    }
  }

  private open(prefab: NodeData, picture: string, ad: NativeAdItem, closed?: () => void): void {
    const page = instantiate(prefab);
    // Set in the same step as the check before it, with no wait between, so two requests that
    // loaded at once cannot both open.
    NativeSys.m_NativePage = page;
    page.zIndex = 1000;
    modules().uiControlModule.uiRoot.addChild(page);
    page.get(NativeAdView)?.open(picture, ad.desc, closed);
    this.ShowReport();
  }

  ShowReport(): void {
    const { m_currNativeAd: ad, m_currAdInfo: item } = NativeSys;
    if (item) ad?.reportAdShow({ adId: item.adId });
  }
  ClickReport(): void {
    const { m_currNativeAd: ad, m_currAdInfo: item } = NativeSys;
    if (item) ad?.reportAdClick({ adId: item.adId });
  }

  // ---- a small ad as a picture

  showNativeIconToImg(icon: NativeIcon, sprite: Sprite, failed: () => void, shown: () => void) {
    const ad = device.hosts.qg?.createNativeAd?.({ adUnitId: this.NativeIconId });
    if (!ad) {
      failed();
      return;
    }
    // The handlers below use their own ad and not this field, so several icons can each report for
    // the right one.
    NativeSys.m_CurrIconNative = ad;
    ad.onLoad(async ({ adList }) => {
      console.info('原生Icon加载成功：', adList, this.NativeIconId);
      if (adList.length === 0) {
        failed();
        return;
      }
      const { adId, imgUrlList } = data_control.getRandItemOfArray(adList);
      try {
        const picture = await device.loadPicture(imgUrlList[0]);
        // The icon may have been destroyed while its picture loaded; then nothing is shown and no
        // view is reported.
        if (!icon.isValid) return;
        sprite.picture = picture;
      } catch (error) {
        console.warn('图片加载失败', error);
        failed();
        return;
      }
      // Reported only now that the sprite has its picture; an ad whose picture failed never counts
      // as seen.
      ad.reportAdShow({ adId });
      icon.ClickCall = () => ad.reportAdClick({ adId });
      icon.destroyCall = () => this.ClearIconNative();
      shown();
    });
    ad.onError((error) => {
      console.warn('原生Icon加载失败：', this.NativeIconId, error);
      failed();
      this.ClearIconNative();
    });
    ad.load();
  }
  ClearIconNative(): void {
    NativeSys.m_CurrIconNative = undefined;
  }
}
