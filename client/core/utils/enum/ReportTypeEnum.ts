/** The steps that the game reports. The platform gets a member's name, some of which are built from a number. */
export enum ReportType {
  // From the start to the first frame of the game
  InitGame = 100, LoadLoginView = 200, LoadLoginViewDone = 300,
  LoadPreConfig = 400, LoadPreConfigDone = 500, ParsePreConfigDone = 600,
  RequirePhpLogin = 700, PhpLoginFail = 800, PhpLoginSucc = 900,
  RequireConnectLoginServer = 1000, ConnectLoginServerSucc = 1100,
  RequireConnectGameServer = 1200, ConnectGameServerSucc = 1300,
  RequireLogin = 1400, LoginFail = 1500, LoginSucc = 1600,
  LoadResourceBundle = 1700, LoadResourceBundleSucc = 1800,
  LoadConfig = 1900, LoadConfigDone = 2000, LoadConfigZipDone = 2004, LoadConfigParserInid = 2008,
  ParseConfigStart = 2010, ParseConfigReadTabelError = 2020, ParseConfigTsNotMatch = 2030, ParseConfigComplete = 2040,
  ParseConfigDone = 2100, StartGameLogic = 2200,

  // The first minutes of play
  Challenge1_1 = 2300, ClickAttackFirst = 2400, Challenge1_1Succ = 2500, Challenge1_2Succ = 2600, Challenge1_3Succ = 2700,
  RoleUpLevelFirst = 2800, Challenge1_4Succ = 2900, Challenge2_1Succ = 3000, Challenge2_2Succ = 3100,
  RoleUpLevelSecond = 3200, Challenge2_3Succ = 3300, Challenge3_1Succ = 3400, Challenge3_2Succ = 3500,
  FirstOpenGreenCrystal = 3600, Challenge4Succ = 3700, FirstOpenBlueCrystal = 3800,
  FirstEnterGashaponView = 3900, FirstGashaponSucc = 4000, ChallengeSucc = 10000,

  // Advertisements
  RequestAds = 2000000, RequestAdsSuccess = 2000100, RequestAdsFail = 2000200,
  LoadAds = 2000300, LoadAdsSuccess = 2000400, LoadAdsFail = 2000500, PlayAds = 2000600, PlayAdsFinish = 2000700,
  /** Ends the range; never reported. */
  AdsEnumEnd = 2999999,

  // The role
  CreateRole = 10000000, RoleUpLevel = 10000100, RoleRename = 10000200, SelectServer = 10000300,

  // Milestones, numbered one by one
  First_Recharge = 10000301, First_Purchase,
  '1d_retained', '2d_retained', '3d_retained', '4d_retained', '5d_retained', '6d_retained', '7d_retained', '14d_retained',
  Vip1, Vip2, Vip3, Vip4, Vip5, Vip6, Vip7, Vip8, Vip9,
  level_any, level_20, level_25, level_50, level_100, level_150, level_200, level_300, level_400, level_500, level_1000,
  RechargeSuccess, Join_Gangs, Create_Gangs, finish_guide, click_store, add_friends, accept_friends,
  tower_10, tower_50, tower_100, tower_200, tower_300, tower_500, tower_800, tower_1000,
  box_green, box_blue, box_purple, box_orange, box_red,
  first_draw, draw_character, first_character_purple, first_character_orange, first_character_red,
  character_1, character_2, character_3, character_4, character_5, character_6, character_7, character_8, character_9,
  character_10, character_11, character_12, character_13, character_14, character_15, character_16, character_17,
  character_18,
  draw_toy_normal, draw_toy_premium, unlock_divine_artifact, first_divine_artifact,
  Combat_effectiveness_100000, Combat_effectiveness_500000, Combat_effectiveness_1000000,
  Combat_effectiveness_3000000, Combat_effectiveness_5000000, Combat_effectiveness_10000000,
  game_time_10minutes, game_time_30minutes, game_time_120minutes, game_time_240minutes,
}

/** Who gets a step: the platform, the game's own report, or both. */
export enum ReportLimit {
  OnlySdk,
  OnlyHome,
  Both,
}
