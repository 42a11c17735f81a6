// A house full of ghosts (鬼), each of its own kind. They come in by the door (门), and it can be shut.
import { managers } from '../../../engines/gameEngine';
import { wiggle } from '../../../kit/wiggle';
import { liftKinds } from '../../../stage/touch';
import { tweens } from '../../../stage/tween';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { widths } from './dragMen';

const ghosts = 4;
/** How wide a leaf of the door is. */
export const leaf = 190;

export class level58 extends StoryLevel {
  canClickKai = true;
  canClickGuan = true;
  /** How often it has been dark. */
  darkShowTime = 0;
  private sinceClick = 1;

  override start(): void {
    super.start();
    this.piece('Men').canMove = false;
    // A switch is flipped as well as pressed.
    this.alsoByDragging(() => this.clickGuan(), 'guan');
    this.alsoByDragging(() => this.clickKai(), 'dark/kai');
    // The leaves beside the opening can be held too.
    this.child('Men').touchMargin = leaf - widths.shut / 2;
    for (const kind of liftKinds) {
      this.child('Men').on(kind, () => this.isTooEarly(), this);
    }
  }

  protected override opens(): void {
    if (this.darkShowTime === 0) this.sound('warns');
  }

  /** Both leaves follow the opening. */
  override update(dt: number): void {
    super.update(dt);
    this.sinceClick += dt;
    const aside = (this.child('Men').width - widths.shut + leaf) / 2;
    this.child('Men1/left').x = -aside;
    this.child('Men1/right').x = aside;
  }

  private isTooEarly(): void {
    if (this.darkShowTime < ghosts && !this.hadEnd) this.says('paint');
  }

  private says(sound: string): void {
    void this.react('Boy', { sound, clip: 'talk', idle: this.mood });
  }
  private get mood(): string {
    return this.darkShowTime < 3 ? 'stand' : 'afraid';
  }

  clickBoy(): void {
    if (this.canMove) this.says('warns');
  }

  // ---- the light

  /** Both switches are in the same place, and a double tap switches once. */
  private get isSecondTap(): boolean {
    return this.sinceClick < 0.6;
  }

  clickGuan(): void {
    if (!this.canMove || !this.canClickGuan || this.isSecondTap) return;
    this.sound('clickLight');
    this.canClickGuan = false;
    this.sinceClick = 0;
    this.show('dark');
    this.darkShowTime++;
    for (let i = 1; i <= ghosts; i++) this.child(`dark/Ghost${i}`).active = i === this.darkShowTime;
    if (this.darkShowTime > ghosts) {
      void this.jumpsOut();
      return;
    }
    if (this.darkShowTime === ghosts) this.piece('Men').canMove = true;
    managers().soundMgr.playMusic(this.pathOf(`ghost${this.darkShowTime}`));
    this.sound(`says${this.darkShowTime}`);
    this.scheduleOnce(() => {
      this.canClickGuan = true;
    }, 1);
  }

  clickGhost(): void {
    if (!this.canMove) return;
    wiggle(this.child(`dark/Ghost${this.darkShowTime}`), 10);
    this.interrupt(`poke${this.darkShowTime}`);
  }

  clickKai(): void {
    if (!this.canMove || !this.canClickKai || this.isSecondTap) return;
    // Nobody speaks on who can't be seen.
    managers().soundMgr.stopAllSound();
    this.sound('clickLight');
    this.canClickKai = false;
    this.sinceClick = 0;
    this.hide('dark');
    this.loop('Boy', this.mood);
    this.sound(`boy${this.darkShowTime}`);
    this.scheduleOnce(() => {
      this.canClickKai = true;
    }, 1);
  }

  private async jumpsOut(): Promise<void> {
    this.canMove = false;
    this.hide('dark/men_9', 'dark/kai');
    const ghost = this.child(`dark/Ghost${ghosts}`);
    tweens.stop(ghost);
    ghost.position = { x: 0, y: 0 };
    ghost.scale = 0;
    this.show(ghost);
    this.sound('lose');
    this.sound('boo');
    this.Lose();
    await this.move(ghost, 0.2, { scale: 4 });
  }

  // ---- the door

  async closeMen(): Promise<void> {
    this.canMove = false;
    this.Win();
    this.sound('close');
    await this.move('Men', 1, { width: widths.shut }, 'quadIn');
    this.loop('Boy', 'glad');
    this.sound('knock');
    this.show('outside');
    this.sound('outside');
  }

  override onDestroy(): void {
    super.onDestroy();
    managers().soundMgr.stopMusic();
  }
}
