// One careless act in the middle of a game, and then on: whatever it was, the level can still be ended.
import { Drag } from '../Game/Base/Drag';
import { LevelBase } from '../Game/Base/LevelBase';
import { Collider } from '../stage/contacts';
import { between, middleOf, type Point } from '../stage/geometry';
import type { Node } from '../stage/node';
import { makeRandom } from '../stage/random';
import { stage } from '../stage/stage';
import { Player } from './player';
import type { Play, Step } from './script';

/** The finger that only rests on the screen. */
const thumb = 9;
/** What a player tries in the end. */
const tries = 120;

/** Waits for nothing that takes long, and touches nothing once the level is over. */
class Hasty extends Player {
  private readonly level = this.find('LevelNode')?.getBelow(LevelBase);

  get isOver(): boolean {
    return !this.level?.node.isValid || this.level.hadEnd;
  }
  /** What stands on the scene, and can be seen or felt. */
  things(test: (node: Node) => boolean = () => true): Node[] {
    const found: Node[] = [];
    this.level?.node.walk((node) => {
      const { width, height } = node;
      const isThing = node.live && !node.made && width > 0 && height > 0 && width < 600;
      if (isThing && test(node)) found.push(node);
    });
    return found;
  }

  override until(test: () => boolean, what: () => string, seconds = 10): Promise<void> {
    return super.until(test, what, Math.min(seconds, 4));
  }
  /** The page around the level has buttons that leave it. */
  override async press(place: Point, id = 1): Promise<Node | undefined> {
    if (this.isOver) throw new Error('the level is over');
    const felt = await super.press(place, id);
    if (felt && felt.getAbove(LevelBase) !== this.level) stage.touch.cancel(id);
    return felt;
  }
}

class CarelessGame {
  private readonly player = new Hasty();
  private readonly random: () => number;

  constructor(seed: number) {
    this.random = makeRandom(seed);
    // The first numbers of neighbouring seeds are alike.
    for (let i = 0; i < 3; i++) this.random();
  }

  private any<T>(choice: readonly T[]): T {
    return choice[Math.floor(this.random() * choice.length)];
  }

  /** Mostly on one of these things; else anywhere, also beside the screen. */
  private somewhere(things = this.player.things()): Point {
    const way = this.random();
    if (things.length > 0 && way < 0.75) {
      const { x, y, width, height } = this.any(things).ownBox;
      const [across, up] = way < 0.4 ? [0.5, 0.5] : [this.random(), this.random()];
      return { x: x + width * across, y: y + height * up };
    }
    const { width, height } = stage.visible;
    return { x: (this.random() * 1.2 - 0.1) * width, y: (this.random() * 1.2 - 0.1) * height };
  }

  private async carry(from: Point, to: Point): Promise<void> {
    await this.player.press(from);
    await this.player.move(0.1 + 0.4 * this.random(), [from, to]);
  }

  /** Lets something go on anything, loses a touch on the way, or rests a thumb. */
  async act(): Promise<string> {
    const { player } = this;
    const pieces = player.things((node) => node.get(Drag) !== null);
    const piece = this.any(pieces.length > 0 ? pieces : player.things());
    const [from, to] = [middleOf(piece.ownBox), this.somewhere()];
    const [x, y] = [to.x - stage.visible.width / 2, to.y - stage.visible.height / 2];
    const way = `${piece.name} to ${Math.round(x)}, ${Math.round(y)}`;
    const what = this.random();
    if (what < 0.15) {
      await player.press(from, thumb);
      return `rest a thumb on ${piece.name}`;
    }
    if (what < 0.3) {
      await this.carry(from, between(from, to, this.random()));
      stage.touch.cancel(1);
      return `lose the finger that drags ${way}`;
    }
    await this.carry(from, to);
    await player.up(to);
    return `drag ${way}`;
  }

  async goOn(steps: readonly Step[]): Promise<void> {
    for (const step of steps) {
      if (this.player.isOver) return;
      await step.run(this.player).catch(() => {});
      for (const { id } of [...stage.touch.touches]) if (id !== thumb) stage.touch.cancel(id);
    }
  }

  async tryAnything(): Promise<void> {
    const { player } = this;
    for (let i = 0; i < tries && !player.isOver; i++) {
      const from = this.somewhere(player.things((node) => node.get(Drag) !== null));
      const areas = player.things((node) => node.get(Collider) !== null);
      const to = this.random() < 0.3 ? from : this.somewhere(areas);
      await this.carry(from, to);
      await player.up(to);
      await player.pass(this.random());
    }
    if (!player.isOver) await player.pass(10);
  }

  /** What was done, if the level could not be ended after it. */
  async play(plays: readonly Play[]): Promise<string | null> {
    const { player } = this;
    const { name, steps } = this.any(plays);
    const before = Math.floor(this.random() * steps.length);
    await player.pass(0.5);
    for (const step of steps.slice(0, before)) await step.run(new Player());
    await player.pass(this.random());
    if (player.isOver) return null;
    const act = await this.act();
    await this.goOn(steps.slice(before));
    stage.touch.cancel(thumb);
    await this.goOn(plays.flatMap((one) => one.steps));
    await this.tryAnything();
    return player.isOver ? null : `"${name}", before ${steps[before].words}: ${act}`;
  }
}

/** Plays one of these winning plays carelessly. Tells what was done, if the level could not be ended. */
export const playCarelessly = (plays: readonly Play[], seed: number): Promise<string | null> =>
  new CarelessGame(seed).play(plays);
