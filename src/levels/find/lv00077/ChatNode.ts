/*
 * Closes her chat: the event goes out first, then the node hides.
 */
import { gameEngine } from '../../../engines/gameEngine';
import { Component } from '../../../stage/component';

export class ChatNode extends Component {
  onCloseChat(): void {
    gameEngine.emit('showAnswer_lv00077');
    this.node.active = false;
  }
}
