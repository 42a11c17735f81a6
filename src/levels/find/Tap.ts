// What answers a tap in a picture that can be panned: a finger that travels goes through to it.
import { managers } from '../../engines/gameEngine';
import { wiggle } from '../../kit/wiggle';
import { Component } from '../../stage/component';
import type { ComponentType, Node } from '../../stage/node';
import { type Trait, use } from '../../stage/scene';
import { levelFindSpriteBase } from './levelFindSpriteBase';
import { rests } from './rests';

class Tap extends Component {
  run: (node: Node) => void = () => {};
  /** When the finger comes down, and not when it is lifted. */
  isAtOnce = false;

  override start(): void {
    this.node.on(this.isAtOnce ? 'touchstart' : 'touchend', ({ id }) => {
      if (!this.isAtOnce && !rests(id)) return;
      // The last words are not disturbed.
      if (this.node.getAbove(levelFindSpriteBase)?.isPlaySound) return;
      void managers().soundMgr.playSound('mainSound/click');
      this.run(this.node);
    });
  }
}

/** Runs a step of the script on the node or above it. */
export const onTap = <S extends Component>(
  type: ComponentType<S>,
  run: (script: S, node: Node) => void,
  isAtOnce = false,
): Trait =>
  use(Tap, {
    isAtOnce,
    run: (node) => {
      const script = node.getAbove(type);
      if (script) run(script, node);
    },
  });

/** It takes the finger, so that nothing behind it does. */
export const takesFingers: Trait = (made) => {
  for (const kind of ['touchstart', 'wheel'] as const) made.on(kind, () => {});
};

/** It belongs to the room and is no answer. */
export const wobbles: Trait = onTap(levelFindSpriteBase, (level, node) => {
  wiggle(node);
  level.tapProp();
});
