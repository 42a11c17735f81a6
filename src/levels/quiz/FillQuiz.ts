// The chosen word is written into the blank and judged there. A wrong one is crossed out, and that is all.
import { boxDistance } from '../../stage/geometry';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { thumbSize } from '../../stage/stage';
import { QuizLevel } from './QuizLevel';
import type { Answer } from './questions';

export class FillQuiz extends QuizLevel {
  private get blank(): Node {
    return this.quest.child('TiMu/blank');
  }

  protected override asks(): void {
    super.asks();
    for (const option of this.options) this.carries(option);
  }

  /** A word can be tapped, or carried to its place. */
  private carries(option: Node): void {
    const word = option.find('words') ?? option.child('teShu');
    const { x, y } = word;
    option.on(
      'touchmove',
      ({ location, startLocation: start }) => {
        if (this.isPlaySound || this.hadEnd) return;
        word.position = { x: x + location.x - start.x, y: y + location.y - start.y };
      },
      this,
    );
    option.on('touchend', () => void this.move(word, 0.2, { x, y }, 'quadOut'), this);
    option.on(
      'touchcancel',
      (event) => {
        const away = boxDistance(this.quest.child('TiMu').ownBox, event.location);
        if (away > thumbSize.units) void this.move(word, 0.2, { x, y }, 'quadOut');
        else {
          word.position = { x, y };
          this.choose(event, `${this.currentTiMuNum}${option.name.slice(-1)}`);
        }
      },
      this,
    );
  }

  private async fill(answer: Answer): Promise<void> {
    const { blank } = this;
    const word = blank.child(answer.words.startsWith(':') ? 'Sprite' : 'word');
    const label = word.get(Label);
    if (label) label.text = answer.words;
    Object.assign(word, { active: true, scale: 0 });
    await this.move(word, 0.2, { scale: 1 }, 'backOut');
    await this.wait(0.3);
  }

  protected override async right(answer: Answer): Promise<void> {
    await this.fill(answer);
    this.sound('mainSound/pvb1');
    this.hostTakes(answer);
    await this.mark(this.blank, 'dui');
    if (this.isLast) this.Win(2);
    else await this.nextLevel();
  }

  protected override get refusal(): string {
    return `wrong${this.currentTiMuNum}`;
  }
  protected override async wrong(answer: Answer): Promise<void> {
    await this.fill(answer);
    this.sound('mainSound/error');
    this.hostTakes(answer);
    await this.mark(this.blank, 'cuo');
    for (const child of this.blank.children) child.active = false;
    this.isPlaySound = false;
  }
}
