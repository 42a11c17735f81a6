// What the framework says to its pop-ups. They themselves are drawn and built further up, by
// components that extend these.
import { Component } from '../../../stage/component';

export interface DialogOptions {
  title: string;
  message: string;
  /** OK plays a rewarded video; the answer is yes once so many have been watched. */
  videos: number;
  ok: string;
  cancel: string;
  /** Why the videos are shown. */
  videoTag: string;
  onResult: (agreed: boolean) => void;
}

export abstract class MessageBox extends Component {
  abstract showMessageBox(text: string, seconds: number): void;
}
export abstract class DialogBox extends Component {
  abstract showDialogBox(options: DialogOptions): void;
}
export abstract class Notice extends Component {
  abstract showNotice(text: string): void;
}
export abstract class Loading extends Component {
  abstract showLoading(text: string): void;
}
export abstract class Reward extends Component {
  abstract OnShowReward(count: number, title?: string): void;
}
export abstract class PowerOffer extends Component {
  abstract setData(count: number): void;
}
