// The parcels of forty years later have come to a village shop: twelve things go back. Two are in the cabinet.

import { levelFindSpriteBase } from '../levelFindSpriteBase';

/** Where the shopkeepers are seen when all is found. */
const closeUp = { scale: 1.25, x: 35.427, y: -88.457 };

export class lv00072 extends levelFindSpriteBase {
  override columns = 6;
  protected override readonly ofProps = ['old0', 'old1'];

  override init(): void {
    this.scheduleOnce(() => {
      if (this.currentOkNum === 0) this.say('begin');
    }, 1);
  }

  override async winAni(): Promise<void> {
    const { AMPNode: picture } = this;
    if (!picture || !this.isNeedResturn) return;
    await this.wait(2);
    this.say('end');
    await this.move(picture, Math.abs(picture.scaleX - closeUp.scale) / 0.5, closeUp);
  }
}
