// Idioms in a chain: each begins with the end of the last one, and every time the tray is filled anew.
import { modules } from '../../../engines/gameEngine';
import { Label } from '../../../stage/looks';
import { stage } from '../../../stage/stage';
import { tweens } from '../../../stage/tween';
import type { Question } from '../../slots/SlotsLevel';
import type { SlotTile } from '../../slots/SlotTile';
import type { ChainData } from '../types';
import { WordsLevel } from '../WordsLevel';
import { roundsOf } from './read';

const letters = { one: 48, many: 24 };

export class ChainLevel extends WordsLevel {
  data!: ChainData;
  protected override readonly reusesTiles = true;
  protected override readonly judgesAfter = 0.2;
  protected override readonly rightSound = 'mainSound/pvb1';
  protected override readonly wrongSound = 'mainSound/zaojulose';

  get questions(): Question[] {
    return roundsOf(this.data);
  }

  protected override asks(): void {
    const { answer, others } = roundsOf(this.data)[this.asked];
    const [given, ...tiles] = this.fuHaoKuang.children;
    given.active = this.asked === 0;
    const faces = given.active ? [...answer.slice(1), ...others] : [...answer, ...others];
    for (const [i, node] of tiles.entries()) {
      const label = node.getBelow(Label);
      Object.assign(node, { name: faces[i], opacity: 255 });
      Object.assign(this.tiles[given.active ? i + 1 : i], { face: faces[i] });
      if (!label) continue;
      label.size = faces[i].length > 1 ? letters.many : letters.one;
      label.text = faces[i];
    }
    if (given.active) {
      const [tile] = this.tiles;
      this.row.drop(tile, 0);
      this.row.closed.add(0);
      this.reNewSelectEffect();
      void this.settle(tile);
    }
    this.mix();
    // They lie there at once: nobody can tap what flies about.
    for (const { node, slot, prePos } of this.tiles) {
      if (slot >= 0 || !prePos) continue;
      tweens.stop(node);
      Object.assign(node, prePos, { scale: 1, zIndex: 1 });
    }
  }

  /** The tiles lie in another order. */
  private mix(): void {
    const tiles = this.tiles.filter(({ slot }) => slot < 0 || !this.row.closed.has(slot));
    const homes = tiles.flatMap(({ prePos }) => prePos ?? []);
    for (const tile of tiles) {
      const [home] = homes.splice(Math.floor(stage.random() * homes.length), 1);
      tile.setPrePos(home);
      if (this.row.slotOf(tile) < 0) void this.settle(tile);
    }
  }

  /** It joins the chain, and somebody has lived through it. */
  protected override async takes(tiles: SlotTile[]): Promise<void> {
    const link = this.child(`chain/idiom_${this.asked + 1}`);
    const { x, y } = link;
    this.loop('host', 'glad');
    Object.assign(link, { active: true, y: y + 90, opacity: 0 });
    void this.move(link, 0.4, { x, y, opacity: 255 }, 'backOut');
    if (this.isLast) {
      await this.hears(`${this.asked + 1}`);
      this.Win(1);
      return;
    }
    this.sound(`sound/${this.asked + 1}`);
    await this.wait(1);
    this.loop('host', 'rest');
    for (const { node } of tiles) node.opacity = 0;
  }

  protected override replies(): void {
    modules().uiControlModule.showMessageBox('错误');
    this.interrupt('sound/again');
    this.loop('host', 'cross');
    this.scheduleOnce(() => this.hadEnd || this.loop('host', 'rest'), 1.5);
  }

  /** What begins the idiom stays. */
  protected override wrongOnes(tiles: SlotTile[]): SlotTile[] {
    const { answer } = this.questions[this.asked];
    const first = tiles.findIndex(({ face }, i) => face !== answer[i]);
    return tiles.slice(first);
  }
}
