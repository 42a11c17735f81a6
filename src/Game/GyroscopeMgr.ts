import { device } from '../engines/device';
import type { GameHost } from '../engines/services/miniGameContent/hosts';
import { logged, type ReadingCall } from './sensorLog';

/** Hosts with a gyroscope, and how often each tells of it. */
function gyroscope(): { host?: GameHost; interval: 'game' | number } | undefined {
  const { ks, tt, qg } = device.hosts;
  switch (device.platform) {
    case 'wechat':
    case 'wechat-sub':
      return { host: ks, interval: 'game' };
    case 'bytedance':
    case 'bytedance-sub':
      return { host: tt, interval: 20 };
    case 'oppo':
      return { host: qg, interval: 'game' };
  }
}

const isBrowser = () => device.platform === 'browser' || device.platform === 'huawei';

/** Tells how the device turns, on the hosts that know. */
export const GyroscopeMgr = {
  /** Ends the browser's readings. */
  GyoscopeFun: () => {},

  startGyroscope(call: ReadingCall): void {
    const source = gyroscope();
    source?.host?.startGyroscope?.({ interval: source.interval, ...logged('startGyroscope') });
    source?.host?.onGyroscopeChange?.(call);
    if (!isBrowser()) return;
    GyroscopeMgr.GyoscopeFun();
    GyroscopeMgr.GyoscopeFun = device.sense('turn', call);
  },

  stopGyroscope(): void {
    const host = gyroscope()?.host;
    host?.stopGyroscope?.(logged('stopGyroscope'));
    host?.offGyroscopeChange?.();
    GyroscopeMgr.GyoscopeFun();
  },
};
