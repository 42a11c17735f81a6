import { guard } from '../../../stage/errors';
import { stage } from '../../../stage/stage';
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
 * One rewarded video on its way. The caller hears of success or failure, and then of the completion,
 * also while the game stands still. A video that the host shows only after it was given up holds the
 * game itself, and its success may still follow.
 */
export class Video {
  isOver = false;
  /** Asked for later: what this one brings from then on belongs to that one. */
  next: Video | undefined;
  /** Another one may take its place. */
  isLate = false;
  /** On the screen, itself or one that was asked for earlier. */
  isShown = false;
  private isTold = false;
  private isGivenUp = false;
  /** Until when the game stands still beneath a late one. */
  private holding: { cancel(): void } | undefined;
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
    this.isShown = true;
    if (this.next) this.next.shown();
    else if (this.isOver) this.hold();
    else if (!this.isTold) {
      modules().uiControlModule.hideLoading();
      this.clock?.cancel();
    }
  }
  watched(): void {
    if (this.next) this.next.watched();
    else if (this.isGivenUp) {
      this.isGivenUp = false;
      guard(() => this.calls.success?.());
    } else this.tell(() => this.calls.success?.());
  }
  failed(reason?: string): void {
    this.tell(() => {
      this.isGivenUp = reason === noVideo.now;
      this.calls.failure?.(reason);
    });
  }

  private hold(): void {
    if (!this.isGivenUp || this.holding) return;
    stage.freeze();
    this.holding = after(longestVideo, () => this.letGo());
  }
  private letGo(): void {
    if (!this.isShown) return;
    this.isShown = false;
    this.next?.letGo();
    if (!this.holding) return;
    this.holding.cancel();
    this.holding = undefined;
    stage.thaw();
  }

  private tell(outcome: () => void): void {
    if (this.isOver || this.isTold) return;
    this.isTold = true;
    modules().uiControlModule.hideLoading();
    this.wait(untilOver);
    guard(outcome);
  }

  over(): void {
    this.letGo();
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
  let hasEnded = false;
  const end = (isWatched: boolean, reason?: string) => {
    hasEnded = true;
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
    if (video.isOver) throw new Error('nobody waits for it any more');
    await ad.show();
  };
  ad.onClose(closed);
  ad.onError(broke);
  try {
    await attempt(() => ad.show()).catch(() => attempt(loadAndShow));
    if (!hasEnded) video.shown();
  } catch (error) {
    console.warn('视频广告', error);
    // Refused because an earlier one came after all: it ends with that.
    if (!video.isShown) end(false, noVideo.now);
  }
  refuse = () => end(false);
}

/** For hosts that cannot be asked. The caller hears of it after the call, as of all outcomes. */
export function giveUp(video: Video): void {
  after(0, () => {
    video.failed(noVideo.here);
    video.over();
  });
}
