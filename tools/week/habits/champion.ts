/*
 * Claims one achievement box or fights one tower floor per call, going by the floor and the
 * claimed boxes that the server reports. Boxes come first, so climbing resumes when none is left
 * below the current floor.
 */
import { ChampionLO } from '#client/config/lo/ChampionLO';
import {
  ChampionAchievement_Champion_C2S,
  ChampionChallenge_Champion_C2S,
  GetChampionInfo_Champion_C2S,
  type GetChampionInfoR_Champion_S2C,
} from '#client/proxy/proto/ChampionProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { missing } from '#host/game/booking';
import { isUnlocked } from '#host/game/unlocks';
import { keys } from '#host/module/champion/keys';
import type { Habit } from '#tools/week/Habit';

/** Climbs until a tenant is too strong, and opens the boxes on the way. */
export const climbTower: Habit = {
  name: 'tower',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.Champion)) return false;
    const { info: { id, rewards } } = guest.look<GetChampionInfoR_Champion_S2C>(new GetChampionInfo_Champion_C2S());
    // `id` is the floor he stands before, so only floors with a smaller id can have their box
    // claimed.
    const box = ChampionLO.store.find((floor) => floor.id < id && floor.achievementReward !== '' && !rewards.includes(floor.id));
    if (box) return guest.ask(new ChampionAchievement_Champion_C2S({ id: box.id }));
    // Above the last floor there is no row, and this check also lets the capacity be read further
    // on. One key must be in the bag, and `dares` has to agree before the challenge is made.
    return ChampionLO.get(id) !== null && missing(player, [keys(1)]).length === 0 && guest.dares('tower')
      && guest.challenge('tower', new ChampionChallenge_Champion_C2S({ id }), ChampionLO.get(id)!.fightCapacity);
  },
};
