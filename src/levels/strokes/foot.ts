// What stands at the lower edge of the scene: who reads, and two buttons.
import { speaks } from '../../kit/captions';
import { anybody, figure } from '../../kit/figures';
import { cheer, eat, idle, refuse } from '../../kit/motions';
import { shadow } from '../../kit/scenery';
import { button, type Click } from '../../stage/button';
import { at, layer, type NodeData, node } from '../../stage/scene';
import { paints } from '../../XqModuleRes/frame/paints';
import { pill } from '../../XqModuleRes/frame/words';
import type { StrokeData } from './types';

export const reader = (
  { who, voice, size, x, eats }: StrokeData['reader'],
  asked: Click,
): NodeData => {
  const clips = { rest: idle(), cheer: eats ? eat(1.2, eats) : cheer(), no: refuse() };
  return node(
    'reader',
    layer(2),
    at(x, -522),
    figure(anybody(who, clips), 'rest', size),
    speaks(voice),
    shadow(size * 0.8),
    button(asked),
  );
};

/** Takes back what was chosen. */
export const restarts = (words: string, act: Click): NodeData =>
  pill('reStartBtn', words, 170, 84, paints.cream, layer(2), at(44, -470), button(act));

/** Says that it is done. */
export const submits = (words: string, act: Click): NodeData =>
  pill('submitBtn', words, 210, 92, paints.gold, layer(2), at(246, -470), button(act));
