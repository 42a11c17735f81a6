// 囧 has never tasted joy. It hides in 辣: its long stroke is a strip of chili.
import { liftKinds } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';

interface Taste {
  clip: string;
  sound: string;
  /**
   * Passed to Lose. Tian has the largest value because its second clip starts only after 2.5
   * seconds.
   */
  seconds: number;
}

const tastes: Record<string, Taste> = {
  Suan: { clip: 'Jiong_Suan', sound: 'suan', seconds: 3 },
  Tian: { clip: 'Jiong_Tian', sound: 'tian', seconds: 4.5 },
  Ku: { clip: 'Jiong_Ku', sound: 'ku', seconds: 3 },
  La: { clip: 'Jiong_La', sound: 'la', seconds: 3 },
};

export class level18 extends StoryLevel {
  canClickJiong = true;

  override start(): void {
    super.start();
    this.alsoByDragging(() => this.clickJiong(), 'Jiong');
    // What is left of 辣 can't be taken, but does not stay silent.
    const isLeft = () => this.canMove && !this.piece('La').canMove;
    for (const kind of liftKinds) {
      // The condition is read at each event, so this stays silent until changeLaTiao has cleared
      // canMove on La, and again whenever the level itself is locked.
      this.child('La').on(kind, () => isLeft() && this.opens(), this);
    }
  }

  protected override opens(): void {
    this.sound('want');
  }

  async clickJiong(): Promise<void> {
    if (!this.canMove || !this.canClickJiong) return;
    this.canClickJiong = false;
    await this.locked(async () => {
      this.sound('tanqi');
      this.sound('sigh');
      // Jiong1 stands at the same place in the same size, so the swap does not make the face jump.
      this.hide('Jiong');
      this.show('Jiong1');
      await this.play('Jiong1', 'DaiJi');
      this.show('Jiong');
      this.hide('Jiong1');
    });
    this.canClickJiong = true;
  }

  /** The stroke is a snack now, and what is left of 辣 stays where it is. */
  changeLaTiao(): void {
    const strip = this.child('La/Latiao');
    // Both nodes are children of La, so the position needs no conversion. It is copied before the
    // strip is shown, which then appears where the stroke was.
    strip.position = this.child('La/ShuTiao').position;
    this.hide('La/ShuTiao');
    this.show(strip);
    this.sound('dragLaTiao');
    this.piece('La').canMove = false;
  }

  async jiongEat(name: string): Promise<void> {
    this.canMove = false;
    this.sound('eat');
    const item = this.child(name === 'Latiao' ? 'La/Latiao' : name);
    // The item moves in its parent's coordinates, so the target is converted first. For the strip,
    // with an unscaled La at (235, -360), a face at (-20, -190) becomes (-255, 170).
    const mouth = item.parent?.fromWorld(this.child('Jiong').worldPosition) ?? { x: 0, y: 60 };
    void this.move(item, 0.3, { ...mouth, scale: 0 });
    await this.play('Jiong', 'Jiong_Chi');
    this.hide(item);
    // The whole of 辣 arrives here as La and loses; only the strip wins. Any other name must be a
    // key of tastes, since suffers takes the entry apart at once.
    if (name === 'Latiao') await this.isHappy();
    else await this.suffers(tastes[name]);
  }

  private async suffers({ clip, sound, seconds }: Taste): Promise<void> {
    this.Lose(seconds);
    this.sound(sound);
    this.loop('Jiong', clip);
    if (clip !== 'Jiong_Tian') return;
    await this.wait(2.5);
    this.loop('Jiong', 'Jiong_Tian_02');
    this.sound('tooth');
  }

  private async isHappy(): Promise<void> {
    this.Win(5);
    this.sound('laTiao');
    this.loop('Jiong', 'Jiong_KaiXin');
    this.show('notes');
    this.loop('notes', 'animation');
    await this.wait(2);
    this.sound('win');
  }
}
