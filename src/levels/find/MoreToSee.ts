// Arrows that tell where the picture goes on, now and then until somebody has moved it. They hang
// below the title of the level, where in no room anything lies.
import { Component } from '../../stage/component';
import { Pen } from '../../stage/looks';
import { type NodeData, node, opacity, type Trait, turn } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { tween } from '../../stage/tween';
import { bright } from '../../XqModuleRes/frame/paints';
import { levelFindSpriteItemBase } from './levelFindSpriteItemBase';

const seconds = 5;
const pause = 4;
/** How far a tap on an arrow goes. */
const step = 260;
/** From the upper edge of the screen, and from the sides. */
const high = 234;
/** What lies only this far beyond the window calls for no arrow. */
const worthwhile = 100;
const aside = { left: 38, right: 38, below: 100 };

class MoreToSee extends Component {
  private time = 0;
  private before = '';

  private get place(): string {
    const { x, y, scaleX } = this.picture;
    return `${x} ${y} ${scaleX}`;
  }
  private get picture() {
    return (this.node.parent ?? this.node).child('picture');
  }

  /** Who taps an arrow gets there. */
  override start(): void {
    const ways = { left: [1, 0], right: [-1, 0], below: [0, 1] };
    for (const [name, [x, y]] of Object.entries(ways)) {
      const arrow = this.node.child(name);
      arrow.touchSize = 88;
      arrow.on('touchend', () => this.go(x * step, y * step), this);
    }
  }

  private go(x: number, y: number): void {
    const { picture } = this;
    const from = picture.position;
    picture.get(levelFindSpriteItemBase)?.fixPos({ x, y });
    const to = picture.position;
    picture.position = from;
    tween(picture).to(0.4, to, 'quadOut').start();
  }

  override update(dt: number): void {
    const { node, picture } = this;
    // On its first frame the picture fits itself to the screen.
    this.before ||= this.place;
    if (this.place !== this.before) {
      node.destroy();
      return;
    }
    this.time = (this.time + dt) % (seconds + pause);
    const push = this.time < seconds ? Math.sin(this.time * Math.PI) ** 2 : 0;
    const { width = 0, height = 0 } = node.parent ?? {};
    const isWider = picture.width * picture.scaleX > width + worthwhile;
    const foot = picture.get(levelFindSpriteItemBase)?.foot ?? 0;
    const isHigher = (picture.height / 2 - foot) * picture.scaleY > height / 2 + worthwhile;
    const y = height / 2 - stage.safe.top - high;
    const show = (name: string, isTrue: boolean, place: { x: number; y: number }) => {
      const arrow = node.child(name);
      arrow.position = place;
      arrow.opacity = isTrue ? Math.min(1, push * 3) * 255 : 0;
      // Unseen, it must not take what is meant for a thing behind it.
      arrow.active = arrow.opacity > 0;
    };
    show('left', isWider, { x: aside.left - width / 2 - push * 10, y });
    show('right', isWider, { x: width / 2 - aside.right + push * 10, y });
    show('below', isHigher, { x: width / 2 - aside.below, y: y - push * 10 });
  }
}

const chevron: Trait = (made) => {
  const pen = made.add(Pen);
  for (const [strokeColour, lineWidth] of [
    ['#5b2d10', 24],
    [bright, 13],
  ] as const) {
    Object.assign(pen, { strokeColour, lineWidth });
    pen.moveTo(-10, 22);
    pen.lineTo(10, 0);
    pen.lineTo(-10, -22);
    pen.stroke();
  }
};

/** Lies beside a node "picture" in the window through which that is seen. */
export const moreToSee: NodeData = node(
  'moreToSee',
  MoreToSee,
  node('left', turn(180), opacity(0), chevron),
  node('right', opacity(0), chevron),
  node('below', turn(-90), opacity(0), chevron),
);
