import { Component } from '../../stage/component';
import { tween } from '../../stage/tween';

export enum IconAnimation {
  NONE,
  WAGGLE,
  SCALE,
}

/** A small movement that draws the eye to an icon. */
export class SimpleAni_icon extends Component {
  aniType = IconAnimation.NONE;
  isAutoStart = true;
  isLoop = true;
  /** How often, when it does not go on for ever. */
  repeatCnt = 0;
  /** Breathing: the pause between breaths, the time of one, and how far it grows and shrinks. */
  _scaleDelay = 1;
  _scaleSpeed = 0.3;
  _xScaleMax = 0.1;
  _xScaleMin = 0.1;
  _yScaleMax = 0.1;
  _yScaleMin = 0.1;

  override start(): void {
    if (this.isAutoStart) this.playAni();
  }

  playAni(): void {
    if (this.aniType === IconAnimation.WAGGLE) this.slightWaggle();
    if (this.aniType === IconAnimation.SCALE) this.breathe();
  }

  private get rounds(): number | undefined {
    return this.isLoop ? undefined : this.repeatCnt || 1;
  }

  slightWaggle(): void {
    const chain = tween(this.node);
    for (const angle of [5, -5, 5, -5]) chain.to(0.1, { angle });
    chain.repeat(this.rounds).start();
  }

  private breathe(): void {
    const { node, _scaleSpeed: seconds } = this;
    const { scaleX, scaleY } = node;
    tween(node)
      .to(
        seconds,
        { scaleX: scaleX * (1 + this._xScaleMax), scaleY: scaleY * (1 + this._yScaleMax) },
        'sineInOut',
      )
      .to(
        seconds,
        { scaleX: scaleX * (1 - this._xScaleMin), scaleY: scaleY * (1 - this._yScaleMin) },
        'sineInOut',
      )
      .to(seconds, { scaleX, scaleY }, 'sineInOut')
      .wait(this._scaleDelay)
      .repeat(this.rounds)
      .start();
  }
}
