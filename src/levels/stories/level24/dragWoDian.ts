import { distance } from '../../../stage/geometry';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import { type level24, quacks } from './level24';

/** A throw that short flies on. */
const toss = 160;

/** The dot of 我 is a stone, and goes where it is let go. A quack can be carried too. */
export class dragWoDian extends ScenePiece<level24> {
  protected readonly rules: Record<string, Gestures> = {
    WoDian: {
      drop: {
        1: () => void this.level.dragDian(true),
        2: () => void this.level.stoneToDuck('Ya1'),
        3: () => void this.level.stoneToDuck('Ya2'),
      },
      tap: () => this.isLetGo(),
    },
    // A single quack
    '*': {
      answers: {
        Gou1: 'small',
        Gou_Tiao: 'small',
        Wo: 'same',
        ...Object.fromEntries(quacks.map((name) => [name, 'same'])),
      },
      tap: () => this.level.quackAgain(this.node),
      tapTravel: 30,
    },
  };

  private isLetGo(): void {
    const { level, node } = this;
    const { x, y } = this.prePos ?? node.position;
    const way = distance(node.position, { x, y });
    const isTossed = way < toss && node.x - x > Math.abs(node.y - y);
    if (way < 30) level.sound('stone');
    else if (isTossed) void level.dragDian();
    else void level.stoneFalls();
  }
}
