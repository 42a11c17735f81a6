// The candle that finds hidden characters, and the two that strike.
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import { cyWord } from './demons';
import type { level13 } from './level13';

export class dragCY extends ScenePiece<level13> {
  protected readonly rules: Record<string, Gestures> = {
    Zhu: {
      grab: () => this.level.sound('zhuhuo'),
      // Over a hidden character nobody says that the light is no use.
      drop: { 1: () => this.goHome() },
      contact: {
        1: ({ node }) => node.get(cyWord)?.setStartUp(true),
        4: ({ node }) => void this.level.touchXiaoYao(this.node, node),
      },
      leave: { 1: ({ node }) => node.get(cyWord)?.setStartUp(false) },
      answers: { Yao: 'noFear' },
    },
    mie: { stays: true, drop: { 3: () => void this.strike(145) } },
    mo: { stays: true, drop: { 3: () => void this.strike(-75) } },
  };

  private async strike(y: number): Promise<void> {
    this.canMove = false;
    await this.level.move(this.node, 0.3, { x: 0, y });
    // The candle may have gone out meanwhile, and all is lost.
    if (this.level.canMove) await this.level.hitYao(this.node);
  }
}
