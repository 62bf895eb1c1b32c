import { randomUUID } from 'node:crypto';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import {
  EBattleResult_Battle_Enum, EBattleSide_Battle_Enum, EBattleType_Battle_Enum, SBattleInfoP_Battle_S2C,
} from '#client/proxy/proto/BattleProto';
import type { DealBattleResult_HangUpSystem_C2S } from '#client/proxy/proto/HangUpSystemProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { AI_TORCH_ENTITY_ID } from '#client/rules/battle/BattleClientDef';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { writeBattle } from '#client/rules/battle/record';
import { tapAttacker } from '#client/rules/battle/tapAttacker';
import { battleTeam } from '#client/rules/battle/team';
import { waveAt, waveTeam, type Progress } from '#client/rules/campaign';
import { EmojiBonus } from '#client/rules/EmojiBonus';
import { ErrorCode } from '#client/rules/ErrorCode';
import { summonerContender, tapDamage } from '#client/rules/summoner';
import type { Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import { newSeed } from '#host/game/luck';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { advance, campaignOf, progressOf } from '#host/module/hangup/progress';
import { campaignTeam } from '#host/module/hero/heroes';
import { summonerOf } from '#host/module/summoner/Summoner';

const { EBattleSideAttack } = EBattleSide_Battle_Enum;
/** The tap attacker, whom the client adds. */
const TORCH_LIFE = 1000;
/** No finger taps faster, in taps a second. */
const QUICKEST = 20;

/** The battle for a wave, ready to be fought. In a section of the first kind the player's taps fight alone. */
export function battleAt(player: Player, progress: Progress): BattleVo {
  const wave = waveAt(progress)!;
  const battle = Object.assign(new BattleVo(), {
    uuid: randomUUID(),
    battleType: EBattleType_Battle_Enum.EBattleTypeHangUpSystem,
    seed: newSeed(player.game),
    maxRound: wave.battleRound,
  });
  const isAlone = HangUpLO.get(progress.sectionId)!.sectionType === 0;
  const own = isAlone ? battleTeam(EBattleSideAttack, {}) : battleTeam(EBattleSideAttack, campaignTeam(player), summonerContender(summonerOf(player)));
  battle.teams.add(own).add(waveTeam(wave));
  return battle;
}

/** The player himself as he strikes in his battles just now. */
export function attackerOf(player: Player): BattleEntityData {
  const { activatedEmoji, turret: { code, endDt } } = campaignOf(player);
  const { damage } = new EmojiBonus(player.state.riskLayer, activatedEmoji);
  return tapAttacker(tapDamage(summonerOf(player)) + damage, endDt > player.game.clock.now ? code : 0);
}

/** Sends the player the battle for his wave. An earlier one that he hasn't finished no longer counts. */
export function issueBattle(player: Player): void {
  const battle = battleAt(player, progressOf(player));
  const { entities, destiny } = battle.teams[0]!;
  campaignOf(player).battle = {
    uuid: battle.uuid,
    lives: Object.fromEntries([...entities, ...(destiny ? [destiny] : [])].map(({ entityId, lifeMax }) => [entityId, lifeMax])),
  };
  did(player, Deed.HangUpChallengeTimes);
  player.push(new SBattleInfoP_Battle_S2C({ battle: writeBattle(battle) }));
}

/** What the player has tapped since the last time. */
export function countTaps(player: Player, taps = 0): void {
  const campaign = campaignOf(player);
  const { now } = player.game.clock;
  did(player, Deed.HangUpSystemClickTimes, Math.min(taps, Math.max(now - campaign.tapsCounted, 0) * QUICKEST));
  campaign.tapsCounted = now;
}

/** Books the result that the client reports. Returns what the win brings. */
export function settle(player: Player, result: Partial<DealBattleResult_HangUpSystem_C2S>): Entry[] {
  const campaign = campaignOf(player);
  if (result.result !== EBattleResult_Battle_Enum.EBattleResultWin) return [];
  demand(campaign.battle?.uuid === result.battleUuid, ErrorCode.AlreadyDone);
  const { lives } = campaign.battle!;
  for (const { key = 0, value = -1 } of result.livesList ?? []) {
    const lifeMax = key === AI_TORCH_ENTITY_ID ? TORCH_LIFE : lives[key];
    demand(lifeMax !== undefined && value >= 0 && value <= lifeMax, ErrorCode.BadValue);
  }
  campaign.battle = null;
  return advance(player);
}
