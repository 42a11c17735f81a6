// A reason, found by a touch. She says what she thinks of it.
import { gameEngine } from '../../../engines/gameEngine';
import type { TouchEvent } from '../../../stage/touch';
import { levelFindSpriteAnswerNode } from '../levelFindSpriteAnswerNode';
import { apology, type lv00077, phoneChat } from './lv00077';

export class lv00077Item extends levelFindSpriteAnswerNode<lv00077> {
  protected override holdTime = 0;

  /** A quick tap can be over before the next frame. */
  override moveComponentEnd(event: TouchEvent): void {
    if (this.startCount && event.kind === 'touchend') this.find();
    super.moveComponentEnd(event);
  }

  /** The chat is read first. */
  override showAnswerNode(): void {
    const chat = this.tagNum === phoneChat ? this.levelScript.node.find('mask/chatNode') : null;
    if (!chat) {
      this.answer();
      return;
    }
    this.levelScript.cutShort();
    chat.active = true;
    gameEngine.once('showAnswer_lv00077', this.answer, this);
  }
  override onDestroy(): void {
    gameEngine.off('showAnswer_lv00077', undefined, this);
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
    this.scheduleOnce(scold, 2.8);
  }
}
