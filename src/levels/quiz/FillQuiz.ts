// The chosen word is written into the blank and judged there. A wrong one is crossed out, and that is all.
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { QuizLevel } from './QuizLevel';
import type { Answer } from './questions';

export class FillQuiz extends QuizLevel {
  private get blank(): Node {
    return this.quest.child('TiMu/blank');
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

  protected override async wrong(answer: Answer): Promise<void> {
    await this.fill(answer);
    this.sound('mainSound/error');
    this.interrupt(`wrong${this.currentTiMuNum}`);
    this.hostTakes(answer);
    await this.mark(this.blank, 'cuo');
    for (const child of this.blank.children) child.active = false;
    this.isPlaySound = false;
  }
}
