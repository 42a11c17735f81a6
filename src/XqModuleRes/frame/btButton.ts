import { managers } from '../../engines/core';
import { Button, type Click } from '../../stage/button';
import { Component } from '../../stage/component';
import { Label, Plate } from '../../stage/looks';
import { paints } from './paints';

export enum BT_LINE_COLOR {
  WHITE,
  BLACK,
}
export enum BT_BODY_COLOR {
  NORMAL,
  OUTSTANDING,
  OBVIOUS,
}

const bodies = {
  [BT_BODY_COLOR.NORMAL]: paints.sky,
  [BT_BODY_COLOR.OUTSTANDING]: paints.gold,
  [BT_BODY_COLOR.OBVIOUS]: paints.red,
};
const lines = { [BT_LINE_COLOR.WHITE]: '#ffffff', [BT_LINE_COLOR.BLACK]: '#000000' };

const sounds = (path: string): Click => ({
  run: () => {
    void managers().soundMgr.playSound(path);
    managers().soundMgr.playVibrate();
  },
});
/** What every button of the game does besides its own work. */
export const tap = sounds('mainSound/anNiu');
/** The same on the way to the next level. */
export const onward = sounds('mainSound/inLevel');

/** The skin of a button with words: its face is the child "Background", its text "Label" in it. */
export class btButton extends Component {
  lineColor = BT_LINE_COLOR.WHITE;
  bodyColor = BT_BODY_COLOR.NORMAL;
  textColor = BT_LINE_COLOR.WHITE;
  strButton = '';
  /** Whoever owns it says how it sounds. */
  isSilent = false;

  override onLoad(): void {
    this.OnUpdateBodyColor();
    this.OnUpdateLineColor();
    this.OnUpdateTextColor();
    const clicks = this.node.get(Button)?.clicks;
    if (clicks && !this.isSilent && !clicks.includes(tap) && !clicks.includes(onward))
      clicks.unshift(tap);
  }

  private get face(): Plate | undefined {
    return this.node.find('Background')?.get(Plate) ?? undefined;
  }
  private get label(): Label | undefined {
    return this.node.find('Background/Label')?.get(Label) ?? undefined;
  }

  getButtonText(): string {
    return this.strButton;
  }
  setButtonText(text: string): void {
    this.strButton = text;
    if (this.label) this.label.text = text;
  }

  OnUpdateBodyColor(): void {
    const { face } = this;
    if (!face) {
      console.error('#57错误 不存在的背景节点');
      return;
    }
    face.paint = bodies[this.bodyColor];
    this.setButtonText(this.strButton);
  }
  OnUpdateLineColor(): void {
    const { face } = this;
    if (face) face.paint = { ...face.paint, edge: lines[this.lineColor] };
  }
  OnUpdateTextColor(): void {
    const { label, face } = this;
    if (!label) return;
    label.ink = lines[this.textColor];
    // White letters need a darker line around them on a bright face.
    label.outline = this.textColor === BT_LINE_COLOR.WHITE ? (face?.paint.rim ?? '') : '';
  }
}
