import type { LanguageType } from '#client/core/zone/LanguageType';
import type { LanguageVoiceType } from '#client/core/zone/LanguageVoiceType';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { i18n } from '#client/extension/i18n/i18n';

/** The language of the texts and that of the voices. */
export function languageName(language: LanguageType, voice: LanguageVoiceType): string {
  const names = [ZoneUtils.Ins.getLanguageConfig(language)?.name, ZoneUtils.Ins.getLanguageVoiceConfig(voice)?.name];
  return names.flatMap((name) => (name ? i18n(name) : [])).join('-');
}
