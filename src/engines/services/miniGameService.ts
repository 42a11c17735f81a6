import { guard } from '../../stage/errors';
import { device, type Platform } from '../device';
import { superService } from '../libs/superService';
import { h5Api } from './miniGameContent/h5/h5Api';
import { KSAPI } from './miniGameContent/ks/ksApi';
import type { miniApp } from './miniGameContent/miniApp';
import { native } from './miniGameContent/native/native';
import { oppoApi } from './miniGameContent/oppo/oppoApi';
import { ttApi } from './miniGameContent/tt/ttApi';
import { vivoApi } from './miniGameContent/vivo/vivoApi';

/** Platforms with an adapter of their own; all others are served like a browser. */
const adapters: Partial<Record<Platform, typeof miniApp>> = {
  wechat: KSAPI,
  'wechat-sub': KSAPI,
  bytedance: ttApi,
  'bytedance-sub': ttApi,
  vivo: vivoApi,
  oppo: oppoApi,
  native,
  'kuaishou-android': KSAPI,
  'kuaishou-ios': KSAPI,
};

/** Holds the one adapter through which the game speaks to its host. */
export class miniGameService extends superService {
  className = '游戏平台服务';
  /** Not there before the service has loaded. */
  m_miniApp!: miniApp;

  static getMiniGameAppStatic(): typeof miniApp {
    return adapters[device.platform] ?? h5Api;
  }

  override async loadService(): Promise<void> {
    await super.loadService();
    this.m_miniApp = new (miniGameService.getMiniGameAppStatic())();
    // A host that refuses something must not keep the game from starting.
    guard(() => this.m_miniApp.preCreateUnits());
  }

  getAppApiInstance(): miniApp {
    return this.m_miniApp;
  }
}
