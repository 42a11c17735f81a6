// Where the sister-in-law sits with brush and ink: nothing behind her feels a finger there.
import { Component } from '../../../stage/component';

export class siWaNode extends Component {
  override start(): void {
    for (const kind of ['touchend', 'touchcancel'] as const) this.node.on(kind, () => {});
  }
}
