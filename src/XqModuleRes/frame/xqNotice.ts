/*
 * Shows a text on a board until its one button is tapped. showNotice only fills the label; the
 * opening animation runs in start, and OnBtnKnow hands the board to closePopUp.
 */
import { modules } from '../../engines/core';
import { Notice } from '../../engines/modules/uiModule/popUps';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { closePopUp } from './closePopUp';

/** What is new in this version. */
export class xqNotice extends Notice {
  showNode: Node | null = null;
  lbMessage: Label | null = null;

  showNotice(text: string): void {
    if (this.lbMessage) this.lbMessage.text = text;
  }

  override start(): void {
    modules().uiControlModule.showHideDialogAnimation(this.showNode, true);
  }

  OnBtnKnow(): void {
    closePopUp(this, this.showNode);
  }
}
