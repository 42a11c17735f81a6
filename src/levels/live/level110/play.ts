import type { Player } from '../../../play/player';
import { loses, type Step, sees, tap, wait, wins } from '../../../play/script';
import { bestColumn } from './herder';
import { level110 } from './level110';
import { row, type Tile } from './Pen';

/** Leads each one to the column where it fits, until all are home. */
const herd: Step = {
  words: 'lead each one to its kind',
  async run(player: Player) {
    const level = player.find('LevelNode')?.get(level110);
    let last: Tile | null = null;
    while (level && !level.hadEnd) {
      const { falling } = level.pen;
      if (falling && falling !== last) {
        last = falling;
        const way = bestColumn(level.pen) - (falling.cell % row);
        if (way !== 0) await tap(way < 0 ? 'left' : 'right', Math.abs(way), 0.05).run(player);
      }
      await player.pass(0.1);
    }
  },
};

export const plays = [
  wins('herds all animals', herd),
  loses('lets them fall where they come', wait(60)),
  loses(
    'taps the farmer and leaves the rest alone',
    tap('farmer'),
    sees('farmer'),
    tap('left'),
    wait(60),
  ),
];
