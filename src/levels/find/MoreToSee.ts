// Arrows at the edges behind which the picture goes on, now and then until somebody has moved it.
import { Component } from '../../stage/component';
import { Pen } from '../../stage/looks';
import { at, type NodeData, node, opacity, type Trait, turn } from '../../stage/scene';

const pause = 6;
const seconds = 3;

class MoreToSee extends Component {
  private time = seconds + pause / 2;
  private before = '';

  private get place(): string {
    const { x, y, scaleX } = this.picture;
    return `${x} ${y} ${scaleX}`;
  }
  private get picture() {
    return (this.node.parent ?? this.node).child('picture');
  }

  override start(): void {
    this.before = this.place;
  }

  override update(dt: number): void {
    const { node, picture } = this;
    if (this.place !== this.before) {
      node.destroy();
      return;
    }
    this.time = (this.time + dt) % (seconds + pause);
    const push = this.time < seconds ? Math.sin(this.time * Math.PI) ** 2 : 0;
    const { width = 0, height = 0 } = node.parent ?? {};
    const more = {
      x: picture.width * picture.scaleX - width,
      y: picture.height * picture.scaleY - height,
    };
    for (const arrow of node.children) {
      const [x, y] = [Math.sign(arrow.x), Math.sign(arrow.y)];
      arrow.position = {
        x: x * (width / 2 - 44 + push * 16),
        y: y * (height / 2 - 44 + push * 16),
      };
      arrow.opacity = (x ? more.x : more.y) > 0 ? Math.min(1, push * 3) * 255 : 0;
    }
  }
}

const chevron: Trait = (made) => {
  const pen = made.add(Pen);
  for (const [strokeColour, lineWidth] of [
    ['#5b2d10', 24],
    ['#fffaf0', 13],
  ] as const) {
    Object.assign(pen, { strokeColour, lineWidth });
    pen.moveTo(-12, 26);
    pen.lineTo(12, 0);
    pen.lineTo(-12, -26);
    pen.stroke();
  }
};

/** Lies beside a node "picture" in the window through which that is seen. */
export const moreToSee: NodeData = node(
  'moreToSee',
  MoreToSee,
  node('left', at(-1, 0), turn(180), opacity(0), chevron),
  node('right', at(1, 0), opacity(0), chevron),
  node('below', at(0, -1), turn(-90), opacity(0), chevron),
);
