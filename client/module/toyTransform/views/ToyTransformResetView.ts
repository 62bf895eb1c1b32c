import { ConstLO } from '#client/config/ConstLO';
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { playOnce } from '#client/module/common/effects/playOnce';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { HeroArtifactEventType, HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroArtifactProxy } from '#client/module/heroArtifact/HeroArtifactProxy';
import type { ToyChoice } from '#client/module/toyTransform/items/ToyTransformSelectViewItem';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import type { HeroArtifact_GameDef_S2C as Toy } from '#client/proxy/proto/GameDefProto';
import type { HeroArtifactRollbackPreviewR_HeroArtifact_S2C } from '#client/proxy/proto/HeroArtifactProto';
import { Node } from '#engine/Node';
import { stopTweens, tween, type Tween } from '#engine/tween';

const RESET = 'ui_chongwugaizao_ruchong_1_01';
const BOB = 30;
const HASTE = 1.4;

/** Takes a transformed toy apart: it shows what comes back before the player pays for it. */
@RefClass
export class ToyTransformResetView extends BasePanel {
  override skinName = 'toyTransform/prefabs/toyTransformResetView';
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  @child(GameButton) accessor btnMiddle!: GameButton;
  @child(Node) accessor addHint!: Node;
  @child(Node) accessor selectFrame!: Node;
  @child(GameSprite) accessor toyIcon!: GameSprite;
  @child(GameSpine) accessor resetSpine!: GameSpine;
  @child(Node) accessor gpReturns!: Node;
  @child(ListView) accessor listReturns!: ListView<EntityReference>;
  @child(ColorCostBtnComponent) accessor btnReset!: ColorCostBtnComponent;
  private _curToy: Toy | null = null;
  private _tween: Tween<Node> | null = null;
  private _rewardData: readonly EntityReference[] = [];

  override initRunData(): void {
    this._curToy = null;
    this._rewardData = [];
    this.resetSpine.node.active = false;
    this.updateMiddleIcon();
    this.updateRewList();
    this.updateCost();
    this.updateBtn();
  }

  override addEvents(): void {
    this.needs.tap(this.btnMiddle, this.oepnSelctView);
    this.needs.tap(this.btnReset, this.sureReset);
    this.needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ToyResetPre, this.preFunCallBack);
    this.needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ToyResetSuccsee, this.initRunData);
  }

  override removeEvents(): void {
    this.resetSpine.node.active = false;
    this.resetSpine.setCompleteListener(null);
    this._curToy = null;
    this._tween?.stop();
  }

  updateCost(): void {
    const [type, code] = this.#price;
    this.resourceBar.setData({ data: [[type, code]], gap: 35 });
  }

  updateBtn(): void {
    const [type, code, num] = this.#price;
    this.btnReset.cost = { type, code, num: this._curToy ? num : 0 };
    this.btnReset.string = i18n('重置');
  }

  updateMiddleIcon(): void {
    const toy = this._curToy;
    const icon = this.toyIcon.node;
    this._tween?.stop();
    stopTweens(this.addHint);
    this.btnReset.node.active = this.selectFrame.active = toy !== null;
    UIUtils.setNodeRenderAble(icon, toy !== null);
    UIUtils.setNodeRenderAble(this.addHint, toy === null);
    icon.y = 0;
    if (toy) {
      this.toyIcon.source = ResPathUtils.getShuzhiPath(HeroArtifactLO.get(toy.code)!.iconBig);
      this._tween = tween(icon).to(1, { y: BOB }).to(1, { y: 0 }).repeat(Infinity).start();
    } else if (this.getList().length) this._tween = tween(this.addHint).to(1, { opacity: 255 }).to(1, { opacity: 0 }).repeat(Infinity).start();
  }

  /** The toys that can be taken apart: transformed ones that nobody wears. */
  getList(): ToyChoice[] {
    const toys = HeroArtifactModule.Ins.artifactList.filter(({ level, heroUuid }) => level > 0 && !heroUuid);
    return toys.map((toyInfo, index) => ({
      toyInfo,
      index,
      fakeUuid: toyInfo.uuid,
      color: HeroArtifactLO.get(toyInfo.code)!.color,
      canSelect: true,
      selected: toyInfo.uuid === this._curToy?.uuid,
      cb: (toy) => this.selectFun(toy),
    }));
  }

  oepnSelctView(): void {
    const list = this.getList();
    if (list.length) openView('ToyTransformResetSelectView', UILayerType.View, list);
    else PopMgr.Ins.show(this._curToy ? i18n('当前无可切换的玩具') : i18n('当前无可以改造的玩具'));
  }

  selectFun(toy: Toy): void {
    this._curToy = toy;
    this.updateMiddleIcon();
    this.updateBtn();
    HeroArtifactProxy.Ins.HeroArtifactRollbackPreviewRequest({ uuid: toy.uuid });
  }

  preFunCallBack(_type: unknown, [{ clientReward }]: [HeroArtifactRollbackPreviewR_HeroArtifact_S2C]): void {
    this._rewardData = [...clientReward.items];
    this.updateRewList();
  }

  updateRewList(): void {
    this.gpReturns.active = this._rewardData.length > 0;
    this.listReturns.dataProvider = this._rewardData;
  }

  sureReset(): void {
    if (!this._curToy) return PopMgr.Ins.show(i18n('请选择玩具'));
    if (EntityDataLoader.Ins.checkEnough([this.#price], true) && !this.resetSpine.node.active) this.playSpine(this._curToy);
  }

  playSpine({ uuid }: Toy): void {
    this.resetSpine.timeScale = HASTE;
    playOnce(this.resetSpine, RESET, () => HeroArtifactProxy.Ins.HeroArtifactRollbackRequest({ uuid }));
  }

  get #price(): RewardTriple {
    return ConstLO.json<RewardTriple[]>('HeroArtifactRollbackCosts')![0]!;
  }
}
