// Washing day: every word goes into the tub of the colour that it names, not of the one it wears.
import { wiggle } from '../../../kit/wiggle';
import { audio } from '../../../stage/audio';
import { boxContains, type Point } from '../../../stage/geometry';
import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import type { Countdown } from '../../baseScript/Countdown';
import { SlotTile } from '../SlotTile';
import { TileLevel } from '../TileLevel';
import { words } from './colours';

/** After so many wrong ones she says something. */
const remarks = [2, 3, 5];

export class level217 extends TileLevel {
  /** The tubs. */
  datiKuang!: Node;
  /** The words. */
  moveNode!: Node;
  countdown!: Countdown;
  /** The word that goes into the tub that is tapped next. */
  currentSelectNode: Node | null = null;
  private errorNum = 0;
  private currentBingoNum = 0;

  protected override opens(): void {
    this.sound('ask');
  }

  /** Nothing is selected any more. */
  reNewSelectEffect(): void {
    for (const word of this.moveNode.children) word.child('xuanzhong').active = false;
    this.currentSelectNode = null;
  }

  override pressTile(): void {
    this.reNewSelectEffect();
    this.countdown.counts = true;
  }

  override tapTile(tile: SlotTile): void {
    this.sound('mainSound/click');
    void this.settle(tile);
    this.currentSelectNode = tile.node;
    tile.node.child('xuanzhong').active = true;
  }

  override carryTile(tile: SlotTile): void {
    if (this.currentSelectNode === tile.node) this.reNewSelectEffect();
  }
  override dropTile(tile: SlotTile, place: Point): void {
    const tub = this.datiKuang.children.find(({ ownBox }) => boxContains(ownBox, place));
    if (tub) this.put(tile, tub);
    else void this.settle(tile);
  }

  override chooseSlot(tub: Node): void {
    const tile = this.currentSelectNode?.get(SlotTile);
    if (!tile || !this.canMove || this.hadEnd) return;
    this.reNewSelectEffect();
    this.put(tile, tub);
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
    this.canMove = false;
    tile.canMove = false;
    this.sound('mainSound/click');
    const { x, y } = this.datiKuang;
    await this.move(tile.node, 0.5, { x: tub.x + x, y: tub.y + y, scale: 0 }, 'quadIn');
    await this.comesUp(tile, tub);
    this.currentBingoNum++;
    // The time may have run out meanwhile.
    if (this.countdown.left === 0) return;
    if (this.currentBingoNum === words.length) {
      this.countdown.counts = false;
      this.Win(2);
      this.loop('grandma', 'glad');
      this.sound('done');
      return;
    }
    this.canMove = true;
    if (tub.child('words').children.every(({ active }) => active)) this.praise(tub);
  }

  /** The word stands in its tub, in the colour that it wears. */
  private async comesUp(tile: SlotTile, tub: Node): Promise<void> {
    const word = tub.child('words').children.find(({ active }) => !active);
    const [written, worn] = [word?.get(Label), tile.node.child('face').get(Label)];
    if (!word || !written || !worn) return;
    written.ink = worn.ink;
    Object.assign(word, { active: true, scale: 0 });
    await this.move(word, 0.3, { scale: 1 }, 'backOut');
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
