// Play scripts: what a player does to win a level, and to lose it.
import { describe, Player, type Target } from './player';

export interface Step {
  /** As a person would say it. */
  words: string;
  run(player: Player): Promise<void>;
}

export type Ending = 'won' | 'lost';

export interface Play {
  name: string;
  /** Nothing ends a play that only tries something. */
  ends: Ending | null;
  steps: Step[];
  /** The host it is played in, when that matters. */
  host?: string;
  /** The topic it is about, in a level with many. */
  topic?: number;
}

const play =
  (ends: Ending | null) =>
  (name: string, ...steps: (Step | Step[])[]): Play => ({ name, ends, steps: steps.flat() });

export const wins = play('won');
export const loses = play('lost');
/** The level is still open after it. */
export const goesOn = play(null);
/** The same in another host, by the name under which the address knows it. */
export const on = (host: string, one: Play): Play => ({ ...one, host });
export const withTopic = (topic: number, one: Play): Play => ({ ...one, topic });

export const wait = (seconds: number): Step => ({
  words: `wait ${seconds} s`,
  run: (player) => player.pass(seconds),
});

const isSeen = (player: Player, path: string): boolean => (player.find(path)?.opacity ?? 0) > 100;

/** Waits until a thing can be seen, and for as long as it takes to notice it. */
export const waitFor = (path: string, seconds = 10): Step => ({
  words: `wait for ${path}`,
  async run(player) {
    await player.until(
      () => isSeen(player, path),
      () => `there is no "${path}"`,
      seconds,
    );
    await player.pass(0.3);
  },
});

const seen =
  (wanted: boolean) =>
  (path: string, seconds = 1): Step => ({
    words: `see ${wanted ? '' : 'no '}${path}`,
    async run(player) {
      await player.pass(seconds);
      if (isSeen(player, path) !== wanted) {
        throw new Error(`"${path}" is ${wanted ? 'not ' : ''}to be seen`);
      }
    },
  });
/** What still stands on the scene when the level has had time to answer. */
export const sees = seen(true);
/** What has not come by then, or has gone. */
export const seesNo = seen(false);

export const hold = (target: Target, seconds: number): Step => ({
  words: `hold ${describe(target)} for ${seconds} s`,
  async run(player) {
    const place = await player.down(target, await player.aim(target));
    await player.up(await player.rest(place, seconds));
  },
});

export const tap = (target: Target, times = 1, pause = 0.3): Step => ({
  words: `tap ${describe(target)}${times > 1 ? ` ${times} times` : ''}`,
  async run(player) {
    for (let i = 0; i < times; i++) {
      await player.tap(target);
      await player.pass(pause);
    }
  },
});

/** Types on the keyboard that is open, then waits as long as it takes to look up. */
export const type = (words: string, pause = 0.3): Step => ({
  words: `type ${words}`,
  async run(player) {
    await player.type(words);
    await player.pass(pause);
  },
});

/** The key that closes the keyboard. */
export const enter: Step = { words: 'close the keyboard', run: (player) => player.enter() };

/** Carries one thing to another and lets it go there, a hand's pause or some seconds later. */
export const drag = (target: Target, to: Target, seconds = 0.4, stay = 0.05): Step => ({
  words: `drag ${describe(target)} to ${describe(to)}`,
  async run(player) {
    const from = await player.down(target);
    const goal = await player.goal(to);
    await player.move(seconds, [from, goal]);
    await player.pass(stay);
    await player.release(goal, from);
  },
});

export const swipe = (target: Target, dx: number, dy: number, seconds = 0.2): Step => ({
  words: `swipe over ${describe(target)} by ${dx}, ${dy}`,
  async run(player) {
    const from = await player.down(target);
    const to = { x: from.x + dx, y: from.y + dy };
    await player.move(seconds, [from, to]);
    await player.up(to);
  },
});

/** A tap whose finger slips a little up. */
export const slipOn = (target: Target): Step => swipe(target, 0, 6);

/** Passes over several places without lifting the finger. */
export const trace = (targets: Target[], secondsEach = 0.1): Step => ({
  words: `trace ${targets.map(describe).join(' – ')}`,
  async run(player) {
    let [before, place] = [await player.down(targets[0]), await player.place(targets[0])];
    for (const target of targets.slice(1)) {
      const next = await player.place(target);
      await player.move(secondsEach, [place, next]);
      [before, place] = [place, next];
    }
    await player.release(place, before);
  },
});

/** Two fingers: a ratio above 1 spreads them. */
export const pinch = (target: Target, ratio: number, seconds = 0.4): Step => ({
  words: `pinch ${describe(target)} by ${ratio}`,
  async run(player) {
    const { x, y } = await player.place(target);
    const [from, to] = ratio > 1 ? [60, 60 * ratio] : [60 / ratio, 60];
    const beside = (distance: number) => ({ x: x + distance, y });
    await player.press(beside(-from), 1);
    await player.press(beside(from), 2);
    await player.move(seconds, [beside(-from), beside(-to)], [beside(from), beside(to)]);
    await player.up(beside(-to), 1);
    await player.up(beside(to), 2);
  },
});

/** What the player sees at the end: the page that a level opens when it is over. */
export function endingOf(player: Player): Ending | null {
  if (player.find('WinPage')) return 'won';
  return player.find('LosePage') ? 'lost' : null;
}

/** Plays a script. What goes wrong is told in one line: script, step, reason. */
export async function run(
  { name, ends, steps }: Play,
  afterStep: (words: string) => Promise<void> = async () => {},
  player = new Player(),
): Promise<void> {
  let words = 'begin';
  try {
    // A player looks before touching anything.
    await player.pass(0.5);
    for (const [i, step] of steps.entries()) {
      words = `step ${i + 1}, ${step.words}`;
      await step.run(player);
      await afterStep(step.words);
    }
    words = `after step ${steps.length}`;
    if (ends) {
      await player.until(
        () => endingOf(player) !== null,
        () => 'the level is still open',
        30,
      );
    } else {
      // An end takes its time: somebody falls, cries, and only then the page comes.
      await player.pass(8);
    }
    const ending = endingOf(player);
    if (ending !== ends) throw new Error(`the level is ${ending ?? 'open'}, not ${ends ?? 'open'}`);
    await afterStep(ending ?? 'still open');
    if (!ending) return;
    // The page grows out of nothing.
    await player.pass(0.6);
    await afterStep('the page after it');
  } catch (error) {
    throw new Error(`"${name}", ${words}: ${(error as Error).message}`, { cause: error });
  }
}
