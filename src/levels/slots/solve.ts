// Play steps for levels with slots.
import { type Step, tap } from '../../play/script';
import { namesOf } from './board';
import { TileLevel } from './TileLevel';

/** Waits until the level takes tiles again. */
export const ready: Step = {
  words: 'wait for the next question',
  async run(player) {
    // A full row is judged when its last tile has landed.
    await player.pass(0.35);
    await player.until(
      () => {
        const level = player.find('LevelNode')?.getBelow(TileLevel);
        return !level || level.canMove || level.hadEnd;
      },
      () => 'the row is still judged',
      20,
    );
  },
};

/** The tiles of an answer, by the names of those that are still there. */
export function solver(tiles: string[]): (answer: string[]) => Step[] {
  const names = namesOf(tiles);
  const gone = new Set<number>();
  return (answer) => {
    const taken = answer.map((face) => {
      const i = tiles.findIndex((other, at) => other === face && !gone.has(at));
      gone.add(i);
      return names[i];
    });
    return [ready, ...taken.map((name) => tap(name, 1, 0.1))];
  };
}
