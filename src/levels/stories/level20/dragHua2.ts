import type { Gestures } from '../../baseScript/gestures';
import { FlowerPiece, tapTravel } from '../flowers/FlowerPiece';
import type { level20 } from './level20';

/** What can be given to the two in love, and what can be made of it. */
export class dragHua2 extends FlowerPiece<level20> {
  /** How many small flowers 花 has taken in. */
  huaCount = 0;

  protected readonly rules: Record<string, Gestures> = {
    Hua: {
      ...this.grows,
      tap: () => (this.isBunch ? this.level.sound('bunch') : this.grows.tap?.()),
      drop: { 1: () => this.offer(this.isBunch ? 'loose' : 'en') },
    },
    Guo: {
      drop: { 1: () => this.offer('pot') },
      tap: () => void this.level.showGuo(),
      tapTravel,
    },
    Zhu: {
      drop: { 1: () => this.hides(), 4: () => this.hides() },
      // Also for a finger that has wandered off.
      tap: () => this.level.sound('press'),
      hold: {
        seconds: 0.5,
        needed: () => true,
        run: () => void this.level.showZhuLian(),
      },
    },
    meat: {
      drop: {
        0: () => this.blooms('raw'),
        1: () => this.blooms('chaofeng'),
        4: () => this.blooms('raw'),
      },
      tap: () => this.blooms('raw'),
      tapTravel,
    },
    HuaShu: {
      drop: this.forBoth(() => void this.level.HuaShuGo()),
      tap: () => this.level.clickGou1(),
      tapTravel,
    },
    Zhu1: {
      drop: this.forBoth(() => void this.level.ZhuLianGo()),
      tap: () => this.level.clickGou(),
      tapTravel,
    },
    // The small flowers
    '*': {
      drop: { 1: () => this.offer('en'), 2: () => this.join(), 5: () => this.join() },
      answers: { Guo: 'bunch', Zhu: 'bunch' },
      tap: () => this.join(),
      tapTravel,
    },
  };

  /** Between the two in love, or for one of them; the one who is alone has no use for it. */
  private forBoth(given: () => void): Gestures['drop'] {
    const meets = () => {
      // A curtain that hides them from the one who looks on is as good.
      const isMeant = this.under?.name !== 'Gou' || this.level.isSongHua;
      if (isMeant) return given();
      this.goHome();
      this.level.sound('notMe');
    };
    return { 1: meets, 4: given };
  }

  protected override isFull(): void {
    void this.level.changeHuaColor();
  }

  /** Bamboo brought to anybody becomes a curtain between the two, once they want one. */
  private hides(): void {
    if (this.level.isSongHua) {
      void this.level.hidesBehindBamboo();
      return;
    }
    if (this.under?.name !== 'between') {
      this.offer('panda');
      return;
    }
    this.goHome();
    this.level.sound('panda');
  }

  /** Whoever has made pork by mistake gets the flowers back. */
  private blooms(why: string): void {
    this.goHome();
    void this.level.bloomsAgain(why);
  }

  private offer(what: string): void {
    const dog = this.under;
    this.goHome();
    if (dog) void this.level.feedGou(dog.name, what);
  }

  /** A small flower goes to the one in the middle. */
  private join(): void {
    const { node, level } = this;
    const flower = level.piece('Hua') as dragHua2;
    if (!flower.isBunch) {
      this.goHome();
      flower.addFlower();
      return;
    }
    this.canMove = false;
    void level.tie(node, ++flower.huaCount);
  }
}
