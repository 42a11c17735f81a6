// Arrows that tell where the picture goes on, and lead there. They hang below the title of the
// level, where in no room anything lies.
import { Component } from '../../stage/component';
import type { Point } from '../../stage/geometry';
import { Pen } from '../../stage/looks';
import { hidden, type NodeData, node, type Trait, turn } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { tween, tweens } from '../../stage/tween';
import { bright } from '../../XqModuleRes/frame/paints';
import { levelFindSpriteBase } from './levelFindSpriteBase';
import { levelFindSpriteItemBase } from './levelFindSpriteItemBase';

const seconds = 5;
const pause = 4;
/** How far a tap on an arrow goes. */
const step = 260;
/** From the upper edge of the screen, and from the sides. */
const high = { aside: 204, below: 234 };
/** What lies only this far beyond the window calls for no arrow. */
const worthwhile = { aside: 50, below: 100 };
const aside = { left: 38, right: 38, below: 100 };

class MoreToSee extends Component {
  private time = 0;
  private before = '';
  private wasMoved = false;
  /** Where the last tap leads, while the picture is on its way. */
  private goal: Point | null = null;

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
    this.picture.on('touchmove', () => this.giveWay(), this);
  }

  /** A finger on the picture is stronger. */
  private giveWay(): void {
    if (this.goal) tweens.giveWay(this.picture);
    this.goal = null;
  }

  private go(x: number, y: number): void {
    const { picture } = this;
    const from = picture.position;
    if (this.goal) picture.position = this.goal;
    picture.get(levelFindSpriteItemBase)?.fixPos({ x, y });
    const to = picture.position;
    picture.position = from;
    this.giveWay();
    this.goal = to;
    tween(picture)
      .to(0.4, to, 'quadOut')
      .call(() => {
        this.goal = null;
      })
      .start();
  }

  override update(dt: number): void {
    const { node, picture } = this;
    const zoom = picture.get(levelFindSpriteItemBase);
    if (!zoom) return;
    const { bounds, foot } = zoom;
    const isOver = node.getAbove(levelFindSpriteBase)?.isPlaySound ?? false;
    this.time = (this.time + dt) % (seconds + pause);
    const push = this.time < seconds ? Math.sin(this.time * Math.PI) ** 2 : 0;
    const { width = 0, height = 0 } = node.parent ?? {};
    const top = height / 2 - stage.safe.top;
    const y = top - high.aside;
    const show = (name: string, beyond: number, place: Point) => {
      const arrow = node.child(name);
      arrow.position = place;
      // Unseen, it must not take what is meant for a thing behind it.
      arrow.active = beyond > worthwhile[name === 'below' ? 'below' : 'aside'] && !isOver;
      arrow.opacity = 200 + push * 55;
    };
    show('left', bounds.right - picture.x, { x: aside.left - width / 2 - push * 10, y });
    show('right', picture.x - bounds.left, { x: width / 2 - aside.right + push * 10, y });
    // This one may lie over things: it comes and goes until somebody has moved the picture, which fits
    // itself to the screen on its first frame.
    this.before ||= this.place;
    this.wasMoved ||= this.place !== this.before;
    const isNew = !this.wasMoved && push > 0.1;
    show('below', isNew ? (picture.height / 2 - foot) * picture.scaleY - height / 2 : 0, {
      x: width / 2 - aside.below,
      y: top - high.below - push * 10,
    });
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
  node('left', turn(180), hidden, chevron),
  node('right', hidden, chevron),
  node('below', turn(-90), hidden, chevron),
);
