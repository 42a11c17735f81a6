import { stage } from '../../../../stage/stage';
import { after } from '../../../../stage/time';
import { device } from '../../../device';
import { miniApp, VIBRATE_TYPE } from '../miniApp';

/** A browser, and every host without an adapter of its own. It counts as a test build. */
export class h5Api extends miniApp {
  override IsTest(): boolean {
    return true;
  }

  /** Every video counts as watched, before the call returns. */
  override loadAndShowVideoAd(
    success?: () => void,
    _failure?: (reason?: string) => void,
    completion?: (() => void) | null,
    tag = '',
  ): void {
    console.info('H5 广告加载并显示,发送埋点', tag);
    success?.();
    completion?.();
  }

  /** What keeps to the edges of the screen finds them in the new scene. */
  override WidgetfullScreen(): void {
    stage.events.tell('resize', []);
  }
  override vibrate(kind: VIBRATE_TYPE): void {
    device.vibrate(kind === VIBRATE_TYPE.LONG ? 400 : 15);
  }
  override isHaveShareVideo(): boolean {
    return true;
  }
  override async addShortcut(): Promise<boolean> {
    console.info('h5 添加桌面');
    return true;
  }
  override StopRecordSound(done: () => void): void {
    after(1, done);
  }
  override PlayLastRecordSound(_record: object, done: () => void): void {
    after(1, done);
  }
  override navigateToMiniGame(appId: string, done: () => void): void {
    console.info('h5 跳转到其他小游戏', appId);
    done();
  }
}
