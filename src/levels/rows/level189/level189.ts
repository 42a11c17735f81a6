// Moving to the moon: the rabbit who lives there knows what is of no use. That is everything.
import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { HeldRows } from '../HeldRows';
import { luggage } from './luggage';

export class level189 extends HeldRows {
  protected readonly holdSeconds = 0.6;
  /** One slot a board, filled in the order of marking. */
  daanNode!: Node;

  protected override opens(): void {
    if (this.currentYesNum === 0) this.interrupt('begin');
  }

  protected marked(board: Node, index: number): void {
    board.child('icon').opacity = 90;
    const label = this.daanNode.child(`daan_${this.currentYesNum}`).child('label').get(Label);
    if (label) label.text = luggage[index][0];
    this.interrupt(`why${index}`);
    void this.react('rabbit', { clip: 'hops', idle: 'rests' });
  }

  protected override allMarked(): void {
    this.loop('rabbit', 'hops');
    this.loop('astronaut', 'cries');
  }
}
