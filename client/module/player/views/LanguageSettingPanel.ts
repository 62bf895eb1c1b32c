import type { LanguageType } from '#client/core/zone/LanguageType';
import type { LanguageVoiceType } from '#client/core/zone/LanguageVoiceType';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { LanguageSettingItem } from '#client/module/player/items/LanguageSettingItem';
import { SettingModule } from '#client/module/setting/SettingModule';

export type LanguageChoice = { lan: LanguageType; voiceLan: LanguageVoiceType; isSelect: boolean };

/** The languages of this zone, each with its voices. */
@RefClass
export class LanguageSettingPanel extends BasePanel {
  override skinName = 'player/prefabs/lansettingPanel';
  @child(ListView) accessor content!: ListView<LanguageChoice>;

  override init(): void {
    this.content.setItemComponent(LanguageSettingItem);
    this.initList();
  }

  initList(): void {
    const { language, languageVoice } = SettingModule.Ins;
    this.content.dataProvider = ZoneUtils.Ins.getSupportLanguageList().map(({ lan, voice }) => ({
      lan,
      voiceLan: voice,
      isSelect: lan === language && voice === languageVoice,
    }));
  }
}
