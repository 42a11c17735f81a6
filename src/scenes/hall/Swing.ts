/*
 * Rocks a node between the angles 7 and -7 without end; a random part in the time lets several
 * nodes fall out of step.
 */
import { Component } from '../../stage/component';
import { stage } from '../../stage/stage';
import { tween } from '../../stage/tween';

/** Hangs in the wind. */
export class Swing extends Component {
  override start(): void {
    const time = 0.9 + stage.random() * 0.4;
    tween(this.node)
      .to(time, { angle: 7 }, 'sineInOut')
      .to(time, { angle: -7 }, 'sineInOut')
      .repeat()
      .start();
  }
}
