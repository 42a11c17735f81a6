// What the rest of the game relies on of the shell's systems.
import type { LevelRecord } from '../levels/record';
import type { PAGE } from './Enum';

/** What a page is opened with; each page knows more of it. */
export interface PageArgs {
  mode: number;
  onReward?: () => void;
  onClose?: () => void;
  [more: string]: unknown;
}

export interface UISystem {
  /** Done when the page has finished its opening animation. */
  OpenPage(name: PAGE, args: PageArgs): Promise<void>;
  HidePage(name: PAGE): void;
  ShowPage(name: PAGE): void;
  ClosePage(name: PAGE): void;
  CloseAllPage(): void;
}

export interface LevelSystem {
  GetSignleLevelInfo(mode: number, level?: number): (LevelRecord & { id: number }) | undefined;
  GetCurrLevel(mode: number): number;
  AddLevel(mode: number, step?: number): void;
  PassLevel(level: number, mode: number): void;
  LoadLevel(bundleName: string, mode: number, level?: number): Promise<void>;
}

export interface InputSystem {
  enableInput: boolean;
}
