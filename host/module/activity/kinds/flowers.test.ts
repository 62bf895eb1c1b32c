/*
 * Plays each flower activity on a server with one player, 25 draws in all, and compares the cells
 * and gifts with the board that the seed gives. The supplies are measured so that nothing is left
 * to pay with after the last draw.
 */
import * as Proto from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { flowerBoard, SIDE, type Grown } from '#client/rules/flowers';
import { flowerRows } from '#content/tables/activity/flowers';
import { ITEM } from '#content/tables/items/codes';
import { item } from '#content/tables/values';
import { grant } from '#host/game/booking';
import { runOf } from '#host/module/activity/runs';
import { activityInfo } from '#host/module/activity/tell';
import { annPlays, EVERYTHING_OPEN } from '#tests/annPlays';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const BUDS = SIDE * SIDE - 5;

test.each(flowerRows.map(({ code }) => code))('the bouquet of %i opens bud by bud, pays its five gifts and more when it is full, and another one follows',
  async (code) => {
    const { server, ann, player } = await annPlays(EVERYTHING_OPEN);
    await server.game.parts.control.run('activity', { code, begins: 0, lasts: 500_000 });
    server.game.change(() => grant(player, [item(ITEM.sprout, BUDS + 5)]));
    const ask = async (times: number) =>
      ann.ask(new Proto.DoCommonOperation_Activity_C2S({ code, jsonArgs: JSON.stringify({ times }) }), Proto.DoCommonOperationR_Activity_S2C);
    const told = () => JSON.parse(activityInfo(server.game.change(() => runOf(player, code)!)).info);
    // Read before the first draw, because a full board gets a new seed at once and the old one is
    // needed for the comparison.
    const { seed } = told();
    // Promise.all returns the replies in the order of asking, on which the slices below depend.
    const replies = [await ask(10), ...(await Promise.all(Array.from({ length: 5 }, () => ask(1)))), await ask(10)];
    const drawn = replies.flatMap((reply) => JSON.parse(reply.drawn!) as Grown[]);
    const first = drawn.slice(0, BUDS);
    expect(new Set(first.map(({ cell }) => cell)).size).toBe(BUDS);
    expect(first.flatMap(({ gifts }) => gifts).sort()).toEqual(flowerBoard(seed).gifts.toSorted());
    expect(first.map(({ isFull }) => isFull).lastIndexOf(true)).toBe(BUDS - 1);
    // Whatever was drawn after the first board was full must be exactly what is lit on the second.
    expect(told()).toMatchObject({ boards: 1, lit: drawn.slice(BUDS).map(({ cell }) => cell) });
    // A single draw fails for want of supplies, while 3 is not a permitted number of draws at all.
    expect([(await ask(1)).err, (await ask(3)).err]).toEqual([ErrorCode.NotEnough, ErrorCode.BadValue]);
  });
