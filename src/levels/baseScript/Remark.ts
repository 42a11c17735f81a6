// A thing that is no piece, but invites a finger.
import { wiggle } from '../../kit/wiggle';
import { Component } from '../../stage/component';
import { type Trait, use } from '../../stage/scene';
import { liftKinds } from '../../stage/touch';
import { StoryLevel } from './StoryLevel';

/** However it is tried, somebody has a word about it. */
class Remark extends Component {
  clip = '';

  override onLoad(): void {
    for (const kind of liftKinds) {
      this.node.on(kind, () => this.isTried(), this);
    }
  }

  private isTried(): void {
    const level = this.node.getAbove(StoryLevel);
    if (!level?.canMove || level.hadEnd) return;
    wiggle(this.node, 4);
    level.sound(this.clip);
  }
}

export const remark = (clip: string): Trait => use(Remark, { clip });
