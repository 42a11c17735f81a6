import { Component } from '../../../stage/component';
import { stage } from '../../../stage/stage';
import { tween } from '../../../stage/tween';

/** Eyes that close for a moment now and then. */
export class Blink extends Component {
  override start(): void {
    const { node } = this;
    tween(node)
      .wait(1.6 + stage.random())
      .to(0.07, { scaleY: 0.1 })
      .to(0.09, { scaleY: 1 })
      .repeat()
      .start();
  }
}
