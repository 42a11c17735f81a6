// The same trick again, with ten suns: two arrows at once would leave none.
import { SunLevel } from '../suns/SunLevel';

export class level4 extends SunLevel {
  protected readonly most = 9;
  protected readonly wanted = 9;
  protected readonly friend = 'crab';
  private isWarned = false;

  /** Two arrows for the last two suns: the first time the crab cries out. */
  protected override holdsBack(): boolean {
    if (this.isWarned || this.isAlong || this.up.size > 2) return false;
    this.isWarned = true;
    this.tell('dark');
    return true;
  }
}
