// Somebody dictates a character, stroke by stroke. What was drawn is never judged: it only helps to
// find the right one among four.
import { modules } from '../../engines/gameEngine';
import { wiggle } from '../../kit/wiggle';
import { Label, Plate } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { paints } from '../../XqModuleRes/frame/paints';
import { Given } from '../baseScript/Given';
import { StoryLevel } from '../baseScript/StoryLevel';
import type { bgDraw } from './bgDraw';
import { Surface } from './Surface';
import type { DrawData, Letter } from './types';

/** More strokes than any step needs. */
const many = 7;
const warningRest = 2;
const fade = 1.5;
/** Seconds in which the answers come up. */
const appears = 1;
/** So long they stay closed to a thumb that still taps where the button was. */
const haste = 0.6;
/** Whoever taps the button twice means the step that was there. */
const glance = 1;
/** Seconds until a step is said again. */
const patience = 12;
/** Seconds for each step when all of them are read once more. */
const reading = 2.2;
/** Seconds in which a guest who speaks first is listened to. */
const trouble = 1.8;

export class drawLevel extends StoryLevel {
  data!: DrawData;
  paper!: bgDraw;
  /** Where the strokes of this step go. */
  drawingBoard!: Surface;
  tiMuNode!: Label;
  jindu: Label | null = null;
  daanNode!: Node;
  tiShiStringArray: string[] = [];
  /** The step, from 1 on; it stays the last one after the drawing was handed in. */
  currentTiMuNum = 0;
  isInTiJiao = false;
  currentDrawColor = '#2b1d18';
  private isTips = false;
  /** The step has just been told, and nothing is drawn yet. */
  private isNew = false;
  /** Until then no answer is taken. */
  private closed = Number.POSITIVE_INFINITY;
  /** The answer that was wrong; the second one loses. */
  private wrong: Letter | null = null;
  /** The step that is read once more while answers are looked at. */
  private reread = 0;

  get canDraw(): boolean {
    return this.canMove && !this.isInTiJiao && !this.hadEnd;
  }
  private get stepCount(): number {
    return this.tiShiStringArray.length - 1;
  }

  override start(): void {
    super.start();
    this.tiShiStringArray = this.data.hints.split(',');
    if (this.data.colours) this.currentDrawColor = this.data.colours[0];
    this.showStep(1);
  }

  protected override opens(): void {
    if (!this.canDraw) return;
    if (this.data.guest.isFirst) {
      this.beg();
      this.scheduleOnce(() => this.canDraw && this.currentTiMuNum === 1 && this.speak(), trouble);
    } else this.speak();
  }

  /** The reader says what the step is, as long as it takes. */
  private speak(line = `step${this.currentTiMuNum}`): void {
    if (this.hadEnd) return;
    this.sound(line);
    this.loop('reader', 'talk');
    this.unschedule(this.calm);
    this.scheduleOnce(this.calm, 2);
    this.unschedule(this.again);
    this.scheduleOnce(this.again, patience);
  }
  /** Who has not begun hears it once more. */
  private readonly again = () => {
    if (!this.canMove || this.hadEnd) return;
    if (this.isInTiJiao) this.ask();
    else if (this.drawingBoard.strokes.length === 0) this.speak();
  };
  /** Whoever waits shows what is the matter. */
  private twitch(): void {
    if (this.canDraw) void this.react('guest', { sound: 'noise', clip: 'poked', idle: 'rest' });
  }
  private readonly calm = () => {
    if (!this.hadEnd) this.loop('reader', 'rest');
  };

  private showStep(step: number): void {
    this.currentTiMuNum = step;
    this.tiMuNode.text = this.tiShiStringArray[step - 1];
    if (this.jindu) this.jindu.text = `( ${step} / ${this.stepCount} )`;
  }

  // ---- drawing

  /** A stroke has ended. */
  drawn(): void {
    this.isNew = false;
    const { length } = this.drawingBoard.strokes;
    if (length === many) this.speak('enough');
    else if (length === 1) this.scheduleOnce(() => wiggle(this.child('nextLevel'), 3), 1.2);
  }

  private warn(words: string): void {
    if (this.tells(words)) this.sound('mainSound/tuoline');
  }
  /** Not twice in a row. */
  private tells(words: string): boolean {
    if (this.isTips) return false;
    this.isTips = true;
    this.scheduleOnce(() => {
      this.isTips = false;
    }, warningRest);
    modules().uiControlModule.showMessageBox(words);
    return true;
  }

  revokeDraw(_event?: TouchEvent): void {
    if (!this.canDraw) return;
    this.paper.letGo();
    if (this.drawingBoard.undo()) this.sound('mainSound/click');
    else this.warn('无法继续撤回');
  }

  switchColorBtnEvent(_event: TouchEvent, k: string): void {
    const colour = this.data.colours?.[Number(k) - 1];
    if (!colour || !this.canDraw) return;
    this.sound('mainSound/click');
    this.currentDrawColor = colour;
    const [marker, ...swatches] = this.child('colorNodes').children;
    marker.position = swatches[Number(k) - 1].position;
  }

  nextLevel(_event?: TouchEvent): void {
    if (!this.canDraw || this.isNew) return;
    this.paper.letGo();
    const { currentTiMuNum: step, stepCount } = this;
    if (step === 1 && this.drawingBoard.lines === 0) {
      this.warn('按照提示完成笔画');
      return;
    }
    this.sound('mainSound/click');
    if (step < stepCount) this.goOn(step);
    else void this.locked(() => this.submit());
  }

  private goOn(step: number): void {
    if (this.drawingBoard.strokes.length === 0) this.tells('没动笔？随时能补！');
    this.showStep(step + 1);
    // A step without a surface of its own goes on with the last one.
    const next = this.paper.node.find(`DrawingBoard_${step}`)?.get(Surface);
    if (next) this.drawingBoard = next;
    if (step + 1 === this.stepCount) this.showLast();
    this.speak();
    this.isNew = true;
    this.scheduleOnce(() => {
      this.isNew = false;
    }, glance);
    this.scheduleOnce(() => this.twitch(), 2.2);
  }

  /** The button hands the drawing in. */
  private showLast(): void {
    const face = this.child('nextLevel');
    Object.assign(face.get(Plate) ?? {}, { paint: paints.gold });
    Object.assign(face.child('words').get(Label) ?? {}, { text: '写好了！' });
  }

  // ---- the answer

  private async submit(): Promise<void> {
    this.isInTiJiao = true;
    const { tiMuNode, daanNode, paper } = this;
    const tools = ['chehui', 'nextLevel', ...(this.data.colours ? ['colorNodes'] : [])];
    this.speak('verdict');
    void this.move(paper.node, 1.2, { y: -22, scale: 0.52 }, 'quadInOut');
    for (const tool of tools) void this.move(tool, 0.5, { opacity: 0 });
    await this.move(tiMuNode.node, fade, { opacity: 0 });
    this.hide(...tools);
    if (this.jindu) this.jindu.text = '';
    tiMuNode.node.y = 4;
    this.ask();
    daanNode.opacity = 0;
    daanNode.active = true;
    void this.move(tiMuNode.node, fade, { opacity: 255 });
    await this.move(daanNode, appears, { opacity: 255 });
    this.closed = stage.time + haste;
  }

  private ask(): void {
    this.reread = 0;
    this.tiMuNode.text = this.tiShiStringArray[this.stepCount];
    this.speak(`step${this.stepCount + 1}`);
  }

  /** What was dictated, one step after the other, and the question again; a tap goes on at once. */
  private readonly rereads = (): void => {
    this.unschedule(this.rereads);
    if (!this.canMove || this.hadEnd) return;
    if (this.reread === this.stepCount) {
      this.ask();
      return;
    }
    this.tiMuNode.text = this.tiShiStringArray[this.reread++];
    this.speak(`step${this.reread}`);
    this.scheduleOnce(this.rereads, reading);
  };

  daan_btnEvent(event: TouchEvent, letter: string): void {
    if (stage.time < this.closed) {
      if (this.canMove) this.closed = stage.time + haste;
      wiggle(event.target, 4);
      return;
    }
    if (!this.canMove || this.hadEnd || event.target.get(Given)?.isPutBack) return;
    if (letter === this.wrong) {
      wiggle(event.target, 6);
      this.sound('mainSound/error');
      return;
    }
    this.canMove = false;
    this.sound('mainSound/click');
    void this.judge(letter as Letter);
  }

  private async judge(letter: Letter): Promise<void> {
    const isRight = letter === this.data.right;
    const card = this.child(daan(letter));
    const mark = card.child(isRight ? 'dui' : 'cuo');
    this.show(mark);
    mark.scale = 2;
    this.sound(isRight ? 'mainSound/zaojuwin' : 'mainSound/error');
    await this.move(mark, 0.2, { scale: 1 });
    const out = card.child('out');
    this.show(out);
    out.moveInto(this.node);
    out.zIndex = 3;
    const head = this.child('head');
    const { x } = head;
    const y = head.y - (this.data.answers[letter].low ?? 0);
    this.sound('out');
    await this.move(out, 0.5, { x: x * 0.6, y: head.y + 50, scale: 1.5 }, 'quadOut');
    await this.move(out, 0.25, { x, y, scale: 1 }, 'quadIn');
    const { taker, rises = 0 } = this.data;
    this.unschedule(this.calm);
    for (const one of ['reader', 'guest']) {
      this.loop(one, isRight ? 'glad' : one === taker ? 'sad' : 'shock');
    }
    if (isRight && rises) {
      const up = { y: this.child(taker).y + rises };
      void this.move(taker, 0.5, up, 'backOut');
      void this.move(out, 0.5, { y: y + rises }, 'backOut');
    }
    this.sound(`answer${letter}`);
    if (isRight) {
      this.Win(2);
      return;
    }
    await this.wait(2);
    if (this.wrong) this.directLose();
    else this.choosesAgain(letter, out);
  }

  /** The drawing still lies there, and whoever has dictated it reads it once more. */
  private choosesAgain(letter: Letter, out: Node): void {
    this.wrong = letter;
    out.destroy();
    this.child(daan(letter)).opacity = 130;
    this.loop('guest', 'rest');
    this.canMove = true;
    this.speak('again');
    this.reread = 0;
    this.scheduleOnce(this.rereads, reading);
  }

  // ---- what else can be tapped

  askReader(_event?: TouchEvent): void {
    if (!this.canMove) return;
    if (this.isInTiJiao) this.rereads();
    else this.speak();
  }
  pokeGuest(_event: TouchEvent): void {
    if (this.canMove && !this.hadEnd) this.beg();
  }
  private beg(): void {
    this.sound('noise');
    void this.react('guest', { sound: 'begs', clip: 'poked', idle: 'rest' });
  }
}

const daan = (letter: Letter) => `daanNode/${letter}`;
