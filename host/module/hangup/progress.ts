import { HangUpLO } from '#client/config/lo/HangUpLO';
import type { ChallengeInfo_HangUpSystem_S2C, HangUpInfo_HangUpSystem_S2C } from '#client/proxy/proto/HangUpSystemProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { afterWin, lootOf, type Progress } from '#client/rules/campaign';
import { addedUp } from '#client/rules/entries';
import { idleLimit } from '#client/rules/idleIncome';
import type { Watched } from '#host/game/advertisements';
import { entriesOf, type Entry } from '#host/game/booking';
import { achieved, did } from '#host/game/deeds';
import { newSeed } from '#host/game/luck';
import type { Player } from '#host/game/Player';
import { ranked } from '#host/game/rankings';
import type { Sent } from '#host/game/serverModule';
import { boostOf } from '#host/module/activity/boost';
import { helpSince } from '#host/module/friend/helpers';

/** `record`: its message, in base 64; `since`: when the player got it; `turret`: the one that ran then. */
export type IssuedBattle = { uuid: string; record: string; since: number; turret: number };

/** What the campaign keeps of a player beside the section that he fights, which everybody may know. */
type Campaign = Watched & {
  round: number;
  /** The last section that has paid: the very last one is fought again and again. */
  passed: number;
  /** How many section goals have paid. */
  goals: number;
  /** The battle whose result has yet to come. */
  battle: IssuedBattle | null;
  /** A stopped turret keeps the seconds that it has left. */
  turret: { code: number; endDt: number; left: number };
  emoji: number;
  activatedEmoji: number[];
  /** Since when idle income gathers, and what decides about the finds in it. */
  hangUpLGDt: number;
  seed: number;
  /** Seconds of the last absence, as long as nobody has asked what happened meanwhile. */
  away: number;
  /** When his taps were last counted. */
  tapsCounted: number;
};

export function campaignOf(player: Player): Campaign {
  return player.part<Campaign>('HangUpSystem', () => ({
    round: 1,
    passed: 0,
    goals: 0,
    battle: null,
    turret: { code: 0, endDt: 0, left: 0 },
    emoji: 0,
    activatedEmoji: [],
    hangUpLGDt: player.game.clock.now,
    seed: newSeed(player.game),
    watchedAdNum: 0,
    watchAdTime: 0,
    away: 0,
    tapsCounted: player.game.clock.now,
  }));
}

/** A section may have fewer waves than it had when the player was last there. */
export function progressOf(player: Player): Progress {
  const { riskLayer: sectionId } = player.state;
  return { sectionId, round: Math.min(campaignOf(player).round, wavesOf(sectionId)) };
}

export function challengeInfo(player: Player): Sent<ChallengeInfo_HangUpSystem_S2C> {
  const { goals, turret: { code, endDt } } = campaignOf(player);
  return { ...progressOf(player), goals, turretList: { code, endDt } };
}

export function hangUpInfo(player: Player): Sent<HangUpInfo_HangUpSystem_S2C> {
  const { hangUpLGDt, seed, emoji, activatedEmoji, watchedAdNum, watchAdTime } = campaignOf(player);
  return { hangUpLGDt, hangUpLimit: limitOf(player), seed, emoji, activatedEmoji, watchedAdNum, watchAdTime };
}

/** For how many seconds idle income gathers, and the team fights on, without the player. */
export const limitOf = (player: Player): number => idleLimit(boostOf(player)) + helpSince(player, campaignOf(player).hangUpLGDt);

/** Leads the player on after a won wave. Returns what the enemies have left, and what a passed section pays. */
export function advance(player: Player): Entry[] {
  const { sectionId, round } = progressOf(player);
  const next = afterWin({ sectionId, round });
  const campaign = campaignOf(player);
  player.state.riskLayer = next.sectionId;
  ranked(player);
  campaign.round = next.round;
  const isPassed = round === wavesOf(sectionId) && sectionId !== campaign.passed;
  if (isPassed) {
    campaign.passed = sectionId;
    did(player, Deed.HangUpSystemPassSection);
    achieved(player, Deed.HangUpSystemSection, sectionId);
  }
  const rewards = isPassed ? entriesOf(HangUpLO.get(sectionId)!.passRewards) : [];
  return addedUp([...rewards, ...lootOf({ sectionId, round })]);
}

function wavesOf(sectionId: number): number {
  return HangUpLO.get(sectionId)!.round!.length;
}
