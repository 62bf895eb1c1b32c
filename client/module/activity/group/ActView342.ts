/*
 * Sells one group gift whose price falls as more people buy, and lists further gifts that open at
 * certain numbers of buyers. Everything hangs on two sources: the config in info, and the data
 * with the common buyCount and the player's own purchases by gift id. An update turns both into
 * labels, progress bar and rows; a tap checks them again before it pays or claims. The free gifts
 * that can be claimed are also worked out outside the view, from the same data.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { MathUtils } from '#client/core/utils/MathUtils';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig, type Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { buyGift } from '#client/module/activity/base/buyGift';
import { listOf } from '#client/module/activity/base/listOf';
import { askHowMany } from '#client/module/activity/base/useDialog';
import type { FurtherRow } from '#client/module/activity/group/ActView342Component';
import type { HeadData } from '#client/module/player/items/PlayerHeadDataComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { UnequalProgressBar } from '#client/pieces/progressBar/UnequalProgressBar';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { FULL_PRICE, priceAt, ratioAt, type FurtherGift, type GroupBuyingConfig } from '#client/rules/groupBuying';
import { Node } from '#engine/Node';

const CODE = Activity.GroupBuying;
const HEADS = 3;
/**
 * Colours of a discount label: its number of buyers is still ahead, or has been reached.
 */
const [AHEAD, REACHED] = ['#e69aff', '#7ff88e'];

/** The whole town sits around one pot: the more join in, the less it costs, and the more dishes come. */
@RefClass
export class ActView342 extends ActivityBaseView<typeof CODE> {
  override skinName = 'activity/prefabs/views/ActView342';
  override readonly code = CODE;
  @child(Node) accessor _discountBg!: Node;
  @child(GameLabel) accessor _discountNum!: GameLabel;
  @child(GameLabel) accessor _giftLimit!: GameLabel;
  @child(UnequalProgressBar) accessor _progressBar!: UnequalProgressBar;
  @child(ListView) accessor _pbDiscountList!: ListView<{ discountString: string; discountColor: string }>;
  @child(ListView) accessor _playerHeadList!: ListView<HeadData>;
  @child(GameLabel) accessor _groupGiftBuyTips!: GameLabel;
  @child(ListView) accessor _groupGiftRewardList1!: ListView;
  @child(ListView) accessor _groupGiftRewardList2!: ListView;
  @child(GameSprite) accessor _groupGiftCostIcon!: GameSprite;
  @child(GameLabel) accessor _groupGiftPrice!: GameLabel;
  @child(CommonButtonComponent) accessor _groupGiftBuyBtn!: CommonButtonComponent;
  @child(ScrollerListComponent) accessor _list!: ScrollerListComponent<FurtherRow>;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  @child(GameButton) accessor btn_help!: GameButton;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._groupGiftBuyBtn, this.#buyGroupGift);
    this.needs.tap(this.btn_help, this.showHelp);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    // The getters below read info without a check, so nothing may be drawn before both have come.
    if (!this.info || !this.data) return;
    this._updateGroupGift();
    // Rows carry the counts as they are now and don't follow later changes; each update replaces
    // them all. The closure ties a row's button to its own gift.
    this._list.replaceAll(this.#config[1].map((gift) => ({ gift, bought: this.#timesOf(gift[0]), buyCount: this.#count, buy: () => this.#buyFurther(gift) })));
    this.decorateTimer(this._lb_time);
  }

  _updateGroupGift(): void {
    if (!this.info || !this.data) return;
    const [[id, [cost], rewards, limit, tiers], further] = this.#config;
    const ratio = this._getDiscountRatio();
    this._discountBg.active = ratio < FULL_PRICE;
    this._discountNum.string = this.#discountOf(ratio);
    this._giftLimit.string = i18n`玩家仅限购${i18n(MathUtils.formatNumToCharacter(limit))}次`;

    // A first tier that starts at 0 needs no stretch of the bar: tiers from 0, 10 and 30 give the
    // sections 10 and 30, but still three labels.
    const sections = tiers.map(([from]) => from).filter((from, index) => index > 0 || from > 0);
    this._progressBar.sections = sections;
    // The bar reaches as far as the largest number asked for, be it by a tier or by a further
    // gift.
    this._progressBar.maxValue = Math.max(...sections, ...further.map(([, , , , count]) => count));
    this._progressBar.curValue = this.#count;
    this.#spaceLabels(sections.length, tiers[0]![0] <= 0);
    // A tier counts as reached from its exact number on: with 10 buyers the tier from 10 already
    // has the second colour.
    this._pbDiscountList.dataProvider = tiers.map(([from, share]) => ({
      discountString: this.#discountOf(share),
      discountColor: from > this.#count ? AHEAD : REACHED,
    }));

    const joined = listOf(this.data?.baseInfos);
    // At most three heads are shown, while the text beside them gives the whole buyCount.
    this._playerHeadList.dataProvider = joined.slice(0, HEADS).map((baseInfo) => ({ baseInfo }));
    this._groupGiftBuyTips.string = joined.length ? i18n`等${this.#count}人正在拼团` : i18n('各位玩家正在拼团中...');

    const things = GeneralConfig.convertRewardList(rewards);
    // Splits the rewards over two lists, the second list taking the first things: five become 3
    // and 2, four 3 and 1, three 2 and 1, and two or fewer all go there.
    const second = things.length > 3 ? 3 : Math.min(things.length, 2);
    this._groupGiftRewardList2.dataProvider = things.slice(0, second);
    this._groupGiftRewardList1.dataProvider = things.slice(second);
    const [type, code, full] = cost!;
    this._groupGiftCostIcon.source = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '';
    // The config holds the full price; what is shown is that price at the present ratio, worked
    // out as in #buyGroupGift so that label and dialog agree.
    this._groupGiftPrice.string = String(priceAt(full, ratio));
    const isLeft = this.#timesOf(id) < limit;
    Object.assign(this._groupGiftBuyBtn, isLeft ? { string: i18n('购 买'), color: BTN_COLOR.YELLOW } : { string: i18n('已购买'), color: BTN_COLOR.GRAY });
  }

  /** In percent of the full price. */
  _getDiscountShowNum(ratio: number): number {
    // Rounded up to whole percents, so a ratio of 66.5 percent gives 67 and the discount never
    // looks larger than it is.
    return Math.ceil((100 * ratio) / FULL_PRICE);
  }

  _getDiscountRatio(): number {
    return ratioAt(this.#config[0][4], this.#count);
  }

  get #config(): GroupBuyingConfig {
    // Throws without info, so callers have to check for it first.
    return this.info!.config;
  }

  get #count(): number {
    return this.data?.buyCount ?? 0;
  }

  #timesOf(id: number): number {
    // A gift without an entry has not been bought, and so has its full limit left.
    return this.data?.targeted?.[id] ?? 0;
  }

  #discountOf(ratio: number): string {
    return ZoneUtils.Ins.getDiscount(this._getDiscountShowNum(ratio));
  }

  /** Each stands where its section ends, and the first one at the beginning if it asks for nobody. */
  #spaceLabels(sections: number, startsAtZero: boolean): void {
    // At least one section, since a single tier from 0 leaves none and would divide by 0.
    const spacing = this._progressBar.progress.node.width / Math.max(sections, 1);
    const { item, layout } = this._pbDiscountList;
    // The gap leaves out the item's own width, so that the middles lie one spacing apart. On a bar
    // of 600 with two sections and items of 80, the spacing is 300 and the gap 220.
    layout!.gapX = spacing - item.width;
    // Half an item is taken off to put its middle on the mark. In the same example a start at zero
    // gives -40 and middles at 0, 300 and 600; without it the first middle would be at 300.
    layout!.paddingLeft = (startsAtZero ? 0 : spacing) - item.width / 2;
  }

  #buyGroupGift(): void {
    if (!this.info || !this.data) return;
    const [id, [cost], rewards, limit] = this.#config[0];
    if (this.#timesOf(id) >= limit) return PopMgr.Ins.show(i18n('已购买'));
    const [type, code, full] = cost!;
    // Priced at the moment of the tap, from the count known then.
    const price: RewardTriple = [type, code, priceAt(full, this._getDiscountRatio())];
    askHowMany(i18n(this.title), rewards, [price], 1, () => this.operate({ id }));
  }

  /**
   * Refuses in a fixed order: first when the limit is used up, then when too few have joined. With
   * 42 buyers and 50 needed, the message asks for 8 more.
   */
  #buyFurther([id, costs, rewards, limit, count, goods, title]: FurtherGift): void {
    if (this.#timesOf(id) >= limit) return PopMgr.Ins.show(i18n('已购买'));
    if (this.#count < count) return PopMgr.Ins.show(i18n`再来${count - this.#count}人就开锅`);
    // Goods go before costs: a gift with goods is bought through buyGift, one with costs asks in a
    // dialog, and one with neither is claimed at once.
    if (goods) buyGift(CODE, goods, id, rewards);
    else if (costs.length) askHowMany(i18n(title), rewards, costs, 1, () => this.operate({ id }));
    else this.operate({ id });
  }
}

/** Dishes that cost nothing have come, and nobody has taken them yet. */
function freeDishes(): Claim[] {
  // Reads the module and not the view, so it works while the view is closed. Without data or
  // config the defaults leave an empty list.
  const { buyCount = 0, targeted = {} } = ActivityModule.Ins.getData(CODE) ?? {};
  const further = ActivityModule.Ins.getInfo(CODE)?.config[1] ?? [];
  // The same conditions under which #buyFurther claims at once: no costs, no goods, enough buyers
  // and something left of the limit.
  const free = further.filter(([id, costs, , limit, count, goods]) => !costs.length && !goods && count <= buyCount && (targeted[id] ?? 0) < limit);
  return free.map(([id]) => ({ values: { id }, operates: true }));
}

@RegisterActConfig(CODE)
export class ActConfig342 implements ActConfig {
  view = ActView342;
  moduleInfo = { claims: freeDishes };
}
