/*
 * Describes teams, applications to join them and the battles they fight. Requests end in `_C2S`
 * and their answers carry an `R` before the module's name; messages with a `P` there have no
 * request of their own. Team state travels as `TeamExpeditionInfo_TeamExpedition_S2C`, in answers
 * and pushes alike. Battles have separate shapes: the entities with their life, the hurt done by
 * heroes, and a log of rounds. Unlike the arena messages, `err` is signed here and player ids are
 * `int64`.
 */
import { int32, int64, list, Message, string, uint32 } from '#client/extension/stream/Message';
import { BaseInfo_GameDef_S2C, KeyValue_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Expeditions of several players together. No feature asks for them yet: here is only what they would say. */
export enum TeamExpeditionBattleStatus_TeamExpedition_Enum {
  Zero = 0,
  Battle = 1,
}
/**
 * Counts from 1, so 0 in an entity's `type` matches neither member.
 */
export enum TeamExpeditionBattleEntityType_TeamExpedition_Enum {
  Hero = 1,
  Creep = 2,
}
export enum TeamExpeditionSkillType_TeamExpedition_Enum {
  Normal = 1,
  Action = 2,
}
export enum TeamExpeditionQuaternaryLawType_TeamExpedition_Enum {
  Zero = 0,
}
/**
 * `Ready` is 0, so a bare truth test on such a value is true for `Cooling` and false for `Ready`.
 * Compare with the members instead.
 */
export enum TeamExpeditionSkillStatusType_TeamExpedition_Enum {
  Ready = 0,
  Cooling = 1,
}
/**
 * `type` in the team messages is a plain `uint32`, so nothing in their fields limits it to 1 and
 * 2.
 */
export enum TeamType_TeamExpedition_Enum {
  Open = 1,
  Invited = 2,
}

export class TeamInfo_TeamExpedition_S2C extends Message({
  teamId: uint32,
  type: uint32,
  leaderId: int64,
  members: list(() => BaseInfo_GameDef_S2C),
  needFightCap: int64,
}) {}
export class TeamExpeditionChallengeInfo_TeamExpedition_S2C extends Message({ sectionId: uint32, times: uint32 }) {}
/**
 * `status` belongs to the whole expedition and stands beside the team and the challenge; a
 * `TeamInfo_TeamExpedition_S2C` from a team list doesn't tell it.
 */
export class TeamExpeditionInfo_TeamExpedition_S2C
  extends Message({ team: () => TeamInfo_TeamExpedition_S2C, challenge: () => TeamExpeditionChallengeInfo_TeamExpedition_S2C, status: uint32 })
{}
/**
 * The same record serves the full list and the push of a single application, so both can be kept
 * in one collection.
 */
export class ApplyRecord_TeamExpedition_S2C extends Message({ player: () => BaseInfo_GameDef_S2C, applyDt: uint32 }) {}
export class TeamExpeditionBattleEntityInfo_TeamExpedition_S2C extends Message({ entityId: uint32, type: uint32, code: uint32, life: int64, maxLife: int64 }) {}
export class TeamExpeditionBattleInfo_TeamExpedition_S2C
  extends Message({ uuid: string, entities: list(() => TeamExpeditionBattleEntityInfo_TeamExpedition_S2C) })
{}
/**
 * The list of heroes is flat, and each entry names its player. If one player has two heroes with
 * 300 and 200 hurt, his share is the sum of both entries, 500.
 */
export class TeamExpeditionBattleRecordHeroInfo_TeamExpedition_S2C extends Message({ playerId: int64, code: uint32, hurt: int64 }) {}
export class TeamExpeditionBattleRecordInfo_TeamExpedition_S2C
  extends Message({ uuid: string, heroes: list(() => TeamExpeditionBattleRecordHeroInfo_TeamExpedition_S2C) })
{}
/**
 * What a step did to one entity, as pairs of key and value; a step that touches three entities can
 * carry three of these.
 */
export class ScopeInfo_TeamExpedition_S2C extends Message({ entityId: uint32, values: list(() => KeyValue_GameDef_S2C) }) {}
export class BattleRes_TeamExpedition_S2C extends Message({ attacker: uint32, skill: uint32, scopes: list(() => ScopeInfo_TeamExpedition_S2C) }) {}
export class BattleRound_TeamExpedition_S2C extends Message({ round: uint32, steps: list(() => BattleRes_TeamExpedition_S2C) }) {}
/**
 * Read it from the outside in: rounds hold steps, steps hold scopes, and scopes hold the values
 * for an entity. `result` stands once, for the battle as a whole, not for each round.
 */
export class BattleInfo_TeamExpedition_S2C extends Message({ uuid: string, rounds: list(() => BattleRound_TeamExpedition_S2C), result: uint32 }) {}

export class GetTeamExpeditionInfo_TeamExpedition_C2S extends Message({}) {}
export class GetTeamExpeditionInfoR_TeamExpedition_S2C extends Message({ err: int32, info: () => TeamExpeditionInfo_TeamExpedition_S2C }) {}
export class GetTeamList_TeamExpedition_C2S extends Message({ sectionId: uint32 }) {}
export class GetTeamListR_TeamExpedition_S2C extends Message({ err: int32, teams: list(() => TeamInfo_TeamExpedition_S2C) }) {}
export class CreateTeam_TeamExpedition_C2S extends Message({ type: uint32, needFightCap: int64 }) {}
export class CreateTeamR_TeamExpedition_S2C extends Message({ err: int32, team: () => TeamInfo_TeamExpedition_S2C }) {}
export class DissolveTeam_TeamExpedition_C2S extends Message({}) {}
/**
 * Only `err` comes back, without a new team state.
 */
export class DissolveTeamR_TeamExpedition_S2C extends Message({ err: int32 }) {}
export class ApplyTeam_TeamExpedition_C2S extends Message({ teamId: uint32 }) {}
export class ApplyTeamR_TeamExpedition_S2C extends Message({ err: int32, teamId: uint32 }) {}
export class GetApplyRecord_TeamExpedition_C2S extends Message({}) {}
export class GetApplyRecordR_TeamExpedition_S2C extends Message({ err: int32, records: list(() => ApplyRecord_TeamExpedition_S2C) }) {}
export class AgreeMember_TeamExpedition_C2S extends Message({ playerId: int64 }) {}
/**
 * The answer repeats the player's id, so with several applications open it's clear which one was
 * settled. Refusing, removing a member and handing over the lead do the same.
 */
export class AgreeMemberR_TeamExpedition_S2C extends Message({ err: int32, playerId: int64 }) {}
export class RefuseMember_TeamExpedition_C2S extends Message({ playerId: int64 }) {}
export class RefuseMemberR_TeamExpedition_S2C extends Message({ err: int32, playerId: int64 }) {}
export class QuitTeam_TeamExpedition_C2S extends Message({}) {}
export class QuitTeamR_TeamExpedition_S2C extends Message({ err: int32 }) {}
export class TickMember_TeamExpedition_C2S extends Message({ playerId: int64 }) {}
export class TickMemberR_TeamExpedition_S2C extends Message({ err: int32, playerId: int64 }) {}
/**
 * Heroes are named by strings here, not by the numeric `code` that battle entities carry. The
 * answer returns a list of the same form.
 */
export class ChangeFormation_TeamExpedition_C2S extends Message({ heroes: list(string) }) {}
export class ChangeFormationR_TeamExpedition_S2C extends Message({ err: int32, heroes: list(string) }) {}
export class TransferLeader_TeamExpedition_C2S extends Message({ playerId: int64 }) {}
export class TransferLeaderR_TeamExpedition_S2C extends Message({ err: int32, playerId: int64 }) {}
export class SearchTeam_TeamExpedition_C2S extends Message({ text: string }) {}
export class SearchTeamR_TeamExpedition_S2C extends Message({ err: int32, teams: list(() => TeamInfo_TeamExpedition_S2C) }) {}
export class Challenge_TeamExpedition_C2S extends Message({ sectionId: uint32 }) {}
export class ChallengeR_TeamExpedition_S2C extends Message({ err: int32, battle: () => TeamExpeditionBattleInfo_TeamExpedition_S2C }) {}
export class GetTeamExpeditionRewards_TeamExpedition_C2S extends Message({ sectionId: uint32 }) {}
export class GetTeamExpeditionRewardsR_TeamExpedition_S2C extends Message({ err: int32, clientReward: () => SClientReward_GameDef_S2C }) {}
export class GetPlayerTeamExpeditionInfo_TeamExpedition_C2S extends Message({ playerId: int64 }) {}
export class GetPlayerTeamExpeditionInfoR_TeamExpedition_S2C extends Message({ err: int32, info: () => TeamExpeditionInfo_TeamExpedition_S2C }) {}
export class GetInviteFriendIds_TeamExpedition_C2S extends Message({}) {}
export class GetInviteFriendIdsR_TeamExpedition_S2C extends Message({ err: int32, playerIds: list(int64) }) {}
/**
 * Takes the same two fields as creating a team, and no team id. Both values are part of the
 * request, so send the one that stays along with the one that changes.
 */
export class ModifyTeam_TeamExpedition_C2S extends Message({ type: uint32, needFightCap: int64 }) {}
export class ModifyTeamR_TeamExpedition_S2C extends Message({ err: int32, team: () => TeamInfo_TeamExpedition_S2C }) {}
export class ApplyLeader_TeamExpedition_C2S extends Message({}) {}
export class ApplyLeaderR_TeamExpedition_S2C extends Message({ err: int32 }) {}
export class AttackCreep_TeamExpedition_C2S extends Message({ entityId: uint32, skill: uint32 }) {}
/**
 * Tells only whether the attack was accepted. Life and hurt aren't in it; they travel in the
 * battle pushes further down.
 */
export class AttackCreepR_TeamExpedition_S2C extends Message({ err: int32 }) {}
export class DispatchCmd_TeamExpedition_C2S extends Message({ cmd: uint32 }) {}
export class DispatchCmdR_TeamExpedition_S2C extends Message({ err: int32 }) {}
export class Recruit_TeamExpedition_C2S extends Message({ text: string }) {}
export class RecruitR_TeamExpedition_S2C extends Message({ err: int32 }) {}

/**
 * Brings one application, while `GetApplyRecordR_TeamExpedition_S2C` brings a list, so it adds to
 * what is known rather than replacing it.
 */
export class ApplyRecordP_TeamExpedition_S2C extends Message({ record: () => ApplyRecord_TeamExpedition_S2C }) {}
export class TeamExpeditionInfoP_TeamExpedition_S2C extends Message({ info: () => TeamExpeditionInfo_TeamExpedition_S2C }) {}
export class TeamExpeditionAssistInfoP_TeamExpedition_S2C extends Message({ player: () => BaseInfo_GameDef_S2C }) {}
/**
 * Applications have no id of their own; this names the player instead.
 */
export class ClearApplyRecordP_TeamExpedition_S2C extends Message({ playerId: int64 }) {}
export class TeamExpeditionTeamListP_TeamExpedition_S2C extends Message({ teams: list(() => TeamInfo_TeamExpedition_S2C) }) {}
/**
 * Has the same field as the push before it. Only the class tells the two apart, so handle them by
 * type, not by shape.
 */
export class TeamExpeditionPartTeamListP_TeamExpedition_S2C extends Message({ teams: list(() => TeamInfo_TeamExpedition_S2C) }) {}
export class BattleInfoP_TeamExpedition_S2C extends Message({ battle: () => BattleInfo_TeamExpedition_S2C }) {}
export class TeamExpeditionBattleInfoP_TeamExpedition_S2C extends Message({ battle: () => TeamExpeditionBattleInfo_TeamExpedition_S2C }) {}
export class TeamExpeditionBattleRecordInfoP_TeamExpedition_S2C extends Message({ record: () => TeamExpeditionBattleRecordInfo_TeamExpedition_S2C }) {}
/**
 * Adds `playerId` to the `cmd` of the request, so that those who receive it can tell whose command
 * it is.
 */
export class DispatchCmdP_TeamExpedition_S2C extends Message({ playerId: int64, cmd: uint32 }) {}
