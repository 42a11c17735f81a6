import { Component } from '../../stage/component';
import { Sprite } from '../../stage/looks';

/** How long one picture shows at speed 1. */
const frame = 0.033;

/** A flip-book: pictures shown one at a time, by index or on a timer. */
export class ChangeImgUtil extends Component {
  /** The names of the pictures. */
  sfs: string[] = [];
  /** Past either end it goes on at the other. */
  loop = false;
  sprite: Sprite | null = null;
  nowIdx = 0;
  /** Seconds of the current round, the speed factor and the length of a round. */
  tiem = 0;
  tiem2 = 1;
  time = 0;

  override onLoad(): void {
    this.sprite ??= this.node.get(Sprite);
  }

  changeImgById(index: number): void {
    this.sprite ??= this.node.get(Sprite);
    if (!this.sprite) {
      console.warn(`"${this.node.name}" has no sprite`);
      return;
    }
    this.sprite.picture = this.sfs[index] ?? '';
    this.nowIdx = index;
  }

  next(): void {
    const last = this.sfs.length - 1;
    if (this.nowIdx < last) this.nowIdx++;
    else if (this.loop) this.nowIdx = 0;
    else console.info("it's last one");
    this.changeImgById(this.nowIdx);
  }
  last(): void {
    if (this.nowIdx > 0) this.nowIdx--;
    else if (this.loop) this.nowIdx = this.sfs.length - 1;
    else console.info("it's first one");
    this.changeImgById(this.nowIdx);
  }

  /** Plays the pictures between the first and the last one; the period begins them again. */
  onPlay(speed: number, period: number): void {
    this.onStop();
    this.tiem = 0;
    this.tiem2 = speed;
    this.time = period;
    this.schedule(this.turn, frame * speed);
  }
  onStop(): void {
    this.unschedule(this.turn);
  }

  private readonly turn = (): void => {
    this.tiem += frame * this.tiem2;
    if (this.nowIdx >= this.sfs.length - 2) this.nowIdx = 0;
    if (this.tiem >= this.time) {
      this.tiem = 0;
      this.nowIdx = 0;
    }
    this.next();
  };
}
