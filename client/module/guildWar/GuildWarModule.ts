import { JumpMgr } from '#client/core/manager/JumpMgr';
import { serverTime } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { GuildModule } from '#client/module/guild/GuildModule';
import { GuildModuleEventType } from '#client/module/guild/GuildModuleEventType';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarProxy } from '#client/module/guildWar/GuildWarProxy';
import { GuildWarBattleStatus as Stage } from '#client/module/guildWar/GuildWarType';
import type { GuildWarRouteInfoItem } from '#client/module/guildWar/items/GuildWarRouteInfoItem';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { BaseInfo_GameDef_S2C as BaseInfo } from '#client/proxy/proto/GameDefProto';
import { GuildWarStatus_Guild_Enum as Status, GuildWarType_Guild_Enum as Zone, type GuildInfo_Guild_S2C as GuildInfo } from '#client/proxy/proto/GuildProto';
import type * as Proto from '#client/proxy/proto/GuildWarProto';
import { guildCodeOf } from '#client/rules/guild';
import { fightingSpan, phaseAt, turned, type GuildWarPhaseInfo, type GuildWarRoundPhaseTimeInfo } from '#client/rules/guildWar';

type Side = Proto.GuildWarSideInfo_GuildWar_S2C;
type Route = Proto.GuildWarRouteInfo_GuildWar_S2C;
type Record = Proto.GuildWarRouteBattleRecord_GuildWar_S2C;
export type Duel = Proto.GuildWarDuelRecord_GuildWar_S2C;
export type Mvp = { mvp: Proto.GuildWarMvpInfo_GuildWar_S2C; guild: GuildInfo | null };

type Events = {
  [Event.GetGuildWarInfoRResponse]: [];
  [Event.SelfGuildInfoUpdate]: [];
  [Event.OpponentInfoUpdate]: [];
  [Event.ZoneInfoUpdate]: [];
  [Event.SelectChangeRouteOperateBtn]: [row: GuildWarRouteInfoItem];
  [Event.ZmInfoUpdate]: [];
  [Event.LookMvpBtn]: [mvp: Mvp];
  [Event.MvpInfoUpdate]: [];
  [Event.GuildWarStatusUpdate]: [];
  [Event.GuildWarRouteOver]: [route: number];
  [Event.GuildWarOver]: [];
};

const NEVER: GuildWarPhaseInfo = { status: Status.Close, startDt: 0, endDt: 0, roundNum: 1 };

/** The war of the guilds: who meets whom this evening, and how far the fight has come by the server's clock. */
@MVCRegister
export class GuildWarModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  zoneInfo: { warType: Zone } = { warType: Zone.Normal };
  self: Side | null = null;
  opponent: Side | null = null;
  lastEnroll = { guildId: 0 };
  enrollInfo: Proto.GuildWarEnrollInfo_GuildWar_S2C | null = null;
  #season: Proto.GuildWarSeason_GuildWar_S2C | null = null;
  #records: readonly Record[] = [];
  #result: Proto.GuildWarGuildBattleInfo_GuildWar_S2C | null = null;
  readonly #guilds = new Map<number, GuildInfo>();
  readonly #fighters = new Map<number, BaseInfo>();
  #guildId = 0;
  #begun = 0;

  override onEnterGame(): void {
    for (const notice of [NoticeType.GuildWar, NoticeType.GuildWarApply]) NoticeMgr.Ins.registerCB(notice, this.canEnroll, this, Module.GuildWar);
    this.needs.listen(GuildModule.Ins, GuildModuleEventType.GetPlayerGuildRResponse, this.#guildChanged);
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.GuildWar, openGuildWar));
    this.needs.every(1, this.#watchClock);
    this.fetch();
  }

  override onUpdateData(): void {
    this.fetch();
  }

  override onExitGame(): void {
    Object.assign(this, { self: null, opponent: null, enrollInfo: null, lastEnroll: { guildId: 0 }, zoneInfo: { warType: Zone.Normal } });
    this.#season = this.#result = null;
    this.#guildId = this.#begun = 0;
    this.#records = [];
    this.#guilds.clear();
    this.#fighters.clear();
  }

  /** Without a guild, or before the war has opened, there is nothing to ask for. */
  fetch(): void {
    if (GuildModule.Ins.isJoinGuild() && UnlockMgr.Ins.checkPass(Module.GuildWar, false).allow) GuildWarProxy.Ins.GetGuildWarInfoRequest();
  }

  // --- by the clock

  get curRoundPhaseTiemInfo(): GuildWarRoundPhaseTimeInfo {
    return this.getCurPhaseInfo();
  }

  getCurPhaseInfo(): GuildWarPhaseInfo {
    return this.getCurPhaseInfoByTime(serverTime());
  }

  getCurPhaseInfoByTime(time: number): GuildWarPhaseInfo {
    return this.#season ? phaseAt(this.#season, time) : NEVER;
  }

  /** The one that follows, and the seconds until then. */
  getNextPhase(): { phase: GuildWarPhaseInfo; left: number } {
    const phase = this.getCurPhaseInfoByTime(this.getCurPhaseInfo().endDt + 10);
    return { phase, left: Math.max(0, phase.startDt - serverTime()) };
  }

  isGameStart(): boolean {
    return this.#season !== null;
  }

  isAchieve(): boolean {
    return this.enrollInfo?.isAchieve ?? false;
  }

  canEnroll(): boolean {
    return this.isGameStart() && this.getCurPhaseInfo().status === Status.Adjust && this.self !== null && !this.self.selfEnrolled;
  }

  #watchClock(): void {
    const { startDt } = this.getCurPhaseInfo();
    if (!this.isGameStart() || startDt === this.#begun) return;
    const isFirst = this.#begun === 0;
    this.#begun = startDt;
    if (isFirst) return;
    this.dispatchEvent(Event.GuildWarStatusUpdate);
    this.#updateNotices();
    this.fetch();
  }

  // --- this evening

  /** Names the evening whose outcome is known. */
  get eveningId(): string {
    return `${this.#season?.begins}/${this.curRoundPhaseTiemInfo.roundNum}`;
  }

  getRouteStatueByRouteIndex(route: number): Stage {
    const phase = this.getCurPhaseInfo();
    const record = this.getRouteBattleRecordByRouteIndex(route);
    if (!record || phase.status < Status.Battle) return Stage.Waiting;
    if (phase.status > Status.Battle) return Stage.FightEnd;
    const { from, to } = fightingSpan(this.#season!, phase, record.records);
    const now = serverTime();
    return now < from ? Stage.Waiting : now <= to ? Stage.Fighting : Stage.FightEnd;
  }

  getRouteBattleRecordByRouteIndex(route: number): Record | null {
    return this.#records.find(({ index }) => index === route) ?? null;
  }

  getMyRouteInfoByRouteIndex(route: number): Route | null {
    return routeOf(this.self, route);
  }

  getOpponentRoute(route: number): Route | null {
    return routeOf(this.opponent, route);
  }

  getMyGuildBattleInfo(): Proto.GuildWarGuildBattleInfo_GuildWar_S2C | null {
    return this.#result;
  }

  /** By the number that a guild has among all servers. */
  getGuildInfo(guildId: number): GuildInfo | null {
    return this.#guilds.get(guildId) ?? null;
  }

  getBaseInfo(playerId: number): BaseInfo | null {
    return this.#fighters.get(playerId) ?? null;
  }

  isOwnGuild(guild: GuildInfo | null): boolean {
    const own = GuildModule.Ins.playerGuildDetail?.guild;
    return guild !== null && own !== undefined && guildCodeOf(guild) === guildCodeOf(own);
  }

  /** Line-ups count, not who belongs to the guild by now: whoever has left it since still fights for it. */
  isOwnFighter(playerId: number): boolean {
    if (stands(this.self, playerId)) return true;
    return !stands(this.opponent, playerId) && GuildModule.Ins.getMemberByPlayerId(playerId) !== null;
  }

  /** How a duel has ended for the own guild. */
  ownResult({ challenger, result }: Duel): Result {
    return this.isOwnFighter(challenger) ? result : turned(result);
  }

  // --- what the server tells

  setInfo(
    { season, zoneInfo, enrollInfo, lastEnrollGuildId, self, opponent, routeRecords, guildBattleInfo }: Omit<Proto.GuildWarInfoP_GuildWar_S2C, 'isDelay'>,
  ): void {
    this.#season = season;
    Object.assign(this, { zoneInfo, enrollInfo, lastEnroll: { guildId: lastEnrollGuildId }, self: self ?? null, opponent: opponent ?? null });
    this.#records = [...routeRecords];
    this.#result = guildBattleInfo ?? null;
    for (const side of [self, opponent]) if (side) this.#keep([side.guild], side.routes.flatMap(({ entities }) => entities.map(({ baseInfo }) => baseInfo)));
    this.#watchClock();
    this.#updateNotices();
    for (const event of [Event.SelfGuildInfoUpdate, Event.OpponentInfoUpdate, Event.ZoneInfoUpdate, Event.ZmInfoUpdate] as const) this.dispatchEvent(event);
  }

  setMatches(guilds: Iterable<GuildInfo>): void {
    this.#keep(guilds, []);
    this.dispatchEvent(Event.MvpInfoUpdate);
  }

  setFighters(fighters: Iterable<BaseInfo>): void {
    this.#keep([], fighters);
  }

  #keep(guilds: Iterable<GuildInfo>, fighters: Iterable<BaseInfo>): void {
    for (const guild of guilds) this.#guilds.set(guildCodeOf(guild), guild);
    for (const fighter of fighters) this.#fighters.set(fighter.playerId, fighter);
  }

  #updateNotices(): void {
    for (const notice of [NoticeType.GuildWar, NoticeType.GuildWarApply]) NoticeMgr.Ins.updateNotice(notice);
  }

  /** He has come into a guild, or out of one; or it has only now grown large enough for the war. */
  #guildChanged(): void {
    const guildId = GuildModule.Ins.playerGuildDetail?.guild.id ?? 0;
    if (guildId !== this.#guildId) {
      this.#guildId = guildId;
      this.self = this.opponent = null;
      this.#updateNotices();
      this.dispatchEvent(Event.SelfGuildInfoUpdate);
    } else if (this.#season) return;
    this.fetch();
  }
}

const routeOf = (side: Side | null, route: number): Route | null => side?.routes.find(({ index }) => index === route) ?? null;
const stands = (side: Side | null, playerId: number): boolean =>
  side?.routes.some(({ entities }) => entities.some(({ baseInfo }) => baseInfo.playerId === playerId)) ?? false;

/** Where the war's building leads: to the field, or, while there is nothing to see on it, to the notice before it. */
export function openGuildWar(): void {
  const war = GuildWarModule.Ins;
  const isFieldOpen = war.isGameStart() && war.self !== null && war.getCurPhaseInfo().status > Status.ZoneMatch;
  openView(isFieldOpen ? 'GuildWarMain2View' : 'GuildWarAdvNoticeView');
}
