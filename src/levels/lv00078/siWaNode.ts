// Where the sister-in-law sits with brush and ink. Tapped, she offers her help again.
import { Component } from '../../stage/component';
import { distance } from '../../stage/geometry';
import { levelFindSpriteBase } from '../find/levelFindSpriteBase';

export class siWaNode extends Component {
  override start(): void {
    this.node.on('touchend', ({ location, startLocation }) => {
      const level = this.node.getAbove(levelFindSpriteBase);
      if (distance(location, startLocation) < 20 && !level?.isPlaySound) level?.say('offer');
    });
  }
}
