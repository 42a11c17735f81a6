import { InputSystem } from './System/InputSystem';
import { LevelSystem } from './System/LevelSystem';
import { UISystem } from './System/UISystem';

/** What the shell hands to its root at every start: all of them know the root. */
export const makeSystems = () => ({
  levelSystem: new LevelSystem(),
  uiSystem: new UISystem(),
  inputSystem: new InputSystem(),
});
