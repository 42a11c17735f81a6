// Characters on tiles, with arms and legs: they live in the town and greet the player.
import { Component } from '../../stage/component';
import type { Node } from '../../stage/node';
import { anchor, at, type NodeData, node, scale, turn, use } from '../../stage/scene';
import { stage } from '../../stage/stage';
import { tween } from '../../stage/tween';
import { area, plate, text } from '../../stage/words';
import { bright, paints } from '../../XqModuleRes/frame/paints';

/**
 * Each mood is also the name of a method of Friend, which start calls by it; a new mood needs a
 * method of that name.
 */
type Mood = 'wave' | 'hop' | 'sway';

/** Keeps a friend moving. */
class Friend extends Component {
  mood: Mood = 'sway';

  override start(): void {
    const { node: friend } = this;
    // Both eyes are children of this one node and so blink together. The pause is drawn once for
    // each friend, which keeps a group from blinking in time.
    const eyes = friend.child('body/eyes');
    const pause = 2 + stage.random() * 2;
    tween(eyes).wait(pause).to(0.07, { scaleY: 0.1 }).to(0.09, { scaleY: 1 }).repeat().start();
    this[this.mood](friend);
  }

  /**
   * The arm goes to and fro between 150 and 110, raised from its resting angle only once, while
   * the body sways as well.
   */
  wave(friend: Node): void {
    tween(friend.child('body/right'))
      .to(0.25, { angle: 150 }, 'sineInOut')
      .to(0.25, { angle: 110 }, 'sineInOut')
      .repeat()
      .start();
    this.sway(friend);
  }
  /**
   * The y at the start is the ground to which each jump returns.
   */
  hop(friend: Node): void {
    const { y } = friend;
    for (const [arm, up] of [
      ['left', -140],
      ['right', 140],
    ] as const) {
      const node = friend.child(`body/${arm}`);
      const down = node.angle;
      // One round of the arms lasts 0.9 + 0.2 + 0.25 + 0.2 = 1.55 s, as long as one of the jump
      // below: 0.9 + 0.28 + 0.24 + 0.06 + 0.07. A change to one of them must be made up in the
      // other, or arms and jump drift apart.
      tween(node)
        .wait(0.9)
        .to(0.2, { angle: up })
        .wait(0.25)
        .to(0.2, { angle: down })
        .repeat()
        .start();
    }
    // The squash on landing is a share of the friend's own scale, so it fits friends of any size.
    tween(friend)
      .wait(0.9)
      .to(0.28, { y: y + 44 }, 'quadOut')
      .to(0.24, { y }, 'quadIn')
      .to(0.06, { scaleY: friend.scaleY * 0.92 })
      .to(0.07, { scaleY: friend.scaleY })
      .repeat()
      .start();
  }
  /**
   * Only the body turns; the feet are its siblings and stay on the ground.
   */
  sway(friend: Node): void {
    tween(friend.child('body'))
      .to(0.9, { angle: 3 }, 'sineInOut')
      .to(0.9, { angle: -3 }, 'sineInOut')
      .repeat()
      .start();
  }
}

const wood = '#7a4a2a';
/**
 * Hangs down from its shoulder: the anchor at the upper end makes the node's origin the joint, so
 * that turning the node swings the arm with the hand at its end.
 */
const limb = (name: string, x: number, y: number, length: number, angle: number): NodeData =>
  node(
    name,
    at(x, y),
    turn(angle),
    node('limb', anchor(0.5, 1), area(11, length, wood, 5)),
    node('hand', at(0, -length), area(24, 24, bright, 12)),
  );
const foot = (x: number): NodeData =>
  node(
    'foot',
    at(x, -16),
    node('leg', at(0, 18), area(11, 34, wood, 5)),
    node('shoe', at(0, -6), area(44, 22, '#d93c2f', 10)),
  );
/**
 * The pupil is shifted the same way in both eyes, so they look in one direction.
 */
const eye = (x: number): NodeData =>
  node(
    'eye',
    at(x, 0),
    node('white', area(34, 36, '#ffffff', 17)),
    node('pupil', at(2, -2), area(15, 17, '#2b1a0e', 8)),
  );

/** Stands with its feet at its place. */
export const friend = (
  name: string,
  character: string,
  mood: Mood,
  x: number,
  y: number,
  size = 1,
): NodeData =>
  node(
    name,
    at(x, y),
    scale(size),
    foot(-28),
    foot(28),
    node(
      'body',
      at(0, 10),
      limb('left', -58, 52, 46, -28),
      limb('right', 58, 52, 46, 28),
      node(
        'tile',
        at(0, 64),
        plate(124, 124, paints.cream, { radius: 26, depth: 10, shadow: false }),
      ),
      node('sign', at(0, 56), text(character, 84, { ink: '#5b2d10' })),
      node('eyes', at(0, 126), eye(-19), eye(19)),
    ),
    use(Friend, { mood }),
  );
