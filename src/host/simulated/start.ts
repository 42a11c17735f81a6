// Gives the page the interfaces of the host it poses as: `?host=oppo`, and with `&ads=fails` or
// `&ads=silent` a host whose ads do not load or never answer.
import type { Device } from '../../engines/device';
import type { Mood } from './audience';
import { simulatedHosts } from './hosts';
import { page } from './page';

export function simulate(device: Device, ads: string | null): void {
  const mood: Mood = ads === 'fails' || ads === 'silent' ? ads : 'works';
  device.hosts = simulatedHosts(device, { audience: page, mood });
}
