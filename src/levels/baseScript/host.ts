import { speaks } from '../../kit/captions';
import { anybody, figure } from '../../kit/figures';
import { cheer, idle, refuse, talk } from '../../kit/motions';
import { shadow } from '../../kit/scenery';
import type { Voice } from '../../kit/sounds';
import { button, type Click } from '../../stage/button';
import { at, type NodeData, node } from '../../stage/scene';

/** Who asks, and takes the answers: a picture, or somebody of the cast. */
export interface Host {
  who: string;
  voice: Voice;
  size?: number;
}

const clips = { rest: idle(), talks: talk(), cheers: cheer(), refuses: refuse() };

/** Stands at the lower edge of the scene. */
export const hostAt = (x: number, { who, voice, size = 280 }: Host, asked: Click): NodeData =>
  node(
    'host',
    at(x, -516),
    figure(anybody(who, clips), 'rest', size),
    speaks(voice),
    shadow(size * 0.6),
    button(asked),
  );
