import { ads } from '../../../engines/ads';
import { gameConfig } from '../../../engines/configs/gameConfig';
import { device } from '../../../engines/device';
import { services } from '../../../engines/gameEngine';
import { Button } from '../../../stage/button';
import type { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { PageBase } from '../../Base/PageBase';
import { PAGE } from '../../Enum';
import { mainRoot } from '../../MainRoot';
import type { PageArgs } from '../../pageArgs';

/** Seconds in which nobody can mean a button of the new page. */
const late = 0.5;

/** What the win page and the lose page share. */
export abstract class ResultPage extends PageBase {
  lineLabel: Label | null = null;
  shareBtn: Node | null = null;

  /** The words for this level and this end. */
  protected abstract lineFor(args: PageArgs): string;

  override async OnPageOpen(args: PageArgs): Promise<void> {
    const opened = super.OnPageOpen(args);
    this.letPassLateTaps();
    // They belong to the level, which is over.
    for (const page of [PAGE.TIPSPAGE, PAGE.PAUSEPAGE]) mainRoot.UISystem.ClosePage(page);
    if (this.lineLabel) this.lineLabel.text = this.lineFor(args);
    const host = services().miniGameSrv.getAppApiInstance();
    host.gameRecordStop();
    if (device.platform === 'vivo') host.showTemplateNaD();
    if (device.platform === 'oppo') ads.showNative(gameConfig.END_NATIVE);
    ads.showAdVideo();
    return opened;
  }

  /** They were meant for the level that lay here. */
  private letPassLateTaps(): void {
    const buttons = this.node.allBelow(Button);
    const allow = (on: boolean) => {
      for (const button of buttons) button.interactable = on;
    };
    allow(false);
    this.scheduleOnce(() => allow(true), late);
  }

  protected get canShare(): boolean {
    return mainRoot.platName !== 'novelapp';
  }
  OnShareBtn(): void {
    if (this.canShare)
      services()
        .miniGameSrv.getAppApiInstance()
        .shareGameRecordVideo(() => {});
  }
}
