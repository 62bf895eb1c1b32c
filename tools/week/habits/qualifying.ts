/*
 * Does one thing per call: claims a reward for matches fought, else one for the level, else what
 * has gathered while hanging up, and fights only when none of these is due. The answer of the
 * request or fight is handed back, and the loop in live.ts calls again as long as it is true, so
 * every step starts from a new look at the state.
 */
import { QualifyingBattleTimesLO } from '#client/config/lo/QualifyingBattleTimesLO';
import { QualifyingHLevelLO } from '#client/config/lo/QualifyingHLevelLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import {
  Fight_Qualifying_C2S,
  GetClientInfo_Qualifying_C2S,
  type GetClientInfoR_Qualifying_S2C,
  ReceiveBattleTimesReward_Qualifying_C2S,
  ReceiveHangUpRewards_Qualifying_C2S,
  ReceiveHLevelReward_Qualifying_C2S,
  StartMatch_Qualifying_C2S,
  type StartMatchR_Qualifying_S2C,
} from '#client/proxy/proto/QualifyingProto';
import { isUnlocked } from '#host/game/unlocks';
import type { Habit } from '#tools/week/Habit';

/** In seconds: nobody empties the basket for a few coins. */
const WORTH_A_TAP = 3600;

/** Fights the day's ranked matches as he stands, and takes what they pay. */
export const playRanked: Habit = {
  name: 'ranked',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.Qualifying)) return false;
    const { player: own } = guest.look<GetClientInfoR_Qualifying_S2C>(new GetClientInfo_Qualifying_C2S());
    // With battleTimes 7 and battleTimesGot [5], a row for 5 is already paid and a row for 10 not
    // yet reached, so neither is found.
    const matches = QualifyingBattleTimesLO.store.find(({ times }) => times <= own.battleTimes && !own.battleTimesGot.includes(times));
    const stage = QualifyingHLevelLO.store.find(({ level }) => level <= own.hLevel && !own.hLevelGot.includes(level));
    if (matches) return guest.ask(new ReceiveBattleTimesReward_Qualifying_C2S({ times: matches.times }));
    if (stage) return guest.ask(new ReceiveHLevelReward_Qualifying_C2S({ level: stage.level }));
    if (player.game.clock.now - own.hangUpDt >= WORTH_A_TAP) return guest.ask(new ReceiveHangUpRewards_Qualifying_C2S());
    if (own.rests || own.cBattleTimes <= 0) return false;
    // The answer may come without a match, hence the Partial; then the habit is over for this
    // look.
    const { match } = guest.look<Partial<StartMatchR_Qualifying_S2C>>(new StartMatch_Qualifying_C2S());
    if (!match) return false;
    const isFought = guest.fight('ranked', new Fight_Qualifying_C2S({ places: [] }));
    // Written after the fight, because hasWon tells of the fight just fought; lost matches are
    // noted too.
    guest.diary.ranked.push({ rival: match.baseInfo.playerId, hasWon: guest.hasWon });
    return isFought;
  },
};
