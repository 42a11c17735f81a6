/*
 * Adds to the shared result page a share button for ByteDance, a figure from the won level in
 * place of the trophy, and the ways onward. Both ways on ask for a fresh, paid level.
 */
import { device } from '../../../engines/device';
import type { Node } from '../../../stage/node';
import { mainRoot } from '../../MainRoot';
import type { WinPageArgs } from '../../pageArgs';
import { playAgain, playLevel } from '../../playLevel';
import { heroOfLevel } from './hero';
import { ResultPage } from './ResultPage';

export class WinPage extends ResultPage {
  /** Stands where nobody can. */
  trophy: Node | null = null;

  override async OnPageOpen(args: WinPageArgs): Promise<void> {
    const opened = super.OnPageOpen(args);
    const isShared = device.platform.startsWith('bytedance') && this.canShare;
    if (this.shareBtn) this.shareBtn.active = isShared;
    this.showHero();
    return opened;
  }

  private showHero(): void {
    const { trophy } = this;
    const hero = heroOfLevel(mainRoot.levelSystem.running?.hero);
    // Without a figure to show, the trophy stays.
    if (!trophy?.parent || !hero) return;
    trophy.active = false;
    // heroOfLevel shifts the figure so that its drawing is centred on 0; adding the trophy's place
    // centres it there.
    hero.x += trophy.x;
    hero.y += trophy.y;
    trophy.parent.addChild(hero);
  }

  protected lineFor({ winText, jyInde }: WinPageArgs): string {
    const file = mainRoot.levelSystem.running;
    // 0 is a proper ending, hence the test for undefined. An index without an ending falls through
    // to winText and then to the level's own line.
    const ending = jyInde === undefined ? undefined : file?.endings?.[jyInde];
    return ending || winText || file?.winLine || file?.record.winText || '';
  }

  async OnNextBtn(): Promise<void> {
    await playLevel(this.m_mode, { fresh: true, isPaid: true });
  }
  async OnRestartBtn(): Promise<void> {
    await playAgain(this.m_mode, { fresh: true, isPaid: true });
  }
}
