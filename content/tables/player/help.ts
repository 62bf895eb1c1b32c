/*
 * Writes the help pages of the game, with their numbers drawn from the content tables and the
 * client rules. On loading, the constants first pick single values out of tables, constants and
 * JSON columns; then `PAGES` weaves them into sentences, and `helpRows` turns each page into a
 * row. The templates are filled in as soon as `PAGES` is evaluated, so whatever they name has to
 * be declared above it. Several pages speak for a whole table through its first row, which makes
 * the order of rows in those tables matter here.
 */
import { AbyssMazeConditionLO } from '#client/config/lo/AbyssMazeConditionLO';
import { DailyFortressChapterLO } from '#client/config/lo/DailyFortressChapterLO';
import { DailyFortressStageLO } from '#client/config/lo/DailyFortressStageLO';
import { EntranceTimeLO } from '#client/config/lo/EntranceTimeLO';
import { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { GashaponEntryLO } from '#client/config/lo/GashaponEntryLO';
import { GashaponTimesLO } from '#client/config/lo/GashaponTimesLO';
import { GuildWarBreakBloodLO } from '#client/config/lo/GuildWarBreakBloodLO';
import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { HeroTransformLO } from '#client/config/lo/HeroTransformLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { ShopWorkLO } from '#client/config/lo/ShopWorkLO';
import { TouchGoldHandRewardsLO } from '#client/config/lo/TouchGoldHandRewardsLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { HeroRaceType_Hero_Enum as Race } from '#client/proxy/proto/HeroProto';
import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import { ARENA_TICKETS, RIVALS } from '#client/rules/arena';
import { BOSS_TRIES, FEARED, fearsOn } from '#client/rules/boss';
import { EASY_GIFTS } from '#client/rules/canyon';
import { AT_HOME, FORTRESS } from '#client/rules/dailyFortress';
import { HAMS_A_DAY, HELP_SECONDS, MOST_HELPERS } from '#client/rules/friend';
import { LONGEST_ABSENCE } from '#client/rules/guild';
import { ROUNDS, seasonPhases, warPoints } from '#client/rules/guildWar';
import { DRAUGHT, KEYS, REST } from '#client/rules/abyssMaze/board';
import { CATCH_POWER, JOB, PURSE } from '#client/rules/friendPet';
import { QUALIFYING } from '#client/rules/qualifying';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { TOUCH_SECONDS } from '#client/rules/touchGold';
import { grabsUntilSure, MOST_GRABS } from '#client/rules/toyMaker';
import { constantOf } from '#content/tables/constants';
import { INCOME } from '#content/tables/curves';
import { fishTables } from '#content/tables/fishing/fish';
import { transformTables } from '#content/tables/hero/transform';
import { tappingTables } from '#content/tables/hangup/tapping';
import { ITEM } from '#content/tables/items/codes';
import { gashaponTables } from '#content/tables/items/gasha';
import { itemTables } from '#content/tables/items/items';
import { shopTables } from '#content/tables/items/shop';
import { mazeTables } from '#content/tables/modes/abyssMaze';
import { FIRST_CHIPS } from '#content/tables/modes/champion';
import { fortressTables } from '#content/tables/modes/dailyFortress';
import { entranceTables } from '#content/tables/modes/entrances';
import { guildTables } from '#content/tables/player/guild';
import { helpRows, inHours, inMinutes, percent, weekdays, type Page } from '#content/tables/player/helpRows';
import { touchGold } from '#content/tables/player/touchGold';
import { rowsIn } from '#content/tables/rows';
import { RACES } from '#content/tables/skills/conditionWords';
import { moduleOfActivity } from '#client/rules/unlock';

/** Besides modules and activities the two notices of the recharge page. */
const PAYMENT_NOTICE = 100001;
/**
 * Both notices share one range of ids with the modules in `PAGES`, so neither number may be a
 * module's.
 */
const TRADE_NOTICE = 100002;

/**
 * Takes the first row, so the entry for recruiting pets has to stay at the head of its table. Its
 * `freeCd` is in seconds and goes through `inHours`.
 */
const [petShop] = rowsIn(gashaponTables, GashaponEntryLO);
const presents = rowsIn(gashaponTables, GashaponTimesLO).map(({ times }) => times);
/**
 * A factor of 1 is the ordinary outcome and no luck, so it is left out. From factors 1, 2 and 5
 * the page would make 2倍、5倍, the last 倍 coming from the sentence itself.
 */
const lucks = rowsIn([touchGold], TouchGoldHandRewardsLO).map(({ critTimes }) => critTimes).filter((times) => times > 1);
const [touchFilms] = constantOf<[times: number]>('TouchGoldHandAdTimes');
/**
 * The first shop stands for the black market. Its two waiting times differ: one brings new goods,
 * the other saves up a free refresh.
 */
const [market] = rowsIn(shopTables, ShopWorkLO);
/**
 * The page names one cooking time for all dishes, that of the first row, so it holds as long as
 * the dishes take equally long.
 */
const [dish] = rowsIn(tappingTables, HangUpTurretLO);
/**
 * All chapters are kept, since the page lists for each its weekdays and the race it favours.
 */
const ruins = rowsIn(fortressTables, DailyFortressChapterLO);
const [ruinStage] = rowsIn(fortressTables, DailyFortressStageLO);
/**
 * A reward is a triple with the amount in third place, and the two gaps skip what comes before it.
 * The page promises this number for the first win on every stage, so each stage's first reward has
 * to begin with the same tickets.
 */
const [[, , firstTickets]] = JSON.parse(ruinStage!.firstReward!) as [RewardTriple];
const [mazeGate] = rowsIn(mazeTables, AbyssMazeConditionLO);
/**
 * How many chips make one artifact is kept in the item's effect, as JSON text. The `!` only quiets
 * the compiler: if the item were gone, loading would stop here with an error instead of printing a
 * wrong number.
 */
const { compoundNum: chipsOfMagical } = JSON.parse(rowsIn(itemTables, ItemLO).find(({ id }) => id === ITEM.magicalChip)!.effect!) as { compoundNum: number };
/**
 * The order is fixed by the constant: first the most keys one can hold, then the seconds until the
 * next.
 */
const [mostKeys, keySeconds] = constantOf<[most: number, seconds: number]>('ChampionKeys');
/**
 * Again the third place of the first reward, here the price in diamonds of choosing another
 * talent.
 */
const [[, , anotherTalent]] = constantOf<[RewardTriple]>('HeroTransformResetCosts');
/**
 * Grounds with no unlock level, or with 0, are open from the start and drop out, so the page names
 * only the levels that open something new.
 */
const grounds = rowsIn(fishTables, FishingGroundLO).map(({ unlockLevel }) => unlockLevel).filter(Boolean);

/** The arena's day, and that of whatever ends with it. */
const [[[arenaOpens], [arenaCloses]]] = JSON.parse(rowsIn(entranceTables, EntranceTimeLO).find(({ id }) => id === Module.SeasonArena)!.timeConfig!) as [[[number], [number]]];

/**
 * Rows with chips are the break-throughs that finish a part of the body. The page takes the first
 * and the last of them for the shortest and longest wait, so the table has to keep them in order.
 */
const breakThroughs = rowsIn(transformTables, HeroTransformLO).filter(({ chips }) => chips);
/**
 * Counts the charging steps of section 1 alone, without its break-through. The page says this
 * number of every part, so all sections need equally many steps.
 */
const stepsOfStage = rowsIn(transformTables, HeroTransformLO).filter(({ section, chips }) => section === 1 && !chips).length;

/**
 * Gives the time of day as HH:MM. Whole days are cut off first: 336600 seconds are three days and
 * 77400 seconds, which reads 21:30. `toISOString` writes UTC, so the time zone of the machine that
 * builds the tables doesn't shift the hour.
 */
const time = (seconds: number): string => new Date((seconds % DAY_SECONDS) * 1000).toISOString().slice(11, 16);
/**
 * A model season that begins at 0, so that the starts of its phases can be read as times of day.
 * That fits only seasons that begin at midnight.
 */
const warPhases = seasonPhases({ begins: 0, isShort: false });
/**
 * Takes the first phase with the status, and its hour stands for every evening of the week. A
 * status that the season doesn't have would throw on loading.
 */
const warTime = (status: Status): string => time(warPhases.find((phase) => phase.status === status)!.startDt);

/**
 * The test of the help pages finds this list by its name, so under another name typed numbers
 * would slip past it. A written 每天3次 fails there, while a number filled in through a template
 * passes. Titles appear in the order in which they are written. Factors are told as what they add:
 * `percent(FEARED - 1)` makes 50% of 1.5. The points for a lane are asked for as a defeat with one
 * lane taken, which is right only while a defeat itself brings none.
 */
const PAGES: [id: number, page: Page][] = [
  [moduleOfActivity(8), {
    签到: ['日历数的是你来过几天，不是今天几号：隔几天再来，也接着上次那一页。', '点一下亮着的那一页，就能领取。每天翻一页。'],
    换月: ['到了下个月，日历从第一页重新开始。'],
  }],
  [moduleOfActivity(342), {
    拼团: ['全镇围着一口锅，人越多越便宜。', '价钱按你下单那一刻算，之后再降也不退差价。'],
    加菜: ['锅边坐够了人，就揭开一道新菜。有的不要钱，记得来端。'],
  }],
  [Module.TouchGoldHand, {
    得到: [`每次击掌，立刻得到${inHours(TOUCH_SECONDS)}小时的挂机金币。`, `手气好时，这一次的金币变成${lucks.join('倍、')}倍。`],
    次数: ['每天第一次免费，之后花点券，越点越贵。特权等级越高，能点的次数越多。', '次数到半夜重新算起，没用完的不会留到明天。'],
    翻倍: [`点完之后看一段广告，刚才的金币再来一份，每天${touchFilms}次。`],
  }],
  [Module.HangUpSystemTurret, {
    料理炮台: ['小队长端起锅，朝小怪们开火：你不点屏幕，他也会自己打。', `一道料理管${inHours(dish!.time)}小时；同一道再投一份，时间会接上去。`],
    换菜: ['换上另一道料理，锅里剩下的就倒掉了。'],
  }],
  [Module.Hero, {
    图鉴: ['见过的宠物、玩具、神器和皮肤，都有一张邮票。剪影是还没遇见的，票面上写着去哪里找。', '点一下邮戳，收下它的积分，邮票就有了颜色。每多一颗星，可以再盖一次。'],
    积分: ['积分攒够了，礼物盒里有奖励。', '哪怕后来送走了，盖过的章也一直在。'],
  }],
  [Module.HeroGaCha, {
    得到: ['招财猫的肚子里装满灯笼，每盏里都有宠物或道具。', '已经认识的宠物会化作他的碎片，可以用来升星。', '主线走得越远，来镇上的宠物越多。下一位是谁，奖励预览里看得到。'],
    必得红将: [`每${petShop!.guaranteeTimes}次招募里，必定来一位红色宠物。遇到一位，就从头数起。`],
    次数: [`每${inHours(petShop!.freeCd)}小时免费一次，其余每次一张招募券。每天最多${petShop!.dayLimit}次，半夜重新算起。`],
    礼物: [`每次招募都算数：招满${presents.join('、')}次，各有一份礼物。`],
  }],
  [Module.ShopMystical, {
    黑市: [`每${inHours(market!.autoRefreshTimesCD)}小时换一批货，半夜一定有新的。`, '红标签是打折的，下一批就未必有了。', '天天都有的货，每天半夜补满。'],
    刷新: [`每${inHours(market!.reFreeRefreshTimesCD)}小时攒一次免费刷新，最多攒${market!.maxFreeRefreshTimes}次。`, '也可以花点券刷新，当天刷得越多越贵。'],
    自动购买: ['列出想要的东西，它们一到货就全部买下，直到钱不够为止。'],
  }],
  [Module.ToyMaker, {
    抓取: [`投进一枚代币，爪子就下去一次；一轮最多${MOST_GRABS}次。`, '抓到的可能是玩具，也可能是改造用的零件。'],
    必得橙色玩具: [`高级机器每抓${grabsUntilSure(0)}次，必定有一次是橙色或红色的玩具。`],
    星星罐: ['每次抓取都会往罐子里投星星，装满就能打开。'],
  }],
  [Module.BattleFormation, {
    站位: ['前排先挨打，适合坦克和战士；后排更安全。', '拖动宠物可以换位置，拖下舞台或点一下就让他休息。'],
    队伍: ['主队在冒险里战斗，其他玩法可以使用各自的队伍。'],
  }],
  [Module.SeasonArena, {
    挑对手: [`门外总站着${RIVALS.length}位邻居：从好打的，到难打的。越难打，赢了加的分越多。`, `每场要一封竞技战书，每天送${ARENA_TICKETS.day}封。`],
    名次: ['你睡着的时候别人也会来，由你为竞技场选的队伍守门。', `每天${arenaCloses}点按名次发奖，周日晚上赛季结束，周一早上${arenaOpens}点重新开始。`],
  }],
  [Module.GuildWar, {
    赛季: [
      `一周${ROUNDS}个晚上，每晚和赛区里一个差不多强的联盟对战。赢了得${warPoints(Result.EBattleResultWin, 0)}分，平手${warPoints(Result.EBattleResultDraw, 0)}分，每拿下一路再加${warPoints(Result.EBattleResultLose, 1)}分。`,
      '周日晚上结算：每个赛区靠前的联盟升上去，垫底的降下来。',
    ],
    报名: [
      `每晚打完就能报下一轮的名，到第二天${warTime(Status.LockTeam)}为止；周一从${warTime(Status.Adjust)}开始。系统会把你派到人最少的一路；锁阵以前，长老可以把人调到别的路。`,
      '没有报名的人不上场，也没有当晚的奖励。',
    ],
    对战: [`${warTime(Status.Battle)}开打。两边一队一队地上，赢的人带着剩下的生命接着打，输的人下场。`, '对手的人都下了场，这一路就被拿下了。'],
    闪电: [`联盟的活跃度能攒闪电，一天最多${rowsIn(guildTables, GuildWarBreakBloodLO).length}道。开战以前劈在对手的塔上，塔里每支队伍上场时都会少一截生命。`],
  }],
  [Module.ServerArena, {
    赛区: ['两个世界的高手都在这里，分成钻石、星耀、王者赛区。', `每周三${arenaCloses}点结算：靠前的升一个赛区，垫底的降一个。`],
    挑战: [`打赢战力比你高的人，加分更多。每场要一封跨服战书，每天送${ARENA_TICKETS.day}封。`, '不想看打斗，可以勾选跳过。'],
  }],
  [Module.Champion, {
    爬塔: ['每层住着一位房客，打赢了才能上楼。输了不花钥匙，随时再来。', '塔顶有宝箱，打开以后就能跳到下一座塔。'],
    钥匙: [`钥匙每${inHours(keySeconds)}小时恢复一把，最多存${mostKeys}把，也可以用点券买。`, '卡住了？点房客的门牌，看看别人用多少战力过的关。'],
  }],
  [Module.Qualifying, {
    匹配: [`每天能打${QUALIFYING.times}场，对手的战力和你差不多。窗户打开后，你有${QUALIFYING.seconds}秒看清他的阵容，还能调换自己的站位。`],
    段位: ['赢一场加一颗星，连输才会掉星。段位越高，挂机奖励越好。', '打满场次、升到新的段位，都有奖励。'],
  }],
  [Module.Friend, {
    火腿: [`每天可以送每位好友一个火腿，也能收下他们送的，一天最多${HAMS_A_DAY}个。`, '一个火腿是一点体力：抢料理、捣乱、打扫和抓萌宠都用得上。'],
    看饭盆: [`好友送来火腿，当天还会帮你看着饭盆：每位多装${inMinutes(HELP_SECONDS)}分钟，最多${MOST_HELPERS}位。半夜他们就回家了。`],
    推荐: [`实力相近的邻居会出现在推荐里，每${inMinutes(constantOf('FriendFreeRefreshInterval'))}分钟可以免费换一批。`],
  }],
  [Module.FriendPet, {
    抓萌宠: ['打赢别人，他就来你家厨房打工；他有主人的话，要先打赢他的主人。', `每场要花${CATCH_POWER}点体力，输了也不退。`],
    工钱: [`萌宠每时每刻都在攒工钱，最多攒${inHours(PURSE)}小时，记得来收。`, `干满${JOB / DAY_SECONDS}天，或者被别人领走，他没交的工钱会留给你。`],
    当萌宠: ['别人也会来抓你。打赢主人就能自由，工钱也归你。'],
  }],
  [Module.FriendHome, {
    料理: ['每个家园的锅里都煮着料理，派宠物去占下来，煮好就归你。', '别人也会来抢，记得留下能打的宠物看着锅。'],
    串门: ['捣乱和打扫都要花体力，都有奖励。', '家园太乱的时候没法开饭，要先打扫干净。'],
  }],
  [Module.Fishing, {
    钓鱼: [
      '点线轮抛竿，每次一点体力、一份鱼饵。浮漂沉下去，就是有鱼上钩了。', '收线的时候连点线轮，鱼上来得更快。',
      `体力每${inMinutes(constantOf('FishingRecoveryCD'))}分钟恢复一点，也可以吃钓鱼便当。`,
    ],
    渔获: ['钓到的鱼收进鱼箱，可以放进宠物的鱼缸，也可以卖成渔币。'],
    渔场: [`渔夫升到${grounds.join('、')}级，就能去新的渔场。每片水里住着不同的鱼。`, '听说有的鱼，要等某件东西凑成一双才肯露面。'],
  }],
  [Module.FishingAttr, {
    心得: ['渔具、渔夫等级和鱼类图鉴都会带来钓鱼心得，相同的会加在一起。', '养鱼心得例外：几件渔具都有时，只算最前面的一件。'],
    洗练: ['用肥皂洗一洗渔具，就有新的心得。满意就保存，不满意就留着旧的。'],
  }],
  [Module.Canyon, {
    规则: ['每周一开放新的峡谷，闯得越深，奖励越好。', `前${EASY_GIFTS}关每过一关选一个增益，之后每过一个首领选一个，一直陪你到本次结束。`, '敌人和你的最高战力差不多强：能走多远，看你怎么选。', '宠物的生命不会自己恢复，倒下的伙伴要等下一次。'],
  }],
  [Module.AbyssMaze, {
    规则: [`翻开脚边的石板往前走。每层有${KEYS}把钥匙，集齐${mazeGate!.keys}把就能打开出口。`, '动手以前先看看这一仗要掉多少生命；打不过就绕路，或者扔个炸弹。'],
    帮手: [`蜡烛照出石板底下的东西，药水让大家恢复${percent(DRAUGHT)}的生命，也能叫醒倒下的伙伴。`, `每过一夜，所有宠物都会恢复${percent(REST)}的生命。`],
    开放: ['周一到周三一座，周五到周日另一座，星期四休息。'],
  }],
  [Module.TrialBoss, {
    规则: [
      '每天来一位不同的怪兽，越打越火大，谁也打不倒他。比的是伤害。',
      `每天${BOSS_TRIES.free}次免费的挑战。伤害每过一道刻度，就掉下一个包裹，每个包裹一天掉一次。`, `买来的挑战，另外再给${INCOME.trialBoss[0]}小时的收益。`,
    ],
    克制: [`每位怪兽都有最怕的${fearsOn(1).length}种职业，他们的伤害多${percent(FEARED - 1)}。换上他们再来。`],
  }],
  [Module.ServerBoss, {
    得到: [
      `每天${BOSS_TRIES.free}次免费的挑战。伤害每过一道刻度，就掉下一个包裹，每个包裹一天掉一次。`,
      '国王倒下时，打过他的人都有奖励，按总伤害的排名寄到信箱。',
    ],
    怎么算: ['全服一起打同一位国王，他受的伤不会好。你每一次的伤害都加在一起。', '盟友的伤害也算在一起：联盟的名次越高，每个出过手的人分得越多。'],
    换王: ['国王一倒下，下一位马上登基，伤害重新算起。没倒下的，星期天半夜也会离开，奖励照发。'],
  }],
  [Module.DailyFortress, {
    开放: ruins.map(({ name, weekNumL }) => `${name}${weekdays(weekNumL!)}开门。`),
    得到: ['石像陵出金币和装备图纸，沉船湾出进阶奖牌和玩具齿轮，化石谷出队长经验和训练笔记。', `每一层第一次打过，还有${firstTickets}张招募券。`],
    次数: [`每天${FORTRESS.times}次挑战，打赢才用掉一次，半夜重新算起。`],
    宠物: [...ruins.map(({ name, race }) => `${name}喜欢${RACES[race as Race]}系的宠物。`), `他们在那里强${percent(AT_HOME - 1)}。星期天，火系宠物在哪里都这么强。`],
  }],
  [Module.Guild, {
    联盟: [
      '大家每天签到、完成任务，联盟就会升级，容纳更多伙伴。', `盟主、副盟主和长老可以审批申请；盟主${LONGEST_ABSENCE / DAY_SECONDS}天没有露面，位置会传给副盟主。`,
      `退出联盟后${inHours(constantOf('QuitGuildTimeLimit'))}小时内不能加入别的联盟。`,
    ],
    训练中心: ['用贡献学习技能，对应职业的全部宠物都会变强。', '重置会退还全部贡献。离开联盟，技能会睡着；再次加入，它们就醒来。'],
  }],
  [Module.GuildTranscript, {
    规则: [
      '整个联盟一起拉绳子：首领受的伤不会好，直到被大家拉下屋顶。', `每天${constantOf('GuildTranscriptTimes')}次免费的挑战，用完了可以用挑战旗。`,
      '每次挑战都有奖励；首领倒下后，按伤害排名再发一份，寄到信箱。',
    ],
  }],
  [Module.Magical, {
    神器: [
      '每只宠物可以戴一件神器，神器给他属性，还会教他一招与生俱来的本领。',
      `集齐${chipsOfMagical}片神器残片，在背包里拼成一件。残片只在荣耀之塔里掉，从第${FIRST_CHIPS}层开始。`,
    ],
    升级: ['喂灯油或用不上的神器。满级后多出来的经验会浪费。'],
    升星: ['把同名神器放进火炉，点亮每一条词条，就升一颗星。没有名字的灯可以代替同品质的神器。'],
    刻印: ['橙色以上的神器可以改换词条，与生俱来的本领改不了。'],
    重生: ['等级和星级从头开始，喂过的全部退还，刻印留下。'],
  }],
  [Module.HeroTransform, {
    得到: ['洗衣机一次洗一位宠物，从头部洗到基因。每洗一步，他的攻击、生命和防御就高一些。', `每洗完一个部位，${breakThroughs[0]!.buffs!.length}件本领里挑一件，战斗中就会生效。想换一件，要花${anotherTalent}点券。`],
    步骤: [`每个部位先充${stepsOfStage}次电，再放进他自己的碎片：${breakThroughs.map(({ chips }) => chips).join('、')}片。`, '电池靠打零工来赚，每周一换一批新活儿。'],
    时间: [`洗完第一个部位要${inMinutes(breakThroughs[0]!.time)}分钟，最后一个要${inHours(breakThroughs.at(-1)!.time)}小时，离开游戏也照样转。沙漏和广告可以让它快一些。`],
  }],
  [Module.HeroArtifactUpSection, {
    改造: ['用玩具齿轮提升玩具的等级，属性随之提升。', '等级到顶后，喂几个指定品质的玩具就能突破到下一阶段。'],
    重置: ['没有被佩戴的玩具可以拆开重来，齿轮和喂过的玩具原样奉还。'],
  }],
  [PAYMENT_NOTICE, {
    资金结算: ['点券购买后立即到账，分为普通点券和绑定点券。', '付费时优先消耗绑定点券。', '点券没有使用期限，不能兑换成现金，也不能转给别人。'],
  }],
  [TRADE_NOTICE, {
    特定商交易: ['商品的价格以购买页面显示的为准，已含税。', '付款由您选择的支付平台完成，付款后立即提供商品。', '数字商品售出后不能退换；没有到账时请联系客服。'],
  }],
];

/**
 * One row for each entry of `PAGES`, so an id may stand there only once.
 */
export const help = helpRows(PAGES);
