// A name for a cat: a board slides off the picture that goes with it, and stars say how good it is.
import type { Node } from '../../stage/node';
import { tween, tweens } from '../../stage/tween';
import { levelSlideBase } from './levelSlideBase';
import { board } from './stars';

/** For a name that nobody thought of. */
const least = 1;
const most = 5;

export class CatNaming extends levelSlideBase {
  private get zdBan(): Node {
    return this.child('reply/window/door/zdBan');
  }
  private get stars(): Node[] {
    return [1, 2, 3, 4, 5].map((i) => this.child(`scoreNode/n${i}`));
  }

  /**
   * The reply is set in place while the board still covers it, so nothing rises as in the base
   * class; the slide is awaited, and the stars come after it.
   */
  protected override async showReply(place: number): Promise<void> {
    Object.assign(this.replyTo(place), { active: true, y: 0 });
    this.speak(place);
    await this.move(this.zdBan, 0.3, { x: board.free }, 'quadInOut');
  }

  /**
   * A right name gets five stars whatever the table says. A wrong one gets its own number, or one
   * star when its place has no entry, as with -1.
   */
  protected override async judge(isRight: boolean, place: number): Promise<void> {
    this.sound(isRight ? 'mainSound/pvb1' : 'mainSound/error');
    await this.showScore(isRight ? most : (this.data.stars?.[place] ?? least));
  }

  /**
   * The board must be back before the reply is switched off, or the picture would vanish in sight.
   */
  protected override async hideReply(place: number): Promise<void> {
    await this.wait(1);
    await this.move(this.zdBan, 0.3, { x: board.covers }, 'quadInOut');
    this.replyTo(place).active = false;
    await this.hideScore();
  }

  private async showScore(count: number): Promise<void> {
    const pops = this.stars.slice(0, count).map((star, i) => {
      // A fade still running from the last name would switch the star off again.
      tweens.stop(star);
      Object.assign(star, { active: true, opacity: 0, scale: 0.3 });
      return tween(star)
        .wait(0.3 * (i + 1))
        .to(0.2, { scale: 1.2, opacity: 255 })
        .to(0.2, { scale: 1 })
        .play();
    });
    await Promise.all(pops);
  }

  private async hideScore(): Promise<void> {
    for (const star of this.stars) {
      tween(star)
        .to(0.2, { opacity: 0 })
        .call(() => {
          star.active = false;
        })
        .start();
    }
    // The fades are started but not awaited; 0.3 outlasts their 0.2, so all stars are gone before
    // the next sentence is let in.
    await this.wait(0.3);
  }
}
