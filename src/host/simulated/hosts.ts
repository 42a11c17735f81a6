// Small stand-ins for the hosts, as far as the game uses them.
import type { Device, Platform } from '../../engines/device';
import type {
  AppBridge,
  GameHost,
  GameRecorder,
  HostInterfaces,
  QuickGameHost,
  Reading,
} from '../../engines/services/miniGameContent/hosts';
import { every } from '../../stage/time';
import { nativeAd, portalAd, rewardedVideo, templateAd } from './ads';
import { answer, type Theatre } from './audience';

function recorder(): GameRecorder {
  let isRunning = false;
  let stopped: Parameters<GameRecorder['onStop']>[0] = () => {};
  return {
    start() {
      isRunning = true;
    },
    stop() {
      // Only a running recording is reported, and from within the call of stop. A stop without a
      // start, or a second one, tells the listener nothing.
      if (isRunning) stopped({ videoPath: 'simulated/clip' });
      isRunning = false;
    },
    onStop(call) {
      stopped = call;
    },
  };
}

/** The device lies still on a table. */
function sensor(lies: Reading) {
  const calls = new Set<(reading: Reading) => void>();
  let clock: { cancel(): void } | undefined;
  return {
    start() {
      // A second start replaces the clock. Otherwise the first would go on with nobody holding
      // what cancels it, and readings would come twice.
      clock?.cancel();
      clock = every(0.1, () => {
        for (const call of [...calls]) call(lies);
      });
    },
    stop: () => clock?.cancel(),
    on: (call: (reading: Reading) => void) => void calls.add(call),
    // Forgets all listeners, whichever one is passed in. The clock itself runs on until stop.
    off: () => calls.clear(),
  };
}

function miniGameHost(theatre: Theatre): GameHost {
  const { audience } = theatre;
  // One ad and one recorder for the life of the host: asking for them again gives the same object,
  // with the listeners it already has.
  const ad = rewardedVideo(theatre);
  const films = recorder();
  const tilt = sensor({ x: 0, y: 0, z: -1 });
  const turn = sensor({ x: 0, y: 0, z: 0 });
  // Toast, loading sign and question all become a short line. Options without a title give an
  // empty one, which the page does not show.
  const title = (options: object) => audience.say((options as { title?: string }).title ?? '');
  return {
    // Success is called before login returns, so the caller must be ready for it by then.
    login: ({ success }) => success?.({ code: 'simulated' }),
    getUserInfo() {},
    showToast: title,
    showLoading: title,
    hideLoading() {},
    showModal: title,
    vibrateShort() {},
    vibrateLong() {},
    triggerGC() {},
    reportAnalytics: (event, data) => console.info('reportAnalytics', event, data),
    createRewardedVideoAd: () => ad,
    getGameRecorderManager: () => films,
    // Sharing counts as done at once, and complete is the only callback that hears of it.
    shareAppMessage(options) {
      audience.say('分享给朋友');
      (options as { complete?(): void }).complete?.();
    },
    startAccelerometer: tilt.start,
    stopAccelerometer: tilt.stop,
    onAccelerometerChange: tilt.on,
    startGyroscope: turn.start,
    stopGyroscope: turn.stop,
    onGyroscopeChange: turn.on,
    offGyroscopeChange: turn.off,
  };
}

function byteDance(theatre: Theatre): HostInterfaces['tt'] {
  // What the player has granted lives as long as this host: both begin as false, and nothing sets
  // them back. After addShortcut, checkShortcut answers that the shortcut exists; authorize does
  // the same for getSetting.
  let isOnDesktop = false;
  let isAllowed = false;
  return {
    ...miniGameHost(theatre),
    getSystemInfo: ({ success }) => success({ appName: 'simulated' }),
    getLaunchOptionsSync: () => ({}),
    checkShortcut: ({ success }) => success({ status: { exist: isOnDesktop } }),
    addShortcut({ success }) {
      isOnDesktop = true;
      theatre.audience.say('游戏放到桌面了');
      success();
    },
    onMemoryWarning() {},
    getSetting: ({ success }) => success({ authSetting: { 'scope.userInfo': isAllowed } }),
    authorize({ success }) {
      isAllowed = true;
      success();
    },
    setUserGroup() {},
    getOpenDataContext: () => ({ postMessage: (message) => console.info('openData', message) }),
  };
}

function quickGame(theatre: Theatre, platform: Platform): QuickGameHost {
  const { audience } = theatre;
  // The page works these out anew on each reading. Here they are read once, so getSystemInfoSync
  // keeps answering with the size from when the host was made.
  const { screenWidth, screenHeight } = audience;
  let isOnDesktop = false;
  // What only the other platform has is left out altogether instead of being an empty function, so
  // a test for its presence tells the two apart.
  const own: Partial<QuickGameHost> =
    platform === 'vivo'
      ? { createBoxPortalAd: () => portalAd(theatre), subscribeCompass() {} }
      : {
          createNativeAd: () => nativeAd(theatre),
          createGamePortalAd: () => portalAd(theatre),
        };
  return {
    ...miniGameHost(theatre),
    ...own,
    exitApplication: () => audience.say('游戏在这里就关掉了'),
    getSystemInfoSync: () => ({ screenWidth, screenHeight }),
    createCustomAd: ({ style }) => templateAd(theatre, style),
    hasShortcutInstalled: ({ success }) => success(isOnDesktop),
    installShortcut({ success }) {
      isOnDesktop = true;
      audience.say('游戏放到桌面了');
      success();
    },
  };
}

/** The app around the game. It answers through functions of the page or when it is asked. */
function app(theatre: Theatre): AppBridge {
  // What the game reads by asking: 0 while nothing is decided, 1 for watched to the end, 2 for
  // closed before it, 3 for no ad.
  let outcome = 0;
  const page = globalThis as unknown as Record<string, () => void>;
  // Failed is called only when the request for the ad is refused. If the host is silent neither
  // function runs, and the outcome stays at 0.
  const play = (closed: (isWatched: boolean) => void, failed: () => void) =>
    void answer(theatre).then(() => theatre.audience.show({ kind: 'video' }, closed), failed);
  // The game must have put these functions on the page before the ad ends. The result is told
  // first, then that all is over.
  const end = (name: string) => {
    page[name]();
    page.getRewardComplete();
  };
  const methods: Record<string, () => unknown> = {
    // An ad that could not be shown is told to the game just like one that was closed early.
    showAd: () =>
      play(
        (isWatched) => end(isWatched ? 'getRewardSuccess' : 'getRewardClose'),
        () => end('getRewardClose'),
      ),
    showAdFull: () =>
      play(
        () => {},
        () => {},
      ),
    'loadRewardVideo:': () => {
      // Cleared before the request, so that the result of the ad before is not taken for this
      // one's.
      outcome = 0;
      play(
        (isWatched) => {
          outcome = isWatched ? 1 : 2;
        },
        () => {
          outcome = 3;
        },
      );
    },
    getRewardLookOver: () => outcome,
  };
  // The name of the class plays no part. A method that is not in the table throws, as there is
  // nothing to call.
  return { callStaticMethod: (_className, method) => methods[method]() };
}

/** The interfaces that the game finds on the platform that the record names. */
export function simulatedHosts({ platform }: Device, theatre: Theatre): HostInterfaces {
  switch (platform) {
    case 'wechat':
      // Two separate hosts: listeners and recordings of one are unknown to the other.
      return { ks: miniGameHost(theatre), wx: miniGameHost(theatre) };
    case 'bytedance':
      return { tt: byteDance(theatre) };
    case 'oppo':
    case 'vivo':
      return { qg: quickGame(theatre, platform) };
    case 'native':
      return { app: app(theatre) };
    default:
      // Elsewhere the game finds no host at all, which is not the same as one whose ads fail.
      return {};
  }
}
