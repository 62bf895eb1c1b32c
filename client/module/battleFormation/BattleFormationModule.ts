import { HeroLO } from '#client/config/lo/HeroLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleFormationModuleEventType as Event } from '#client/module/battleFormation/BattleFormationModuleEventType';
import { BattleFormationProxy } from '#client/module/battleFormation/BattleFormationProxy';
import { HeroModule } from '#client/module/hero/HeroModule';
import { heroOf, type Hero } from '#client/module/hero/types/Hero';
import {
  BattleFormationHeroInfo_BattleFormation_S2C as HeroEntry,
  type BattleFormationInfo_BattleFormation_S2C as Team,
  type BattleFormationModuleInfo_BattleFormation_S2C as ModuleTeam,
} from '#client/proxy/proto/BattleFormationProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { HeroArtifact_GameDef_S2C, Magical_GameDef_S2C, Rune_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

type FormationEvents = { [Event.TeamInfoUpdate]: []; [Event.ModuleTeamInfoUpdate]: []; [Event.RefreshModels]: [] };
type Worn = Pick<HeroEntry, 'magicalUuids' | 'heroArtifactUuids' | 'runeUuidInfos'>;

/** All lead to the editor: it shows which teams can be saved yet. */
const DOORS = [Module.BattleFormation, Module.BattleFormation4, Module.BattleFormation5];

/** The saved teams. The player's own formation has the team id 0 and is kept by `HeroModule`. */
@MVCRegister
export class BattleFormationModule extends BaseModule<FormationEvents> {
  static get Ins() {
    return single(this);
  }

  private readonly _teamId2TeamInfoMap = new Dictionary<number, Team>();
  private _teamId2TeamInfoMapDirty = false;
  readonly #teamOfModule = new Map<number, number>();

  override onEnterGame(): void {
    this.refresh();
    for (const door of DOORS) this.needs.add(JumpMgr.Ins.addModuleJumpConfig(door, openEditor));
  }

  override onExitGame(): void {
    this._clearAllTeamInfo();
    this.#teamOfModule.clear();
  }

  /** Nobody tells when heroes who stand in saved teams grow, or dress otherwise every day. */
  refresh(): void {
    BattleFormationProxy.Ins.GetBattleFormationInfoRequest();
  }

  // --- what the server tells

  /** All teams, in place of those that were known. */
  initTeams(teams: Iterable<Team>): void {
    this._clearAllTeamInfo();
    for (const team of teams) this.updateTeamFormationInfo(team, false);
    this._checkDispatch();
  }

  updateTeamFormationInfo(info: Team | null | undefined, dispatch = true): void {
    if (!info?.teamId) return;
    this._teamId2TeamInfoMap.setValue(info.teamId, info);
    this._teamId2TeamInfoMapDirty = true;
    if (dispatch) this._checkDispatch();
  }

  updateModuleInfo(modules: Iterable<ModuleTeam>): void {
    for (const { moduleId, teamId } of modules) this.#teamOfModule.set(moduleId, teamId);
    this.dispatchEvent(Event.ModuleTeamInfoUpdate);
  }

  private _checkDispatch(): void {
    if (!this._teamId2TeamInfoMapDirty) return;
    this._teamId2TeamInfoMapDirty = false;
    this.dispatchEvent(Event.TeamInfoUpdate);
  }

  private _clearAllTeamInfo(): void {
    this._teamId2TeamInfoMap.clear();
  }

  // --- teams

  /** Which team a game mode fights with; 0 for the player's own formation. */
  getTeamId(moduleId: Module): number {
    return this.#teamOfModule.get(moduleId) ?? 0;
  }

  /** The mode fights with it from the next battle on. */
  chooseTeam(moduleId: Module, teamId: number): void {
    BattleFormationProxy.Ins.ChooseBattleFormationTeamRequest({ moduleId, teamId });
  }

  /** The server gets the team back whole. */
  changeTeam(teamId: number, members: readonly HeroEntry[]): void {
    BattleFormationProxy.Ins.ModifyBattleFormationTeamRequest({ team: { teamId, heroList: List.fromValues([...members]) } });
  }

  /** In this team he shows the growth of another hero. */
  mapHero(teamId: number, uuid: string, originalHeroUuid: string): void {
    this.changeTeam(teamId,
      this.getTeamFormationHeroInfoList(teamId).map((member) => (member.heroUuid === uuid ? new HeroEntry({ ...member, originalHeroUuid }) : member)));
  }

  /** Everybody else of the team goes without, when there are no more of it. An empty uuid takes off. */
  wear(teamId: number, heroUuid: string, kind: 'magicalUuids' | 'heroArtifactUuids', uuid: string, supply = 1): void {
    let left = supply - 1;
    this.changeTeam(teamId, this.getTeamFormationHeroInfoList(teamId).map((member) => {
      const kept = member[kind].filter((worn) => worn !== uuid || left-- > 0);
      return new HeroEntry({ ...member, [kind]: List.fromValues(member.heroUuid !== heroUuid ? kept : uuid ? [uuid] : []) });
    }));
  }

  wearRunes(teamId: number, heroUuid: string, uuids: readonly string[]): void {
    const runeUuidInfos = List.fromValues(uuids.map((uuid) => ({ uuids: List.fromValues([uuid]) })));
    this.changeTeam(teamId,
      this.getTeamFormationHeroInfoList(teamId).map((member) => (member.heroUuid === heroUuid ? new HeroEntry({ ...member, runeUuidInfos }) : member)));
  }

  getTeamInfo(teamId: number): Team | null {
    return this._teamId2TeamInfoMap.getValue(teamId) ?? null;
  }

  /** Until the player has named it, a team goes by its number. */
  getTeamName(teamId: number): string {
    return this.getTeamInfo(teamId)?.teamName || (teamId ? i18n`队伍${teamId}` : i18n('主队'));
  }

  getUuid2BattlePosMap(teamId: number): { [uuid: string]: number } {
    return Object.fromEntries(this.#heroes(teamId).filter(({ pos }) => pos > 0).map(({ uuid, pos }) => [uuid, pos]));
  }

  /** The heroes of a request that changes the team. */
  getTeamFormationHeroInfoList(teamId: number): List<HeroEntry> {
    return List.fromValues(Object.entries(this.getUuid2BattlePosMap(teamId)).map(([heroUuid, pos]) => new HeroEntry({
      heroUuid,
      pos,
      originalHeroUuid: this.getTrueMainHeroUuid(teamId, heroUuid),
      ...this.getTeamHeroAllInfo(teamId, heroUuid),
    })));
  }

  // --- a hero in a team

  getTeamHero(teamId: number, uuid: string): Hero | null {
    const hero = this.#heroes(teamId).find((other) => other.uuid === uuid);
    return hero ? heroOf(hero) : null;
  }

  /** The owned hero that one of the team stands for. */
  getMainHero(teamId: number, uuid: string): string | undefined {
    return this.#heroes(teamId).find((hero) => hero.uuid === uuid)?.originalUuid || undefined;
  }

  getTrueMainHeroUuid(teamId: number, uuid: string): string {
    return this.getMainHero(teamId, uuid) ?? uuid;
  }

  /** By family; an empty text where the team has nobody of it. */
  getMainHeroBySubType(teamId: number, subType: number): string {
    const hero = this.#heroes(teamId).find(({ code }) => HeroLO.get(code)?.subType === subType);
    return hero ? hero.originalUuid || hero.uuid : '';
  }

  /** The hero to show: with the growth that he has in the team. Heroes may stand for each other in a ring. */
  getTrueTeamHeroInfo(teamId: number, heroUuid: string): Hero | null {
    const inTeam = this.getTeamHero(teamId, heroUuid);
    const own = HeroModule.Ins.getHero(heroUuid);
    if (inTeam || !own) return inTeam;
    const mainOf = ({ code }: Hero): string => this.getMainHeroBySubType(teamId, HeroLO.get(code)?.subType ?? 0);
    let link = mainOf(own);
    if (!link) return own;
    let last = own;
    const visited = new Set([heroUuid]);
    while (link && !visited.has(link)) {
      visited.add(link);
      last = HeroModule.Ins.getHero(link) ?? last;
      link = mainOf(last);
    }
    const { uuid, code, dermaCode, starLevel, awakeLevel } = own;
    const { level, sectionLevel } = last;
    return heroOf({ uuid, code, dermaCode, starLevel, awakeLevel, level, sectionLevel, pos: 0 });
  }

  // --- what he wears in it

  getTeamHeroAllInfo(teamId: number, heroUuid: string): Worn {
    const team = this.getTeamInfo(teamId);
    const uuidsOf = (things: Iterable<{ uuid: string; heroUuid: string }> | undefined): List<string> =>
      List.fromValues([...(things ?? [])].filter((thing) => thing.heroUuid === heroUuid).map(({ uuid }) => uuid));
    const runes = uuidsOf(team?.runeList);
    return {
      magicalUuids: uuidsOf(team?.magicalList),
      heroArtifactUuids: uuidsOf(team?.heroArtifactList),
      runeUuidInfos: List.fromValues(runes.map((uuid) => ({ uuids: List.fromValues([uuid]) }))),
    };
  }

  getTeamHeroMainMagicalUuid(teamId: number, heroUuid: string): string | undefined {
    return this.getTeamInfo(teamId)?.magicalList.find((magical) => magical.heroUuid === heroUuid)?.uuid;
  }

  /** How many of a toy's record the saved teams take along: each of them needs its own. */
  toysKept(uuid: string): number {
    return Math.max(0, ...this._teamId2TeamInfoMap.getValues().map(({ heroArtifactList }) => heroArtifactList.filter((toy) => toy.uuid === uuid).length));
  }

  /** A magical that somebody wears in one of the teams. */
  isWorn(magicalUuid: string): boolean {
    return this._teamId2TeamInfoMap.getValues().some(({ magicalList }) => magicalList.some(({ uuid }) => uuid === magicalUuid));
  }

  getTeamMagical(teamId: number, magicalUuid: string): Magical_GameDef_S2C | undefined {
    return this.getTeamInfo(teamId)?.magicalList.find(({ uuid }) => uuid === magicalUuid);
  }

  /** The toy, if this hero wears it in the team. */
  getTeamArtifacrt(teamId: number, uuid: string, heroUuid: string): HeroArtifact_GameDef_S2C | undefined {
    return this.getTeamInfo(teamId)?.heroArtifactList.find((toy) => toy.uuid === uuid && toy.heroUuid === heroUuid);
  }

  /** In the order of the slots; an empty one comes without a code. */
  getTeamRunes(teamId: number, heroUuid: string): Rune_GameDef_S2C[] {
    return [...(this.getTeamInfo(teamId)?.runeList ?? [])].filter((rune) => rune.heroUuid === heroUuid);
  }

  #heroes(teamId: number) {
    return this.getTeamInfo(teamId)?.heroList ?? [];
  }
}

const openEditor = (data?: unknown): unknown => openView('HeroFormationView', UILayerType.View, data as object);
