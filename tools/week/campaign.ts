import { HangUpLO } from '#client/config/lo/HangUpLO';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { Challenge_HangUpSystem_C2S, DealBattleResult_HangUpSystem_C2S } from '#client/proxy/proto/HangUpSystemProto';
import { fight } from '#client/rules/battle/fight';
import type { Guest } from '#tools/week/Guest';

/** In seconds, as films of battles show it at the usual pace. */
const BEGINNING = 1;
const ROUND = 5;
/** A wave that the player's taps win alone. */
const TAPPING = 8;

/** Fights the wave that is due. Answers who won, and how long it took in seconds. */
export function fightWave(guest: Guest): { won: boolean; seconds: number } {
  guest.ask(new Challenge_HangUpSystem_C2S());
  const battle = guest.battle!;
  const isAlone = HangUpLO.get(guest.section)!.sectionType === 0;
  if (isAlone) battle.result = Result.EBattleResultWin;
  else fight(battle);
  const { result, uuid: battleUuid } = battle;
  const livesList = isAlone ? [] : battle.teams[0]!.entities.map(({ entityId }) => ({ key: entityId, value: battle.entityLifeResult.getValue(entityId) ?? 0 }));
  guest.ask(new DealBattleResult_HangUpSystem_C2S({ result, clickNum: 0, battleUuid, livesList }));
  return { won: result === Result.EBattleResultWin, seconds: isAlone ? TAPPING : BEGINNING + ROUND * battle.rounds.length };
}
