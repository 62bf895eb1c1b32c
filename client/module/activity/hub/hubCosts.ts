/*
 * Works out which resources the hub lists as balances, for one activity or for an entrance. The
 * answers for single activities sit in a table of functions that run at each call, so they follow
 * the config as it is at that moment. An activity without an entry, or whose config isn't there
 * yet, gives null.
 */
import { ACTIVITY_ENTRANCE } from '#client/core/constant/activity';
import { named } from '#client/extension/basecore/RefDecorator';
import { energyOf } from '#client/module/activity/races/energy';
import type { ResourceRow } from '#client/module/common/items/ResourceBarItemComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { recruitConstants } from '#client/rules/events/recruits';

const { EEntityTypeMoney: Money, EEntityTypeItem: Item } = Entity;

/**
 * Undefined while the module or the info of the activity is missing, so callers have to chain on
 * with `?.`.
 */
const configOf = <Code extends number>(code: Code) => named('ActivityModule')?.getInfo(code)?.config;
/**
 * A cost of [2, 7, 50] becomes [[2, 7]]: what follows the code is dropped.
 */
const plain = (cost: readonly [type: number, code: number, ...unknown[]] | undefined): ResourceRow[] | null => (cost ? [[cost[0], cost[1]]] : null);

/** None while nobody hands it out. */
const energy = (code: number): ResourceRow[] | null => plain(energyOf(code)?.triple);

/** Activities that are paid in something of their own. */
const OWN: { readonly [code: number]: (code: number) => readonly ResourceRow[] | null } = {
  [Activity.ResourceRanking]: energy,
  [Activity.ThanksgivingFeast]: energy,
  [Activity.BeachDiaoBao]: () => configOf(Activity.BeachDiaoBao)?.[0] ?? null,
  [Activity.NewMagpie]: () => plain(configOf(Activity.NewMagpie)?.[2][0]?.[2][0]),
  // `slice(1, 2)` takes the second entry alone. A missing config gives an empty list here, not
  // null, and costsOf passes that on as it is.
  [Activity.NanGuaDeng]: () => (configOf(Activity.NanGuaDeng)?.[0] ?? []).slice(1, 2).map((item) => [Item, item, true]),
  [Activity.IWD_DogSendFlowers]: () => plain(configOf(Activity.IWD_DogSendFlowers)?.[6][0]),
  1356: () => plain(configOf(1356)?.[6][0]),
};

/** What the hub's purse shows with an activity; null for what it shows in general. */
export const costsOf = (code: number): readonly ResourceRow[] | null => OWN[code]?.(code) ?? null;

export function usualCosts(entrance: ACTIVITY_ENTRANCE): ResourceRow[] {
  const recharge = named('RechargeModule');
  const rows: ResourceRow[] = [[Money, Currency.EPropertyTypeDiamond, true], [Money, Currency.EPropertyTypeGold, true]];
  if (recharge?.showRechargeVouchersBarUI()) rows.push([Item, recharge.vouchersCode, true]);
  // False at another entrance and undefined without a cost; both skip the row below.
  const cost = entrance === ACTIVITY_ENTRANCE.QIANCHOU && recruitConstants(configOf(Activity.OverseasRecruit)).cost?.[0];
  if (cost) rows.push([cost[0], cost[1], true]);
  return rows;
}
