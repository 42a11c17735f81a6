// What the page can do for the game.
import { type Device, device } from '../engines/device';
import { loadPicture } from './pictures';
import { isOutdated } from './renew';
import { sense } from './sensors';

declare global {
  /** An app that runs the game says here who it is, before the game's own code comes. */
  var tessarinHost: Partial<Device> | undefined;
}

function systemOf(agent: string): typeof device.system {
  if (/android/i.test(agent)) return 'android';
  // Newer tablets of that maker call themselves computers, but have fingers on them.
  const isTablet = /macintosh/i.test(agent) && navigator.maxTouchPoints > 1;
  return /iphone|ipad|ipod/i.test(agent) || isTablet ? 'ios' : 'other';
}

export function usePage(): void {
  device.system = systemOf(navigator.userAgent);
  device.isMobile = device.system !== 'other';
  try {
    device.storage = window.localStorage;
  } catch {
    // Forbidden by the browser's settings.
    const setItem = () => {
      throw new Error('no storage');
    };
    device.storage = { getItem: () => null, setItem };
  }
  device.fetchJson = async (address) => {
    const answer = await fetch(address);
    if (!answer.ok) throw new Error(`${address}: ${answer.status}`);
    return answer.json();
  };
  Object.assign(device, { loadPicture, sense });
  device.isOnline = () => navigator.onLine;
  device.isOutdated = isOutdated;
  device.reload = () => location.reload();
  device.openSocket = (address) => new WebSocket(address);
  device.vibrate = (time) => void navigator.vibrate?.(time);
  device.alert = (text) => window.alert(text);
  device.openPage = (address) => void window.open(address, '_blank', 'noopener');
  Object.assign(device, globalThis.tessarinHost);
}
