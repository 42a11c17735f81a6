// A house full of ghosts (鬼), each of its own kind. They come in by the door (门), and it can be shut.
import { managers } from '../../../engines/gameEngine';
import { wiggle } from '../../../kit/wiggle';
import { stage } from '../../../stage/stage';
import { tween, tweens } from '../../../stage/tween';
import { Patience } from '../../baseScript/Patience';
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
  private isWarned = false;
  private isBedTaken = false;
  private readonly patience = new Patience(6);
  /** How often the switch has stirred since somebody did something. */
  private nudges = 0;

  override start(): void {
    super.start();
    this.piece('Men').canMove = false;
    this.alsoByDragging(() => this.goesToBed(), 'Boy');
    // A switch is flipped as well as pressed.
    this.alsoByDragging(() => this.clickGuan(), 'guan');
    this.alsoByDragging(() => this.clickKai(), 'dark/kai');
    // The leaves beside the opening can be held too.
    this.child('Men').touchMargin = leaf - widths.shut / 2;
    for (const kind of ['touchend', 'touchcancel'] as const) {
      this.child('Men').on(kind, () => this.isTooEarly(), this);
    }
  }

  protected override opens(): void {
    if (!this.isWarned && this.darkShowTime === 0) this.sound('warns');
    this.isWarned = true;
  }

  /** Whoever obeys the sign is tempted, for without ghosts there is no reason to shut the door. */
  private tempts(): void {
    const isDark = this.child('dark').active;
    wiggle(this.child(isDark ? 'dark/kai' : 'guan'), 16);
    if (!isDark && this.nudges % 4 === 0) this.says(this.darkShowTime === 0 ? 'tempted' : 'again');
    this.nudges++;
    // Who looks away for a moment must not miss it: the switch goes on stirring until it is touched.
    this.patience.renew(1.5);
  }

  /** Both leaves follow the opening. */
  override update(dt: number): void {
    super.update(dt);
    if (stage.touch.touches.length > 0) {
      this.patience.renew();
      this.nudges = 0;
    }
    const isWaiting = this.canMove && !this.hadEnd && this.darkShowTime < ghosts;
    if (isWaiting && this.patience.ends(dt)) this.tempts();
    const aside = (this.child('Men').width - widths.shut + leaf) / 2;
    this.child('Men1/left').x = -aside;
    this.child('Men1/right').x = aside;
  }

  private isTooEarly(): void {
    if (this.darkShowTime >= ghosts || this.hadEnd) return;
    void tween(this.child('Men'))
      .to(0.15, { width: widths.open - 110 }, 'quadOut')
      .to(0.25, { width: widths.open }, 'backOut')
      .start();
    if (this.darkShowTime === 0) this.says('hot');
    else this.areMore();
  }

  /** It is right to shut them out, but some are still on their way. */
  private areMore(): void {
    this.child('outside').active = !this.child('dark').active;
    this.interrupt(`more${this.darkShowTime}`);
  }

  private says(sound: string): void {
    void this.react('Boy', { sound, clip: 'talk', idle: this.mood });
  }
  private get mood(): string {
    return this.darkShowTime < 3 ? 'stand' : 'afraid';
  }

  clickBoy(): void {
    if (this.canMove) this.says(this.darkShowTime < ghosts ? 'warns' : 'push');
  }

  /** Whoever is carried to his bed has his reasons. */
  private goesToBed(): void {
    if (this.canMove) this.says(this.darkShowTime < ghosts ? 'awake' : 'push');
  }

  // ---- the light

  clickGuan(): void {
    if (!this.canMove || !this.canClickGuan) return;
    if (this.darkShowTime === ghosts && this.warnsFirst('stop')) return;
    this.sound('clickLight');
    this.rests();
    this.hide('outside');
    this.show('dark', 'dark/bear');
    this.darkShowTime++;
    for (let i = 1; i <= ghosts; i++) this.child(`dark/Ghost${i}`).active = i === this.darkShowTime;
    if (this.darkShowTime > ghosts) {
      void this.jumpsOut();
      return;
    }
    if (this.darkShowTime === ghosts) this.piece('Men').canMove = true;
    managers().soundMgr.playMusic(this.pathOf(`ghost${this.darkShowTime}`));
    this.sound(`says${this.darkShowTime}`);
  }

  /** A double tap switches once. */
  private rests(): void {
    this.canClickGuan = this.canClickKai = false;
    this.scheduleOnce(() => {
      this.canClickGuan = this.canClickKai = true;
    }, 0.6);
  }

  clickGhost(): void {
    if (!this.canMove) return;
    const index = this.darkShowTime;
    wiggle(this.child(`dark/Ghost${index}`), 10);
    this.interrupt(`${this.child('dark/bear').active ? 'poke' : 'bear'}${index}`);
  }

  /** Whoever likes the teddy bear keeps it, until there is light. */
  givesBear(): void {
    const index = this.darkShowTime;
    this.interrupt(`bear${index}`);
    const bear = this.piece('dark/bear');
    if (index === 2) {
      bear.goHome();
      return;
    }
    bear.node.position = bear.prePos ?? bear.node.position;
    this.hide(bear.node);
    this.loop(`dark/Ghost${index}`, 'hug');
  }

  /** The lazy one has asked for a bed. */
  async goesToSleep(): Promise<void> {
    const index = this.darkShowTime;
    this.interrupt(`bed${index}`);
    const ghost = this.piece(`dark/Ghost${index}`);
    if (index !== 3) {
      ghost.goHome();
      return;
    }
    this.isBedTaken = true;
    await this.move(ghost.node, 0.3, { x: 215, y: -380, angle: 75, scale: 0.6 }, 'quadOut');
    ghost.settle();
  }

  /** The door can be found in the dark as well. */
  shutInTheDark(): void {
    if (!this.canMove) return;
    if (this.darkShowTime < ghosts) {
      this.areMore();
      return;
    }
    this.lightsUp();
    void this.closeMen();
  }

  private lightsUp(): void {
    // Nobody speaks on who can't be seen.
    managers().soundMgr.stopAllSound();
    this.sound('clickLight');
    this.hide('dark');
  }

  clickKai(): void {
    if (!this.canMove || !this.canClickKai) return;
    this.lightsUp();
    this.rests();
    this.loop('Boy', this.mood);
    const isCold = this.darkShowTime === 3 && this.isBedTaken;
    this.sound(isCold ? 'cold' : `boy${this.darkShowTime}`);
    if (this.darkShowTime === ghosts) void this.showsTheDoor();
  }

  /** Both leaves stir, until somebody moves them. */
  private async showsTheDoor(): Promise<void> {
    await this.wait(1.2);
    while (!this.hadEnd) {
      if (this.child('Men').width === widths.open && !this.child('dark').active) {
        void tween(this.child('Men'))
          .to(0.3, { width: widths.open - 50 }, 'quadOut')
          .to(0.3, { width: widths.open }, 'quadIn')
          .start();
      }
      await this.wait(2.5);
    }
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
    this.Lose(0, '都说别按了！等他喊“快关门”，就把门合上');
    await this.move(ghost, 0.2, { scale: 2.4 });
  }

  // ---- the door

  async closeMen(): Promise<void> {
    this.canMove = false;
    this.Win(5);
    this.sound('close');
    await this.move('Men', 1, { width: widths.shut }, 'quadIn');
    this.loop('Boy', 'glad');
    this.sound('knock');
    this.show('outside');
    this.sound('outside');
    await this.wait(2);
    this.sound('night');
  }

  override onDestroy(): void {
    super.onDestroy();
    managers().soundMgr.stopMusic();
  }
}
