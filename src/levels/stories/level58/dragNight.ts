/*
 * Decides what a touch in the dark does by a table of gestures per name, and leaves each outcome
 * to a call on the level, which holds the state.
 */
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level58 } from './level58';

/** What can be found in the dark: a ghost, the teddy bear, the boy and the door. */
export class dragNight extends ScenePiece<level58> {
  /**
   * A getter, so the table is built on each read and not while the piece is being constructed.
   */
  protected get rules(): Record<string, Gestures> {
    const { level } = this;
    // Shared by both directions, which then differ only in `to`.
    const shut = { over: 60, straight: true, run: () => level.shutInTheDark() };
    return {
      men_9: {
        fixed: true,
        swipe: [
          { ...shut, to: 'left' },
          { ...shut, to: 'right' },
        ],
        tap: () => level.clickGhost(),
      },
      eyes: { fixed: true, tap: () => level.sound('who') },
      bear: {
        drop: { 0: () => level.givesBear() },
        tap: () => level.sound('who'),
        tapTravel: 30,
      },
      '*': {
        drop: { 1: () => void level.goesToSleep(), 2: () => level.clickKai() },
        answers: { 'dark/eyes': 'who' },
        tap: () => level.clickGhost(),
        tapTravel: 30,
      },
    };
  }
}
