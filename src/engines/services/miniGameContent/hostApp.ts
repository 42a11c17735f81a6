import type { GameHost, RewardedVideoAd } from './hosts';
import { miniApp } from './miniApp';
import { giveUp, playAd, Video } from './rewardedVideo';

type Adapter = { prototype: hostApp };

/** Operations that the host does itself, under the same name. */
export function passOn(adapter: Adapter, names: (keyof miniApp & keyof GameHost)[]): void {
  for (const name of names) {
    Object.defineProperty(adapter.prototype, name, {
      value(this: hostApp, ...values: unknown[]) {
        const { host } = this;
        const own = host?.[name] as ((...values: unknown[]) => unknown) | undefined;
        return own?.apply(host, values);
      },
    });
  }
}

/** Operations that nobody may reach on this host. */
export function refuse(adapter: Adapter, names: (keyof miniApp)[]): void {
  const value = () => {
    throw new Error('Method not implemented.');
  };
  for (const name of names) Object.defineProperty(adapter.prototype, name, { value });
}

/** An adapter of a host with rewarded videos. */
export abstract class hostApp extends miniApp {
  abstract readonly host: GameHost | undefined;
  abstract readonly m_appId: string;
  abstract readonly m_adUnitId: string;
  m_videoAd: RewardedVideoAd | undefined;
  /** How long the host may take to show a video, where it says when it does. */
  protected readonly secondsForAd: number | undefined = 10;
  private video: Video | undefined;
  /** The one asked for last, also when it is over. */
  private last: Video | undefined;

  override createRewardedVideoAd(options: { adUnitId: string }): void {
    this.m_videoAd = this.host?.createRewardedVideoAd?.(options);
  }

  override loadAndShowVideoAd(
    success?: () => void,
    failure?: (reason?: string) => void,
    completion?: (() => void) | null,
    tag = '',
  ): void {
    const calls = { success, failure, completion };
    if (this.video && !this.video.isLate) {
      this.video.join(calls);
      return;
    }
    // Should it still end, only the new one is paid for.
    this.video?.over();
    console.info('视频广告', tag);
    const ended = () => {
      this.video = undefined;
    };
    const video = new Video(calls, ended, this.secondsForAd);
    this.video = video;
    if (this.last) this.last.next = video;
    this.last = video;
    try {
      this.playVideo(video);
    } catch (error) {
      console.error('视频广告', error);
      giveUp(video);
    }
  }

  protected playVideo(video: Video): void {
    this.m_videoAd ??= this.host?.createRewardedVideoAd?.({ adUnitId: this.m_adUnitId });
    if (this.m_videoAd) void playAd(this.m_videoAd, video);
    else giveUp(video);
  }
}
