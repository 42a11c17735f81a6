import { Roams } from '../../../kit/paths';

/** The fish below and the bird above: each has two ways of its own. */
export class fish extends Roams {
  nodeName = '';

  override start(): void {
    this.ways = [`Bezier${this.nodeName}_1`, `Bezier${this.nodeName}_2`];
    super.start();
  }
}
