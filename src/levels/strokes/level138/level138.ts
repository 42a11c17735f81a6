// One stroke moved makes another character, five times.
import { clamp, distance, type Point } from '../../../stage/geometry';
import { Sprite } from '../../../stage/looks';
import { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { OneFinger } from '../../baseScript/OneFinger';
import { StoryLevel } from '../../baseScript/StoryLevel';
import type { Board } from '../Board';
import { touched, type Way } from '../fingers';
import { changes, madeBy } from './changes';

const inks = { rests: '#2b2622', picked: '#d47c0c' };

/** What stands on a sheet without a fault. */
export const praise = 'loose:好#c8371f*30';

export class level138 extends StoryLevel {
  board!: Board;
  /** Where the strokes of each character run. */
  ways: Way[][] = [];
  /** The side of the square in which they are written. */
  side = 0;
  currentLevelNum = 0;
  /** The stroke that was picked last; the only one that may lie away from its home. */
  private picked: Node | null = null;
  private finger!: OneFinger;
  /** From the finger to the middle of the stroke. */
  private grip = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    this.finger = this.child('paper').add(OneFinger, {
      accepts: (event) => this.canMove && !this.hadEnd && this.pick(event),
      moves: ({ location }) => this.carry(location),
    });
  }

  protected override opens(): void {
    this.sound(`riddle${this.currentLevelNum}`);
  }

  private get strokes(): Node[] {
    return this.child(`paper/chunActives_${this.currentLevelNum + 1}`).children;
  }

  private pick(event: TouchEvent): boolean {
    event.stopPropagation();
    const point = this.child('paper').fromWorld(event.location);
    const { strokes } = this;
    const ways = this.ways[this.currentLevelNum].map((way, i) =>
      way.map(({ x, y }) => ({ x: x + strokes[i].x, y: y + strokes[i].y })),
    );
    const stroke = strokes[touched(ways, point) ?? -1];
    if (!stroke) return false;
    this.sound('mainSound/clickWord');
    if (stroke !== this.picked) this.putBack();
    this.picked = stroke;
    stroke.colour = inks.picked;
    stroke.zIndex = 1;
    this.grip = { x: stroke.x - point.x, y: stroke.y - point.y };
    return true;
  }

  private carry(location: Point): void {
    const { grip, picked } = this;
    if (!picked) return;
    const point = this.child('paper').fromWorld(location);
    const limit = this.side / 2;
    picked.position = {
      x: clamp(point.x, -limit, limit) + grip.x,
      y: clamp(point.y, -limit, limit) + grip.y,
    };
  }

  private putBack(): void {
    if (!this.picked) return;
    Object.assign(this.picked, { x: 0, y: 0, zIndex: 0, colour: inks.rests });
    this.picked = null;
  }

  reset(): void {
    if (!this.canMove || this.finger.isDown) return;
    this.sound('mainSound/click');
    this.putBack();
  }

  checkIsBingoLevel(): void {
    const { picked } = this;
    if (!this.canMove || this.finger.isDown || this.hadEnd) return;
    if (!picked || distance(picked, { x: 0, y: 0 }) < 12) {
      this.sound('mainSound/tuoline');
      this.sound('first');
      return;
    }
    const change = changes[this.currentLevelNum];
    const isRight = picked === this.strokes[change.stroke];
    const units = 1024 / this.side;
    const made = isRight && madeBy(change, picked.x * units, picked.y * units);
    if (made) {
      void this.bingoEffect(made.character, made.prize);
      return;
    }
    this.sound('mainSound/error');
    this.sound(isRight ? 'nearly' : 'other');
    void this.react('reader', { clip: 'no', idle: 'rest' });
  }

  private async bingoEffect(character: string, picture: string): Promise<void> {
    const isLast = this.currentLevelNum === changes.length - 1;
    this.canMove = false;
    this.sound('mainSound/pvb1');
    this.sound(`read-${character}`);
    void this.react('reader', { clip: 'cheer', idle: 'rest' });
    const old = this.child(`paper/chunActives_${this.currentLevelNum + 1}`);
    const found = this.appear(`loose:${character}`, this.side / 256, 0);
    const prize = this.appear(picture, 1.3, -this.side * 0.36);
    prize.x = this.side * 0.36;
    const { scale } = prize;
    prize.scale = 0.1;
    await this.together(
      this.move(old, 0.6, { opacity: 0 }),
      this.move(found, 0.6, { opacity: 255 }),
      this.move(prize, 0.6, { opacity: 255, scale }, 'backOut'),
    );
    old.active = false;
    if (isLast) this.Win(4);
    await this.wait(0.7);
    const hung = this.board.hang(character, found);
    // Nobody waits for the praise.
    if (!isLast) this.next();
    await this.move(prize, 0.5, { opacity: 0 });
    prize.destroy();
    await hung;
    if (isLast) this.finish();
  }

  private appear(picture: string, zoom: number, y: number): Node {
    const node = new Node(picture);
    node.add(Sprite, { picture, zoom });
    Object.assign(node, { y, opacity: 0, zIndex: 2 });
    return this.child('paper').addChild(node);
  }

  private next(): void {
    this.picked = null;
    this.currentLevelNum++;
    this.show(`paper/chunActives_${this.currentLevelNum + 1}`);
    this.canMove = true;
    this.opens();
  }

  private finish(): void {
    this.sound('wins');
    // The teacher's mark on the empty sheet.
    const mark = this.appear(praise, this.side / 256, 0);
    mark.scale = 1.8;
    void this.move(mark, 0.3, { scale: 1, opacity: 255 }, 'quadIn');
    this.board.cheer();
    this.loop('reader', 'cheer');
  }

  askReader(): void {
    void this.react('reader', {
      sound: `riddle${this.currentLevelNum}`,
      clip: 'cheer',
      idle: 'rest',
    });
  }
}
