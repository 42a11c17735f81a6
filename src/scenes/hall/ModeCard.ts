import { mainRoot } from '../../Game/MainRoot';
import { Component } from '../../stage/component';
import type { ProgressBar } from '../../stage/layout';
import type { Label } from '../../stage/looks';

/** Shows how far a mode is played. A mode without levels shows nothing at all. */
export class ModeCard extends Component {
  mode = 0;
  bar: ProgressBar | null = null;
  count: Label | null = null;

  override onLoad(): void {
    const { won, all } = mainRoot.levelSystem.scoreOf(this.mode);
    this.node.active = all > 0;
    if (this.bar) this.bar.progress = won / (all || 1);
    if (this.count) this.count.text = `${won}/${all}`;
  }
}
