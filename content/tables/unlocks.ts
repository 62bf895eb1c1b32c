/*
 * Decides when each listed feature opens and writes that as rows of the unlock table. One list,
 * ordered by section, feeds both the exported rows and `openingOf`, so the table and a lookup by
 * code agree on the section. The guild war has a condition of another shape and joins the rows on
 * its own.
 */
import { UnlockLO } from '#client/config/lo/UnlockLO';
import type { RowOf } from '#client/config/Table';
import { MODULE_Common_Enum as Module, UnlockType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { rowsOf } from '#content/tables/rows';

/** What a player finds after which section: something new every few steps, never two big things at once. */
const AFTER_SECTION: [section: number, modules: Module[]][] = [
  [1, [Module.Hero, Module.HeroUpGrade, Module.Bag]],
  [3, [Module.Task, Module.HangUpOffline, Module.Notice]],
  [5, [Module.Gashapon, Module.HeroGaCha]],
  [7, [Module.TouchGoldHand, Module.HeroUpSection]],
  [8, [Module.Activity, Module.WonderfulActivity, Module.TimeLimitActivity, Module.NormalWonderfulActivity, Module.SpecWonderfulActivity]],
  [9, [Module.CrystalTower]],
  [11, [Module.Equip, Module.EquipUpGrade]],
  [13, [Module.Summoner, Module.SummonerUpGrade]],
  [15, [Module.Campaign, Module.Champion, Module.HeroUpStar]],
  [18, [Module.Friend, Module.Ranking]],
  [20, [Module.EquipUpSection, Module.Shop, Module.ShopMystical]],
  [23, [Module.Guild, Module.ChatServer]],
  [26, [Module.DailyFortress]],
  [28, [Module.BattleFormation1]],
  [30, [Module.ToyMaker, Module.HeroArtifact, Module.SummonerUpSection]],
  [35, [Module.FriendHome, Module.FriendPower]],
  [40, [Module.Fishing, Module.GuildTranscript]],
  [45, [Module.SeasonArena, Module.SummonerDestiny]],
  [48, [Module.BattleFormation2]],
  [50, [Module.Rune]],
  [55, [Module.TrialBoss, Module.GuildSkill]],
  [60, [Module.FishTank, Module.MiniGameMgr]],
  [65, [Module.Canyon]],
  [68, [Module.HeroArtifactUpSection]],
  [70, [Module.FriendPet, Module.HeroDerma, Module.SummonerDerma]],
  [75, [Module.BattleFormation3]],
  [80, [Module.Magical, Module.ServerBoss]],
  [90, [Module.AbyssMaze]],
  [100, [Module.Qualifying]],
  [115, [Module.HeroAwaken]],
  [135, [Module.HeroTransform]],
  [150, [Module.ServerArena]],
  [190, [Module.BattleFormation4]],
  [225, [Module.BattleFormation5]],
];

/**
 * Kept out of the list above because its condition carries three numbers instead of one section.
 * The condition starts with the same kind as `lockType`, as in the other rows.
 */
const GUILD_WAR: RowOf<typeof UnlockLO> = {
  id: Module.GuildWar, lockType: Kind.LevelAndGuildLevelAndServerOpenDay,
  condition: [Kind.LevelAndGuildLevelAndServerOpenDay, 20, 2, 3],
};

/** The section that opens a feature; 0 for what is open from the start. */
export function openingOf(module: Module): number {
  // Only the section list is searched, and its first match counts: Module.Equip gives 11.
  return AFTER_SECTION.find(([, modules]) => modules.includes(module))?.[0] ?? 0;
}

/**
 * Each module becomes a row of its own with the module as its id: the entry for section 11 yields
 * two rows, both with the condition [Kind.HangUpSection, 11]. A module should therefore stand in
 * the list once, or two rows would share an id.
 */
export const unlocks = rowsOf(UnlockLO, [
  ...AFTER_SECTION.flatMap(([section, modules]) => modules.map((id) => ({
    id, lockType: Kind.HangUpSection, condition: [Kind.HangUpSection, section],
  }))),
  GUILD_WAR,
]);
