import { BTN_COLOR } from '#client/core/constant/screen';
import { TimerManager } from '#client/core/manager/TimerManager';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { helpButton } from '#client/module/common/help/helpButton';
import { GuildBaseView } from '#client/module/guild/views/GuildBase';
import { GuildWarBattleMgr } from '#client/module/guildWar/battle/GuildWarBattleMgr';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarModule, openGuildWar } from '#client/module/guildWar/GuildWarModule';
import { PhaseNameMap } from '#client/module/guildWar/GuildWarType';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import '#client/module/guildWar/views/GuildWarBattleStartView';
import { GuildWarFightDetailViewVo } from '#client/module/guildWar/views/GuildWarFightDetailView';
import '#client/module/guildWar/views/GuildWarFightInfoView';
import { GuildWarMainBedSubView } from '#client/module/guildWar/views/GuildWarMainBedSubView';
import { GuildWarMainFightingInfoSubView } from '#client/module/guildWar/views/GuildWarMainFightingInfoSubView';
import { GuildWarMainFormatBtnSubView } from '#client/module/guildWar/views/GuildWarMainFormatBtnSubView';
import { GuildWarMainLightingSubView } from '#client/module/guildWar/views/GuildWarMainLightingSubView';
import { GuildWarMainTopSubView } from '#client/module/guildWar/views/GuildWarMainTopSubView';
import { openMembers } from '#client/module/guildWar/views/GuildWarMemberView';
import type { GuildWarSubView } from '#client/module/guildWar/views/GuildWarSubView';
import '#client/module/guildWar/views/GuildWarPeakednessView';
import { GuildWarProxy } from '#client/module/guildWar/GuildWarProxy';
import { openResult, openResultOnce } from '#client/module/guildWar/views/GuildWarResultView';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import type { RankConfig } from '#client/module/ranking/RankConfig';
import { RankEventType } from '#client/module/ranking/RankEventType';
import { RankModule } from '#client/module/ranking/RankModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { GuildWarStatus_Guild_Enum as Status, GuildWarType_Guild_Enum as Zone } from '#client/proxy/proto/GuildProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { guildCodeOf } from '#client/rules/guild';
import type { GuildWarPhaseInfo } from '#client/rules/guildWar';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

/** Seconds between the steps of what the field plays. */
const STEP = 0.1;
/** After the crystal has gone out. */
const RESULT_AFTER = 2.5;
/** The evening's points move guilds while one watches. */
const RANK_EVERY = 30;

/** The field of the guild war: a quilt on which two guilds fight with pillows. */
@RefClass
export class GuildWarMain2View extends GuildBaseView {
  override skinName = 'guild_war/prefabs/view/guild_war_main2_view';
  @child(GameLabel) accessor cur_phase_lb!: GameLabel;
  @child(GameLabel) accessor next_phase_count_down_lb!: GameLabel;
  @child(GameLabel) accessor next_phase_lb!: GameLabel;
  @child(GameLabel) accessor cur_round_lb!: GameLabel;
  @child(CommonButtonComponent) accessor help_btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor apply_btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor format_btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor war_log_btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor battle_team_btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor shop_btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor rank_btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor reward_btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor peakedness_btn!: CommonButtonComponent;
  @child(GameLabel) accessor my_rank_lb!: GameLabel;
  @child(Node) accessor open_member_node_2!: Node;
  readonly #war = GuildWarModule.Ins;
  readonly #parts = [GuildWarMainTopSubView, GuildWarMainFightingInfoSubView, GuildWarMainFormatBtnSubView, GuildWarMainLightingSubView, GuildWarMainBedSubView]
    .map((type) => this.part<GuildWarSubView>(type));
  readonly #field = new GuildWarBattleMgr();
  #phase!: GuildWarPhaseInfo;

  override initRunData(): void {
    this.#phase = this.#war.getCurPhaseInfo();
    this.#war.fetch();
  }

  override addEvents(): void {
    const war = this.#war;
    const { needs } = this;
    const ranks = (usual: keyof typeof RankConfig, peak: keyof typeof RankConfig): unknown =>
      openView('CommonRankAndRewardPanel', UILayerType.View, { configName: war.zoneInfo.warType === Zone.Peak ? peak : usual });
    helpButton(needs, this.help_btn, Module.GuildWar);
    needs.tap(this.apply_btn, this.#apply);
    needs.tap(this.format_btn, () => openView('HeroFormationView', UILayerType.View, { moduleId: Module.GuildWar }));
    needs.tap(this.war_log_btn, this._GetBattleRecordHandler);
    needs.tap(this.battle_team_btn, () => openView('GuildWarFightInfoView'));
    needs.tap(this.shop_btn, () => openView('ShopRefreshView'));
    needs.tap(this.rank_btn, () => ranks('GuildWarRank', 'GuildWarRankPeak'));
    needs.tap(this.reward_btn, () => ranks('GuildWarRankReward', 'GuildWarRankPeakReward'));
    needs.tap(this.peakedness_btn, () => openView('GuildWarPeakednessView'));
    needs.add(onTap(this.open_member_node_2, () => openMembers(war.opponent)));
    needs.listen(war, Event.GuildWarStatusUpdate, this.#phaseChanged);
    needs.listen(war, Event.SelfGuildInfoUpdate, this.#refresh);
    needs.listen(war, Event.GuildWarOver, () => needs.later(RESULT_AFTER, openResultOnce));
    needs.listen(RankModule.Ins, RankEventType.GetRankList, this.#showRank);
    needs.every(1, this.#refresh);
    needs.every(RANK_EVERY, this.#askRank);
    needs.every(STEP, () => {
      this.#field.mainLoop();
      for (const part of this.#parts) part.mainLoop();
    });
    redPoint(needs, NoticeType.GuildWarApply, this.apply_btn.node);
    this.#field.init(this.root);
  }

  override updateView(): void {
    this.#refresh();
    this.#askRank();
  }

  override removeEvents(): void {
    this.#field.removeEvents();
  }

  #phaseChanged(): void {
    this.#phase = this.#war.getCurPhaseInfo();
    this.#refresh();
  }

  #refresh(): void {
    const { status, roundNum } = this.#phase;
    const { phase, left } = this.#war.getNextPhase();
    this.cur_round_lb.string = i18n`第${roundNum}轮`;
    this.cur_phase_lb.string = i18n`当前${i18n(PhaseNameMap[status])}进行中`;
    this.next_phase_count_down_lb.string = TimerManager.Ins.getFormatBySecond1(left);
    this.next_phase_lb.string = i18n`进入${i18n(PhaseNameMap[phase.status])}`;
    this.#showApply();
    if (status > Status.Battle) openResultOnce();
  }

  #showApply(): void {
    const { status } = this.#phase;
    const isEnrolled = this.#war.self?.selfEnrolled === true;
    const isOpen = status === Status.Adjust;
    const { guildId } = this.#war.lastEnroll;
    const hasMoved = guildId > 0 && guildId !== this.guild.playerGuildDetail?.guild.id;
    this.apply_btn.node.active = status >= Status.Adjust;
    this.apply_btn.btnColor = isEnrolled ? BTN_COLOR.BLUE : isOpen ? BTN_COLOR.YELLOW : BTN_COLOR.GRAY;
    this.apply_btn.string = i18n(isEnrolled ? '已报名' : isOpen || hasMoved ? '报名' : '未报名');
  }

  #apply(): void {
    if (this.#war.self?.selfEnrolled) PopMgr.Ins.show(i18n('你已经报名，今晚记得来看'));
    else if (!this.#war.self) openGuildWar();
    else if (this.#phase.status !== Status.Adjust) PopMgr.Ins.show(i18n('这一轮的阵容已经锁定，下一轮再来'));
    else GuildWarProxy.Ins.EnrollRequest();
  }

  /** This evening's duels; before them there are none. */
  _GetBattleRecordHandler(): void {
    const { self, opponent } = this.#war;
    if (!self || !opponent) return void (this.#war.getMyGuildBattleInfo() ? openResult() : PopMgr.Ins.show(i18n('这一轮轮空，没有对手')));
    const records = [1, 2, 3].flatMap((route) => this.#war.getRouteBattleRecordByRouteIndex(route) ?? []);
    openView('GuildWarFightDetailView', UILayerType.View, Object.assign(new GuildWarFightDetailViewVo(), {
      records: List.fromValues(records),
      leftGuildId: guildCodeOf(self.guild),
      rightGuildId: guildCodeOf(opponent.guild),
      isShowLeftNum: true,
      isNeedCal: true,
      round: this.#phase.roundNum,
    }));
  }

  #askRank(): void {
    RankModule.Ins.getRankList(Ranking.RankingTypeGuildWarScore, 0, 10, () => this.#showRank());
  }

  #showRank(): void {
    const place = RankModule.Ins.getLocalRankList(Ranking.RankingTypeGuildWarScore)?.selfRank?.rank;
    this.my_rank_lb.string = place ? i18n`第${place}名` : '';
  }
}
