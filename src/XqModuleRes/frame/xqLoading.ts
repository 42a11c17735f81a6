import { Loading } from '../../engines/modules/uiModule/popUps';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { after } from '../../stage/time';

/** Blocks every touch at once, but shows itself only when the load takes a while. */
export class xqLoading extends Loading {
  lbText: Label | null = null;
  ndShown: Node | null = null;

  showLoading(text: string): void {
    if (this.lbText) this.lbText.text = text;
    after(0.3, () => {
      if (this.ndShown) this.ndShown.active = true;
    });
  }
}
