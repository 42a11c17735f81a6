// Somebody dictates a character, stroke by stroke. What was drawn is never judged: it only helps to
// find the right one among four.
import { modules } from '../../engines/gameEngine';
import { Label, Plate } from '../../stage/looks';
import type { Node } from '../../stage/node';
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
/** Whoever taps the button twice means the step that was there. */
const glance = 1;
/** Seconds in which a guest who speaks first is listened to. */
const trouble = 1.8;

export class drawLevel extends StoryLevel {
  protected override readonly rippleBelow = 0;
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

  /** The reader says what the step is, as long as it takes; after the last one comes the question. */
  private speak(line = `step${this.currentTiMuNum + Number(this.isInTiJiao)}`): void {
    if (this.hadEnd) return;
    this.sound(line);
    this.loop('reader', 'talk');
    this.unschedule(this.calm);
    this.scheduleOnce(this.calm, 2);
  }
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
    if (this.drawingBoard.strokes.length === many) this.speak('enough');
  }

  /** Not twice in a row. */
  private warn(words: string): void {
    if (this.isTips) return;
    this.isTips = true;
    this.scheduleOnce(() => {
      this.isTips = false;
    }, warningRest);
    this.sound('mainSound/tuoline');
    modules().uiControlModule.showMessageBox(words);
  }

  revokeDraw(_event?: TouchEvent): void {
    if (!this.canDraw) return;
    this.paper.letGo();
    if (this.drawingBoard.undo()) this.sound('mainSound/click');
    else this.warn('无法继续撤回');
  }

  switchColorBtnEvent(_event: TouchEvent, k: string): void {
    const colour = this.data.colours?.[Number(k) - 1];
    if (!colour) return;
    this.sound('mainSound/click');
    this.currentDrawColor = colour;
    this.drawingBoard.dip(colour);
    const [marker, ...swatches] = this.child('colorNodes').children;
    marker.position = swatches[Number(k) - 1].position;
  }

  nextLevel(_event?: TouchEvent): void {
    if (!this.canDraw || this.isNew) return;
    this.paper.letGo();
    const { currentTiMuNum: step, stepCount } = this;
    if (step === 1 && this.drawingBoard.strokes.length === 0) {
      this.warn('按照提示完成笔画');
      return;
    }
    this.sound('mainSound/click');
    if (step < stepCount) this.goOn(step);
    else void this.locked(() => this.submit());
  }

  private goOn(step: number): void {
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
    for (const tool of tools) void this.move(tool, fade, { opacity: 0 });
    await this.move(tiMuNode.node, fade, { opacity: 0 });
    this.hide(...tools);
    tiMuNode.text = this.tiShiStringArray[this.stepCount];
    this.speak();
    daanNode.opacity = 0;
    daanNode.active = true;
    void this.move(tiMuNode.node, fade, { opacity: 255 });
    await this.move(daanNode, fade, { opacity: 255 });
  }

  daanA_btnEvent(event: TouchEvent): void {
    this.choose(event, 'A');
  }
  daanB_btnEvent(event: TouchEvent): void {
    this.choose(event, 'B');
  }
  daanC_btnEvent(event: TouchEvent): void {
    this.choose(event, 'C');
  }
  daanD_btnEvent(event: TouchEvent): void {
    this.choose(event, 'D');
  }

  private choose({ target }: TouchEvent, letter: Letter): void {
    if (!this.canMove || target.get(Given)?.isPutBack) return;
    this.canMove = false;
    this.sound('mainSound/click');
    void this.judge(letter);
  }

  private async judge(letter: Letter): Promise<void> {
    const isRight = letter === this.data.right;
    const mark = this.child(`daanNode/${letter}/${isRight ? 'dui' : 'cuo'}`);
    this.show(mark);
    mark.scale = 2;
    this.sound(isRight ? 'mainSound/zaojuwin' : 'mainSound/error');
    void this.comesOut(letter, isRight);
    await this.move(mark, 0.2, { scale: 1 });
    if (isRight) {
      this.Win(2);
      return;
    }
    await this.wait(0.5);
    this.directLose();
  }

  /** What the answer means lands on somebody's head. */
  private async comesOut(letter: Letter, isRight: boolean): Promise<void> {
    const { taker, answers, rises = 0 } = this.data;
    const out = this.child(`daanNode/${letter}/out`);
    this.show(out);
    out.moveInto(this.node);
    out.zIndex = 3;
    const head = this.child('head');
    const { x } = head;
    const y = head.y - (answers[letter].low ?? 0);
    this.sound('out');
    await this.move(out, 0.3, { x: x * 0.6, y: head.y + 50, scale: 1.5 }, 'quadOut');
    await this.move(out, 0.15, { x, y, scale: 1 }, 'quadIn');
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
  }

  // ---- what else can be tapped

  askReader(_event?: TouchEvent): void {
    if (this.canMove) this.speak();
  }
  pokeGuest(_event: TouchEvent): void {
    if (this.canMove && !this.hadEnd) this.beg();
  }
  private beg(): void {
    this.sound('noise');
    void this.react('guest', { sound: 'begs', clip: 'poked', idle: 'rest' });
  }
}
