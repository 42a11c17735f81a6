// Characters with eyes that stay whole: each clip moves all of their pictures together.
import type { Clip, Moves } from '../stage/clip';
import { ensemble } from './ensemble';
import type { SizedFigure } from './puppet';

type Part = string | { picture: string; at?: [x: number, y: number]; width?: number };
/** How it moves, with which eyes, and for how long (0.8 s, once). */
type Motion = [moves: Moves, mood: string, seconds?: number, loop?: boolean];

/** The parts whose names begin with "eyes" show the mood. */
export function faced(
  parts: Record<string, Part>,
  clips: Record<string, Motion>,
  width?: number,
): SizedFigure {
  const clip = ([moves, mood, seconds = 0.8, loop = false]: Motion): Clip => ({
    seconds,
    loop,
    parts: Object.fromEntries(
      Object.keys(parts).map((name) => [
        name,
        name.startsWith('eyes') ? { ...moves, picture: [`eyes:${mood}`] } : moves,
      ]),
    ),
  });
  const made = Object.entries(clips).map(([name, motion]) => [name, clip(motion)]);
  return ensemble(parts, Object.fromEntries(made), width);
}
