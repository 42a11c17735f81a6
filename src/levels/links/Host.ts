// Looks on, asks for what is wanted, and has something to say about every pair.
import { comSpSkeleton } from '../../engines/components/comSpSkeleton';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';
import type { Node } from '../../stage/node';
import { tween, tweens } from '../../stage/tween';

/**
 * Each mood is also the name of the animation that is played for it.
 */
export type Mood = 'talk' | 'laugh' | 'refuse' | 'cheer' | 'cry';

export class Host extends Component {
  /** What is said stands on it. */
  bubble!: Node;
  words!: Label;

  private get player(): comSpSkeleton {
    return this.node.getBelow(comSpSkeleton) as comSpSkeleton;
  }

  /**
   * Longer words stay longer: ten characters stand for 3.4 s, fades not counted.
   */
  say(words: string, mood: Mood = 'talk', seconds = 2.2 + 0.12 * words.length): void {
    const { bubble, words: label } = this;
    label.text = words;
    // An earlier line may still be waiting to fade, and its last step would hide the new words.
    tweens.stop(bubble);
    Object.assign(bubble, { active: true, opacity: 255, scale: 0.7 });
    tween(bubble)
      .to(0.18, { scale: 1 }, 'backOut')
      .wait(seconds)
      .to(0.2, { opacity: 0 })
      .call(() => {
        bubble.active = false;
      })
      .start();
    void this.act(mood);
  }

  private async act(mood: Mood): Promise<void> {
    const { player } = this;
    await player.play(mood);
    // Another line may have begun a different animation in the meantime; that one must not be cut
    // short by idling.
    if (player.animation === mood) player.playAnimation('idle').start(true);
  }
}
