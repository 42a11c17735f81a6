import { Component } from '../../../stage/component';
import { stage } from '../../../stage/stage';
import { tween } from '../../../stage/tween';

/** Lids that close for a moment now and then. */
export class Blink extends Component {
  override start(): void {
    tween(this.node)
      .wait(1.6 + stage.random())
      .set({ opacity: 255 })
      .wait(0.14)
      .set({ opacity: 0 })
      .repeat()
      .start();
  }
}
