/*
 * Turns an asset path into a picture, whatever the path. The path is first reduced to a key, which
 * is looked up in one large table of finished pictures; failing that, a list of patterns is tried
 * from top to bottom, and the first that fits builds a picture from the matched part of the key.
 * The table is put together when the module loads, by spreading many smaller tables into one
 * object. A key that occurs in two of them keeps the value spread last, so moving a line in that
 * list can change which picture wins.
 */
import { pictureKey } from '#engine/assets/Manifest';
import { alone, onTile, under } from '#content/art/draw/compose';
import { own } from '#content/art/draw/own';
import type { Picture } from '#content/art/draw/Picture';
import { FISH_PICTURES } from '#content/art/fish/roster';
import { GAME_PICTURES } from '#content/art/games/index';
import { AQUARIUM_PICTURES } from '#content/art/fishing/aquarium';
import { GROUND_PICTURES } from '#content/art/fishing/grounds';
import { TACKLE_PICTURES } from '#content/art/fishing/tackle';
import { WASHING_PICTURES } from '#content/art/fishing/washing';
import { bust } from '#content/art/models/portraits';
import { JOBS } from '#content/art/homeland/jobs';
import { KENNELS } from '#content/art/homeland/kennels';
import { WIRES } from '#content/art/homeland/wires';
import { NEIGHBOURS } from '#content/art/homeland/pots';
import { HOMELAND } from '#content/art/homeland/furniture';
import { OFFER_PICTURES } from '#content/art/offers/index';
import { BEACH } from '#content/art/presents/beach';
import { BOUQUET } from '#content/art/presents/bouquet';
import { MAGPIES } from '#content/art/presents/magpies';
import { DYE_WORKS } from '#content/art/presents/dyeWorks';
import { BENCH, FESTIVAL_MONEY, PACKETS, VINE_PICTURES } from '#content/art/presents/bench';
import { RACE_PICTURES } from '#content/art/races/index';
import { PLACE_PICTURES } from '#content/art/places/places';
import { road } from '#content/art/props/people';
import { NAMED_PROPS, propOf } from '#content/art/props/props';
import { ALBUM } from '#content/art/pictures/album';
import { arena } from '#content/art/pictures/arena';
import { ARENA_LIGHTS } from '#content/art/pictures/arenaLights';
import { MAGICALS } from '#content/art/pictures/magicals';
import { BATHHOUSE } from '#content/art/pictures/bathhouse';
import { GUILD_HOUSE } from '#content/art/pictures/guildHouse';
import { STAGE_HOUSE } from '#content/art/pictures/stageHouse';
import { VOUCHER_LINES } from '#content/art/pictures/voucherLines';
import { BATTLE_PICTURES } from '#content/art/pictures/battle';
import { BEDROOM } from '#content/art/pictures/bedroom';
import { BUNK_ROOM } from '#content/art/pictures/bunkRoom';
import { BEST_BED } from '#content/art/pictures/bestBed';
import { BIG_WHEEL } from '#content/art/pictures/bigWheel';
import { BLACK_MARKET } from '#content/art/pictures/blackMarket';
import { CIRCUS_RING } from '#content/art/pictures/circusRing';
import { CLOAKROOM } from '#content/art/pictures/cloakroom';
import { CHAT_LANE } from '#content/art/pictures/chatLane';
import { CANYON_GIFTS } from '#content/art/pictures/canyonGifts';
import { CHAMPION_TOWER } from '#content/art/pictures/championTower';
import { CHOIR } from '#content/art/pictures/choir';
import { RUINS } from '#content/art/pictures/ruins';
import { COMMON_PICTURES, RANKS } from '#content/art/pictures/common';
import { DENIM_BAG } from '#content/art/pictures/denimBag';
import { DRESSER } from '#content/art/pictures/dresser';
import { FAIR } from '#content/art/pictures/fair';
import { FAIR_RAILWAY } from '#content/art/pictures/hub/fairRailway';
import { DAY_TABLE } from '#content/art/pictures/hub/dayTable';
import { GIFT_CASES } from '#content/art/pictures/hub/giftCases';
import { MOOSE } from '#content/art/pictures/hub/moose';
import { PARADE } from '#content/art/pictures/hub/parade';
import { POST_OFFICE } from '#content/art/pictures/hub/postOffice';
import { STAMP_SHEET } from '#content/art/pictures/hub/stampSheet';
import { GROUNDS } from '#content/art/pictures/hub/ground';
import { FEATURE_PICTURES, poster } from '#content/art/pictures/features';
import { FOOD_CANNON } from '#content/art/pictures/foodCannon';
import { FORMATION } from '#content/art/pictures/formation';
import { HEN_HOUSE } from '#content/art/pictures/henHouse';
import { HERO_ROOMS } from '#content/art/pictures/heroRooms';
import { LEVEL_ROOFS } from '#content/art/pictures/levelRoofs';
import { EMPTY_SCENES } from '#content/art/pictures/emptyScenes';
import { FISH_BOOK } from '#content/art/pictures/fishBook';
import { HERO_STAGE } from '#content/art/pictures/heroStage';
import { HOME_PICTURES } from '#content/art/pictures/home';
import { LAMP_ATTIC } from '#content/art/pictures/lampAttic';
import { LANTERNS } from '#content/art/pictures/lantern';
import { LAUNDRY } from '#content/art/pictures/laundry';
import { TOY_DOCTOR } from '#content/art/pictures/toyDoctor';
import { CHAPTER_END } from '#content/art/pictures/chapterEnd';
import { LOOT_BOARD } from '#content/art/pictures/lootBoard';
import { LIVING_STATUE } from '#content/art/pictures/livingStatue';
import { LOGIN_DAYS } from '#content/art/pictures/loginDays';
import { LOGIN_PICTURES } from '#content/art/pictures/login';
import { GUILD_BOSS } from '#content/art/pictures/guildBoss';
import { GUILD_TRAINING } from '#content/art/pictures/guildTraining';
import { GUILD_VILLAGE } from '#content/art/pictures/guildVillage';
import { MATTRESSES } from '#content/art/pictures/mattresses';
import { MAZE_STONES } from '#content/art/pictures/mazeStones';
import { MODE_STREET } from '#content/art/pictures/modeStreet';
import { MAIL_PICTURES } from '#content/art/pictures/mail';
import { MERRY_GO_ROUND } from '#content/art/pictures/merryGoRound';
import { NIGHT_PICNIC } from '#content/art/pictures/nightPicnic';
import { NIGHT_TRAM } from '#content/art/pictures/nightTram';
import { onlooker, ONLOOKERS } from '#content/art/pictures/onlookers';
import { BOARD } from '#content/art/pictures/events/board';
import { FERRY } from '#content/art/pictures/events/ferry';
import { STALLS } from '#content/art/pictures/events/stalls';
import { GARDEN } from '#content/art/pictures/events/garden';
import { CANS } from '#content/art/pictures/events/cans';
import { CHANGER } from '#content/art/pictures/events/changer';
import { RIVER } from '#content/art/pictures/events/river';
import { PRAYER } from '#content/art/pictures/events/prayer';
import { DUMPLINGS } from '#content/art/pictures/events/dumplings';
import { EVENT_MONEY } from '#content/art/pictures/events/money';
import { PET_SHOP } from '#content/art/pictures/petShop';
import { PASSENGERS } from '#content/art/pictures/passengers';
import { PERSONAL_PICTURES } from '#content/art/pictures/personal';
import { ROOF_CINEMA } from '#content/art/pictures/roofCinema';
import { QUALIFYING } from '#content/art/pictures/qualifying';
import { scene } from '#content/art/pictures/scenes';
import { STAMP_BOOK } from '#content/art/pictures/stampBook';
import { SKILL_PICTURES } from '#content/art/pictures/skills';
import { tablePicture } from '#content/art/pictures/tables';
import { STORY } from '#content/art/pictures/story';
import { SIEGE } from '#content/art/pictures/siege';
import { SKY_LANTERNS } from '#content/art/pictures/skyLanterns';
import { TAILOR } from '#content/art/pictures/tailor';
import { TEA_HOUSE } from '#content/art/pictures/teaHouse';
import { TASK_STREET } from '#content/art/pictures/taskStreet';
import { TILL } from '#content/art/pictures/till';
import { TOY_HOME } from '#content/art/pictures/toyHome';
import { TOY_TAILOR } from '#content/art/pictures/toyTailor';
import { TRAINING_BOOK } from '#content/art/pictures/trainingBook';
import { TOY_BOXES } from '#content/art/pictures/toyShop/box';
import { TOY_MACHINE } from '#content/art/pictures/toyShop/machine';
import { street } from '#content/art/pictures/toyShop/street';
import { hash, thingFor } from '#content/art/pictures/words';
import { button, card, frame, tab } from '#content/art/ui/kit';
import { TRAIL_MAP } from '#content/art/pictures/trailMap';
import { WASHING_LINE } from '#content/art/pictures/washingLine';
import { WARDROBE } from '#content/art/pictures/wardrobe';
import { KIT } from '#content/art/ui/pieces';
import { THEME_PIECES } from '#content/art/ui/themes/pieces';

/** Faces for the chat, in the order of their numbers. */
const FACES = [
  'grinning-face',
  'face-with-tears-of-joy',
  'smiling-face-with-heart-eyes',
  'winking-face',
  'smiling-face-with-sunglasses',
  'thinking-face',
  'crying-face',
  'loudly-crying-face',
  'angry-face',
  'sleeping-face',
  'partying-face',
  'pleading-face',
  'zany-face',
  'shushing-face',
  'hugging-face',
  'star-struck',
  'face-screaming-in-fear',
  'yawning-face',
  'money-mouth-face',
  'nerd-face',
  'smirking-face',
  'confused-face',
  'flushed-face',
  'melting-face',
  'saluting-face',
  'clown-face',
  'ghost',
  'thumbs-up',
  'clapping-hands',
  'red-heart',
];

/** Pictures with a recipe of their own. */
export const NAMED: Record<string, Picture> = {
  ...BEDROOM,
  ...BUNK_ROOM,
  ...MATTRESSES,
  ...WASHING_LINE,
  ...under('resources/ui/kit/', KIT),
  ...THEME_PIECES,
  ...ONLOOKERS,
  ...LOOT_BOARD,
  ...CHAPTER_END,
  ...FISH_PICTURES,
  ...GROUND_PICTURES,
  ...TACKLE_PICTURES,
  ...WASHING_PICTURES,
  ...AQUARIUM_PICTURES,
  ...HOMELAND,
  ...NEIGHBOURS,
  ...WIRES,
  ...KENNELS,
  ...JOBS,
  ...PLACE_PICTURES,
  ...NAMED_PROPS,
  ...COMMON_PICTURES,
  ...PERSONAL_PICTURES,
  ...RANKS,
  ...HOME_PICTURES,
  ...LOGIN_PICTURES,
  ...FEATURE_PICTURES,
  ...HERO_STAGE,
  ...DRESSER,
  ...TAILOR,
  ...FORMATION,
  ...STORY,
  ...FAIR,
  ...FOOD_CANNON,
  ...STAMP_BOOK,
  ...TRAINING_BOOK,
  ...SKY_LANTERNS,
  ...LANTERNS,
  ...LAUNDRY,
  ...CHAT_LANE,
  ...GUILD_BOSS,
  ...GUILD_TRAINING,
  ...GUILD_VILLAGE,
  ...MAIL_PICTURES,
  ...TOY_DOCTOR,
  ...BATTLE_PICTURES,
  ...SKILL_PICTURES,
  ...PET_SHOP,
  ...BIG_WHEEL,
  ...BEST_BED,
  ...PASSENGERS,
  ...TOY_HOME,
  ...TOY_TAILOR,
  ...NIGHT_PICNIC,
  ...HEN_HOUSE,
  ...OFFER_PICTURES,
  ...LOGIN_DAYS,
  ...NIGHT_TRAM,
  ...CIRCUS_RING,
  ...ROOF_CINEMA,
  ...BATHHOUSE,
  ...TILL,
  ...GUILD_HOUSE,
  ...STAGE_HOUSE,
  ...VOUCHER_LINES,
  ...MERRY_GO_ROUND,
  ...GROUNDS,
  ...FAIR_RAILWAY,
  ...STAMP_SHEET,
  ...FISH_BOOK,
  ...EMPTY_SCENES,
  ...LEVEL_ROOFS,
  ...HERO_ROOMS,
  ...MODE_STREET,
  ...POST_OFFICE,
  ...PARADE,
  ...MOOSE,
  ...DAY_TABLE,
  ...GIFT_CASES,
  ...RACE_PICTURES,
  ...BENCH,
  ...BEACH,
  ...BOUQUET,
  ...MAGPIES,
  ...DYE_WORKS,
  ...FESTIVAL_MONEY,
  ...PACKETS,
  ...VINE_PICTURES,
  ...DENIM_BAG,
  ...TRAIL_MAP,
  ...LIVING_STATUE,
  ...BLACK_MARKET,
  ...WARDROBE,
  ...MAGICALS,
  ...LAMP_ATTIC,
  ...TOY_BOXES,
  ...TOY_MACHINE,
  ...EVENT_MONEY,
  ...RIVER,
  ...PRAYER,
  ...DUMPLINGS,
  ...CANS,
  ...CHANGER,
  ...GARDEN,
  ...STALLS,
  ...FERRY,
  ...BOARD,
  ...TASK_STREET,
  ...TEA_HOUSE,
  ...CLOAKROOM,
  ...ALBUM,
  ...Object.fromEntries(
    FACES.map((face, i) => [`chat/new_ui/emoji/bq_icon_expression${String(i + 1).padStart(2, '0')}`, alone(face, 52)]),
  ),
  'battle/bg/common_bg_zjmcj1': arena(),
  'battle/bg/jiayuan_bg_zdcj': scene('home'),
  'battle/bg/jingjichang_bg_zdcj': arena(),
  ...ARENA_LIGHTS,
  ...CANYON_GIFTS,
  ...CHAMPION_TOWER,
  ...CHOIR,
  ...MAZE_STONES,
  ...SIEGE,
  ...RUINS,
  ...GAME_PICTURES,
  ...QUALIFYING,
  'rank/new_ui/road': road,
  'toyMaker/bg/street': street,
};

/**
 * Backdrops for keys that look like a background but have no picture of their own. The hash of the
 * key picks one, so the same key gets the same name as long as this list stays as it is; adding,
 * removing or moving a name reshuffles many backdrops at once. A hash of 13 gives 13 % 8 = 5,
 * which is the sky. A hash of -13 gives the same through Math.abs; without it the remainder would
 * be -5, the lookup would yield undefined, and the exclamation mark would hide that from the type
 * checker.
 */
const WALLPAPERS = ['meadow', 'market', 'garden', 'dojo', 'beach', 'sky', 'city', 'home'];

/** For families of names; the first that fits decides. */
const RULES: [pattern: RegExp, make: (rest: string, key: string) => Picture][] = [
  [/^shuzhi\/(?:shuzhi\/)?(.+)$/, tablePicture],
  [/^(?:heroBust|fashion|fairylandHero)\/(.+)$/, (name) => bust(name.replace(/\W+/g, '_'))],
  [/^resources\/ui\/props\/(.+)$/, propOf],
  [/^resources\/ui\/onlookers\/(.+)$/, onlooker],
  [/^chat\/new_ui\/emoji\/bq_icon_expression(\d+)$/, (number) => alone(FACES[Number(number) % FACES.length]!, 52)],
  [/moduleOpen\/common_gnkq_(.+)$/, (name) => alone(thingFor(name), 120)],
  [/^ext_ui\/activity\/title\/(.+)$/, (name) => alone(thingFor(name), 110)],
  [/^ext_ui\/activity\/entranceIcon\/(.+)$/, (name) => onTile(thingFor(name))],
  [
    /^ext_ui\/(?:activity\/(?:title|ext)|announcement)\/(.+)$/,
    (name) => poster(['#FFE9A8', '#FFB93A'], '#9C5A12', thingFor(name), 680, 220),
  ],
  [/^activity\/new_ui\/(?:16|34|405)\/(.+)$/, (name) => poster(['#FFE0C8', '#FF9F6B'], '#9A4312', thingFor(name), 660, 300)],
  [/(?:^|[/_])bg(?:_|\/|$)/, (_, key) => scene(WALLPAPERS[Math.abs(hash(key)) % WALLPAPERS.length]!)],
  [/(?:yeqian|biaoqian|tab)\w*?(\d?)$/, (number) => tab(number === '1')],
  [/(?:btn|bth)_[^/]*(?:anniu|annu)[^/]*$/, () => button('yellow')],
  [/(?:kuang|frame)\w*?(\d?)$/, (number) => frame(Number(number) % 8 || 1)],
  [/(?:diban|ditiao|liebiao|list|ditu|_di)\d*$/, () => card()],
  [/(?:btn|bth)_([^/]+)$/, (name) => onTile(thingFor(name))],
  [/([^/]+)$/, (name) => alone(thingFor(name), 96)],
];

/** The picture of any path: its own recipe, that of its family, or one guessed from its words. */
export function pictureFor(path: string): Picture {
  // Both the table and the patterns work on this key, not on the path as it was passed in. New
  // entries and new patterns therefore have to be written in the form that pictureKey returns, or
  // they will not be found.
  const key = pictureKey(path);
  // Exact names go first, so a single picture can be taken out of its family without touching the
  // patterns. The ticket of the pet shop shows it: its key, shuzhi/item_ticket, also fits the
  // first pattern, yet tablePicture is not asked because the table already has an entry. The chat
  // faces are filed here too, numbered from 1 and padded to two digits, so expression01 is the
  // grinning face and expression30 the red heart.
  const named = own(NAMED, key);
  // The object from the table is handed out itself, not a copy. Two calls with the same key share
  // it, so a caller that changed its size or body would change it for everyone after.
  if (named) return named;
  // Many keys fit more than one pattern, so narrow patterns have to stand above broad ones. A name
  // like btn_anniu fits both the plain button and the later rule that puts a thing on a tile; with
  // those two swapped, it would become a tile. In the same way, a key under shuzhi/ goes to
  // tablePicture even if its last part begins with bg_. The last pattern accepts whatever follows
  // the final slash, so a rule added below it would almost never get a turn.
  for (const [pattern, make] of RULES) {
    // The patterns carry no g or y flag, so exec starts at the beginning of the key on every call.
    // With such a flag a pattern would remember where it last matched, and the result would depend
    // on the key looked up before. Patterns that begin with a caret are tied to a folder, while
    // the others may match deep inside a key.
    const match = pattern.exec(key);
    // Some patterns capture nothing, such as those for backgrounds and cards, and their group is
    // undefined; the fallback keeps the promise that rest is a string. Where a digit is captured
    // at the end, only the last one counts: kuang3 gives frame 3, and kuang12 gives frame 2. Since
    // frames are taken modulo 8 and 0 is replaced by 1, kuang8 gives frame 1. Unlike the pictures
    // in the table, these are asked for anew on each call, because nothing here stores the result.
    if (match) return make(match[1] ?? '', key);
  }
  // Reached only if the key is empty or ends in a slash and no earlier pattern took it, since the
  // last pattern needs one character after the final slash. It means the function returns a
  // picture for every key and never undefined, so a misspelt path shows up as an odd picture, not
  // as an error.
  return alone('framed-picture', 96);
}
