/*
 * Turns touches on its node into hooks for subclasses: a press calls ClickDown, a hold calls
 * OnDowning from each lateUpdate, a release or cancel calls ClickUp. `down` changes only after
 * ClickDown or ClickUp has run, so those still see the old value.
 */
import { Component } from '../../stage/component';
import type { TouchEvent } from '../../stage/touch';

/** Something to press, hold and release. */
export abstract class ClickBase extends Component {
  canClick = true;
  down = false;

  override onLoad(): void {
    this.listen();
  }

  protected listen(): void {
    const { node } = this;
    const release = (event: TouchEvent) => {
      this.ClickUp(event);
      this.OnUp();
    };
    node.on('touchstart', (event) => this.press(event), this);
    node.on('touchend', release, this);
    node.on('touchcancel', release, this);
    // A touch that is gone ends the hold without ClickUp.
    node.on('touchgone', () => this.OnUp(), this);
  }
  protected press(event: TouchEvent): void {
    this.ClickDown(event);
    this.OnDown();
  }

  abstract ClickDown(event: TouchEvent): void;
  abstract ClickUp(event: TouchEvent): void;
  abstract OnDowning(dt: number): void;

  OnDown(): void {
    this.down = true;
  }
  OnUp(): void {
    this.down = false;
  }
  override lateUpdate(dt: number): void {
    if (this.down) this.OnDowning(dt);
  }
}
