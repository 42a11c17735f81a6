// Characters hide in a big one. Whoever hands in the strokes of one has found it.
import { modules } from '../../engines/gameEngine';
import { Label } from '../../stage/looks';
import { StoryLevel } from '../baseScript/StoryLevel';
import type { Board } from './Board';
import type { Parts } from './Parts';
import { hiddenIn, writtenBy } from './read';
import { readingOf, withoutTones } from './readings';
import type { StrokeData } from './types';

/**
 * An answer goes from submitBtnEvent through writtenBy to one of three ends: wrong, known, or
 * judgeMethod, which books it. Subclasses say how each looks through the when methods. The scene
 * sets data, art, parts and board, and onLoad needs parts.
 */
export abstract class strokeLevel extends StoryLevel {
  protected override readonly rippleBelow = 0;
  data!: StrokeData;
  /** The pictures of its characters begin with it. */
  art = '';
  parts!: Parts;
  board!: Board;
  /** In the order found. */
  answerArray: string[] = [];
  /** Nothing can be handed in. */
  isPlaySound = false;
  private jokes = 0;

  get isWin(): boolean {
    return this.answerArray.length >= this.data.goal;
  }

  override onLoad(): void {
    super.onLoad();
    // Asks isWin at each call, so the reply changes by itself once the goal is reached.
    this.parts.accepts = () => !this.isWin;
  }

  protected override opens(): void {
    this.sound('opens');
  }

  askReader(): void {
    void this.react('reader', { sound: 'opens', clip: 'cheer', idle: 'rest' });
  }

  parseArray(): number[] {
    return this.parts.taken;
  }

  submitBtnEvent(): void {
    if (this.isPlaySound) return;
    const taken = this.parseArray();
    // Comes before the search, so that an empty hand is no mistake and uses up no joke.
    if (taken.length === 0) {
      this.whenNothing();
      return;
    }
    const found = writtenBy(hiddenIn(this.data), taken);
    if (!found) {
      this.whenWrong();
      // Goes around the lines: with three, the fourth mistake plays miss0 again. There must be at
      // least one line.
      this.sound(`miss${this.jokes++ % this.data.lines.misses.length}`);
      void this.react('reader', { clip: 'no', idle: 'rest' });
    } else if (this.answerArray.includes(found.character)) {
      this.whenKnown();
      this.board.point(found.character);
    } else this.judgeMethod(found.character);
  }

  protected whenNothing(): void {}
  protected abstract whenFound(): void;
  protected abstract whenKnown(): void;
  protected abstract whenWrong(): void;

  reStartBtnEvent(): void {
    if (this.isPlaySound) return;
    this.sound(this.data.clips.click);
    this.parts.clear();
  }

  judgeMethod(character: string): void {
    // Comes first, since treat and isWin count this array. Whether the character is new is checked
    // in submitBtnEvent, not here.
    this.answerArray.push(character);
    this.sound('mainSound/pvb1');
    this.sound(`read-${character}`);
    void this.react('reader', { clip: 'cheer', idle: 'rest' });
    this.board.fill(character, `${this.art}-${character}`);
    this.treat();
    // Only levels with pinyin have this node. Its text is set before whenFound can show it.
    const reading = this.node.find('PinYinNode')?.get(Label);
    if (reading) {
      const { pinyin } = readingOf(character);
      reading.text = this.data.pinyin === 'plain' ? withoutTones(pinyin) : pinyin;
    }
    this.whenFound();
    if (this.isWin) this.finish();
  }

  /** Shows marks for a second, as far as the level has them. */
  protected async flash(...names: string[]): Promise<void> {
    const marks = names.flatMap((name) => this.node.find(name) ?? []);
    this.show(...marks);
    await this.wait(1);
    this.hide(...marks);
  }

  /** The same, and nothing can be handed in meanwhile. */
  protected async judges(...marks: string[]): Promise<void> {
    // Set before the first await, so a second tap on the button already finds it, and released
    // only after the marks are gone.
    this.isPlaySound = true;
    this.parts.handIn();
    await this.flash(...marks);
    this.isPlaySound = false;
    this.parts.dim();
  }

  protected tell(words: string): void {
    modules().uiControlModule.showMessageBox(words);
  }

  /** The place gets richer with every character. */
  private treat(): void {
    const { treats, goal } = this.data;
    // Rounded down, so the last treat comes with the last character: 6 treats for 19 characters
    // give the first at the 4th, as 24 / 19 is over 1, and the sixth at the 19th.
    const due = Math.floor(((treats?.at.length ?? 0) * this.answerArray.length) / goal);
    for (let i = 0; i < due; i++) {
      const one = this.child(`treat${i}`);
      if (one.active) continue;
      Object.assign(one, { active: true, scale: 0.1 });
      void this.move(one, 0.5, { scale: 1 }, 'backOut');
      this.sound('mainSound/douhao');
    }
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
