import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { shortOf, TypedLevel } from './TypedLevel';
import type { Exact } from './types';

/** A press takes the keyboard away within so many seconds. */
const moment = 0.3;

/** All that was typed is the answer, as soon as the keyboard closes. */
export class ExactLevel extends TypedLevel<Exact> {
  /** What was pressed last. */
  private pressed: { target: Node; time: number } | null = null;

  override onLoad(): void {
    super.onLoad();
    const isPressed = ({ target }: TouchEvent) => {
      this.pressed = { target, time: stage.time };
    };
    // A mouse takes the keyboard away when it comes down, a finger once it is lifted.
    stage.world.on('capture-touchstart', isPressed, this);
    stage.world.on('capture-touchend', isPressed, this);
  }
  override onDestroy(): void {
    super.onDestroy();
    stage.world.off(undefined, undefined, this);
  }

  protected override OnEditChange(): void {
    const before = [...this.CurrStr].length;
    this.CurrStr = this.InputEditor.text;
    const added = [...this.CurrStr].slice(before).join('');
    if (added) void this.addWord(added).then((shown) => shown.destroy());
  }

  /** Whoever looks at the tips still thinks. */
  override OnTips(): void {
    this.InputEditor.blur(true);
    super.OnTips();
  }
  /** Who presses a button of the page, or the paper again, hands nothing in. */
  private get isLeaving(): boolean {
    const { pressed } = this;
    if (!pressed || stage.time - pressed.time > moment) return false;
    const { target } = pressed;
    return target === this.InputEditor.node || target.getAbove(ExactLevel) !== this;
  }

  protected override OnEditorEnd(): void {
    if (!this.CurrStr || this.isLeaving) return;
    const isRight = shortOf(this.CurrStr) === this.data.Anser;
    this.takes(isRight);
    if (isRight) void this.wins();
    else {
      this.sound('mainSound/zaojulose');
      this.Lose();
    }
    this.closes();
  }

  private async wins(): Promise<void> {
    this.sound('mainSound/zaojuwin');
    this.interrupt('right');
    this.Win(2);
    const rebus = this.child('rebus');
    const shown = await this.popsUp(this.data.Anser);
    for (const part of rebus.children) part.active = false;
    await this.move(shown, 0.4, { x: rebus.x, y: rebus.y, scale: 1.25 }, 'quadInOut');
  }
}
