// The one who asks for more suns than he can bear.
import { SunLevel } from '../suns/SunLevel';

export class level3 extends SunLevel {
  protected readonly most = 11;
  protected readonly wanted = 10;
  protected readonly friend = 'rooster';

  protected override async playerDead(): Promise<void> {
    this.canShoot = false;
    this.hide('hy_drag');
    this.sound('burning');
    void this.fillSky();
    await this.play('hy', 'Hot');
    this.show('hy/smoke');
    this.loop('hy/smoke', 'animation');
    this.sound('houyiHule');
    this.Lose();
  }

  /** Every place of the sky. */
  private async fillSky(): Promise<void> {
    await this.wait(0.3);
    for (const sun of this.sunList.slice(this.most + 1)) void this.rise(sun);
  }
}
