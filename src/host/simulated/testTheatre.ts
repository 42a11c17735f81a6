// A simulated host in a test: what it shows is closed by a call.
import type { Device } from '../../engines/device';
import type { Advert, Mood, Theatre } from './audience';
import { simulatedHosts } from './hosts';

interface Shown extends Advert {
  close(isWatched: boolean): void;
}

export function pretendHost(
  device: Device,
  pose: Partial<Device>,
  mood: Mood = 'works',
): Theatre & { shown: Shown[]; said: string[] } {
  // Must come before the hosts are made, since the platform of the device decides which ones.
  Object.assign(device, pose);
  const shown: Shown[] = [];
  const said: string[] = [];
  const theatre: Theatre = {
    mood,
    audience: {
      screenWidth: 375,
      screenHeight: 667,
      say: (words) => void said.push(words),
      show(advert, closed) {
        const end = () => void shown.splice(shown.indexOf(one), 1);
        const one: Shown = {
          ...advert,
          close(isWatched) {
            end();
            closed(isWatched);
          },
        };
        shown.push(one);
        return () => {
          // After a close the advert is no longer in the list. Without this test indexOf would
          // give -1, and splice would take away the last of the others.
          if (shown.includes(one)) end();
        };
      },
    },
  };
  device.hosts = simulatedHosts(device, theatre);
  // It is the very theatre that the hosts use: a mood changed later decides their next answer.
  return Object.assign(theatre, { shown, said });
}
