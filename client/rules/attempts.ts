import { PublicBuyCostLO } from '#client/config/lo/PublicBuyCostLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { addedUp } from '#client/rules/entries';

/** What further attempts of a mode cost: each has its own price, which depends on how many were bought today. */
export function attemptCosts(module: MODULE_Common_Enum, bought: number, num: number): RewardTriple[] {
  return addedUp(Array.from({ length: num }, (_, index) => priceOf(module, bought + index + 1)).flat());
}

/** The last price holds for all later purchases. */
function priceOf(module: MODULE_Common_Enum, purchase: number): readonly RewardTriple[] {
  const price = [...PublicBuyCostLO.store].findLast(({ type, times }) => type === module && times <= purchase);
  if (!price) throw new RangeError(`no attempts of module ${module} are sold`);
  return price.costs.triples;
}
