import { Component } from '../../../stage/component';
import { tween } from '../../../stage/tween';

export const inks = { rests: '#313737', chained: '#2fa0a6', wrong: '#c3453b', right: '#4fa63c' };

/** A dot of the lock, with its character. */
export class LevelLianXian12Item extends Component {
  /** Its part of the key. */
  currentNum = 0;

  show(ink: keyof typeof inks): void {
    this.node.child('bg').colour = inks[ink];
  }
  join(): void {
    this.show('chained');
    tween(this.node).to(0.08, { scale: 1.14 }).to(0.12, { scale: 1 }).start();
  }
}
