// What answers a tap in a picture that can be panned: a finger that travels goes through to it.
import { managers } from '../../engines/gameEngine';
import { wiggle } from '../../kit/wiggle';
import { Component } from '../../stage/component';
import { distance } from '../../stage/geometry';
import type { ComponentType, Node } from '../../stage/node';
import { type Trait, use } from '../../stage/scene';
import { isJoined } from './joined';
import { levelFindSpriteBase } from './levelFindSpriteBase';

class Tap extends Component {
  run: (node: Node) => void = () => {};

  override start(): void {
    this.node.on('touchend', ({ id, location, startLocation, touches }) => {
      if (isJoined(touches, id) || distance(location, startLocation) >= 20) return;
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
): Trait =>
  use(Tap, {
    run: (node) => {
      const script = node.getAbove(type);
      if (script) run(script, node);
    },
  });

/** It belongs to the room and is no answer. */
export const wobbles: Trait = onTap(levelFindSpriteBase, (level, node) => {
  wiggle(node);
  level.tapProp();
});
