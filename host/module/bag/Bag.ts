import { ItemLO } from '#client/config/lo/ItemLO';
import { BagDefine } from '#client/proxy/define/BagDefine';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { grant, itemsOf, pay, type Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand, Refusal } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { compound, useItem } from '#host/module/bag/itemUse';
import { hasFamily } from '#host/module/hero/heroes';

const ITEM = Entity.EEntityTypeItem;
/** So many of one item can be used or sold at once. */
const MOST = 9999;

export const Bag = serverModule(BagDefine, {
  GetPlayerItem: (player) => ({
    items: Object.entries(itemsOf(player)).map(([code, num]) => ({ type: ITEM, code: Number(code), num })),
  }),

  UseProp: (player, { code = 0, num = 0, choice = 0 }) => use(player, code, num, choice),
  UsePropBySort: (player, { code = 0, num = 0 }) => use(player, code, num, 0),

  Compound(player, { code = 0, num = 0 }) {
    demand(num > 0 && num <= MOST, ErrorCode.BadValue);
    const { chips, made } = compound(player, code, num);
    const hero = made.find(([type]) => type === Entity.EEntityTypeHero);
    demand(!hero || (num === 1 && !hasFamily(player, hero[1])), ErrorCode.AlreadyDone);
    const clientCost = pay(player, [[ITEM, code, chips]]);
    if (hero) did(player, Deed.CompoundHeroTimes, 1);
    return { clientCost, clientReward: grant(player, made) };
  },

  SellProp(player, { code = 0, num = 0 }) {
    const price = ItemLO.get(code)?.price ?? 0;
    demand(price > 0 && num > 0 && num <= MOST, ErrorCode.BadValue);
    const clientCost = pay(player, [[ITEM, code, num]]);
    return { clientCost, clientReward: grant(player, [[Entity.EEntityTypeMoney, Currency.EPropertyTypeGold, price * num]]) };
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
}, {
  create(player, preset) {
    if (preset === 'late game') grant(player, fullPockets());
  },
});

/** What a test begins with that asks for a late game: some of all that the bag itself can open, use up, sell or put together. */
function fullPockets(): Entry[] {
  const items = ItemLO.store.getValues().filter(({ type }) => ![Kind.EPropTypeGemeral, Kind.EPropTypeAvatar].includes(type));
  return items.map(({ id }, index) => [ITEM, id, 1 + (index * 7) % 40]);
}

function use(player: Player, code: number, num: number, choice: number) {
  demand(num <= MOST, ErrorCode.BadValue);
  const clientCost = pay(player, [[ITEM, code, num]]);
  return { clientCost, clientReward: grant(player, useItem(player, code, num, choice)) };
}
