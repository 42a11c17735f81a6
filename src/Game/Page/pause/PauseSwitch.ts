/*
 * Ties a node to the sound or vibration setting by the node's name. The sound manager holds the
 * state; the switch keeps no copy, and reads it again after each flip to draw itself.
 */
import { managers } from '../../../engines/gameEngine';
import { Component } from '../../../stage/component';
import type { Node } from '../../../stage/node';
import { instantiate } from '../../../stage/scene';
import { SWITCH_TYPE } from '../../Enum';
import { cross } from './cross';

/** A switch that is called like what it switches. While it is off a cross lies over it. */
export class PauseSwitch extends Component {
  noImg: Node | null = null;

  /**
   * Under another name this gives undefined, which counts as off, and the setter does nothing.
   */
  get open(): boolean | undefined {
    const { soundMgr } = managers();
    if (this.node.name === SWITCH_TYPE.SOUND) return soundMgr.isSoundEnabled();
    return this.node.name === SWITCH_TYPE.VIBRATE ? soundMgr.isVibrateEnabled() : undefined;
  }
  set open(on: boolean) {
    const { soundMgr } = managers();
    if (this.node.name === SWITCH_TYPE.SOUND) soundMgr.setSoundEnabled(on);
    else if (this.node.name === SWITCH_TYPE.VIBRATE) soundMgr.setVibrateEnabled(on);
  }

  override onLoad(): void {
    this.node.on('touchstart', () => this.flip(), this);
    this.noImg ??= this.node.addChild(instantiate(cross));
    this.noImg.active = !this.open;
  }

  private flip(): void {
    // Asked for before the flip, so the touch that turns the sound off still calls for its click
    // while sound is on.
    void managers().soundMgr.playSound('mainSound/anNiu');
    this.open = !this.open;
    if (this.noImg) this.noImg.active = !this.open;
    this.node.colour = this.open ? '#ffffff' : '#969696';
  }
}
