import { LanguageType } from '#client/core/zone/LanguageType';
import { SettingModule } from '#client/module/setting/SettingModule';

const NUMBERS: Partial<Record<LanguageType, number>> = {
  [LanguageType.ChineseTraditional]: 1,
  [LanguageType.Korea]: 2,
  [LanguageType.Vietnam]: 3,
  [LanguageType.Japanese]: 4,
};

/** The game's crest with its name in the player's language. */
export function logoPicture(): string {
  return `login/new_ui/login/denglu_icon_logo${NUMBERS[SettingModule.Ins.language] ?? ''}`;
}
