/*
 * Lets one player use and compound items against a whole GameServer and checks the replies as well
 * as what is left in the bag. The refusals come first, because the successes after them spend the
 * same 31 chips and the single box that the test grants at the start.
 */
import { beforeAll, expect, test } from 'vitest';
import * as Proto from '#client/proxy/proto/BagProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { grant, itemsOf } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import { loadContent } from '#tools/content/load';
import { hostParts } from '#tests/hostParts';
import { TestPlayer } from '#tests/TestPlayer';

const [FOX, FOX_CHIP, PIG_CHIP] = [41000101, 30100001, 30100047];
const [ANY_ORANGE, ORANGE_BOX, TICKET] = [30001024, 30001062, 30001013];

beforeAll(loadContent);

test('chips become heroes, universal chips those of their colour, and a box what the player chose', async () => {
  const server = new GameServer(hostParts());
  const ann = await new TestPlayer(server, 'ann').enter();
  const player = server.game.playerOf('ann', 1)!;
  server.game.change(() => grant(player, [[3, ANY_ORANGE, 31], [3, ORANGE_BOX, 1], [3, TICKET, 1]]));
  // An item that isn't in the record counts as 0.
  const owned = (code: number) => server.game.change(() => itemsOf(player)[code] ?? 0);
  const use = (code: number, num: number, choice: number) => ann.ask(new Proto.UseProp_Bag_C2S({ code, num, choice }), Proto.UsePropR_Bag_S2C);
  const compound = (num: number) => ann.ask(new Proto.Compound_Bag_C2S({ code: FOX_CHIP, num }), Proto.CompoundR_Bag_S2C);

  expect(await use(ANY_ORANGE, 1, PIG_CHIP)).toEqual({ err: ErrorCode.BadValue });
  expect(await use(ANY_ORANGE, 32, FOX_CHIP)).toEqual({ err: ErrorCode.NotEnough });
  expect(await use(TICKET, 1, 0)).toEqual({ err: ErrorCode.BadValue });
  expect(await use(ORANGE_BOX, 1, 99)).toEqual({ err: ErrorCode.BadValue });
  // `use` in Bag pays before `useItem` judges the choice, so these counts also show that a refusal
  // takes the payment back.
  expect([owned(ANY_ORANGE), owned(ORANGE_BOX)]).toEqual([31, 1]);

  // 31 universal chips become 31 fox chips; compounding one hero then takes 30 of them, hence the
  // 1 below.
  await use(ANY_ORANGE, 31, FOX_CHIP);
  expect(await compound(0)).toEqual({ err: ErrorCode.BadValue });
  expect((await compound(1)).clientReward.heros).toMatchObject([{ code: FOX, pos: 1 }]);
  expect(owned(FOX_CHIP)).toBe(1);
  expect((await use(ORANGE_BOX, 1, 1)).clientReward.heros).toMatchObject([{ code: 41000201 }]);
});
