// A reason, found with a tap. She says what she thinks of it.
import { gameEngine } from '../../engines/gameEngine';
import { levelFindSpriteAnswerNode } from '../find/levelFindSpriteAnswerNode';
import type { lv00077 } from './lv00077';

/**
 * The tags of the boyfriend and of the phone in the scene.
 */
const [apology, phoneChat] = [7, 8];

export class lv00077Item extends levelFindSpriteAnswerNode<lv00077> {
  protected override holdTime = 0;

  /** The chat is read first. */
  override showAnswerNode(): void {
    const chat = this.tagNum === phoneChat ? this.levelScript.node.find('mask/chatNode') : null;
    if (!chat) {
      this.answer();
      return;
    }
    chat.active = true;
    // The find counts only when this event comes; once keeps later events from answering again.
    gameEngine.once('showAnswer_lv00077', () => this.answer());
  }

  private answer(): void {
    const { levelScript: level, tagNum } = this;
    super.showAnswerNode();
    const scold = () => {
      level.say(`${tagNum}`);
      level.changeEmotion();
    };
    if (tagNum !== apology) {
      scold();
      return;
    }
    level.say('apologize');
    // His apology is heard first. Her reply, the clip named '7', follows 2.8 seconds later; for
    // the other finds she scolds at once.
    this.scheduleOnce(scold, 2.8);
  }
}
