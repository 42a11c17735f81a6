// A paper whose answers are looked at one after the other. A finger on the screen makes that quicker.
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { StoryLevel } from '../baseScript/StoryLevel';

/** The pace of a review that nobody need follow. */
export const quick = 0.2;

export abstract class PaperLevel extends StoryLevel {
  protected isReviewed = false;
  /** What the times of the review are multiplied by. */
  protected pace = 1;

  override update(dt: number): void {
    super.update(dt);
    if (stage.touch.touches.length > 0) this.hurries();
  }
  /** A tap can be over before the next frame. */
  override touchScene(event: TouchEvent): void {
    super.touchScene(event);
    this.hurries();
  }
  private hurries(): void {
    if (this.isReviewed) this.pace = quick;
  }
}
