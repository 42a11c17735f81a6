// Curved ways, and actors that go to and fro on two of them by themselves.
import { Bezier } from '../Game/Obj/Bezier';
import { Component } from '../stage/component';
import { at, type NodeData, node } from '../stage/scene';
import { tweens } from '../stage/tween';

type Place = [x: number, y: number];

/** From the first place to the last; the two between pull the way to themselves. */
export const path = (name: string, ...[from, pull, pull2, to]: [Place, Place, Place, Place]) =>
  node(
    name,
    Bezier,
    ...Object.entries({ p1: from, c1: pull, c2: pull2, p2: to }).map(
      ([point, place]): NodeData => node(point, at(...place)),
    ),
  );

/** Runs one way looking to the right, then the other one looking to the left, until it is stopped. */
export class Roams extends Component {
  /** Seconds for each way. */
  runTime = 2;
  isStop = false;
  /** The names of both ways, which lie beside it. */
  ways: [string, string] = ['', ''];

  override start(): void {
    this.run(0);
  }

  private run(index: 0 | 1): void {
    const { node } = this;
    if (this.isStop) return;
    node.scaleX = index === 0 ? 1 : -1;
    const way = node.parent?.child(this.ways[index]).get(Bezier);
    way?.startMove(node, this.runTime, () => this.run(index === 0 ? 1 : 0));
  }

  /** It stays where it is. */
  stopMove(): void {
    this.isStop = true;
    tweens.stop(this.node);
  }
}
