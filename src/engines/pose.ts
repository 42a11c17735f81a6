// A browser that plays another host, so that its rules can be tried: `?host=oppo`.
import type { Device } from './device';

const poses: Record<string, Partial<Device>> = {
  ks: { platform: 'wechat' },
  tt: { platform: 'bytedance' },
  oppo: { platform: 'oppo' },
  vivo: { platform: 'vivo' },
  huawei: { platform: 'huawei' },
  android: { platform: 'native', system: 'android', isMobile: true },
  ios: { platform: 'native', system: 'ios', isMobile: true },
};

/** Changes the record to that of the named host; an unknown name changes nothing. */
export function poseAs(device: Device, host: string | null): void {
  if (host && Object.hasOwn(poses, host)) Object.assign(device, poses[host]);
}
