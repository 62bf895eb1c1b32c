/*
 * Derives from one list of places both the rows that lead a player somewhere and the rows that
 * announce an opened module. A third table links currencies and kinds of entity to the places
 * where they are found. The module number ties all of this together: it is the id of a way, the id
 * of an opening and what the `ways` lists name.
 */
import { MainWayLO } from '#client/config/lo/MainWayLO';
import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import { WayLO } from '#client/config/lo/WayLO';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { ITEM } from '#content/tables/items/codes';
import { sourcesOf } from '#content/tables/items/sources';
import { rowsOf } from '#content/tables/rows';

/**
 * The picture is a bare name that gets a different prefix in each table: 'coin' becomes
 * `item_coin` for a way and `ui/moduleOpen/common_gnkq_coin` for an opening, so both images have
 * to exist.
 */
type Place = [module: Module, name: string, picture: string];

/** The places that a player knows by name. */
const PLACES: Place[] = [
  [Module.Risk, '冒险', 'crossed-swords'],
  [Module.Hero, '宠物', 'paw-prints'],
  [Module.Bag, '背包', 'backpack'],
  [Module.Gashapon, '宠物店', 'ticket'],
  [Module.TouchGoldHand, '点金手', 'coin'],
  [Module.CrystalTower, '水晶塔', 'gem-stone'],
  [Module.Equip, '装备', 'shield'],
  [Module.Summoner, '小队长', 'magic-wand'],
  [Module.Champion, '荣耀之塔', 'trophy'],
  [Module.Friend, '好友', 'busts-in-silhouette'],
  [Module.HangUpSystemTurret, '料理炮台', 'pot-of-food'],
  [Module.Guild, '联盟', 'castle'],
  [Module.DailyFortress, '远古遗迹', 'crescent-moon'],
  [Module.ToyMaker, '玩具机', 'teddy-bear'],
  [Module.FriendHome, '家园', 'house-with-garden'],
  [Module.Fishing, '钓鱼', 'fishing-pole'],
  [Module.GuildWar, '枕头大战', 'crossed-flags'],
  [Module.GuildTranscript, '联盟首领', 'triangular-flag'],
  [Module.SeasonArena, '竞技赛', 'stadium'],
  [Module.Rune, '符文', 'diya-lamp'],
  [Module.Shop, '黑市', 'convenience-store'],
  [Module.TrialBoss, '怪兽入侵', 'ogre'],
  [Module.MiniGameMgr, '小游戏', 'video-game'],
  [Module.Canyon, '狗神保卫战', 'national-park'],
  [Module.Magical, '神器', 'amphora'],
  [Module.AbyssMaze, '深渊迷宫', 'hole'],
  [Module.Qualifying, '排位赛', 'sports-medal'],
  [Module.HeroTransform, '宠物改造', 'battery'],
  [Module.ServerArena, '跨服竞技场', 'globe-showing-asia-australia'],
  [Module.BattleFormation4, '第四支队伍', 'dog-face'],
  [Module.BattleFormation5, '第五支队伍', 'lion'],
  [Module.Task, '任务', 'clipboard'],
];

/** Doors that one finds by oneself, or to which the guide leads: a line on the ribbon says that they are open, no window. */
const ON_THE_RIBBON = [
  Module.Hero, Module.Bag, Module.Task, Module.TouchGoldHand, Module.CrystalTower, Module.Summoner, Module.Champion, Module.Friend, Module.Shop,
  Module.DailyFortress, Module.ToyMaker, Module.GuildTranscript,
];

/**
 * Shortens the entity type that the currency rows below share.
 */
const { EEntityTypeMoney: Money } = Entity;

/**
 * Since a module serves as the row id, it may stand in PLACES only once. The modules written out
 * in `ways` all have an entry there; one without would point to no row of WayLO. Code 0 stands for
 * a whole entity type, while the currency rows name one code each. An opening with an empty
 * viewName gets no window, and the others name 'HangUpView': Module.Hero is on the ribbon list and
 * gets '', Module.Guild is not and gets the window. Module.Risk has a way but no opening.
 */
export const wayTables = [
  rowsOf(WayLO, PLACES.map(([id, name, picture]) => ({ id, name, icon: `item_${picture}`, moduleId: id }))),
  rowsOf(MainWayLO, [
    { id: 1, type: Money, code: Currency.EPropertyTypeGold, ways: [Module.TouchGoldHand, Module.Risk, Module.DailyFortress] },
    { id: 2, type: Money, code: Currency.EPropertyTypeDiamond, ways: [Module.Task, Module.Risk, Module.Champion] },
    { id: 3, type: Money, code: Currency.EPropertyTypeDevote, ways: [Module.Guild] },
    { id: 4, type: Money, code: Currency.EPropertyTypeCrystalTower, ways: [Module.CrystalTower] },
    { id: 5, type: Money, code: Currency.EPropertyTypeFishGoldMoney, ways: [Module.Fishing] },
    // All of a kind.
    { id: 6, type: Entity.EEntityTypeHero, code: 0, ways: [Module.Gashapon, Module.Risk] },
    { id: 7, type: Entity.EEntityTypeRune, code: 0, ways: [Module.Risk] },
    { id: 8, type: Entity.EEntityTypeHeroArtifact, code: 0, ways: [Module.ToyMaker] },
    { id: 9, type: Entity.EEntityTypeMagical, code: 0, ways: sourcesOf(ITEM.magicalChip) },
  ]),
  // What opens is announced on the home screen; the campaign has been there from the start.
  rowsOf(ModuleOpenLO, PLACES.filter(([module]) => module !== Module.Risk).map(([moduleId, name, picture]) => ({
    id: moduleId, moduleId, pic: `ui/moduleOpen/common_gnkq_${picture}`, name, viewName: ON_THE_RIBBON.includes(moduleId) ? '' : 'HangUpView',
  }))),
];
