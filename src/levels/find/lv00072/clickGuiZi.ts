// The cabinet: one door opens, then the other, then the dust cloth comes off.
import { Component } from '../../../stage/component';
import { tween } from '../../../stage/tween';
import { levelFindSpriteBase } from '../levelFindSpriteBase';

export class clickGuiZi extends Component {
  /**
   * Set by the first tap and not set back, so further taps can't start the steps again.
   */
  clicked = false;

  /**
   * The parts are taken by their place among the children, not by name. In the scene the right
   * half must stay first, with the cloth as its own first child, and the toilet second.
   */
  OnClickSelf(): void {
    if (this.clicked) return;
    this.clicked = true;
    const { node } = this;
    const [open, behindCloth] = node.children;
    const [cloth] = open.children;
    const level = node.getAbove(levelFindSpriteBase);
    level?.say('creak');
    node.opacity = 255;
    this.scheduleOnce(() => {
      open.opacity = 255;
    }, 0.5);
    // Counted from the tap, so half a second after the second door. The toilet shows in full at
    // once, while the cloth rises, tilts and fades for 0.35 seconds.
    this.scheduleOnce(() => {
      level?.say('cloth');
      behindCloth.opacity = 255;
      tween(cloth)
        .to(0.35, { y: cloth.y + 70, angle: 24, opacity: 0 }, 'quadOut')
        .start();
    }, 1);
  }
}
