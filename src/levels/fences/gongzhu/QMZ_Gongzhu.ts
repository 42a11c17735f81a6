// Wolf after wolf goes for the sheep. One that can get there is enough.
import type { BaseUnit } from '../BaseUnit';
import { FenceLevel } from '../FenceLevel';
import type { Cell } from '../search';

export class QMZ_Gongzhu extends FenceLevel {
  protected override readonly pause = 0.1;
  protected override readonly okVibrates = false;
  protected override get okStakeList(): BaseUnit[] {
    return [];
  }
  /**
   * Chosen once, when the level loads; wolves without a free way are led towards this sheep.
   */
  private LatelYang?: BaseUnit;

  override onLoad(): void {
    super.onLoad();
    this.LatelYang = this.grid.findLatelYang(this.grid.langUnitArr, this.grid.yangUnitArr);
  }

  protected override createrWoodNode(cell: Cell): void {
    super.createrWoodNode(cell);
    this.sound('zhuan');
  }

  protected override async setsOut(): Promise<void> {
    const { grid, LatelYang } = this;
    const { langUnitArr: wolves, yangUnitArr: sheep } = grid;
    // All ways are found before the first wolf moves, so no wolf's walk changes the way of the
    // next. An empty way means that he is fenced off.
    const ways = wolves.map((wolf) => grid.wayToAny(wolf, sheep));
    const others = wolves.map((wolf) => grid.findLatelYangPoint(wolf, LatelYang));
    const isLost = ways.some(({ length }) => length > 0);
    for (const [i, wolf] of wolves.entries()) {
      const isFree = ways[i].length > 0;
      await this.hunts(wolf, isFree ? ways[i] : others[i], isFree);
      if (isLost) this.scheduleOnce(() => this.loses(), 2);
    }
    if (!isLost) this.scheduleOnce(() => this.wins(), 2);
  }

  /** Up to the cell before a sheep, or before a stake. */
  private async hunts(wolf: BaseUnit, way: Cell[], isFree: boolean): Promise<void> {
    const { grid } = this;
    // The last cell of a way is its goal and is not entered. A way of three cells gives two steps,
    // a way of one gives none, and then he shakes his head as he does without a way.
    if (way.length < 2) {
      wolf.view?.baiTouAni();
      return;
    }
    for (const cell of way.slice(0, -1)) {
      // The unit changes its cell at once while its picture takes half a second; the wait of the
      // same length keeps the next step from starting early.
      grid.changeUnitToPos(wolf, cell);
      grid.changeNodePos(wolf, cell, 0.5);
      await this.wait(0.5);
    }
    if (!isFree) {
      wolf.view?.Lose();
      return;
    }
    wolf.view?.Win();
    // Not awaited, so the next wolf may set out while the puff still plays.
    void this.eats(grid.nearest(wolf, grid.yangUnitArr));
  }

  /**
   * The sheep is only made invisible and keeps her place, which the puff takes over, 20 higher.
   * Without a picture nothing happens.
   */
  private async eats(sheep?: BaseUnit): Promise<void> {
    const eaten = sheep?.m_item;
    if (!eaten) return;
    eaten.opacity = 0;
    const zd = this.child('GameArea/zd');
    Object.assign(zd, { x: eaten.x, y: eaten.y + 20, opacity: 255 });
    await this.play(zd, 'play');
    zd.opacity = 0;
  }

  private loses(): void {
    for (const { view } of this.grid.yangUnitArr) view?.Lose();
    this.Lose(1);
    this.sound('lose');
  }
  private wins(): void {
    for (const { view } of this.grid.yangUnitArr) view?.Win();
    this.Win(2);
    this.sound('win1');
  }
}
