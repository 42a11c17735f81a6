// No wind, and mosquitoes all over: 几 needs only the legs of one of them to be a fan, 风.

import { Speaks } from '../../../kit/captions';
import { awayFrom, corners, type Point } from '../../../stage/geometry';
import type { Node } from '../../../stage/node';
import { stage } from '../../../stage/stage';
import { thumb } from '../../baseScript/catching';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { wenZi } from './wenZi';

/**
 * The order matters: places are handed out by index, and strike builds the same names by counting
 * from 1.
 */
const mosquitoes = ['Wen1', 'Wen2', 'Wen3'];

/** Where they gather, and where they bite. */
const swarm: Record<'gather' | 'bite', Point[]> = {
  gather: [
    { x: -190, y: 255 },
    { x: 194, y: 255 },
    { x: -45, y: -285 },
  ],
  bite: [
    { x: -60, y: 50 },
    { x: 110, y: 50 },
    { x: 24, y: -99 },
  ],
};

/**
 * The level has two halves, divided by changeFeng. Before it, legs and 几 are brought together by
 * dragging either one, and tapping 几 starts a fight that is lost. After it, swipes over the blades
 * go to fengChui, and strike takes the mosquitoes in order until the last one wins the level.
 * canMove is the common gate: the longer scenes close it, so they do not overlap.
 */
export class level30 extends StoryLevel {
  /** The next one to be caught. */
  curKillIndex = 1;
  /**
   * Falls with the first tap and is not raised again, because the fight ends in a loss.
   */
  canClickJi = true;
  canClickWen = true;
  /** Whose legs turn in the fan now. */
  private robbed = '';

  /**
   * True from the start of changeFeng, as soon as a name is noted and before the fan has finished
   * forming.
   */
  private get isFeng(): boolean {
    return this.robbed !== '';
  }

  override start(): void {
    super.start();
    this.alsoByDragging(({ location }) => this.reaches(location), 'Ji/btn');
  }

  /** 几 stays where it is, but the legs for which it reaches come to it. */
  private reaches(place: Point): void {
    // Takes the first mosquito in list order that is within a thumb of the finger, even if another
    // one is nearer.
    const caught = mosquitoes.find(
      (name) => awayFrom(place, corners(this.child(name).worldBox)) <= thumb,
    );
    if (!caught || !this.canMove) return;
    // The target of the legs is worked out once in the space of their mosquito, so it has to hang
    // still before they set off.
    this.flight(caught).stopMove();
    void this.changeFeng(this.child(`${caught}/wen_tui`));
  }

  protected override opens(): void {
    this.sound('hot');
  }

  private flight(name: string): wenZi {
    const found = this.child(name).get(wenZi);
    if (!found) throw new Error(`"${name}" does not fly`);
    return found;
  }
  /**
   * 200 under the lower edge: with a visible height of 1334 that is -867.
   */
  private get below(): number {
    return -stage.visible.height / 2 - 200;
  }
  /**
   * Sends them off together and does not wait, so the caller has to leave time for the flight.
   */
  private fly(places: Point[], seconds: number): void {
    for (const [i, name] of mosquitoes.entries()) void this.flight(name).doMove(places[i], seconds);
  }

  /**
   * Its own flag keeps the buzzing from piling up for 2 s, without closing the level for other
   * touches.
   */
  clickWen(): void {
    if (!this.canMove || !this.canClickWen) return;
    this.canClickWen = false;
    this.sound('wengweng');
    this.scheduleOnce(() => {
      this.canClickWen = true;
    }, 2);
  }

  clickRen(): void {
    void this.react('Ren', { sound: this.isFeng ? 'hot' : 'wish', rearm: 2 });
  }

  /** A table that boxes against mosquitoes. */
  async clickJi(): Promise<void> {
    if (!this.canMove || !this.canClickJi) return;
    this.canClickJi = this.canMove = false;
    this.sound('clickJi');
    this.sound('huiQuan');
    // Kept as a promise, because the swarm gathers 1 s after the boxing begins, whether or not the
    // clip has ended. The remainder is awaited before they attack.
    const boxing = this.play('Ji', 'Ji_Da');
    await this.wait(1);
    this.fly(swarm.gather, 0.1);
    await boxing;
    await this.wait(0.7);
    this.sound('wengweng');
    this.sound('attack');
    this.fly(swarm.bite, 0.3);
    await this.wait(0.6);
    this.sound('bitCj');
    this.sound('ouch');
    void this.play('Ji', 'Ji_Bao');
    await this.wait(0.5);
    const { width } = stage.visible;
    // In the order of the names: Wen1 leaves to the left, Wen2 to the right and Wen3 downwards.
    const away = [
      { x: -width / 2 - 200, y: 150 },
      { x: width / 2 + 200, y: 150 },
      { x: 0, y: this.below },
    ];
    this.fly(away, 1);
    this.Lose();
  }

  /** Two legs and a table are an electric fan. */
  async changeFeng(cross: Node): Promise<void> {
    const robbed = cross.parent;
    if (!robbed) return;
    await this.locked(async () => {
      this.robbed = robbed.name;
      this.sound('wmlygxfc');
      for (const name of mosquitoes) {
        if (name === robbed.name) continue;
        this.hide(`${name}/wen_tou`, `${name}/wen_tui`);
        this.loop(name, 'Wen_Stand');
        // Only the robbed one complains.
        const mouth = this.child(name).get(Speaks);
        if (mouth) mouth.voice = '';
      }
      // Runs beside the joining. The hat takes 0.5 s to fall and the legs 0.4 s to arrive, so the
      // mosquito starts upAndDown after its legs have reached the hub.
      void this.loseHat(robbed);
      const hub = this.child('Ji/feng_1').worldPosition;
      // The legs are a child of the mosquito, so the hub is converted from world space into its
      // space. They fade out on the way, and the fan's own blades are shown once 几 has changed.
      void this.move(cross, 0.4, { ...robbed.fromWorld(hub), opacity: 0 });
      await this.play('Ji', 'Ji_Bian');
      this.hide(cross, 'Ji/btn');
      this.show('Ji/feng_1');
      this.loop('Ji', 'Feng_Stand');
      await this.wait(0.9);
    });
  }

  private async loseHat(robbed: Node): Promise<void> {
    const hat = robbed.child('wen_tou');
    this.sound('legless');
    await this.move(hat, 0.5, { y: this.below, opacity: 0 });
    this.hide(hat);
    this.flight(robbed.name).upAndDown();
  }

  /**
   * The gate stays closed while the blades turn, so one gust is dealt with at a time. The catch
   * runs alongside and is not awaited.
   */
  async fengChui(blades: Node): Promise<void> {
    if (!this.canMove) return;
    this.canMove = false;
    this.sound('zfc');
    void this.play('breeze', 'blow');
    void this.strike();
    // 1800 degrees are five whole turns, so going back to 0 is not seen. Without it the next gust
    // would start at 1800 and the blades would not move.
    await this.move(blades, 1, { angle: 1800 });
    blades.angle = 0;
    if (this.curKillIndex < 4) this.canMove = true;
  }

  /** The wind plucks a peg from the line, and it closes on the nearest nose. */
  private async strike(): Promise<void> {
    await this.wait(0.3);
    // Read once after the delay, so that peg, name and place belong to the same mosquito. Beyond
    // the last one there is nothing to catch.
    const index = this.curKillIndex;
    if (index > mosquitoes.length) return;
    const name = `Wen${index}`;
    const caught = this.child(name);
    this.sound('wenKill');
    this.flight(name).stopMove();
    this.hide(`peg${index}`);
    this.show('JiaZi');
    this.child('JiaZi').position = { x: caught.x - 69, y: caught.y };
    void this.play('JiaZi', 'Jia_Jia');
    // The robbed mosquito has lost hat and legs and therefore needs a clip of its own.
    await this.play(name, name === this.robbed ? 'Chong_Jia' : 'Wen_Jia');
    this.hide('JiaZi');
    void this.falls(caught);
    // Counted when the clip is over, while the mosquito is still falling. The first two catches
    // make it 2 and 3 and stop at the next line; the third makes it 4, and the sleeper and the win
    // follow.
    this.curKillIndex++;
    if (this.curKillIndex < 4) return;
    this.loop('Ren', 'sleeps');
    await this.wait(1);
    this.sound('win');
    this.Win(2);
  }

  private async falls(caught: Node): Promise<void> {
    this.sound('wenFill');
    await this.move(caught, 0.5, { y: this.below, opacity: 0 });
    this.hide(caught);
  }
}
