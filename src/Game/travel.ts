// From one scene to another: one journey at a time, so that two levels can never meet in one scene.
import { managers, modules, services } from '../engines/gameEngine';
import { UI_Z_INDEX } from '../engines/modules/uiModule/uiModule';
import { InputBlocker } from '../stage/button';
import { errors } from '../stage/errors';
import { instantiate, prefab, size } from '../stage/scene';
import { tween } from '../stage/tween';
import { mainRoot } from './MainRoot';

let isUnderWay = false;

/**
 * Runs the journey under the overlay, which comes first and always goes. False when it failed, or
 * when another one is under way: that one is not disturbed.
 */
export async function travel(
  journey: () => Promise<void>,
  trouble?: string,
  goal?: string,
): Promise<boolean> {
  if (isUnderWay) return false;
  isUnderWay = true;
  const ui = modules().uiControlModule;
  void ui.showLoading();
  try {
    await journey();
    return true;
  } catch (error) {
    errors.report(error);
    await ui.showTrouble(trouble, goal);
    return false;
  } finally {
    isUnderWay = false;
    ui.hideLoading();
  }
}

/** Lies over what goes or has just come: the second tap of a fast double tap does nothing there. */
export const cover = prefab('cover', size(6000, 6000), InputBlocker);

/** Whoever tapped twice on the way meant the thing that is gone now. */
export function arrive(): void {
  services().localStorageSrv.tellTrouble();
  const node = mainRoot.UIRoot.addChild(instantiate(cover));
  node.zIndex = UI_Z_INDEX.LOADING;
  tween(node)
    .wait(0.5)
    .call(() => node.destroy())
    .start();
}

/** To the main menu, with all pages closed. */
export async function backToMenu(): Promise<boolean> {
  const isThere = await travel(async () => {
    await managers().gameMgr.returnMainScene();
    mainRoot.UISystem.CloseAllPage();
  });
  if (isThere) arrive();
  return isThere;
}
