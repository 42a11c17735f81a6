// The one who asks for more suns than he can bear.
import { SunLevel } from '../suns/SunLevel';

export class level3 extends SunLevel {
  protected readonly most = 10;
  protected readonly wanted = 10;
  protected readonly friend = 'rooster';

  private isSweating = false;

  protected override tooMany(): void {
    if (this.isSweating) return void this.playerDead();
    this.isSweating = true;
    this.tell('tooHot');
    // A finger that is still tapping has not heard it yet.
    this.isFull = false;
    this.scheduleOnce(() => (this.isFull = true), 1.2);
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
