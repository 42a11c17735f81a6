/*
 * Runs the game inside an Android or iOS app, which it reaches through callStaticMethod on the app
 * bridge. A rewarded video starts in hostApp and comes to playVideo, which picks the way by
 * system: Android calls back through global functions, while iOS is asked again and again for its
 * answer. Videos between levels take a separate path, from ads.showAdVideo through a time limit to
 * Android alone.
 */
import { stage } from '../../../../stage/stage';
import { every } from '../../../../stage/time';
import { ads } from '../../../ads';
import { gameConfig } from '../../../configs/gameConfig';
import { device } from '../../../device';
import { hostApp, refuse } from '../hostApp';
import { hostSettings } from '../hostSettings';
import type { Video } from '../rewardedVideo';

const screenOnIos = 'RootViewController';
/** What the iOS app says of its video; 0 until it is over. */
const WATCHED = 1;
/**
 * The iOS answer for a video that was left early; it ends in `failed`.
 */
const SKIPPED = 2;

/** What the Android app calls when its video is over. */
interface EntryPoints {
  /**
   * The app finds these by name on globalThis, so renaming one cuts the connection without a type
   * error.
   */
  getRewardSuccess(): void;
  getRewardClose(reason?: string): void;
  getRewardComplete(): void;
}

/** The game as an app of its own, on Android or iOS. */
export class native extends hostApp {
  /**
   * These throw at the call itself, also where miniApp would return a promise, so a `.catch` on
   * the result does not help.
   */
  static {
    refuse(native, [
      'showBannerAD',
      'showInterstitialAd',
      'showNativeAd',
      'reportAdClickNativeAd',
      'createMoreGameBtn',
      'addShortcut',
      'operateGameLive',
      'getShareVideoRank',
      'drawUrlImage',
      'showVideo',
      'subscribeMessage',
      'showAddFavoriteGuide',
      'StartRecordSound',
      'StopRecordSound',
      'PlayLastRecordSound',
    ]);
  }
  readonly host = undefined;
  readonly m_appId = hostSettings.native.appId;
  readonly m_adUnitId = hostSettings.native.videoAd;
  static isShownFullScreenAd = false;
  /**
   * Minus infinity makes the first gap endless, so only FIRST_VIDEO_TIME can hold back the first
   * video.
   */
  private static lastFullScreenAd = Number.NEGATIVE_INFINITY;

  override preCreateUnits(): void {
    // Pages call ads.showAdVideo without knowing the host; this leads them here.
    ads.showAdVideo = () => native.showAdVideo();
  }
  override isProduction(): boolean {
    return device.isMobile;
  }
  override navigateToMiniGame(): void {
    console.error('#23102559 未实现跳转');
  }

  // ---- rewarded videos

  /** The app never says when a video begins to show. */
  protected override readonly secondsForAd = undefined;

  protected override playVideo(video: Video): void {
    // hostApp.loadAndShowVideoAd catches this and gives the video up.
    if (device.isMobile && !device.hosts.app) throw new Error('no way into the app');
    if (device.system === 'android') this.playOnAndroid(video);
    else if (device.system === 'ios') this.playOnIos(video);
    else {
      // On any other system there is no app to ask, so the video counts as watched at once.
      video.watched();
      video.over();
    }
  }

  private playOnAndroid(video: Video): void {
    const entryPoints: EntryPoints = {
      getRewardSuccess: () => video.watched(),
      getRewardClose: (reason) => video.failed(reason),
      getRewardComplete: () => video.over(),
    };
    // Has to come before the call into the app. Each video overwrites the functions of the one
    // before, so a late answer reaches the newest video.
    Object.assign(globalThis, entryPoints);
    console.warn('原生0---安卓');
    native.callAndroid('showAd');
  }

  private playOnIos(video: Video): void {
    console.info('视频广告', this.m_adUnitId);
    device.hosts.app?.callStaticMethod(screenOnIos, 'loadRewardVideo:', this.m_adUnitId);
    // Asks ten times a second, since iOS does not call back.
    const look = every(0.1, () => {
      const answer = Number(device.hosts.app?.callStaticMethod(screenOnIos, 'getRewardLookOver'));
      console.debug('getRewardLookOver', answer);
      // Also stops when the video has ended some other way; otherwise the timer would go on
      // asking.
      if (answer > 0 || video.isOver) look.cancel();
      // Written as a negation because a missing answer becomes NaN, which fails every comparison;
      // it then counts as not over yet.
      if (!(answer > 0)) return;
      if (answer === WATCHED) video.watched();
      else if (answer === SKIPPED) video.failed('跳过视频');
      video.over();
    });
  }

  // ---- videos over the whole screen, between levels

  /** Pages ask often; the player sees one now and then. */
  static showAdVideo(): void {
    const { FIRST_VIDEO_TIME, AND_VIDEO_TIME } = gameConfig;
    if (stage.time < FIRST_VIDEO_TIME) return;
    if (stage.time - native.lastFullScreenAd < AND_VIDEO_TIME) return;
    // Noted before the video is asked for, so a request that shows nothing also uses up the
    // interval.
    native.lastFullScreenAd = stage.time;
    native.playAdVideo();
  }
  static playAdVideo(): void {
    if (device.system !== 'android') return;
    native.isShownFullScreenAd = true;
    console.info('调用安卓播放全屏视频方法OS_ANDROID');
    native.callAndroid('showAdFull');
  }
  private static callAndroid(method: 'showAd' | 'showAdFull'): void {
    // "()V" is the JNI signature of a method without parameters or result.
    device.hosts.app?.callStaticMethod(hostSettings.native.activity, method, '()V');
  }
}
