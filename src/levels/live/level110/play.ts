/*
 * Plays the level by script: two runs win, by arrows and by finger, and two lose by letting time
 * pass. bestColumn picks the column for each falling tile, and a Lead turns that into taps.
 */
import type { Player } from '../../../play/player';
import { loses, type Step, sees, tap, wait, wins } from '../../../play/script';
import { bestColumn } from './herder';
import { cellSize, level110 } from './level110';
import { row, type Tile } from './Pen';

type Lead = (from: number, to: number) => Step;
const byArrows: Lead = (from, to) => tap(to < from ? 'left' : 'right', Math.abs(to - from), 0.05);
/**
 * Measured from the middle of the soil: column 0 is at -147, column 3 at 147.
 */
const byFinger: Lead = (_, to) => tap(['geziBg/soil', (to - (row - 1) / 2) * cellSize, 0]);

/** Leads each one to the column where it fits, until all are herds, or at home. */
const herd = (lead: Lead, half = 2): Step => ({
  words: half === 1 ? 'make herds' : 'lead each one to its kind',
  async run(player: Player) {
    const level = player.find('LevelNode')?.get(level110);
    let last: Tile | null = null;
    while (level && !level.hadEnd && level.pen.currentStart <= half) {
      const { falling } = level.pen;
      if (falling && falling !== last) {
        // Remembered so that a tile is led only once, however many rounds it takes to fall.
        last = falling;
        const [from, to] = [falling.cell % row, bestColumn(level.pen)];
        if (from !== to) await lead(from, to).run(player);
      }
      await player.pass(0.1);
    }
  },
});

/**
 * The first run stops leading when the second stage begins and waits 4.5 seconds, longer than the
 * 3.8 of the hint, before it goes on.
 */
export const plays = [
  wins('herds all animals', herd(byArrows, 1), wait(2), wait(2.5), herd(byArrows)),
  wins('shows each one its column with a finger', herd(byFinger)),
  loses('lets them fall where they come', wait(60)),
  loses(
    'taps the farmer and leaves the rest alone',
    tap('farmer'),
    sees('farmer'),
    tap('left'),
    wait(60),
  ),
];
