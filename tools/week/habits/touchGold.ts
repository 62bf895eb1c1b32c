/*
 * Touches once per call, and goes on while free or bought touches are left and he can pay for the
 * next. How many are left and what one costs both depend on his VIP level, and are worked out anew
 * each time from the state of the hand.
 */
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TouchGold_TouchGoldHand_C2S } from '#client/proxy/proto/TouchGoldHandProto';
import { touchCosts, touchesLeft } from '#client/rules/touchGold';
import { isUnlocked } from '#host/game/unlocks';
import { vipOf } from '#host/module/player/vip';
import { handOf } from '#host/module/touchGold/TouchGoldHand';
import type { Habit } from '#tools/week/Habit';

/** Everybody lacks gold: as many touches as there are for a day. */
export const touchGold: Habit = {
  name: 'touches of gold',
  act(guest) {
    const { player } = guest;
    const { level } = vipOf(player);
    const { free, bought } = touchesLeft(handOf(player), level);
    return isUnlocked(player, Module.TouchGoldHand) && free + bought > 0
      && guest.affords(touchCosts(handOf(player), 1, level)) && guest.ask(new TouchGold_TouchGoldHand_C2S({ times: 1 }));
  },
};
