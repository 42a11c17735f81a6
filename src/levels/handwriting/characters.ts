// What the game knows of characters, once a mode that writes is there.
import type { ziManager } from '../../engines/managers/ziManager';
import { ZiIndex } from './ZiIndex';
import { ziDi_json } from './zi_json';
import { ziDi_jsonWT } from './zi_jsonTwo';
import { ziBi_json } from './ziBi_json';

const one = new ZiIndex(ziDi_json(), 1);
const two = new ZiIndex(ziDi_jsonWT(), 2);

/** Tells a manager all of it. */
export function taught(manager: ziManager): ziManager {
  manager.fill(ziBi_json(), one, two);
  return manager;
}
