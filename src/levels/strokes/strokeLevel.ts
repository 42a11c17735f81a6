// Characters hide in a big one. Whoever takes the right strokes of it lifts them out.
import { Sprite } from '../../stage/looks';
import { Node } from '../../stage/node';
import { pictures } from '../../stage/pictures';
import { StoryLevel } from '../baseScript/StoryLevel';
import type { Board } from './Board';
import type { Parts } from './Parts';
import { type Hidden, hiddenIn, nearly, writtenBy } from './read';
import type { StrokeData } from './types';

/** What is taken in lies still so long while it is judged. */
const verdict = 1;
/** Whoever finds nothing for so long sees where something hides. */
const patience = 22;
/** So does whoever hands in so often in a row what is nothing new. */
const emptyTries = 2;

export class strokeLevel extends StoryLevel {
  data!: StrokeData;
  /** The pictures of its characters begin with it. */
  art = '';
  parts!: Parts;
  board!: Board;
  /** In the order found. */
  answerArray: string[] = [];
  /** Nothing can be taken or handed in. */
  isPlaySound = false;
  private hidden: Hidden[] = [];
  private misses = 0;
  private inVain = 0;
  private idle = 0;

  get isWin(): boolean {
    return this.answerArray.length >= this.data.goal;
  }

  override onLoad(): void {
    super.onLoad();
    this.hidden = hiddenIn(this.data);
    this.parts.accepts = () => !this.isPlaySound && !this.isWin;
  }

  protected override opens(): void {
    this.sound('opens');
    this.showHidden();
  }

  override update(dt: number): void {
    super.update(dt);
    this.idle += dt;
    if (this.idle < patience || this.isPlaySound || this.isWin) return;
    this.idle = 0;
    this.showHidden();
  }

  /** The easiest one that is still to be found. */
  private showHidden(): void {
    const left = this.hidden.filter(({ character }) => !this.answerArray.includes(character));
    const sizes = left.map(({ sets }) => Math.min(...sets.map((set) => set.length)));
    const easiest = left[sizes.indexOf(Math.min(...sizes))];
    if (easiest) this.parts.hint(easiest.sets[0]);
  }

  askReader(): void {
    void this.react('reader', { sound: 'opens', clip: 'cheer', idle: 'rest' });
  }

  parseArray(): number[] {
    return this.parts.taken;
  }

  submitBtnEvent(): void {
    if (this.isPlaySound || this.isWin) return;
    const taken = this.parseArray();
    if (taken.length === 0) {
      this.sound('mainSound/tuoline');
      this.sound('none');
      return;
    }
    const found = writtenBy(this.hidden, taken);
    if (!found) void this.miss(taken);
    else if (this.answerArray.includes(found.character)) void this.repeat(found.character);
    else void this.judgeMethod(found);
  }

  reStartBtnEvent(): void {
    if (this.isPlaySound) return;
    this.sound(this.parseArray().length > 0 ? 'mainSound/click' : 'mainSound/tuoline');
    this.parts.clear();
  }

  private async rests(seconds = verdict): Promise<void> {
    this.isPlaySound = true;
    this.idle = 0;
    await this.wait(seconds);
    this.isPlaySound = false;
    this.parts.clear();
  }

  async judgeMethod({ character }: Hidden): Promise<void> {
    this.answerArray.push(character);
    this.inVain = 0;
    this.sound('mainSound/pvb1');
    this.sound(`read-${character}`);
    void this.react('reader', { clip: 'cheer', idle: 'rest' });
    if (this.isWin) this.finish();
    const rests = this.rests();
    const found = this.lift(character);
    const whole = this.parts.node.child('whole');
    whole.opacity = 110;
    this.parts.clear();
    const shine = this.parts.node.child('shine');
    Object.assign(shine, { active: true, position: found.position });
    await this.move(found, 0.3, { scale: 1.1, y: found.y + 18 }, 'backOut');
    await rests;
    whole.opacity = 255;
    shine.active = false;
    this.sound('mainSound/slide');
    await this.board.hang(character, found);
    this.treat();
  }

  /** The place gets richer with every character. */
  private treat(): void {
    const { treats, goal } = this.data;
    const due = Math.floor(((treats?.at.length ?? 0) * this.answerArray.length) / goal);
    for (let i = 0; i < due; i++) {
      const one = this.child(`treat${i}`);
      if (one.active) continue;
      Object.assign(one, { active: true, scale: 0.1 });
      void this.move(one, 0.5, { scale: 1 }, 'backOut');
      this.sound('mainSound/douhao');
    }
  }

  /** The character as it stands in the big one, on a node in its middle. */
  private lift(character: string): Node {
    const picture = `${this.art}-${character}`;
    const { x = 0, y = 0 } = pictures.info(picture);
    const found = new Node(`found-${character}`);
    found.add(Sprite, { picture });
    Object.assign(found, { x, y });
    return this.parts.node.addChild(found);
  }

  private async repeat(character: string): Promise<void> {
    this.sound('mainSound/error');
    this.sound('again');
    this.board.point(character);
    await this.rests();
    this.help();
  }

  private async miss(taken: number[]): Promise<void> {
    this.sound('mainSound/error');
    const near = nearly(this.hidden, taken);
    this.sound(near ?? `miss${this.misses++ % this.data.lines.misses.length}`);
    void this.react('reader', { clip: 'no', idle: 'rest' });
    await this.rests();
    this.help();
  }

  private help(): void {
    this.inVain++;
    if (this.inVain % emptyTries === 0) this.showHidden();
  }

  private finish(): void {
    this.Win(3);
    this.scheduleOnce(() => {
      this.sound('wins');
      this.board.cheer();
      this.loop('reader', 'cheer');
    }, 1.5);
  }
}

/** The level under the name it is known by. */
export const levelClass = (name: string): typeof strokeLevel =>
  ({ [name]: class extends strokeLevel {} })[name];
