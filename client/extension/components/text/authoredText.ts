import { LangParser } from '#client/config/LangParser';
import { settingModule } from '#client/core/byName';
import { LanguageType } from '#client/core/zone/LanguageType';

/** What a designer wrote in Simplified Chinese, in the player's language. */
export function authoredText(source: string): string {
  const language = settingModule()?.language ?? LanguageType.Chinese;
  return language === LanguageType.Chinese ? source : LangParser.getPrefab(source);
}
