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
  private curGoDistance = 0;
  private last: Point = { x: 0, y: 0 };

  protected get rules(): Record<string, Gestures> {
    const { level } = this;
    return {
      Mao: this.cat,
      Ren: {
        drop: { 0: () => this.pet(), 3: () => void level.renChanShi() },
        tap: () => level.changeRen(),
      },
      bones: {
        drop: level.isUp ? { 2: () => this.areShovelled() } : {},
        tap: () => level.changeRen(),
      },
      fish: {
        drop: { 0: () => void level.wakeMao(), 1: () => void level.lureMao() },
        tap: () => void level.clickMao(),
        tapTravel: 30,
      },
      poster: { answers: { box: 'copy' }, tap: () => level.ask(), tapTravel: 30 },
      // It looks like 田.
      window: { fixed: true, answers: { box: 'clouds' }, tap: () => level.ask(), tapTravel: 30 },
      tu: {
        drop: { 3: () => void level.tianTu() },
        tap: () => level.sound('fill'),
        tapTravel: 30,
      },
    };
  }

  private get cat(): Gestures {
    const { level } = this;
    if (level.isUp) return { fixed: true, tap: () => level.sound('roof') };
    const tap = () => void level.clickMao();
    // Whoever pulls at a sleeping cat wakes it, and has it in the hand.
    const wake = { to: 'any', over: 30, repeats: true, run: () => void level.wakeMao() } as const;
    if (level.isCatSleep) return { fixed: true, swipe: wake, tap };
    return { drop: { 1: () => void level.maoLaShi() }, tap, tapTravel: 30 };
  }

  /** The man comes to the bones, or they to him. */
  private areShovelled(): void {
    this.goHome();
    void this.level.renChanShi();
  }

  private pet(): void {
    const { level } = this;
    this.goHome();
    if (!level.isChangeRen) level.changeRen();
    void level.petMao();
  }

  override moveComponentStart(event: TouchEvent): void {
    super.moveComponentStart(event);
    this.last = event.location;
  }

  override moveComponent(event: TouchEvent): void {
    super.moveComponent(event);
    const { level, node, last } = this;
    if (node.name !== 'Mao' || level.isCatSleep || level.isUp || !this.takesTouch()) return;
    this.last = event.location;
    this.curGoDistance += distance(last, this.last);
    if (this.curGoDistance < limitDistance) return;
    this.curGoDistance = 0;
    level.createFootStep(last, this.last);
  }
}

/** A paw print dries. */
export class catFootStep extends Component {
  override start(): void {
    tween(this.node)
      .to(4, { opacity: 0 })
      .call(() => this.node.destroy())
      .start();
  }
}
