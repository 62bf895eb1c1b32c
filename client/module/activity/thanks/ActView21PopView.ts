import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { ContentOf } from '#client/rules/activityContents';

/** Shows once what a phone number is worth. */
@RefClass
export class ActView21PopView extends ActivityBasePanel<Activity.UserNameRecharge> {
  override skinName = 'activity/prefabs/views/ActView21Pop';
  override readonly code = Activity.UserNameRecharge;
  @child(ScrollerListComponent) accessor _rewardList!: ScrollerListComponent;
  @child(CommonButtonComponent) accessor _buyBtn!: CommonButtonComponent;
  _curCfg: ContentOf<Activity.UserNameRecharge>[0] | null = null;

  override init(): void {
    this._buyBtn.string = i18n('前往绑定');
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._buyBtn, this._onCliclBuyBtn);
  }

  override updateView(): void {
    this._curCfg = this.info?.config[0] ?? null;
    this._rewardList.dataProvider = GeneralConfig.convertRewardList(this._curCfg?.[2] ?? []);
  }

  _onCliclBuyBtn(): void {
    ActivityModule.Ins.openViewByCode(this.code);
    this.close();
  }
}
