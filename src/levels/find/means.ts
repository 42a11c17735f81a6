// Who wears something, or chases it, is meant with it: a finger that rests on them finds the thing.
import { Component } from '../../stage/component';
import { type Trait, use } from '../../stage/scene';
import { HeldThing } from './HeldThing';
import { levelFindSpriteBase } from './levelFindSpriteBase';

class Means extends Component {
  thing = '';

  override start(): void {
    this.node.on('touchstart', (event) => {
      const things = this.node.getAbove(levelFindSpriteBase)?.node.allBelow(HeldThing) ?? [];
      const own = things.find(({ node }) => node.name === this.thing);
      if (own && Number.isFinite(own.distanceTo(event.location))) own.takeOver(event);
    });
  }
}

/** By the name of the thing's node. */
export const means = (thing: string): Trait => use(Means, { thing });
