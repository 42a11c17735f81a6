// From one scene to another: one journey at a time, so that two levels can never meet in one scene.
import { gameEngine, managers, modules, services } from '../engines/gameEngine';
import { UI_Z_INDEX } from '../engines/modules/uiModule/uiModule';
import { InputBlocker } from '../stage/button';
import { errors } from '../stage/errors';
import type { Node } from '../stage/node';
import { instantiate, type NodeData, prefab, size } from '../stage/scene';
import { stage, thumbSize } from '../stage/stage';
import type { TouchEvent } from '../stage/touch';
import { tween } from '../stage/tween';
import { GAME_EVENT, PAGE } from './Enum';
import { mainRoot } from './MainRoot';

let isUnderWay = false;
export const isTravelling = (): boolean => isUnderWay;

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

/** As far as a second tap falls from the first. */
const spot = prefab('cover', size(2 * thumbSize.units, 2 * thumbSize.units), InputBlocker);

function layForAMoment(data: NodeData): Node {
  const node = mainRoot.UIRoot.addChild(instantiate(data));
  node.zIndex = UI_Z_INDEX.LOADING;
  tween(node)
    .wait(0.5)
    .call(() => node.destroy())
    .start();
  return node;
}

/** Whoever tapped twice on the way meant the thing that is gone now. */
export function arrive(): void {
  services().localStorageSrv.tellTrouble();
  layForAMoment(cover);
}

/**
 * The level goes on, unless another page still lies over it. It can be played at once, but not where
 * the tap fell that closed the page: a second one there was meant for the page.
 */
export function wakeLevel(tap?: TouchEvent): void {
  const { pageMap } = mainRoot.uiSystem;
  if (pageMap.has(PAGE.TIPSPAGE) || pageMap.has(PAGE.PAUSEPAGE)) return;
  gameEngine.emit(GAME_EVENT.GAME_RESUME);
  if (!tap) return;
  const node = layForAMoment(spot);
  node.position = mainRoot.UIRoot.fromWorld(tap.location);
  node.scale = stage.growth;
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
