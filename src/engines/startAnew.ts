// A page asks for its code once. When some of it never came, or an update has taken it away, only a
// new page helps; it goes on where the old one could not.
import { bundles } from '../stage/bundles';
import { inTime } from '../stage/in-time';
import { services } from './core';
import { device } from './device';

const key = 'go-on';
/** Nobody stands before a closed door for longer, in seconds. */
const patience = 4;
/** What this page was begun for. */
let reason = '';

/** What the last page could not open, once. */
export function takeGoal(): string {
  const storage = services().localStorageSrv;
  reason = storage.getStorage(key);
  if (reason) storage.setStorage(key, '');
  return reason;
}

/**
 * After something did not open. True when a new page begins, where that helps; the same goal brings
 * only one by itself, the next one needs a tap.
 */
export async function startAnew(goal: string): Promise<boolean> {
  const isSecond = goal === reason;
  reason = '';
  if (isSecond || !device.isOnline()) return false;
  try {
    const isOutdated = await inTime(device.isOutdated(), patience);
    if (!isOutdated && !bundles.lacksCode) return false;
  } catch {
    // No line: what is missing may still be there.
    return false;
  }
  services().localStorageSrv.setStorage(key, goal);
  device.reload();
  return true;
}
