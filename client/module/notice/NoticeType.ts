/*
 * Hands out the numbers of the red points while the class loads and keeps a text for each. The
 * static fields run from top to bottom, and each `getId` raises one shared counter, so the place
 * of a line decides its number. `NoticeMgr` and `NoticeOrder` use the numbers as keys, and the
 * text comes back through `getName`, for instance when a failed check is logged. Activities and
 * mini games get further numbers at run time, on first request, after those of the list.
 */
import { ACTIVITY_ENTRANCE } from '#client/core/constant/activity';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';

/**
 * The object of a numeric enum also maps the values back to their names; the filter keeps the
 * numbers alone, so that an entrance does not get two ids.
 */
const ENTRANCES = Object.values(ACTIVITY_ENTRANCE).filter((value) => typeof value === 'number');

/**
 * The ids of all red points, in the order in which they are given out; 0 means none. A feature that needs a new one
 * adds a line at the end. The text only labels an id for people, so two ids may have the same.
 */
@RefClass
export class NoticeType {
  /** The last id given out. */
  static __id__ = 0;
  /**
   * This field and the counter must stay above the first constant: `getId` needs both, and static
   * fields are set in the order in which they are written.
   */
  static readonly _store = new Dictionary<number, string>();

  /**
   * Each call gives a new number, even for a label that is already in the store. To get the same
   * id again, read the constant or go through the two methods below that remember theirs.
   */
  static getId(label: string): number {
    // The counter goes up before it is used, so the first id is 1. That keeps 0 free: `NoticeMgr`
    // ignores 0 when binding or registering, and takes it as the reason of a plain mark.
    this._store.add(++this.__id__, label);
    return this.__id__;
  }

  /**
   * Meant for messages, not for finding an id: several ids can give back the same text.
   */
  static getName(id: number): string | undefined {
    return this._store.getValue(id);
  }

  /**
   * The first request for a code gives out an id and keeps it in the array under that code; later
   * requests read it from there. Code 0 finds the general id that the array starts with and makes
   * no new one.
   */
  static makeActivityType(code: number): number {
    return (this.ALL_ACTIVITY[code] ??= this.getId(`ALL_ACTIVITY${code}`));
  }

  /**
   * Works like the method above, with an array of its own. Asking for game 5 first fills slot 5
   * and leaves 1 to 4 empty. The number depends on which games and activities were asked for
   * earlier, so it holds for the running session only and must not be stored.
   */
  static makeMiniGameType(game: number): number {
    return (this.MINIGAME[game] ??= this.getId(`MINIGAME${game}`));
  }

  /**
   * Gets id 1. Up to `ToyTransform` the list counts on without a gap, one id a line, and reaches
   * 111 there.
   */
  static readonly Hero_Upgrade_And_Upsection_Formation = this.getId('Hero_Upgrade_And_Upsection_Formation');
  /**
   * The label differs from the name and comes back twice further down: ids 2, 8 and 9 all read
   * Hero_Upstar_Formation in the log. They are still three separate red points with their own
   * checks and marks.
   */
  static readonly Hero_Formation_Right_Top = this.getId('Hero_Upstar_Formation');
  static readonly Hero_Upstar = this.getId('Hero_Upstar');
  static readonly Hero_Put_On = this.getId('Hero_Put_On');
  static readonly Hero_Bag_Entrance = this.getId('Hero_Bag_Entrance');
  static readonly Hero_Chip_Compound = this.getId('Hero_Chip_Compound');
  static readonly Summoner_Upgrade_And_Upsection = this.getId('Summoner_Upgrade_And_Upsection');
  static readonly Summoner_Right_Top = this.getId('Hero_Upstar_Formation');
  static readonly Summoner_Destiny_Active = this.getId('Hero_Upstar_Formation');
  static readonly Summoner_Skin = this.getId('Summoner_Skin');
  static readonly Handbook_Hero_Reward = this.getId('Handbook_Hero_Reward');
  /**
   * Id 12. Until a feature registers a check or links children to it, a red point like this is
   * simply off; giving out the id sets up nothing in `NoticeMgr`.
   */
  static readonly Task_Main = this.getId('Task_Main');
  static readonly Task_Daily = this.getId('Task_Daily');
  static readonly Task_SecondAchievemen = this.getId('Task_SecondAchievemen');
  static readonly Task_Weekly = this.getId('Task_Weekly');
  static readonly Equip_Main = this.getId('Equip_Main');
  static readonly Limit_Activities = this.getId('Limit_Activities');
  /**
   * Fourth in the queue with which `NoticeOrder` starts. That order is a list of its own, so the
   * low id 18 gives no precedence.
   */
  static readonly Entrance_Arrow = this.getId('Entrance_Arrow');
  static readonly Entrance_Arrow_Left = this.getId('Entrance_Arrow_Left');
  static readonly Act5_Entrance = this.getId('Act5_Entrance');
  /**
   * Tenth and last in the starting queue of `NoticeOrder`. An id outside that list is put behind
   * it when its node joins.
   */
  static readonly SHOP_ShopTypeRefresh = this.getId('SHOP_ShopTypeRefresh');
  static readonly Act_Honor_Entrance = this.getId('Act_Honor_Entrance');
  static readonly Adventure_Chapter_Pass_Reward = this.getId('Adventure_Chapter_Pass_Reward');
  static readonly World_King = this.getId('World_King');
  static readonly World_King_Level_Reward = this.getId('World_King_Level_Reward');
  static readonly World_King_Level_Reward_Tab = this.getId('World_King_Level_Reward_Tab');
  static readonly PVP_Play = this.getId('PVP_Play');
  static readonly PVE_Play = this.getId('PVE_Play');
  /**
   * An ordinary id like its neighbours: the names that begin alike make no family. `Friend_Gift`
   * lights `Friend` only after `setChildType` has linked the two.
   */
  static readonly Friend = this.getId('Friend');
  static readonly FriendHomeLand = this.getId('FriendHomeLand');
  static readonly Friend_Request = this.getId('Friend_Request');
  static readonly Friend_Gift = this.getId('Friend_Gift');
  static readonly Friend_Can = this.getId('Friend_Can');
  static readonly Friend_Record = this.getId('Friend_Record');
  static readonly Friend_DisturbTimes = this.getId('Friend_DisturbTimes');
  static readonly Fashion = this.getId('Fashion');
  static readonly Fashion_Role = this.getId('Fashion_Role');
  static readonly Fashion_Hero = this.getId('Fashion_Hero');
  static readonly Fashion_Activate = this.getId('Fashion_Activate');
  static readonly Fashion_Upgrade = this.getId('Fashion_Upgrade');
  static readonly Fashion_Upstar = this.getId('Fashion_Upstar');
  static readonly Fashion_HandBook = this.getId('Fashion_HandBook');
  static readonly Fashion_Gift = this.getId('Fashion_Gift');
  static readonly RoleSkill = this.getId('RoleSkill');
  static readonly RoleSkill_Upgrade = this.getId('RoleSkill_Upgrade');
  static readonly Horse = this.getId('Horse');
  static readonly Horse_Upgrade = this.getId('Horse_Upgrade');
  static readonly Horse_Activate = this.getId('Horse_Activate');
  static readonly Horse_HandBook = this.getId('Horse_HandBook');
  static readonly Horse_UpStar = this.getId('Horse_UpStar');
  static readonly Horse_SkillActive = this.getId('Horse_SkillActive');
  static readonly Horse_FleetCanUp = this.getId('Horse_FleetCanUp');
  static readonly RaceTower = this.getId('RaceTower');
  static readonly Downtown = this.getId('Downtown');
  static readonly CrystalTower = this.getId('CrystalTower');
  static readonly AdvtureMenu = this.getId('AdvtureMenu');
  /**
   * Fifth in the starting queue, where four may call at a time. If all four before it are on and
   * their nodes are active, it waits until one goes out or is looked at and so moves to the end.
   */
  static readonly CampaignMenu = this.getId('CampaignMenu');
  /**
   * Eighth in the starting queue, behind the two menus for heroes and equipment, though its id 58
   * is lower than theirs.
   */
  static readonly CrystalMenu = this.getId('CrystalMenu');
  static readonly EquipmentMenu = this.getId('EquipmentMenu');
  static readonly GuildMenu = this.getId('GuildMenu');
  static readonly HeroMenu = this.getId('HeroMenu');
  static readonly LivingRoomMenu = this.getId('LivingRoomMenu');
  static readonly seasonArena = this.getId('seasonArena');
  /**
   * Third in the starting queue. The label begins with a small letter, unlike the name, which
   * matters only to someone searching a log for it.
   */
  static readonly GashaponAndTormaker = this.getId('gashaponAndTormaker');
  static readonly gashapon = this.getId('gashapon');
  static readonly gashapon1 = this.getId('gashapon1');
  static readonly gashapon10 = this.getId('gashapon10');
  static readonly bagEntryRedpoint = this.getId('bagEntryRedpoint');
  /**
   * Shares its label with the next line: ids 69 and 70 look the same in a log.
   */
  static readonly bagItemRedpoint = this.getId('bagItemRedpoint');
  static readonly bagToyRedpoint = this.getId('bagItemRedpoint');
  static readonly handBookEntryRedpoint = this.getId('handBookEntryRedpoint');
  /**
   * Carries the label of `handBookSkin` three lines below, so a message with that text may mean id
   * 72 or id 75.
   */
  static readonly handBookRewardRedpoint = this.getId('handBookSkin');
  static readonly handBookHero = this.getId('handBookHero');
  static readonly handBookArtifact = this.getId('handBookArtifact');
  static readonly handBookSkin = this.getId('handBookSkin');
  static readonly handBookSkin_Summoner = this.getId('handBookSkin_Summoner');
  static readonly handBookSkin_Hero = this.getId('handBookSkin_Hero');
  static readonly handBookMagic = this.getId('handBookMagic');
  static readonly trailBoss = this.getId('trailBoss');
  static readonly ServerBoss = this.getId('ServerBoss');
  static readonly toyMakerCommonRedpoint = this.getId('toyMakerCommonRedpoint');
  static readonly toyMakerSeniorRedpoint = this.getId('toyMakerSeniorRedpoint');
  static readonly toyMakerGradeRewardRedpoint = this.getId('toyMakerGradeRewardRedpoint');
  static readonly toyMakerGradeRewardRedpoint_new = this.getId('toyMakerGradeRewardRedpoint_new');
  static readonly Hangup = this.getId('Hangup');
  static readonly HangupAchievementRewards = this.getId('HangupAchievementRewards');
  /**
   * First in the starting queue of `NoticeOrder`. While it is on and its node is active, it is
   * among the four that call, until the queue is changed by `urge` or `looked`.
   */
  static readonly HangupLeftBottomBtn = this.getId('HangupLeftBottomBtn');
  static readonly HangupEmoji = this.getId('HangupEmoji');
  static readonly HangupEmojiLock = this.getId('HangupEmojiLock');
  static readonly MailMain = this.getId('MailMain');
  /**
   * Second in the starting queue. After `looked` it goes to the end, and the places behind it each
   * move up by one.
   */
  static readonly GuildMain = this.getId('GuildMain');
  static readonly GuildManager = this.getId('GuildManager');
  static readonly GuildSignIn = this.getId('GuildSignIn');
  static readonly GuildApply = this.getId('GuildApply');
  static readonly GuildBoss = this.getId('GuildBoss');
  static readonly GuildSkill = this.getId('GuildSkill');
  static readonly GuildWarriorSkill = this.getId('GuildWarriorSkill');
  static readonly GuildEnchanterSkill = this.getId('GuildEnchanterSkill');
  static readonly GuildAssassinatorSkill = this.getId('GuildAssassinatorSkill');
  static readonly GuildPastorSkill = this.getId('GuildPastorSkill');
  static readonly GuildAssistorSkill = this.getId('GuildAssistorSkill');
  static readonly GuildShooterSkill = this.getId('GuildShooterSkill');
  static readonly GuildWar = this.getId('GuildWar');
  /**
   * A red point apart from `GuildWar`, in spite of the same label: an update of one does not touch
   * the other unless they are linked as parent and child.
   */
  static readonly GuildWarEntrance = this.getId('GuildWar');
  static readonly GuildWarApply = this.getId('GuildWarApply');
  static readonly GuildJuniorTab = this.getId('GuildJuniorTab');
  static readonly GuildSuperiorTab = this.getId('GuildSuperiorTab');
  static readonly GuildIconCreationTab = this.getId('GuildIconCreationTab');
  static readonly GuildAvatarCreationTab = this.getId('GuildAvatarCreationTab');
  /**
   * The label is shorter than the name, so a log shows GuildTransform for it.
   */
  static readonly GuildTransformEntrance = this.getId('GuildTransform');
  static readonly ToyTransform = this.getId('ToyTransform');
  /** The entrance to both. */
  static readonly HeroTransform = this.getId('HeroTransform');
  /**
   * Id 113. The constants go on counting from here to `Canyon` with 124, and the two arrays after
   * it take the next numbers.
   */
  static readonly Champion = this.getId('Champion');
  static readonly ChampionChallengeTimes = this.getId('ChampionChallengeTimes');
  static readonly DailyFortress = this.getId('DailyFortress');
  static readonly FriendPet = this.getId('FriendPet');
  static readonly FriendPetArrest = this.getId('FriendPetArrest');
  static readonly FriendPetInteract = this.getId('FriendPetInteract');
  static readonly FriendPetGrab = this.getId('FriendPetGrab');
  static readonly FriendPetWorkReward = this.getId('FriendPetWorkReward');
  /**
   * Ids 120 and 121 share one label. Merging the two lines would move each id that follows down by
   * one.
   */
  static readonly FriendPetWorkTimeMax = this.getId('FriendPetWorkReward');
  static readonly FriendPetBroadcastReward = this.getId('FriendPetBroadcastReward');
  static readonly FriendPetNewMail = this.getId('FriendPetNewMail');
  static readonly Canyon = this.getId('Canyon');

  /** By `ACTIVITY_ENTRANCE`. */
  static readonly ACTIVITY_ERANCE = [
    this.getId('ACTIVITY_ERANCE'),
    ...ENTRANCES.map((entrance) => this.getId(`ACTIVITY_ENTRANCE.${entrance}`)),
  ];

  /** By activity code. */
  static readonly ALL_ACTIVITY = [this.getId('ALL_ACTIVITY')];

  /**
   * The number from here on depends on how many entrances there are, since each took an id above.
   * With nine of them the entrances array holds 125 to 134, the activity array starts with 135,
   * and this line gets 136.
   */
  static readonly ACT_MIDAUTUMN_ENTRANCE = this.getId('ACT_MIDAUTUMN_ENTRANCE');
  static readonly ACT_LANTERN_ENTRANCE = this.getId('ACT_LANTERN_ENTRANCE');
  static readonly ACT_340 = this.getId('ACT_340');
  static readonly MIDAUTUMN_STORE = this.getId('MIDAUTUMN_STORE');
  /**
   * Labelled like the line before: 139 and 140 both read MIDAUTUMN_STORE, with nine entrances.
   */
  static readonly ACT_122_REDPOINT = this.getId('MIDAUTUMN_STORE');
  static readonly ACT_1122_REDPOINT = this.getId('ACT_1122_REDPOINT');
  static readonly ACT_344_REDPOINT = this.getId('ACT_344_REDPOINT');
  static readonly ACT_249_REDPOINT = this.getId('ACT_249_REDPOINT');
  static readonly COMMUNITY_WELFARE_ENTRANCE = this.getId('COMMUNITY_WELFARE_ENTRANCE');
  static readonly COMMUNITY_WELFARE_SIGN = this.getId('COMMUNITY_WELFARE_SIGN');
  static readonly COMMUNITY_WELFARE_TASK = this.getId('COMMUNITY_WELFARE_TASK');
  static readonly LIVE_STEAM_ENTRANCE = this.getId('LIVE_STEAM_ENTRANCE');
  /**
   * The label says TODAY where the name says ONCE; search a log for the label.
   */
  static readonly LIVE_STEAM_ONCE = this.getId('LIVE_STEAM_TODAY');
  /**
   * In the test this is the middle level: it has the two arenas as children and is itself a child
   * of `CampaignMenu`.
   */
  static readonly ArenaMain = this.getId('ArenaMain');
  static readonly ServerArena = this.getId('ServerArena');
  static readonly HANGUP_PLAYER = this.getId('HANGUP_PLAYER');
  static readonly PLAYER_AVATAR = this.getId('PLAYER_AVATAR');
  static readonly PLAYER_AVATAR_HERO = this.getId('PLAYER_AVATAR_HERO');
  static readonly PLAYER_AVATAR_HEROSKIN = this.getId('PLAYER_AVATAR_HEROSKIN');
  static readonly PLAYER_AVATAR_SUMMONERSKIN = this.getId('PLAYER_AVATAR_SUMMONERSKIN');
  /**
   * Has the label of `ArenaMain` but another id, so the children linked to `ArenaMain` do not
   * light this one.
   */
  static readonly Qualifying = this.getId('ArenaMain');
  static readonly QualifyingRewardEntrance = this.getId('QualifyingRewardEntrance');
  static readonly QualifyingDailyChallengeReward = this.getId('QualifyingDailyChallengeReward');
  static readonly QualifyingHLevelReward = this.getId('QualifyingHLevelReward');
  static readonly QualifyingChallengeTimes = this.getId('QualifyingChallengeTimes');
  static readonly QualifyingHangUpRewardReward = this.getId('QualifyingHangUpRewardReward');
  static readonly QualifyingAddRed = this.getId('QualifyingAddRed');
  static readonly AbyssMaze = this.getId('AbyssMaze');
  /**
   * Ninth in the starting queue of `NoticeOrder`; the fishing ids below are not in it and take no
   * turn unless a node joins with them.
   */
  static readonly Fishing_Entrance = this.getId('Fishing_Entrance');
  static readonly FishingRodTask = this.getId('FishingRodTask');
  static readonly FishingHookTask = this.getId('FishingHookTask');
  static readonly FishingLineTask = this.getId('FishingLineTask');
  static readonly FishingFloatTask = this.getId('FishingFloatTask');
  static readonly FishingDailyTask = this.getId('FishingDailyTask');
  static readonly FishingBoxProgressUpgrade1 = this.getId('FishingBoxProgressUpgrade1');
  static readonly FishingBoxProgressUpgrade2 = this.getId('FishingBoxProgressUpgrade2');
  static readonly FishingNewGround = this.getId('FishingNewGround');
  static readonly FishingLevelUpgrade = this.getId('FishingLevelUpgrade');
  static readonly FishingHandBookEntrance = this.getId('FishingHandBookEntrance');
  static readonly FishingHandBookEntranceNew = this.getId('FishingHandBookEntranceNew');
  static readonly FishingNewBait = this.getId('FishingNewBait');
  static readonly FishingPowerFull = this.getId('FishingPowerFull');
  static readonly FishingHasFish = this.getId('FishingHasFish');
  static readonly FishingNewBoxFish = this.getId('FishingNewBoxFish');
  static readonly FishTankEntrance = this.getId('FishTankEntrance');
  static readonly FishTankType1 = this.getId('FishTankType1');
  static readonly FishTankType2 = this.getId('FishTankType2');
  static readonly FishTankType3 = this.getId('FishTankType3');
  static readonly FishTankType4 = this.getId('FishTankType4');
  static readonly TouTiaoCollect = this.getId('TouTiaoCollect');
  static readonly BindPhone1 = this.getId('BindPhone1');
  static readonly GameHallEntrance = this.getId('GameHallEntrance');

  /** By number of the mini game. */
  static readonly MINIGAME = [this.getId('MINIGAME')];

  /**
   * The array above took just one id for itself, so the count goes on directly: 188 there and 189
   * here, with nine entrances.
   */
  static readonly ChatHangupView = this.getId('ChatHangupView');
  static readonly ChatSamserverChannel = this.getId('ChatSamserverChannel');
  static readonly ChatGuildChannel = this.getId('ChatGuildChannel');
  static readonly ChatZoneChannel = this.getId('ChatZoneChannel');
  static readonly ACT_407_ENTRANCE = this.getId('ACT_407_ENTRANCE');
  /**
   * The test expects 194 here: 124 up to `Canyon`, 10 for the entrances, 1 for the activities, 52
   * single ones, 1 for the mini games and 6 from `ChatHangupView` to this line. A new entrance
   * shifts it as well.
   */
  static readonly ACT_1407_ENTRANCE = this.getId('ACT_1407_ENTRANCE');
  /**
   * Gets 195 with nine entrances, and the first activity or mini game asked for at run time then
   * gets 196. A line added below moves only those later numbers.
   */
  static readonly HeroTransformStep = this.getId('HeroTransformStep');
}
