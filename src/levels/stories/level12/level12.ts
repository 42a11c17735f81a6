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
    this.alsoByDragging(() => this.clickTian(), 'weishui');
    this.alsoByDragging(() => this.clickWeiShui(), 'touchBtn');
    this.alsoByDragging(() => this.carryKuaFu(), 'kuafu', 'name');
    this.alsoByDragging(() => this.clickSun(), 'Ri');
  }

  /** He has a wish, and so has the field. */
  protected override async opens(): Promise<void> {
    this.sound('high');
    await this.wait(2.8);
    if (!this.isChangeTian) this.clickTian();
  }

  /** Whoever knocks at 渭 hears what its field lacks. */
  clickTian(_event?: TouchEvent): void {
    if (!this.isCanOver && this.canMove) this.sound(this.isChangeTian ? 'more' : 'dry');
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
    this.sound('more');
  }

  /** The second watering: the seedling grows up to the sun. */
  async changeMiao(): Promise<void> {
    this.hide('weishui/touchPos2');
    this.sound('grouve');
    await this.play('weishui', 'Miao_Chang');
    this.isCanOver = true;
    this.sound('ready');
    this.show('stalk');
  }

  /** It is out of reach, until there is something to climb. */
  clickSun(_event?: TouchEvent): void {
    if (this.canMove) this.sound(this.isCanOver ? 'ready' : 'high');
  }

  /** He can't be lifted to the sun, but sent there. */
  private carryKuaFu(): void {
    if (this.isCanOver) void this.clickKuaFu();
    else if (this.canClickKuafu) this.sound(this.isChangeTian ? 'taller' : 'high');
  }

  async clickKuaFu(_event?: TouchEvent): Promise<void> {
    if (!this.canClickKuafu || this.hadEnd) return;
    this.canClickKuafu = false;
    if (this.isCanOver) {
      await this.climb();
      return;
    }
    this.sound(this.isChangeTian ? 'taller' : 'xiao');
    await this.play('kuafu', 'Kua_Xiao');
    // Thirst may have struck him down meanwhile.
    if (this.actor('kuafu').animation !== 'Kua_Xiao') return;
    this.canClickKuafu = true;
    this.loop('kuafu', 'Kua_Stand');
  }

  private async climb(): Promise<void> {
    this.canMove = false;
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
