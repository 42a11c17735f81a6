// The game on a page.
import { gameEngine } from '../engines/gameEngine';
import { firstPacks, packs } from '../packs';
import { bundles } from '../stage/bundles';
import { stage } from '../stage/stage';
import { usePage } from './device';
import { listenToPage } from './input';
import { PageKeyboard } from './keyboard';
import { fetchPacksFrom } from './packs';
import { Screen } from './screen';
import { PageSpeaker } from './sound';

/** A function, because a module that waits would be waited for by what it imports. */
async function begin(): Promise<void> {
  for (const pack of packs) bundles.define(pack);
  fetchPacksFrom('packs');
  for (const id of firstPacks) bundles.fetchAhead(id);
  usePage();
  stage.reset(Date.now());
  // Poses, single levels and stepped clocks are for those who build the game.
  const tools =
    import.meta.env.MODE === 'production'
      ? null
      : await (await import('./development')).readAddress();
  const [screen] = await Promise.all([
    Screen.open(document.body, tools?.screen),
    // The second one too: between them nobody could be told of a failure.
    ...['start/start', 'start/loading'].map((name) => bundles.item('scene', name)),
  ]);
  listenToPage(screen);
  new PageKeyboard(screen);
  // Some browsers are set to make no sound at all.
  if ('AudioContext' in window) new PageSpeaker();
  await gameEngine.loadScene('start');
  document.getElementById('opening')?.remove();
  tools?.begin(screen);
}

void begin();
