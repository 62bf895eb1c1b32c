import { TouchGoldHandRewardsLO } from '#client/config/lo/TouchGoldHandRewardsLO';
import { TouchGoldHandDefine } from '#client/proxy/define/TouchGoldHandDefine';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { drawn } from '#client/rules/random';
import { touchCosts, touchesLeft, touchYield } from '#client/rules/touchGold';
import { watchAd, type Watched } from '#host/game/advertisements';
import { grant, pay, type Entry } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { boostOf } from '#host/module/activity/boost';
import { vipOf } from '#host/module/player/vip';

/** `last`: what the last touches have brought, as long as an advertisement can double it. */
type Hand = Watched & { freeTimes: number; hBuyTimes: number; last: Entry[] };

export const handOf = (player: Player): Hand => player.part('TouchGoldHand', () => ({ freeTimes: 0, hBuyTimes: 0, watchedAdNum: 0, watchAdTime: 0, last: [] }));

/** Turns the time that the player would have to wait into gold. */
export const TouchGoldHand = serverModule(TouchGoldHandDefine, {
  GetTouchGoldHandInfo: (player) => ({ info: infoOf(player) }),

  TouchGold(player, { times = 1, watchAd: isDoubling = false }) {
    demandUnlocked(player, MODULE_Common_Enum.TouchGoldHand);
    return isDoubling ? double(player) : touch(player, times);
  },
}, {
  newDay(player) {
    Object.assign(handOf(player), { freeTimes: 0, hBuyTimes: 0, watchedAdNum: 0 });
  },
});

function touch(player: Player, times: number) {
  const hand = handOf(player);
  const { level } = vipOf(player);
  const { free, bought } = touchesLeft(hand, level);
  demand(times > 0, ErrorCode.BadValue);
  demand(times <= free + bought, ErrorCode.LimitReached);
  const clientCost = pay(player, touchCosts(hand, times, level));
  did(player, Deed.TouchGoldHand, times);
  hand.freeTimes += Math.min(times, free);
  hand.hBuyTimes += Math.max(0, times - free);

  const [type, code, num] = touchYield(player.state.riskLayer, boostOf(player));
  const lucks = Array.from({ length: times }, () => drawn(TouchGoldHandRewardsLO.store.getValues(), ({ weight }) => weight, player.game.random)!.critTimes);
  hand.last = lucks.map((critTimes) => [type, code, num * critTimes]);
  return { clientCost, ...paid(player, hand.last, lucks) };
}

function double(player: Player) {
  const hand = handOf(player);
  demand(hand.last.length, ErrorCode.NotNow);
  watchAd(player, 'TouchGoldReward', hand, 'TouchGoldHandAdTimes');
  const rewards = hand.last;
  hand.last = [];
  return { watchAd: true, ...paid(player, rewards, rewards.map(() => 1)) };
}

function paid(player: Player, rewards: Entry[], lucks: number[]) {
  const showList = rewards.map(([type, code, num], index) => ({ critTimes: lucks[index], rewardShow: [{ type, code, num }] }));
  return { clientReward: grant(player, rewards), showList: JSON.stringify(showList), info: infoOf(player) };
}

function infoOf(player: Player) {
  const { freeTimes, hBuyTimes, watchedAdNum, watchAdTime } = handOf(player);
  return { freeTimes, hBuyTimes, watchedAdNum, watchAdTime };
}
