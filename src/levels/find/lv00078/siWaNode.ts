// Where the sister-in-law sits with brush and ink: nothing behind her feels a finger there.
import { Component } from '../../../stage/component';
import { liftKinds } from '../../../stage/touch';

export class siWaNode extends Component {
  override start(): void {
    for (const kind of liftKinds) this.node.on(kind, () => {});
  }
}
