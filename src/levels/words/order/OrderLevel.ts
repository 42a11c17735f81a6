// Words that make a sentence in the right order. The row is judged when it is full.
import type { Point } from '../../../stage/geometry';
import { Label } from '../../../stage/looks';
import type { Target } from '../../slots/row';
import type { Question } from '../../slots/SlotsLevel';
import type { SlotTile } from '../../slots/SlotTile';
import { answerTextOf } from '../answers';
import { flow } from '../flow';
import { page } from '../tiles';
import type { OrderData } from '../types';
import { WordsLevel } from '../WordsLevel';
import { answerOf, endingOf, plain, sentencesOf } from './read';
import { SentenceRow } from './SentenceRow';

/**
 * Rules of the sentence levels: targetAt turns the place of a tile into a slot number, SentenceRow
 * makes room there, lay fits the slots to their words, and isRight compares the faces read in a
 * row with the sentences of the table.
 */
export class OrderLevel extends WordsLevel {
  data!: OrderData;
  protected override readonly rippleBelow: number = 62;
  protected override readonly slotsGrow = true;
  /**
   * Typed as string, since a readonly field would otherwise take its literal as its type and
   * level31 could not put another sound here.
   */
  protected readonly rightSound: string = 'mainSound/zaojuwin';
  protected readonly wrongSound: string = 'mainSound/zaojulose';
  /** Seconds until the win page comes. */
  protected readonly praised: number = 2;

  get questions(): Question[] {
    return [{ answer: answerOf(this.data) }];
  }

  protected override newRow(count: number): SentenceRow<SlotTile> {
    return new SentenceRow(count);
  }

  protected override targetAt(place: Point, tile: SlotTile): Target {
    const target = super.targetAt(place, tile);
    if (typeof target === 'string') return target;
    // A free slot, or the tile's own, keeps its number; only a slot with another word in it needs
    // a side.
    const lies = this.row.slots[target];
    return lies && lies !== tile ? this.targetOver(target, place, tile) : target;
  }
  /** Over the right half of a word another one comes behind it, else before it. */
  protected targetOver(slot: number, { x }: Point, tile: SlotTile): Target {
    const { row, datiKuang } = this;
    const from = row.slotOf(tile);
    const isBehind = x > datiKuang.children[slot].worldPosition.x;
    // Taking a word out from further left shifts the rest by one, which the last term makes up
    // for. With a let go on the right half of b in "abc--": 1 + 1 - 1 = 1, which gives "bac--". A
    // word from outside the row has from = -1 and nothing is taken off.
    const moved = slot + Number(isBehind) - Number(from >= 0 && from < slot);
    // Behind the last of five slots would be 5, which is no slot; 4 still puts the word last, as
    // those before it move up into a free place.
    return Math.min(moved, row.slots.length - 1);
  }

  /** Free slots share the room that the other words will need. */
  protected override lay(count: number): void {
    const { slots } = this.row;
    const waiting = this.tiles.filter((tile) => !slots.includes(tile));
    // The mean width of the words outside the row. With none outside this is 0 / 0, but then no
    // slot is free and the value goes unused.
    const free = waiting.reduce((sum, { node }) => sum + node.width, 0) / waiting.length;
    const widths = slots.map((tile) => tile?.node.width ?? free);
    for (const [i, place] of flow(widths, page).entries()) {
      const slot = this.datiKuang.children[i];
      Object.assign(slot, place, { width: widths[i] });
      slot.child('xuanZhong').width = widths[i];
    }
    // Only boards with more words than slots have this counter, so it may be missing.
    const label = this.slotBoard.find('userWordLabel/words')?.get(Label);
    if (label) label.text = `(${slots.filter(Boolean).length}/${count})`;
  }

  protected override isRight(faces: string[]): boolean {
    // Faces are compared, not tiles, so two tiles with the same face can change places. Marks are
    // taken out of the sentences because no tile carries them.
    return sentencesOf(this.data).map(plain).includes(faces.join(''));
  }

  protected override solved(tiles: SlotTile[]): void {
    const { data } = this;
    const text = tiles.map(({ face }) => face).join('');
    this.sound(this.rightSound);
    // The ending is undefined for a sentence that the table gives as a plain string.
    this.Win(this.praised, '', endingOf(data, text));
    this.loop('host', 'glad');
    // Only the answer text has a recording of its own; other accepted sentences get the general
    // praise.
    this.sound(text === plain(answerTextOf(data)) ? 'sound/reads' : 'sound/right');
  }

  protected override missed(tiles: SlotTile[]): void {
    const text = tiles.map(({ face }) => face).join('');
    // The text may stand anywhere in the row, and the first key of the table that fits wins.
    const joke = Object.keys(this.data.silly ?? {}).find((one) => text.includes(one));
    this.sound(this.wrongSound);
    this.Lose(2);
    this.loop('host', 'cross');
    if (joke) this.sound(`sound/${joke}`);
  }
}
