// 大 and 夫 treat nobody before their pennant is finished. It lacks 三 and 二, and a needle adds strokes.
import type { Node } from '../../../stage/node';
import { instantiate, type NodeData } from '../../../stage/scene';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** The two places of a figure. */
export const upper = 100;
export const lower = -200;

const most = 3;

/** Whose stitches lie where, how far apart, and what is said about them. */
const sides: Record<string, { stacks: string; step: number; stabbed: string; full: string }> = {
  Da: { stacks: 'gdNodeLeft', step: 42, stabbed: 'zzV', full: 'full' },
  Fu: { stacks: 'gdNodeRight', step: 45, stabbed: 'zzN', full: 'full2' },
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
  }

  private stack(who: string, place: 'up' | 'down'): Node {
    return this.child(`${sides[who].stacks}/${place}`);
  }

  /** The needle goes in, and whoever it was grows a stroke. */
  async zhaZhen(needle: Node, { name }: Node, done: () => Promise<void>): Promise<void> {
    this.sound('zhen');
    void this.play(needle, 'animation');
    await this.wait(0.5);
    this.sound(sides[name].stabbed);
    await this.play(name, 'Fu');
    if (!this.addZhen(name)) return;
    this.loop(name, 'Da');
    await done();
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
      this.Lose();
      void this.play(who, 'faint');
      void this.shift(stack, 0.7, { y: -320, angle: 14 }, 'quadIn');
      return false;
    }
    if (this.zhenPref) stack.addChild(instantiate(this.zhenPref)).y = count * step;
    return true;
  }

  /** 三 is what 大 has left behind, 二 what 夫 has left above. */
  checkIsWin(done: () => void): void {
    const three = this.stack('Da', this.child('Da').y === upper ? 'down' : 'up');
    const two = this.stack('Fu', 'up');
    const areFree = three.children.length === 3 && two.children.length === 2;
    if (areFree && this.child('Fu').y < 0) void this.finish(three, two);
    else done();
  }

  private async finish(three: Node, two: Node): Promise<void> {
    this.canMove = false;
    this.Win();
    this.sound('fly');
    this.show('finalNode');
    await this.together(
      this.move('finalNode', 1, { opacity: 255 }),
      this.sew(three, 'flag/chun'),
      this.sew(two, 'flag/ren'),
    );
    this.hide(three, two);
    this.sound('done');
    this.sound('cured');
    for (const who of ['Da', 'Fu', 'Patient']) this.loop(who, 'cheer');
  }

  private sew(stitches: Node, word: string): Promise<void> {
    const place = stitches.parent?.fromWorld(this.child(word).worldPosition);
    return this.move(stitches, 1, { ...place, scale: 0.3 }, 'quadInOut');
  }

  clickPatient(): void {
    void this.react('Patient', { sound: 'sick', clip: 'talk', idle: 'stand', rearm: 2.5 });
  }

  async clickWord(): Promise<void> {
    if (!this.canClickShenYi) return;
    this.canClickShenYi = false;
    this.sound('shenyi');
    await this.wait(6);
    this.canClickShenYi = true;
  }
}
