import { GuildTranscriptLO } from '#client/config/lo/GuildTranscriptLO';
import { VipLO } from '#client/config/lo/VipLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { BagModule } from '#client/module/bag/BagModule';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import { BattleFormationComponent } from '#client/module/battleFormation/items/BattleFormationComponent';
import { helpButton } from '#client/module/common/help/helpButton';
import { BOSS_AD, BossAd } from '#client/module/guild/BossAd';
import { bossModel } from '#client/module/guild/bossModel';
import { openBossRewards } from '#client/module/guild/bossRewards';
import type { GuildTranscriptRankItemVo } from '#client/module/guild/items/GuildTranscriptRankItem';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import '#client/module/guild/items/GuildTranscriptRankItem';
import '#client/module/guild/views/GuildTranscriptBossListView';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildTranscriptProxy } from '#client/module/guild/GuildTranscriptProxy';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { SClientReward_GameDef_S2C as Reward } from '#client/proxy/proto/GameDefProto';
import { ChallengeGuildTranscript_GuildTranscript_C2S as Challenge } from '#client/proxy/proto/GuildTranscriptProto';
import { attemptCosts } from '#client/rules/attempts';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { Node } from '#engine/Node';

const BATTLE = EBattleType_Battle_Enum.EBattleTypeGuildTranscript;

/** Below so many on the rope there is room for those who still stand at its foot. */
const MOST_WITH_CROWD = 6;

/** The guild on its rope, the boss at the other end. */
@RefClass
export class GuildTranscriptMainView extends GuildBasePanel {
  override skinName = 'guild/prefabs/view/guildTranscriptMainView';
  readonly CostItemCode = 30000184;
  @child(GameButton) accessor help_btn!: GameButton;
  @child(GameButton) accessor reward_btn!: GameButton;
  @child(GameButton) accessor boss_list_btn!: GameButton;
  @child(ColorCostBtnComponent) accessor challenge_btn!: ColorCostBtnComponent;
  @child(GameLabel) accessor times_lb!: GameLabel;
  @child(RoleSpine) accessor boss_model!: RoleSpine;
  @child(GameLabel) accessor boss_name_lb!: GameLabel;
  @child(GameLabel) accessor boss_level_lb!: GameLabel;
  @child(GameLabel) accessor boss_blood_lb!: GameLabel;
  @child(commonProgressBar) accessor blood_pro!: commonProgressBar;
  @child(Node) accessor gp_next!: Node;
  @child(RoleSpine) accessor next_model!: RoleSpine;
  @child(GameLabel) accessor next_lb!: GameLabel;
  @child(Node) accessor gp_empty!: Node;
  @child(Node) accessor gp_waiting!: Node;
  @child(ScrollerListComponent) accessor rank_list!: ScrollerListComponent<GuildTranscriptRankItemVo>;
  @child(BattleFormationComponent) accessor battleFormationComponent!: BattleFormationComponent;
  #ad!: BossAd;
  _clientReward: Reward | null = null;
  _battleUuid = '';

  override init(): void {
    this.#ad = new BossAd(this.root);
  }

  override addEvents(): void {
    const { needs, guild } = this;
    helpButton(needs, this.help_btn, Module.GuildTranscript);
    needs.tap(this.reward_btn, () => openBossRewards(this.#boss));
    needs.tap(this.boss_list_btn, () => openView('GuildTranscriptBossListView'));
    needs.tap(this.challenge_btn, this.#challenge);
    needs.tap(this.#ad._btn_ad, () => this.#ad.watch());
    needs.listen(guild, Event.GuildTranscriptBossInfoUpdate, () => {
      this._updateRankList();
      this._updateBossInfo();
    });
    needs.listen(guild, Event.MemberUpdate, this._updateRankList);
    needs.listen(guild, Event.GuildTranscriptInfoUpdate, this._updateInfo);
    needs.listen(guild, Event.ChallengeGuildTranscriptRResponse, (_type, [reward]) => (this._clientReward = reward ?? null));
    needs.listen(guild, Event.GuildTranscriptBossAdvCallBack, () => this.#ad._updateAdv());
    needs.listen(SDKMgr.Ins, SDKMgrEvents.AdWatchDone, this.#adWatched);
    needs.every(1, () => this.#ad._updateAdv());
    this.needs.add(BagModule.Ins.addItemListen(this.CostItemCode, this._updateInfo, this));
    redPoint(needs, NoticeType.GuildBoss, this.challenge_btn.node);
    needs.listen(BattleMgr.Ins, BATTLE, (_type: unknown, [uuid]: [string]) => {
      this._battleUuid = uuid;
      BattleMgr.Ins.startBattle(BATTLE);
    });
    needs.listen(BattleModule.Ins, BattleModuleEventType.BattleViewClose, this.#battleClosed);
  }

  override removeEvents(): void {
    BattleMgr.Ins.onViewHide(BATTLE);
    this.#takeReward();
  }

  override initRunData(): void {
    GuildTranscriptProxy.Ins.GetGuildTranscriptInfoRequest();
  }

  override updateView(): void {
    this.battleFormationComponent.data = Module.GuildTranscript;
    this._updateInfo();
    this._updateRankList();
    this._updateBossInfo();
    this.#ad._updateAdv();
  }

  /** The one who is up, or the last one when all have fallen. */
  get #boss(): GuildTranscriptLO {
    return this.guild.getCurBossCfg() ?? GuildTranscriptLO.store.getValues().at(-1)!;
  }

  /** What a further try costs. */
  get #price() {
    return attemptCosts(Module.GuildTranscript, this.guild.guildTranscriptInfo?.purchasedNum ?? 0, 1);
  }

  _updateInfo(): void {
    const { freeTries } = this.guild;
    const [price] = freeTries ? [] : this.#price;
    this.challenge_btn.cost = price ? { type: price[0], code: price[1], num: price[2] } : null;
    this.challenge_btn.grayEffect.enabled = this.guild.isLastBossKilled();
    this.times_lb.string = freeTries ? i18n`今日还可挑战${freeTries}次` : '';
    if (!this.guild.bossDetail(this.#boss.id)) this.guild.getGuildTranscriptBossInfoById(this.#boss.id, () => {});
    this._updateBossInfo();
    this.#ad._updateAdv();
  }

  _updateBossInfo(): void {
    const boss = this.#boss;
    const next = GuildTranscriptLO.get(boss.id + 1);
    const isBeaten = this.guild.isLastBossKilled();
    const { life, lifeMax } = this.guild.bossDetail(boss.id) ?? { life: 1, lifeMax: 1 };
    const share = isBeaten ? 0 : life / (lifeMax || 1);
    this.boss_model.source = bossModel(boss);
    this.boss_name_lb.string = i18n(boss.name);
    this.boss_level_lb.string = i18n`第${boss.id}位`;
    this.blood_pro.init(share, 1);
    this.boss_blood_lb.string = `${Math.ceil(share * 100)}%`;
    this.gp_next.active = next !== null;
    if (!next) return;
    this.next_model.source = bossModel(next);
    this.next_model.paused = true;
    this.next_lb.string = String(next.id);
    UIUtils.setBlack(this.next_model.node, true, 1);
  }

  _updateRankList(): void {
    const pulls = [...this.guild.bossDetail(this.#boss.id)?.killInfo ?? []];
    this.gp_empty.active = pulls.length === 0;
    const waiting = this.guild.members.filter(({ baseInfo }) => !pulls.some((pull) => pull.baseInfo.playerId === baseInfo.playerId));
    this.gp_waiting.active = pulls.length <= MOST_WITH_CROWD;
    this.gp_waiting.children.forEach((node, place) => {
      node.getComponent(RoleSpine)!.source = waiting[place] ? SummonerUtils.getSummonerSkinPath(waiting[place].baseInfo.dermaCode) : '';
    });
    this.rank_list.dataProvider = pulls.map((pull, place) => ({ rank: place + 1, pull }));
  }

  #challenge(): void {
    if (this.guild.isLastBossKilled()) return PopMgr.Ins.show(i18n('所有首领都被打败了'));
    const isFree = this.guild.freeTries > 0;
    const most = VipLO.get(PlayerModule.Ins.playerVip.vipLevel)!.guildBossBuyTimes;
    if (!isFree && (this.guild.guildTranscriptInfo?.purchasedNum ?? 0) >= most) return PopMgr.Ins.show(i18n('今日购买次数已用完'));
    if (!isFree && !EntityDataLoader.Ins.checkEnough(this.#price, true)) return;
    const request = new Challenge({ id: this.#boss.id, num: isFree ? 0 : 1, watchAd: false });
    GuildTranscriptProxy.Ins.ChallengeGuildTranscriptRequest(request, [request]);
  }

  #adWatched(_type: unknown, [ad]: [ad?: { ad_position?: string } | null]): void {
    if (ad?.ad_position !== BOSS_AD) return;
    const { killedId = 0 } = this.guild.guildTranscriptInfo ?? {};
    GuildTranscriptProxy.Ins.ChallengeGuildTranscriptRequest({ id: killedId + 1, watchAd: true }, [{ watchAd: true }]);
  }

  #battleClosed(_type: unknown, [battle]: [BattleVo]): void {
    if (battle.uuid === this._battleUuid) this.#takeReward();
  }

  /** The result has shown it. Whoever leaves the rope in the middle of the fight has earned it all the same. */
  #takeReward(): void {
    if (this._clientReward) EntityDataParser.Ins.handleClientRewardAndCost(this._clientReward, null, false);
    this._clientReward = null;
    this._battleUuid = '';
  }
}
