// A level whose tiles are tapped or carried; what comes of that is up to it.
import { managers, modules } from '../../engines/gameEngine';
import { distance, type Point } from '../../stage/geometry';
import type { Node } from '../../stage/node';
import { stage } from '../../stage/stage';
import type { TouchEvent } from '../../stage/touch';
import { StoryLevel } from '../baseScript/StoryLevel';
import type { SlotTile } from './SlotTile';

/** Whoever lifts the finger so near to where it came down has tapped. */
export const tapTravel = 44;
/** So soon after the first a second tap means the same. */
export const doubleTap = 0.3;

export abstract class TileLevel extends StoryLevel {
  protected override readonly rippleBelow: number = 0;
  /** The last tap on a tile that lay in the row. */
  private taken = { place: { x: 0, y: 0 }, time: Number.NEGATIVE_INFINITY };

  /** A tap takes a tile out of the row. */
  takesOut(place: Point): void {
    this.taken = { place, time: stage.time };
  }
  /** A second tap there means nothing, whatever has come to lie under the finger. */
  hasTakenOut(place: Point): boolean {
    const { taken } = this;
    return stage.time - taken.time < doubleTap && distance(place, taken.place) <= tapTravel;
  }

  /** A finger came down on it. */
  pressTile(_tile: SlotTile): void {}
  abstract tapTile(tile: SlotTile): void;
  abstract dropTile(tile: SlotTile, place: Point): void;
  /** Nobody has let go of it, or when nothing counts any more: it belongs where it lay before. */
  loseTile(tile: SlotTile): void {
    void this.settle(tile);
  }
  /** A tap while the level takes none. */
  tapEarly(_tile: SlotTile): void {}
  /** A finger carries it over this place. */
  carryTile(_tile: SlotTile, _place: Point): void {}
  /** Where tiles go was tapped. */
  chooseSlot(_slot: Node): void {}
  /** Sends a tile where it belongs now. */
  abstract settle(tile: SlotTile): Promise<void>;

  /** Who is tapped says something. */
  poke(_event: TouchEvent, line: string): void {
    if (this.canMove) this.sound(line);
  }

  /** A short message: something can't be done. */
  protected tells(message: string): void {
    this.sound('mainSound/tuoline');
    modules().uiControlModule.showMessageBox(message);
  }

  /** Plays a clip to its end. */
  protected hears(clip: string): Promise<void> {
    const path = this.pathOf(clip.includes('/') ? clip : `sound/${clip}`);
    return new Promise((resolve) => void managers().soundMgr.playSound(path, resolve));
  }
}
