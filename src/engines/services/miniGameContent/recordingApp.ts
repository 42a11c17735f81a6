/*
 * Keeps the host's recorder and the path of its newest clip, and hands that clip to the host's
 * share call. A subclass has to call takeRecorder first, because start and stop go through the
 * recorder stored there. The path arrives only in the recorder's stop callback, so an empty path
 * means that there is nothing to share yet.
 */
import { gameConfig } from '../../configs/gameConfig';
import { hostApp } from './hostApp';
import type { GameRecorder } from './hosts';

/** An adapter of a host that films the game, so that players can show it. */
export abstract class recordingApp extends hostApp {
  m_gameRecorderManager: GameRecorder | undefined;
  /** Where the last clip is. */
  m_gameRecordVideoUrl = '';

  protected takeRecorder(): void {
    const recorder = this.host?.getGameRecorderManager?.();
    // The same recorder taken twice must not get a second onStop listener.
    if (recorder === this.m_gameRecorderManager) return;
    this.m_gameRecorderManager = recorder;
    recorder?.onStop(({ videoPath }) => {
      this.m_gameRecordVideoUrl = videoPath;
    });
  }

  override isHaveShareVideo(): boolean {
    return true;
  }
  override gameRecordStart({ duration }: { duration: number }): void {
    // Without this, the clip before would count as the new recording's until that one stops.
    this.m_gameRecordVideoUrl = '';
    this.m_gameRecorderManager?.start({ duration });
  }
  override gameRecordStop(): boolean {
    this.m_gameRecorderManager?.stop();
    return this.m_gameRecorderManager !== undefined;
  }
  override isGameRecordOver(): boolean {
    return this.m_gameRecordVideoUrl !== '';
  }
  override shareGameRecordVideo(done: () => void): void {
    if (!this.isGameRecordOver() || !this.host?.shareAppMessage) {
      done();
      return;
    }
    this.host.shareAppMessage({
      channel: 'video',
      title: gameConfig.GAME_VIDEO_SHARE_TITLE,
      desc: gameConfig.GAME_VIDEO_SHARE_DESC,
      extra: { videoPath: this.m_gameRecordVideoUrl },
      complete: done,
    });
  }
}
