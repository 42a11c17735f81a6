// What nearly every level begins with:
//   node('backdrop', backdrop('farmyard')), …, use(level10, { md }), …, guangGuang
import { tapEffect } from '../Game/Obj/tapEffect';
import { Component } from '../stage/component';
import { Sprite } from '../stage/looks';
import {
  anchor,
  at,
  layer,
  type NodeData,
  node,
  opacity,
  scale,
  type Trait,
  use,
} from '../stage/scene';
import { area, picture } from '../stage/words';

/** A place by its name; its edges go on as far as the window does. */
export const backdrop = (name: string): Trait =>
  use(Sprite, { picture: `backdrop-${name}`, endless: true });

/** All of a scene but its light, seen from nearer: `zoom` times as large, and then `y` up. */
export const nearer = (zoom: number, y: number, ...scene: NodeData[]): NodeData =>
  node('near', at(0, y), scale(zoom), ...scene);

/** The light that fades when a level begins. It comes last, above all others. */
export const guangGuang: NodeData = node(
  'GuangGuang',
  area(6000, 6000, '#fffbe0'),
  opacity(150),
  anchor(0.5, 0.5),
);

/** What a tap on the background shows. */
export const md = tapEffect;

/** A shadow goes along with a figure that jumps, and gets smaller below it. */
class GoesAlong extends Component {
  private home = 0;

  override start(): void {
    this.home = this.node.x;
  }
  override lateUpdate(): void {
    const { node } = this;
    const figure = node.parent?.children.find(({ made }) => made);
    const body = figure?.children[0];
    if (!figure || !body) return;
    const height = Math.max(0, body.y * figure.scaleY);
    const size = Math.min(1, Math.max(Math.abs(body.scaleX), Math.abs(body.scaleY)));
    node.x = this.home + body.x * figure.scaleX;
    node.scale = size * Math.max(0.5, 1 - height / 500);
    node.opacity = body.opacity;
  }
}

/** Lies on the ground under whoever stands on the node. */
export const shadow = (width: number, x = 0, y = 0): NodeData =>
  node('shadow', layer(-1), at(x, y), picture('ef-shadow', width), GoesAlong);
