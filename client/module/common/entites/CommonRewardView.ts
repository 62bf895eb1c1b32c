import { RewardList } from '#client/config/RewardList';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import type { ServerRewardList } from '#client/core/entity/ServerRewardList';
import { UnseenRewards } from '#client/core/entity/UnseenRewards';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { closeSoon } from '#client/module/common/closeSoon';
import { CommonModule } from '#client/module/common/CommonModule';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import { carryIn } from '#client/module/common/entites/carryIn';
import type { RewardEntry } from '#client/module/common/entites/CommonRewardBaseItem';
import { fitGrid } from '#client/module/common/entites/fitGrid';
import { intoPurse } from '#client/module/common/entites/intoPurse';
import { LootCart, placeCrew } from '#client/module/common/entites/LootCart';
import { INTRODUCTIONS, newcomersAmong, type Newcomer } from '#client/module/common/entites/newcomers';
import { RewardAd, type RewardAdConfig } from '#client/module/common/entites/RewardAd';
import { sumUp } from '#client/module/common/entites/sumUp';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import type { ResourceRow } from '#client/module/common/items/ResourceBarItemComponent';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { Toggle, TOGGLED } from '#engine/Toggle';

type Rewards = RewardList<BaseEntityDataLoader>;

/** The buttons for another go, once and ten times. */
export interface AgainConfig {
  /** Under this key the device keeps whether the player skips the show; without one he isn't asked. */
  toggleTag?: string;
  getTip1(): string | null | undefined;
  getTip2(): string | null | undefined;
  getCost1(): { type: number; code: number } | null | undefined;
  getCost2(): { type: number; code: number } | null | undefined;
  getResourceBarData?(): readonly ResourceRow[] | null;
  /** Gets 1 or 10. The view stays open: close it, or open it again with the next rewards. */
  confirmHandle(times: number): void;
}

export type RewardViewData = {
  entityList: Rewards;
  /** Booked when the view closes. Without it the rewards are only shown. */
  serverReward?: ServerRewardList;
  /** The multiplier of each entry. */
  critTimes?: readonly number[];
  /** Who introduces himself, where they are the player's already. */
  newcomers?: readonly Newcomer[];
  /** He has paid for it, or chance has chosen it: it stays until he has looked. */
  waits?: boolean;
  /** The player had all of it before: nobody introduces himself. */
  isReturn?: boolean;
  /** A line below the rewards, with a second list. */
  rewardTip?: string;
  entityListShow?: Rewards;
  /** Sums up a sweep; then the view closes by itself. */
  sweepTip?: string;
  mulConfig?: AgainConfig;
  advConfig?: RewardAdConfig;
};

const COLUMNS = 4;
const ROWS = 3;
/** They come by cart when there are more. Its upper rim, and what stands around it. */
const CARRIED_AT_ONCE = COLUMNS * 2;
const CART = { rim: 112, feet: -516, title: 468, below: -552 };
/** The board's upper edge with one row of rewards; with more of them it lies lower. */
const [EDGE, LOWER] = [50, 60];
/** From there down to the feet of those who carry it. */
const CARRIED = 246;
/** Names stand on the board's front. */
const NAMES = 44;
/** Room for the light around an entry. */
const GLOW = 36;
/** Small gifts need no answer: after so many seconds they go into purse and bag by themselves, later where there are many to read. */
const [GLANCE, READING] = [1.6, 0.2];
const SMALL: readonly number[] = [Kind.EEntityTypeMoney, Kind.EEntityTypeItem, Kind.EEntityTypeExp];
/** Seconds until an entry has appeared, and between one and the next. */
const [ENTRANCE, STEP] = [0.25, 0.09];

/** What the player has just received, before the eyes of his team. It counts from the moment in which he has seen it. */
@RefClass
export class CommonRewardView extends BasePanel {
  static readonly maxShow = 9;
  /** Design units a second. */
  static readonly moveSpeed = 1000;
  static readonly DEFAULT_COUNTDOWN_TIME = 3;

  override skinName = 'resources/prefabs/view/entites/common_reward_view';
  override ignoreWidgetTopAdjust = true;
  override ignoreWidgetBottomAdjust = true;
  @child(Node) accessor gp_title!: Node;
  @child(Node) accessor gp_cheer!: Node;
  @child(Node) accessor gp_tray!: Node;
  @child(GameSpine) accessor titleEffect!: GameSpine;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<RewardEntry>;
  @child(Node) accessor block_node!: Node;
  @child(Node) accessor gp_below!: Node;
  @child(Node) accessor bottom_btn_gp!: Node;
  @child(ColorCostBtnComponent) accessor sure_btn!: ColorCostBtnComponent;
  @child(ColorCostBtnComponent) accessor open_crystal_btn!: ColorCostBtnComponent;
  @child(Toggle) accessor toggle_skip!: Toggle;
  @child(GameLabel) accessor countdownLb!: GameLabel;
  @child(GameLabel) accessor sweep_tip_lb!: GameLabel;
  @child(Node) accessor gp_reward_tip!: Node;
  @child(GameLabel) accessor lb_tips_2!: GameLabel;
  @child(ListView) accessor content2!: ListView;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  @child(Node) accessor lb_close!: Node;
  @child(Node) accessor gp_cart!: Node;
  readonly #cart = this.part(LootCart, 'gp_cart');
  #data!: RewardViewData;
  #ad!: RewardAd;
  #isPlaying = false;
  /** Who has introduced himself over this view. */
  readonly #introduced = new Set<string>();
  #isIntroducing = false;
  /** The board is there already; what comes now joins the rest on it. */
  #isCarried = false;
  /** The rewards are on their way, and a tap may hurry them. Before, somebody introduces himself, or is being loaded. */
  #isAppearing = false;

  override init(): void {
    this.#ad = new RewardAd(this.root);
    this.sure_btn.fixStyle = this.open_crystal_btn.fixStyle = true;
  }

  /** Beside the rewards a tap closes the view, wherever it falls; while they still appear it shows them all. */
  override addEvents(): void {
    const { needs } = this;
    CommonEffectUtils.holdWhile(needs);
    needs.add(onTap(this.root, () => void (this.isSeen && this.close())));
    needs.add(onTap(this.block_node, () => void (this.isSeen && this.#isAppearing && this.#end())));
    needs.tap(this.sure_btn, () => this.#data.mulConfig?.confirmHandle(1));
    needs.tap(this.open_crystal_btn, () => this.#data.mulConfig?.confirmHandle(10));
    needs.tap(this.#ad.btn_ad, () => this.#ad.watch());
    needs.every(1, () => this.#ad.update());
    needs.listen(CommonModule.Ins, CommonModuleEventType.CommonRewardViewRefreshAdvState, () => this.#ad.update());
    needs.listen(UIMgr.Ins, UIEventType.Close, (_type, [name]) => void (INTRODUCTIONS.some((view) => view === name) && this.#isPlaying && this.#play()));
    needs.on(this.toggle_skip.node, TOGGLED, (isOn: boolean) => UserCacheMgr.Ins.saveData(this.#data.mulConfig!.toggleTag!, [isOn]));
  }

  /** What comes while the player hasn't closed the last rewards yet joins them. Another go has rewards of its own. */
  override join(former: RewardViewData, data: RewardViewData): RewardViewData {
    if (former.serverReward) UnseenRewards.Ins.hold(former.serverReward);
    if (data.mulConfig) return data;
    const both = [former, data];
    const sums = sumUp(
      both.flatMap(({ entityList, critTimes }) => entityList.entites.map((entityLoader, index) => ({ entityLoader, rate: critTimes?.[index] ?? 1 }))),
    );
    return {
      ...former,
      ...data,
      newcomers: both.flatMap(({ newcomers, entityList }) => newcomers ?? newcomersAmong(entityList.entites)),
      entityList: new RewardList(List.fromValues(sums.map(({ entityLoader }) => entityLoader))),
      critTimes: sums.map(({ rate }) => rate),
      waits: both.some(({ waits }) => waits),
    };
  }

  override updateView(data: RewardViewData): void {
    this.#data = data;
    if (data.serverReward) UnseenRewards.Ins.hold(data.serverReward);
    this.titleEffect.play('ui_gongxihuode_chuxian', false, true);
    this.titleEffect.setCompleteListener(() => this.titleEffect.play('ui_gongxihuode_xingxing', true));
    this.#makeRoom(data.entityList.length);
    this.sweep_tip_lb.string = data.sweepTip ?? '';
    this.sweep_tip_lb.node.active = Boolean(data.sweepTip);
    this.#ad.config = data.advConfig;
    this.#ad.update();
    const { toggle_skip, countdownLb, bottom_btn_gp, resourceBar, gp_reward_tip, lb_close } = this;
    for (const { node } of [toggle_skip, countdownLb, resourceBar]) node.active = false;
    for (const node of [bottom_btn_gp, gp_reward_tip, lb_close]) node.active = false;
    this.#play();
  }

  override onClose(): void {
    this.#isPlaying = this.#isAppearing = this.#isCarried = false;
    this.#introduced.clear();
    this.titleEffect.setCompleteListener(null);
    intoPurse(this.#data.entityList.entites, this.#carrier);
    UnseenRewards.Ins.book();
    CommonModule.Ins.dispatchEvent(CommonModuleEventType.CloseCommonRewardView);
  }

  /** More than the board holds, with nothing to ask below it. */
  get #comesByCart(): boolean {
    const { entityList, mulConfig, advConfig, rewardTip } = this.#data;
    return entityList.length > CARRIED_AT_ONCE && !mulConfig && !advConfig && !rewardTip;
  }

  /** What the rewards stand on. */
  get #carrier(): Node {
    return this.#comesByCart ? this.gp_cart : this.gp_tray;
  }

  get #shown(): ScrollerListComponent<RewardEntry> {
    return this.#comesByCart ? this.#cart.trunk : this.list;
  }

  /** They stand on the board in rows; many scroll. */
  #makeRoom(count: number): void {
    placeCrew(this.gp_cheer, this.#comesByCart ? 'cart' : 'board');
    if (this.#comesByCart) {
      Object.assign(this.gp_cart, { y: CART.rim });
      for (const [node, y] of [[this.gp_cheer, CART.feet], [this.gp_title, CART.title], [this.gp_below, CART.below]] as const) node.y = y;
      return;
    }
    fitGrid(this.list, count, { columns: COLUMNS, rows: ROWS, margin: GLOW });
    const { node } = this.list;
    const edge = EDGE - (Math.min(ROWS, Math.ceil(count / COLUMNS)) - 1) * LOWER;
    this.gp_tray.y = edge;
    this.gp_cheer.y = edge - CARRIED;
    node.y = node.height / 2 - NAMES;
    this.gp_title.y = edge + node.height + 30;
    this.gp_below.y = edge - CARRIED - 26;
  }

  /** One after the other; where there are many, the list moves on to the last. */
  #play(): void {
    const { entityList, critTimes, isReturn, newcomers: known } = this.#data;
    this.#isPlaying = this.block_node.active = true;
    this.#isAppearing = false;
    this.#showBoard(false);
    const newcomers = isReturn ? [] : (known ?? newcomersAmong(entityList.entites)).filter(({ name }) => !this.#introduced.has(name));
    if (INTRODUCTIONS.some((name) => UIMgr.Ins.isOpen(name))) {
      // More rewards may have come while he speaks.
      for (const name of INTRODUCTIONS) UIMgr.Ins.bringToFront(name);
      // Whoever gave the reward introduces them himself.
      if (!this.#isIntroducing) { for (const { name } of newcomers) this.#introduced.add(name); }
      return;
    }
    this.#isIntroducing = newcomers.length > 0;
    if (newcomers[0]) {
      this.#introduced.add(newcomers[0].name);
      return void openView(newcomers[0].view, UILayerType.View, { code: newcomers[0].code });
    }
    const all = entityList.entites.map((entityLoader, index) => ({ entityLoader, rate: critTimes?.[index] }));
    const entries = this.#comesByCart ? this.#cart.load(all) : all;
    const isSkipped = this.#isSkipped;
    this.#isAppearing = true;
    this.#showBoard(true);
    this.#shown.hasPlayAnimation = isSkipped;
    this.#shown.dataProvider = entries;
    if (isSkipped) return this.#end();
    this.needs.later(ENTRANCE + STEP * Math.min(entries.length, CommonRewardView.maxShow), () => this.#moveOn());
  }

  /** Behind those who introduce themselves there is nothing to see yet. */
  #showBoard(isShown: boolean): void {
    const { gp_title, gp_cheer } = this;
    const carrier = this.#carrier;
    if (isShown && !carrier.active) this.titleEffect.play('ui_gongxihuode_chuxian', false, true);
    for (const node of [gp_title, gp_cheer, this.gp_tray, this.gp_cart]) node.active = isShown;
    (this.#comesByCart ? this.gp_tray : this.gp_cart).active = false;
    if (!isShown) return;
    this.needs.add(carryIn(gp_cheer, carrier, this.#isCarried));
    this.#isCarried = true;
  }

  #moveOn(): void {
    if (!this.#isPlaying) return;
    const { node, content } = this.#shown;
    const seconds = Math.max(0, content.height - node.height) / CommonRewardView.moveSpeed;
    this.#shown.scrollToIndex(this.#shown.dataProvider.length - 1, seconds);
    this.needs.later(seconds, () => this.#end());
  }

  #end(): void {
    if (!this.#isPlaying) return;
    this.#isPlaying = this.block_node.active = false;
    const { mulConfig, rewardTip = '', entityListShow, sweepTip } = this.#data;
    this.toggle_skip.node.active = Boolean(mulConfig?.toggleTag);
    this.toggle_skip.isChecked = this.#isSkipped;
    this.bottom_btn_gp.active = mulConfig !== undefined;
    offer(this.sure_btn, mulConfig?.getTip1(), mulConfig?.getCost1(), 1);
    offer(this.open_crystal_btn, mulConfig?.getTip2(), mulConfig?.getCost2(), 10);
    const resources = mulConfig?.getResourceBarData?.();
    this.resourceBar.node.active = Boolean(resources);
    if (resources) this.resourceBar.setData({ data: resources });
    this.gp_reward_tip.active = rewardTip !== '';
    this.lb_tips_2.string = rewardTip;
    this.content2.dataProvider = rewardTip ? [...(entityListShow?.entites ?? [])] : [];
    this.lb_close.active = !sweepTip;
    this.countdownLb.node.active = Boolean(sweepTip);
    if (sweepTip) closeSoon(this, this.countdownLb, CommonRewardView.DEFAULT_COUNTDOWN_TIME);
    else if (this.#closesItself) this.#closeSoon(this.#data);
  }

  get #closesItself(): boolean {
    const { entityList: { entites }, mulConfig, rewardTip, waits } = this.#data;
    return !waits && !mulConfig && !this.#ad.btn_ad_box.active && !rewardTip && entites.every(({ type }) => SMALL.includes(type));
  }

  /** Unless more has come meanwhile. */
  #closeSoon(shown: RewardViewData): void {
    this.needs.later(GLANCE + READING * shown.entityList.length, () => void (shown === this.#data && this.close()));
  }

  get #isSkipped(): boolean {
    const tag = this.#data.mulConfig?.toggleTag;
    return Boolean(tag && UserCacheMgr.Ins.getData<boolean[]>(tag)?.[0]);
  }
}

function offer(button: ColorCostBtnComponent, tip: string | null | undefined, cost: { type: number; code: number } | null | undefined, num: number): void {
  button.node.active = Boolean(tip);
  button.string = tip ?? '';
  button.cost = cost && { type: cost.type, code: cost.code, num };
  if (button.label) button.label.node.y = cost ? -5 : 6;
}
