import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { idleIncome } from '#client/rules/idleIncome';
import type { Share } from '#client/rules/income';
import { INCOME } from '#content/tables/curves';

/** What a source has paid: hours of idling at the player's section in gold, material and experience, and diamonds. */
export type Earned = { hours: number[]; diamonds: number };

const DIAMONDS: readonly number[] = [Currency.EPropertyTypeDiamond, Currency.EPropertyTypeDiamond2];

/** Keeps account of what a player has earned from where. */
export class Earnings {
  #today = new Map<string, Earned>();
  /** Of each item, how many have come from where: what a box holds belongs to whoever gave the box. */
  readonly #origins = new Map<number, Map<string, number>>();

  /** `opened`: the item out of which it came. */
  take(source: string, rewards: readonly RewardTriple[], section: number, opened = 0): void {
    for (const [origin, share] of this.#givers(opened) ?? [[source, 1] as const]) {
      for (const [type, code, num] of rewards) this.#book(origin, [type, code, num * share], section);
    }
  }

  endDay(): Map<string, Earned> {
    const today = this.#today;
    this.#today = new Map();
    return today;
  }

  #givers(item: number): [source: string, share: number][] | null {
    const origins = this.#origins.get(item);
    if (!origins) return null;
    const all = [...origins.values()].reduce((sum, num) => sum + num, 0);
    return [...origins].map(([source, num]) => [source, num / all]);
  }

  #book(source: string, [type, code, num]: RewardTriple, section: number): void {
    const earned = this.#today.get(source) ?? { hours: [0, 0, 0], diamonds: 0 };
    this.#today.set(source, earned);
    if (type === Entity.EEntityTypeItem) {
      const origins = this.#origins.get(code) ?? new Map<string, number>();
      this.#origins.set(code, origins.set(source, (origins.get(source) ?? 0) + num));
    }
    if (type === Entity.EEntityTypeMoney && DIAMONDS.includes(code)) earned.diamonds += num;
    const hourly = idleIncome(section, 3600);
    const kind = hourly.findIndex((entry) => entry[0] === type && entry[1] === code);
    if (kind >= 0) earned.hours[kind]! += num / hourly[kind]![2];
  }
}

/** Of all days but the first, on which everything is new. */
export function averageIncome(pages: readonly { earned: Map<string, Earned> }[]) {
  const days = pages.slice(1);
  const sources = new Set(days.flatMap(({ earned }) => [...earned.keys()]));
  return [...sources].map((source) => {
    const paid = days.flatMap(({ earned }) => earned.get(source) ?? []);
    const average = (of: (earned: Earned) => number): number => paid.reduce((sum, earned) => sum + of(earned), 0) / days.length;
    const share = (INCOME as Partial<Record<string, Share>>)[source];
    return { source, hours: [0, 1, 2].map((kind) => average(({ hours }) => hours[kind]!)), diamonds: average(({ diamonds }) => diamonds), share };
  }).filter(({ hours, diamonds }) => diamonds + Math.max(...hours) > 0.05).sort((a, b) => b.hours[0]! - a.hours[0]!);
}
