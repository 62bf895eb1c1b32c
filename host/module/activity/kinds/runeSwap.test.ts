/*
 * Plays the rune exchange with the messages a client sends. The player gets five runes of one kind
 * and three dyes, asks for the uuid of his stack and swaps one rune. Four more requests must then
 * be refused, and a last look at the stock proves that only the first one cost or gave anything.
 */
import { RuneLO } from '#client/config/lo/RuneLO';
import * as Proto from '#client/proxy/proto/ActivityProto';
import { GetRuneInfo_Rune_C2S, GetRuneInfoR_Rune_S2C } from '#client/proxy/proto/RuneProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { grant, itemsOf } from '#host/game/booking';
import { runesOf } from '#host/module/rune/Rune';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const code = Proto.EActivityType_Activity_Enum.Replacement;

test('one rune of five becomes another kind of its level, for one dye; its own kind, another level and strange stacks are refused', async () => {
  const { server, ann, player } = await annPlays(EVERYTHING_OPEN);
  await server.game.parts.control.run('activity', { code, begins: 0, lasts: 100_000 });
  const runes = RuneLO.store.getValues();
  const origin = runes[0]!;
  const target = runes.find(({ level, type }) => level === origin.level && type !== origin.type)!;
  // All three runes are picked from the loaded table by level and type, so the test relies on no
  // fixed code, only on the first rune having a sibling of its level and something above it.
  const higher = runes.find(({ level }) => level > origin.level)!;
  server.game.change(() => grant(player, [[7, origin.code, 5], item(ITEM.dye, 3)]));
  const { runes: [stack] } = await ann.ask(new GetRuneInfo_Rune_C2S(), GetRuneInfoR_Rune_S2C);
  const swap = async (uuid: unknown, wanted: unknown) => {
    const jsonArgs = JSON.stringify({ type: 7, replacementInfo: [{ uuid, code: wanted }] });
    return (await ann.ask(new Proto.DoCommonOperation_Activity_C2S({ code, jsonArgs }), Proto.DoCommonOperationR_Activity_S2C)).err ?? 0;
  };
  expect(await swap(stack!.uuid, target.code)).toBe(0);
  // In this order: the rune's own kind, a higher level, a uuid no stack has, and nulls, which the
  // host turns into the text "null" and the number 0.
  for (const [uuid, wanted] of [[stack!.uuid, origin.code], [stack!.uuid, higher.code], ['nobody', target.code], [null, null]])
    expect(await swap(uuid, wanted)).toBe(ErrorCode.BadValue);
  // Five runes less one are 4, three dyes less one are 2: the four refusals have cost nothing.
  expect([runesOf(player).stock, itemsOf(player)[ITEM.dye]]).toEqual([{ [origin.code]: 4, [target.code]: 1 }, 2]);
});
