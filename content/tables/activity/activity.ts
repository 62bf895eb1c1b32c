import type { GoodsId } from '#client/rules/offers';
import { ActivityImgLO } from '#client/config/lo/ActivityImgLO';
import { ActivityLO } from '#client/config/lo/ActivityLO';
import { GoodsLO } from '#client/config/lo/GoodsLO';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { ACTIVITY_ENTRANCE } from '#client/core/constant/activity';
import { UnlockType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import type { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { ActivityCode, ActivityContents } from '#client/rules/activityContents';
import type { Dates } from '#client/rules/activityDates';
import type { Earning } from '#client/rules/events/money';
import { EVENTS, EVENTS_FROM } from '#content/tables/activity/calendar';
import { helpRows, type Page } from '#content/tables/player/helpRows';
import { rowsOf, type TableRows } from '#content/tables/rows';
import { moduleOfActivity } from '#client/rules/unlock';

/** After so many sections a newcomer has had ten minutes in peace. */
export const PEACE = 8;

/** Where activities are listed. */
export const ENTRANCE = { fix: 1, cycle: 2, festival: 5, summer: 6, harvest: 7, winter: 8, draws: 9 } satisfies Record<string, ACTIVITY_ENTRANCE>;

/** Its contents have the shape of its code, see `ActivityContents`. */
export type ActivityRows<Code extends ActivityCode = ActivityCode> = { [Each in Code]: RowsOf<Each> }[Code];

type RowsOf<Code extends ActivityCode> = {
  code: Code;
  title: string;
  banner?: string;
  /** A thing of the picture sets, as everywhere in the tables, and who rides behind it on the merry-go-round. */
  icon: string;
  rider?: string;
  /** When it says nothing: as the calendar of events has it, else from the opening on, for good. Null runs only when a tester lets it. */
  dates?: Dates | null;
  content: ActivityContents[Code];
  /** Further contents of the same shape: each time it runs, the next one has its turn. */
  editions?: ActivityContents[Code][];
  /** What it pays in materials is for the second day, and there is more of it later on. */
  grows?: boolean;
  /** Where it is listed; those without entrance have a button of their own, or are opened by others. */
  entrance?: ACTIVITY_ENTRANCE;
  /** The highest stands first. */
  priority?: number;
  /** The section after which it shows. */
  after?: number;
  goods?: Goods[];
  /** What brings its money, see `earning`. The host pays by itself, and the help page tells. */
  earns?: Earning[];
  /** What its help button opens. */
  help?: Page;
};

/** What an activity sells for money. `price`: in 元. */
export type Goods = { gift: number; price: number; rewards?: RewardTriple[]; name?: string };

/** `earning(Deed.MixTask, 10, item(ITEM.die, 10), 10, '每得{0}点日活跃', '颗骰子')`: ten times a day at most. The goal stands in place of {0}. */
export function earning(deed: Deed, goal: number, pays: RewardTriple, times: number, by: string, unit: string): Earning {
  const [, , num] = pays;
  return { deed, goal, pays, times, text: `${by.replace('{0}', String(goal))}，得${num}${unit}，每天最多${num * times}${unit}。` };
}

const MOST_GIFTS = 1000;
/** The id under which the recharge service knows a gift of an activity. */
export const goodsId = (code: number, gift: number): GoodsId => (code * MOST_GIFTS + gift) as GoodsId;

/** Each time the activity runs, the next content has its turn. */
export const inTurn = <Content>([content, ...editions]: readonly [Content, ...Content[]]) => ({ content, editions });

/** All rows of some activities. */
export function activityTables(activities: readonly ActivityRows[]): TableRows[] {
  return [
    rowsOf(ActivityLO, activities.map(({ code, title, dates = EVENTS.get(code) ?? { from: 'opening' }, content, editions = null, grows = false, earns = null }) =>
      ({ code, dates, content: JSON.stringify(content), editions, grows: Number(grows), productName: title, earns }))),
    rowsOf(ActivityImgLO, activities.map(({ code, title, banner = '', icon, rider = 'hero_54', entrance = 0, priority = 0 }) => ({
      id: code, img_icon: icon, img_title: JSON.stringify([icon]), img_bg: '', img_item: `rider_${rider}`, des: '', priority, inList: entrance ? 1 : 0,
      entrance, des_title: title, des_banner: banner,
    }))),
    helpRows(activities.flatMap(({ code, help = {}, earns }): [number, Page][] => {
      const page = { ...help, ...(earns && { 怎么赚: earns.map(({ text }) => text) }) };
      return Object.keys(page).length ? [[moduleOfActivity(code), page]] : [];
    })),
    rowsOf(UnlockLO, activities.map(({ code, after = EVENTS.has(code) ? EVENTS_FROM : PEACE }) =>
      ({ id: moduleOfActivity(code), lockType: 0, condition: [Kind.HangUpSection, after] }))),
    rowsOf(GoodsLO, activities.flatMap(({ code, title, goods = [] }) => goods.map(({ gift, price, rewards = [], name = title }) =>
      ({ id: goodsId(code, gift), name, price, moduleId: 0, rewards, bonus: [], activity: code, gift })))),
  ];
}
