// Whoever is drawn in a panel answers a tap.
import { managers } from '../../engines/gameEngine';
import { wiggle } from '../../kit/wiggle';
import { Component } from '../../stage/component';

export class Looker extends Component {
  override start(): void {
    this.node.on('touchstart', () => this.answer(), this);
  }

  private answer(): void {
    void managers().soundMgr.playSound('mainSound/click');
    // Only direct children move, and only those that panel.ts names "one…" or "thing…"; the place
    // behind them and the bubble keep still.
    for (const one of this.node.children) if (/^(one|thing)/.test(one.name)) wiggle(one, 7);
  }
}
