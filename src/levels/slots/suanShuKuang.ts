// A slot. Who taps it chooses where the next tile goes.
import { Component } from '../../stage/component';
import { SlotsLevel } from './SlotsLevel';

export class suanShuKuang extends Component {
  suanShuKuangBtnEvent(): void {
    this.node.getAbove(SlotsLevel)?.chooseSlot(this.node);
  }
}
