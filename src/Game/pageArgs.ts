// What the pages are opened with.
import type { PAGE } from './Enum';

export interface PageArgs {
  mode: number;
  onReward?: () => void;
  onClose?: () => void;
}

export interface InGamePageArgs extends PageArgs {
  title: string;
  tips: string;
}

export interface TipsPageArgs extends PageArgs {
  tips: string;
}

export interface WinPageArgs extends PageArgs {
  /** The level's number in its mode. */
  id: number;
  /** The level's `level` text. */
  index: string;
  /** Words that the level hands over itself. */
  winText?: string;
  /** Which of the level's endings was reached. */
  jyInde?: number;
}

export interface LosePageArgs extends PageArgs {
  /** The level's `level` text. */
  index: string;
  loseText?: string;
  tips: string;
}

export interface ArgsOf extends Record<PAGE, PageArgs> {
  [PAGE.INGAMEPAGE]: InGamePageArgs;
  [PAGE.TIPSPAGE]: TipsPageArgs;
  [PAGE.WINPAGE]: WinPageArgs;
  [PAGE.LOSEPAGE]: LosePageArgs;
}
