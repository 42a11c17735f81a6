/*
 * Runs through the numbered pictures on the node's sprite as soon as the node is enabled.
 */
import { Component } from '../../../stage/component';
import { Sprite } from '../../../stage/looks';

const pictureOf = (i: number): string => `level209/image/ohohoh${i}`;
const count = 89;
/**
 * Numbered from 1; the drawings are made from this list, so its order is the order of the film.
 */
export const pictures = Array.from({ length: count }, (_, i) => pictureOf(i + 1));

/** All that homework: a new picture every frame. */
export class ohohoh extends Component {
  /**
   * Showing the hidden node is what starts it.
   */
  override onEnable(): void {
    this.ohohohEffect();
  }
  ohohohEffect(): void {
    const look = this.node.get(Sprite);
    let shown = 0;
    const next = () => {
      if (look) look.picture = pictures[shown++];
    };
    this.schedule(next, 0, count, 0.1);
  }
}
