import { SDKMgr } from '#client/core/utils/SDKMgr';
import { LanguageType } from '#client/core/zone/LanguageType';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { GMSwitchLanguageItem, type GMSwitchLanguageItemVo } from '#client/module/gm/GMSwitchLanguageItem';
import { SettingModule } from '#client/module/setting/SettingModule';
import { SettingModuleEventType } from '#client/module/setting/SettingModuleEventType';

const LANGUAGES: [LanguageType, string][] = [
  [LanguageType.Chinese, '中文'],
  [LanguageType.ChineseTraditional, '繁体中文'],
  [LanguageType.English, '英文'],
  [LanguageType.Korea, '韩语'],
];

/** Starts the game in another language, for one run where the zone doesn't offer it. */
@RefClass
export class GMSwitchLangView extends BasePanel {
  override skinName = 'gm/prefabs/gm_switch_language';
  @child(ScrollerListComponent) accessor lang_list!: ScrollerListComponent<GMSwitchLanguageItemVo>;

  override init(): void {
    this.lang_list.setItemComponent(GMSwitchLanguageItem);
  }

  override initRunData(): void {
    const { language } = SettingModule.Ins;
    this.lang_list.dataProvider = LANGUAGES.map(([langType, langDesc]) => ({ langDesc, langType, curLang: langType === language }));
  }

  override addEvents(): void {
    this.needs.listen(SettingModule.Ins, SettingModuleEventType.LanguageUpdate, () => SDKMgr.Ins.sdk.restart());
  }
}
