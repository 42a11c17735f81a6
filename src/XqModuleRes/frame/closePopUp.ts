import { modules } from '../../engines/core';
import type { Component } from '../../stage/component';
import type { Node } from '../../stage/node';

/** Its box shrinks away, then the whole pop-up is gone. */
export const closePopUp = (popUp: Component, box: Node | null): void =>
  modules().uiControlModule.showHideDialogAnimation(box, false, () => popUp.node.destroy());
