// How menus and pages start levels.
import { gameConfig } from '../engines/configs/gameConfig';
import type { GAME_MODE, ModeKey } from '../engines/configs/gameMode';
import { modules, services } from '../engines/gameEngine';
import { mainRoot } from './MainRoot';

interface Start {
  /** The mode's current level when not told. */
  level?: number;
  /** A new attempt, for which no tip has been shown yet; a retry keeps what was shown. */
  fresh?: boolean;
  /** Takes the mode's power, once the level stands: one that does not open costs nothing. */
  isPaid?: boolean;
  /** Runs just before the old scene goes. */
  leave?: () => void;
}

/** True when the level stands. */
export async function playLevel(
  mode: GAME_MODE,
  { level, isPaid = false, ...opening }: Start = {},
): Promise<boolean> {
  return pays(mode, isPaid, await mainRoot.levelSystem.open(mode, level, opening));
}

/** The level on the screen once more, also when it has just been won. */
export async function playAgain(
  mode: GAME_MODE,
  { isPaid = false, ...opening }: Omit<Start, 'level'> = {},
): Promise<boolean> {
  return pays(mode, isPaid, await mainRoot.levelSystem.again(mode, opening));
}

function pays(mode: GAME_MODE, isPaid: boolean, isOpen: boolean): boolean {
  if (isOpen && isPaid) services().userSrv.setPower(-gameConfig.MODE_POWER[mode], true, true);
  return isOpen;
}

export const hasPowerFor = (mode: ModeKey): boolean =>
  services().userSrv.getPower() >= gameConfig.MODE_POWER[mode];

export const offerPower = (): void =>
  modules().uiControlModule.showUserPropGet(gameConfig.ADD_ONCE_POWER);
