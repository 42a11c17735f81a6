// A verse with holes. Who thinks of supper finds tiles for that too.
import { distance, type Point } from '../../../stage/geometry';
import type { Target } from '../../slots/row';
import type { Question } from '../../slots/SlotsLevel';
import type { SlotTile } from '../../slots/SlotTile';
import { wordWidth } from '../../slots/words';
import type { VerseData } from '../types';
import { WordsLevel } from '../WordsLevel';
import { blanksOf, cellsOf, opensPair } from './read';
import { VerseRow } from './VerseRow';

export class VerseLevel extends WordsLevel {
  data!: VerseData;

  get questions(): Question[] {
    return [{ answer: blanksOf(this.data.verse).map(({ letter }) => letter) }];
  }

  protected override changed(): void {}

  /** The button that says that the verse is done. */
  submitBtnEvent(): void {
    if (!this.canMove || this.hadEnd || this.judgeFull()) return;
    this.tells('请填完空');
  }

  /** Every blank stands in its place in the verse. */
  protected override lay(): void {}

  protected override newRow(count: number): VerseRow<SlotTile> {
    const blanks = blanksOf(this.data.verse);
    const isWide = ({ face }: SlotTile) => face.length > 1;
    return new VerseRow(count, isWide, (slot) => opensPair(blanks, slot));
  }

  /** A wide one is held by its middle: the two blanks around that are meant, or free ones close by. */
  protected override targetAt(place: Point, tile: SlotTile): Target {
    const target = super.targetAt(place, tile);
    if (typeof target === 'string' || tile.face.length === 1) return target;
    const { row, datiKuang } = this;
    const blanks = blanksOf(this.data.verse);
    const cost = (first: number) => {
      const [a, b] = [first, first + 1].map((slot) => datiKuang.children[slot].worldPosition);
      const isFree = [first, first + 1].every((slot) => [null, tile].includes(row.slots[slot]));
      return distance(place, { x: (a.x + b.x) / 2, y: a.y }) + (isFree ? 0 : 24);
    };
    const pairs = [target - 1, target].filter((slot) => opensPair(blanks, slot));
    return pairs.reduce((a, b) => (cost(b) < cost(a) ? b : a), pairs[0] ?? target);
  }

  override tapTile(tile: SlotTile): void {
    const wasHome = tile.slot < 0;
    super.tapTile(tile);
    if (!wasHome || tile.slot >= 0) return;
    this.sound('mainSound/error');
    tile.refuse();
  }

  override settle(tile: SlotTile): Promise<void> {
    const slot = this.row.slotOf(tile);
    const isWide = slot >= 0 && this.row.slots[slot + 1] === tile;
    const [first, second] = this.datiKuang.children.slice(Math.max(0, slot));
    // Over two blanks it is as wide as they are.
    tile.node.width = isWide ? second.x - first.x + first.width : wordWidth(tile.face);
    if (!isWide) return super.settle(tile);
    tile.slot = slot;
    const { x, y } = this.datiKuang;
    return tile.goTo({ x: x + (first.x + second.x) / 2, y: y + first.y });
  }

  protected override isRight(): boolean {
    const { slots } = this.row;
    // A wide tile lies in two.
    const faces = slots.map((tile, i) => (tile === slots[i - 1] ? '' : tile?.face));
    return faces.join('') === this.questions[0].answer.join('');
  }

  protected override async takes(): Promise<void> {
    this.loop('host', 'glad');
    await this.hearsSome('reads');
    this.Win(1);
  }

  protected override get silly(): Record<string, string> {
    return this.data.silly ?? {};
  }
  /** The whole verse with what lies in its blanks. */
  protected override written(tiles: SlotTile[]): string {
    const left = [...tiles];
    const letters = cellsOf(this.data.verse).map(({ letter, isBlank }) => {
      if (!isBlank) return letter;
      const tile = left.shift();
      return tile === left[0] ? '' : tile?.face;
    });
    return letters.join('');
  }

  /** What stands in its place stays. */
  protected override wrongOnes(tiles: SlotTile[]): SlotTile[] {
    const { answer } = this.questions[0];
    return tiles.filter((tile) => {
      const slot = this.row.slotOf(tile);
      return tile.face !== answer.slice(slot, slot + tile.face.length).join('');
    });
  }
}
