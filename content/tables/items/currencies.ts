/*
 * Lays down the rows that show moneys and kinds of experience to the player: picture, colour, name
 * and a line of description. Each one starts from `row`, which fills the columns they have in
 * common, and the finished list goes through `rowsOf` against `PropertyColorLO`.
 */
import { PropertyColorLO } from '#client/config/lo/PropertyColorLO';
import type { RowOf } from '#client/config/Table';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EExpType_Exp_Enum as Exp } from '#client/proxy/proto/ExpProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { rowsOf } from '#content/tables/rows';

type Currencies = RowOf<typeof PropertyColorLO>;

/**
 * Takes the picture without its prefix, so 'coin' becomes `item_coin`, and uses the name twice, as
 * `name` and as `shortDesc`. Whatever differs from the zeros here has to be overridden by the
 * caller.
 */
function row(type: Entity, code: number, color: Color, picture: string, name: string, desc: string): Currencies {
  return { type, code, num: 0, color, icon: `item_${picture}`, re_code: 0, name, shortDesc: name, desc, activityCode: 0 };
}

const { EEntityTypeMoney: Money, EEntityTypeExp: Experience } = Entity;

/**
 * Money codes and experience codes come from two separate enums, so a row is known by type and
 * code together. In the first row `re_code` must stay after the spread, or the 0 from `row` would
 * win.
 */
export const currencies = rowsOf(PropertyColorLO, [
  {
    ...row(Money, Currency.EPropertyTypeDiamond, Color.EColorTypeOrange, 'gem-stone', '点券', '镇上最硬的通货，哪家店都收。'),
    re_code: Currency.EPropertyTypeDiamond2,
  },
  row(Money, Currency.EPropertyTypeGold, Color.EColorTypeBlue, 'coin', '金币', '宠物升级要用的零花钱，一天到晚都不够。'),
  row(Money, Currency.EPropertyTypeDevote, Color.EColorTypePurple, 'trophy', '联盟贡献', '为联盟出过的力，联盟都记着。'),
  row(Money, Currency.EPropertyTypeCrystalTower, Color.EColorTypePurple, 'star', '水晶积分', '打开水晶时蹦出来的星星，攒够了换大奖。'),
  row(Money, Currency.EPropertyTypeFishGoldMoney, Color.EColorTypeBlue, 'spiral-shell', '渔币', '码头上只认这个。'),
  row(Money, Currency.EPropertyTypeDiamond2, Color.EColorTypeOrange, 'large-blue-diamond', '绑定点券', '和点券一样好用，付钱时先花它。'),
  row(Experience, Exp.EExpTypeRole, Color.EColorTypeBlue, 'glowing-star', '队长经验', '经历得多了，就升级了。'),
  row(Experience, Exp.EExpTypeSecondAchievement, Color.EColorTypeOrange, 'memo', '成就积分', '做成一件事，就记一笔。'),
  row(Experience, Exp.EExpTypeDailyTask, Color.EColorTypeGreen, 'sun', '日活跃', '今天有多勤快。'),
  row(Experience, Exp.EExpTypeWeekTask, Color.EColorTypePurple, 'calendar', '周活跃', '这一周有多勤快。'),
  row(Experience, Exp.EExpTypeFishing, Color.EColorTypeBlue, 'fishing-pole', '钓鱼经验', '和鱼斗智斗勇的心得。'),
  row(Experience, Exp.EExpTypeGuild, Color.EColorTypePurple, 'castle', '联盟经验', '让联盟的旗子升得更高。'),
]);
