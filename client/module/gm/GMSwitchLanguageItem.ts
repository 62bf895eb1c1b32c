import type { LanguageType } from '#client/core/zone/LanguageType';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { SettingModule } from '#client/module/setting/SettingModule';

/** `curLang`: the game speaks it already. */
export type GMSwitchLanguageItemVo = { langDesc: string; curLang: boolean; langType: LanguageType };

@RefClass
export class GMSwitchLanguageItem extends ListItemRenderComponent<GMSwitchLanguageItemVo> {
  lb_lang(): ChildState {
    return { string: this.data.langDesc };
  }

  img_current(): ChildState {
    return { active: this.data.curLang };
  }

  onBtnLangTap(): void {
    if (!this.data.curLang) SettingModule.Ins.language = this.data.langType;
  }
}
