// 大 and 夫 treat nobody before their pennant is finished. It lacks 三 and 二, and a needle adds strokes.
import { wiggle } from '../../../kit/wiggle';
import type { Node } from '../../../stage/node';
import { instantiate, type NodeData } from '../../../stage/scene';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** The two places of a figure. */
export const upper = 100;
export const lower = -200;

const most = 3;

interface Side {
  stacks: string;
  /** From one stitch to the next. */
  step: number;
  stabbed: string;
  /** Said with three strokes. */
  three: string;
  full: string;
  boast: string;
}

const sides: Record<string, Side> = {
  Da: {
    stacks: 'gdNodeLeft',
    step: 42,
    stabbed: 'zzV',
    three: 'three',
    full: 'full',
    boast: 'shenyi',
  },
  Fu: {
    stacks: 'gdNodeRight',
    step: 45,
    stabbed: 'zzN',
    three: 'three2',
    full: 'full2',
    boast: 'shenyi2',
  },
};

export class level8 extends StoryLevel {
  /** One stitch. */
  zhenPref: NodeData | null = null;
  canClickShenYi = true;

  override start(): void {
    this.addZhen('Da');
    this.addZhen('Fu');
    this.addZhen('Fu');
    super.start();
  }

  protected override async opens(): Promise<void> {
    this.sound('sick');
    await this.wait(1.8);
    this.sound('flag');
    await this.wait(2.2);
    if (this.hadEnd) return;
    this.sound('missing');
    await this.wait(2);
    this.pointAtNeedle();
  }

  private pointAtNeedle(): void {
    if (this.piece('Zhen').canMove) wiggle(this.child('Zhen'), 14);
  }

  private stack(who: string, place: 'up' | 'down'): Node {
    return this.child(`${sides[who].stacks}/${place}`);
  }

  /** With three strokes they only want to sit down, and say so before the fourth. */
  isSpared({ name }: Node): boolean {
    const place = this.child(name).y === upper ? 'up' : 'down';
    return this.stack(name, place).children.length >= most && this.warnsFirst(sides[name].three);
  }

  /** The needle goes in, and whoever it was grows a stroke. */
  async zhaZhen(needle: Node, { name }: Node, done: () => Promise<void>): Promise<void> {
    this.sound('zhen');
    void this.play(needle, 'animation');
    await this.wait(0.5);
    this.sound(sides[name].stabbed);
    await this.play(name, 'Fu');
    const isAdded = this.addZhen(name);
    if (!isAdded) return;
    this.loop(name, 'Da');
    await done();
    if (this.strokesOf(name) === most) this.sound(sides[name].three);
  }

  /** Whether there was room for one more. */
  addZhen(who: string): boolean {
    const { step, full } = sides[who];
    const stack = this.stack(who, this.child(who).y === upper ? 'up' : 'down');
    const count = stack.children.length;
    if (count >= most) {
      this.canMove = false;
      this.sound('die');
      this.sound(full);
      this.Lose(3);
      void this.play(who, 'faint');
      void this.shift(stack, 0.7, { y: -320, angle: 14 }, 'quadIn');
      return false;
    }
    if (this.zhenPref) stack.addChild(instantiate(this.zhenPref)).y = count * step;
    return true;
  }

  /** The strokes that somebody has left behind. */
  private freed(who: string): Node {
    return this.stack(who, this.child(who).y === upper ? 'down' : 'up');
  }

  private strokesOf(who: string): number {
    return this.stack(who, 'up').children.length + this.stack(who, 'down').children.length;
  }

  /** Nobody needs the needle any more: the two only have to sit down. */
  get hasEnough(): boolean {
    const [more, less] = ['Da', 'Fu'].map((who) => this.strokesOf(who)).sort((a, b) => b - a);
    return more >= 3 && less >= 2;
  }

  /** Three for 春 and two for 仁, whoever gives them. One too many does no harm. */
  checkIsWin(done: () => void): void {
    const freed = ['Da', 'Fu'].map((who) => this.freed(who));
    const three = freed.find(({ children }) => children.length === 3);
    const two = freed.find((one) => one !== three && one.children.length >= 2);
    if (three && two) void this.finish(three, two);
    else {
      const areDown = ['Da', 'Fu'].every((who) => this.child(who).y === lower);
      if (areDown) this.sound('tooFew');
      else if (three && this.child('Fu').y === upper) this.sound('meToo');
      done();
    }
  }

  private async finish(three: Node, two: Node): Promise<void> {
    this.canMove = false;
    this.Win(5);
    this.sound('fly');
    await this.together(this.sew(three, 'flag/chun'), this.sew(two, 'flag/ren'));
    this.hide(three, two);
    this.show('finalNode');
    this.sound('done');
    void this.move('finalNode', 0.5, { opacity: 255 });
    for (const who of ['Da', 'Fu']) this.loop(who, 'cheer');
    this.loop('Patient', 'cheer');
    await this.wait(0.8);
    this.sound('cured');
  }

  private sew(stitches: Node, word: string): Promise<void> {
    const place = stitches.parent?.fromWorld(this.child(word).worldPosition);
    return this.move(stitches, 1, { ...place, scale: 0.3 }, 'quadInOut');
  }

  clickPatient(): void {
    if (!this.hasEnough) this.pointAtNeedle();
    const sound = this.hasEnough ? 'enough' : 'patient';
    void this.react('Patient', { sound, clip: 'talk', idle: 'stand', rearm: 2.5 });
  }

  async clickWord({ name }: Node): Promise<void> {
    if (!this.canClickShenYi || this.hadEnd) return;
    this.canClickShenYi = false;
    this.sound(this.hasEnough ? 'enough' : sides[name].boast);
    await this.wait(6);
    this.canClickShenYi = true;
  }
}
