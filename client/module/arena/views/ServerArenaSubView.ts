import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import type { SeasonArenaChallengeItemVo } from '#client/module/arena/items/SeasonArenaChallengeItem';
import { ServerArenaSubViewChallengeItem } from '#client/module/arena/items/ServerArenaSubViewChallengeItem';
import { ServerArenaModule } from '#client/module/arena/ServerArenaModule';
import { ServerArenaModuleEventType as Event } from '#client/module/arena/ServerArenaModuleEventType';
import { ServerArenaProxy } from '#client/module/arena/ServerArenaProxy';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { onceSeen } from '#client/module/battle/onceSeen';
import { BattleFormationComponent } from '#client/module/battleFormation/items/BattleFormationComponent';
import { helpButton } from '#client/module/common/help/helpButton';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { offerAttempts } from '#client/module/common/offerAttempts';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module, ServerArenaType_Common_Enum as Zone } from '#client/proxy/proto/CommonProto';
import type { PublicPlayerInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { ARENA_TICKETS } from '#client/rules/arena';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

const BATTLE = EBattleType_Battle_Enum.EBattleTypeServerArena;
const TICKET = { type: EEntityType_Common_Enum.EEntityTypeItem, code: 30000159 };

const ZONES = {
  [Zone.Normal]: { name: '流光钻石赛区', rankKey: 'ServerArenaRank', rewardKey: 'ServerArenaRewardNormal' },
  [Zone.Master]: { name: '华贵星耀赛区', rankKey: 'ServerArenaRank', rewardKey: 'ServerArenaRewardNormal' },
  [Zone.Peak]: { name: '至尊王者赛区', rankKey: 'ServerArenaRank', rewardKey: 'ServerArenaRewardPeak' },
} as const;

/** Three rungs hang over the place: where one fights, and where one could. */
@RefClass
export class ServerArenaSubView extends BaseView {
  override skinName = 'serverArena/prefabs/view/serverArenaSubView';
  override isBlockInputEvents = false;
  @child(GameButton, 'btn_record') accessor _recordBtn!: GameButton;
  @child(GameButton, 'btn_help') accessor _helpBtn!: GameButton;
  @child(GameButton, 'btn_rank') accessor _rankBtn!: GameButton;
  @child(GameButton, 'btn_reward') accessor _rewardBtn!: GameButton;
  @child(GameButton, 'btn_refresh') accessor _refreshBtn!: GameButton;
  @child(GameButton) accessor _kingArenaBtn!: GameButton;
  @child(Node) accessor _skipGroup!: Node;
  @child(Node) accessor skip_tick!: Node;
  @child(GameLabel) accessor _myRank!: GameLabel;
  @child(GameLabel) accessor _myFight!: GameLabel;
  @child(GameLabel) accessor _myScore!: GameLabel;
  @child(GameLabel) accessor lb_zone!: GameLabel;
  @child(ResourceBarComponent, 'resourceBar') accessor _resourceBar!: ResourceBarComponent;
  @child(BattleFormationComponent) accessor battleFormationComponent!: BattleFormationComponent;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<SeasonArenaChallengeItemVo>;

  override init(): void {
    this.list.setItemComponent(ServerArenaSubViewChallengeItem);
    onTap(this._skipGroup, () => void (ServerArenaModule.Ins.isSkipBattle = !ServerArenaModule.Ins.isSkipBattle));
  }

  override addEvents(): void {
    const { needs } = this;
    const { Ins: arena } = ServerArenaModule;
    needs.tap(this._recordBtn, this._onRecordBtnClick);
    helpButton(needs, this._helpBtn, Module.ServerArena);
    needs.tap(this._rankBtn, this._onRankBtnClick);
    needs.tap(this._rewardBtn, this._onRewardBtnClick);
    needs.tap(this._refreshBtn, this._onRefreshBtnClick);
    needs.tap(this._kingArenaBtn, this._onKingArenaBtnClick);
    needs.listen(arena, Event.serverInfoUpdate, onceSeen(needs, BATTLE, () => this._updateMyInfo()));
    needs.listen(arena, Event.chalListUpdate, onceSeen(needs, BATTLE, () => this._updateChallengeList()));
    needs.listen(arena, Event.RefreshRResponse, this._onRefreshRResponse);
    needs.listen(arena, Event.skipBattleUpdate, this._updateSkipBtnState);
    needs.listen(arena, Event.warTypeUpdate, this._updateTitle);
    needs.listen(PlayerModule.Ins, PlayerModuleEventType.onPublicPlayerInfoR, this._onPublicPlayerInfoR);
  }

  override removeEvents(): void {
    BattleMgr.Ins.onViewHide(BATTLE);
  }

  override updateView(): void {
    this.battleFormationComponent.data = Module.ServerArena;
    this.list.hasPlayAnimation = false;
    this._updateTitle();
    this._updateMyInfo();
    this._updateSkipBtnState();
    this._updateChallengeList();
    ServerArenaProxy.Ins.GetServerArenaInfoRequest();
    this._onRefreshBtnClick();
  }

  _updateMyInfo(): void {
    const { rank = 0, grade = 0, dailyCount = 0 } = ServerArenaModule.Ins.serverArenaInfo ?? {};
    this._myRank.string = i18n`我的排名：${rank}`;
    this._myFight.string = i18n`战力：${NumberFormatUtils.formatNumStyle1(PlayerModule.Ins.playerInfo?.fightCap)}`;
    this._myScore.string = String(grade);
    this._resourceBar.data = { data: [[TICKET.type, TICKET.code, () => this.#buy(), dailyCount]] };
  }

  _updateChallengeList(): void {
    this.list.dataProvider = ServerArenaModule.Ins.chalList.map((rival) => ({ ...rival, challenge: () => this.#challenge(rival.baseInfo.playerId) }));
  }

  _onRefreshRResponse(): void {
    this.list.scrollToIndex(0);
  }

  _updateSkipBtnState(): void {
    this.skip_tick.active = ServerArenaModule.Ins.isSkipBattle;
  }

  _updateTitle(): void {
    const zone = ServerArenaModule.Ins.warType ?? Zone.Normal;
    this.lb_zone.string = i18n(ZONES[zone].name);
    for (const rung of [Zone.Normal, Zone.Master, Zone.Peak]) this.root.find(`rung${rung}`)!.opacity = rung === zone ? 255 : 110;
  }

  /** Somebody's card has come: what the list shows of him may be out of date. */
  _onPublicPlayerInfoR(_type: unknown, [{ baseInfo }]: [PublicPlayerInfo_PlayerInfo_S2C, ...unknown[]]): void {
    const rival = ServerArenaModule.Ins.chalList.find((each) => each.baseInfo.playerId === baseInfo.playerId);
    if (!rival) return;
    rival.baseInfo = baseInfo;
    this._updateChallengeList();
  }

  _onRecordBtnClick(): void {
    openView('ServerArenaRecordPanel');
  }

  _onRankBtnClick(): void {
    openView('CommonRankAndRewardPanel', UILayerType.View, { configName: ZONES[ServerArenaModule.Ins.warType ?? Zone.Normal].rankKey });
  }

  _onRewardBtnClick(): void {
    openView('CommonRankAndRewardPanel', UILayerType.View, { configName: ZONES[ServerArenaModule.Ins.warType ?? Zone.Normal].rewardKey });
  }

  _onRefreshBtnClick(): void {
    SocketMgr.Ins.once(this, () => ServerArenaProxy.Ins.RefreshRequest());
  }

  _onKingArenaBtnClick(): void {
    openView('ServerArenaKingAreaView');
  }

  #challenge(playerId: number): void {
    if (!ServerArenaModule.Ins.serverArenaInfo?.dailyCount) return this.#buy();
    // Each fight brings other rivals, as a refresh does.
    SocketMgr.Ins.once(this, () => ServerArenaProxy.Ins.ChallengeRequest({ playerId }));
  }

  #buy(): void {
    const { buyCount = 0 } = ServerArenaModule.Ins.serverArenaInfo ?? {};
    offerAttempts(Module.ServerArena, buyCount, ARENA_TICKETS.bought, (num) => ServerArenaProxy.Ins.BuyTicketsRequest({ num, buyCount }), TICKET);
  }
}
