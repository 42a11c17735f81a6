// A character has run away from each saying. Whoever comes back says something.
import { Label } from '../../../stage/looks';
import { stage } from '../../../stage/stage';
import type { SlotTile } from '../../slots/SlotTile';
import type { RunawayData } from '../types';
import { answerTiles } from '../verses/read';
import { GapLevel } from './GapLevel';
import { gapOf, rowOfRunaway } from './read';

/** Seconds until a row that has just come takes tiles. */
const settles = 0.8;

/**
 * One row serves all sayings in turn: a tile put in a gap is judged, then the row is written anew,
 * with the next saying after a right answer or the same one after a wrong one.
 */
export class RunawayLevel extends GapLevel {
  data!: RunawayData;
  private asked = 0;

  private get saying(): string {
    return this.data.sayings[this.asked][0];
  }
  protected get written(): string {
    return rowOfRunaway(this.saying);
  }

  /** One finger at a time. */
  override onLoad(): void {
    stage.touch.multiTouch = false;
    super.onLoad();
  }
  /**
   * The flag belongs to the whole stage, so without this the levels played later would be left
   * with one finger.
   */
  override onDestroy(): void {
    super.onDestroy();
    stage.touch.multiTouch = true;
  }

  override start(): void {
    super.start();
    this.counts();
    void this.locked(() => this.wait(0.3 + settles));
  }
  private counts(): void {
    const label = this.child('rowBoard').getBelow(Label);
    if (label) label.text = `(${this.asked + 1}/${this.data.sayings.length})`;
  }

  protected override putNowhere(tile: SlotTile): void {
    void this.takeOut(tile);
    void this.locked(() => this.wait(settles));
  }
  protected override put(tile: SlotTile, gap: number): void {
    void this.locked(() => this.judge(tile, gap));
  }

  private async judge(tile: SlotTile, gap: number): Promise<void> {
    // Both must fit: the gap where the bracket stood and a face among the answers. For 狐假[虎]威 the
    // gap is 3.
    const isRight = gap === gapOf(this.saying) && answerTiles(this.saying).includes(tile.face);
    void this.lay(tile, gap);
    await this.wait(0.5);
    if (isRight) this.welcomes();
    else this.sound('mainSound/error');
    this.loop('host', isRight ? 'glad' : 'cross');
    // The tile leaves after 1 second, within the 1.9 seconds of the mark, so its slot is given up
    // before the row is written anew.
    if (!this.hadEnd) this.scheduleOnce(() => void this.takeOut(tile), 1);
    await this.marks(isRight ? 'dui' : 'cuo', 1.9);
    if (this.hadEnd) return;
    this.loop('host', 'rest');
    if (isRight) this.asked++;
    this.counts();
    this.row.write(this.written);
    await this.wait(settles);
  }

  /** The last one wins. */
  private welcomes(): void {
    const number = this.asked + 1;
    const guest = this.child(`guest${number}`);
    this.sound('mainSound/pvb1');
    // Called before judge looks at hadEnd, which then leaves the last tile in the row and keeps
    // asked from running past the end of the sayings.
    if (number === this.data.sayings.length) this.Win(2);
    Object.assign(guest, { active: true, scale: 0.2 });
    this.child('mouth').position = { x: guest.x, y: guest.y + guest.height };
    void this.move(guest, 0.3, { scale: 1 }, 'backOut');
    this.sound(`sound/${number}`);
  }
}
