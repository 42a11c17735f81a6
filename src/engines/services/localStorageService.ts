import { modules } from '../core';
import { device } from '../device';
import { superService } from '../libs/superService';

/** Keeps texts across runs. Both operations act at once. */
export class localStorageService extends superService {
  className = '本地存储服务';
  /** What the device would not take. */
  private readonly unsaved = new Map<string, string>();
  private hasTold = false;

  /** The stored text; empty when there is none. */
  getStorage(key: string): string {
    const unsaved = this.unsaved.get(key);
    if (unsaved !== undefined) return unsaved;
    try {
      return device.storage.getItem(key) ?? '';
    } catch {
      return '';
    }
  }

  setStorage(key: string, value: string | number): void {
    const text = String(value);
    try {
      device.storage.setItem(key, text);
      this.unsaved.delete(key);
    } catch (error) {
      if (this.unsaved.size === 0) console.warn('存储不可用，本次进度只保留到关闭游戏', error);
      this.unsaved.set(key, text);
    }
  }

  /** Tells the player, once, that progress lives for this run only. */
  tellTrouble(): void {
    if (this.hasTold || this.unsaved.size === 0) return;
    this.hasTold = true;
    const line = '这里存不下进度，关掉以后要重新玩哦';
    modules().uiControlModule.showMessageBox(line, undefined, 4);
  }

  /** A record stored as JSON. A text that cannot be read is put aside before it is replaced. */
  getRecord<T>(key: string, isRight: (value: unknown) => value is T): T | undefined {
    const text = this.getStorage(key);
    if (!text) return undefined;
    try {
      const value: unknown = JSON.parse(text);
      if (isRight(value)) return value;
    } catch {}
    this.putAside(key, text);
    return undefined;
  }

  /** Keeps an unreadable text under a key of its own; the same text only once. */
  putAside(key: string, text: string): void {
    for (let copy = 1; ; copy++) {
      const place = `${key}-kept-${copy}`;
      const kept = this.getStorage(place);
      if (kept === text) return;
      if (kept) continue;
      this.setStorage(place, text);
      console.warn(`"${key}" 无法读取，原文保留在 "${place}"`);
      return;
    }
  }
}
