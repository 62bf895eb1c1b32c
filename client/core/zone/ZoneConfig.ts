import { LanguageType } from '#client/core/zone/LanguageType';
import { LanguageVoiceType } from '#client/core/zone/LanguageVoiceType';

export enum ZoneType {
  GAT = 'GAT',
  KR = 'KR',
  SEA = 'SEA',
  JA = 'JA',
  GLOBAL = 'GLOBAL',
}

/** Where a zone keeps its configuration, and the platform code under which it is tested. */
export const ZoneInfo: Record<ZoneType, { config: string; testAgentCode: string }> = {
  [ZoneType.GAT]: { config: 'trunk', testAgentCode: 'master' },
  [ZoneType.KR]: { config: 'kr', testAgentCode: 'master_kr' },
  [ZoneType.SEA]: { config: 'sea', testAgentCode: 'master_sea' },
  [ZoneType.JA]: { config: 'ja', testAgentCode: 'master_ja' },
  [ZoneType.GLOBAL]: { config: 'trunk', testAgentCode: 'master' },
};

/** `lanFile` is the language table in the zone's folder. */
export type LanguageInfo = { name: string; lanFile: string; abbr: string };

export const Language_Config: Partial<Record<LanguageType, LanguageInfo>> = {
  [LanguageType.ChineseTraditional]: { name: '繁體', lanFile: 'lang_tw', abbr: 'tw' },
  [LanguageType.Chinese]: { name: '简体', lanFile: '', abbr: '' },
  [LanguageType.Korea]: { name: '한국인', lanFile: 'lang_kr', abbr: 'kr' },
  [LanguageType.Vietnam]: { name: '越南语', lanFile: 'lang_vi', abbr: 'vi' },
  [LanguageType.Japanese]: { name: '日语', lanFile: 'lang_ja', abbr: 'ja' },
};

/** Fonts that have the letters and shapes of a language, before those that every text has. */
export const LANGUAGE_FONTS: Partial<Record<LanguageType, readonly string[]>> = {
  [LanguageType.ChineseTraditional]: ['PingFang TC', 'Microsoft JhengHei', 'Noto Sans CJK TC', 'Noto Sans TC'],
  [LanguageType.Korea]: ['Apple SD Gothic Neo', 'Malgun Gothic', 'Noto Sans CJK KR', 'Noto Sans KR'],
  [LanguageType.Vietnam]: ['Roboto', 'Segoe UI', 'Helvetica Neue'],
  [LanguageType.Japanese]: ['Hiragino Sans', 'Yu Gothic', 'Meiryo', 'Noto Sans CJK JP', 'Noto Sans JP'],
};

/** Without `dir` there are no voices; `bgmVolume` is how loud the music plays beside them. */
export type LanguageVoiceInfo = { name: string; dir: string; bgmVolume: number };

export const Language_Voice_Config: Record<LanguageVoiceType, LanguageVoiceInfo> = {
  [LanguageVoiceType.yy]: { name: '粵語', dir: 'yueyu', bgmVolume: 0.6 },
  [LanguageVoiceType.gy]: { name: '國語', dir: 'guoyu', bgmVolume: 0.6 },
  [LanguageVoiceType.kr]: { name: '韩语', dir: 'kr', bgmVolume: 0.4 },
  [LanguageVoiceType.vi]: { name: '越南语', dir: '', bgmVolume: 0.6 },
  [LanguageVoiceType.ja]: { name: '日语', dir: 'ja', bgmVolume: 0.6 },
};

export type LanguagePair = { lan: LanguageType; voice: LanguageVoiceType };

const pair = (lan: LanguageType, voice: LanguageVoiceType): LanguagePair => ({ lan, voice });

/** What a player may choose in a zone; the first pair is the zone's default. */
export const ZONE_CONFIG: Record<ZoneType, { lanList: readonly LanguagePair[] }> = {
  [ZoneType.GAT]: {
    lanList: [
      pair(LanguageType.ChineseTraditional, LanguageVoiceType.gy),
      pair(LanguageType.ChineseTraditional, LanguageVoiceType.yy),
    ],
  },
  [ZoneType.KR]: { lanList: [pair(LanguageType.Korea, LanguageVoiceType.kr)] },
  [ZoneType.SEA]: { lanList: [pair(LanguageType.Vietnam, LanguageVoiceType.vi)] },
  [ZoneType.JA]: { lanList: [pair(LanguageType.Japanese, LanguageVoiceType.ja)] },
  [ZoneType.GLOBAL]: {
    lanList: [
      pair(LanguageType.Chinese, LanguageVoiceType.gy),
      pair(LanguageType.ChineseTraditional, LanguageVoiceType.yy),
      pair(LanguageType.ChineseTraditional, LanguageVoiceType.gy),
    ],
  },
};

const taiwan = { language: LanguageType.ChineseTraditional, voice: LanguageVoiceType.gy };
const hongKong = { language: LanguageType.ChineseTraditional, voice: LanguageVoiceType.yy };

/** By the language code of the device, in small letters. */
export const Language_Default_Config: Record<string, { language: LanguageType; voice: LanguageVoiceType }> = {
  'zh-tw': taiwan,
  'zh_tw': taiwan,
  'zh-hans-tw': taiwan,
  'zh_hans_tw': taiwan,
  'zh-hk': hongKong,
  'zh_hk': hongKong,
  'zh-hans-hk': hongKong,
  'zh_hans_hk': hongKong,
};
