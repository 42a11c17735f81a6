// The same trick again, with ten suns: two arrows at once would leave none.
import { SunLevel } from '../suns/SunLevel';

export class level4 extends SunLevel {
  protected readonly most = 9;
  protected readonly wanted = 9;
  protected readonly friend = 'crab';
}
