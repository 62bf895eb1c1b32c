import { ACTIVITY_ENTRANCE } from '#client/core/constant/activity';
import { named } from '#client/extension/basecore/RefDecorator';
import { energyOf } from '#client/module/activity/races/energy';
import type { ResourceRow } from '#client/module/common/items/ResourceBarItemComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';

const { EEntityTypeMoney: Money, EEntityTypeItem: Item } = Entity;

const configOf = (code: number) => named('ActivityModule')?.getInfo(code)?.config;
const plain = ([type, code]: readonly number[]): ResourceRow[] => [[type!, code!]];

/** None while nobody hands it out. */
const energy = (code: number): ResourceRow[] | null => {
  const found = energyOf(code);
  return found && plain(found.triple);
};

/** Activities that are paid in something of their own. */
const OWN: { readonly [code: number]: (code: number) => ResourceRow[] | null } = {
  [Activity.ResourceRanking]: energy,
  [Activity.ThanksgivingFeast]: energy,
  [Activity.BeachDiaoBao]: (code) => configOf(code)[0],
  [Activity.NewMagpie]: (code) => plain(configOf(code)[2][0][2][0]),
  [Activity.NanGuaDeng]: (code) => [[Item, configOf(code)[0][1], true]],
  [Activity.IWD_DogSendFlowers]: (code) => plain(configOf(code)[6][0]),
  1356: (code) => plain(configOf(code)[6][0]),
};

/** What the hub's purse shows with an activity; null for what it shows in general. */
export const costsOf = (code: number): ResourceRow[] | null => (configOf(code) && OWN[code]?.(code)) ?? null;

export function usualCosts(entrance: ACTIVITY_ENTRANCE): ResourceRow[] {
  const recharge = named('RechargeModule');
  const rows: ResourceRow[] = [[Money, Currency.EPropertyTypeDiamond, true], [Money, Currency.EPropertyTypeGold, true]];
  if (recharge?.showRechargeVouchersBarUI()) rows.push([Item, recharge.vouchersCode, true]);
  const cost = entrance === ACTIVITY_ENTRANCE.QIANCHOU && configOf(Activity.OverseasRecruit)?.t_const?.cost?.[0];
  if (cost) rows.push([cost[0], cost[1], true]);
  return rows;
}
