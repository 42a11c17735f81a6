import { StoryLevel } from '../../baseScript/StoryLevel';
import { ChaseActor } from './ChaseActor';

/** A scene with somebody who comes nearer and nearer. */
export abstract class ChaseLevel extends StoryLevel {
  /** The name of that node. */
  protected abstract readonly chaser: string;

  protected get chase(): ChaseActor {
    const found = this.child(this.chaser).get(ChaseActor);
    if (!found) throw new Error(`"${this.chaser}" goes nowhere`);
    return found;
  }
}
