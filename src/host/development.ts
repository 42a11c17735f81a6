// What the address can ask for while the game is being built and tested:
//   ?level=<bundle>/<prefab>&mode=2   starts a level    ?host=oppo   plays another host
//   ?stepped   time goes on only by `tessarin.pass(seconds)`    ?renderer=canvas
import { device } from '../engines/device';
import { poseAs } from '../engines/pose';
import { Player } from '../play/player';
import { stage } from '../stage/stage';
import type { Screen, ScreenOptions } from './screen';

export interface Tools {
  /** The first live node of a name, in page pixels. */
  where(path: string): { x: number; y: number } | null;
  pass(seconds: number): Promise<void>;
}

declare global {
  interface Window {
    tessarin: Tools;
  }
}

export function readAddress(): { screen: ScreenOptions; begin(screen: Screen): void } {
  const address = new URLSearchParams(location.search);
  poseAs(device, address.get('host'));
  const stepped = address.has('stepped');
  const renderer = address.get('renderer') === 'canvas' ? 'canvas' : 'webgl';
  if (stepped) stage.reset(1);
  return {
    screen: { stepped, renderer },
    begin(screen) {
      const player = new Player();
      window.tessarin = {
        where(path) {
          const node = player.find(path);
          if (!node) return null;
          const { x, y, width, height } = node.ownBox;
          return screen.toPage({ x: x + width / 2, y: y + height / 2 });
        },
        async pass(seconds) {
          await player.pass(seconds);
          screen.draw();
        },
      };
    },
  };
}
