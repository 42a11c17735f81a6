import type { Player } from '../../play/player';
import type { Step } from '../../play/script';
import type { Point } from '../../stage/geometry';
import { evenly } from './evenly';
import { em } from './square';
import ways from './ways.json';

/** How a hand makes one character of another, on a pad of a width around its middle. */
function wayOf(topic: string, made: string, width: number): Point[] {
  const unit = (em * width) / 1024;
  return (ways as Record<string, string>)[topic + made].split(' ').map((point) => {
    const [x, y] = point.split(',').map(Number);
    return { x: x * unit, y: y * unit };
  });
}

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

/** The stroke that turns one character into another. */
export const strokeOf = (topic: string, made: string, side: number): Step =>
  write(`write ${made}`, wayOf(topic, made, side));
