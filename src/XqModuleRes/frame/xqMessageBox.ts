import { MessageBox } from '../../engines/modules/uiModule/popUps';
import type { Label } from '../../stage/looks';
import { stage } from '../../stage/stage';
import { after } from '../../stage/time';
import { tween } from '../../stage/tween';
import { Veil } from './Veil';

const fade = 0.2;
/** Longer texts break into lines. */
const widest = 640;
/** No board reaches up to here. */
const overBoards = 612;
/** From the upper edge: below the title of the menu and of a level. */
const belowTitles = 238;

/** A short text that comes and goes by itself. Newer ones push older ones up. */
export class xqMessageBox extends MessageBox {
  lbMessage: Label | null = null;

  showMessageBox(text: string, seconds: number): void {
    const { node, lbMessage } = this;
    if (lbMessage) {
      lbMessage.text = text;
      lbMessage.width = lbMessage.node.width > widest ? widest : 0;
      lbMessage.fit();
    }
    node.width = (lbMessage?.node.width ?? 0) + 72;
    node.height = (lbMessage?.node.height ?? 0) + 40;
    // Plain timers: it also goes while the game is paused.
    after(seconds - fade, () => tween(node).to(fade, { opacity: 0 }).start());
    after(seconds, () => node.destroy());
  }

  override onLoad(): void {
    const { node } = this;
    for (const other of node.parent?.children ?? []) {
      if (other !== node && other.get(xqMessageBox)) other.y += node.height + 16;
    }
    const top = stage.visible.height / 2 - stage.safe.top - node.height / 2;
    node.y = Veil.isSeen ? Math.min(overBoards, top) : top - belowTitles;
    node.scale = 0.7;
    tween(node).to(0.2, { scale: 1 }, 'backOut').start();
  }
}
