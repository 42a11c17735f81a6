// The one who asks for more suns than he can bear.
import { SunLevel } from '../suns/SunLevel';

export class level3 extends SunLevel {
  protected readonly most = 10;
  protected readonly wanted = 10;
  protected readonly friend = 'rooster';

  protected override tooMany(): void {
    // Many a finger only wants to hit them.
    if (this.warnsFirst('rooster_tooHot') || this.warnsFirst('rooster_enough')) return;
    void this.playerDead();
  }

  private async playerDead(): Promise<void> {
    this.canMove = false;
    this.canShoot = false;
    this.Lose(4.2, '太阳太多，后羿都热熟了！');
    this.sound('showSun');
    await this.fillSky();
    this.hide('hy_drag');
    this.sound('burning');
    this.loop('hy', 'Hot');
    this.sound('houyiHule');
  }
}
