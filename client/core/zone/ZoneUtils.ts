import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { LanguageType } from '#client/core/zone/LanguageType';
import { LanguageVoiceType } from '#client/core/zone/LanguageVoiceType';
import { ZoneCacheVo } from '#client/core/zone/ZoneCacheVo';
import {
  Language_Config,
  Language_Default_Config,
  Language_Voice_Config,
  ZONE_CONFIG,
  ZoneInfo,
  ZoneType,
  type LanguageInfo,
  type LanguagePair,
  type LanguageVoiceInfo,
} from '#client/core/zone/ZoneConfig';
import { named } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { firstSpoken } from '#client/extension/i18n/device';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseLog } from '#client/extension/log/BaseLog';
import { shell } from '#client/extension/shell/shell';
import { words } from '#engine/text/wrap';

const CACHE_KEY = 'ZoneCacheVo';

/** The region that the game runs for, with its languages, prices and discounts. */
export class ZoneUtils extends BaseLog {
  static get Ins(): ZoneUtils {
    return single(this);
  }

  _area = ZoneType.GAT;
  #cache = new ZoneCacheVo();
  /** What only test versions offer, in the zone in which they started. */
  #testLanguages: { zone: ZoneType; pairs: LanguagePair[] } | null = null;

  get area(): ZoneType {
    return this._area;
  }

  /** A zone that was picked on this device wins over that of the launch record. */
  init(launchZone: string): void {
    this.#cache = UserCacheMgr.Ins.getGlobalData<ZoneCacheVo>(CACHE_KEY) ?? new ZoneCacheVo();
    const chosen = this.#cache.localZone || launchZone;
    const zone = Object.values(ZoneType).find((known) => known === chosen);
    if (!zone) this.logWarning(`there is no zone "${chosen}"`);
    this._area = zone ?? ZoneType.GAT;
    if (/test|master|stable/.test(shell.agent?.AgentCode ?? '')) {
      this.#testLanguages = { zone: this._area, pairs: [{ lan: LanguageType.Chinese, voice: LanguageVoiceType.yy }] };
    }
  }

  saveLocalZone(zone: ZoneType): void {
    this.#cache.localZone = zone;
    UserCacheMgr.Ins.saveGlobalData(CACHE_KEY, this.#cache);
  }

  getZoneInfo(): { config: string; testAgentCode: string } {
    return ZoneInfo[this._area];
  }

  getSupportLanguageList(): readonly LanguagePair[] {
    const { lanList } = ZONE_CONFIG[this._area];
    return this.#testLanguages?.zone === this._area ? [...lanList, ...this.#testLanguages.pairs] : lanList;
  }

  /** The pair that fits the device's language, or else the zone's default. */
  loadLocaLanguageInfo(): LanguagePair {
    const { language = '', languages = [language] } = globalThis.navigator ?? {};
    const wanted = Language_Default_Config[(firstSpoken(languages) ?? language).toLowerCase()];
    const offered = this.getSupportLanguageList();
    return offered.find(({ lan, voice }) => lan === wanted?.language && voice === wanted.voice) ?? offered[0]!;
  }

  getLanguageConfig(language: LanguageType): LanguageInfo | null {
    return Language_Config[language] ?? null;
  }

  getLanguageVoiceConfig(voice: LanguageVoiceType): LanguageVoiceInfo | null {
    return Language_Voice_Config[voice] ?? null;
  }

  /** Korean puts blanks between its words, so a line must not end inside one. */
  setLabelShifter(language: LanguageType): void {
    if (language !== LanguageType.Korea) return;
    words.last = /[a-zA-Z0-9%\uAC00-\uD7A3]+$/;
    words.first = /^[a-zA-Z0-9%\uAC00-\uD7A3]/;
  }

  getPriceText(price: number | string): string {
    return this.getPriceTextByString(price);
  }

  getPriceTextByString(price: number | string): string {
    const { price: converted, IAPSuffix } = this.currencyConversion(price);
    switch (this.#language) {
      case LanguageType.English:
        return `${converted}${IAPSuffix}`;
      case LanguageType.Japanese:
        return `${price}円`;
      case LanguageType.ChineseTraditional:
        return `NTD${price}`;
      case LanguageType.Korea:
        return `₩${price}`;
      default:
        return `${price}元`;
    }
  }

  /** Prices come converted already, whatever the rate. */
  currencyConversion(price: number | string, _rate = 1): { price: number | string; IAPSuffix: string } {
    return { price, IAPSuffix: 'NTD' };
  }

  /** From the share of the price that is paid, in percent: 80 is "8折" or "-20%". */
  getDiscount(share: number, _places = 0): string {
    return this.#language === LanguageType.Chinese ? i18n`${share / 10}折` : `-${100 - share}%`;
  }

  get #language(): LanguageType | undefined {
    return named('SettingModule')?.language;
  }
}
