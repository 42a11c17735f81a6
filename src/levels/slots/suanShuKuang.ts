// Where tiles go. Whoever taps it chooses it.
import { Component } from '../../stage/component';
import type { TouchEvent } from '../../stage/touch';
import { TileLevel } from './TileLevel';

export class suanShuKuang extends Component {
  suanShuKuangBtnEvent({ location }: TouchEvent): void {
    const level = this.node.getAbove(TileLevel);
    if (!level?.hasTakenOut(location)) level?.chooseSlot(this.node);
  }
}
