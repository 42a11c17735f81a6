// Words to write motions with. One motion holds the moves of all kinds of figures:
//   icon                          animals, things and characters as a whole
//   letter                        characters, where animals lie on their side: they can't be read so
//   all body head face turn       people: `turn` at x 1 is a step seen from the side
//   handL handR footL footR held  their hands and feet, and what the right hand holds
//   mark mouth1 … bit1 …          small pictures above the head, from the mouth, from the middle
//   front                         what those have before them who have no hands to hold it
// Distances are for an animal 128 units wide and for people 250 units high. Everybody looks to the
// right. Times run from 0 to 1, so a motion is made longer by its seconds alone. A list may end before
// its times do: its last value stays.
import type { Clip, Moves, Value } from '../../stage/clip';

export type Parts = Record<string, Moves>;

export const once = (name: string, seconds: number, parts: Parts): Clip => ({
  name,
  seconds,
  parts,
});
export const looped = (name: string, seconds: number, parts: Parts): Clip => ({
  ...once(name, seconds, parts),
  loop: true,
});

const change = (values: Value[] | undefined, factor: number) =>
  values?.map((v): Value => (typeof v === 'number' ? v * factor : [v[0] * factor, v[1]]));

/** The same move for both sides, mirrored; written for the right one. */
function pair(part: 'hand' | 'foot', moves: Moves): Parts {
  const mirrored = { ...moves, x: change(moves.x, -1), angle: change(moves.angle, -1) };
  return { [`${part}L`]: mirrored, [`${part}R`]: moves };
}
export const hands = (moves: Moves): Parts => pair('hand', moves);
export const feet = (moves: Moves): Parts => pair('foot', moves);

/** People do the same as animals and things, with longer ways. */
export const whole = (moves: Moves): Parts => ({
  icon: moves,
  all: { ...moves, x: change(moves.x, 1.7), y: change(moves.y, 1.7), picture: undefined },
});

/** Turns about its own middle on a way to the right, rolling on the ground or jumping. */
function tumble(turns: number, way: number, tall: number, wide: number, jump: number): Moves {
  const steps = 12 * Math.abs(turns);
  const x: Value[] = [];
  const y: Value[] = [];
  const angle: Value[] = [];
  for (let i = 0; i <= steps; i++) {
    const turn = (2 * Math.PI * turns * i) / steps;
    const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
    const height = tall * Math.abs(cos) + wide * Math.abs(sin);
    x.push([(way * i) / steps + tall * sin, 'even']);
    y.push([height + jump * Math.sin((Math.PI * i) / steps) - tall * cos, 'even']);
    angle.push([(360 * turns * i) / steps, 'even']);
  }
  return { x, y, angle };
}
export const tumbling = (turns: number, way: number, jump = 0): Parts => ({
  icon: tumble(turns, way, 62, 58, jump),
  all: tumble(turns, way * 1.6, 120, 60, jump * 1.6),
});

/** The moods of a face from their times on; an empty one is the figure's own. */
export const face = (moods: string | string[], times?: number[], look = 0): Parts => ({
  face: { times, picture: [moods].flat(), x: [look] },
});

/** Seen from the side from begin to end, or only in between. */
export const aside: Parts = { turn: { x: [1] } };
export const turning: Parts = { turn: { times: [0, 0.12, 0.88, 1], x: [0, 1, 1, 0] } };

/** Small pictures that fly off in a fan, one after the other. */
export function spray(
  from: 'mouth' | 'bit',
  picture: string,
  ways: [x: number, y: number][],
  { start = 0, end = 1, fall = 0, size = 0.6 } = {},
): Parts {
  const span = end - start;
  return Object.fromEntries(
    ways.map(([x, y], i) => {
      const begin = start + (span * 0.4 * i) / ways.length;
      const over = begin + span * 0.58;
      const moves: Moves = {
        times: [begin, (begin + over) / 2, over],
        x: [0, [x * 0.6, 'slower'], [x, 'even']],
        y: [0, [y, 'slower'], [y - fall, 'faster']],
        scaleX: [size * 0.4, size, size * 0.8],
        scaleY: [size * 0.4, size, size * 0.8],
        picture: [picture, picture, 'none'],
      };
      if (begin > 0) {
        moves.times = [0, ...(moves.times ?? [])];
        moves.picture = ['none', ...(moves.picture ?? [])];
        for (const channel of ['x', 'y', 'scaleX', 'scaleY'] as const) {
          const values = moves[channel] as Value[];
          moves[channel] = [values[0], ...values];
        }
      }
      return [`${from}${i + 1}`, moves];
    }),
  );
}
