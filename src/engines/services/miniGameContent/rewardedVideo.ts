import { guard } from '../../../stage/errors';
import { after } from '../../../stage/time';
import { modules } from '../../core';
import type { RewardedVideoAd } from './hosts';

interface VideoCalls {
  success?: () => void;
  failure?: (reason?: string) => void;
  completion?: (() => void) | null;
}

/** Why there was nothing to watch. */
export const noVideo = { now: '视频没打开，等一会儿再试吧', here: '这里暂时没有视频' };

/**
 * Seconds after which the game goes on although a video is not over. It still pays when it ends,
 * unless another one has been asked for meanwhile.
 */
export const longestVideo = 120;

/** Seconds that a host may take to say that a video is over, once it has told the outcome. */
const untilOver = 10;

/**
 * One rewarded video on its way. The caller hears of success or failure at most once, and then of
 * the completion, also while the game stands still.
 */
export class Video {
  isOver = false;
  /** Another one may take its place. */
  isLate = false;
  private isTold = false;
  private clock: { cancel(): void } | undefined;
  private readonly others: VideoCalls[] = [];

  /** `seconds` is how long the host may take to show it, where it says when it does. */
  constructor(
    private readonly calls: VideoCalls,
    private readonly ended: () => void,
    seconds?: number,
  ) {
    const ui = modules().uiControlModule;
    void ui.showLoading();
    if (seconds) this.wait(seconds);
    after(longestVideo, () => {
      if (this.isOver) return;
      this.isLate = true;
      if (!seconds) ui.hideLoading();
    });
  }

  private wait(seconds: number): void {
    this.clock?.cancel();
    this.clock = after(seconds, () => {
      this.failed(noVideo.now);
      this.over();
    });
  }

  /** A second tap gets no second video and no second reward, and ends with the first. */
  join(calls: VideoCalls): void {
    this.others.push(calls);
  }

  shown(): void {
    if (this.isOver || this.isTold) return;
    modules().uiControlModule.hideLoading();
    this.clock?.cancel();
  }
  watched(): void {
    this.tell(() => this.calls.success?.());
  }
  failed(reason?: string): void {
    this.tell(() => this.calls.failure?.(reason));
  }

  private tell(outcome: () => void): void {
    if (this.isOver || this.isTold) return;
    this.isTold = true;
    modules().uiControlModule.hideLoading();
    this.wait(untilOver);
    guard(outcome);
  }

  over(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.clock?.cancel();
    if (!this.isTold) modules().uiControlModule.hideLoading();
    this.ended();
    guard(() => this.calls.completion?.());
    for (const { failure, completion } of this.others) {
      guard(() => failure?.());
      guard(() => completion?.());
    }
  }
}

/** Shows the host's video; one that is not ready is loaded once more. */
export async function playAd(ad: RewardedVideoAd, video: Video): Promise<void> {
  let refuse: (error: unknown) => void = () => {};
  const attempt = (run: () => Promise<unknown>) =>
    new Promise<unknown>((resolve, reject) => {
      refuse = reject;
      // Some hosts throw, some answer with nothing.
      (async () => run())().then(resolve, reject);
    });
  const end = (isWatched: boolean, reason?: string) => {
    ad.offClose(closed);
    ad.offError(broke);
    if (isWatched) video.watched();
    else video.failed(reason);
    video.over();
  };
  // Old hosts say nothing of the end of a video that was watched.
  const closed = (answer?: { isEnded?: boolean }) => end(answer?.isEnded ?? true, '跳过视频');
  const broke = (error: unknown) => refuse(error);
  const loadAndShow = async () => {
    await ad.load();
    if (!video.isOver) await ad.show();
  };
  ad.onClose(closed);
  ad.onError(broke);
  try {
    await attempt(() => ad.show()).catch(() => attempt(loadAndShow));
    refuse = () => end(false);
    video.shown();
  } catch (error) {
    console.warn('视频广告', error);
    end(false, noVideo.now);
  }
}

/** For hosts that cannot be asked. The caller hears of it after the call, as of all outcomes. */
export function giveUp(video: Video): void {
  after(0, () => {
    video.failed(noVideo.here);
    video.over();
  });
}
