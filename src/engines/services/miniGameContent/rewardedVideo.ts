import { guard } from '../../../stage/errors';
import { after } from '../../../stage/time';
import { modules } from '../../core';
import type { RewardedVideoAd } from './hosts';

interface VideoCalls {
  success?: () => void;
  failure?: (reason?: string) => void;
  completion?: (() => void) | null;
}

export const noVideo = '视频没打开，等一会儿再试吧';

/** Seconds to wait for a host that says nothing: while its ad shows, and once that is over. */
const patience = { end: 120, way: 10 };

/**
 * One rewarded video on its way. Whatever the host says, and when it says nothing, the caller hears
 * of success or failure at most once and of the completion always, also while the game stands still.
 */
export class Video {
  isOver = false;
  private isTold = false;
  private clock: { cancel(): void } | undefined;
  private readonly others: VideoCalls[] = [];

  constructor(
    private readonly calls: VideoCalls,
    private readonly ended: () => void,
    seconds: number,
  ) {
    void modules().uiControlModule.showLoading();
    this.wait(seconds);
  }

  private wait(seconds: number): void {
    this.clock?.cancel();
    this.clock = after(seconds, () => {
      this.failed(noVideo);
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
    this.wait(patience.end);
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
    this.wait(patience.way);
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
    end(false, noVideo);
  }
}

/** For hosts that cannot be asked. The caller hears of it after the call, as of all outcomes. */
export function giveUp(video: Video): void {
  after(0, () => {
    video.failed('这里暂时没有视频');
    video.over();
  });
}
