// What the address can ask for while the game is being built and tested:
//   ?level=<bundle>/<prefab>&mode=2   starts a level, &topic=7 one of its topics if it has many
//   ?host=oppo   plays another host, with simulated ads; &ads=fails or &ads=silent for one without any
//   ?stepped   time goes on only by `tessarin.pass(seconds)`    ?renderer=canvas or webgl
import { device } from '../engines/device';
import { poseAs } from '../engines/pose';
import { mainRoot } from '../Game/MainRoot';
import { levels } from '../levels/known';
import { levelNamed, modeOf } from '../play/open-level';
import { Player } from '../play/player';
import { middleOf } from '../stage/geometry';
import { stage } from '../stage/stage';
import { every } from '../stage/time';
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

/** As soon as the main menu is there. */
function openLevel(player: Player, name: string, address: URLSearchParams): void {
  const folder = levelNamed(name);
  if (!folder) throw new Error(`no level "${name}"`);
  const level = levels[folder];
  const [mode, topic] = ['mode', 'topic'].map((one) => address.get(one));
  const known = topic === null ? undefined : { ...level.record, sourceLevel: Number(topic) };
  const inMode = mode === null ? modeOf(level) : Number(mode);
  const look = every(0.1, () => {
    if (!player.find('startBtnAni')) return;
    look.cancel();
    void mainRoot.levelSystem.openLevel(level, inMode, {}, known);
  });
}

export async function readAddress(): Promise<{
  screen: ScreenOptions;
  begin(screen: Screen): void;
}> {
  const address = new URLSearchParams(location.search);
  if (address.has('host')) {
    poseAs(device, address.get('host'));
    (await import('./simulated/start')).simulate(device, address.get('ads'));
  }
  const stepped = address.has('stepped');
  const renderer = (['webgl', 'canvas'] as const).find((name) => name === address.get('renderer'));
  if (stepped) stage.reset(1);
  return {
    screen: { stepped, renderer },
    begin(screen) {
      const player = new Player();
      window.tessarin = {
        where(path) {
          const node = player.find(path);
          if (!node) return null;
          return screen.toPage(middleOf(node.ownBox));
        },
        async pass(seconds) {
          await player.pass(seconds);
          screen.draw();
        },
      };
      const level = address.get('level');
      if (level) openLevel(player, level, address);
    },
  };
}
