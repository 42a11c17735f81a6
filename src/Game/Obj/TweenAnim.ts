import { Component } from '../../stage/component';
import { tween, tweens } from '../../stage/tween';

export enum TweenAction {
  rotate,
  shake,
  scale,
  alpha,
}

/** A decoration that goes on for ever: turning, shaking, breathing or blinking. */
export class TweenAnim extends Component {
  actionType = TweenAction.rotate;
  isAutoStart = true;
  /** Seconds on the way to the greater value, and back to the smaller one. */
  maxTime = 0.5;
  minTime = 0.5;
  maxScale = 1.1;
  minScale = 0.9;
  maxAlpha = 255;
  minAlpha = 0;
  /** Turns clockwise. */
  inverse = false;
  private startPosX = 0;
  private startPosY = 0;
  private startAngle = 0;
  private isRun = false;

  override onLoad(): void {
    const { x, y, angle } = this.node;
    [this.startPosX, this.startPosY, this.startAngle] = [x, y, angle];
    if (this.isAutoStart) this.runAction();
  }

  onStart(): void {
    this.runAction();
  }
  onStop(): void {
    this.isRun = false;
    tweens.stop(this.node);
    const { startPosX: x, startPosY: y, startAngle: angle } = this;
    Object.assign(this.node, { x, y, angle, scale: 1, opacity: 255 });
  }

  runAction(): void {
    if (this.isRun) return;
    this.isRun = true;
    tweens.stop(this.node);
    this.chain().repeat().start();
  }

  private chain() {
    const { node, maxTime, minTime } = this;
    const chain = tween(node);
    switch (this.actionType) {
      case TweenAction.rotate:
        return chain.by(0.1, { angle: this.inverse ? -10 : 10 });
      case TweenAction.shake:
        for (const angle of [-10, 20, -20, 20, -20, 10]) chain.by(0.1, { angle });
        return chain.wait(0.5);
      case TweenAction.scale:
        return chain
          .to(maxTime, { scale: this.maxScale }, 'sineInOut')
          .to(minTime, { scale: this.minScale }, 'sineInOut');
      case TweenAction.alpha:
        return chain
          .to(maxTime, { opacity: this.maxAlpha }, 'sineInOut')
          .to(minTime, { opacity: this.minAlpha }, 'sineInOut');
    }
  }
}
