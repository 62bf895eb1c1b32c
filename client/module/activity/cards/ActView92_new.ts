import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig } from '#client/module/activity/ActivityConfig';
import type { ActivityModuleEventType } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { CardConfig } from '#client/module/activity/cards/CardConfig';
import { cardButton, isCardDue, shownRewards, useCard } from '#client/module/activity/cards/cardState';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CardCode } from '#client/rules/cards';
import { Node } from '#engine/Node';

const FREE = Activity.WholeLifeCard1092;
const SOLD: readonly CardCode[] = [Activity.WholeLifeCard, Activity.MonthCard, Activity.MonthCard1009];

/** The hen house: a free egg for everybody, and birds that lay for whoever buys them. */
@RefClass
export class ActView92_new extends ActivityBaseView<CardCode> {
  override skinName = 'activity/prefabs/views/ActView92_new';
  @child(ScrollerListComponent) accessor card_list!: ScrollerListComponent<{ actCode: CardCode }>;
  @child(ListView) accessor free_reward_list!: ListView;
  @child(CommonButtonComponent) accessor free_get_btn!: CommonButtonComponent;
  @child(Node) accessor free_red_point_img!: Node;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.free_get_btn, () => useCard(FREE));
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this.card_list.replaceAll(SOLD.map((actCode) => ({ actCode })));
    this.free_reward_list.dataProvider = GeneralConfig.convertRewardList(shownRewards(FREE).daily);
    this.free_red_point_img.active = isCardDue(FREE);
    Object.assign(this.free_get_btn, cardButton(FREE));
  }

  override onDataUpdate(_type: ActivityModuleEventType, [code]: [code: number]): void {
    if (code === FREE || SOLD.some((each) => each === code)) this.updateView();
  }
}

@RegisterActConfig(Activity.WholeLifeCard, Activity.WholeLifeCard1092)
export class ActConfig92 extends CardConfig {
  override view = ActView92_new;

  override noticeFunc(code: CardCode): boolean {
    return code === Activity.WholeLifeCard ? isCardDue(FREE) || SOLD.some(isCardDue) : isCardDue(code);
  }
}
