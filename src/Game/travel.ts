// From one scene to another: one journey at a time, so that two levels can never meet in one scene.
import { managers, modules } from '../engines/gameEngine';
import { errors } from '../stage/errors';
import { mainRoot } from './MainRoot';

let isUnderWay = false;

/**
 * Runs the journey under the overlay, which comes first and always goes. False when it failed, or
 * when another one is under way: that one is not disturbed.
 */
export async function travel(journey: () => Promise<void>, trouble: string): Promise<boolean> {
  if (isUnderWay) return false;
  isUnderWay = true;
  const ui = modules().uiControlModule;
  void ui.showLoading();
  try {
    await journey();
    return true;
  } catch (error) {
    errors.report(error);
    ui.showMessageBox(trouble);
    return false;
  } finally {
    isUnderWay = false;
    ui.hideLoading();
  }
}

/** To the main menu, with all pages closed. */
export const backToMenu = (): Promise<boolean> =>
  travel(async () => {
    await managers().gameMgr.returnMainScene();
    mainRoot.UISystem.CloseAllPage();
  }, '没打开，再试一次吧');
