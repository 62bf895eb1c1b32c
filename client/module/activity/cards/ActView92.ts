import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig } from '#client/module/activity/ActivityConfig';
import type { ActivityData, ActivityInfo, ActivityModuleEventType } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { ActView92NewListComp } from '#client/module/activity/cards/ActView92NewListComp';
import { CardConfig } from '#client/module/activity/cards/CardConfig';
import { cardButton } from '#client/module/activity/cards/cardState';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CardCode } from '#client/rules/cards';

const TABS: readonly { code: CardCode; text: string }[] = [
  { code: Activity.WholeLifeCard, text: '终生卡' },
  { code: Activity.MonthCard, text: '月卡' },
  { code: Activity.MonthCard1009, text: '周卡' },
];

/** One card, where one is meant; the others are a tab away. */
@RefClass
export class ActView92 extends ActivityBasePanel<CardCode> {
  override skinName = 'activity/prefabs/views/ActView92';
  @child(TabBarComponent) accessor tabBar!: TabBarComponent;
  @child(ActView92NewListComp) accessor card!: ActView92NewListComp;

  override init(): void {
    this.tabBar.onItemSelectCallback = (index) => this.updateView({ activityCode: TABS[index]!.code });
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this.tabBar.currentIndex = TABS.findIndex(({ code }) => code === this.code);
    this.tabBar.setData(TABS.map(({ text }, index) => ({ index, text: i18n(text) })));
    this.card.setData({ actCode: this.code });
    if (this.info && this.data) this.updateBtnPart(this.info, this.data);
  }

  updateBtnPart(_info: ActivityInfo<CardCode>, _data: ActivityData<CardCode>): void {
    Object.assign(this.card.node.getChildByName('get_btn')!.getComponent(CommonButtonComponent)!, cardButton(this.code));
  }

  override onDataUpdate(_type: ActivityModuleEventType, [code]: [code: number]): void {
    if (TABS.some((tab) => tab.code === code)) this.updateView();
  }
}

@RegisterActConfig(Activity.MonthCard1009)
export class ActConfig1009 extends CardConfig {
  override view = ActView92;
}
