// How the framework's own parts reach each other: through the facade, which imports all of them.
// Everything else imports these functions from `gameEngine.ts`.
import type { GameEngine } from './gameEngine';

declare global {
  /** The one facade. */
  var XqCore: GameEngine;
}

export const services = () => XqCore.getServices();
export const managers = () => XqCore.getManagers();
export const modules = () => XqCore.getModules();
