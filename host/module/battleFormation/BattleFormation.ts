/*
 * Keeps the player's saved teams and decides who fights for him in a game mode. A change is built
 * as a new list of members, checked, and only then stored, so a refused request leaves the team as
 * it was. What a hero wears in a team is kept apart from his everyday wear and is resolved
 * whenever a team is told, shown or sent to fight. The player's own view passes through `told`,
 * which also notes which outfits he has seen; later edits are compared with that. Modes without a
 * chosen team fall back on the main formation.
 */
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { BattleFormationDefine } from '#client/proxy/define/BattleFormationDefine';
import {
  BattleFormationInfo_BattleFormation_S2C,
  BattleFormationInfoP_BattleFormation_S2C,
  type BattleFormationHeroInfo_BattleFormation_S2C as HeroEntry,
} from '#client/proxy/proto/BattleFormationProto';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { Contender } from '#client/rules/battle/team';
import { FORMATION_PLACES } from '#client/rules/battleFormation';
import { ErrorCode } from '#client/rules/ErrorCode';
import { isPlayerName } from '#client/rules/player';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import type { Outfit } from '#host/module/battleFormation/Outfit';
import { copiesOf, demandOutfits, outfitOf, outfitsOf } from '#host/module/battleFormation/outfits';
import { teamsOf, type Member, type Team } from '#host/module/battleFormation/savedTeams';
import { campaignTeam, heroInBattle, heroRecord, ownedHero, type HeroState } from '#host/module/hero/heroes';
import { piecesOf } from '#host/module/heroEquip/Equip';

export const BattleFormation = serverModule(BattleFormationDefine, {
  GetBattleFormationInfo: (player) => ({
    teams: teamsOf(player).teams.map((_, index) => told(player, index + 1)),
    modules: choices(player),
  }),

  ModifyBattleFormationName(player, { teamId, teamName = '' }) {
    demand(isPlayerName(teamName), ErrorCode.BadText);
    // `teamOf` refuses a team that doesn't exist or is still locked, so the id can be relied on
    // below.
    teamOf(player, teamId).name = teamName;
    player.push(BattleFormationInfoP_BattleFormation_S2C, { battleFormationInfo: told(player, teamId!) });
  },

  ModifyBattleFormationTeam(player, { team }) {
    const { teamId, heroList = [] } = team ?? {};
    demand(heroList.length <= FORMATION_PLACES, ErrorCode.BadValue);
    // The former members are needed to tell a real change of outfit from a client that repeats
    // what it last saw, so they are read before the list is replaced.
    const former = teamOf(player, teamId).members;
    const members = checked(player, heroList.map((entry) => memberOf(player, entry, teamId!, former)));
    // Comes before the assignment, so that no clash of outfits is stored.
    demandOutfits(player, members);
    teamOf(player, teamId).members = members;
    return { battleFormationInfo: told(player, teamId!) };
  },

  PutHeroOnByOneKey(player, { teamId, uuid = '' }) {
    const { members } = teamOf(player, teamId);
    const taken = members.map(({ pos }) => pos);
    // Finds the lowest free place: with 1 and 3 taken it is 2. In a full team nothing is found,
    // and the request is refused.
    const pos = Array.from({ length: FORMATION_PLACES }, (_, place) => place + 1).find((place) => !taken.includes(place));
    demand(pos, ErrorCode.LimitReached);
    // The newcomer stands for himself and gets no outfit of his own choosing. If he is in the team
    // already, `checked` refuses the double.
    teamOf(player, teamId).members = checked(player, [...members, { uuid, pos, original: uuid }]);
    return { battleFormationInfo: told(player, teamId!) };
  },

  ChooseBattleFormationTeam(player, { moduleId = 0, teamId = 0 }) {
    demand(moduleId in MODULE_Common_Enum || UnlockLO.get(moduleId), ErrorCode.BadValue);
    // Team 0 skips this check and takes the choice back, so that the main formation goes into the
    // mode again. An empty team can't be chosen.
    if (teamId) demand(teamOf(player, teamId).members.length, ErrorCode.NotNow);
    teamsOf(player).chosen[moduleId] = teamId;
    return { modules: choices(player) };
  },
});

function teamOf(player: Player, teamId = 0): Team {
  // Ids count from 1. A missing id becomes 0, looks at index -1, finds nothing and is refused.
  const team = teamsOf(player).teams[teamId - 1];
  demand(team, ErrorCode.BadValue);
  // Each team has an unlock of its own, numbered from that of the module: team 2 asks for
  // `BattleFormation` + 2.
  demandUnlocked(player, MODULE_Common_Enum.BattleFormation + teamId);
  return team;
}

function memberOf(player: Player, entry: Partial<HeroEntry>, teamId: number, former: readonly Member[]): Member {
  const { heroUuid = '', pos = 0, originalHeroUuid } = entry;
  const before = former.find(({ uuid }) => uuid === heroUuid);
  // What the player was told is passed on only for a hero who was in the team before; a newcomer
  // has nothing to compare with.
  const outfit = outfitOf(player, entry, before && toldOutfits.get(player)?.get(teamId)?.get(heroUuid), before?.outfit);
  // An empty original counts like a missing one: the hero stands for himself.
  return { uuid: heroUuid, pos, original: originalHeroUuid || heroUuid, outfit };
}

/** What the heroes of each team wear, as far as their player knows. */
const toldOutfits = new WeakMap<Player, Map<number, ReadonlyMap<string, Outfit>>>();

/** The record of a team for its player himself. */
function told(player: Player, teamId: number): BattleFormationInfo_BattleFormation_S2C {
  // This lives in memory beside the player's saved teams and is written only here. `teamRecord`
  // goes round it, since showing a team to others tells its owner nothing.
  const known = toldOutfits.get(player) ?? new Map<number, ReadonlyMap<string, Outfit>>();
  toldOutfits.set(player, known.set(teamId, outfitsOf(player, teamsOf(player).teams[teamId - 1]!.members)));
  return record(player, teamId);
}

/** Nobody stands in a team twice, and no hero's growth counts twice. */
function checked(player: Player, members: Member[]): Member[] {
  // Comparing `original` as well keeps one strong hero from lending his level to two members, or
  // from lending it while he stands there himself.
  for (const field of ['uuid', 'pos', 'original'] as const) {
    demand(new Set(members.map((member) => member[field])).size === members.length, ErrorCode.BadValue);
  }
  for (const { uuid, pos, original } of members) {
    demand(pos >= 1 && pos <= FORMATION_PLACES, ErrorCode.BadValue);
    // The results are dropped; the calls are made for their check that the player has both heroes.
    ownedHero(player, uuid);
    ownedHero(player, original);
  }
  return members;
}

/** Whom the player sends into a game mode: the team that he has chosen for it; his main formation while nobody stands in that. */
export function teamFor(player: Player, moduleId: MODULE_Common_Enum): Readonly<Record<number, Contender>> {
  const { teams, chosen } = teamsOf(player);
  // No choice and team 0 both lead to index -1, hence to no members.
  const { members = [] } = teams[(chosen[moduleId] ?? 0) - 1] ?? {};
  if (!members.length) return campaignTeam(player);
  // Outfits are worked out for the team as a whole, since one member's choice can take a thing
  // from another.
  const outfits = outfitsOf(player, members);
  return Object.fromEntries(members.map((member) => [member.pos, heroInBattle(player, heroOf(player, member), outfits.get(member.uuid))]));
}

/** The same team as others see it, with all that it wears. */
export function teamRecord(player: Player, moduleId: number): BattleFormationInfo_BattleFormation_S2C | null {
  const { teams, chosen } = teamsOf(player);
  const teamId = chosen[moduleId] ?? 0;
  // Null stands for a mode that uses the main formation; `powerFor` then takes the player's
  // general fight power.
  return teams[teamId - 1]?.members.length ? record(player, teamId) : null;
}

/** The fight power of whom the player sends into a game mode. */
export const powerFor = (player: Player, moduleId: MODULE_Common_Enum): number => teamRecord(player, moduleId)?.fightCap ?? player.state.fightCap;

/** With the growth of the hero for whom he stands. */
function heroOf(player: Player, { uuid, original }: Member): HeroState {
  const { level, sectionLevel } = ownedHero(player, original);
  // Only the two levels are borrowed: a hero of level 1 who stands for one of level 80 fights at
  // 80, with everything else his own.
  return { ...ownedHero(player, uuid), level, sectionLevel };
}

function record(player: Player, teamId: number): BattleFormationInfo_BattleFormation_S2C {
  const { name, members } = teamsOf(player).teams[teamId - 1]!;
  const outfits = outfitsOf(player, members);
  const heroList = members.map((member) =>
    Object.assign(heroRecord(player, heroOf(player, member), outfits.get(member.uuid)), { pos: member.pos, originalUuid: member.original })
  );
  // The copies name the wearer in this team, who may differ from the everyday one.
  const copies = [...outfits].map(([uuid, outfit]) => copiesOf(player, uuid, outfit));
  return new BattleFormationInfo_BattleFormation_S2C({
    equipList: members.flatMap(({ uuid }) => piecesOf(player, uuid)),
    heroArtifactList: copies.flatMap(({ heroArtifactList }) => heroArtifactList),
    magicalList: copies.flatMap(({ magicalList }) => magicalList),
    runeList: copies.flatMap(({ runeList }) => runeList),
    teamId,
    teamName: name,
    heroList,
    fightCap: heroList.reduce((sum, { fightCap }) => sum + fightCap, 0),
  });
}

/**
 * Object keys are strings, so the module ids are turned back into numbers.
 */
const choices = (player: Player) => Object.entries(teamsOf(player).chosen).map(([moduleId, teamId]) => ({ moduleId: Number(moduleId), teamId }));
