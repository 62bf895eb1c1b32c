import { FishEquipLO } from '#client/config/lo/FishEquipLO';
import { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { FishLO } from '#client/config/lo/FishLO';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { serverTime } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';
import { activityButton } from '#client/module/activity/activityButton';
import { helpButton } from '#client/module/common/help/helpButton';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { FishingEventType as Event, FishingStatusType as Status } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { getStronger } from '#client/module/fishing/getStronger';
import { FishingEquipComponent } from '#client/module/fishing/items/FishingEquipComponent';
import { FishModelComponent } from '#client/module/fishing/items/FishModelComponent';
import { FisherLevel } from '#client/module/fishing/views/FisherLevel';
import { HostSwitch } from '#client/module/fishing/views/HostSwitch';
import { Provisions } from '#client/module/fishing/views/Provisions';
import { ReelButton } from '#client/module/fishing/views/ReelButton';
import { RodActionType as Rod, RodScene } from '#client/module/fishing/views/RodScene';
import { GMModule } from '#client/module/gm/GMModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EFishingResult_Fishing_Enum as Result } from '#client/proxy/proto/FishingProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { Drawing } from '#engine/Drawing';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

const FISH_MONEY = Currency.EPropertyTypeFishGoldMoney;

/** Half of the screen lies above the water, half below it. */
@RefClass
export class FishingMainView extends BaseView {
  override skinName = 'fishing/prefabs/fishingMainView';
  override isOpaque = true;
  @child(GameSprite) accessor _img_bg!: GameSprite;
  @child(GameLabel) accessor _lb_num_power!: GameLabel;
  @child(GameLabel) accessor lb_powerTime!: GameLabel;
  @child(GameLabel) accessor _lb_fishingLevel!: GameLabel;
  @child(GameLabel) accessor _lb_fishingExp!: GameLabel;
  @child(commonProgressBar) accessor _expbar!: commonProgressBar;
  @child(GameLabel) accessor _baitNum!: GameLabel;
  @child(GameSprite) accessor _baitIcon!: GameSprite;
  @child(GameSprite) accessor _baitBg!: GameSprite;
  @child(GameButton) accessor _btn_host!: GameButton;
  @child(GameSprite) accessor img_host!: GameSprite;
  @child(GameLabel) accessor lb_unlokc_tips!: GameLabel;
  @child(Node) accessor _gp_host_work!: Node;
  @child(GameSpine) accessor _rodSpine!: GameSpine;
  @child(GameSpine) accessor _speedLineSpine!: GameSpine;
  @child(FishModelComponent) accessor _attached_fish!: FishModelComponent;
  @child(FishModelComponent) accessor fish_shadow!: FishModelComponent;
  @child(Node) accessor img_gleam!: Node;
  @child(Drawing) accessor fishing_line!: Drawing;
  @child(HeroDynamicModel) accessor companion!: HeroDynamicModel;
  @child(Node) accessor img_brocken!: Node;
  @child(GameSpine) accessor _sp_levelup!: GameSpine;
  @child(GameLabel) accessor _lb_level_up_effect!: GameLabel;
  @child(GameLabel) accessor lb_toast!: GameLabel;
  @child(GameButton) accessor btn_card!: GameButton;
  @child(GameButton) accessor btn_debug!: GameButton;
  @child(Node) accessor _debug_panel!: Node;
  @child(GameLabel) accessor lb_debug!: GameLabel;
  @child(GameLabel) accessor lb_hint!: GameLabel;
  @child(GameButton) accessor btn_cast!: GameButton;
  @child(GameLabel) accessor lb_cast!: GameLabel;
  @child(GameSprite) accessor img_rim!: GameSprite;
  @child(ListView) accessor list_equip!: ListView<number>;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  readonly _waitTimeHandle = this.needs.timer();
  #scene!: RodScene;
  #level!: FisherLevel;
  #provisions!: Provisions;
  #host!: HostSwitch;
  #reel!: ReelButton;
  #toast: Tween<Node> | null = null;
  /** When the cast began, on the server's clock. */
  #castAt = 0;

  override init(): void {
    this.list_equip.setItemComponent(FishingEquipComponent);
    this.list_equip.dataProvider = [...FishEquipLO.store.getKeys()];
    this.list_equip.addItemTouchEvent((_node, index) =>
      void openView('FishingEquipUpgradeView', UILayerType.View, { code: this.list_equip.dataProvider[index] })
    );
    this.#scene = new RodScene({
      rod: this._rodSpine,
      line: this.fishing_line,
      caught: this._attached_fish,
      shadow: this.fish_shadow,
      gleam: this.img_gleam,
    });
    this.#level = new FisherLevel(this);
    this.#provisions = new Provisions(this);
    this.#host = new HostSwitch(this);
    this.#reel = new ReelButton(this);
  }

  override addEvents(): void {
    const { needs } = this;
    const fishing = FishingModule.Ins;
    needs.listen(fishing, Event.FishingStatueUpdate, (_type, [status]) => this._onFishingResultHandler(_type, [status]));
    needs.listen(fishing, Event.FishingInfoUpdate, this._onRefreshInfo);
    needs.listen(fishing, Event.FishingPowerUpdate, this._updatePowerInfo);
    needs.listen(fishing, Event.FishingHostUpdate, this._updateFishingHost);
    needs.listen(fishing, Event.FishingLevelUpdate, this._updateFishingLevel);
    needs.listen(fishing, Event.FishEquipUpdate, () => this.list_equip.dataProvider = [...FishEquipLO.store.getKeys()]);
    needs.tap(this.btn_cast, () => this.#reel.press());
    needs.tap(this.btn_debug, this._onBtnDebugClick);
    needs.tap(this._btn_host, this.#pressHost);
    this.#opens('btn_host_set', 'FishingHostView');
    this.#opens('btn_bait', 'FishingBaitView', NoticeType.FishingNewBait);
    this.#opens('btn_box', 'FishingBoxView', NoticeType.FishingNewBoxFish);
    this.#opens('btn_ground', 'FishingGroundView', NoticeType.FishingNewGround);
    this.#opens('btn_book', 'FishingHandBookDetailView', NoticeType.FishingHandBookEntrance, NoticeType.FishingHandBookEntranceNew);
    this.#opens('btn_task', 'FishingDailyTaskView', NoticeType.FishingDailyTask);
    this.#opens('btn_level', 'FishingLevelView', NoticeType.FishingLevelUpgrade);
    this.#opens('btn_attr', 'FishingAttrDetailView');
    activityButton(needs, this.btn_card, Activity.FishingCard);
    needs.tap(this.ResBase.getComponent('btn_power', GameButton), () => getStronger());
    needs.tap(this.ResBase.getComponent('btn_shop', GameButton), this._onBtnShopClick);
    helpButton(needs, this.ResBase.getComponent('btn_help', GameButton), Module.Fishing);
    needs.every(1, () => this.#provisions.showTime());
    needs.listen(WalletModule.Ins, FISH_MONEY, this.#showMoney);
    needs.add(UpdateMgr.Ins.addUpdateHandler(this));
  }

  override updateView(): void {
    const [lead] = HeroModule.Ins.uuidListOnPos.flatMap((uuid) => HeroModule.Ins.getHero(uuid) ?? []);
    this.companion.node.active = lead !== undefined;
    if (lead) this.companion.model = HeroDataLoader.of(lead).model;
    this.btn_debug.node.active = GMModule.Ins.checkOpen();
    this.#showMoney();
    this.#scene.hideFish();
    this._playeRodAction(Rod.Idle);
    if (!FishingModule.Ins.fishingInfo) return;
    this._onRefreshInfo();
    this._updateFishingHost();
    this.#joinCast();
    FishingModule.Ins.host.report();
  }

  #showMoney(): void {
    this.resourceBar.data = { data: [[Entity.EEntityTypeMoney, FISH_MONEY, false]] };
  }

  #opens(button: string, view: Parameters<typeof openView>[0], ...notices: number[]): void {
    const entry = this.ResBase.getComponent(button, GameButton);
    this.needs.tap(entry, () => openView(view));
    for (const notice of notices) redPoint(this.needs, notice, entry.node);
  }

  // --- the rod

  _playeRodAction(state: Rod, done?: () => void): void {
    this.showToast(state === Rod.Idle);
    this._speedLineSpine.node.active = false;
    this.#scene.play(state, done);
    const { color = 0 } = FishLO.get(FishingModule.Ins.currentfish?.code ?? 0) ?? {};
    if ((state !== Rod.Hit && state !== Rod.Pull) || color < Color.EColorTypeRed) return;
    this._speedLineSpine.node.active = true;
    this._speedLineSpine.play('ui_diaoyu_heixian', true);
  }

  _onFishingResultHandler(_type: unknown, [status]: readonly [Status]): void {
    if (status === Status.Start) this.#start();
    else if (status === Status.Result) this.#showResult();
    else this._waitTimeHandle.stop();
  }

  #start(): void {
    this.#provisions.update();
    if (!FishingModule.Ins.waitingFishing || this._waitTimeHandle.isSet) return;
    this.#scene.hideFish();
    this._playeRodAction(Rod.Attack);
    this.#expectBite();
  }

  /** The screen was opened while a cast goes on. */
  #joinCast(): void {
    const fishing = FishingModule.Ins;
    if (!fishing.fishingRes) return;
    if (fishing.cast.isPulling) return this._playeRodAction(Rod.Pull);
    this._playeRodAction(Rod.Wait);
    this.#expectBite();
  }

  #expectBite(): void {
    const { waitTimeDt, currentfish } = FishingModule.Ins;
    const now = serverTime();
    this.#castAt = now;
    this.#scene.approach(currentfish?.code ?? 0);
    this._waitTimeHandle.later(Math.max(waitTimeDt - now, 0), () => {
      this._playeRodAction(Rod.Hit);
      this._rodSpine.setCompleteListener(() => {
        this._rodSpine.setCompleteListener(null);
        this._playeRodAction(Rod.Pull);
      });
    });
  }

  #showResult(): void {
    const { fishingRes } = FishingModule.Ins;
    if (!fishingRes) return;
    if (fishingRes.result === Result.Success) {
      this.#scene.show(fishingRes.fishingInfo!.fish!.code);
      this._playeRodAction(Rod.Success);
    } else if (fishingRes.result === Result.Break) {
      this._playeRodAction(Rod.BreakLine, () => this.#rest());
      this._fishingToast(i18n('鱼线断了'));
    } else {
      this._playeRodAction(Rod.RunAway, () => this.#rest());
      this._fishingToast(i18n('鱼逃跑了'));
    }
  }

  /** Sighs for a moment, and takes up the rod again. */
  #rest(): void {
    this.needs.later(0.8, () => [Rod.BreakLine, Rod.RunAway].includes(this.#scene.state) && this._playeRodAction(Rod.Idle));
  }

  onUpdate(seconds: number): void {
    const { cast: { isPulling }, waitTimeDt } = FishingModule.Ins;
    if (!isPulling && this._waitTimeHandle.isSet) {
      const whole = Math.max(waitTimeDt - this.#castAt, 1);
      this.#scene.distance = Math.max(this.#scene.distance - seconds / whole, 0);
    } else if (isPulling) this.#scene.distance = 0;
    this.#scene.update(seconds);
    this.#reel.update();
  }

  // --- the panel

  _onRefreshInfo(): void {
    this._img_bg.source = FishingGroundLO.get(FishingModule.Ins.fishingInfo!.sceneId)?.bg ?? '';
    this.#provisions.update();
    this.#host.showLock();
    this.#showHooked();
    this.#level.update();
  }

  #showHooked(): void {
    const { currentfish, waitingFishing } = FishingModule.Ins;
    if (currentfish?.uuid && !waitingFishing) {
      this._playeRodAction(Rod.SuccessIdel);
      this.#scene.show(currentfish.code);
    } else if (!currentfish) {
      this._rodSpine.timeScale = 1;
      this.#scene.hideFish();
      if (this.#scene.state === Rod.SuccessIdel || this.#scene.state === Rod.Success) this._playeRodAction(Rod.Idle);
    }
  }

  _updatePowerInfo(): void {
    this.#provisions.showPower();
    this.#provisions.showTime();
  }

  _updateFishingHost(): void {
    this.#host.update();
  }

  #pressHost(): void {
    const why = this.#host.press();
    if (why) this._fishingToast(why);
  }

  _updateFishingLevel(): void {
    this.#level.cheer();
  }

  _onBtnShopClick(): void {
    openView('FishingBaitShopView');
  }

  /** For testers: what the last casts were about. */
  _onBtnDebugClick(): void {
    this._debug_panel.active = !this._debug_panel.active;
    this.lb_debug.string = FishingModule.Ins.debugInfoMsg.cloneJsList().join('\n');
  }

  /** What an idle fisher could do. */
  showToast(isShown: boolean): void {
    this.lb_hint.node.active = isShown;
  }

  /** Says something in the middle of the water. */
  _fishingToast(text: string): void {
    const { node } = this.lb_toast;
    this.lb_toast.string = text;
    this.#toast?.stop();
    node.opacity = 0;
    node.scale = 0.7;
    this.#toast = tween(node).to(0.2, { opacity: 255, scale: 1 }, easing.backOut).delay(1.4).to(0.4, { opacity: 0 }).start();
  }
}
