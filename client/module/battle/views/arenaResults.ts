import { findClass, named } from '#client/extension/basecore/RefDecorator';
import { Json } from '#client/extension/stream/Json';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';

/** What a battle has brought and cost the two players. */
type Score = { grade: number; tGrade: number };

/** Null where the battle was about something else. */
export function arenaScore(battleType: EBattleType_Battle_Enum): Score | null {
  const { EBattleTypeSeasonArena, EBattleTypeServerArena } = EBattleType_Battle_Enum;
  if (battleType === EBattleTypeSeasonArena) return named('SeasonArenaModule')?.extInfo ?? null;
  return battleType === EBattleTypeServerArena ? (named('ServerArenaModule')?.extInfo ?? null) : null;
}

/** The levels that the two players had before their last ranked battle. */
export function rankedLevels(): [left: string, right: string] | null {
  const last = named('QualifyingModule')?.info?.battleRecordL.at(-1);
  const utils = findClass('QualifyingUtils') as { getLevelName(level: number): string } | null;
  if (!last || !utils) return null;
  const nameOf = (text: string): string => utils.getLevelName(Json.parse<{ oldLevel: number }>(text)?.oldLevel ?? 0);
  return [nameOf(last.attackKeyStr), nameOf(last.defenceKeyStr)];
}
