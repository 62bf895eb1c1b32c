import { AbyssMazeConditionLO } from '#client/config/lo/AbyssMazeConditionLO';
import { AbyssMazeEventLO } from '#client/config/lo/AbyssMazeEventLO';
import { AbyssMazeLimitLO } from '#client/config/lo/AbyssMazeLimitLO';
import { AbyssMazeLO } from '#client/config/lo/AbyssMazeLO';
import { ActivityElementLO } from '#client/config/lo/ActivityElementLO';
import { ActivityImgLO } from '#client/config/lo/ActivityImgLO';
import { ActivityTaskLO } from '#client/config/lo/ActivityTaskLO';
import { AttributeDescLO } from '#client/config/lo/AttributeDescLO';
import { AvatarLO } from '#client/config/lo/AvatarLO';
import { BroadcastLO } from '#client/config/lo/BroadcastLO';
import { BuffLO } from '#client/config/lo/BuffLO';
import { BuffResLO } from '#client/config/lo/BuffResLO';
import { CanyonAchievementLO } from '#client/config/lo/CanyonAchievementLO';
import { CanyonBuffPoolLO } from '#client/config/lo/CanyonBuffPoolLO';
import { CanyonLevelLO } from '#client/config/lo/CanyonLevelLO';
import { CanyonLO } from '#client/config/lo/CanyonLO';
import { ChampionLO } from '#client/config/lo/ChampionLO';
import { CreepFactorLO } from '#client/config/lo/CreepFactorLO';
import { CreepLevelLO } from '#client/config/lo/CreepLevelLO';
import { CreepLO } from '#client/config/lo/CreepLO';
import { CrystalTowerLO } from '#client/config/lo/CrystalTowerLO';
import { CrystalTowerTargetLO } from '#client/config/lo/CrystalTowerTargetLO';
import { DailyFortressChapterLO } from '#client/config/lo/DailyFortressChapterLO';
import { DailyFortressStageLO } from '#client/config/lo/DailyFortressStageLO';
import { DailyTaskBoxRewardLO } from '#client/config/lo/DailyTaskBoxRewardLO';
import { EntranceTimeLO } from '#client/config/lo/EntranceTimeLO';
import { EquipLO } from '#client/config/lo/EquipLO';
import { EquipSuitLO } from '#client/config/lo/EquipSuitLO';
import { EquipUpgradeCostsLO } from '#client/config/lo/EquipUpgradeCostsLO';
import { EquipUpsectionCostsLO } from '#client/config/lo/EquipUpsectionCostsLO';
import { FishColorLO } from '#client/config/lo/FishColorLO';
import { FishEquipLO } from '#client/config/lo/FishEquipLO';
import { FishEquipUpgradeLO } from '#client/config/lo/FishEquipUpgradeLO';
import { FishHandbookLO } from '#client/config/lo/FishHandbookLO';
import { FishingAttrDescLO } from '#client/config/lo/FishingAttrDescLO';
import { FishingAttrPoolLO } from '#client/config/lo/FishingAttrPoolLO';
import { FishingBoxProgressLO } from '#client/config/lo/FishingBoxProgressLO';
import { FishingBoxUpgradeLO } from '#client/config/lo/FishingBoxUpgradeLO';
import { FishingColorPoolLO } from '#client/config/lo/FishingColorPoolLO';
import { FishingEscapeLO } from '#client/config/lo/FishingEscapeLO';
import { FishingExpLO } from '#client/config/lo/FishingExpLO';
import { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { FishLO } from '#client/config/lo/FishLO';
import { FishRandomOrderLO } from '#client/config/lo/FishRandomOrderLO';
import { FishRandomStarLO } from '#client/config/lo/FishRandomStarLO';
import { FishTypeLO } from '#client/config/lo/FishTypeLO';
import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { FriendClearLO } from '#client/config/lo/FriendClearLO';
import { FriendDisturbLO } from '#client/config/lo/FriendDisturbLO';
import { FriendPetInteractLO } from '#client/config/lo/FriendPetInteractLO';
import { FriendPetMailLO } from '#client/config/lo/FriendPetMailLO';
import { FriendPetRecordLO } from '#client/config/lo/FriendPetRecordLO';
import { FriendPetWorkEndLO } from '#client/config/lo/FriendPetWorkEndLO';
import { GashaponEntryLO } from '#client/config/lo/GashaponEntryLO';
import { GashaponItemsLO } from '#client/config/lo/GashaponItemsLO';
import { GashaponTimesLO } from '#client/config/lo/GashaponTimesLO';
import { GuideFlowLO } from '#client/config/lo/GuideFlowLO';
import { GuidePlotLO } from '#client/config/lo/GuidePlotLO';
import { GuideStepLO } from '#client/config/lo/GuideStepLO';
import { GuildAvatarLO } from '#client/config/lo/GuildAvatarLO';
import { GuildDailyActNumRewardLO } from '#client/config/lo/GuildDailyActNumRewardLO';
import { GuildIconLO } from '#client/config/lo/GuildIconLO';
import { GuildLevelUpgradeLO } from '#client/config/lo/GuildLevelUpgradeLO';
import { GuildRandomNameLO } from '#client/config/lo/GuildRandomNameLO';
import { GuildSkillLO } from '#client/config/lo/GuildSkillLO';
import { GuildSkillResetLO } from '#client/config/lo/GuildSkillResetLO';
import { GuildTranscriptLO } from '#client/config/lo/GuildTranscriptLO';
import { GuildTranscriptRankingLO } from '#client/config/lo/GuildTranscriptRankingLO';
import { GuildWarBreakBloodLO } from '#client/config/lo/GuildWarBreakBloodLO';
import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HangUpCreepLO } from '#client/config/lo/HangUpCreepLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { HeroArtifactExplainLO } from '#client/config/lo/HeroArtifactExplainLO';
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroArtifactSectionLO } from '#client/config/lo/HeroArtifactSectionLO';
import { HeroArtifactUpgradeLO } from '#client/config/lo/HeroArtifactUpgradeLO';
import { HeroAwakeLO } from '#client/config/lo/HeroAwakeLO';
import { HeroDermaLO } from '#client/config/lo/HeroDermaLO';
import { HeroHaloLO } from '#client/config/lo/HeroHaloLO';
import { HeroHandbookLO } from '#client/config/lo/HeroHandbookLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { HeroRollbackLO } from '#client/config/lo/HeroRollbackLO';
import { HeroSectionLO } from '#client/config/lo/HeroSectionLO';
import { HeroStarHandbookLO } from '#client/config/lo/HeroStarHandbookLO';
import { HeroTransformLO } from '#client/config/lo/HeroTransformLO';
import { HeroUpgradeCostsLO } from '#client/config/lo/HeroUpgradeCostsLO';
import { HeroUpstarCostsLO } from '#client/config/lo/HeroUpstarCostsLO';
import { HonorOrderLevelLO } from '#client/config/lo/HonorOrderLevelLO';
import { HundredDaysLoginLO } from '#client/config/lo/HundredDaysLoginLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { ItemTypeLO } from '#client/config/lo/ItemTypeLO';
import { MagicalArtifactUpgradeLO } from '#client/config/lo/MagicalArtifactUpgradeLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { MagicalPoolLO } from '#client/config/lo/MagicalPoolLO';
import { MagicalPositionAttrLO } from '#client/config/lo/MagicalPositionAttrLO';
import { MagicalUpgradeLO } from '#client/config/lo/MagicalUpgradeLO';
import { MagicalUpstarLO } from '#client/config/lo/MagicalUpstarLO';
import { MailLO } from '#client/config/lo/MailLO';
import { MainWayLO } from '#client/config/lo/MainWayLO';
import { MinigameLO } from '#client/config/lo/MinigameLO';
import { MiniGameMatch3MapLO } from '#client/config/lo/MiniGameMatch3MapLO';
import { MiniGameSaveGoatMapLO } from '#client/config/lo/MiniGameSaveGoatMapLO';
import { ModuleHelpLO } from '#client/config/lo/ModuleHelpLO';
import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import { NameLO } from '#client/config/lo/NameLO';
import { NewMagpieEventLO } from '#client/config/lo/NewMagpieEventLO';
import { NewMagpieLayerLO } from '#client/config/lo/NewMagpieLayerLO';
import { NNoticeLO } from '#client/config/lo/NNoticeLO';
import { PlayerLevelUpgradeLO } from '#client/config/lo/PlayerLevelUpgradeLO';
import { PropertyColorLO } from '#client/config/lo/PropertyColorLO';
import { PublicBuyCostLO } from '#client/config/lo/PublicBuyCostLO';
import { QualifyingBattleTimesLO } from '#client/config/lo/QualifyingBattleTimesLO';
import { QualifyingHLevelLO } from '#client/config/lo/QualifyingHLevelLO';
import { QualifyingIsRewardLO } from '#client/config/lo/QualifyingIsRewardLO';
import { QualifyingLevelLO } from '#client/config/lo/QualifyingLevelLO';
import { RankingRewardLO } from '#client/config/lo/RankingRewardLO';
import { RefreshShopLO } from '#client/config/lo/RefreshShopLO';
import { RuneLO } from '#client/config/lo/RuneLO';
import { RuneSuitLO } from '#client/config/lo/RuneSuitLO';
import { RuneUnlockLO } from '#client/config/lo/RuneUnlockLO';
import { SecondAchievementLevelLO } from '#client/config/lo/SecondAchievementLevelLO';
import { SecondAchievementTaskLO } from '#client/config/lo/SecondAchievementTaskLO';
import { ServerBossBossLO } from '#client/config/lo/ServerBossBossLO';
import { ServerBossTargetLO } from '#client/config/lo/ServerBossTargetLO';
import { ShopLO } from '#client/config/lo/ShopLO';
import { ShopWorkLO } from '#client/config/lo/ShopWorkLO';
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { SkillEffectLO } from '#client/config/lo/SkillEffectLO';
import { StorySubLO } from '#client/config/lo/StorySubLO';
import { SubscribeMsgLO } from '#client/config/lo/SubscribeMsgLO';
import { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import { SummonerDestinyLO } from '#client/config/lo/SummonerDestinyLO';
import { SummonerEmojiLO } from '#client/config/lo/SummonerEmojiLO';
import { SummonerUpGradeLO } from '#client/config/lo/SummonerUpGradeLO';
import { SummonerUpSectionLO } from '#client/config/lo/SummonerUpSectionLO';
import { TargetRewardsLO } from '#client/config/lo/TargetRewardsLO';
import { TaskLO } from '#client/config/lo/TaskLO';
import { TouchGoldHandRewardsLO } from '#client/config/lo/TouchGoldHandRewardsLO';
import { TowerLO } from '#client/config/lo/TowerLO';
import { ToyMakerEntryLO } from '#client/config/lo/ToyMakerEntryLO';
import { ToyMakerGradeLO } from '#client/config/lo/ToyMakerGradeLO';
import { ToyMakerPoolLO } from '#client/config/lo/ToyMakerPoolLO';
import { TrialBossBossLO } from '#client/config/lo/TrialBossBossLO';
import { TrialBossTargetLO } from '#client/config/lo/TrialBossTargetLO';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import {
  ActivityCopyLO,
  ArenaChallengeRewardLO,
  ArenaHRankRewardLO,
  ArenaRankRewardLO,
  ArenaRewardsLO,
  BroadcastLinkLO,
  BroadcastSentencesLO,
  CycleActivityLO,
  DailyFortressLO,
  DailyStageLO,
  GiftLO,
  HeroChallengeBuffLO,
  HeroChallengePoolLO,
  HeroChallengeStageLO,
  NihilityLO,
  OperationLO,
  RechargeLevelLO,
  RefreshShopPokemonLO,
  RelationRewardLO,
  ResChangeLO,
  TargetTaskChapterLO,
} from '#client/config/lo/unread';
import { VipLO } from '#client/config/lo/VipLO';
import { VipUpgradeLO } from '#client/config/lo/VipUpgradeLO';
import { WayLO } from '#client/config/lo/WayLO';
import { WeekTaskBoxRewardLO } from '#client/config/lo/WeekTaskBoxRewardLO';
import type { Tables } from '#client/config/TableFile';

/** The tables of the main configuration file. */
export const mainTables: Tables = {
  NNoticeLO,
  AbyssMazeLO,
  AbyssMazeConditionLO,
  AbyssMazeLimitLO,
  AbyssMazeEventLO,
  ActivityCopyLO,
  ActivityElementLO,
  ActivityImgLO,
  ActivityTaskLO,
  ArenaChallengeRewardLO,
  ArenaHRankRewardLO,
  ArenaRankRewardLO,
  ArenaRewardsLO,
  AttributeDescLO,
  AvatarLO,
  BroadcastLO,
  BroadcastLinkLO,
  BroadcastSentencesLO,
  BuffLO,
  BuffResLO,
  CanyonLO,
  CanyonAchievementLO,
  CanyonBuffPoolLO,
  CanyonLevelLO,
  ChampionLO,
  CreepLO,
  CreepFactorLO,
  CreepLevelLO,
  CrystalTowerLO,
  CrystalTowerTargetLO,
  CycleActivityLO,
  DailyFortressLO,
  DailyStageLO,
  DailyFortressChapterLO,
  DailyFortressStageLO,
  DailyTaskBoxRewardLO,
  EntranceTimeLO,
  EquipLO,
  EquipSuitLO,
  EquipUpgradeCostsLO,
  EquipUpsectionCostsLO,
  FishLO,
  FishColorLO,
  FishEquipLO,
  FishEquipUpgradeLO,
  FishHandbookLO,
  FishTypeLO,
  FishingAttrDescLO,
  FishingBoxProgressLO,
  FishingBoxUpgradeLO,
  FishingEscapeLO,
  FishingExpLO,
  FishingGroundLO,
  FishingAttrPoolLO,
  FishingColorPoolLO,
  FishRandomOrderLO,
  FishRandomStarLO,
  FriendCansLO,
  FriendClearLO,
  FriendDisturbLO,
  FriendPetInteractLO,
  FriendPetMailLO,
  FriendPetRecordLO,
  FriendPetWorkEndLO,
  GashaponEntryLO,
  GashaponItemsLO,
  GashaponTimesLO,
  GiftLO,
  GuideFlowLO,
  GuidePlotLO,
  GuideStepLO,
  GuildAvatarLO,
  GuildDailyActNumRewardLO,
  GuildIconLO,
  GuildLevelUpgradeLO,
  GuildRandomNameLO,
  GuildSkillLO,
  GuildSkillResetLO,
  GuildTranscriptLO,
  GuildTranscriptRankingLO,
  GuildWarBreakBloodLO,
  HangUpLO,
  HangUpChapterLO,
  HangUpCreepLO,
  HangUpTurretLO,
  HeroLO,
  HeroArtifactLO,
  HeroArtifactExplainLO,
  HeroArtifactSectionLO,
  HeroArtifactUpgradeLO,
  HeroAwakeLO,
  HeroChallengeBuffLO,
  HeroChallengePoolLO,
  HeroChallengeStageLO,
  HeroDermaLO,
  HeroHaloLO,
  HeroHandbookLO,
  HeroRollbackLO,
  HeroSectionLO,
  HeroStarHandbookLO,
  HeroTransformLO,
  HeroUpgradeCostsLO,
  HeroUpstarCostsLO,
  HonorOrderLevelLO,
  HundredDaysLoginLO,
  ItemLO,
  ItemTypeLO,
  MagicalLO,
  MagicalArtifactUpgradeLO,
  MagicalPoolLO,
  MagicalPositionAttrLO,
  MagicalUpgradeLO,
  MagicalUpstarLO,
  MailLO,
  MainWayLO,
  MinigameLO,
  MiniGameMatch3MapLO,
  MiniGameSaveGoatMapLO,
  ModuleHelpLO,
  ModuleOpenLO,
  NameLO,
  NewMagpieEventLO,
  NewMagpieLayerLO,
  NihilityLO,
  OperationLO,
  PlayerLevelUpgradeLO,
  PropertyColorLO,
  PublicBuyCostLO,
  QualifyingBattleTimesLO,
  QualifyingHLevelLO,
  QualifyingIsRewardLO,
  QualifyingLevelLO,
  RankingRewardLO,
  RechargeLevelLO,
  RefreshShopLO,
  RefreshShopPokemonLO,
  RelationRewardLO,
  ResChangeLO,
  RuneLO,
  RuneSuitLO,
  RuneUnlockLO,
  SecondAchievementLevelLO,
  SecondAchievementTaskLO,
  ServerBossBossLO,
  ServerBossTargetLO,
  ShopLO,
  ShopWorkLO,
  SkillBaseLO,
  SkillEffectLO,
  StorySubLO,
  SubscribeMsgLO,
  SummonerDermaLO,
  SummonerDestinyLO,
  SummonerEmojiLO,
  SummonerUpGradeLO,
  SummonerUpSectionLO,
  TargetRewardsLO,
  TargetTaskChapterLO,
  TaskLO,
  TouchGoldHandRewardsLO,
  TowerLO,
  ToyMakerEntryLO,
  ToyMakerGradeLO,
  ToyMakerPoolLO,
  TrialBossBossLO,
  TrialBossTargetLO,
  UnlockLO,
  VipLO,
  VipUpgradeLO,
  WayLO,
  WeekTaskBoxRewardLO,
};
