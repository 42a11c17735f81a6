import { Component } from '../../../stage/component';
import type { NodeData } from '../../../stage/scene';
import type { TouchEvent } from '../../../stage/touch';
import { showTap } from '../../Obj/showTap';

/** One page of the level menu: it shows where it was touched. */
export class LevelPage extends Component {
  md: NodeData | null = null;

  override onLoad(): void {
    this.node.on('touchstart', (event) => this.touchScene(event), this);
  }
  touchScene({ location }: TouchEvent): void {
    showTap(this.md, this.node, this.node.fromWorld(location));
  }
}
