/*
 * Opens one or ten buds per request on a board worked out from a seed, and collects the gifts
 * completed by them. Only the seed and the progress are stored. A full board adds its own reward
 * and gives way to a new one, even in the middle of a request.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { flowerBoard, grow, type FlowerData, type Grown } from '#client/rules/flowers';
import type { Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { numberIn } from '#host/module/activity/tools';

const MOST = 10;
const newSeed = ({ game }: Player): number => 1 + Math.floor(game.random() * 2 ** 30);

/** Buds open one by one; a gift is received when all that its lines join is open. */
export const flowers = activityKind({
  codes: [Activity.IWD_DogSendFlowers, 1356, 2356],
  fresh: ({ player }): FlowerData => ({ seed: newSeed(player), lit: [], got: [], boards: 0 }),
  operate({ player, config, data }, asked) {
    const times = numberIn(asked, 'times');
    demand(times === 1 || times === MOST, ErrorCode.BadValue);
    // The first entry of the seventh element is the price of one draw; if that list is empty, the
    // price is 0.
    const [gifts, full, , , , , [[type, code, price] = [0, 0, 0]]] = config;
    const rewards: Entry[] = [];
    const drawn: Grown[] = [];
    for (let count = 0; count < times; count++) {
      // Worked out anew in each round: if the fourth of ten draws fills the board, the fifth must
      // look up its gifts on the next one.
      const board = flowerBoard(data.seed);
      const grown = grow(data, player.game.random());
      drawn.push(grown);
      for (const cell of grown.gifts) rewards.push(...gifts[board.gifts.indexOf(cell)]!);
      if (!grown.isFull) continue;
      rewards.push(...full);
      Object.assign(data, { seed: newSeed(player), lit: [], got: [], boards: data.boards + 1 });
    }
    return { costs: [[type, code, price * times]], rewards: addedUp(rewards), drawn };
  },
});
