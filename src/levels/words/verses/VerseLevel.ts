// A verse with holes. Who thinks of supper finds tiles for that too.
import { boxContains, type Point } from '../../../stage/geometry';
import type { Target } from '../../slots/row';
import type { Question } from '../../slots/SlotsLevel';
import type { SlotTile } from '../../slots/SlotTile';
import { wordWidth } from '../tiles';
import type { VerseData } from '../types';
import { WordsLevel } from '../WordsLevel';
import { blanksOf, pairsOf } from './read';
import { VerseRow } from './VerseRow';

export class VerseLevel extends WordsLevel {
  data!: VerseData;

  get questions(): Question[] {
    return [{ answer: blanksOf(this.data.verse).map(({ letter }) => letter) }];
  }

  /** Every blank stands in its place in the verse. */
  protected override lay(): void {}
  /** Nothing is judged until the button says so. */
  protected override changed(): void {}

  protected override newRow(count: number): VerseRow<SlotTile> {
    return new VerseRow(count, ({ face }) => face.length > 1, pairsOf(this.data.verse));
  }

  /** What is written there takes no tile, however near the next blank is. */
  protected override targetAt(place: Point, tile: SlotTile): Target {
    const isWritten = this.child('verse').children.some(({ worldBox }) =>
      boxContains(worldBox, place),
    );
    return isWritten ? 'beside' : super.targetAt(place, tile);
  }

  protected override follow(tile: SlotTile, hasChanged: boolean, sound?: string): void {
    // It was at home, and is there again.
    const isRefused = hasChanged && tile.slot < 0 && this.row.slotOf(tile) < 0;
    super.follow(tile, hasChanged, sound);
    this.reNewSelectEffect();
    if (isRefused) this.sound('mainSound/error');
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

  /**
   * The button that says that the verse is done, also when something is missing. Who has a word of it in
   * the other hand still writes.
   */
  tiJiaoBtnEvent(): void {
    if (!this.canMove || this.hadEnd || this.hasCarried) return;
    this.canMove = false;
    // A wide tile lies in two blanks.
    const written = [...new Set(this.row.slots)].map((tile) => tile?.face).join('');
    if (written === this.questions[0].answer.join('')) this.solved();
    else this.missed();
  }

  protected override solved(): void {
    this.sound('mainSound/pvb1');
    this.Win(2);
    this.loop('host', 'glad');
    this.sound('sound/reads');
  }

  protected override missed(): void {
    this.sound('mainSound/error');
    this.directLose(undefined, 'mainSound/lose');
  }
}
