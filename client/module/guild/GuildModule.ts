import { ConstLO } from '#client/config/ConstLO';
import type { GuildAvatarLO } from '#client/config/lo/GuildAvatarLO';
import { GuildDailyActNumRewardLO } from '#client/config/lo/GuildDailyActNumRewardLO';
import { GuildTranscriptLO } from '#client/config/lo/GuildTranscriptLO';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr, UnlockResult } from '#client/core/manager/UnlockMgr';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { openView } from '#client/extension/ui/openView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { watchFlags } from '#client/module/guild/flagNotices';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildProxy } from '#client/module/guild/GuildProxy';
import { GuildSkillProxy } from '#client/module/guild/GuildSkillProxy';
import { updateSkillNotices, watchSkills } from '#client/module/guild/guildSkills';
import { GuildTranscriptProxy } from '#client/module/guild/GuildTranscriptProxy';
import { isClosedTo } from '#client/module/guild/views/GuildBase';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { SClientReward_GameDef_S2C as Reward } from '#client/proxy/proto/GameDefProto';
import * as Proto from '#client/proxy/proto/GuildProto';
import type * as Boss from '#client/proxy/proto/GuildTranscriptProto';
import { HeroProfessionType_Hero_Enum as Profession } from '#client/proxy/proto/HeroProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import type { LearnedSkill } from '#client/rules/guildSkill';

type Summary = Proto.GuildInfo_Guild_S2C;
type Detail = { guild: Summary; exp: number; actNum: number; applyNum: number };
type Standing = Partial<Pick<Proto.GuildUpdateP_Guild_S2C, 'playerGuild' | 'guild' | 'exp' | 'actNum' | 'applyNum' | 'reason'>>;
type BossDetail = Boss.GuildTranscriptDetail_GuildTranscript_S2C;
type GuildEvents = { [event in Event]: any[] };

const { EGuildOperationType_Guild_Enum: Operation, EGuildPositionType_Guild_Enum: Position } = Proto;
/** What the screens hear when an operation has been carried out. */
const DONE: { [operation: number]: Event } = {
  [Operation.Join]: Event.GuildOperationJoin,
  [Operation.CancelJoin]: Event.GuildOperationCancelJoin,
  [Operation.AgreeJoin]: Event.GuildOperationAgreeJoin,
  [Operation.AgreeAll]: Event.GuildOperationAgreeAll,
  [Operation.RejectJoin]: Event.GuildOperationRejectJoin,
  [Operation.RejectAll]: Event.GuildOperationRejectAll,
  [Operation.Quit]: Event.GuildOperationQuit,
  [Operation.TickOut]: Event.GuildOperationTickOut,
  [Operation.Transfer]: Event.GuildOperationTransfer,
  [Operation.RelieveVice]: Event.GuildOperationRelieveVice,
};

/** The player's guild: who he is there, what it is, its boss, and what he has learned. */
@MVCRegister
export class GuildModule extends BaseModule<GuildEvents> {
  static get Ins() {
    return single(this);
  }

  playerGuild = new Proto.PlayerGuild_Guild_S2C({ position: Position.EGuildPositionTypeNone, lastQuitGuildDt: 0, hasDevoted: false, actNumTargeted: [] });
  playerGuildDetail: Detail | null = null;
  members: readonly Proto.GuildMember_Guild_S2C[] = [];
  guilds: readonly Summary[] = [];
  logs: readonly Proto.GuildActionLog_Guild_S2C[] = [];
  applicants: Proto.GetApplyListR_Guild_S2C['applicants'] | null = null;
  guildTranscriptInfo: Boss.GuildTranscriptInfo_GuildTranscript_S2C | null = null;
  skills: readonly LearnedSkill[] = [];
  resetTimes = 0;
  /** The profession that the training centre shows. */
  lookedAt = Profession.Common;
  #applied = new Set<number>();
  readonly #bosses = new Map<number, BossDetail>();
  /** The one of whom there was news last. */
  #struck = 0;

  override onEnterGame(): void {
    NoticeMgr.Ins.registerCB(NoticeType.GuildSignIn, () => this.isJoinGuild() && (!this.playerGuild.hasDevoted || this.#hasActivityReward()), this,
      Module.Guild);
    NoticeMgr.Ins.registerCB(NoticeType.GuildApply, () => this.playerGuildDetail?.applyNum ?? 0, this, Module.Guild);
    NoticeMgr.Ins.registerCB(NoticeType.GuildBoss, () => this.isJoinGuild() && this.freeTries > 0 && !this.isLastBossKilled(), this, Module.GuildTranscript);
    watchFlags();
    watchSkills((profession) => profession === this.lookedAt);
    this.needs.listen(WalletModule.Ins, Currency.EPropertyTypeDevote, updateSkillNotices);
    NoticeMgr.Ins.setChildType(NoticeType.GuildManager, [NoticeType.GuildSignIn, NoticeType.GuildApply]);
    NoticeMgr.Ins.setChildType(NoticeType.GuildMain, [NoticeType.GuildManager, NoticeType.GuildBoss, NoticeType.GuildSkill, NoticeType.GuildWar]);
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Guild, openGuild));
    this.getGuildBaseInfo();
  }

  /** Tries and resets are those of the new day, also on a screen that is open. */
  override onUpdateData(): void {
    this.getGuildBaseInfo();
    if (this.isJoinGuild()) this.#askMore();
  }

  override onExitGame(): void {
    this.playerGuildDetail = this.guildTranscriptInfo = this.applicants = null;
    this.members =
      this.guilds =
      this.logs =
      this.skills =
        [];
    this.#applied.clear();
    this.#bosses.clear();
  }

  /** Brings all that is known of the own guild up to date. */
  getGuildBaseInfo(): void {
    GuildProxy.Ins.GetPlayerGuildRequest();
  }

  isJoinGuild(): boolean {
    return this.playerGuildDetail !== null;
  }

  isApplied(guildId: number): boolean {
    return this.#applied.has(guildId);
  }

  getMemberByPlayerId(playerId: number): Proto.GuildMember_Guild_S2C | null {
    return this.members.find(({ baseInfo }) => baseInfo.playerId === playerId) ?? null;
  }

  /** All signs that somebody may use are his for good. */
  checkGuildAvatarUnlock({ condition, desc }: GuildAvatarLO): { isUnlock: boolean; dt: number; tip: string } {
    const result = new UnlockResult(0);
    if (condition) UnlockMgr.Ins.checkPassForInfo(condition, result);
    return { isUnlock: !condition || result.allow, dt: 0, tip: desc };
  }

  // --- what the server tells

  guildUpdate(standing: Standing, _args?: unknown): void {
    const wasIn = this.isJoinGuild();
    if (standing.playerGuild) this.playerGuild = standing.playerGuild;
    const { guild, exp = 0, actNum = 0, applyNum = 0, reason = 0 } = standing;
    this.playerGuildDetail = guild ? { guild, exp, actNum, applyNum } : null;
    if (wasIn !== this.isJoinGuild()) this.#moved(reason);
    UIMgr.Ins.closeThose(isClosedTo(this.playerGuild.position));
    for (const notice of [NoticeType.GuildSignIn, NoticeType.GuildApply, NoticeType.GuildBoss]) NoticeMgr.Ins.updateNotice(notice);
    updateSkillNotices();
    for (const event of [Event.GetPlayerGuildRResponse, Event.GuildPlayerGuildUpdate, Event.GuildDetailUpdate]) this.dispatchEvent(event);
  }

  /** He has come into a guild or out of one: what he sees is that of another place. */
  #moved(reason: number): void {
    if (this.isJoinGuild()) {
      this.#applied.clear();
      GuildProxy.Ins.GetMemberListRequest();
      this.#askMore();
      if (reason !== Operation.AgreeJoin) return;
      UIMgr.Ins.close('GuildCreationView2');
      return PopMgr.Ins.show(i18n`你加入了联盟${this.playerGuildDetail!.guild.name}`);
    }
    this.members = [];
    this.guildTranscriptInfo = null;
    this.#bosses.clear();
    if (reason === Operation.TickOut) PopMgr.Ins.show(i18n('你已被请出联盟'));
  }

  #askMore(): void {
    GuildSkillProxy.Ins.GetGuildSkillInfoRequest();
    GuildTranscriptProxy.Ins.GetGuildTranscriptInfoRequest();
  }

  setMembers(members: Iterable<Proto.GuildMember_Guild_S2C>): void {
    this.members = [...members];
    this.dispatchEvent(Event.GetMemberListRResponse);
    this.dispatchEvent(Event.MemberUpdate);
  }

  setGuilds(guilds: Iterable<Summary>, event: Event.GetGuildListRResponse | Event.SearchGuildRResponse): void {
    this.guilds = [...guilds];
    this.dispatchEvent(event);
  }

  setApplied(guildIds: Iterable<number>): void {
    this.#applied = new Set(guildIds);
    this.dispatchEvent(Event.GetApplyGuildRResponse);
  }

  setApplicants(applicants: Proto.GetApplyListR_Guild_S2C['applicants']): void {
    this.applicants = applicants;
    this.dispatchEvent(Event.GetApplyListRResponse);
  }

  setLogs(logs: Iterable<Proto.GuildActionLog_Guild_S2C>): void {
    this.logs = [...logs];
    this.dispatchEvent(Event.GuildLogUpdate);
  }

  operated(operation: number, guild: Summary | undefined): void {
    if (guild && operation === Operation.Join) this.#applied.add(guild.id);
    if (guild && operation === Operation.CancelJoin) this.#applied.delete(guild.id);
    if ([Operation.AgreeJoin, Operation.AgreeAll, Operation.RejectJoin, Operation.RejectAll].includes(operation)) GuildProxy.Ins.GetApplyListRequest();
    if (operation >= Operation.AgreeJoin && this.isJoinGuild()) GuildProxy.Ins.GetMemberListRequest();
    const event = DONE[operation];
    if (event !== undefined) this.dispatchEvent(event, guild);
  }

  #hasActivityReward(): boolean {
    const { actNum } = this.playerGuildDetail!;
    return GuildDailyActNumRewardLO.store.getValues().some(({ num }) => num <= actNum && !this.playerGuild.actNumTargeted.includes(num));
  }

  // --- what he has learned

  setSkills({ skills, resetTimes }: { skills: Iterable<LearnedSkill>; resetTimes: number }, event: Event): void {
    this.skills = [...skills];
    this.resetTimes = resetTimes;
    updateSkillNotices();
    this.dispatchEvent(event);
  }

  levelOf(professionType: number, type: number): number {
    return this.skills.find((skill) => skill.professionType === professionType && skill.type === type)?.level ?? 0;
  }

  // --- the boss

  get freeTries(): number {
    return Math.max(0, ConstLO.number('GuildTranscriptTimes') - (this.guildTranscriptInfo?.num ?? 0));
  }

  isLastBossKilled(): boolean {
    return (this.guildTranscriptInfo?.killedId ?? 0) >= GuildTranscriptLO.store.getValues().at(-1)!.id;
  }

  getCurBossCfg(): GuildTranscriptLO | null {
    return GuildTranscriptLO.get((this.guildTranscriptInfo?.killedId ?? 0) + 1);
  }

  getGuildTranscriptBossInfoById(id: number, callback: (detail: BossDetail | null) => void): void {
    if (!this.isJoinGuild() || !GuildTranscriptLO.get(id)) return callback(null);
    GuildTranscriptProxy.Ins.GetGuildTranscriptDetailInfoRequest({ id }, [callback]);
  }

  /** As it was when somebody last asked, or struck him. */
  bossDetail(id: number): BossDetail | null {
    return this.#bosses.get(id) ?? null;
  }

  setBossInfo(info: Boss.GuildTranscriptInfo_GuildTranscript_S2C): void {
    this.guildTranscriptInfo = info;
    NoticeMgr.Ins.updateNotice(NoticeType.GuildBoss);
    this.dispatchEvent(Event.GuildTranscriptInfoUpdate);
  }

  /** The player's place among those who have struck the boss that was struck last; 0 for none. */
  get placeAtBoss(): number {
    const own = PlayerModule.Ins.playerInfo?.playerId;
    return [...this.bossDetail(this.#struck)?.killInfo ?? []].findIndex(({ baseInfo }) => baseInfo.playerId === own) + 1;
  }

  setBossDetail(detail: BossDetail): void {
    this.#bosses.set(detail.id, detail);
    this.#struck = detail.id;
    this.dispatchEvent(Event.GuildTranscriptBossInfoUpdate);
  }

  /** The screen of the boss keeps the reward until the fight has been seen. Whoever has left it meanwhile gets it now. */
  challenged(reward: Reward | undefined, isWatched: boolean): void {
    if (this.isHeard(Event.ChallengeGuildTranscriptRResponse)) this.dispatchEvent(Event.ChallengeGuildTranscriptRResponse, reward);
    else EntityDataParser.Ins.handleClientRewardAndCost(reward, null, false);
    if (isWatched) this.dispatchEvent(Event.GuildTranscriptBossAdvCallBack);
  }
}

const openGuild = (): void => void openView(GuildModule.Ins.isJoinGuild() ? 'GuildMainView' : 'GuildApplicationView');
