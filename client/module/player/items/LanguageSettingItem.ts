import { LangCodeLO } from '#client/config/LangCodeLO';
import { LangConfigLO } from '#client/config/LangConfigLO';
import { LangPrefabLO } from '#client/config/LangPrefabLO';
import { GameMgr } from '#client/core/manager/GameMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { TipsAnswer } from '#client/module/common/types';
import { CommonTipsDialog, type TipsDialogData } from '#client/module/common/views/CommonTipsDialog';
import { languageName } from '#client/module/player/languageName';
import type { LanguageChoice } from '#client/module/player/views/LanguageSettingPanel';
import { ChoiceItem } from '#client/module/setting/ChoiceItem';
import { SettingModule } from '#client/module/setting/SettingModule';

const RESTART_SECONDS = 0.5;

/** A language with its voices. The choice takes effect with a new start. */
@RefClass
export class LanguageSettingItem extends ChoiceItem<LanguageChoice> {
  @child(GameSprite) accessor cur_bg!: GameSprite;
  @child(GameLabel) accessor lan_name!: GameLabel;

  protected override show({ lan, voiceLan, isSelect }: LanguageChoice): void {
    this.lan_name.string = languageName(lan, voiceLan);
    this.cur_bg.source = `player/new_ui/common_btn_kjanniu0${isSelect ? 1 : 2}`;
  }

  _onClick(): void {
    if (this.data.isSelect) return;
    const question: TipsDialogData = {
      commonTips: i18n`确定切换成 ${this.lan_name.string} ？\n切换成功后，重登游戏生效`,
      clickCB: ({ type }) => void (type === TipsAnswer.Confirm && this.#choose()),
    };
    UIMgr.Ins.open(CommonTipsDialog, UILayerType.Tooltip, question);
  }

  #choose(): void {
    SettingModule.Ins.language = this.data.lan;
    SettingModule.Ins.languageVoice = this.data.voiceLan;
    for (const { store } of [LangCodeLO, LangPrefabLO, LangConfigLO]) {
      store.setReadonly(false);
      store.clear();
    }
    TimeMgr.Ins.callLater(RESTART_SECONDS, () => GameMgr.Ins.restart());
  }
}
