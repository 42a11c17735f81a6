// Washing day: every word goes into the tub of the colour that it names, not of the one it wears.
import { wiggle } from '../../../kit/wiggle';
import { audio } from '../../../stage/audio';
import { boxContains, type Point } from '../../../stage/geometry';
import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { tween } from '../../../stage/tween';
import type { Countdown } from '../../baseScript/Countdown';
import type { SlotTile } from '../SlotTile';
import { TileLevel } from '../TileLevel';
import { words } from './colours';

/** After so many wrong ones she says something. */
const remarks = [2, 3, 5];

export class level217 extends TileLevel {
  tubs!: Node;
  countdown!: Countdown;
  /** Goes into the tub that is tapped next. */
  private chosen: SlotTile | null = null;
  private errorNum = 0;
  private currentBingoNum = 0;

  protected override opens(): void {
    if (this.canMove) this.sound('ask');
  }

  override tapTile(tile: SlotTile): void {
    this.countdown.counts = true;
    this.sound('mainSound/click');
    const before = this.chosen;
    this.choose(null);
    void this.settle(tile);
    if (before !== tile) this.choose(tile);
  }

  private choose(tile: SlotTile | null): void {
    if (this.chosen) this.chosen.node.child('xuanzhong').active = false;
    this.chosen = tile;
    if (tile) tile.node.child('xuanzhong').active = true;
  }

  override dropTile(tile: SlotTile, place: Point): void {
    this.countdown.counts = true;
    this.choose(null);
    const tub = this.tubs.children.find(({ ownBox }) => boxContains(ownBox, place));
    if (tub) this.put(tile, tub);
    else void this.settle(tile);
  }

  tapTub({ target }: TouchEvent): void {
    if (!this.chosen || !this.canMove || this.hadEnd) return;
    const tile = this.chosen;
    this.choose(null);
    this.put(tile, target as Node);
  }

  override settle(tile: SlotTile): Promise<void> {
    return tile.goTo(null);
  }

  private put(tile: SlotTile, tub: Node): void {
    if (tile.face === tub.name) void this.wash(tile, tub);
    else this.refuse(tile);
  }

  private refuse(tile: SlotTile): void {
    this.sound('mainSound/error');
    void this.settle(tile).then(() => tile.refuse());
    this.errorNum++;
    if (!remarks.includes(this.errorNum)) return;
    audio.stopEffects();
    this.sound(`sound/error${this.errorNum}`);
  }

  private async wash(tile: SlotTile, tub: Node): Promise<void> {
    tile.canMove = false;
    this.sound('drop');
    const { x, y } = this.tubs;
    const goal = { x: tub.x + x, y: tub.y + y, scale: 0 };
    this.currentBingoNum++;
    const isLast = this.currentBingoNum === words.length;
    if (isLast) {
      this.canMove = false;
      this.countdown.counts = false;
    }
    await tween(tile.node).to(0.3, goal, 'quadIn').play();
    const label = tub.child('words').children.find(({ active }) => !active);
    if (label) {
      const written = label.get(Label);
      const ink = tile.node.child('face').get(Label)?.ink;
      if (written && ink) written.ink = ink;
      Object.assign(label, { active: true, scale: 0 });
      tween(label).to(0.3, { scale: 1 }, 'backOut').start();
    }
    if (!isLast) {
      if (tub.child('words').children.every(({ active }) => active)) this.praise(tub);
      return;
    }
    this.loop('grandma', 'glad');
    this.sound('done');
    this.Win(2);
  }

  private praise(tub: Node): void {
    wiggle(tub);
    this.sound(tub.name);
  }

  override timeIsUp(): void {
    this.canMove = false;
    this.loop('grandma', 'shocked');
    void this.hears('errorPlaySound').then(() => this.directLose());
  }
}
