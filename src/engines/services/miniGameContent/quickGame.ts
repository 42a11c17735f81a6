// What OPPO and vivo share: their host interface and the ad that it draws over the game.
import { InputBlocker } from '../../../stage/button';
import type { Node } from '../../../stage/node';
import { instantiate, node, size } from '../../../stage/scene';
import { design, stage } from '../../../stage/stage';
import { after } from '../../../stage/time';
import { modules } from '../../core';
import { device } from '../../device';
import { hostApp } from './hostApp';
import type { TemplateAd } from './hosts';

/** The highest place among the pop-ups. */
const top = 32767;
/** Nobody waits longer than this for a host that forgot to say that its ad is gone. */
const longest = 30;

const blocker = node('banBlock', size(6000, 6000), InputBlocker);

export abstract class quickGame extends hostApp {
  readonly host = device.hosts.qg;
  TemplateNad: TemplateAd | undefined;
  abstract readonly TemplateNadList: string[];
  TemplateNadIndex = 0;
  /** Keeps touches off the game while an ad lies over it. */
  BlockNode: Node | undefined;

  /** How likely the ad is, from 0 to 1. */
  protected abstract templateChance(): number;
  /** Where the ad lies on a screen; `side` is as wide as the design. */
  protected abstract templatePlace(
    screen: { screenWidth: number; screenHeight: number },
    side: number,
  ): { left: number; top: number };
  /** Shows the ad at the right moment and notices when the player has closed it. */
  protected abstract followTemplate(ad: TemplateAd, show: () => void, closed: () => void): void;

  override isHaveShareVideo(): boolean {
    return true;
  }
  override gameRecordStop(): boolean {
    return true;
  }
  override createRewardedVideoAd(): void {}

  getNadIndex(): string {
    return this.TemplateNadList[this.TemplateNadIndex];
  }
  addNadIndex(): void {
    this.TemplateNadIndex = (this.TemplateNadIndex + 1) % this.TemplateNadList.length;
  }
  override hideTemplateNad(): void {
    this.TemplateNad?.hide();
    this.unblock();
  }
  override destroyTemplateNad(): void {
    this.TemplateNad?.destroy();
    this.TemplateNad = undefined;
    this.unblock();
  }

  override showTemplateNaD(): void {
    const { host } = this;
    if (!host?.createCustomAd || !host.getSystemInfoSync) return;
    if (stage.random() > this.templateChance()) return;
    this.destroyTemplateNad();
    const screen = host.getSystemInfoSync();
    const side = (design.width * screen.screenWidth) / stage.visible.width;
    const posId = this.getNadIndex();
    const ad = host.createCustomAd({ posId, style: this.templatePlace(screen, side) });
    this.TemplateNad = ad;
    if (ad) this.guide(ad, posId);
    else this.addNadIndex();
  }

  /**
   * Keeps touches off the game from the moment the ad shows until it is gone. After each mishap and
   * each end the next ad has its turn.
   */
  private guide(ad: TemplateAd, posId: string): void {
    let isOver = false;
    const end = () => {
      isOver = true;
      this.addNadIndex();
      if (this.TemplateNad === ad) this.unblock();
    };
    ad.onError((error) => {
      console.warn('原生模板广告加载失败', error, posId);
      end();
    });
    // It may be closed or replaced before the host is ready for the next step.
    const isWanted = () => !isOver && this.TemplateNad === ad;
    const show = () => {
      if (!isWanted()) return;
      ad.show().then(
        () => {
          if (isWanted()) this.block();
          console.info('原生模板广告展示完成');
        },
        (error) => {
          console.warn('原生模板广告展示失败', error);
          end();
        },
      );
    };
    this.followTemplate(ad, show, () => {
      end();
      this.templateClosed();
    });
  }

  protected templateClosed(): void {}

  private block(): void {
    this.unblock();
    const own = instantiate(blocker);
    own.group = 'Ui';
    own.zIndex = top;
    modules().uiControlModule.uiRoot.addChild(own);
    this.BlockNode = own;
    after(longest, () => own.destroy());
  }
  private unblock(): void {
    this.BlockNode?.destroy();
    this.BlockNode = undefined;
  }
}
