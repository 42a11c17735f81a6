/*
 * Names the scene nodes and the clip for breaking open the tiles.
 */
import { Hammer } from '../Hammer';

export class lv00079Hammer extends Hammer {
  protected readonly clip = 'floor';
  protected readonly blow = 'suizhuanSpine';
  protected readonly hole = 'suizhuan';
  protected readonly treasure = 'fangchanzheng';
}
