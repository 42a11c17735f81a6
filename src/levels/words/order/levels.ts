// What single levels do otherwise, under the names they are known by.
import { modules } from '../../../engines/gameEngine';
import type { Target } from '../../slots/row';
import type { SlotTile } from '../../slots/SlotTile';
import { OrderLevel } from './OrderLevel';

/**
 * Levels with nothing of their own still need a class, because the scene looks them up in scripts
 * by name.
 */
class level25 extends OrderLevel {}
class level26 extends OrderLevel {}
class level27 extends OrderLevel {}
class level28 extends OrderLevel {}

/**
 * Sounds different from those of OrderLevel; level32 to level34 take them over.
 */
class level31 extends OrderLevel {
  protected override readonly rightSound: string = 'mainSound/win';
  protected override readonly wrongSound: string = 'mainSound/lose';
}
class level32 extends level31 {}
class level33 extends level31 {}
class level34 extends level31 {}

/**
 * Inherits from level34 but sets both sounds back to the values of OrderLevel.
 */
class level91 extends level34 {
  protected override readonly rightSound = 'mainSound/zaojuwin';
  protected override readonly wrongSound = 'mainSound/zaojulose';
}

class level127 extends OrderLevel {
  protected override readonly rippleBelow = 0;

  /** A word that lies in the row stays there; another one goes back. */
  protected override targetOver(): Target {
    // A string instead of a slot number: targetAt passes it on, and SentenceRow.drop leaves it to
    // Row, so no word makes room.
    return 'beside';
  }
}
class level128 extends level127 {}
class level130 extends level127 {}

class level186 extends OrderLevel {
  protected override readonly rippleBelow = 0;
  protected override readonly placeSound = 'mainSound/click';
  protected override readonly praised = 1.5;
  /** That nothing is left to take back was said a moment ago. */
  private isEject = false;

  protected override takeBack(tiles: SlotTile[]): void {
    this.sound('mainSound/click');
    super.takeBack(tiles);
    // An empty list means that nothing was taken back. The message is held back during the pause
    // and after the end.
    if (tiles.length > 0 || this.isEject || this.hadEnd) return;
    modules().uiControlModule.showMessageBox('无法继续撤回');
    this.isEject = true;
    // Opens the way for the next message after 1.5 seconds; without it the player would be told
    // only once.
    this.scheduleOnce(() => {
      this.isEject = false;
    }, 1.5);
  }

  /**
   * Goes straight to losing, without the losing sound, the cross host or a joke.
   */
  protected override missed(): void {
    this.directLose();
  }
}

/**
 * The keys must match the level name, or the script that a table gives, since scene.ts picks the
 * class by it.
 */
export const scripts: Record<string, typeof OrderLevel> = {
  level25,
  level26,
  level27,
  level28,
  level31,
  level32,
  level33,
  level34,
  level91,
  level127,
  level128,
  level130,
  level186,
};
