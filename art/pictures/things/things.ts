// The table of all furniture, scenery and props.

import { belongings } from './belongings';
import { boxes } from './boxes';
import { court } from './court';
import { cupboards } from './cupboards';
import { everyday } from './everyday';
import { floors } from './floors';
import { furniture } from './furniture';
import { groceries } from './groceries';
import { household } from './household';
import { houses } from './houses';
import { kitchen } from './kitchen';
import { lane } from './lane';
import { magic } from './magic';
import { parlour } from './parlour';
import { plants } from './plants';
import { screens } from './screens';
import type { Table } from './shapes';
import { shop } from './shop';
import { streets } from './streets';
import { summer } from './summer';
import { temple } from './temple';
import { windows } from './windows';
import { workshop } from './workshop';
import { writing } from './writing';

/**
 * Joins the tables of the single modules into one, from name to drawing function. Spreading copies
 * the functions without calling them, so no entry is drawn here. If two tables share a name, the
 * one spread later wins without a warning, which makes the order matter. A new table has to be
 * added here before its names can be found through this one.
 */
export const things: Table = {
  ...furniture,
  ...cupboards,
  ...windows,
  ...parlour,
  ...screens,
  ...kitchen,
  ...household,
  ...lane,
  ...shop,
  ...groceries,
  ...houses,
  ...streets,
  ...plants,
  ...workshop,
  ...temple,
  ...magic,
  ...writing,
  ...floors,
  ...court,
  ...boxes,
  ...everyday,
  ...summer,
  ...belongings,
};
