import { Component } from '../../stage/component';
import { Plate } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';

/** Between a board and the edge of the screen. */
const margin = 12;

/**
 * Of several pop-ups only the top one dims what lies beneath it; two veils would make it night. On a
 * phone held sideways the veil also shows what lies on it as large as there is room.
 */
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

  override update(): void {
    const { parent } = this.node;
    if (!parent?.scale) return;
    if (stage.growth > 1 || parent.scale > 1) parent.scale = Veil.roomFor(parent);
  }

  private static roomFor(popUp: Node): number {
    const middle = stage.visible.height / 2;
    // A bar at the lower edge would lie over the last button.
    const room = middle - margin - stage.safe.bottom;
    let reach = 0;
    popUp.walk((node) => {
      if (!node.live || !node.get(Plate)) return;
      const { y, height } = node.ownBox;
      reach = Math.max(reach, middle - y, y + height - middle);
    });
    return Math.min(stage.growth, Math.max(1, (room * popUp.scale) / reach));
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
