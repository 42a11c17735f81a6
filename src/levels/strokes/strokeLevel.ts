// Characters hide in a big one. Whoever takes the right strokes of it lifts them out.

import { Sprite } from '../../stage/looks';
import { Node } from '../../stage/node';
import { pictures } from '../../stage/pictures';
import { stage } from '../../stage/stage';
import { Patience } from '../baseScript/Patience';
import { StoryLevel } from '../baseScript/StoryLevel';
import type { Board } from './Board';
import { type Parts, verdict } from './Parts';
import { cutsOf, type Hidden, hiddenIn, meantBy, type Near, nearly, writtenBy } from './read';
import { byEase, riddleOf } from './riddles';
import type { StrokeData } from './types';

/** Gets help whoever hands in so often in a row what is nothing new. */
const emptyTries = 2;
/** What the reader said last can be heard so long. */
const breath = 0.7;
/** A second tap on the button so soon after the first hands nothing in. */
const doubleTap = 0.6;

export class strokeLevel extends StoryLevel {
  data!: StrokeData;
  /** The pictures of its characters begin with it. */
  art = '';
  parts!: Parts;
  board!: Board;
  /** In the order found. */
  answerArray: string[] = [];
  private hidden: Hidden[] = [];
  private misses = 0;
  private inVain = 0;
  private handedIn = Number.NEGATIVE_INFINITY;
  private readonly patience = new Patience(22);
  /** What the reader asks for until it is found, and how often that was. */
  private wanted: Hidden | undefined;
  private asked = 0;
  private readonly passed = new Set<Hidden>();
  /** What was nearly one when it was handed in: it is still taken. */
  private kept: number[] = [];

  get isWin(): boolean {
    return this.answerArray.length >= this.data.goal;
  }

  override onLoad(): void {
    super.onLoad();
    this.hidden = hiddenIn(this.data);
    this.parts.accepts = () => !this.isWin;
    this.parts.onManyTaps = () => this.sound('swipe');
  }

  protected override opens(): void {
    // Who is quick has been told something else by now.
    if (this.handedIn > 0) return;
    this.sound('opens');
    this.parts.hint(this.easiest[0].sets[0]);
  }

  /** Those that are still to be found. */
  private get missing(): Hidden[] {
    return this.hidden.filter(({ character }) => !this.answerArray.includes(character));
  }

  /** The easiest of them first. */
  private get easiest(): Hidden[] {
    return byEase(this.missing, this.data.character);
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.isWin && this.patience.ends(dt)) this.help();
  }

  /** A riddle first; then how the answer reads, and its first strokes; then all of it. */
  private help(): void {
    if (this.wanted && this.asked === 3) this.passOver(this.wanted);
    this.wanted ??= this.easiest.find((one) => !this.passed.has(one)) ?? this.easiest[0];
    this.patience.renew();
    const { character, sets } = this.wanted;
    this.asked = riddleOf(character, this.data.character) ? this.asked + 1 : 3;
    this.sound(`${this.asked === 3 ? 'read' : 'ask'}-${character}`);
    if (this.asked === 1) return;
    const [set] = sets;
    this.board.expect(character);
    this.parts.hint(this.asked === 2 ? set.slice(0, Math.ceil(set.length / 2)) : set);
  }

  /** Who does not see one even so is asked for another. */
  private passOver(one: Hidden): void {
    this.passed.add(one);
    this.wanted = undefined;
    this.asked = 0;
    this.board.expect(undefined);
  }

  askReader(): void {
    if (this.isWin) return;
    void this.react('reader', { clip: 'cheer', idle: 'rest' });
    this.help();
  }

  parseArray(): number[] {
    return this.parts.taken;
  }

  submitBtnEvent(): void {
    if (this.isWin) return;
    const taken = this.parseArray();
    if (taken.length === 0) {
      if (stage.time - this.handedIn < doubleTap) return;
      this.sound('mainSound/tuoline');
      this.sound('none');
      return;
    }
    this.handedIn = stage.time;
    const found = this.read(taken);
    this.kept = [];
    if (!found) void this.miss(taken);
    else if (this.answerArray.includes(found.character)) void this.repeat(found.character);
    else void this.judgeMethod(found);
  }

  private read(taken: number[]): Hidden | undefined {
    // The same strokes can write two characters: what is asked for counts first, then what is missing.
    const { wanted, missing, hidden, kept } = this;
    const written = (parts: number[]) =>
      writtenBy(wanted ? [wanted] : [], parts) ??
      writtenBy(missing, parts) ??
      writtenBy(hidden, parts);
    // Who gave up what was nearly one and went on to another has left its strokes taken.
    const fresh = taken.filter((part) => !kept.includes(part));
    const cuts = cutsOf(this.data);
    return (
      written(taken) ??
      meantBy(missing, cuts, taken) ??
      (fresh.length > 1 ? written(fresh) : undefined) ??
      (this.near(taken) ? undefined : meantBy(hidden, cuts, taken))
    );
  }

  reStartBtnEvent(): void {
    this.sound(this.parseArray().length > 0 ? 'mainSound/click' : 'mainSound/tuoline');
    this.parts.clear();
  }

  async judgeMethod({ character }: Hidden): Promise<void> {
    this.answerArray.push(character);
    this.inVain = 0;
    if (this.wanted?.character === character) {
      this.wanted = undefined;
      this.asked = 0;
      this.board.expect(undefined);
    }
    this.sound('mainSound/pvb1');
    this.sound(`read-${character}`);
    void this.react('reader', { clip: 'cheer', idle: 'rest' });
    if (this.isWin) this.finish();
    this.patience.renew();
    const found = this.lift(character);
    const whole = this.parts.node.child('whole');
    whole.opacity = 110;
    this.parts.clear();
    const shine = this.parts.node.child('shine');
    Object.assign(shine, { active: true, position: found.position });
    await this.move(found, 0.3, { scale: 1.1, y: found.y + 18 }, 'backOut');
    await this.wait(0.35);
    whole.opacity = 255;
    shine.active = false;
    this.sound('mainSound/slide');
    const hung = this.board.hang(character, found);
    if (this.wanted && this.asked > 1) this.board.expect(this.wanted.character);
    await hung;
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
    this.parts.handIn();
    this.patience.renew();
    if (++this.inVain < emptyTries) return;
    await this.wait(verdict + breath);
    if (this.isLost) this.help();
  }

  private async miss(taken: number[]): Promise<void> {
    this.sound('mainSound/error');
    void this.react('reader', { clip: 'no', idle: 'rest' });
    this.patience.renew();
    const needsHelp = ++this.inVain >= emptyTries;
    const near = this.near(taken);
    if (near) {
      this.kept = taken;
      this.mends(near);
      return;
    }
    if (!needsHelp) this.sound(`miss${this.misses++ % this.data.lines.misses.length}`);
    this.parts.handIn();
    await this.wait(verdict);
    if (this.isLost && needsHelp) this.help();
  }

  /** What is taken stays so: one tap makes a character of it. Who hears that twice is told which one. */
  private mends({ one, way, part }: Near): void {
    const isTold = one === this.wanted && this.asked > 1;
    this.sound(isTold ? `read-${one.character}` : way);
    this.wanted = one;
    this.asked = 2;
    this.board.expect(one.character);
    this.parts.wink(part);
  }

  /** Nothing has been taken or found since the last miss. */
  private get isLost(): boolean {
    return this.inVain > 0 && this.parseArray().length === 0;
  }

  /** An everyday one that is missing and was missed by a stroke. */
  private near(taken: number[]): Near | undefined {
    const everyday = this.easiest.filter((one) => riddleOf(one.character, this.data.character));
    return nearly(everyday, taken);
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
