import type { Player } from '../../play/player';
import type { Step } from '../../play/script';
import type { Point } from '../../stage/geometry';
import { evenly } from './evenly';
import { wayOf } from './reading';

/** Writes on the pad, points being told from its middle. */
export const write = (words: string, way: Point[], seconds = 0.4): Step => ({
  words,
  async run(player: Player) {
    const middle = await player.goal('nineSpace');
    const points = evenly(way, Math.round(seconds * 60)).map(({ x, y }) => ({
      x: middle.x + x,
      y: middle.y + y,
    }));
    await player.press(points[0]);
    for (const [i, point] of points.slice(1).entries()) await player.move(0, [points[i], point]);
    await player.release(points[points.length - 1], points[points.length - 2]);
  },
});

/** The stroke that turns one character into another, some units beside its place. */
export const strokeOf = (topic: string, made: string, side: number, dx = 0, dy = 0): Step => {
  const { points } = wayOf(topic, made, side);
  return write(
    `write ${made}`,
    points.map(({ x, y }) => ({ x: x + dx, y: y + dy })),
  );
};
