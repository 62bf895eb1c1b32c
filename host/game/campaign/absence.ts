import { ConstLO } from '#client/config/ConstLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { EBattleResult_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { fight } from '#client/rules/battle/fight';
import { idleIncome } from '#client/rules/campaign';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { drawn } from '#client/rules/random';
import type { Entry } from '#host/game/booking';
import { battleAt } from '#host/game/campaign/battles';
import { advance, campaignOf, progressOf } from '#host/game/campaign/progress';
import { campaignTeam } from '#host/game/heroes';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { isUnlocked } from '#host/game/unlocks';

const HOUR = 3600;
/** One thing is found in every span of so many seconds. */
const SPAN_OF_DROP = HOUR / 2;

/** Takes what has gathered since the last time. */
export function takeIncome(player: Player): Entry[] {
  const campaign = campaignOf(player);
  const { now } = player.game.clock;
  const seconds = Math.min(now - campaign.hangUpLGDt, campaign.hangUpLimit);
  demand(seconds >= Number(ConstLO.get('HangUpSystemCD')!.constValue), ErrorCode.NotNow);
  campaign.hangUpLGDt = now;
  return income(player, seconds);
}

function income(player: Player, seconds: number): Entry[] {
  const { sectionId } = progressOf(player);
  const drops = Array.from({ length: Math.floor(seconds / SPAN_OF_DROP) }, () => found(player, HangUpLO.get(sectionId)!.drops ?? []));
  return addedUp([...idleIncome(sectionId, seconds), ...drops.flat()]);
}

function found(player: Player, drops: readonly (readonly [type: number, code: number, num: number, weight: number])[]): Entry[] {
  const drop = drawn(drops, ([, , , weight]) => weight, player.game.random);
  return drop ? [[drop[0], drop[1], drop[2]]] : [];
}

/** The team fights on by itself, an hour for each section, until it loses. Returns what the passed sections pay. */
export function march(player: Player): Entry[] {
  const campaign = campaignOf(player);
  const hours = Math.floor(Math.min(campaign.away, campaign.hangUpLimit) / HOUR);
  campaign.away = 0;
  const rewards: Entry[] = [];
  if (!isUnlocked(player, MODULE_Common_Enum.HangUpOffline) || !Object.keys(campaignTeam(player)).length) return rewards;
  const { sectionId: start } = progressOf(player);
  while (progressOf(player).sectionId < start + hours) {
    const progress = progressOf(player);
    const battle = battleAt(player, progress);
    fight(battle);
    if (battle.result !== EBattleResult_Battle_Enum.EBattleResultWin) break;
    rewards.push(...advance(player));
    if (progressOf(player).sectionId === progress.sectionId && progressOf(player).round === 1) break;
  }
  return addedUp(rewards);
}
