// How the device moves and how it is turned, from the browser.
import type { Device } from '../engines/device';

/** Some phones want the player's word first, and only take the question during a touch. */
async function isAllowed(kind: typeof DeviceMotionEvent | typeof DeviceOrientationEvent) {
  const ask = (kind as { requestPermission?(): Promise<string> }).requestPermission;
  try {
    return !ask || (await ask.call(kind)) === 'granted';
  } catch {
    return false;
  }
}

export const sense: Device['sense'] = (kind, call) => {
  const owner = new AbortController();
  const { signal } = owner;
  const moved = ({ accelerationIncludingGravity: all }: DeviceMotionEvent) =>
    call({ x: all?.x ?? 0, y: all?.y ?? 0, z: all?.z ?? 0 });
  const turned = ({ alpha, beta, gamma }: DeviceOrientationEvent) =>
    call({ x: alpha ?? 0, y: beta ?? 0, z: gamma ?? 0 });
  const listen = async () => {
    const event = kind === 'motion' ? window.DeviceMotionEvent : window.DeviceOrientationEvent;
    if (!event || !(await isAllowed(event)) || signal.aborted) return;
    if (kind === 'motion') window.addEventListener('devicemotion', moved, { signal });
    else window.addEventListener('deviceorientation', turned, { signal });
  };
  void listen();
  return () => owner.abort();
};
