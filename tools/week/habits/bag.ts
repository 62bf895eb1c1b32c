import { ItemLO } from '#client/config/lo/ItemLO';
import { UseProp_Bag_C2S } from '#client/proxy/proto/BagProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';
import { TouchGold_TouchGoldHand_C2S } from '#client/proxy/proto/TouchGoldHandProto';
import { starCosts } from '#client/rules/heroGrowth';
import { choicesOf } from '#client/rules/items';
import { touchesLeft } from '#client/rules/touchGold';
import { itemsOf } from '#host/game/booking';
import { formationHeroes } from '#host/game/heroes';
import { handOf } from '#host/game/modules/TouchGoldHand';
import { isUnlocked } from '#host/game/unlocks';
import { vipOf } from '#host/game/vip';
import type { Habit } from '#tools/week/Habit';

const WELCOME: readonly number[] = [
  Kind.EPropTypeRandomBox, Kind.EPropTypeFixedBox, Kind.EPropTypeSelectBox, Kind.EPropTypeQuickOutPut, Kind.EPropTypeRandomByHangUpSystem,
];

/** Opens whatever can be opened; universal chips go to whoever of the team wants them for his next star. */
export const emptyBag: Habit = {
  name: 'bag',
  act(guest) {
    const { player } = guest;
    const wanted = formationHeroes(player).map(({ code }) => starCosts(code)[0]?.[1]);
    return Object.entries(itemsOf(player)).some(([key, num]) => {
      const item = ItemLO.get(Number(key));
      if (!item || num === 0) return false;
      const isChip = item.type === Kind.EPropTypeSecondChip;
      if (!isChip && !WELCOME.includes(item.type)) return false;
      const choices = choicesOf(item);
      const choice = isChip ? choices.find(({ thing: [, code] }) => wanted.includes(code)) : choices[0];
      return (choice !== undefined || !isChip) && guest.ask(new UseProp_Bag_C2S({ code: item.id, num, choice: choice?.choice ?? 0 }));
    });
  },
};

/** The busker's high five, as long as it costs nothing. */
export const touchGold: Habit = {
  name: 'touch',
  act(guest) {
    const { player } = guest;
    return isUnlocked(player, Module.TouchGoldHand) && touchesLeft(handOf(player), vipOf(player).level).free > 0
      && guest.ask(new TouchGold_TouchGoldHand_C2S({ times: 1 }));
  },
};
