/*
 * Pins the weights of some tables and the number of all registered ones, so a changed column or
 * table shows up here.
 */
import { mainTables } from '#client/config/lo/mainTables';
import { expect, test } from 'vitest';

test('the tables with a fixed layout weigh what it says', () => {
  // The figures fit a sum over the columns, with int 1, string 3 and langText 6: SubscribeMsgLO is
  // 1 + 5 × 3 = 16, ShopWorkLO 8 × 1 + 6 = 14.
  const weights = {
    ActivityImgLO: 31,
    BuffResLO: 21,
    CanyonLO: 15,
    ChampionLO: 41,
    DailyFortressStageLO: 40,
    FishEquipUpgradeLO: 22,
    FishHandbookLO: 29,
    FishLO: 56,
    FishTypeLO: 11,
    FishingAttrDescLO: 20,
    FishingExpLO: 20,
    FishingGroundLO: 14,
    FriendCansLO: 24,
    FriendClearLO: 5,
    FriendDisturbLO: 5,
    GuideStepLO: 34,
    GuildSkillLO: 30,
    HeroArtifactLO: 52,
    HundredDaysLoginLO: 7,
    MiniGameSaveGoatMapLO: 17,
    NewMagpieEventLO: 62,
    PropertyColorLO: 33,
    ServerBossBossLO: 29,
    ShopWorkLO: 14,
    SkillBaseLO: 55,
    SubscribeMsgLO: 16,
    SummonerEmojiLO: 21,
    TaskLO: 53,
    TowerLO: 11,
    TrialBossBossLO: 30,
  };
  expect(Object.fromEntries(Object.keys(weights).map((name) => [name, mainTables[name]?.weight]))).toEqual(weights);
  expect(Object.keys(mainTables)).toHaveLength(171);
});
