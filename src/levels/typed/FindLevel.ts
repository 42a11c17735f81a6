/*
 * Counts accepted characters up to a goal; the inherited check decides when they are repeated,
 * hung on the board or win.
 */
import type { Node } from '../../stage/node';
import type { Board } from '../strokes/Board';
import { OneByOne } from './OneByOne';
import type { Find } from './types';

export class FindLevel extends OneByOne<Find> {
  board!: Board;

  protected get isDone(): boolean {
    return this.CurrStr.length >= this.data.goal;
  }

  protected override repeats(character: string): void {
    this.interrupt('again');
    this.board.point(character);
  }

  protected override keeps(character: string, shown: Node): void {
    // Not awaited: the check for the win does not wait until the character hangs.
    void this.board.hang(character, shown);
  }

  protected override wins(): void {
    this.sound('mainSound/zaojuwin');
    this.board.cheer();
    this.Win(this.data.goal > 10 ? 2 : 1);
  }
}
