// The lock of a phone: one line through the dots has to spell a sentence.
import { managers } from '../../../engines/gameEngine';
import { distance, type Point, stepsOf } from '../../../stage/geometry';
import { type Label, type Pen, Sprite } from '../../../stage/looks';
import type { TouchEvent } from '../../../stage/touch';
import { tween } from '../../../stage/tween';
import type { Countdown } from '../../baseScript/Countdown';
import { OneFinger } from '../../baseScript/OneFinger';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { adviceOn, begun, isRight, least, makesSense, meant } from './chain';
import { inks, LevelLianXian12Item } from './LevelLianXian12Item';

/** How near to the middle of a dot a finger joins it; between the dots there is room to pass. */
const reach = 50;
/** A quick finger is looked at in steps of this length. */
const stride = 16;

export class LevelLianXian12 extends StoryLevel {
  lbWrong!: Label;
  /** It runs from the first touch of a dot on. */
  clock!: Countdown;
  DrawingBoard!: Pen;
  DrawingBoard1!: Pen;
  /** Tries left. */
  curTime = 3;
  setedNodes: LevelLianXian12Item[] = [];
  private items: LevelLianXian12Item[] = [];
  private finger!: OneFinger;
  private last: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    const dots = this.child('dots');
    this.items = dots.children.flatMap((node) => node.get(LevelLianXian12Item) ?? []);
    this.finger = dots.add(OneFinger, {
      accepts: () => this.canMove && !this.hadEnd,
      begins: (event) => this.moveComponentStart(event),
      moves: (event) => this.moveComponentMove(event),
      ends: () => this.moveComponentEnd(),
    });
  }

  protected override opens(): void {
    this.sound('opens');
  }

  override timeIsUp(): void {
    this.finger.letGo();
    this.canMove = false;
    this.sound('late');
    this.Lose(3);
  }

  // ---- one finger draws the chain

  private moveComponentStart({ location }: TouchEvent): void {
    this.last = this.child('dots').fromWorld(location);
    this.forget();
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
    this.checkAnswer();
  }

  private pass(point: Point): void {
    const dot = this.items.find(({ node }) => distance(node, point) < reach);
    if (dot && !this.setedNodes.includes(dot)) this.setNodes(dot);
  }

  private setNodes(dot: LevelLianXian12Item): void {
    this.clock.counts = true;
    this.setedNodes.push(dot);
    dot.join();
    managers().soundMgr.playVibrate();
    this.sound('mainSound/clickWord');
    this.redrawAllPointPath('chained');
  }

  private drawBand(point: Point): void {
    const { DrawingBoard: band } = this;
    const end = this.setedNodes.at(-1);
    band.clear();
    if (!end) return;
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
    if (ink !== 'rests') this.redrawAllPointPath(ink);
  }

  // ---- the verdict

  private checkAnswer(): void {
    if (this.hadEnd || this.setedNodes.length === 0) return;
    const chain = meant(this.setedNodes.map(({ character }) => character));
    for (const dot of this.setedNodes.splice(chain.length)) dot.show('rests');
    if (chain.length === 1) {
      // A mere tap is no try.
      this.sound('drag');
      this.clear();
    } else if (isRight(chain)) {
      this.openSuo(chain.join(''));
    } else if (begun(chain) === chain.length) {
      // Nor is a finger that was lifted too early.
      this.advise('near', chain.length);
    } else if (makesSense(chain)) {
      // Nor is any other sentence: who made one has understood.
      const isShort = chain.length < least;
      this.lbWrong.text = isShort ? '是句话，可不够九个字' : '是句话，可不是密码';
      this.advise(isShort ? 'longer' : (adviceOn(chain) ?? 'other'), begun(chain));
    } else {
      this.doAnim(chain);
    }
  }

  /** Says what was right, and shows it: the first dots of the chain. */
  private advise(sound: string, count: number): void {
    const right = this.setedNodes.slice(0, count);
    void this.react('grandma', { sound, clip: 'talk', idle: 'rest' });
    this.clear();
    if (right.length > 1) this.glow(right);
  }

  private clear(): void {
    this.spriteLv('rests');
    this.setedNodes = [];
    this.DrawingBoard1.clear();
  }

  private doAnim(chain: string[]): void {
    this.spriteLv('wrong');
    this.curTime--;
    this.lbWrong.text = `密码错误，还可以再尝试${this.curTime}次`;
    this.sound('mainSound/error');
    this.child(`key${this.curTime}`).active = false;
    for (const name of ['message', 'Suo']) this.shake(name);
    void this.react('grandma', { clip: 'no', idle: 'rest' });
    if (this.curTime === 0) {
      this.clock.counts = false;
      this.canMove = false;
      this.scheduleOnce(() => this.directLose(), 1);
      return;
    }
    this.sound(adviceOn(chain) ?? `hint${this.curTime}`);
    this.scheduleOnce(this.forget, 1);
  }

  /** What was wrong goes, at the latest when the next try begins. */
  private readonly forget = (): void => {
    this.unschedule(this.forget);
    const right = this.setedNodes.slice(0, begun(this.setedNodes.map((dot) => dot.character)));
    this.clear();
    if (right.length > 1) this.glow(right);
  };

  /** Shows how far it was right, unless the next try is there first. */
  private glow(dots: LevelLianXian12Item[]): void {
    const free = () => dots.filter((dot) => !this.setedNodes.includes(dot));
    for (const dot of free()) dot.show('right');
    this.scheduleOnce(() => {
      if (!this.hadEnd) for (const dot of free()) dot.show('rests');
    }, 1.5);
  }

  private shake(name: string): void {
    const swing = tween(this.child(name));
    for (const x of [-10, 10, 10, -10]) swing.by(0.05, { x });
    swing.start();
  }

  private openSuo(words: string): void {
    this.canMove = false;
    managers().soundMgr.stopAllEffects();
    this.sound('mainSound/unlock');
    this.spriteLv('right');
    this.lbWrong.text = words;
    const lock = this.child('Suo').get(Sprite);
    if (lock) lock.picture = 'unlocked';
    this.loop('grandma', 'cheer');
    this.Win(4);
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
