// What the game asks of the machine it runs on. The host half fills this in before the start; what
// stands here serves tests.
import type { HostInterfaces, Reading } from './services/miniGameContent/hosts';

/** Texts that outlive the run; a browser's own storage fits. */
interface TextStore {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
}

export type Platform =
  | 'browser'
  | 'wechat'
  | 'wechat-sub'
  | 'bytedance'
  | 'bytedance-sub'
  | 'vivo'
  | 'oppo'
  | 'huawei'
  /** Two more ids under which the Kuaishou host reports itself. */
  | 'kuaishou-android'
  | 'kuaishou-ios'
  | 'native';

export interface Device {
  /** Who runs the game. A phone's browser is a browser. */
  platform: Platform;
  system: 'android' | 'ios' | 'other';
  isMobile: boolean;
  /** The hosts' own interfaces, where they are there. Their adapters know what they answer. */
  hosts: HostInterfaces;

  storage: TextStore;
  /** The content of a JSON file; fails when it is not there or is none. */
  fetchJson(address: string): Promise<unknown>;
  /** Fetches a picture from anywhere and gives the name under which nodes can show it. */
  loadPicture(address: string): Promise<string>;
  /**
   * Readings of the machine's own sensors: how it moves, or how it is turned as alpha, beta and gamma.
   * Asks for permission where the player has to give it. What comes back ends it.
   */
  sense(kind: 'motion' | 'turn', call: (reading: Reading) => void): () => void;
  isOnline(): boolean;
  /**
   * Whether there is a newer edition of the game, whose files may have replaced those of this one.
   * Fails when nobody answers.
   */
  isOutdated(): Promise<boolean>;
  /** Begins the whole program anew. */
  reload(): void;
  openSocket(address: string): WebSocket;
  /** Milliseconds; where the machine can. */
  vibrate(time: number): void;
  /** A box of the machine's own, for which everything waits. Not all have one. */
  alert?(text: string): void;
  /** A web page beside the game. */
  openPage(address: string): void;
  /** Ends the app, where that is possible. */
  exit(): void;
}

const inMemory = (): TextStore => {
  const texts = new Map<string, string>();
  return {
    getItem: (key) => texts.get(key) ?? null,
    setItem: (key, value) => texts.set(key, value),
  };
};

export const makeDevice = (): Device => ({
  platform: 'browser',
  system: 'other',
  isMobile: false,
  hosts: {},
  storage: inMemory(),
  fetchJson: () => Promise.resolve({}),
  loadPicture: () => Promise.reject(new Error('no pictures here')),
  sense: () => () => {},
  isOnline: () => true,
  isOutdated: () => Promise.reject(new Error('no server here')),
  reload() {},
  openSocket: () => {
    throw new Error('no sockets here');
  },
  vibrate() {},
  openPage() {},
  exit() {},
});

export const device = makeDevice();

export const inSmallGameHost = (): boolean =>
  ['oppo', 'vivo'].includes(device.platform) || device.platform.startsWith('bytedance');
