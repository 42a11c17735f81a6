// Questions with two or three answers each, one after the other.
import { modules } from '../../engines/gameEngine';
import { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { Given } from '../baseScript/Given';
import { takes } from '../baseScript/host';
import { StoryLevel } from '../baseScript/StoryLevel';
import { type Answer, letters, loseTextOf, type Question, questionsOf } from './questions';
import type { Quiz } from './types';

export class QuizLevel extends StoryLevel {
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
    const first = this.quiz.gate ? 'scene1' : 'scene2';
    this.show(first);
    if (first === 'scene2') this.asks();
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
  protected optionOf(answer: Answer): Node {
    return this.quest.child(`XuanXiang_${letters[this.question.answers.indexOf(answer)]}`);
  }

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

  /** The current question comes into sight. */
  protected asks(): void {
    this.quest.active = true;
    this.deal();
  }

  /** The answers come in any order: the right one is not to be known by its place. */
  private deal(): void {
    const places = this.options.map(({ position }, i) => ({ position, letter: letters[i] }));
    for (const option of this.options) {
      const [place] = places.splice(Math.floor(stage.random() * places.length), 1);
      option.position = place.position;
      const label = option.child(option.name.slice(-1)).child('letter').get(Label);
      if (label) label.text = place.letter;
    }
  }

  // ---- answers

  /** `data` is the number of the question and the letter; one that is on its way out is answered. */
  choose(event: TouchEvent, data: string): void {
    if (this.isPlaySound || this.hadEnd || Number(data[0]) !== this.currentTiMuNum) return;
    if (event.target.get(Given)?.isPutBack) return;
    this.sound('mainSound/clickWord');
    this.currentOpt_daan = letters.indexOf(data[1]) + 1;
    if (this.quiz.way !== 'submit') return void this.TiJiaoBtn();
    for (const [i, answer] of this.question.answers.entries()) {
      this.optionOf(answer).child('bg').active = i === this.currentOpt_daan - 1;
    }
  }

  async TiJiaoBtn(): Promise<void> {
    if (this.isPlaySound || this.hadEnd) return;
    this.isPlaySound = true;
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
    this.directLose(loseTextOf(this.question, answer, this.quiz.loseText));
  }

  /** What the host says to a wrong answer. */
  protected get refusal(): string {
    return 'wrong';
  }
  protected hostTakes(answer: Answer): void {
    const { isRight } = answer;
    this.interrupt(isRight ? `right${this.currentTiMuNum}` : this.refusal);
    void this.react('host', takes(isRight));
  }

  /** A tick or a cross of the teacher's pen, which can be looked at for a moment. */
  protected async mark(on: Node, sign: 'dui' | 'cuo', seconds = 0.5): Promise<void> {
    const mark = on.child(sign);
    const { scale } = mark;
    Object.assign(mark, { active: true, scale: scale * 2 });
    await this.move(mark, seconds, { scale }, 'quadIn');
    await this.wait(seconds);
  }

  /** The next question takes the place of the answered one. */
  protected async nextLevel(): Promise<void> {
    await this.move('scene2', 0.4, { opacity: 0 });
    this.quest.active = false;
    this.currentTiMuNum++;
    this.currentOpt_daan = 0;
    this.asks();
    this.comes();
  }

  /** Whoever is quick answers before all of it can be seen. */
  private comes(): void {
    this.isPlaySound = false;
    void this.move('scene2', 0.5, { opacity: 255 });
  }

  // ---- the gate

  /** The answer that lets the player in. */
  async yes(event: TouchEvent): Promise<void> {
    if (this.isPlaySound || this.hadEnd) return;
    this.isPlaySound = true;
    this.sound('mainSound/clickWord');
    if (this.quiz.way === 'tap') {
      this.sound('mainSound/pvb1');
      await this.mark(event.target, 'dui');
    }
    await this.move('scene1', 0.4, { opacity: 0 });
    this.hide('scene1');
    this.child('scene2').opacity = 0;
    this.show('scene2');
    this.asks();
    this.comes();
  }

  async no(event: TouchEvent): Promise<void> {
    if (this.isPlaySound || this.hadEnd) return;
    this.sound('mainSound/clickWord');
    const isWarned = !this.warnsFirst('gate');
    void this.react('host', { clip: isWarned ? 'refuses' : 'talks', idle: 'rest' });
    if (!isWarned) return;
    this.isPlaySound = true;
    if (this.quiz.way === 'tap') {
      this.sound('mainSound/error');
      await this.mark(event.target, 'cuo');
    }
    await this.wait(0.5);
    this.directLose(this.quiz.gate?.loseText);
  }
}
