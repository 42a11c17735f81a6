/*
 * Starts and stops motion readings on the current platform and hands them to callers as x, y and
 * z. On most hosts one lasting listener passes each reading to every function in the shared
 * `VivoAccFunes` set, so stopping means emptying that set as well as telling the host. The vivo
 * and default branches bypass the set and give the caller's function straight to the source.
 */
import { device } from '../engines/device';
import type { Reading } from '../engines/services/miniGameContent/hosts';
import { logged, type ReadingCall } from './sensorLog';

/** Most hosts cannot be told to forget a listener, so they get one. */
const known = new WeakSet<object>();

/**
 * Registers at most once per host object. Later starts need no new listener, because the first one
 * reads the set anew at each reading.
 */
function hear(host: object, listen: (tell: ReadingCall) => void): void {
  if (known.has(host)) return;
  known.add(host);
  listen((reading) => {
    // Loops over a copy, so a function that starts or stops readings while it is called does not
    // change who hears this one.
    for (const call of [...AccelerometerMgr.VivoAccFunes]) call(reading);
  });
}

/** Tells how the device is tilted and shaken, on whatever host the game runs. */
export const AccelerometerMgr = {
  /** Who hears of a host's readings. */
  VivoAccFunes: new Set<ReadingCall>(),
  /** Ends the browser's readings. */
  AccelerFun: () => {},

  StartAccelerometer(call: ReadingCall): void {
    console.info('调用了');
    AccelerometerMgr.VivoAccFunes.add(call);
    const { ks, tt, qg } = device.hosts;
    switch (device.platform) {
      case 'wechat':
      case 'wechat-sub':
        ks?.startAccelerometer?.({ interval: 'game', ...logged('startAccelerometer') });
        // The reading may come wrapped in `result` or bare; callers get the bare one.
        if (ks) hear(ks, (tell) => ks.onAccelerometerChange?.((all) => tell(all.result ?? all)));
        break;
      case 'bytedance':
      case 'bytedance-sub': {
        // Flips and scales each axis: x 0.1 becomes -1, z -1 becomes 10.
        const turned = ({ x, y, z }: Reading) => ({ x: -10 * x, y: -10 * y, z: -10 * z });
        tt?.startAccelerometer?.(logged('startAccelerometer'));
        if (tt) hear(tt, (tell) => tt.onAccelerometerChange?.((reading) => tell(turned(reading))));
        break;
      }
      case 'vivo':
        // Does not go through `hear`: a later subscription replaces this one, which is how
        // StopAccelerometer silences it.
        qg?.subscribeCompass?.({ callback: (reading) => call(reading as Reading) });
        break;
      case 'oppo':
        qg?.startAccelerometer?.(logged('startAccelerometer'));
        if (qg) hear(qg, (tell) => qg.onAccelerometerChange?.(tell));
        break;
      case 'native':
        break;
      case 'kuaishou-android':
      case 'kuaishou-ios':
        ks?.startDeviceMotionListening?.({
          interval: 'game',
          ...logged('startDeviceMotionListening'),
        });
        if (!ks) break;
        hear(ks, (tell) =>
          ks.onDeviceMotionChange?.(({ alpha, beta, gamma }) =>
            tell({ x: alpha, y: beta, z: gamma }),
          ),
        );
        break;
      default:
        // Ends the previous listening first, since the next line overwrites the only function that
        // can end it.
        AccelerometerMgr.AccelerFun();
        AccelerometerMgr.AccelerFun = device.sense('motion', call);
    }
  },

  StopAccelerometer(): void {
    // Drops all callers at once. Listeners added by `hear` stay on the host and find nobody to
    // tell until the next start.
    AccelerometerMgr.VivoAccFunes.clear();
    const { ks, tt, qg } = device.hosts;
    switch (device.platform) {
      case 'wechat':
      case 'wechat-sub':
        ks?.stopAccelerometer?.(logged('stopAccelerometer'));
        break;
      case 'bytedance':
      case 'bytedance-sub':
        tt?.stopAccelerometer?.(logged('stopAccelerometer'));
        break;
      case 'vivo':
        // The host has one listener at a time and no way to end it.
        qg?.subscribeCompass?.({ callback: () => console.debug('停用加速度计') });
        break;
      case 'oppo':
        qg?.stopAccelerometer?.(logged('stopAccelerometer'));
        break;
      case 'kuaishou-android':
      case 'kuaishou-ios':
        ks?.stopDeviceMotionListening?.(logged('stopDeviceMotionListening'));
        break;
      default:
        AccelerometerMgr.AccelerFun();
    }
  },
};
