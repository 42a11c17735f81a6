// The table of all places. A new one takes a few lines: sky or wall, what is far, the ground, the light.
import type { Table } from '../things/shapes';
import { country } from './country';
import { halls } from './halls';
import { indoors } from './indoors';
import { interiors } from './interiors';
import { lane } from './lane';
import { legends } from './legends';
import { outdoors } from './outdoors';
import { papers } from './papers';
import { streets } from './streets';
import { tales } from './tales';
import { today } from './today';
import { villageShop } from './village-shop';

export const places: Table = {
  ...outdoors,
  ...indoors,
  ...tales,
  ...today,
  ...papers,
  ...villageShop,
  ...lane,
  ...streets,
  ...country,
  ...interiors,
  ...halls,
  ...legends,
};
