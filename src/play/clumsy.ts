// The play scripts once more, by people as they are: each has one weakness.

import { LevelBase } from '../Game/Base/LevelBase';
import { PageBase } from '../Game/Base/PageBase';
import { audio } from '../stage/audio';
import { distance, type Point } from '../stage/geometry';
import { Player, type Target } from './player';
import { endingOf, type Play, run, type Step } from './script';

/** Lets go beside the middle, once to each side, but still on the picture that invites. */
class BesideTheMiddle extends Player {
  constructor(private turn: number) {
    super();
  }
  override async goal(target: Target): Promise<Point> {
    const middle = await this.place(target);
    const [dx, dy] = [
      [40, 0],
      [0, 40],
      [-40, 0],
      [0, -40],
    ][this.turn++ % 4];
    const share = this.room(target) / 40;
    return { x: middle.x + dx * share, y: middle.y + dy * share };
  }

  /** How far beside the middle a finger is still on what it means. */
  private room(target: Target): number {
    // A part of a picture, or the gap between two.
    if (Array.isArray(target)) return 24;
    const node = typeof target === 'string' ? this.find(target) : null;
    if (!node) return 40;
    const { width, height } = node.width ? node.ownBox : node.worldBox;
    return Math.min(40, width / 2 - 2, height / 2 - 2);
  }
}

/** Slides on by as much as the last part of the way, a thumb at the most, and comes back. */
class OneTooFar extends Player {
  override async release(place: Point, before: Point): Promise<void> {
    const length = distance(before, place) || 1;
    const share = Math.min(1, 88 / length);
    const far = {
      x: place.x + (place.x - before.x) * share,
      y: place.y + (place.y - before.y) * share,
    };
    await this.move(0.08, [place, far]);
    await this.move(0.08, [far, place]);
    await this.up(place);
  }
}

class TapsTwice extends Player {
  override async tap(target: Target): Promise<void> {
    const place = await this.down(target);
    await this.up(place);
    await this.pass(0.08);
    await this.press(place);
    await this.up(place);
  }
}

/** Waits for nothing that does not come at once. */
class Impatient extends Player {
  override until(test: () => boolean, what: () => string, seconds = 10): Promise<void> {
    return super.until(test, what, Math.min(seconds, 0.5));
  }
}

const isOver = (player: Player): boolean =>
  player.find('LevelNode')?.getBelow(LevelBase)?.hadEnd ?? true;

const acts = ({ words }: Step) => !/^(wait|see)/.test(words);

/** What a player tries all the same; it need not be possible. */
const tries = (step: Step): Step => ({
  words: `try to ${step.words}`,
  run: () => step.run(new Impatient()).catch(() => {}),
});

/** Whatever becomes of it, it must not be won. */
async function winsNot(play: Play, player = new Player()): Promise<void> {
  try {
    await run({ ...play, ends: null }, undefined, player);
  } catch (error) {
    if (endingOf(player) === 'won') throw error;
  }
}

/** A hundred seconds in which nothing happens behind the page. */
const readTips: Step = {
  words: 'read the tips',
  async run(player) {
    if (isOver(player)) throw new Error('the level is over too early');
    PageBase.isPlaySound = false;
    await player.tap('TIpsBtn');
    await player.until(
      () => player.find('TipsShowPage') !== null,
      () => 'there are no tips',
    );
    await player.pass(0.5);
    const interrupted = audio.speaking;
    for (let second = 0; second < 100; second++) {
      await player.pass(1);
      const [line] = audio.speaking.filter((line) => !interrupted.includes(line));
      if (line) throw new Error(`"${line.text}" is said behind the tips`);
      if (isOver(player)) throw new Error('the level ends behind the tips');
    }
    if (audio.speaking.length < interrupted.length) throw new Error('somebody speaks on');
    await player.tap('TipsShowPage/Content/board/close');
    await player.pass(0.3);
  },
};

/** How a level is won in spite of a weakness, or not won because of one. */
export type Weakness = (won: Play, lost: Play | undefined) => Promise<void>;

const beside =
  (side: number): Weakness =>
  (won) =>
    run(won, undefined, new BesideTheMiddle(side));

export const weaknesses: Record<string, Weakness> = {
  besideRight: beside(0),
  besideAbove: beside(1),
  besideLeft: beside(2),
  besideBelow: beside(3),
  tooFar: (won) => run(won, undefined, new OneTooFar()),
  tapsTwice: (won) => run(won, undefined, new TapsTwice()),
  async readsTips(won) {
    const acting = won.steps.flatMap((step, i) => (acts(step) ? [i] : []));
    const middle = acting[Math.floor(acting.length / 2)] ?? 1;
    await run({ ...won, steps: won.steps.toSpliced(middle, 0, readTips) });
  },
  /** The level ends with the last step, also when each one before was done twice. */
  async eachTwice(won) {
    const before = won.steps.slice(0, Math.max(0, won.steps.findLastIndex(acts)));
    await winsNot({
      ...won,
      steps: before.flatMap((step) => (acts(step) ? [step, tries(step)] : [step])),
    });
  },
  async stopsEarly(won) {
    const before = won.steps.slice(0, Math.max(0, won.steps.findLastIndex(acts)));
    await winsNot({ ...won, steps: before });
  },
  async goesOnAfterLoss(won, lost = won) {
    const isLost: Step = {
      words: 'lose',
      run: (player) =>
        player.until(
          () => isOver(player),
          () => 'the level is still open',
          30,
        ),
    };
    const after = won.steps.filter(acts).map(tries);
    await run({ ...lost, steps: [...lost.steps, isLost, ...after] });
  },
};
