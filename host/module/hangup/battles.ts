import { HangUpLO } from '#client/config/lo/HangUpLO';
import { decode, encode } from '#client/extension/stream/codec';
import { SBattle_BattleDef_S2C } from '#client/proxy/proto/BattleDefProto';
import { EBattleResult_Battle_Enum, EBattleSide_Battle_Enum, EBattleType_Battle_Enum, SBattleInfoP_Battle_S2C } from '#client/proxy/proto/BattleProto';
import type { DealBattleResult_HangUpSystem_C2S, FighterDeeds_HangUpSystem_C2S } from '#client/proxy/proto/HangUpSystemProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { BattleAIWorldData } from '#client/rules/battle/BattleAIWorldData';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import { BattleVo } from '#client/rules/battle/BattleVo';
import { readOrders } from '#client/rules/battle/deeds';
import { fight } from '#client/rules/battle/fight';
import { quickHand } from '#client/rules/battle/quickHand';
import { readBattle, writeBattle } from '#client/rules/battle/record';
import { tapAttacker } from '#client/rules/battle/tapAttacker';
import { battleTeam } from '#client/rules/battle/team';
import { setWaveRules, waveAt, waveTeam, type Progress } from '#client/rules/campaign';
import { EmojiBonus } from '#client/rules/EmojiBonus';
import { ErrorCode } from '#client/rules/ErrorCode';
import { summonerContender, tapDamage } from '#client/rules/summoner';
import type { Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import { newSeed } from '#host/game/luck';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { advance, campaignOf, progressOf, type IssuedBattle } from '#host/module/hangup/progress';
import { campaignTeam } from '#host/module/hero/heroes';
import { summonerOf } from '#host/module/summoner/Summoner';
import { randomUUID } from 'node:crypto';

const { EBattleSideAttack } = EBattleSide_Battle_Enum;
/** No finger taps faster, in taps a second. */
const QUICKEST = 20;
/** In seconds, when the player hurries his battles. */
const SHORTEST_ACTION = 0.1;

type Report = Partial<DealBattleResult_HangUpSystem_C2S>;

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

/** What a tap of the player takes from an enemy. */
const attackOf = (player: Player): number => tapDamage(summonerOf(player)) + new EmojiBonus(player.state.riskLayer, campaignOf(player).activatedEmoji).damage;

function runningTurret(player: Player): number {
  const { code, endDt } = campaignOf(player).turret;
  return endDt > player.game.clock.now ? code : 0;
}

/** A dish that he has put on after the battle had begun, and may have taken away again. */
function hasServedSince(player: Player, dish: number, since: number): boolean {
  const { code, endDt, left } = campaignOf(player).turret;
  return dish === code && (endDt > since || left > 0);
}

/** The player himself as he strikes in his battles just now. */
export const attackerOf = (player: Player): BattleEntityData => tapAttacker(attackOf(player), runningTurret(player));

/** Sends the player the battle for his wave. An earlier one that he hasn't finished no longer counts. */
export function issueBattle(player: Player): void {
  const battle = battleAt(player, progressOf(player));
  const message = writeBattle(battle);
  campaignOf(player).battle = {
    uuid: battle.uuid,
    record: Buffer.from(encode(SBattle_BattleDef_S2C, message)).toString('base64'),
    since: player.game.clock.now,
    turret: runningTurret(player),
  };
  did(player, Deed.HangUpChallengeTimes);
  player.push(SBattleInfoP_Battle_S2C, { battle: message });
}

/** What the player has tapped since the last time. */
export function countTaps(player: Player, taps = 0): void {
  const campaign = campaignOf(player);
  const { now } = player.game.clock;
  did(player, Deed.HangUpSystemClickTimes, Math.min(taps, Math.max(now - campaign.tapsCounted, 0) * QUICKEST));
  campaign.tapsCounted = now;
}

/** Books the result that the client reports. Returns what the win brings. */
export function settle(player: Player, { result, battleUuid, deeds, livesList }: Report): Entry[] {
  const campaign = campaignOf(player);
  if (result !== EBattleResult_Battle_Enum.EBattleResultWin) return [];
  const { battle } = campaign;
  demand(battle && battle.uuid === battleUuid, ErrorCode.AlreadyDone);
  const { entites } = repeatWin(player, battle, deeds);
  for (const { key = 0, value = -1 } of livesList ?? []) {
    const fighter = entites.getValue(key);
    demand(fighter?.camp === EBattleSideAttack && value >= 0 && value <= fighter.lifeMax, ErrorCode.BadValue);
  }
  campaign.battle = null;
  return advance(player);
}

/**
 * Fights the battle again with what the player did: whoever only says that he has won stays where he is, and more taps than
 * a hand can give don't count.
 */
function repeatWin(player: Player, { record, since, turret }: IssuedBattle, deeds?: FighterDeeds_HangUpSystem_C2S): BattleAIWorldData {
  const seconds = player.game.clock.now - since + 1;
  const orders = readOrders(deeds);
  const { attack = 0, turret: dish = 0 } = deeds ?? {};
  const strongest = attackOf(player);
  demand(attack <= strongest && orders.every(({ attribute }) => (attribute?.[2] ?? 0) <= strongest), ErrorCode.Changed);
  const dishes = [turret, campaignOf(player).turret.code].filter((code) => code === turret || hasServedSince(player, code, since));
  demand(!dish || dishes.includes(dish), ErrorCode.Changed);

  const battle = readBattle(decode(SBattle_BattleDef_S2C, Buffer.from(record, 'base64')));
  setWaveRules(battle, progressOf(player));
  battle.aiEntitys.add(tapAttacker(attack, dish));
  const world = fight(battle, orders, quickHand(dishes, seconds));
  demand(battle.result === EBattleResult_Battle_Enum.EBattleResultWin && world.step * SHORTEST_ACTION <= seconds, ErrorCode.Changed);
  return world;
}
