/*
 * Turns runes into chips, either as a preview or for good. Both requests pass the same check and
 * the same reckoning, so the preview shows what the real one grants; only the latter pays and
 * books.
 */
import { RuneLO } from '#client/config/lo/RuneLO';
import { DecomposeDefine } from '#client/proxy/define/DecomposeDefine';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { Entity_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { LAST_LEVEL_TO_RESOLVE, runeChips } from '#client/rules/rune';
import { grant, pay, type Entry } from '#host/game/booking';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';

/** Takes things apart. Runes are all that can be taken apart so far. */
export const Decompose = serverModule(DecomposeDefine, {
  DecomposePreview: (_player, { entities }) => ({
    clientReward: { items: leftOf(checked(entities)).map(([type, code, num]) => ({ type, code, num })) },
  }),
  Decompose(player, { entities }) {
    const things = checked(entities);
    pay(player, things);
    return { clientReward: grant(player, leftOf(things)) };
  },
});

/**
 * A request without a list counts as an empty one, and that is refused.
 */
function checked(entities: Iterable<Partial<Entity_GameDef_S2C>> = []): Entry[] {
  const things = [...entities].map(({ type = 0, code = 0, num = 0 }): Entry => [type, code, num]);
  demand(things.length, ErrorCode.BadValue);
  for (const [type, code, num] of things) {
    demand(type === EEntityType_Common_Enum.EEntityTypeRune && num > 0, ErrorCode.BadValue);
    // A code that no rune has counts as infinitely high, so it fails the same test as a rune above
    // the limit.
    demand((RuneLO.get(code)?.level ?? Infinity) <= LAST_LEVEL_TO_RESOLVE, ErrorCode.BadValue);
  }
  return things;
}

/**
 * Three runes that give 5 of a chip make 5 * 3 = 15, and equal chips from different runes end up
 * in one entry.
 */
const leftOf = (things: readonly Entry[]): Entry[] =>
  addedUp(things.flatMap(([, rune, count]) => runeChips(rune).map(([type, code, num]): Entry => [type, code, num * count])));
