/*
 * Hides its node on commit and then runs the stored callback, if one was set; a linked page can be
 * shown and hidden.
 */
import { device } from '../engines/device';
import { Component } from '../stage/component';
import type { Node } from '../stage/node';

/** A notice that only asks to be closed. No scene uses it. */
export class PersonalInfo extends Component {
  PersonalPage: Node | null = null;
  private CloseCall: (() => void) | null = null;

  SetComplete(call: () => void): void {
    this.CloseCall = call;
  }
  OnBtnCommit(): void {
    this.node.active = false;
    this.CloseCall?.();
  }
  OnBtnRefuse(): void {
    try {
      // Does nothing without a qg host. An exception is logged, and the notice stays open.
      device.hosts.qg?.exitApplication({});
    } catch (error) {
      console.warn('怎么回事,e:', JSON.stringify(error));
    }
  }
  OnBtnLook(): void {
    if (this.PersonalPage) this.PersonalPage.active = true;
  }
  OnBtnConfirm(): void {
    if (this.PersonalPage) this.PersonalPage.active = false;
  }
}
