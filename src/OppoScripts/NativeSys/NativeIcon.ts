/*
 * Stays invisible while NativeSys fetches an ad and its picture, then turns opaque, or goes
 * inactive when that fails or icons are switched off. NativeSys hands over the click and destroy
 * callbacks only after the picture has loaded.
 */
import { gameConfig } from '../../engines/configs/gameConfig';
import { gameEngine } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import type { Sprite } from '../../stage/looks';
import { NativeSys } from './NativeSys';

/** A small ad that can stand in a scene. It shows itself once its picture is there. */
export class NativeIcon extends Component {
  Img: Sprite | null = null;
  ClickCall: (() => void) | undefined;
  destroyCall: (() => void) | undefined;

  override onLoad(): void {
    this.node.opacity = 0;
    if (gameConfig.NATIVE_ICONSHOW !== 1) {
      this.node.active = false;
      return;
    }
    this.loadAndShowNativeIcon();
    // ClickCall is looked up at the tap, not here, because it is set only later; until then a tap
    // does nothing.
    this.Img?.node.on('touchend', () => this.ClickCall?.(), this);
  }
  override onDestroy(): void {
    this.destroyCall?.();
  }

  loadAndShowNativeIcon(): void {
    const system = gameEngine.Canvas()?.get(NativeSys);
    if (!system || !this.Img) return;
    system.showNativeIconToImg(
      this,
      this.Img,
      () => this.OnBtnClose(),
      () => {
        this.node.opacity = 255;
      },
    );
  }
  OnBtnClose(): void {
    this.node.active = false;
  }
}
