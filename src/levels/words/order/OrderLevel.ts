// Words that make a sentence in the right order. Often there are several.
import type { Point } from '../../../stage/geometry';
import { Label } from '../../../stage/looks';
import { flow } from '../../slots/flow';
import type { Target } from '../../slots/row';
import type { Question } from '../../slots/SlotsLevel';
import type { SlotTile } from '../../slots/SlotTile';
import { page } from '../../slots/words';
import type { OrderData } from '../types';
import { WordsLevel } from '../WordsLevel';
import {
  answerOf,
  endingFor,
  isNonsense,
  isOther,
  plain,
  readAloud,
  readingsOf,
  readsUpTo,
  sillyIn,
} from './read';
import { SentenceRow } from './SentenceRow';

const facesOf = (tiles: SlotTile[]): string[] => tiles.map(({ face }) => face);

export class OrderLevel extends WordsLevel {
  data!: OrderData;
  protected override readonly slotsGrow = true;

  get questions(): Question[] {
    return [{ answer: answerOf(this.data) }];
  }

  protected override newRow(count: number): SentenceRow<SlotTile> {
    return new SentenceRow(count);
  }

  /** Over the right half of a word it comes behind that. */
  protected override targetAt(place: Point, tile: SlotTile): Target {
    const target = super.targetAt(place, tile);
    if (typeof target === 'string') return target;
    const { row, datiKuang } = this;
    const lies = row.slots[target];
    if (!lies || lies === tile) return target;
    const from = row.slotOf(tile);
    const isBehind = place.x > datiKuang.children[target].worldPosition.x;
    const moved = target + Number(isBehind) - Number(from >= 0 && from < target);
    return Math.min(moved, row.slots.length - 1);
  }

  /** Free slots share the room that the other words will need. */
  protected override lay(count: number): void {
    const { slots } = this.row;
    const waiting = this.tiles.filter((tile) => !slots.includes(tile));
    const free = waiting.reduce((sum, { node }) => sum + node.width, 0) / waiting.length;
    const widths = slots.map((tile) => tile?.node.width ?? free);
    for (const [i, place] of flow(widths, page).entries()) {
      const slot = this.datiKuang.children[i];
      Object.assign(slot, place, { width: widths[i] });
      slot.child('xuanZhong').width = widths[i];
    }
    const label = this.slotBoard.find('userWordLabel/words')?.get(Label);
    if (label) label.text = `(${slots.filter(Boolean).length}/${count})`;
  }

  protected override isRight(faces: string[]): boolean {
    return readingsOf(this.data).has(faces.join(''));
  }

  protected override async takes(tiles: SlotTile[]): Promise<void> {
    const faces = facesOf(tiles);
    this.loop('host', 'glad');
    const aloud = readAloud(this.data).map(plain);
    await this.hearsSome(`reads${aloud.indexOf(faces.join('')) + 1}`);
    const ending = endingFor(this.data, faces);
    if (ending < 0) this.Win(1);
    else this.Win(1, '', ending);
  }

  /** Only what is surely no sentence counts against whoever wrote it. */
  protected override replies(tiles: SlotTile[]): void {
    const { data } = this;
    const faces = facesOf(tiles);
    const text = faces.join('');
    const says = sillyIn(data, text) ?? (isOther(data, text) ? 'other' : 'unclear');
    if (says === 'unclear' && isNonsense(data, faces)) {
      super.replies(tiles);
      return;
    }
    this.objects(says);
  }

  /** As far as it reads well, it stays. */
  protected override wrongOnes(tiles: SlotTile[]): SlotTile[] {
    return tiles.slice(readsUpTo(this.data, facesOf(tiles)));
  }
}
