// The chosen word is written into the blank and judged there. A wrong one is crossed out, and that is all.
import { boxDistance } from '../../stage/geometry';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { thumbSize } from '../../stage/stage';
import { QuizLevel } from './QuizLevel';
import type { Answer } from './questions';

/**
 * Turns the options into words that can be carried, and replaces how a right and a wrong choice
 * are shown. Both ways first write the word into the blank, then mark it there; a right one leads
 * on, a wrong one leaves the same question open.
 */
export class FillQuiz extends QuizLevel {
  /**
   * Looked up each time, since the blank changes with the number of the question.
   */
  private get blank(): Node {
    return this.quest.child(`TiMu/daan${this.currentTiMuNum}Node`);
  }

  protected override reNewLevel(): void {
    super.reNewLevel();
    // The handlers are bound after the base class has renewed the level, and the numbers passed to
    // `choose` count from 1.
    for (const [i, option] of this.options.entries()) this.carries(option, i + 1);
  }

  /** A word can be tapped, or carried to its place. */
  private carries(option: Node, number: number): void {
    const word = option.find('teShu') ?? option.child('words');
    // The word's home, remembered before any touch moves it; each way back ends here.
    const { x, y } = word;
    option.on(
      'touchmove',
      ({ location, startLocation: start }) => {
        // While an answer is being judged, or after the end, the word stays where it is.
        if (this.isPlaySound || this.hadEnd) return;
        word.position = { x: x + location.x - start.x, y: y + location.y - start.y };
      },
      this,
    );
    for (const kind of ['touchend', 'touchgone'] as const) {
      option.on(kind, () => void this.move(word, 0.2, { x, y }, 'quadOut'), this);
    }
    option.on(
      'touchcancel',
      ({ location }) => {
        const away = boxDistance(this.quest.child('TiMu').ownBox, location);
        // Let go within a thumb's width of the question still counts as carried there; farther
        // off, the word glides home.
        if (away > thumbSize.units) void this.move(word, 0.2, { x, y }, 'quadOut');
        else {
          // Put back at once, so that the option is whole again if the choice is wrong.
          word.position = { x, y };
          this.choose(option, number);
        }
      },
      this,
    );
  }

  private async fill({ words }: Answer): Promise<void> {
    const { blank } = this;
    // Words that start with a colon go to the `Sprite` node, which need not have a label; others
    // are written into `word`.
    const word = blank.child(words.startsWith(':') ? 'Sprite' : 'word');
    const label = word.get(Label);
    if (label) label.text = words;
    Object.assign(word, { active: true, scale: 0 });
    await this.move(word, 0.2, { scale: 1 }, 'backOut');
    await this.wait(0.3);
  }

  protected override async right(answer: Answer): Promise<void> {
    await this.fill(answer);
    this.sound('mainSound/pvb1');
    this.hostTakes(answer);
    await this.mark(this.blank, 'dui');
    // After the last question the level is won, otherwise the next one comes.
    if (this.isLast) this.Win(2);
    else await this.nextLevel();
  }

  protected override async wrong(answer: Answer): Promise<void> {
    await this.fill(answer);
    this.sound('mainSound/error');
    this.interrupt(`wrong${this.currentTiMuNum}`);
    this.hostTakes(answer);
    await this.mark(this.blank, 'cuo');
    // Empties the blank, both word and cross, for another try.
    for (const child of this.blank.children) child.active = false;
    // Released last, so no word can be moved while the cross is still shown.
    this.isPlaySound = false;
  }
}
