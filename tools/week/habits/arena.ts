import { EBattleResult_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Challenge_SeasonArena_C2S, GetSeasonArenaInfo_SeasonArena_C2S, Refresh_SeasonArena_C2S } from '#client/proxy/proto/SeasonArenaProto';
import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import { itemsOf } from '#host/game/booking';
import { isUnlocked } from '#host/game/unlocks';
import { duelsOf } from '#host/module/arena/records';
import { seasonAt } from '#host/module/arena/seasons';
import type { Habit } from '#tools/week/Habit';

/** In the middle of the five: neither safe nor daring. */
const EQUAL = 2;
/** So many fights he has in mind when he picks. */
const MEMORY = 4;

/** Spends the day's tickets: on somebody stronger as long as he wins, on somebody weaker after he has lost. */
export const fightNeighbours: Habit = {
  name: 'arena',
  act(guest) {
    const { player } = guest;
    const { now } = player.game.clock;
    if (!isUnlocked(player, Module.SeasonArena) || !seasonAt(now).isOpen) return false;
    guest.ask(new GetSeasonArenaInfo_SeasonArena_C2S());
    const [[, ticket]] = ConstLO.json<[RewardTriple]>('SeasonArenaChallengeCosts')!;
    if (!itemsOf(player)[ticket]) return false;
    guest.ask(new Refresh_SeasonArena_C2S());
    const fights = player.game.change(() => duelsOf(player, Module.SeasonArena).filter(({ attackBaseInfo }) => attackBaseInfo!.playerId === player.id).slice(-MEMORY));
    const luck = fights.reduce((sum, { result }) => sum + (result === EBattleResult_Battle_Enum.EBattleResultWin ? 0.5 : -0.5), EQUAL);
    const { rivals } = player.part('SeasonArena', () => ({ rivals: [] as number[] }));
    const rival = rivals[Math.round(luck)];
    return rival !== undefined && guest.ask(new Challenge_SeasonArena_C2S({ playerId: rival }));
  },
};
