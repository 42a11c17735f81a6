// The play scripts once more, by people as they are.
import { LevelBase } from '../Game/Base/LevelBase';
import { PageBase } from '../Game/Base/PageBase';
import { audio } from '../stage/audio';
import { between, boxContains, distance, type Point } from '../stage/geometry';
import { stage } from '../stage/stage';
import { Player, type Target } from './player';
import { endingOf, type Play, run, type Step } from './script';

/** What a hand does that still has to win. */
export const weaknesses = [
  'besideRight',
  'besideAbove',
  'besideLeft',
  'besideBelow',
  'tooFar',
  'aimsBeside',
  'tapsTwice',
  'slips',
  'readsTips',
  'holdsPhone',
] as const;
export type Weakness = (typeof weaknesses)[number];

const sides = [
  [1, 0],
  [0, 1],
  [-1, 0],
  [0, -1],
];

class ClumsyHand extends Player {
  private drops = 0;
  private aims = 0;

  constructor(private readonly has: readonly Weakness[]) {
    super();
  }

  /** Beside the middle, at each drop to another side, but still on the picture that invites. */
  override async goal(target: Target): Promise<Point> {
    const { x, y } = await this.place(target);
    const open = sides.filter((_, i) => this.has.includes(weaknesses[i]));
    if (open.length === 0) return { x, y };
    const [dx, dy] = open[this.drops++ % open.length];
    const room = this.room(target);
    return { x: x + dx * room, y: y + dy * room };
  }

  /** A thumb is wide; whoever aims at a part of a picture looks better. */
  override async aim(target: Target): Promise<Point> {
    const { x, y } = await this.place(target);
    if (!this.has.includes('aimsBeside') || typeof target !== 'string') return { x, y };
    const [dx, dy] = sides[this.aims++ % sides.length];
    const aside = { x: x + dx * 24, y: y + dy * 24 };
    // Nobody presses beside the screen.
    return boxContains({ x: 0, y: 0, ...stage.visible }, aside) ? aside : { x, y };
  }

  private room(target: Target): number {
    // A part of a picture, or the gap between two.
    if (Array.isArray(target)) return 24;
    const node = typeof target === 'string' ? this.find(target) : null;
    if (!node) return 40;
    const { width, height } = node.seenBox;
    return Math.min(40, width / 2 - 2, height / 2 - 2);
  }

  /** Slides on by as much as the last part of the way, a thumb at the most, and comes back. */
  override async release(place: Point, before: Point): Promise<void> {
    if (this.has.includes('tooFar')) {
      const share = Math.min(1, 88 / (distance(before, place) || 1));
      const far = between(before, place, 1 + share);
      await this.move(0.08, [place, far]);
      await this.move(0.08, [far, place]);
    }
    await this.up(place);
  }

  /** Nobody's finger is still: it slips a little while it presses. */
  override async rest(place: Point, seconds: number): Promise<Point> {
    if (!this.has.includes('slips')) return super.rest(place, seconds);
    const now = { x: place.x + 9, y: place.y - 11 };
    await this.move(seconds, [place, now]);
    return now;
  }

  override async tap(target: Target): Promise<void> {
    const place = await this.down(target, await this.aim(target));
    await this.up(await this.rest(place, 0.03));
    if (!this.has.includes('tapsTwice')) return;
    await this.pass(0.08);
    await this.press(place);
    await this.up(place);
  }
}

const isOver = (player: Player): boolean =>
  player.find('LevelNode')?.getBelow(LevelBase)?.hadEnd ?? true;

/** A hundred seconds in which nothing happens behind the page. */
const readTips: Step = {
  words: 'read the tips',
  async run(player) {
    if (isOver(player)) throw new Error('the level is over too early');
    PageBase.isPlaySound = false;
    await player.up(await player.down('TIpsBtn'));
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
    await player.up(await player.down('TipsShowPage/Content/board/close'));
    // For half a second a tap in the same place would still be meant for the page.
    await player.pass(0.6);
  },
};

/** The thumb of the hand that holds the phone lies on the edge of the screen. */
const holdPhone: Step = {
  words: 'hold the phone',
  async run(player) {
    await player.press({ x: 6, y: 170 }, 9);
    await player.pass(0.5);
  },
};

const acts = ({ words }: Step) => !/^(wait|see)/.test(words);

/** Wins in spite of these weaknesses. */
export async function winClumsily(won: Play, has: readonly Weakness[]): Promise<void> {
  const acting = won.steps.flatMap((step, i) => (acts(step) ? [i] : []));
  const middle = acting[Math.floor(acting.length / 2)] ?? 1;
  const steps = [...won.steps];
  if (has.includes('readsTips')) steps.splice(middle, 0, readTips);
  if (has.includes('holdsPhone')) steps.unshift(holdPhone);
  await run({ ...won, steps }, undefined, new ClumsyHand(has));
}

/** Waits for nothing that does not come at once. */
class Impatient extends Player {
  override until(test: () => boolean, what: () => string, seconds = 10): Promise<void> {
    return super.until(test, what, Math.min(seconds, 0.5));
  }
}

/** What a player tries all the same; it need not be possible. */
const tries = (step: Step): Step => ({
  words: `try to ${step.words}`,
  run: () => step.run(new Impatient()).catch(() => {}),
});

/** The level ends with the last step and not before, also when each other one is done twice. */
export async function stopEarly({ name, steps }: Play, isTwice = true): Promise<boolean> {
  const player = new Player();
  const before = steps.slice(0, Math.max(0, steps.map(acts).lastIndexOf(true)));
  const twice = before.flatMap((step) => (acts(step) ? [step, tries(step)] : [step]));
  try {
    await run({ name, ends: null, steps: isTwice ? twice : before }, undefined, player);
    return true;
  } catch (error) {
    if (endingOf(player) === 'won') throw error;
    return false;
  }
}

/** Who has lost does what would have won. */
export async function goOnAfterLoss(won: Play, lost: Play): Promise<void> {
  const isLost: Step = {
    words: 'lose',
    run: (player) =>
      player.until(
        () => isOver(player),
        () => 'the level is still open',
        30,
      ),
  };
  await run({ ...lost, steps: [...lost.steps, isLost, ...won.steps.filter(acts).map(tries)] });
}
