// Where tiles go. Whoever taps it chooses it.
import { Component } from '../../stage/component';
import { TileLevel } from './TileLevel';

export class suanShuKuang extends Component {
  suanShuKuangBtnEvent(): void {
    this.node.getAbove(TileLevel)?.chooseSlot(this.node);
  }
}
