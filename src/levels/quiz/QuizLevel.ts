// Questions with two or three answers each, one after the other.
import { modules } from '../../engines/gameEngine';
import type { Node } from '../../stage/node';
import type { TouchEvent } from '../../stage/touch';
import { Given } from '../baseScript/Given';
import { takes } from '../baseScript/host';
import { StoryLevel } from '../baseScript/StoryLevel';
import { type Answer, letters, type Question, questionsOf, wrongReplyOf } from './questions';
import type { Quiz } from './types';

/**
 * isPlaySound is the lock: TiJiaoBtn, yes and no close it before they first wait, and comes opens
 * it once the scene has faded in. The nodes of a question are looked up by currentTiMuNum at each
 * use, so raising the number changes what question, quest and options give.
 */
export class QuizLevel extends StoryLevel {
  protected override readonly rippleBelow: number = 0;
  /** Whether an answer clicks before it is judged. */
  protected readonly hasClick: boolean = true;
  /**
   * Has to be set before onLoad, which reads the questions out of it.
   */
  quiz!: Quiz;
  /** The question that is asked, from 1. */
  currentTiMuNum = 1;
  /** The chosen answer, from 1; 0 is none. */
  currentOpt_daan = 0;
  /** Nothing can be answered. */
  isPlaySound = false;
  protected questions: Question[] = [];

  override onLoad(): void {
    super.onLoad();
    this.questions = questionsOf(this.quiz);
  }

  override start(): void {
    super.start();
    this.reNewLevel();
    // Only now does a scene show, with its first question already in place. With a gate, scene2
    // waits until yes shows it.
    this.show(this.quiz.gate ? 'scene1' : 'scene2');
  }

  protected override opens(): void {
    this.sound('opens');
  }

  protected get question(): Question {
    return this.questions[this.currentTiMuNum - 1];
  }
  protected get quest(): Node {
    return this.child(`scene2/quest${this.currentTiMuNum}`);
  }
  protected get isLast(): boolean {
    return this.currentTiMuNum === this.questions.length;
  }
  /**
   * Finds the answer by identity, so it has to be an object out of the current question. The
   * second one, at index 1, gives XuanXiang_B.
   */
  protected optionOf(answer: Answer): Node {
    return this.quest.child(`XuanXiang_${letters[this.question.answers.indexOf(answer)]}`);
  }

  /**
   * Picked by the start of their names, which leaves out the other children of the question, such
   * as its sheet and its mask.
   */
  protected get options(): Node[] {
    return this.quest.children.filter(({ name }) => name.startsWith('XuanXiang'));
  }

  /** They come after the question, where it is written first. */
  protected showOptions(): void {
    for (const option of this.options) {
      Object.assign(option, { active: true, scale: 0.6 });
      void this.move(option, 0.2, { scale: 1 }, 'backOut');
    }
  }

  /** The current question takes its place. */
  protected reNewLevel(): void {
    this.quest.active = true;
  }

  // ---- answers

  daanA_BtnEvent({ target }: TouchEvent): void {
    this.choose(target, 1);
  }
  daanB_BtnEvent({ target }: TouchEvent): void {
    this.choose(target, 2);
  }
  daanC_BtnEvent({ target }: TouchEvent): void {
    this.choose(target, 3);
  }

  protected choose(option: Node, number: number): void {
    // The fill scene gives its options no Given, and for those the last test lets the tap through.
    if (this.isPlaySound || this.hadEnd || option.get(Given)?.isPutBack) return;
    if (this.hasClick) this.sound('mainSound/clickWord');
    this.currentOpt_daan = number;
    // Only submit waits for the button, so there a choice can still be changed; otherwise the tap
    // itself is judged.
    if (this.quiz.way !== 'submit') return void this.TiJiaoBtn();
    for (const one of this.options) one.child('bg').active = one === option;
  }

  async TiJiaoBtn(): Promise<void> {
    if (this.isPlaySound || this.hadEnd) return;
    // Closed before anything is awaited, so a second tap in the meantime is dropped by the line
    // above.
    this.isPlaySound = true;
    // With nothing chosen the index is -1, which gives undefined and leads to the message; after a
    // second the player may choose again.
    const answer = this.question.answers[this.currentOpt_daan - 1];
    if (answer) {
      await (answer.isRight ? this.right(answer) : this.wrong(answer));
      return;
    }
    this.sound('mainSound/error');
    modules().uiControlModule.showMessageBox('请选择答案');
    await this.wait(1);
    this.isPlaySound = false;
  }

  protected async right(answer: Answer): Promise<void> {
    this.sound('mainSound/pvb1');
    this.hostTakes(answer);
    if (this.quiz.way === 'tap') await this.mark(this.optionOf(answer), 'dui');
    if (this.isLast) this.Win(2);
    else await this.nextLevel();
  }

  protected async wrong(answer: Answer): Promise<void> {
    this.sound('mainSound/error');
    this.hostTakes(answer);
    if (this.quiz.way === 'tap') await this.mark(this.optionOf(answer), 'cuo');
    else await this.wait(0.5);
    // An empty reply falls through to the text of the whole quiz, hence || and not ??.
    this.directLose(wrongReplyOf(this.question) || this.quiz.loseText);
  }

  protected hostTakes({ isRight, reply }: Answer): void {
    // The line is named after the question, so a right answer to the second one with a reply calls
    // for right2.
    if (isRight && reply) this.interrupt(`right${this.currentTiMuNum}`);
    void this.react('host', takes(isRight));
  }

  /** A tick or a cross of the teacher's pen, which can be looked at for a while. */
  protected async mark(on: Node, sign: 'dui' | 'cuo', seconds = 0.5): Promise<void> {
    const mark = on.child(sign);
    // Read before it is doubled, so that the mark shrinks back to its own size: one of scale 1
    // starts at 2 and ends at 1.
    const { scale } = mark;
    Object.assign(mark, { active: true, scale: scale * 2 });
    await this.move(mark, 0.5, { scale }, 'quadIn');
    await this.wait(seconds);
  }

  /** The next question takes the place of the answered one. */
  protected async nextLevel(): Promise<void> {
    await this.move('scene2', 1, { opacity: 0 });
    // The old question has to be hidden before the number goes up, as quest means the next one
    // from then on. Both happen while scene2 is faded out.
    this.quest.active = false;
    this.currentTiMuNum++;
    this.currentOpt_daan = 0;
    this.reNewLevel();
    // A pause of 0 in the table counts; only a missing one becomes 0.4.
    await this.wait(this.quiz.pause ?? 0.4);
    await this.comes();
  }

  private async comes(): Promise<void> {
    await this.move('scene2', 1, { opacity: 255 });
    this.isPlaySound = false;
  }

  // ---- the gate

  /** The answer that lets the player in. */
  async yes({ target }: TouchEvent): Promise<void> {
    if (this.isPlaySound) return;
    this.isPlaySound = true;
    this.sound('mainSound/clickWord');
    if (this.quiz.way === 'tap') {
      this.sound('mainSound/pvb1');
      await this.mark(target, 'dui', 1);
    }
    await this.move('scene1', 1, { opacity: 0 });
    this.hide('scene1');
    // Made clear before it is shown, or it would flash up in full before comes fades it in.
    this.child('scene2').opacity = 0;
    this.show('scene2');
    await this.comes();
  }

  async no({ target }: TouchEvent): Promise<void> {
    if (this.isPlaySound) return;
    this.isPlaySound = true;
    this.sound('mainSound/clickWord');
    void this.react('host', takes(false));
    if (this.quiz.way === 'tap') {
      this.sound('mainSound/error');
      await this.mark(target, 'cuo', 1);
    }
    await this.wait(0.5);
    this.directLose(this.quiz.gate?.loseText);
  }
}
