// What belongs to the room and is no answer: it wobbles when it is tapped.
import { managers } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import { distance } from '../../stage/geometry';
import { wiggle } from './wiggle';

export class Prop extends Component {
  override start(): void {
    this.node.on('touchend', ({ location, startLocation, touches }) => {
      if (touches.length > 1 || distance(location, startLocation) >= 20) return;
      void managers().soundMgr.playSound('mainSound/click');
      wiggle(this.node);
    });
  }
}
