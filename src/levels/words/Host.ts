// Whoever wants the words says so again when asked.
import { Component } from '../../stage/component';
import { TileLevel } from '../slots/TileLevel';

export class Host extends Component {
  poke(): void {
    const level = this.node.getAbove(TileLevel);
    if (level?.canMove && !level.hadEnd) level.sound('sound/asks');
  }
}
