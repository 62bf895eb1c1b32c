import { HangUpLO } from '#client/config/lo/HangUpLO';
import { EBattleResult_Battle_Enum as Result, EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleOrder } from '#client/rules/battle/BattleAIWorldData';
import { BattleEntityType } from '#client/rules/battle/BattleClientDef';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { fight } from '#client/rules/battle/fight';
import { setWaveRules } from '#client/rules/campaign';
import { CAMPAIGN } from '#content/tables/curves';
import type { Player } from '#host/game/Player';
import { attackerOf, battleAt } from '#host/module/hangup/battles';
import { progressOf } from '#host/module/hangup/progress';
import { ACTION, strikes } from '#tools/week/campaign';

const FIGHTS = 20;
/** What somebody gives who wants to win. */
const TAPS = 4;

/** How much a player's strikes bring against the boss of a chapter, with the team with which he first meets him. */
export type Duel = {
  section: number;
  /** Hundredths of all that his side takes from the enemies. */
  share: number;
  seconds: number;
  /** Likewise the fights that he wins with taps, and those that his team wins alone. */
  won: number;
  wonAlone: number;
};

/** The section of the last boss whom he has met or left behind: his team goes on while he is away. */
export function lastBoss(player: Player): number {
  const { sectionId, round } = progressOf(player);
  const { sectionsOfChapter } = CAMPAIGN;
  return round === wavesOf(sectionId) && sectionId % sectionsOfChapter === 0 ? sectionId : Math.floor((sectionId - 1) / sectionsOfChapter) * sectionsOfChapter;
}

/** Nobody hears of these fights. */
export function duel(player: Player, section: number): Duel {
  const progress = { sectionId: section, round: wavesOf(section) };
  const battle = battleAt(player, progress);
  setWaveRules(battle, progress);
  battle.aiEntitys.add(attackerOf(player));
  const [struck, watched] = [strikes(TAPS, 0), []].map((orders) =>
    Array.from({ length: FIGHTS }, (_, index) => outcome(Object.assign(battle, { seed: index + 1 }), orders))
  );
  return {
    section,
    share: 100 * average(struck!.map(({ share }) => share)),
    seconds: average(struck!.map(({ seconds }) => seconds)),
    won: shareWon(struck!),
    wonAlone: shareWon(watched!),
  };
}

function outcome(battle: BattleVo, orders: BattleOrder[]) {
  const { step, entites } = fight(battle, orders);
  const own = entites.getValues().filter(({ camp }) => camp === EBattleSide_Battle_Enum.EBattleSideAttack);
  const hurt = (fighters: typeof own): number => fighters.reduce((sum, { totalHurt }) => sum + totalHurt, 0);
  const share = hurt(own.filter(({ entityType }) => entityType === BattleEntityType.TORCH)) / hurt(own);
  return { share, seconds: step * ACTION, isWon: battle.result === Result.EBattleResultWin };
}

const shareWon = (fights: { isWon: boolean }[]): number => 100 * average(fights.map(({ isWon }) => Number(isWon)));

const average = (nums: number[]): number => nums.reduce((sum, num) => sum + num, 0) / nums.length;

const wavesOf = (section: number): number => HangUpLO.get(section)!.round!.length;
