import { charactersOf, TypedLevel } from './TypedLevel';
import type { Exact } from './types';

/** Who writes on within so many seconds has not finished. */
const rest = 1.5;
/** So many wrong answers cost nothing. */
const free = 3;
/** Whoever writes more has asked or told something. */
const longestAnswer = 2;

export class ExactLevel extends TypedLevel<Exact> {
  private mistakes = 0;
  private readonly judges = () => {
    if (this.InputEditor.isComposing) this.scheduleOnce(this.judges, rest);
    else this.judge();
  };

  override onLoad(): void {
    super.onLoad();
    this.InputEditor.keeps = charactersOf;
  }

  protected override OnEditChange(): void {
    this.CurrStr = this.InputEditor.text;
    this.unschedule(this.judges);
    if (this.CurrStr.includes(this.data.answer)) void this.wins();
    else if (this.CurrStr) this.scheduleOnce(this.judges, rest);
  }

  /** Nobody has to wait for it. */
  OnBtnConfim(): void {
    if (this.hadEnd) return;
    if (this.CurrStr) this.judge();
    else this.interrupt('empty');
  }

  private judge(): void {
    this.unschedule(this.judges);
    if (this.hadEnd) return;
    const typed = [...this.CurrStr];
    const known = typed.find((character) => character in this.data.wrong);
    const isWrong = !known && typed.length <= longestAnswer;
    // Who is on the right way is not scolded.
    if (known) void this.react('host', { clip: 'talks', idle: 'rest', rearm: 0.3 });
    else this.takes(false);
    if (isWrong && this.mistakes === free) {
      this.sound('mainSound/zaojulose');
      this.Lose();
      this.closes();
      return;
    }
    if (!known) this.sound('mainSound/wrong');
    this.interrupt(known ? `wrong-${known}` : `hint${Math.min(this.mistakes, free - 1)}`);
    if (isWrong) this.mistakes++;
    this.CurrStr = this.InputEditor.text = '';
  }

  private async wins(): Promise<void> {
    this.closes();
    this.takes(true);
    this.sound('mainSound/zaojuwin');
    this.interrupt('right');
    this.Win(2.4);
    const rebus = this.child('rebus');
    const shown = await this.popsUp(this.data.answer);
    for (const part of rebus.children) part.active = false;
    await this.move(shown, 0.4, { x: rebus.x, y: rebus.y, scale: 1.4 }, 'quadInOut');
  }
}
