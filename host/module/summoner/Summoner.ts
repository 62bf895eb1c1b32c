/*
 * Lets a player raise his summoner by level, section and destiny, and choose his battle skills.
 * Each paid request checks its conditions, then hands the costs and the changed fields to `grow`,
 * which books both and builds the reply. The state is one object per player, got through
 * `summonerOf` and changed in place. Robots pay nothing: their growth is worked out from how far
 * they have come.
 */
import { SummonerDestinyLO } from '#client/config/lo/SummonerDestinyLO';
import { SummonerUpGradeLO } from '#client/config/lo/SummonerUpGradeLO';
import { SummonerUpSectionLO } from '#client/config/lo/SummonerUpSectionLO';
import type { RewardList } from '#client/config/RewardList';
import { SummonerDefine } from '#client/proxy/define/SummonerDefine';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { withPairs } from '#client/rules/hero';
import { CAST_SLOTS, destinySkills, isSummonerSectionDue, summonerMaxLevel } from '#client/rules/summoner';
import { entriesOf, pay } from '#host/game/booking';
import { achieved } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { rosterOf } from '#host/module/hero/heroes';
import { tellWearers } from '#host/module/hero/wearers';
import { growthOfRobot, rankBonus } from '#host/module/summoner/rank';

type SummonerState = { level: number; sectionLevel: number; dermaCode: number; destiny: number; battleSkills: number[]; skins: number[] };

export const summonerOf = (player: Player): SummonerState =>
  player.part('Summoner', () => ({ level: 0, sectionLevel: 0, dermaCode: 0, destiny: 0, battleSkills: [], skins: [] }));

/** The player's own character. */
export const Summoner = serverModule(SummonerDefine, {
  GetSummonerInfo: (player) => ({ info: summonerOf(player) }),

  SummonerUpGrade(player) {
    const { level, sectionLevel } = summonerOf(player);
    demandUnlocked(player, Module.SummonerUpGrade);
    // With a cap of 20, level 19 may still rise and level 20 is refused. The costs stand in the
    // row of the level that he leaves, not of the one he reaches.
    demand(level < summonerMaxLevel(sectionLevel), ErrorCode.LimitReached);
    return grow(player, SummonerUpGradeLO.get(level)!.costs, { level: level + 1 });
  },
  SummonerUpSection(player) {
    const summoner = summonerOf(player);
    demandUnlocked(player, Module.SummonerUpSection);
    demand(isSummonerSectionDue(summoner), ErrorCode.NotNow);
    const reply = grow(player, SummonerUpSectionLO.get(summoner.sectionLevel)!.costs, { sectionLevel: summoner.sectionLevel + 1 });
    // Has to follow `grow`: `heroBonus` reads the section level, so the formation gains only once
    // the new one is stored.
    tellWearers(player, rosterOf(player).formation);
    return reply;
  },
  ActivateDestiny(player, { id = 0 }) {
    const node = SummonerDestinyLO.get(id);
    demandUnlocked(player, Module.SummonerDestiny);
    demand(node, ErrorCode.BadValue);
    demand(id === summonerOf(player).destiny + 1, ErrorCode.NotNow);
    // Skills already chosen keep their places, and a new one is cut off when the slots are full.
    // SetBattleSkills checks against the destiny, not against this list.
    const battleSkills = [...summonerOf(player).battleSkills, ...(node.desSkill ?? [])].slice(0, CAST_SLOTS);
    return grow(player, node.costs, { destiny: id, battleSkills });
  },

  SetBattleSkills(player, { battleSkills }) {
    const summoner = summonerOf(player);
    const learned = destinySkills(summoner.destiny);
    const skills = [...(battleSkills ?? [])];
    demand(skills.length <= CAST_SLOTS, ErrorCode.LimitReached);
    // `indexOf` gives the first place of a skill, so in [7, 7] the second 7 stands at 1 but is
    // found at 0, and the list is refused. An empty list passes and clears the slots.
    demand(skills.every((skill, place) => learned.includes(skill) && skills.indexOf(skill) === place), ErrorCode.BadValue);
    summoner.battleSkills = skills;
    return { info: summoner };
  },
}, {
  heroBonus: (player) => withPairs({}, rankBonus(summonerOf(player).sectionLevel)),
  grow(robot) {
    const growth = growthOfRobot(robot.state.riskLayer);
    // Keeps the last skills of the path, where a player's slots fill with the first. At risk layer
    // 50 the growth is level 31 and destiny 7, unless the tables end earlier.
    Object.assign(summonerOf(robot), growth, { battleSkills: destinySkills(growth.destiny).slice(-CAST_SLOTS) });
  },
});

function grow(player: Player, costs: RewardList, step: Partial<SummonerState>) {
  // Payment stands before the change, so a refusal for want of goods leaves the summoner as he
  // was.
  const clientCost = pay(player, entriesOf(costs));
  const info = Object.assign(summonerOf(player), step);
  achieved(player, Deed.LevelUpRole, info.level);
  return { clientCost, info };
}
