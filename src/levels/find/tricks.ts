// Small things that do something of their own when they are tapped, once: a cupboard, a game of chess,
// a dog on a leash, a balloon. In a table: ['chess', 112, -590, 130, { trick: 'chess' }].
import { managers } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import { distance } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { at, hidden, node, ref, size, use } from '../../stage/scene';
import type { TouchEvent } from '../../stage/touch';
import { tween } from '../../stage/tween';
import { picture, plate, text } from '../../stage/words';
import { paints } from '../../XqModuleRes/frame/paints';
import type { Words } from './room';

/** A finger that travels pans the picture. */
const isTap = ({ location, startLocation }: TouchEvent) => distance(location, startLocation) < 20;

/**
 * Handles the touch for every trick and leaves the effect to `act`, which runs at most once in the
 * life of the component. Subclasses get their nodes through `use` in `tricks` below, whose keys
 * must match the field names.
 */
abstract class Trick extends Component {
  protected isDone = false;
  /**
   * Whether the thing swells under the finger. It is read at each touch, so a subclass can simply
   * override the field.
   */
  protected readonly grows: boolean = true;

  override onLoad(): void {
    const press = (size: number) => {
      if (this.grows && !this.isDone) this.node.scale = size;
    };
    this.node.on('touchstart', () => press(1.2));
    for (const kind of ['touchcancel', 'touchgone'] as const) this.node.on(kind, () => press(1));
    this.node.on('touchend', (event) => {
      // This has to come before `isDone` is set: `press` does nothing once the trick is done, and
      // the thing would stay at 1.2.
      press(1);
      if (this.isDone || !isTap(event)) return;
      // Set before `act`, so a second tap during the animation cannot start it again, even where
      // `act` returns early because a node is absent.
      this.isDone = true;
      managers().soundMgr.playVibrate();
      void managers().soundMgr.playSound('mainSound/click');
      this.act();
    });
  }
  protected abstract act(): void;
}

/** Looks otherwise from then on. */
export class levelFindSpriteClickObj extends Trick {
  protected override readonly grows = false;
  normalSp: Node | null = null;
  clickSp: Node | null = null;
  clickShowNode: Node[] = [];

  protected override act(): void {
    if (this.normalSp) this.normalSp.active = false;
    for (const one of [this.clickSp, ...this.clickShowNode]) if (one) one.active = true;
  }
}

/** Shows some nodes and moves others. */
export class chessClick extends Trick {
  showNodes: Node[] = [];
  moveNodes: Node[] = [];
  moveDistanceX: number[] = [];
  moveDistanceY: number[] = [];
  moveTime: number[] = [];

  protected override act(): void {
    for (const one of this.showNodes) one.active = true;
    for (const [i, one] of this.moveNodes.entries()) {
      // Entry i of the three number lists belongs to node i, so they must be as long as
      // `moveNodes`. `by` adds to where the node stands: the cannon goes from x -44 to 6, the
      // general from (34, 32) to (58, 58).
      const way = { x: this.moveDistanceX[i], y: this.moveDistanceY[i] };
      tween(one).by(this.moveTime[i], way, 'quadOut').start();
    }
  }
}

/** The dog swings on its leash until that snaps, runs off and comes back without it. */
export class dogClick extends Trick {
  peopleNormal: Node | null = null;
  peopleAmazed: Node | null = null;
  swingNode: Node | null = null;
  gouShengNode: Node | null = null;

  protected override act(): void {
    const { swingNode: dog, peopleNormal, peopleAmazed, gouShengNode: leash } = this;
    if (!dog || !peopleNormal || !peopleAmazed || !leash) return;
    const swing = tween(dog);
    // Five swings of 0.4 seconds and 0.2 to straighten make 2.2 seconds. The walk below is a
    // separate tween of 2 seconds on the same node; they run side by side because one turns
    // `angle` and the other moves `x`.
    for (let i = 0; i < 5; i++) swing.to(0.2, { angle: -15 }).to(0.2, { angle: 15 });
    swing.to(0.2, { angle: 0 }).start();
    const snap = () => {
      // Both dogs are children of the swinging node, so the one without a leash appears in the
      // same place and at the same tilt.
      for (const one of [dog.child('swinger'), peopleNormal]) one.active = false;
      for (const one of [dog.child('swinger1'), peopleAmazed, leash]) one.active = true;
    };
    // `to` takes positions, not distances: the dog starts at x 72, is at -300 when the leash snaps
    // after 1.4 seconds, and ends at 150.
    tween(dog).to(1.4, { x: -300 }).call(snap).to(0.6, { x: 150 }).start();
  }
}

/** Drifts off to the right. */
export class sun extends Trick {
  aniNode: Node | null = null;

  protected override act(): void {
    if (this.aniNode) tween(this.aniNode).by(2, { x: 500 }, 'quadInOut').start();
  }
}

/**
 * The path leads from the top of the scene, so `name` must be the thing's own node name there:
 * `chess` and `check` give `mask/picture/bg/chess/check`.
 */
const part = (name: string, inner: string) => ref(`mask/picture/bg/${name}/${inner}`);

/** By the name under which the thing stands in the picture. */
export const tricks = {
  // The open door and the mouse start hidden and are switched on together as the shut door goes.
  cupboard: (name: string): Words => [
    size(118, 134),
    node('shut', picture('cupboard-shut', 118)),
    node('open', hidden, picture('cupboard-open', 118)),
    node('guest', hidden, at(0, -34), picture('mouse-face', 54)),
    use(levelFindSpriteClickObj, {
      normalSp: part(name, 'shut'),
      clickSp: part(name, 'open'),
      clickShowNode: [part(name, 'guest')],
    }),
  ],
  // The cannon comes first in `moveNodes`, so 50, 0 and 0.3 are its numbers and 24, 26 and 0.5 the
  // general's.
  chess: (name: string): Words => [
    size(150, 100),
    node('table', picture('chess-table', 150)),
    node('general', at(34, 32), picture('chess-general', 38)),
    node('cannon', at(-44, 32), picture('chess-cannon', 38)),
    node(
      'check',
      hidden,
      at(0, 98),
      plate(160, 66, paints.cream, { radius: 30, depth: 5 }),
      node('words', text('将军！', 40)),
    ),
    use(chessClick, {
      showNodes: [part(name, 'check')],
      moveNodes: [part(name, 'cannon'), part(name, 'general')],
      moveDistanceX: [50, 24],
      moveDistanceY: [0, 26],
      moveTime: [0.3, 0.5],
    }),
  ],
  dog: (name: string): Words => [
    size(110, 170),
    node('calm', picture('standing:woman/smile', 96)),
    node('amazed', hidden, picture('standing:woman/wow', 96)),
    node('leash', hidden, at(34, -34), picture('snapped-leash', 60)),
    node(
      'dog',
      at(72, -44),
      node('swinger', picture('guide-dog', 84)),
      node('swinger1', hidden, picture('dog', 84)),
    ),
    use(dogClick, {
      peopleNormal: part(name, 'calm'),
      peopleAmazed: part(name, 'amazed'),
      swingNode: part(name, 'dog'),
      gouShengNode: part(name, 'leash'),
    }),
  ],
  sun: (name: string): Words => [
    size(100, 130),
    node('balloon', picture('sun-balloon', 90)),
    use(sun, { aniNode: part(name, 'balloon') }),
  ],
};
