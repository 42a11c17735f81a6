// The table of all furniture, scenery and props.
import { dragon } from './dragon';
import { finds } from './finds';
import { furniture } from './furniture';
import { household } from './household';
import { lane } from './lane';
import { outdoors } from './outdoors';
import { screens } from './screens';
import type { Table } from './shapes';
import { temple } from './temple';
import { workshop } from './workshop';

export const things: Table = {
  ...furniture,
  ...screens,
  ...household,
  ...lane,
  ...outdoors,
  ...temple,
  ...dragon,
  ...workshop,
  ...finds,
};
