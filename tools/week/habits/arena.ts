/*
 * Fights at most one successful duel per call, in the first arena that is unlocked, open and has a
 * ticket left. Both arenas run through the same steps with their own messages from ARENAS. The
 * rival's place in the refreshed list comes from `luckOf`, which reads the player's latest attacks
 * anew each time, so nothing is remembered here between calls.
 */
import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EBattleResult_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Challenge_SeasonArena_C2S, GetSeasonArenaInfo_SeasonArena_C2S, Refresh_SeasonArena_C2S } from '#client/proxy/proto/SeasonArenaProto';
import {
  Challenge_ServerArena_C2S,
  GetServerArenaInfo_ServerArena_C2S,
  Refresh_ServerArena_C2S,
  type RefreshR_ServerArena_S2C,
} from '#client/proxy/proto/ServerArenaProto';
import { itemsOf } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { isUnlocked } from '#host/game/unlocks';
import { duelsOf } from '#host/module/arena/records';
import { seasonAt } from '#host/module/arena/seasons';
import type { Habit } from '#tools/week/Habit';

/** In the middle of the five: neither safe nor daring. */
const EQUAL = 2;
/** So many fights he has in mind when he picks. */
const MEMORY = 4;

/**
 * The order counts: the second arena gets its turn only when the first returns false.
 */
const ARENAS = [
  {
    module: Module.SeasonArena,
    costs: 'SeasonArenaChallengeCosts',
    isOpen: (now: number) => seasonAt(now).isOpen,
    Info: GetSeasonArenaInfo_SeasonArena_C2S,
    Refresh: Refresh_SeasonArena_C2S,
    Challenge: Challenge_SeasonArena_C2S,
  },
  {
    module: Module.ServerArena,
    costs: 'ServerArenaChallengeCosts',
    isOpen: () => true,
    Info: GetServerArenaInfo_ServerArena_C2S,
    Refresh: Refresh_ServerArena_C2S,
    Challenge: Challenge_ServerArena_C2S,
  },
];

/** Spends the day's tickets: on somebody stronger as long as he wins, on somebody weaker after he has lost. */
export const fightInArenas: Habit = {
  name: 'arenas',
  act(guest) {
    const { player } = guest;
    return ARENAS.some(({ module, costs, isOpen, Info, Refresh, Challenge }) => {
      if (!isUnlocked(player, module) || !isOpen(player.game.clock.now)) return false;
      guest.ask(new Info());
      // The ticket's item code is the middle element of the first cost triple.
      const [[, ticket]] = ConstLO.json<[RewardTriple]>(costs)!;
      if (!itemsOf(player)[ticket]) return false;
      const { rivals } = guest.look<RefreshR_ServerArena_S2C>(new Refresh());
      // Four fights at half a step each keep the luck between 0 and 4, which fits a list of five.
      // Halves round up: 2.5 picks place 3, while 1.5 still picks 2. A shorter list may have no
      // such place, and then there is no fight.
      const rival = rivals[Math.round(luckOf(player, module))];
      return rival !== undefined && guest.fight('arenas', new Challenge({ playerId: rival.baseInfo.playerId }));
    });
  },
};

/**
 * Only fights he started himself count, and they are filtered before the slice so that defences
 * don't use up the memory. Three wins and a loss give 2 + 1.5 - 0.5 = 3; no fights give 2. Any
 * result other than a win lowers the sum. The slice takes the end of the list, so the latest duels
 * must stand last.
 */
function luckOf(player: Player, module: Module): number {
  const fights = player.game.change(() => duelsOf(player, module).filter(({ attackBaseInfo }) => attackBaseInfo!.playerId === player.id).slice(-MEMORY));
  return fights.reduce((sum, { result }) => sum + (result === EBattleResult_Battle_Enum.EBattleResultWin ? 0.5 : -0.5), EQUAL);
}
