import { LangParser } from '#client/config/LangParser';
import { LanguageType } from '#client/core/zone/LanguageType';
import { named } from '#client/extension/basecore/RefDecorator';

/** What a designer wrote in Simplified Chinese, in the player's language. */
export function authoredText(source: string): string {
  const language = named<{ language: LanguageType }>('SettingModule')?.language ?? LanguageType.Chinese;
  return language === LanguageType.Chinese ? source : LangParser.getPrefab(source);
}
