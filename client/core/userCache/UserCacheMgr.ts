import { localStore } from '#client/core/userCache/localStore';
import { StreamMgr } from '#client/core/userCache/StreamMgr';
import { UserCacheVo } from '#client/core/userCache/UserCacheVo';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseLog } from '#client/extension/log/BaseLog';

/**
 * Settings, flags and small caches that outlive the program: of the device, of the current user, and of the current
 * user for one day. What was never saved, or can't be read any more, reads as null.
 */
@RefClass
export class UserCacheMgr extends BaseLog {
  static get Ins(): UserCacheMgr {
    return single(this);
  }

  /** Part of the keys of the device: data of another version is not read. */
  _version = 2;
  _userId: string | number | null = null;
  _dateStr = '';

  login(userId: string | number): void {
    this._userId = userId;
  }

  logout(): void {
    this._userId = null;
  }

  setDateStr(day: string): void {
    this._dateStr = day;
  }

  getGlobalKey(key: string): string {
    return `${key}_${this._version}`;
  }

  getGlobalData<T>(key: string): T | null {
    return this.#read<T>(this.getGlobalKey(key));
  }

  saveGlobalData(key: string, value: unknown): void {
    localStore.set(this.getGlobalKey(key), StreamMgr.write(value));
  }

  getData<T>(key: string): T | null {
    return this._userId === null ? null : this.#read<T>(this.#userKey(key));
  }

  saveData(key: string, value: unknown): void {
    if (this._userId === null) this.logWarning(`"${key}" is not saved: nobody is logged in`);
    else localStore.set(this.#userKey(key), StreamMgr.write(value));
  }

  getBaseTypeData<T extends number | string>(key: string): T | null {
    return this.getData<T>(key);
  }

  saveBaseTypeData(key: string, value: number | string): void {
    this.saveData(key, value);
  }

  getTodayData<T>(key: string): T | null {
    const saved = this.getData<UserCacheVo>(`${key}/day`);
    return saved?.date === this._dateStr ? (saved.data as T) : null;
  }

  saveTodayData(key: string, value: unknown): void {
    this.saveData(`${key}/day`, Object.assign(new UserCacheVo(), { date: this._dateStr, data: value }));
  }

  #userKey(key: string): string {
    return `user/${this._userId}/${key}`;
  }

  #read<T>(storedKey: string): T | null {
    const text = localStore.get(storedKey);
    if (text === null) return null;
    try {
      return StreamMgr.read(text) as T;
    } catch (error) {
      this.logWarning(`what is stored as "${storedKey}" can't be read`, error);
      return null;
    }
  }
}
