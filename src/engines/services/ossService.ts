import type { Sprite } from '../../stage/looks';
import { after } from '../../stage/time';
import { gameConfig } from '../configs/gameConfig';
import { settings } from '../configs/settings';
import { services } from '../core';
import { type Device, device, type Platform } from '../device';
import { superService } from '../libs/superService';
import { miniGameService } from './miniGameService';

const keys: Partial<Record<Platform, [key: string, line?: string]>> = {
  wechat: ['ks'],
  'wechat-sub': ['ks'],
  bytedance: ['tt'],
  'bytedance-sub': ['tt'],
  huawei: ['huawei', '华为快游戏'],
  vivo: ['vivo', 'vivo快游戏'],
  oppo: ['oppo', 'oppo快游戏'],
  'kuaishou-android': ['ks', '快手小游戏'],
  'kuaishou-ios': ['ks', '快手小游戏'],
};
const nativeKeys: Record<Device['system'], [key: string, line?: string]> = {
  android: ['app/Android', 'Android 游戏'],
  ios: ['app/iOS', 'iOS 游戏'],
  other: ['tt'],
};

/** How long the game waits for its configuration, and how long before it starts anew. */
const patience = 3;
const pause = 1.5;
/** The address changes every five minutes, so that nothing in between serves an old file. */
const slot = 300_000;

type Table = Record<string, unknown>;

const kindOf = (value: unknown) =>
  value === null ? 'nothing' : Array.isArray(value) ? 'list' : typeof value;
const isTable = (value: unknown): value is Table => kindOf(value) === 'object';

/** The new value of a constant; nothing when it has another form than the old one. */
function fitting(old: unknown, value: unknown): unknown {
  if (kindOf(value) !== kindOf(old)) return undefined;
  if (!isTable(old) || !isTable(value)) return value;
  // A mode that a table leaves out, or gives no number, would cost the player all power.
  const numbers = Object.entries(value).filter(([, number]) => typeof number === 'number');
  return { ...old, ...Object.fromEntries(numbers) };
}

/** Replaces constants of the game by those of a file that is fetched at every start. */
export class ossService extends superService {
  className = 'oss服务';
  m_ossVersion = '1.0.0';
  m_platform = 'wx';
  /** Told to the player while the game starts. */
  onTrouble: (line: string) => void = () => {};
  private hasFailed = false;

  get m_httpUrl(): string {
    const host = settings.configurationHost;
    return host.startsWith('https://') ? `${host}/oss/kvlo/#.json` : 'oss/kvlo/#.json';
  }

  override async loadService(): Promise<void> {
    await super.loadService();
    this.onSetPlatform();
    await this.loadConfig();
  }

  getPlatform(): string {
    return this.m_platform;
  }
  getVersion(): string {
    return this.m_ossVersion;
  }

  onSetPlatform(): void {
    const { platform, system } = device;
    const known = platform === 'native' ? nativeKeys[system] : keys[platform];
    const [key, line] = known ?? ['h5', 'h5小游戏'];
    this.m_platform = key;
    console.info('onSetPlatform', key, line ?? '');
  }

  getPlatformUrl(): string {
    const test = miniGameService.getMiniGameAppStatic().isProduction() ? '' : '-test';
    const name = `${this.m_platform}-${this.m_ossVersion}${test}`;
    return `${this.m_httpUrl.replaceAll('#', name)}?time=${Math.floor(Date.now() / slot)}`;
  }

  /**
   * The first failure starts the game anew; after a second one it runs on what is built in. A slow
   * answer delays nobody for long: its values are taken when they come.
   */
  async loadConfig(): Promise<void> {
    let isLate = false;
    const values = device.fetchJson(this.getPlatformUrl()).then((file) => {
      if (!isTable(file)) throw new Error('not a configuration');
      this.apply(file);
      // The player's bounds were made of the old ones.
      if (isLate) return services().userSrv.loadService();
    });
    try {
      await new Promise<void>((resolve, reject) => {
        const limit = after(patience, () => {
          isLate = true;
          this.onTrouble('网络有点累，先这样玩起来吧');
          resolve();
        });
        values.then(resolve, reject).finally(() => limit.cancel());
      });
    } catch (error) {
      console.error('#20错误的加载', error);
      if (this.hasFailed) {
        this.onTrouble('网络有点累，先这样玩起来吧');
        return;
      }
      this.hasFailed = true;
      this.onTrouble('网络有点慢，马上再试一次');
      after(pause, () => XqCore.restart());
      // This start goes no further: the new one takes its place.
      await new Promise(() => {});
    }
  }

  private apply(file: Table): void {
    console.info('oss 加载到的数值', file);
    for (const [name, value] of Object.entries(file)) {
      if (!Object.hasOwn(gameConfig, name)) continue;
      // A number that is none would end up in what the player has saved.
      const fresh = fitting(Reflect.get(gameConfig, name), value);
      if (fresh === undefined) console.warn('oss 数值类型不符', name, value);
      else Reflect.set(gameConfig, name, fresh);
    }
  }

  // ---- icons of other games

  getPlatformJumpUrl(iconId: string): string {
    const folder = this.m_httpUrl.replace('.json', '/').replace('#', this.m_platform);
    const address = `${folder}${iconId}.jpg`;
    console.info('跳转小游戏图标 最终路径', address);
    return address;
  }
  showOssPathMiniGameJumpIcon(iconId: string, sprite: Sprite): void {
    const host = services().miniGameSrv.getAppApiInstance();
    host.drawUrlImage(this.getPlatformJumpUrl(iconId), (picture) => {
      if (picture) sprite.picture = picture;
    });
  }
}
