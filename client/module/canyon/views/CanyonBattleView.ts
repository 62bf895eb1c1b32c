import { CommonButtonComponent } from '#client/component/button/CommonButtonComponent';
import { CanyonLO } from '#client/config/lo/CanyonLO';
import { i18n } from '#client/core/i18n/i18n';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { GameLabel } from '#client/extension/components/GameLabel';
import { ListView } from '#client/extension/list/ListView';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { CanyonEventType } from '#client/module/canyon/CanyonEventType';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import type { CanyonFormationHeroItemItemVo } from '#client/module/canyon/items/CanyonFormationHeroItemItem';
import { TeamPhotoComponent } from '#client/module/player/TeamPhotoComponent';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { CanyonProxy } from '#client/proxy/proxy/CanyonProxy';
import { enemiesFor } from '#client/rules/canyon';
import { Node } from '#engine/Node';

const WHOLE = 1000;

/** The camp between two fights: who is how well, and what waits behind the next bend. */
@RefClass
export class CanyonBattleView extends BaseView {
  override skinName = 'canyon/prefabs/canyonBattleView';
  override isOpaque = true;
  @child(GameButton) accessor btn_close!: GameButton;
  @child(GameLabel) accessor stage_lb!: GameLabel;
  @child(TeamPhotoComponent) accessor team!: TeamPhotoComponent;
  @child(ListView) accessor hero_list!: ListView<CanyonFormationHeroItemItemVo>;
  @child(GameButton) accessor btn_formation!: GameButton;
  @child(GameButton) accessor btn_heroes!: GameButton;
  @child(GameButton) accessor btn_buffs!: GameButton;
  @child(GameButton) accessor btn_reward!: GameButton;
  @child(Node) accessor img_reward!: Node;
  @child(CommonButtonComponent) accessor btn_sweep!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_fight!: CommonButtonComponent;

  override init(): void {
    this.hero_list.addItemTouchEvent(() => openView('CanyonFormationView', UILayerType.View), this);
  }

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.btn_close, this.close);
    needs.tap(this.btn_formation, () => openView('CanyonFormationView', UILayerType.View));
    needs.tap(this.btn_heroes, () => openView('CanyonHeroBagView', UILayerType.View));
    needs.tap(this.btn_buffs, () => openView('CanyonBuffListView', UILayerType.View));
    needs.tap(this.btn_reward, () => CanyonProxy.Ins.ReceiveRewardsRequest([]));
    needs.tap(this.btn_sweep, () => CanyonProxy.Ins.SweepRequest([{ sweepStageNum: this.#skippable }]));
    needs.tap(this.btn_fight, this.battleStart);
    needs.listen(CanyonModule.Ins, CanyonEventType.StageInfoUpdate, this.#draw);
    needs.listen(CanyonModule.Ins, CanyonEventType.ChallengeInfoUpdate, this._updateReward);
  }

  override updateView(): void {
    this.#draw();
    this._updateReward();
    CanyonModule.Ins.offerGifts();
  }

  /** Gifts come first. */
  battleStart(): void {
    if (CanyonModule.Ins.challenge?.offer.length) CanyonModule.Ins.offerGifts();
    else if (!BattleMgr.Ins.isBusy(EBattleType_Battle_Enum.EBattleTypeCanyon)) this.#showEnemies();
  }

  _updateReward(): void {
    const hasPrizes = (CanyonModule.Ins.challenge?.prizes.length ?? 0) > 0;
    this.btn_reward.node.active = this.img_reward.active = hasPrizes;
  }

  /** Stages that were won last time. */
  get #skippable(): number {
    const { stageId = 1, sweepTo = 0 } = CanyonModule.Ins.stageInfo ?? {};
    return Math.max(0, sweepTo - stageId + 1);
  }

  #draw(): void {
    const { stageInfo, challenge, isOnTheWay } = CanyonModule.Ins;
    if (!stageInfo || !challenge) return;
    this.stage_lb.string = i18n`第${stageInfo.stageId}关`;
    this.btn_sweep.node.active = this.#skippable > 0;
    this.btn_sweep.string = i18n`跳过${this.#skippable}关`;
    this.btn_fight.node.active = isOnTheWay;
    const heroOf = (uuid: string) => CanyonModule.Ins.travellerAsHero(uuid);
    this.team.data = challenge.places.flatMap((uuid, index) => {
      const hero = heroOf(uuid);
      return hero ? [{ ...hero, pos: index + 1 }] : [];
    });
    this.hero_list.dataProvider = challenge.heros.flatMap(({ uuid, life }) => {
      const hero = heroOf(uuid);
      return hero ? [{ hero, life: life / WHOLE, isChosen: challenge.places.includes(uuid) }] : [];
    });
  }

  #showEnemies(): void {
    const { stageInfo } = CanyonModule.Ins;
    const stage = CanyonLO.get(stageInfo!.stageId)!;
    openView('CommonStageInfoView', UILayerType.View, {
      creeps: enemiesFor(stage.creeps, stageInfo!.section), fightCapacity: 0, challenge: () => CanyonProxy.Ins.ChallengeRequest([]),
    });
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { CanyonBattleView: CanyonBattleView } }
