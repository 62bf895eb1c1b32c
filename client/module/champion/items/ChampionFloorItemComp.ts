import { ChampionLO } from '#client/config/lo/ChampionLO';
import { CreepLO } from '#client/config/lo/CreepLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { ChampionModule } from '#client/module/champion/ChampionModule';
import { CommonRewardPreviewView } from '#client/module/common/entites/CommonRewardPreviewView';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { listed, tenantsOf } from '#client/rules/champion';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { stopTweens, tween } from '#engine/tween';

export interface FloorData {
  cfg: ChampionLO | null;
  isTop?: boolean;
  isBottom?: boolean;
  curTowerMaxFloor: number;
  curTowerPassedFloor: number;
  curTowerMinFloor: number;
}

const PLATES = 'champion/new_ui/mainView/pt_img_';
const OPEN = ['weitongguan', 'weitongguan2'];
const PASSED = ['yitonguan1', 'yitonguan2'];
const BOX = 'resources/new_ui/common/common/common_icon_pwsbx';
const [BOX_CLOSED, BOX_OPENED] = [`${BOX}5`, `${BOX}dk5`];
const FLOAT = 10;

/** A storey of the tower: a room with its tenant, the roof with its box, or the ground. */
@RefClass
export class ChampionFloorItemComp extends BaseComponent<FloorData> {
  @child(Node) accessor topFloor!: Node;
  @child(Node) accessor rewardBox!: Node;
  @child(Node) accessor bottomFloor!: Node;
  @child(GameSprite) accessor floorIcon!: GameSprite;
  @child(RoleSpine) accessor modelNode!: RoleSpine;
  @child(GameLabel) accessor titleName!: GameLabel;
  @child(GameLabel) accessor fightNum!: GameLabel;
  @child(CommonButtonComponent) accessor previewBtn!: CommonButtonComponent;
  @child(GameSpine) accessor boxEffect1!: GameSpine;
  @child(GameSpine) accessor boxEffect2!: GameSpine;
  @child(GameSprite) accessor rewardBoxImg!: GameSprite;
  @child(Node) accessor titleBg!: Node;
  @child(Node) accessor passGp!: Node;
  _isClickBaoXiang = false;
  private _rewardBoxOriginY: number | null = null;

  override setData(data: FloorData): void {
    super.setData(data);
    this._dataChanged();
  }

  _dataChanged(): void {
    const { isTop, isBottom, cfg } = this._data;
    this.topFloor.active = isTop === true;
    this.bottomFloor.active = !isTop && isBottom === true;
    this.floorIcon.node.parent!.active = !isTop && !isBottom;
    if (isTop) this.#drawBox(cfg!);
    else if (!isBottom) this.#drawRoom(cfg!);
  }

  /** The box lies on the roof; what is in it can be read at any time. */
  _onClickBox(): void {
    const { cfg, isTop } = this._data;
    if (!isTop || !cfg) return;
    const { Ins: tower } = ChampionModule;
    if (tower.checkCurLayerCanGet()) {
      tower.openBox(() => {
        this._isClickBaoXiang = true;
        this.#rest();
        this.boxEffect1.node.active = this.boxEffect2.node.active = false;
        this.rewardBoxImg.source = BOX_OPENED;
      });
    } else if (tower.isRewardReveiced(cfg.id)) MsgUtils.addMidMsg(i18n('已领取'));
    else {
      const entities = listed(cfg.achievementReward).map(([type, code, num]) => ({ type, code, num }));
      UIMgr.Ins.open(CommonRewardPreviewView, UILayerType.View, { entityList: EntityDataLoader.Ins.getRewardList(entities) });
    }
  }

  protected override onLoad(): void {
    onTap(this.rewardBox, () => this._onClickBox());
    this.previewBtn.onTap(this.#preview, this);
  }

  #drawBox({ id }: ChampionLO): void {
    const { Ins: tower } = ChampionModule;
    const isReceived = tower.isRewardReveiced(id);
    const canGet = tower.checkCurLayerCanGet();
    this.boxEffect1.node.active = canGet;
    this.boxEffect2.node.active = !isReceived;
    this.rewardBoxImg.source = isReceived ? BOX_OPENED : BOX_CLOSED;
    this.#rest();
    if (canGet) this._flowNode(this.rewardBox);
  }

  #rest(): void {
    stopTweens(this.rewardBox);
    this._rewardBoxOriginY ??= this.rewardBox.y;
    this.rewardBox.y = this._rewardBoxOriginY;
  }

  _flowNode(node: Node): void {
    const y = this._rewardBoxOriginY!;
    tween(node).to(0.6, { y: y + FLOAT }, easing.sineInOut).to(0.6, { y }, easing.sineInOut).repeat(Infinity).start();
  }

  #drawRoom({ id, name, fightCapacity, creep1 }: ChampionLO): void {
    const isPassed = (ChampionModule.Ins.championInfo?.id ?? 0) > id;
    this.floorIcon.source = PLATES + (isPassed ? PASSED : OPEN)[id % 2]!;
    this.floorIcon.node.x = isPassed ? 2 : 0;
    UIUtils.setBlack(this.previewBtn.node, isPassed);
    UIUtils.setGrey(this.titleBg, isPassed);
    this.titleName.string = name;
    this.fightNum.string = i18n`战力：${NumberFormatUtils.formatNumStyle1(fightCapacity)}`;
    this.fightNum.color = isPassed ? '#dddddd' : '#ffe747';
    this.modelNode.node.active = !isPassed;
    this.passGp.active = isPassed;
    const [creep] = JSON.parse(creep1) as [number];
    if (!isPassed) this.modelNode.source = HeroDataLoader.of({ code: CreepLO.get(creep)!.heroId }).model;
  }

  #preview(): void {
    const { cfg } = this._data;
    if (cfg)
      openView('CommonStageInfoView', UILayerType.View, {
        creeps: tenantsOf(cfg),
        fightCapacity: cfg.fightCapacity,
        rewards: listed(cfg.passReward).map(([type, code, num]) => ({ type, code, num })),
        showRecords: () => openView('ChampionPassInfoView', UILayerType.View, { id: cfg.id }),
      });
  }
}
