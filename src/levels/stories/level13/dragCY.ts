// The candle that finds hidden characters, and the two that strike.
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import { cyWord } from './demons';
import type { level13 } from './level13';

export class dragCY extends ScenePiece<level13> {
  private isHeld = false;
  /** What the player holds the light against; on its way home it looks for nothing. */
  private sought: Node | null = null;

  protected readonly rules: Record<string, Gestures> = {
    Zhu: {
      grab: () => {
        this.isHeld = true;
        this.level.sound('zhuhuo');
      },
      contact: {
        1: ({ node }) => this.light(node),
        // A candle that nobody holds is safe, however long the tips are thought over.
        4: ({ node }) => void (this.isHeld && this.meets(node)),
      },
      leave: { 1: ({ node }) => this.leave(node) },
      answers: { Yao: 'noFear' },
    },
    mie: this.spell(145),
    mo: this.spell(-75),
  };

  private spell(y: number): Gestures {
    return {
      stays: true,
      drop: { 3: () => void this.strike(y) },
      answers: { mie: 'daring', mo: 'daring' },
      tap: () => this.level.sound('daring'),
      tapTravel: 30,
    };
  }

  override moveComponentEnd(event: TouchEvent): void {
    this.isHeld = false;
    super.moveComponentEnd(event);
  }

  /** The first breath only makes it flicker. */
  private async meets(demon: Node): Promise<void> {
    const { level } = this;
    if (!level.warnsFirst('gust')) return level.touchXiaoYao(this.node, demon);
    level.sound('cj');
    this.canMove = this.isHeld = false;
    this.goHome();
    await level.wait(0.8);
    this.canMove = true;
  }

  private light(word: Node): void {
    const hidden = word.get(cyWord);
    hidden?.setStartUp(true);
    if (!this.isHeld || hidden?.isShown) return;
    this.sought = word;
    this.level.beg();
  }

  /** Who takes the light away too early hears what was missing, but not who only passes by. */
  private leave(word: Node): void {
    const hidden = word.get(cyWord);
    hidden?.setStartUp(false);
    if (hidden?.isShown || word !== this.sought) return;
    this.sought = null;
    if (word.opacity > (this.isHeld ? 60 : 5)) this.level.sound('short');
  }

  private async strike(y: number): Promise<void> {
    this.canMove = false;
    await this.level.move(this.node, 0.3, { x: 0, y });
    await this.level.hitYao(this.node);
  }
}
