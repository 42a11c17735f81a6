// Tiles into slots, question by question. A level says what it asks, and how those who stand there
// take the answer.
import { managers, modules } from '../../engines/gameEngine';
import { boxContains, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import type { TouchEvent } from '../../stage/touch';
import { StoryLevel } from '../baseScript/StoryLevel';
import { clipsOf } from '../record';
import { Row, type Target } from './row';
import { SlotTile } from './SlotTile';

export interface Question {
  /** What lies in the slots, one after the other. */
  answer: string[];
}

/** Slots of long answers stand closer. */
const apart = (count: number): number => (count > 6 ? 100 : 114);

export abstract class SlotsLevel extends StoryLevel {
  abstract readonly questions: Question[];
  /** Tiles that mean the same, in pairs. */
  protected readonly alike: [string, string][] = [];
  /** Otherwise a button says when the row is done. */
  protected readonly judgesFullRow: boolean = true;
  /** Wrong tiles go home by themselves. */
  protected readonly clearsMisses: boolean = true;
  /** As many as the longest answer needs; the others rest. */
  slots!: Node;
  /** Lies under the slots and is as wide as they are. */
  slotBoard!: Node;
  tray!: Node;
  row = new Row<SlotTile>(0);
  /** Which question is open. */
  asked = 0;
  /** Wrong answers to it. */
  misses = 0;

  /** Somebody wants an answer. */
  protected abstract asks(): void;
  /** What comes of a right one; the next question waits for it. */
  protected abstract solved(tiles: SlotTile[]): Promise<unknown>;
  protected abstract missed(tiles: SlotTile[]): unknown;

  override start(): void {
    super.start();
    this.ask();
  }

  private ask(): void {
    const { length } = this.questions[this.asked].answer;
    this.row = new Row(length);
    this.misses = 0;
    this.lay(length);
    this.mark();
    this.asks();
  }

  /** Shows as many slots as the answer needs. */
  protected lay(count: number): void {
    for (const [i, slot] of this.slots.children.entries()) {
      slot.active = i < count;
      slot.x = (i - (count - 1) / 2) * apart(count);
    }
    this.slotBoard.width = count * apart(count) + 30;
  }

  // ---- what a finger does

  tapTile(tile: SlotTile): void {
    this.follow(tile, this.row.tap(tile));
  }
  dropTile(tile: SlotTile, place: Point): void {
    this.follow(tile, this.row.drop(tile, this.targetAt(place)));
  }

  chooseSlot(_event: TouchEvent, slot: string): void {
    if (!this.canMove || this.hadEnd || !this.row.choose(Number(slot))) return;
    this.sound('mainSound/click');
    this.mark();
  }

  /** Shows where a tapped tile goes. */
  private mark(): void {
    for (const [i, slot] of this.slots.children.entries()) {
      slot.child('xuanZhong').active = i === this.row.current;
    }
  }

  private targetAt(place: Point): Target {
    const slots = this.slots.children.filter(({ active }) => active);
    const slot = slots.findIndex(({ worldBox }) => boxContains(worldBox, place));
    if (slot >= 0) return slot;
    return boxContains(this.slotBoard.worldBox, place) ? 'beside' : 'away';
  }

  /** Tiles go where the row has them now; a full row is judged. */
  private follow(touched: SlotTile, hasChanged: boolean): void {
    for (const tile of this.tiles) {
      if (tile === touched || tile.slot !== this.row.slotOf(tile)) void this.settle(tile);
    }
    if (!hasChanged) return;
    this.mark();
    this.sound('mainSound/click');
    const isFull = !this.row.slots.includes(null);
    if (this.judgesFullRow && isFull) void this.locked(() => this.judge());
  }

  /** The button that says that the row is done. */
  submitBtnEvent(_event?: TouchEvent): void {
    if (!this.canMove || this.hadEnd) return;
    if (!this.row.slots.includes(null)) return void this.locked(() => this.judge());
    this.sound('mainSound/tuoline');
    modules().uiControlModule.showMessageBox('请填完空');
  }

  private get tiles(): SlotTile[] {
    return this.tray.children.flatMap((node) => (node.active && node.get(SlotTile)) || []);
  }

  settle(tile: SlotTile): Promise<void> {
    tile.slot = this.row.slotOf(tile);
    const { x, y } = this.slots.children[tile.slot] ?? {};
    const place = tile.slot < 0 ? null : { x: x + this.slots.x, y: y + this.slots.y };
    return tile.goTo(place);
  }

  // ---- the verdict

  private async judge(): Promise<void> {
    const tiles = this.row.slots as SlotTile[];
    await this.wait(0.3);
    if (this.isRight(tiles.map(({ face }) => face))) await this.accept(tiles);
    else await this.refuse(tiles);
  }

  protected isRight(faces: string[]): boolean {
    const { answer } = this.questions[this.asked];
    return faces.every((face, i) => this.fits(face, answer[i]));
  }

  private fits(face: string, wanted: string): boolean {
    const means = (pair: string[]) => pair.includes(face) && pair.includes(wanted);
    return face === wanted || this.alike.some(means);
  }

  private async accept(tiles: SlotTile[]): Promise<void> {
    for (const [i, tile] of tiles.entries()) tile.hop(i * 0.09);
    await this.hears('mainSound/pvb1');
    await this.solved(tiles);
    if (++this.asked === this.questions.length) return this.Win(1);
    for (const { node } of tiles) node.active = false;
    this.ask();
  }

  private async refuse(tiles: SlotTile[]): Promise<void> {
    for (const tile of tiles) tile.refuse();
    await this.hears('mainSound/wrong');
    this.misses++;
    await this.missed(tiles);
    if (!this.clearsMisses || this.hadEnd) return;
    this.row = new Row(tiles.length);
    this.mark();
    await Promise.all(tiles.map((tile) => this.settle(tile)));
  }

  /** Plays a clip to its end. */
  protected hears(clip: string): Promise<void> {
    const path = clip.includes('/') ? clip : `${clipsOf(this.levelInfo)}/sound/${clip}`;
    return new Promise((resolve) => void managers().soundMgr.playSound(path, resolve));
  }
}
