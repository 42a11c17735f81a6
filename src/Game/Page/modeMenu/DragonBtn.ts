import { modules } from '../../../engines/gameEngine';
import { Component } from '../../../stage/component';
import type { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';

/** The way into a mode that is still to come. */
export class DragonBtn extends Component {
  AdProgress: Label | null = null;
  AdIcon: Node | null = null;

  override onLoad(): void {
    this.RefreshInfo();
  }
  /** There is nothing to unlock yet. */
  RefreshInfo(): void {
    if (this.AdProgress) this.AdProgress.node.active = false;
    if (this.AdIcon) this.AdIcon.active = false;
  }
  OnEnterBtn(): void {
    modules().uiControlModule.showMessageBox('敬请期待');
  }
}
