import { CrystalTowerLO } from '#client/config/lo/CrystalTowerLO';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { BagModule } from '#client/module/bag/BagModule';
import { CommonModule } from '#client/module/common/CommonModule';
import { CrystalTowerEventType as Event } from '#client/module/crystalTower/CrystalTowerEventType';
import { crystalItem, CrystalTowerModule } from '#client/module/crystalTower/CrystalTowerModule';
import { BOX, CrystalTurntableGridComp, type CrystalGrid } from '#client/module/crystalTower/CrystalTurntableGridComp';
import { GRIDS } from '#client/module/crystalTower/grids';
import { openCrystals, showOpenings, withoutStars, type Opening, type Rewards } from '#client/module/crystalTower/openings';
import { dizuoType, Pedestal } from '#client/module/crystalTower/Pedestal';
import { OUTLINED, ScoreBar } from '#client/module/crystalTower/ScoreBar';
import { ScoreFlight } from '#client/module/crystalTower/ScoreFlight';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { CHOIR } from '#client/rules/crystalTower';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { clone } from '#prefab/instantiate';

/** In milliseconds of the device's clock. */
const BETWEEN_TAPS = 300;
/** Crystals whose first song is noted. */
const FIRST_SONGS: Readonly<Record<number, ReportType>> = { 34200001: ReportType.FirstOpenGreenCrystal, 34200002: ReportType.FirstOpenBlueCrystal };

/** Five stands of crystals around a music box: the chosen one sings in it, and its stars fly to the score. */
@RefClass
export class CrystalTurntableMainView extends BaseView {
  override skinName = 'crystal_tower/prefabs/view/crystal_turntable_main_view';
  override isBlockInputEvents = false;
  override isPlayDefaultCloseSound = false;
  override isOpaque = true;
  @child(Node) accessor img_dizuo!: Node;
  @child(Node) accessor gp_box!: Node;
  @child(Node) accessor gp_grid!: Node;
  @child(Node) accessor crystal_turntable_grid!: Node;
  @child(commonProgressBar) accessor bonus_points_pro_bar!: commonProgressBar;
  @child(GameLabel) accessor lb_points!: GameLabel;
  @child(CommonButtonComponent) accessor exchange_btn!: CommonButtonComponent;
  @child(Node) accessor bouns_red_point!: Node;
  @child(GameRichText) accessor difference_count_lb!: GameRichText;
  @child(GameSpine) accessor collectEffect!: GameSpine;
  @child(Node) accessor dirft_obj!: Node;
  @child(Node) accessor drift_parent!: Node;
  @child(Node) accessor block_panel!: Node;
  @child(GameRichText) accessor lb_box_info!: GameRichText;
  @child(GameButton) accessor help_btn!: GameButton;
  @child(GameLabel) accessor box_name!: GameLabel;
  @child(CommonButtonComponent) accessor btn_ope!: CommonButtonComponent;
  @child(GameSpine) accessor box_img!: GameSpine;
  @child(GameLabel) accessor box_num!: GameLabel;
  @child(GameSpine) accessor box_spine!: GameSpine;
  #grids: CrystalTurntableGridComp[] = [];
  #pedestal!: Pedestal;
  #flight!: ScoreFlight;
  #score!: ScoreBar;
  #selected: CrystalTurntableGridComp | null = null;
  private _curSelectGridIndex = 0;
  private _switchGrid = false;
  private _isClose = true;
  private _isPlayCenterEffect = false;
  private _lastClickTime = 0;
  private _cacheRewards: Opening[] = [];

  override init(): void {
    this.#grids = GRIDS.map(({ quality, polygon }, index) => {
      const grid = clone(this.crystal_turntable_grid).getComponent(CrystalTurntableGridComp)!;
      grid.data = {
        index,
        quality,
        isSelected: false,
        pos_poly: polygon,
        rewardInfo: CrystalTowerLO.store.getValueByIndex(quality - 1)!,
      } satisfies CrystalGrid;
      return grid;
    });
    for (const node of [...this.gp_grid.children]) node.destroy();
    this.#grids.forEach(({ node }, index) => {
      node.name = `grid_${index}`;
      node.setPosition(GRIDS[index]!.x, GRIDS[index]!.y);
      this.gp_grid.addChild(node);
    });
    this.#pedestal = new Pedestal(this.img_dizuo, this.gp_box);
    this.#flight = new ScoreFlight(this.drift_parent, this.dirft_obj);
    this.#score = new ScoreBar(this);
  }

  override initRunData(): void {
    this._isClose = this._isPlayCenterEffect = false;
    for (const { node } of [this.collectEffect, this.box_spine]) node.active = false;
    this.block_panel.active = false;
    this._updateProBar();
    AudioMgr.Ins.playBgm(AudioConfig.StoreBgm);
  }

  override addEvents(): void {
    const { needs } = this;
    needs.listen(CrystalTowerModule.Ins, Event.ClickGrid, (_type, [grid]) => this.onSelectHandler(grid?.index ?? 0, true));
    needs.listen(CrystalTowerModule.Ins, Event.InfoUpdate, this._updateProBar);
    needs.listen(CommonModule.Ins, CommonModuleEventType.CloseCommonRewardView, this._updateProBar);
    for (const { data: { rewardInfo } } of this.#grids) {
      needs.add(BagModule.Ins.addItemListen(crystalItem(rewardInfo), this.updateView, this));
    }
    needs.tap(this.help_btn, () =>
      void openView('CommonRulerHelperView', UILayerType.Tooltip, {
        content: this.#crystal.crystalContent,
        worldPos: this.help_btn.node.middle,
      }));
    needs.tap(this.btn_ope, this._onOpenBtnTouchHandler);
    needs.tap(this.exchange_btn, this._onExchangeBtnTouchEndHandler);
    needs.add(onTap(this.block_panel, () => {}));
    // By then the layout stands.
    needs.later(0.3, () => (this.#flight.target.y = this.drift_parent.toLocal(this.dirft_obj.toWorld({ x: 0, y: 0 })).y));
  }

  override updateView(): void {
    for (const grid of this.#grids) {
      if (grid.data.index !== this._curSelectGridIndex) grid.isSelect = false;
      grid.boxNum = BagModule.Ins.getItemNumByID(crystalItem(grid.data.rewardInfo));
    }
    this.onSelectHandler(this._curSelectGridIndex);
    this._updateBoxInfo();
    this._updateCenterBox();
  }

  override onClose(): void {
    if (this._isClose) return;
    this._isClose = true;
    this.#pedestal.reset();
    this.#flight.stop();
    this.#score.stop();
    if (this.#selected) this.#selected.isSelect = false;
    this.#selected = null;
    this._curSelectGridIndex = 0;
    this._switchGrid = false;
    this.btn_ope.enabled = true;
    AudioMgr.Ins.playSound(AudioConfig.UI_Switch);
    if (this._cacheRewards.length) showOpenings(this._cacheRewards.splice(0));
    this.block_panel.active = false;
    this.collectEffect.setCompleteListener(null);
    AudioMgr.Ins.stopBgm(true);
  }

  // --- asked by the guide

  getSelectCrystalQuality(): number {
    return this.#selected?.data.quality ?? 0;
  }

  getCrystalElmByQuality(quality: number): Node | null {
    return this.#grids.find(({ data }) => data.quality === quality)?.node ?? null;
  }

  isPlayingAnimation(): boolean {
    return this._isPlayCenterEffect || this.#pedestal.isMoving;
  }

  // --- which crystal

  get #crystal(): CrystalTowerLO {
    return this.#grids[this._curSelectGridIndex]!.data.rewardInfo;
  }

  get #owned(): number {
    return BagModule.Ins.getItemNumByID(crystalItem(this.#crystal));
  }

  onSelectHandler(index: number, isTap = false): void {
    if (this.#selected) {
      if (this.#selected.data.index === index) return;
      this.#selected.isSelect = false;
      this._switchGrid = true;
    }
    this.#selected = this.#grids[index]!;
    this.#selected.isSelect = true;
    this._curSelectGridIndex = index;
    this._updateBoxInfo();
    // While it sinks, the new one comes up with it.
    if (!isTap || (this._switchGrid && this.#pedestal.type === dizuoType.DOWN)) return;
    this.btn_ope.enabled = false;
    this.box_num.node.active = false;
    this.#pedestal.sink(() => this._updateCenterBox(), () => (this.btn_ope.enabled = this.box_num.node.active = true));
    AudioMgr.Ins.playSound(`UI_SelectBox${index + 1}`);
  }

  private _updateBoxInfo(): void {
    const num = this.#owned;
    this.box_name.string = EntityDataLoader.Ins.getDataLoader(this.#crystal.costs.entites[0]!)!.name;
    this.lb_box_info.string = `${OUTLINED}${this.#crystal.desc}</outline>`;
    UIUtils.setGrey(this.btn_ope.node, !num);
    this.btn_ope.string = num ? i18n`开启${Math.min(num, CHOIR)}个` : i18n('没有宝箱');
  }

  private _updateCenterBox(): void {
    const dress = (): void => {
      this.box_img.setSkin(`baoxiang_${this.#crystal.id}`);
      this.box_img.play('ui_baoxiang_gx', true);
    };
    this.box_img.setLoadCompletedHandle(dress);
    this.box_img.source = BOX;
    if (this.box_img.isLoaded) dress();
    this.box_num.string = `x${NumberFormatUtils.formatBrief(this.#owned)}`;
  }

  // --- opening

  private _onOpenBtnTouchHandler(): void {
    const now = Date.now();
    if (now - this._lastClickTime < BETWEEN_TAPS) return this.log('点太快了');
    this._lastClickTime = now;
    if (!this.#owned) return PopMgr.Ins.show(i18n('暂无宝箱'));
    openCrystals(crystalItem(this.#crystal), this._openRewardCallback);
    AudioMgr.Ins.playSound(AudioConfig.UI_OpenBox);
  }

  private readonly _openRewardCallback = (rewards: Rewards | null, useCount: number, crystalCode: number): void => {
    if (!rewards) return;
    if (FIRST_SONGS[crystalCode]) SDKMgr.Ins.nodeRecord(FIRST_SONGS[crystalCode]);
    const opening = { rewardList: withoutStars(rewards), useCount, crystalCode };
    // The player has gone on meanwhile, or asks for more where he sees the last ones.
    if (this._isClose) return showOpenings([opening]);
    if (UIMgr.Ins.isOpen('CommonRewardView')) return this._processRewardData([opening]);
    this._cacheRewards.push(opening);
    if (this.#flight.isFlying || this._isPlayCenterEffect) return;
    this.block_panel.active = true;
    this._playRewardAnimation(useCount);
  };

  private _processRewardData(openings: readonly Opening[]): void {
    this.#score.countTo(this.#score.points);
    showOpenings(openings, (code) => openCrystals(code, this._openRewardCallback));
  }

  private _playRewardAnimation(count: number): void {
    const { box_img, box_spine, box_num } = this;
    box_img.node.active = box_num.node.active = false;
    box_spine.node.active = this._isPlayCenterEffect = true;
    const burst = (): void => {
      box_spine.setSkin(`baoxiang_${this.#crystal.id}`);
      box_spine.playThen('ui_baoxiang_dongxiao', () => {
        box_img.node.active = box_num.node.active = true;
        box_spine.node.active = false;
        box_img.setCompleteListener(() => {
          box_img.setCompleteListener(null);
          this._isPlayCenterEffect = false;
        });
        this.#flight.fan(count, () => this._flyToTop());
      });
    };
    box_spine.setLoadCompletedHandle(burst);
    box_spine.source = BOX;
    if (box_spine.isLoaded) burst();
  }

  private _flyToTop(): void {
    this.collectEffect.node.active = true;
    const { curScore, points } = this.#score;
    const share = Math.floor((points - curScore) / (this._cacheRewards[0]?.useCount ?? 1));
    this.#flight.fly((left) => {
      this.collectEffect.play('ui_shoujixingxing', false, true);
      this.#score.countTo(points - share * left);
      if (left) return;
      this.block_panel.active = false;
      this._processRewardData(this._cacheRewards.splice(0));
    });
  }

  // --- the score

  private _updateProBar(): void {
    if (!this.#flight.isFlying) this.#score.update();
  }

  private _onExchangeBtnTouchEndHandler(): void {
    CrystalTowerModule.Ins.claim();
  }
}
