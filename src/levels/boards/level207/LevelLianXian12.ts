// The lock of a phone: one line through the dots has to spell a sentence.
import { managers } from '../../../engines/gameEngine';
import { distance, type Point, stepsOf } from '../../../stage/geometry';
import { type Label, type Pen, Sprite } from '../../../stage/looks';
import type { TouchEvent } from '../../../stage/touch';
import { tween } from '../../../stage/tween';
import type { Countdown } from '../../baseScript/Countdown';
import { OneFinger } from '../../baseScript/OneFinger';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { keys } from './chain';
import { inks, LevelLianXian12Item } from './LevelLianXian12Item';

/** How near to the middle of a dot a finger joins it; between the dots there is room to pass. */
const reach = 50;
/** A quick finger is looked at in steps of this length. */
const stride = 16;
/** So far from where a dot joined the band begins. */
const least = 10;

export class LevelLianXian12 extends StoryLevel {
  lbWrong!: Label;
  /** It runs from the first touch of a dot on. */
  clock!: Countdown;
  DrawingBoard!: Pen;
  DrawingBoard1!: Pen;
  /** The numbers of the dots in their order; "|" between the chains that open the lock. */
  answerNumber = '';
  answerList: string[] = [];
  /** Tries left. */
  curTime = 3;
  setedNodes: LevelLianXian12Item[] = [];
  private items: LevelLianXian12Item[] = [];
  private finger!: OneFinger;
  private last: Point = { x: 0, y: 0 };
  /** Where the last dot joined, until the band has left it. */
  private startTouchPos: Point | null = null;

  override onLoad(): void {
    super.onLoad();
    this.answerList = this.answerNumber.split('|');
    const dots = this.child('dots');
    this.items = dots.children.flatMap((node) => node.get(LevelLianXian12Item) ?? []);
    this.finger = dots.add(OneFinger, {
      accepts: () => this.canMove && !this.hadEnd,
      begins: (event) => this.moveComponentStart(event),
      moves: (event) => this.moveComponentMove(event),
      ends: () => this.moveComponentEnd(),
      givesWay: () => {
        this.DrawingBoard.clear();
        this.startTouchPos = null;
        this.clear();
      },
    });
  }

  protected override opens(): void {
    this.sound('opens');
  }

  override timeIsUp(): void {
    this.finger.letGo();
    this.DrawingBoard.clear();
    this.canMove = false;
    this.sound('late');
    this.Lose(3);
  }

  // ---- one finger draws the chain

  private moveComponentStart({ location }: TouchEvent): void {
    this.last = this.child('dots').fromWorld(location);
    this.pass(this.last);
  }

  private moveComponentMove({ location }: TouchEvent): void {
    const to = this.child('dots').fromWorld(location);
    for (const point of stepsOf(this.last, to, stride)) this.pass(point);
    this.last = to;
    this.drawBand(to);
  }

  private moveComponentEnd(): void {
    this.DrawingBoard.clear();
    this.startTouchPos = null;
    if (this.setedNodes.length === 0) return;
    this.sound('mainSound/clickWord');
    this.checkAnswer();
  }

  private pass(point: Point): void {
    // No band leaves the last dot that was free.
    if (this.setedNodes.length === this.items.length) return;
    const dot = this.items.find(({ node }) => distance(node, point) < reach);
    if (dot && !this.setedNodes.includes(dot)) {
      if (this.setedNodes.length > 0) this.sound('mainSound/clickWord');
      this.setNodes(dot);
      this.startTouchPos = point;
    } else if (this.startTouchPos && distance(this.startTouchPos, point) >= least) {
      this.startTouchPos = null;
      this.sound('mainSound/clickWord');
    }
  }

  private setNodes(dot: LevelLianXian12Item): void {
    this.clock.counts = true;
    this.setedNodes.push(dot);
    dot.join();
    managers().soundMgr.playVibrate();
    this.redrawAllPointPath('chained');
  }

  private drawBand(point: Point): void {
    const { DrawingBoard: band } = this;
    const end = this.setedNodes.at(-1);
    band.clear();
    if (!end || this.startTouchPos) return;
    band.strokeColour = inks.chained;
    band.moveTo(end.node.x, end.node.y);
    band.lineTo(point.x, point.y);
    band.stroke();
  }

  private redrawAllPointPath(ink: keyof typeof inks): void {
    const { DrawingBoard1: lines } = this;
    lines.clear();
    lines.strokeColour = inks[ink];
    for (const [i, { node }] of this.setedNodes.entries()) {
      if (i === 0) lines.moveTo(node.x, node.y);
      else lines.lineTo(node.x, node.y);
    }
    lines.stroke();
  }

  private spriteLv(ink: keyof typeof inks): void {
    for (const dot of this.setedNodes) dot.show(ink);
    this.redrawAllPointPath(ink);
  }

  // ---- the verdict

  private checkAnswer(): void {
    this.canMove = false;
    const key = this.setedNodes.map(({ currentNum }) => currentNum).join('');
    if (this.answerList.includes(key)) this.openSuo();
    else this.doAnim();
  }

  private doAnim(): void {
    this.spriteLv('wrong');
    this.showWrong();
    this.shakeSuo();
    void this.react('grandma', { clip: 'no', idle: 'rest' });
    if (this.curTime > 0) {
      this.scheduleOnce(() => this.clear(), 1);
      return;
    }
    this.clock.counts = false;
    this.scheduleOnce(() => this.directLose(), 1);
  }

  private clear(): void {
    for (const dot of this.setedNodes) dot.show('rests');
    this.setedNodes = [];
    this.DrawingBoard1.clear();
    // The time may have run out meanwhile.
    this.canMove = !this.hadEnd;
  }

  /** One try less. */
  private showWrong(): void {
    this.curTime--;
    this.lbWrong.text = `密码错误，还可以再尝试${this.curTime}次`;
    this.sound('mainSound/error');
    this.child(`key${this.curTime}`).active = false;
    this.shake('lbWrong');
  }
  private shakeSuo(): void {
    this.shake('Suo');
  }
  private shake(name: string): void {
    const swing = tween(this.child(name));
    for (const x of [-10, 10, 10, -10]) swing.by(0.05, { x });
    swing.start();
  }

  private openSuo(): void {
    const [sentence, muttered] = keys;
    managers().soundMgr.stopAllEffects();
    this.sound('mainSound/unlock');
    this.spriteLv('right');
    this.lbWrong.text = this.setedNodes.length === muttered.length ? muttered : sentence;
    const lock = this.child('Suo').get(Sprite);
    if (lock) lock.picture = 'unlocked';
    this.loop('grandma', 'cheer');
    this.Win(3);
    this.scheduleOnce(() => void this.showPhoto(), 1);
  }

  /** What the phone shows behind its lock. */
  private async showPhoto(): Promise<void> {
    this.sound('opened');
    this.show('photo');
    this.child('photo').opacity = 0;
    await this.move('photo', 0.4, { opacity: 255 });
  }

  askGrandma(): void {
    void this.react('grandma', { sound: 'opens', clip: 'talk', idle: 'rest' });
  }
}
