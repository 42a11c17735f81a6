// Who wants something of the player.
import { speaks } from '../../kit/captions';
import { anybody, figure } from '../../kit/figures';
import { cheer, idle, refuse, talk } from '../../kit/motions';
import { shadow } from '../../kit/scenery';
import type { Voice } from '../../kit/sounds';
import { button, type Click, click } from '../../stage/button';
import { Component } from '../../stage/component';
import { at, type NodeData, node, use } from '../../stage/scene';
import { type Reaction, StoryLevel } from './StoryLevel';

/** Says again what is wanted when asked. */
export class Host extends Component {
  asks: Reaction = { sound: 'opens', clip: 'talks', idle: 'rest' };

  poke(): void {
    const level = this.node.getAbove(StoryLevel);
    if (level?.canMove) void level.react(this.node.name, this.asks);
  }
}

/** A picture, or somebody of the cast. */
export interface HostData {
  who: string;
  voice: Voice;
  size?: number;
}

const clips = { rest: idle(), talks: talk(), cheers: cheer(), refuses: refuse() };

/** How the host takes an answer. */
export const takes = (isRight: boolean): Reaction => ({
  clip: isRight ? 'cheers' : 'refuses',
  idle: 'rest',
});

/** Stands at the lower edge of the scene. Some have an answer of their own when asked. */
export const hostAt = (
  x: number,
  { who, voice, size = 280 }: HostData,
  asked: Click = click(Host, 'poke'),
): NodeData =>
  node(
    'host',
    at(x, -516),
    figure(anybody(who, clips), 'rest', size),
    speaks(voice),
    shadow(size * 0.6),
    use(Host),
    button(asked),
  );
