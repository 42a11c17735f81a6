/*
 * Collects the characters of a verse in typed order and, on the win, moves each to its place in
 * the answer. The answer must not hold a character twice, since the second would count as a
 * repeat.
 */
import { wiggle } from '../../kit/wiggle';
import type { Node } from '../../stage/node';
import { OneByOne } from './OneByOne';
import type { Verse } from './types';

/** Each character goes to the next free place; when all are there, they put themselves in order. */
export class VerseLevel extends OneByOne<Verse> {
  /**
   * Same order as `CurrStr`, so an index in one fits the other.
   */
  private readonly written: Node[] = [];

  protected get isDone(): boolean {
    return this.CurrStr.length === this.data.Anser.length;
  }

  private placeOf(index: number): Node {
    return this.child(`verse/slot${index}`);
  }

  protected override repeats(character: string): void {
    this.interrupt('again');
    wiggle(this.written[this.CurrStr.indexOf(character)]);
  }

  protected override async keeps(_character: string, shown: Node): Promise<void> {
    const place = this.placeOf(this.written.length);
    this.written.push(shown);
    const { worldPosition } = shown;
    this.child('verse').addChild(shown);
    // The new parent would shift it; this keeps it where it popped up.
    shown.worldPosition = worldPosition;
    await this.move(shown, 0.3, { x: place.x, y: place.y, scale: 0.5 }, 'quadInOut');
  }

  protected override wins(): void {
    this.sound('mainSound/zaojuwin');
    this.Win(3);
    for (const [i, node] of this.written.entries()) {
      // If the answer's second character was typed first, i is 0 and it moves to slot1.
      const { x, y } = this.placeOf(this.data.Anser.indexOf(this.CurrStr[i]));
      void this.move(node, 1, { x, y }, 'quadInOut');
    }
    this.scheduleOnce(() => this.interrupt('reads'), 1);
  }

  OnBtnRestart(): void {
    if (this.hadEnd || this.isDone) return;
    this.CurrStr = this.InputEditor.text = '';
    // One still popping up is not in here; `checkWordIsRight` destroys it, as `CurrStr` is empty.
    for (const node of this.written.splice(0)) node.destroy();
  }
}
