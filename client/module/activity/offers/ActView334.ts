/*
 * Shows gifts earned by reaching a goal, one tab for each, with a line saying which goal it was.
 * `tabOf` gives a tab its number and picture, and `_updateContent` fills the panel for one offer;
 * turning, buying and selecting come from the base class. A change in the goods list of the
 * recharge module leads to `onRewardUpdate`, which selects the gift with the highest code.
 */
import { RechargeModuleEventType } from '#client/core/constant/moduleEvents';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { logger } from '#client/extension/log/logger';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { priceOf } from '#client/module/activity/base/buyGift';
import { giftsLeft } from '#client/module/activity/offers/gifts';
import { OfferTabs } from '#client/module/activity/offers/OfferTabs';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { RechargeModule } from '#client/module/recharge/RechargeModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { GiftType, type MilestoneGift } from '#client/rules/offers';
import { Node } from '#engine/Node';

const HOST = 41000501;
/** Where the player has got to, and in what it's counted. */
const WAYS: Record<GiftType, [name: string, unit: string]> = {
  [GiftType.TimeGift]: ['', ''],
  [GiftType.PassGift]: ['冒险', '关'],
  [GiftType.ValleyGuardBattleGift]: ['狗神保卫战', '波'],
  [GiftType.AbyssLabyrinthGift]: ['深渊迷宫', '层'],
};

/** Refreshments behind the finishing line of whatever the player has just got past. */
@RefClass
export class ActView334 extends OfferTabs<Activity.PassGift> {
  override skinName = 'activity/prefabs/views/ActView334';
  override readonly code = Activity.PassGift;
  @child(GameSpine) accessor bg_spine!: GameSpine;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(Node) accessor topTipsBg!: Node;
  @child(GameLabel) accessor topTipsTxt!: GameLabel;
  @child(ListView) accessor rewardList!: ListView;
  @child(GameLabel) accessor timeTxt!: GameLabel;
  @child(CommonButtonComponent) accessor buyBtn!: CommonButtonComponent;
  @child(GameButton) accessor leftBtn!: GameButton;
  @child(GameButton) accessor rightBtn!: GameButton;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.buyBtn, this.buy);
    this.needs.tap(this.leftBtn, () => this.turn(-1));
    this.needs.tap(this.rightBtn, () => this.turn(1));
    // An offer without a known price is not drawn, so a selection is made again when the list of
    // goods changes.
    this.needs.listen(RechargeModule.Ins, RechargeModuleEventType.GoodListUpdated, this.onRewardUpdate);
    this.bg_spine.play('ui_xsth', true);
    this.heroDynamicModel.model = HeroDataLoader.of({ code: HOST }).model;
  }

  /** The newest one is what the player has just earned. */
  onRewardUpdate(): void {
    // The highest code counts as the newest: of 12 and 15 it takes 15. The 0 is there for an empty
    // list, where `Math.max` would otherwise give -Infinity, which the test below would let
    // through.
    const newest = Math.max(0, ...giftsLeft(this.code).map(([gift]) => gift));
    if (newest) this.selectGift(newest);
  }

  /**
   * Takes the fifth and sixth fields: the goal becomes the text, and the type picks the picture.
   */
  protected tabOf([, , , , type, goal]: MilestoneGift) {
    return { text: String(goal), icon: `activity/new_ui/334/way_${type}` };
  }

  protected _updateContent(offer: MilestoneGift): void {
    const [, goods, , , type, goal] = offer;
    const price = priceOf(goods);
    // This leaves before anything is written, so without a price the panel keeps what it showed
    // before.
    if (price === null) return logger.log('找不到商品信息', goods);
    // Name and unit are translated one by one and put together below: a `PassGift` with goal 20
    // reads 冒险第20关.
    const [name, unit] = WAYS[type].map((text) => i18n(text));
    this.buyBtn.string = price;
    this.rewardList.dataProvider = this.goodsIn(offer);
    // A way without a name hides the strip and empties its text, since a goal alone would say
    // nothing.
    this.topTipsBg.active = Boolean(name);
    this.topTipsTxt.string = name ? i18n`${name}第${goal}${unit!}` : '';
    // With a single tab there is nowhere to turn, so both arrows go.
    this.leftBtn.node.active = this.rightBtn.node.active = this.tabbar.data.length > 1;
    this.decorateTimer(this.timeTxt);
  }
}

@RegisterActConfig(Activity.PassGift)
export class ActConfig334 implements ActConfig {
  view = ActView334;
}
