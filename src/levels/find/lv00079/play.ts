/*
 * Plays the level through in the orders that decide it. With the ticket sold during the draw the
 * goods come to 60 and the play wins; with a worthless ticket they stop at 40 and it loses, though
 * all is sold.
 */
import { drag, loses, tap, wait, waitFor, wins } from '../../../play/script';

const sell = (...names: string[]) => names.map((name) => tap(name, 1, 0.7));
const others = sell('kongtiao', 'fengshan', 'shafa', 'minghua', 'jinyu', 'gangqin', 'bingxiang');
/**
 * Needs the fridge sold first, which is why it follows `others`: that sale shows the floor waited
 * for here.
 */
const dig = [
  waitFor('fangchanzheng/floor'),
  drag('hammer', 'fangchanzheng/floor'),
  waitFor('fangchanzheng/fangchanzheng'),
  sell('fangchanzheng/fangchanzheng'),
].flat();

/**
 * In the last play the first drag sells nothing, as the television is off, and the ticket glides
 * home to be dragged again.
 */
export const plays = [
  wins(
    'the ticket is sold while its draw is on, the television last',
    wait(1),
    tap('tvBtn'),
    sell('caipiao'),
    others,
    dig,
    sell('dianshi'),
  ),
  wins(
    'the television goes right after the ticket',
    tap('tvBtn'),
    tap('caipiao', 1, 0.1),
    sell('dianshi'),
    others,
    dig,
  ),
  wins(
    'the last two are sold at once',
    tap('tvBtn'),
    others,
    dig,
    tap('caipiao', 1, 0.1),
    tap('dianshi', 1, 0.1),
  ),
  loses(
    'the ticket is sold before the draw',
    tap('caipiao'),
    tap('tvBtn'),
    others,
    dig,
    sell('dianshi'),
  ),
  loses(
    'the television goes before the ticket',
    tap('tvBtn'),
    tap('dianshi', 1, 0.7),
    sell('caipiao'),
    others,
    dig,
  ),
  wins(
    'the ticket is shown to the television, which is off at first',
    drag('caipiao', 'dianshi'),
    tap('tvBtn'),
    drag('caipiao', 'dianshi'),
    others,
    dig,
    sell('dianshi'),
  ),
];
