// Rounds of one answer each, in a frame that shows how it was taken.
import type { Label, Paint, Plate } from '../../stage/looks';
import { paints } from '../../XqModuleRes/frame/paints';
import { SlotsLevel } from './SlotsLevel';
import type { SlotTile } from './SlotTile';

export abstract class RoundsLevel extends SlotsLevel {
  /** A copy has to land first. */
  protected override readonly judgesAfter = 0.3;
  protected override readonly copiesTiles = true;
  title!: Label;
  gezi!: Plate;
  /** The frame as it is, around a right answer and around a wrong one. */
  loadSprite: Paint[] = [
    paints.cream,
    { light: '#eefadb', dark: '#cfeeab', rim: '#5f9c3a', edge: '#8ecb5f' },
    { light: '#ffe9e0', dark: '#ffc9ba', rim: '#b9492f', edge: '#ee9a84' },
  ];

  protected override asks(): void {
    this.title.text = `( ${this.asked + 1} / ${this.questions.length} )`;
    for (const [i, round] of this.child('comSpses').children.entries()) {
      round.active = i === this.asked;
    }
  }

  protected override async solved(tiles: SlotTile[]): Promise<void> {
    this.sound('mainSound/pvb1');
    [, this.gezi.paint] = this.loadSprite;
    if (this.isLast) this.Win(2);
    await this.wait(1);
    [this.gezi.paint] = this.loadSprite;
    if (this.isLast) this.clear(tiles);
  }

  protected override async missed(tiles: SlotTile[]): Promise<void> {
    this.refuse(tiles);
    this.sound('mainSound/error');
    this.sound('lost');
    [, , this.gezi.paint] = this.loadSprite;
    this.scheduleOnce(() => this.sendHome(tiles), 1);
    await this.wait(0.5);
    [this.gezi.paint] = this.loadSprite;
  }
}
