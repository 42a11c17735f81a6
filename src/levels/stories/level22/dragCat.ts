/*
 * Turns touches on the cat, the man, the bones and the earth into calls on level22, and lets old
 * paw prints fade. One component class serves all four nodes and picks its gestures by node name.
 * The numbers under `contact` and `drop` are those given to `box` in the scene, such as 1 for the
 * nest and 3 for what the cat leaves. While the cat is carried, the touch handlers also measure
 * the finger's path and ask the level for prints.
 */
import { Component } from '../../../stage/component';
import { distance, type Point } from '../../../stage/geometry';
import type { TouchEvent } from '../../../stage/touch';
import { tween } from '../../../stage/tween';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level22 } from './level22';

/** From one paw print to the next. */
const limitDistance = 80;

/** The cat, whoever lives in its nest, and earth. */
export class dragCat extends ScenePiece<level22> {
  /**
   * Not reset when a new touch starts, so short drags add up to a print.
   */
  private curGoDistance = 0;
  private last: Point = { x: 0, y: 0 };
  /** A finger that has woken the cat does not tap it as well, nor does one that is lifted beside it. */
  private isNoTap = false;

  /**
   * A getter, because the cat's gestures change when it wakes; a field would keep those of the
   * sleeping cat.
   */
  protected get rules(): Record<string, Gestures> {
    const { level } = this;
    const digs = () => void level.renChanShi();
    const fills = () => void level.tianTu();
    return {
      Mao: this.cat,
      Ren: {
        stays: true,
        contact: { 0: () => level.meetsMao(), 3: digs },
        tap: () => level.changeRen(),
      },
      bones: {
        drop: {
          2: () => {
            // The bones go back first, since the level fades them out where they lie.
            this.goHome();
            digs();
          },
        },
      },
      tu: {
        stays: true,
        contact: { 3: fills },
        drop: { 1: fills },
        tap: () => level.sound('soil'),
        tapTravel: 30,
      },
    };
  }

  private get cat(): Gestures {
    const { level } = this;
    const tap = () => {
      if (!this.isNoTap) void level.clickMao();
    };
    const wakes = () => {
      this.isNoTap = true;
      void level.clickMao(true);
    };
    // Asleep it cannot be carried, but a pull of more than 30 wakes it, and the rules read after
    // that let it move.
    if (level.isCatSleep) {
      return { fixed: true, swipe: { to: 'any', over: 30, repeats: true, run: wakes }, tap };
    }
    // Setting it down on the rug counts as a tap as well, and so brings the fourth one nearer,
    // unless this touch woke it.
    const goesBack = () => {
      level.moveMao();
      tap();
    };
    return { stays: true, drop: { 1: () => void level.maoLaShi(), 5: goesBack }, tap };
  }

  override moveComponentStart(event: TouchEvent): void {
    super.moveComponentStart(event);
    this.last = event.location;
    this.isNoTap = false;
  }

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    // `last` is taken out before the field is overwritten, so it still holds the previous point
    // below.
    const { level, node, last } = this;
    if (node.name !== 'Mao' || level.isCatSleep || !this.takesTouch()) return;
    this.last = event.location;
    this.curGoDistance += distance(last, this.last);
    if (this.curGoDistance < limitDistance) return;
    // Whatever exceeds 80 is dropped: steps of 50 and 40 make 90, leave one print and start again
    // from 0.
    this.curGoDistance = 0;
    level.createFootStep(last, this.last);
  }

  override moveComponentEnd(event: TouchEvent): void {
    // Set before the call to super, so a tap run from there already sees it; `||=` keeps a true
    // left by waking the cat.
    this.isNoTap ||= event.kind === 'touchcancel';
    super.moveComponentEnd(event);
  }
}

/** A paw print dries. */
export class catFootStep extends Component {
  /**
   * Destroys the node once it is invisible, or prints would pile up under `steps` during a long
   * drag.
   */
  override start(): void {
    tween(this.node)
      .to(4, { opacity: 0 })
      .call(() => this.node.destroy())
      .start();
  }
}
