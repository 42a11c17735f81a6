// 水, and the 氵 that the first watering frees.
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level12 } from './level12';

export class dragShui extends ScenePiece<level12> {
  /**
   * The numbers are those given to box in the scene: 1 is kuafuMouth, 2 is either of the two field
   * spots. Both pieces share this table, so a drop does the same whichever water it is.
   */
  private readonly water = {
    1: () => void this.drink(),
    2: () => void this.pour(),
  };

  protected readonly rules: Record<string, Gestures> = {
    // Whoever taps the water or drops it anywhere hears the river.
    shui: { drop: this.water, tap: () => this.level.clickWeiShui(), answers: { Ri: 'far' } },
    sandianshui: { drop: this.water, stuck: () => !this.level.canSandianshuiDrag },
  };

  private async drink(): Promise<void> {
    const { level, node } = this;
    level.canMove = false;
    level.sound('drink');
    void level.play('kuafu', 'Kua_He');
    // Two seconds is also the length of the Kua_He clip, so the water is gone just as he finishes.
    await level.move(node, 2, { scale: 0, opacity: 0 });
    level.sound('thirthty');
    level.loop('kuafu', 'Kua_Ke');
    await level.wait(2);
    await level.kuaDie();
  }

  private pour(): Promise<void> {
    const { level, node } = this;
    return level.locked(async () => {
      await level.move(node, 0.5, { x: -124, y: -165 });
      await level.move(node, 0.2, { angle: 70 });
      level.sound('jiaoshui');
      level.show('drops');
      void level.play('drops', 'animation');
      await level.wait(1);
      level.hide('drops');
      await level.move(node, 0.2, { opacity: 0 });
      level.hide(node);
      // changeTian sets isChangeTian, so the first pour raises the seedling and the second one the
      // stalk.
      await (level.isChangeTian ? level.changeMiao() : level.changeTian());
    });
  }
}
