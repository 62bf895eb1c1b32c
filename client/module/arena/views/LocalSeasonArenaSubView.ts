import { serverTime } from '#client/core/manager/TimerManager';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { SeasonArenaChallengeItem, type SeasonArenaChallengeItemVo } from '#client/module/arena/items/SeasonArenaChallengeItem';
import { SeasonArenaModule } from '#client/module/arena/SeasonArenaModule';
import { SeasonArenaModuleEventType as Event } from '#client/module/arena/SeasonArenaModuleEventType';
import { SeasonArenaProxy } from '#client/module/arena/SeasonArenaProxy';
import { onceSeen } from '#client/module/battle/onceSeen';
import { BattleFormationComponent } from '#client/module/battleFormation/items/BattleFormationComponent';
import { helpButton } from '#client/module/common/help/helpButton';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { offerAttempts } from '#client/module/common/offerAttempts';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { PodiumComponent } from '#client/module/player/items/PodiumComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { RankModule } from '#client/module/ranking/RankModule';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { ARENA_TICKETS } from '#client/rules/arena';
import { serverWeekday } from '#client/rules/serverDate';

const BATTLE = EBattleType_Battle_Enum.EBattleTypeSeasonArena;

/** The best three of the neighbourhood cheer on their drums; below them wait five whom one can challenge. */
@RefClass
export class LocalSeasonArenaSubView extends BaseView {
  override skinName = 'season_arena/prefabs/view/localSeasonArenaSubView';
  override isBlockInputEvents = false;
  @child(PodiumComponent) accessor podium!: PodiumComponent;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<SeasonArenaChallengeItemVo>;
  @child(GameButton) accessor btn_reward!: GameButton;
  @child(GameButton) accessor btn_record!: GameButton;
  @child(GameButton) accessor btn_rank!: GameButton;
  @child(GameButton) accessor btn_help!: GameButton;
  @child(GameButton) accessor btn_refresh!: GameButton;
  @child(BattleFormationComponent) accessor battleFormationComponent!: BattleFormationComponent;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  @child(GameLabel) accessor own_rank!: GameLabel;
  @child(PlayerHeadDataComponent) accessor own_head!: PlayerHeadDataComponent;
  @child(GameLabel) accessor own_name!: GameLabel;
  @child(GameLabel) accessor own_power!: GameLabel;
  @child(GameLabel) accessor own_grade!: GameLabel;

  override init(): void {
    this.list.setItemComponent(SeasonArenaChallengeItem);
  }

  override addEvents(): void {
    const { needs } = this;
    const { Ins: arena } = SeasonArenaModule;
    const ranks = (configName: 'SeasonArenaReward' | 'SeasonArenaRank') => () => openView('CommonRankAndRewardPanel', UILayerType.View, { configName });
    needs.tap(this.btn_reward, ranks('SeasonArenaReward'));
    needs.tap(this.btn_rank, ranks('SeasonArenaRank'));
    needs.tap(this.btn_record, () => openView('SeasonArenaRecordPanel'));
    helpButton(needs, this.btn_help, Module.SeasonArena);
    needs.tap(this.btn_refresh, this.#refresh);
    needs.listen(arena, Event.InfoUpdate, onceSeen(needs, BATTLE, () => this.#drawOwn()));
    needs.listen(arena, Event.RivalsUpdate, onceSeen(needs, BATTLE, () => this.#drawRivals()));
    needs.keepFresh(() => SeasonArenaProxy.Ins.GetSeasonArenaInfoRequest());
  }

  override updateView(): void {
    this.battleFormationComponent.data = Module.SeasonArena;
    this.list.hasPlayAnimation = false;
    this.#drawRivals();
    this.#drawOwn();
    SeasonArenaProxy.Ins.GetSeasonArenaInfoRequest();
    this.#refresh();
  }

  #drawOwn(): void {
    const { _info, costLoader } = SeasonArenaModule.Ins;
    const info = PlayerModule.Ins.playerInfo;
    if (costLoader) this.resourceBar.data = { data: [[costLoader.type, costLoader.code, () => this.#buy()]] };
    this.own_rank.string = _info?.rank ? String(_info.rank) : '–';
    this.own_grade.string = String(_info?.grade ?? 0);
    if (info) this.own_head.data = { baseInfo: { ...info, offlineTime: 0 } };
    this.own_name.string = info?.name ?? '';
    this.own_power.string = NumberFormatUtils.formatNumStyle1(info?.fightCap);
    RankModule.Ins.getRankList(Ranking.RankingTypeSeasonArenaDaily, undefined, undefined, (list) => {
      if (!this.visible) return;
      const winners = [...list?.ranks ?? []].slice(0, 3);
      this.podium.data = winners.map(({ key, playerBaseInfo }) => ({ baseInfo: playerBaseInfo!, value: i18n`积分：${key}` }));
    });
  }

  #drawRivals(): void {
    this.list.dataProvider = SeasonArenaModule.Ins.rivals.map((rival) => ({ ...rival, challenge: () => this.#challenge(rival.baseInfo.playerId) }));
  }

  #refresh(): void {
    SocketMgr.Ins.once(this, () => SeasonArenaProxy.Ins.RefreshRequest());
  }

  #challenge(playerId: number): void {
    const { _info, costLoader } = SeasonArenaModule.Ins;
    // On Monday the new season begins later in the morning.
    if (_info && !_info.isOpen) return PopMgr.Ins.show(serverWeekday(serverTime()) === 1 ? i18n('暂未开启') : i18n('赛季已经结束，周一再来'));
    if (costLoader && costLoader.hasNum < 1) return this.#buy();
    // Each fight brings other rivals, as a refresh does.
    SocketMgr.Ins.once(this, () => SeasonArenaProxy.Ins.ChallengeRequest({ playerId }));
  }

  #buy(): void {
    const { _info, costLoader } = SeasonArenaModule.Ins;
    if (!_info || !costLoader) return;
    const { buyCount } = _info;
    const buy = (num: number): void => SeasonArenaProxy.Ins.BuyTicketsRequest({ num, buyCount });
    offerAttempts(Module.SeasonArena, buyCount, ARENA_TICKETS.bought, buy, { type: costLoader.type, code: costLoader.code });
  }
}
