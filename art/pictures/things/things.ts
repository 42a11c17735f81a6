// The table of all furniture, scenery and props.
import { furniture } from './furniture';
import { household } from './household';
import { screens } from './screens';
import type { Table } from './shapes';

export const things: Table = { ...furniture, ...screens, ...household };
