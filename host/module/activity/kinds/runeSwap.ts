/*
 * Checks a wish to exchange a rune and answers with a price and a reward. Nothing is booked here:
 * `operate` only returns what is to be taken and given.
 */
import { RuneLO } from '#client/config/lo/RuneLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { canSwap } from '#client/rules/rune';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { codeOfStack } from '#host/module/rune/Rune';

/** One rune of a stack becomes another kind of the same level. */
export const runeSwap = activityKind({
  codes: [Activity.Replacement],
  fresh: () => ({}),
  operate({ player, config }, { replacementInfo }) {
    // Only the first wish is read. Anything but an array leaves `wish` undefined, and the lookups
    // then run on "undefined" and NaN instead of throwing here.
    const [wish] = Array.isArray(replacementInfo) ? (replacementInfo as { uuid?: unknown; code?: unknown }[]) : [];
    const origin = RuneLO.get(codeOfStack(player, String(wish?.uuid)));
    const target = RuneLO.get(Number(wish?.code));
    demand(origin && target && canSwap(origin, target), ErrorCode.BadValue);
    const [[, rows]] = config;
    const one = (code: number) => [Entity.EEntityTypeRune, code, 1] as const;
    // The rune given up is part of the price, next to what the first row of `config` asks, and it
    // is charged by its code, not by its uuid.
    return { costs: [...rows[0]![1], one(origin.code)], rewards: [one(target.code)] };
  },
});
