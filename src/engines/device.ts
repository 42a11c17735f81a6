// What the game asks of the machine it runs on. The host half fills this in before the start; what
// stands here serves tests.

/** Texts that outlive the run; a browser's own storage fits. */
export interface TextStore {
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

/** The hosts' own interfaces, where they are there. Their adapters know what they answer. */
export interface HostInterfaces {
  tt?: {
    getSystemInfo?(options: { success(info: { appName: string }): void }): void;
    getLaunchOptionsSync?(): { showFrom?: unknown; scene?: unknown };
    addShortcut?(options: { success(): void; fail(): void }): void;
    checkShortcut?(options: {
      success(answer: { status: { exist: boolean } }): void;
      fail(error: { errMsg: string }): void;
    }): void;
  };
  /** OPPO and vivo. */
  qg?: { exitApplication(options: object): void };
  qq?: {
    exitMiniProgram(options: { success(): void; fail(): void; complete(): void }): void;
  };
}

export interface Device {
  /** Who runs the game. A phone's browser is a browser. */
  platform: Platform;
  system: 'android' | 'ios' | 'other';
  isMobile: boolean;
  hosts: HostInterfaces;

  storage: TextStore;
  /** The content of a JSON file; fails when it is not there or is none. */
  fetchJson(address: string): Promise<unknown>;
  openSocket(address: string): WebSocket;
  /** Milliseconds; where the machine can. */
  vibrate(time: number): void;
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
  openSocket: () => {
    throw new Error('no sockets here');
  },
  vibrate() {},
  openPage() {},
  exit() {},
});

export const device = makeDevice();
