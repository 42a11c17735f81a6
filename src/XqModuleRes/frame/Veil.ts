import { Component } from '../../stage/component';

/** Of several pop-ups only the top one dims what lies beneath it; two veils would make it night. */
export class Veil extends Component {
  private static shown: Veil[] = [];
  /** From 0 to 255. */
  dark = 150;

  override onEnable(): void {
    Veil.change([...Veil.shown, this]);
  }
  override onDisable(): void {
    Veil.change(Veil.shown.filter((veil) => veil !== this));
  }

  /** Whether a pop-up or a page with a board is open. */
  static get isSeen(): boolean {
    return Veil.shown.length > 0;
  }

  private get height(): number {
    return this.node.parent?.zIndex ?? 0;
  }

  /** Of equally high ones the newest is the top. */
  private static change(shown: Veil[]): void {
    Veil.shown = shown.sort((a, b) => a.height - b.height);
    for (const veil of shown) veil.node.opacity = veil === shown.at(-1) ? veil.dark : 0;
  }
}
