import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityProxy } from '#client/module/activity/ActivityProxy';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { ActViewLiveStreamComp } from '#client/module/activity/races/ActViewLiveStreamComp';
import { LiveStreamRecordBubbleMgr } from '#client/module/activity/races/LiveStreamRecordBubbleMgr';
import { CommonModule } from '#client/module/common/CommonModule';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { bestOf, isReduced, livePrice, nextOffersAt, offersAt, type LiveConfig, type LiveOffer } from '#client/rules/liveStream';
import { Node } from '#engine/Node';

/** Seconds that somebody looks at what he has bought, at most. */
const COVERED = 4;

/** Somebody sells from a stage, and for each purchase a gift flies over it. */
@RefClass
export class ActViewLiveStream extends ActivityBaseView<Activity.LiveRefreshShop> {
  override skinName = 'activity/prefabs/views/ActViewLiveStream';
  override readonly code = Activity.LiveRefreshShop;
  @child(Node) accessor gp_cells!: Node;
  @child(LiveStreamRecordBubbleMgr) accessor gp_records!: LiveStreamRecordBubbleMgr;
  @child(RoleSpine) accessor seller!: RoleSpine;
  @child(GameLabel) accessor lb_watching!: GameLabel;
  @child(GameLabel) accessor lb_thing!: GameLabel;
  @child(GameLabel) accessor lb_full!: GameLabel;
  @child(Node) accessor gp_full!: Node;
  @child(GameLabel) accessor lb_left!: GameLabel;
  @child(GameLabel) accessor lb_next!: GameLabel;
  @child(GameSprite) accessor img_next!: GameSprite;
  @child(GameSprite) accessor img_cost!: GameSprite;
  @child(GameLabel) accessor lb_cost!: GameLabel;
  @child(GameButton) accessor btn_buy!: GameButton;
  @child(GameButton) accessor btn_next!: GameButton;
  @child(GameButton) accessor btn_help!: GameButton;
  /** The offer in the middle of the counter; 0 for the first one. */
  #chosen = 0;
  /** Until then nothing flies: what he has bought himself covers the stage. */
  #coveredUntil = 0;
  #shift = 0;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_buy, this.#buy);
    this.needs.tap(this.btn_help, this.showHelp);
    this.needs.tap(this.btn_next, () => openView('ActViewLiveStreamPreview', UILayerType.View, { activityCode: this.code }));
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.CloseCommonRewardView, () => {
      this.#coveredUntil = 0;
      this.#showRecords();
    });
    this.needs.every(1, this.#tick);
    this.needs.keepFresh(() => void (ActivityModule.Ins.isOpen(this.code) && ActivityProxy.Ins.GetCommonActivityInfoRequest({ code: this.code })));
    this.needs.add(() => this.gp_records.reset());
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (!this.info || !this.data?.records) return;
    this.#shift = nextOffersAt(this.#config, this.info.startDt, this.#now);
    this.lb_watching.string = i18n`${this.data.watching}人在看`;
    this.#drawOffers();
    this.#showRecords();
    const [type, code] = bestOf(offersAt(this.#config, this.info.startDt, this.#shift))?.[1] ?? [0, 0];
    this.img_next.source = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.icon ?? '';
    this.#tick();
  }

  #showRecords(): void {
    if (this.#now >= this.#coveredUntil) this.gp_records.data = this.data!.records;
  }

  #drawOffers(): void {
    const offers = this.#offers;
    const offer = offers.find(([id]) => id === this.#chosen) ?? offers[0];
    // The chosen one lies in the middle.
    const order = offer ? [offer, ...offers.filter((each) => each !== offer)] : [];
    this.gp_cells.children.forEach((node, place) => {
      const shown = order[place];
      node.active = shown !== undefined;
      if (!shown) return;
      const [id, [type, code, num], , discount] = shown;
      node.getComponent(ActViewLiveStreamComp)!.data = {
        info: { type, code, num },
        discount,
        quality: shown === offer,
        limit: this.#leftOf(shown),
        select: shown === offer,
        btnFunc: () => this.#choose(id),
      };
    });
    if (!offer) return;
    const [, [type, code, num], [, , full]] = offer;
    const [costType, costCode, cost] = livePrice(offer);
    this.lb_thing.string = `${EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.name ?? ''} ×${num}`;
    this.gp_full.active = isReduced(offer);
    this.lb_full.string = String(full);
    this.lb_left.string = i18n`还剩${this.#leftOf(offer)}份`;
    this.img_cost.source = EntityDataLoader.Ins.getDataLoaderByTypeCode(costType, costCode)?.icon ?? '';
    this.lb_cost.string = String(cost);
  }

  #choose(id: number): void {
    this.#chosen = id;
    this.#drawOffers();
  }

  #buy(): void {
    const offer = this.#offers.find(([id]) => id === this.#chosen) ?? this.#offers[0];
    if (!offer) return;
    if (this.#leftOf(offer) <= 0) return PopMgr.Ins.show(i18n('已售罄'));
    if (!EntityDataLoader.Ins.checkEnough([livePrice(offer)], true)) return;
    this.#coveredUntil = this.#now + COVERED;
    this.operate({ id: offer[0] });
    this.seller.playThen('cheer', () => this.seller.play(ROLE_ACTION.DJ, true));
  }

  #tick(): void {
    if (!this.info) return;
    this.lb_next.string = TimerManager.Ins.getFormatBySecond1(Math.max(0, this.#shift - this.#now));
    // Others stand on the counter now.
    if (this.#now < this.#shift) return;
    this.#chosen = 0;
    this.updateView();
  }

  get #config(): LiveConfig {
    return this.info!.config;
  }

  get #now(): number {
    return TimerManager.Ins.getServerTime();
  }

  get #offers(): LiveOffer[] {
    return this.info ? offersAt(this.#config, this.info.startDt, this.#now) : [];
  }

  #leftOf([id, , , , limit]: LiveOffer): number {
    return limit - (this.data!.bought[id] ?? 0);
  }
}

@RegisterActConfig(Activity.LiveRefreshShop)
export class ActConfig344 implements ActConfig {
  view = ActViewLiveStream;
  fillsScreen = true;
}
