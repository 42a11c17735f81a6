// Shows any prefab, scene or level for pictures, on a clock that only goes on when it is told to.
//   look.html?name=normalMode/Level/Level_10&play=0

import { device } from '../engines/device';
import { poseAs } from '../engines/pose';
import { packs } from '../packs';
import { levelNamed, openLevel, prepare } from '../play/open-level';
import { Player } from '../play/player';
import { playsOf } from '../play/plays-of';
import { run } from '../play/script';
import { bundles } from '../stage/bundles';
import { errors } from '../stage/errors';
import { inside, type NodeData, node } from '../stage/scene';
import { stage } from '../stage/stage';
import { fetchPacksFrom } from './packs';
import { Screen } from './screen';

declare global {
  interface Window {
    /** Given by the tool that takes the pictures, each as the address of its data. */
    shoot?: (words: string, picture: string) => Promise<void>;
    report?: (result: { plays: string[]; error?: string }) => void;
  }
}

const address = new URLSearchParams(location.search);
const name = address.get('name') ?? '';

for (const pack of packs) bundles.define(pack);
fetchPacksFrom('packs');
stage.reset(Number(address.get('seed') ?? 1));
const renderer = address.get('renderer') === 'webgl' ? 'webgl' : 'canvas';
const screen = await Screen.open(document.body, { renderer, stepped: true });

const shoot = async (words: string) => {
  screen.draw();
  // Taken from the canvas at once: what the browser shows can be a frame behind.
  await window.shoot?.(words, screen.canvas.toDataURL());
};

async function show(): Promise<string[]> {
  const level = levelNamed(name);
  // Its pack has letters that the others leave out. While it is broken, other things can be looked at.
  await bundles.item('scene', 'start/start').catch(() => {});
  if (level) {
    const plays = await playsOf(level);
    const play = plays[Number(address.get('play') ?? 0)];
    poseAs(device, play?.host ?? null);
    await openLevel(level);
    await new Player().pass(0.1);
    await shoot('start');
    if (play) await run(play, shoot);
    return plays.map((one) => one.name);
  }
  const [bundle] = name.split('/');
  await bundles.load(bundle);
  await prepare();
  if (bundles.names('scene').includes(name)) stage.run(await bundles.item('scene', name));
  else {
    const data = await bundles.item<NodeData>('prefab', name);
    stage.run([node('Canvas', inside(data, data.name))]);
  }
  await new Player().pass(Number(address.get('seconds') ?? 2));
  await shoot(name);
  return [];
}

try {
  const plays = await show();
  const error = errors.list.map(String).join('; ') || undefined;
  window.report?.({ plays, error });
} catch (error) {
  await shoot('stuck');
  window.report?.({ plays: [], error: (error as Error).message });
}
