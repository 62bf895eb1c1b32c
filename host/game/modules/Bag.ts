import { BagDefine } from '#client/proxy/define/BagDefine';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { grant, itemsOf, pay } from '#host/game/booking';
import { compound, useItem } from '#host/game/itemUse';
import type { Player } from '#host/game/Player';
import { demand, Refusal } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';

const ITEM = EEntityType_Common_Enum.EEntityTypeItem;
/** Of one kind, at once. */
const MOST = 9999;

export const Bag = serverModule(BagDefine, {
  GetPlayerItem: (player) => ({
    items: Object.entries(itemsOf(player)).map(([code, num]) => ({ type: ITEM, code: Number(code), num })),
  }),

  UseProp: (player, { code = 0, num = 0, choice = 0 }) => use(player, code, num, choice),
  UsePropBySort: (player, { code = 0, num = 0 }) => use(player, code, num, 0),

  Compound(player, { code = 0, num = 0 }) {
    demand(num > 0 && num <= MOST, ErrorCode.BadValue);
    const { chips, made } = compound(code, num, player.game.random);
    const clientCost = pay(player, [[ITEM, code, chips]]);
    return { clientCost, clientReward: grant(player, made) };
  },

  /** Nothing in the bag has a price. */
  SellProp() {
    throw new Refusal(ErrorCode.BadValue);
  },

  /** Equipment takes no room, and comes with the heroes who wear it. */
  GetPlayerEquip: () => ({ equips: [] }),
  ExpandEquipBag() {
    throw new Refusal(ErrorCode.LimitReached);
  },

  /** These boxes are sold for real money, which this host doesn't take. */
  GetRechargeBoxInfo: () => ({ boxes: [] }),
  UseRechargeBox() {
    throw new Refusal(ErrorCode.NotEnough);
  },

  /** Nothing expires. */
  GetTimeItemList: () => ({ items: [] }),
});

function use(player: Player, code: number, num: number, choice: number) {
  demand(num <= MOST, ErrorCode.BadValue);
  const clientCost = pay(player, [[ITEM, code, num]]);
  return { clientCost, clientReward: grant(player, useItem(player, code, num, choice)) };
}
