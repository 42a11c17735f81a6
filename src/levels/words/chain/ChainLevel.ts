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
  protected override readonly placeSound = 'click';

  get questions(): Question[] {
    return roundsOf(this.data);
  }

  protected override asks(): void {
    const { answer, others } = roundsOf(this.data)[this.asked];
    const [given, ...tiles] = this.fuHaoKuang.children;
    // Who still has a finger on an old word means none of the new ones.
    stage.touch.takeFrom(this.fuHaoKuang);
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
  }

  /** The tiles lie there in another order, and at once: nobody can tap what flies about. */
  private mix(): void {
    const tiles = this.tiles.filter((tile) => this.row.slotOf(tile) < 0);
    const homes = tiles.flatMap(({ prePos }) => prePos ?? []);
    for (const tile of tiles) {
      const [home] = homes.splice(Math.floor(stage.random() * homes.length), 1);
      tile.setPrePos(home);
      tweens.stop(tile.node);
      Object.assign(tile.node, home, { scale: 1, angle: 0, zIndex: 1 });
    }
  }

  /** It joins the chain, and somebody has lived through it. */
  protected override async solved(tiles: SlotTile[]): Promise<void> {
    const number = this.asked + 1;
    const link = this.child(`chain/idiom_${number}`);
    const { x, y } = link;
    this.sound('mainSound/pvb1');
    if (this.isLast) this.Win(3);
    this.loop('host', 'glad');
    this.sound(`sound/${number}`);
    Object.assign(link, { active: true, y: y + 90, opacity: 0 });
    await this.move(link, 0.5, { x, y, opacity: 255 }, 'backOut');
    if (this.hadEnd) return;
    this.loop('host', 'rest');
    for (const { node } of tiles) node.opacity = 0;
  }

  protected override missed(tiles: SlotTile[]): void {
    modules().uiControlModule.showMessageBox('错误');
    this.sound('mainSound/zaojulose');
    this.loop('host', 'cross');
    this.scheduleOnce(() => this.hadEnd || this.loop('host', 'rest'), 1.5);
    this.sendHome(tiles);
    this.mix();
  }
}
