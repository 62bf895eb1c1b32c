/*
 * Works out what the campaign yields without the player's taps: income that gathers by the second,
 * an extra portion for an advertisement, and the battles his team fights while he is away. The
 * functions change the campaign state and return entries; granting them is left to the caller.
 * Idle income and the march share the same upper limit of time.
 */
import { ConstLO } from '#client/config/ConstLO';
import { EBattleResult_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { fight } from '#client/rules/battle/fight';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { AD_SECONDS, gathered } from '#client/rules/idleIncome';
import { watchAd } from '#host/game/advertisements';
import type { Entry } from '#host/game/booking';
import { newSeed } from '#host/game/luck';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { isUnlocked } from '#host/game/unlocks';
import { boostOf } from '#host/module/activity/boost';
import { battleAt } from '#host/module/hangup/battles';
import { advance, campaignOf, limitOf, progressOf } from '#host/module/hangup/progress';
import { campaignTeam } from '#host/module/hero/heroes';

const HOUR = 3600;

/** Takes what has gathered since the last time. */
export function takeIncome(player: Player): Entry[] {
  const campaign = campaignOf(player);
  const { now } = player.game.clock;
  const seconds = Math.min(now - campaign.hangUpLGDt, limitOf(player));
  demand(seconds >= ConstLO.number('HangUpSystemCD'), ErrorCode.NotNow);
  const { seed } = campaign;
  // Gathering starts over from now, so time beyond the limit is lost. The seed kept since the last
  // taking decides this income and had to be read before a new one replaces it.
  Object.assign(campaign, { hangUpLGDt: now, seed: newSeed(player.game) });
  return incomeOf(player, seconds, seed);
}

/** What comes at once for an advertisement; the bowl goes on filling. */
export function takeAdIncome(player: Player): Entry[] {
  watchAd(player, 'HangupReward', campaignOf(player), 'HangUpAdTimes');
  return incomeOf(player, AD_SECONDS, newSeed(player.game));
}

/**
 * The section and boost of this moment count for the whole time, even if he reached the section a
 * minute ago.
 */
const incomeOf = (player: Player, seconds: number, seed: number): Entry[] => gathered(progressOf(player).sectionId, seconds, seed, boostOf(player));

/** The team fights on by itself, an hour for each section, until it loses. Returns what the passed sections pay. */
export function march(player: Player): Entry[] {
  const campaign = campaignOf(player);
  const hours = Math.floor(Math.min(campaign.away, limitOf(player)) / HOUR);
  // Cleared before any check, so the time is used up even if the march is locked or has no team.
  // Of two and a half hours two count, and the half is dropped.
  campaign.away = 0;
  const rewards: Entry[] = [];
  if (!isUnlocked(player, MODULE_Common_Enum.HangUpOffline) || !Object.keys(campaignTeam(player)).length) return rewards;
  const { sectionId: start } = progressOf(player);
  // An hour buys a section, however many waves it has: from section 5, two hours end the march on
  // reaching 7.
  while (progressOf(player).sectionId < start + hours) {
    const progress = progressOf(player);
    const battle = battleAt(player, progress);
    fight(battle);
    // Waves won before the loss stay won, since each was booked as it ended.
    if (battle.result !== EBattleResult_Battle_Enum.EBattleResultWin) break;
    rewards.push(...advance(player));
    // A win that leads back to round 1 of the same section means that there is no further section.
    // Without this stop a strong team would fight there forever, as the section number no longer
    // grows.
    if (progressOf(player).sectionId === progress.sectionId && progressOf(player).round === 1) break;
  }
  return addedUp(rewards);
}
