// Kuafu runs after the sun and is thirsty. Water does not save him; a plant as tall as the sky does.
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

export class level12 extends StoryLevel {
  canSandianshuiDrag = false;
  canClickKuafu = true;
  isCanOver = false;
  isChangeTian = false;

  override start(): void {
    super.start();
    this.alsoByDragging(() => this.clickKuaFu(), 'kuafu', 'name');
  }

  protected override opens(): void {
    this.sound('high');
  }

  /** The first watering: the moon of 渭 breaks, its three drops come free, a seedling shows. */
  async changeTian(): Promise<void> {
    await this.move('sandianshui', 0.4, { x: -255 });
    this.sound('broke');
    await this.play('weishui', 'Yue_Sui');
    this.hide('weishui/touchPos1');
    this.show('weishui/touchPos2');
    this.isChangeTian = true;
    void this.play('weishui', 'Tian_Miao');
    await this.wait(1);
    // With its rim it looks as loose as it is.
    this.piece('sandianshui').settle();
    this.canSandianshuiDrag = true;
  }

  /** The second watering: the seedling grows up to the sun. */
  async changeMiao(): Promise<void> {
    this.hide('weishui/touchPos2');
    this.sound('grouve');
    await this.play('weishui', 'Miao_Chang');
    this.isCanOver = true;
  }

  async clickKuaFu(_event?: TouchEvent): Promise<void> {
    if (!this.canClickKuafu || this.hadEnd) return;
    this.canClickKuafu = false;
    if (this.isCanOver) {
      await this.climb();
      return;
    }
    this.sound('xiao');
    await this.play('kuafu', 'Kua_Xiao');
    this.canClickKuafu = true;
    // He may have got something to drink meanwhile.
    if (this.actor('kuafu').animation === 'Kua_Xiao') this.loop('kuafu', 'Kua_Stand');
  }

  private async climb(): Promise<void> {
    this.loop('kuafu', 'Kua_YiDong');
    await this.wait(0.2);
    await this.move('kuafu', 0.3, { x: 6 });
    await this.wait(0.3);
    await this.move('kuafu', 0.3, { x: -190 });
    this.sound('climb');
    this.loop('kuafu', 'Kua_Pa');
    // Far up he looks small.
    await this.move('kuafu', 2, { y: 365 - 175, scale: 0.55 });
    this.loop('kuafu', 'Kua_YiDong');
    await this.move('kuafu', 1, { x: -295 });
    this.sound('xiao');
    this.loop('kuafu', 'Kua_Ying');
    this.Win();
  }

  clickWeiShui(_event?: TouchEvent): void {
    void this.react('weishuihe', { sound: 'water', clip: 'Shui' });
  }

  /** He drinks it all, is as thirsty as before, and lies down. */
  async kuaDie(): Promise<void> {
    this.canClickKuafu = false;
    this.sound('die');
    await this.play('kuafu', 'Kua_Huang');
    this.Lose();
  }
}
