import { CanyonLO } from '#client/config/lo/CanyonLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import { BattleShellController, type BattleShell } from '#client/module/battle/BattleShellController';
import { CanyonEventType } from '#client/module/canyon/CanyonEventType';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import { CanyonProxy } from '#client/module/canyon/CanyonProxy';
import { CampTeamComponent } from '#client/module/canyon/items/CampTeamComponent';
import type { CanyonFormationHeroItemItemVo } from '#client/module/canyon/items/CanyonFormationHeroItemItem';
import type { CanyonStopItemVo } from '#client/module/canyon/items/CanyonStopItem';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { CanyonStatusType_Canyon_Enum as Status } from '#client/proxy/proto/CanyonProto';
import { lastBossOf, stagePrizes, STAGES_OF_A_BOSS } from '#client/rules/canyon';
import { enemiesFor, powerOf } from '#client/rules/party';
import { Node } from '#engine/Node';

const BATTLE = EBattleType_Battle_Enum.EBattleTypeCanyon;

/** The canyon itself: the camp between two fights, and the fights. */
@RefClass
export class CanyonBattleView extends BaseView implements BattleShell {
  override skinName = 'canyon/prefabs/canyonBattleView';
  override isOpaque = true;
  @child(Node) accessor battle_layer!: Node;
  @child(Node) accessor gp_camp!: Node;
  @child(GameLabel) accessor stage_lb!: GameLabel;
  @child(ListView) accessor way!: ListView<CanyonStopItemVo>;
  @child(CampTeamComponent) accessor team!: CampTeamComponent;
  @child(Node) accessor bench!: Node;
  @child(ListView) accessor hero_list!: ListView<CanyonFormationHeroItemItemVo>;
  @child(GameButton) accessor btn_formation!: GameButton;
  @child(GameButton) accessor btn_heroes!: GameButton;
  @child(GameButton) accessor btn_buffs!: GameButton;
  @child(GameLabel) accessor lb_buffs!: GameLabel;
  @child(GameButton) accessor btn_reward!: GameButton;
  @child(CommonButtonComponent) accessor btn_sweep!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_fight!: CommonButtonComponent;
  private _shellController: BattleShellController | null = null;

  override init(): void {
    this.team.onChoose = () => void openView('CanyonFormationView');
    this.hero_list.addItemTouchEvent(() => openView('CanyonFormationView'), this);
  }

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.btn_formation, () => openView('CanyonFormationView'));
    needs.tap(this.btn_heroes, () => openView('CanyonHeroBagView'));
    needs.tap(this.btn_buffs, () => openView('CanyonBuffListView'));
    needs.tap(this.btn_reward, () => CanyonProxy.Ins.ReceiveRewardsRequest());
    needs.tap(this.btn_sweep, () => CanyonProxy.Ins.SweepRequest([{ sweepStageNum: this.#skippable }]));
    needs.tap(this.btn_fight, this.#goOn);
    needs.tapItem(this.way, (_node, index) => void (this.way.dataProvider[index]?.state === 'here' && this.#showEnemies()));
    needs.listen(CanyonModule.Ins, CanyonEventType.StageInfoUpdate, this.#renew);
    needs.listen(CanyonModule.Ins, CanyonEventType.ChallengeInfoUpdate, this._updateReward);
    needs.listen(BattleMgr.Ins, BATTLE, () => this.#showCamp(false));
    needs.listen(BattleModule.Ins, BattleModuleEventType.BattleViewClose, (_event, [{ battleType }]) => void (battleType === BATTLE && this.#showCamp(true)));
    this._shellController ??= new BattleShellController(BATTLE);
    this._shellController.link(this, this.battle_layer);
    this.battleStart();
  }

  override updateView(): void {
    this.#showCamp(!BattleMgr.Ins.isBusy(BATTLE));
    this.#draw();
    this._updateReward();
    CanyonModule.Ins.offerGifts();
  }

  override onCloseTap(): void {
    CanyonModule.Ins.jumpToCanyonView();
  }

  /** Who leaves has seen enough of the fight. */
  override onClose(): void {
    this._shellController?.clear(true);
    this._shellController = null;
  }

  battleStart(): void {
    this._shellController?.start();
  }

  onStartLoadResources(): void {}
  onFinishLoadResources(): void {}
  onBattleFrameShow(): void {}
  onBattleFrameHide(): void {}

  _updateReward(): void {
    this.btn_reward.node.active = (CanyonModule.Ins.challenge?.prizes.length ?? 0) > 0;
  }

  /** Stages that were won last time. */
  get #skippable(): number {
    const { stageId = 1, sweepTo = 0 } = CanyonModule.Ins.stageInfo ?? {};
    return Math.max(0, sweepTo - stageId + 1);
  }

  #showCamp(isResting: boolean): void {
    this.gp_camp.active = isResting;
    this.battle_layer.active = !isResting;
  }

  /** Gifts come first. */
  #goOn(): void {
    if (CanyonModule.Ins.challenge?.offer.length) CanyonModule.Ins.offerGifts();
    else if (!BattleMgr.Ins.isBusy(BATTLE)) CanyonProxy.Ins.ChallengeRequest();
  }

  /** On Sunday the journey is over, also for those who are in the camp at midnight. */
  #renew(): void {
    if (CanyonModule.Ins.stageInfo?.status === Status.None && !BattleMgr.Ins.isBusy(BATTLE)) CanyonModule.Ins.jumpToCanyonView();
    else this.#draw();
  }

  #draw(): void {
    const { stageInfo, challenge, isOnTheWay, team, travellers, buffList } = CanyonModule.Ins;
    if (!stageInfo || !challenge) return;
    this.stage_lb.string = i18n`第${stageInfo.stageId}关`;
    this.way.dataProvider = stopsAround(stageInfo.stageId);
    this.btn_sweep.node.active = this.#skippable > 0;
    this.btn_sweep.string = i18n`跳过${this.#skippable}关`;
    this.btn_fight.node.active = isOnTheWay;
    this.team.data = team;
    this.lb_buffs.string = String(buffList.length);
    const resting = travellers.filter(({ isChosen }) => !isChosen);
    this.bench.active = resting.length > 0;
    this.hero_list.dataProvider = resting;
  }

  #showEnemies(): void {
    const { stageInfo } = CanyonModule.Ins;
    const { stageId, section, level } = stageInfo!;
    const stage = CanyonLO.get(stageId)!;
    const creeps = enemiesFor(stage.creeps, level);
    openView('CommonStageInfoView', UILayerType.View, {
      creeps,
      fightCapacity: powerOf(creeps),
      rewards: stagePrizes(stage, section).map(([type, code, num]) => ({ type, code, num })),
      challenge: () => CanyonProxy.Ins.ChallengeRequest(),
    });
  }
}

/** From behind the last boss to the next one. */
function stopsAround(stageId: number): CanyonStopItemVo[] {
  const first = lastBossOf(stageId - 1) + 1;
  return Array.from({ length: STAGES_OF_A_BOSS }, (_, index) => {
    const stage = first + index;
    const isLast = index === STAGES_OF_A_BOSS - 1;
    return { stage, state: stage < stageId ? 'passed' : stage > stageId ? 'ahead' : 'here', boss: isLast ? CanyonLO.get(stage)?.avatar ?? '' : '' };
  });
}
