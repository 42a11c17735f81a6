import { StoryLevel } from '../../baseScript/StoryLevel';
import { ChaseActor } from './ChaseActor';

/** A scene with somebody who comes nearer and nearer. While the tips are read, it waits. */
export abstract class ChaseLevel extends StoryLevel {
  /** The name of that node. */
  protected abstract readonly chaser: string;

  protected get chase(): ChaseActor {
    const found = this.child(this.chaser).get(ChaseActor);
    if (!found) throw new Error(`"${this.chaser}" goes nowhere`);
    return found;
  }

  override start(): void {
    this.pauseTargets = [this.chaser];
    super.start();
  }

  override pauseGame(): void {
    super.pauseGame();
    this.chase.enabled = false;
  }
  override resumeGame(): void {
    super.resumeGame();
    this.chase.enabled = true;
  }
}
