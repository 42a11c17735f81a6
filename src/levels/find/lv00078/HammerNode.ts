import { Hammer } from '../Hammer';

export class HammerNode extends Hammer {
  protected readonly clip = 'sz';
  protected readonly blow = 'suizhuan';
  protected readonly hole = 'sz';
  protected readonly treasure = 'jinzhuan';
}
