// How the framework's own parts reach each other: through the facade, which imports all of them.
// Everything else imports these functions from `gameEngine.ts`.
import type { GameEngine } from './gameEngine';

declare global {
  /** The one facade. */
  var XqCore: GameEngine;
}

function facade(): GameEngine {
  if (!globalThis.XqCore) throw new Error('#95错误 框架引擎未初始化 || 未添加到全局变量');
  return XqCore;
}

export const services = () => facade().getServices();
export const managers = () => facade().getManagers();
export const modules = () => facade().getModules();
