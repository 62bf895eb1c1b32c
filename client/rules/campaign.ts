import { CreepLO } from '#client/config/lo/CreepLO';
import { HangUpCreepLO } from '#client/config/lo/HangUpCreepLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import type { RewardTriple } from '#client/config/RewardList';
import { BattleEntityType_Battle_Enum, EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { BattleAIMode } from '#client/rules/battle/BattleClientDef';
import type { BattleTeamVo, BattleVo } from '#client/rules/battle/BattleVo';
import { lookOf } from '#client/rules/battle/look';
import { battleTeam, creepContender } from '#client/rules/battle/team';
import { idleIncome } from '#client/rules/idleIncome';

/** The coins of a wave are what so many seconds of idling bring. */
const SECONDS_OF_A_WAVE = 20;

/** Where a player stands in the campaign; waves count from 1. */
export type Progress = { readonly sectionId: number; readonly round: number };

export function waveAt({ sectionId, round }: Progress): HangUpCreepLO | null {
  return HangUpCreepLO.get(HangUpLO.get(sectionId)?.round?.[round - 1] ?? 0);
}

/** What comes after a won wave. The last section begins anew for ever. */
export function afterWin({ sectionId, round }: Progress): Progress {
  if (round < HangUpLO.get(sectionId)!.round!.length) return { sectionId, round: round + 1 };
  return { sectionId: HangUpLO.get(sectionId + 1) ? sectionId + 1 : sectionId, round: 1 };
}

/** Who leads a wave: its boss, else whoever stands in front. */
export function leaderOf(progress: Progress): number {
  const creeps = (waveAt(progress)?.creeps ?? []).map(([, creep]) => creep);
  return creeps.find((creep) => CreepLO.get(creep)?.type === BattleEntityType_Battle_Enum.Boss) ?? creeps[0] ?? 0;
}

export function waveTeam({ creeps }: HangUpCreepLO): BattleTeamVo {
  const places = creeps.map(([place, creep, level]) => [place, creepContender(creep, level)] as const);
  return battleTeam(EBattleSide_Battle_Enum.EBattleSideDefence, Object.fromEntries(places));
}

/**
 * The rules by which a wave is fought. The host's record doesn't carry them: who shows a battle sets them, and who repeats
 * it, too.
 */
export function setWaveRules(battle: BattleVo, progress: Progress): void {
  const isAlone = HangUpLO.get(progress.sectionId)!.sectionType === 0;
  const hasTeam = battle.teams[0]!.entities.length > 0;
  battle.aiMode = isAlone ? BattleAIMode.ONLY_TORCH : hasTeam ? BattleAIMode.NORMAL : BattleAIMode.GUIDE;
  battle.maxRound = waveAt(progress)!.battleRound;
}

/** What the beaten enemies of a wave leave behind: coins, and what some of them are made of. */
export function lootOf(progress: Progress): RewardTriple[] {
  const pieces = waveAt(progress)!.creeps.flatMap(([, creep]): RewardTriple[] => {
    const item = lookOf(creep)?.subtype ?? 0;
    return item > 0 ? [[EEntityType_Common_Enum.EEntityTypeItem, item, 1]] : [];
  });
  return [...idleIncome(progress.sectionId, SECONDS_OF_A_WAVE), ...pieces];
}
